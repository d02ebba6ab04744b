/*
 * Holds the texts for parents themselves and for family life: discipline, work, siblings, travel,
 * languages and rest. It is plain data that the index module merges with the other English lists
 * and sorts by id. Unlike the sleep, feelings and potty lists, this one mixes two topic numbers, 5
 * and 7, so the module an entry lives in does not tell its topic. It also has the entries that
 * stretch the shape of a class furthest: one without an instructor, some that begin before birth,
 * and some marked as not public.
 */
import type { ClassText } from './classText';

/**
 * Class 8 is the one to test changes against: its instructor is null, its description is an empty
 * string and it has no experience text, so code that looks up the instructor or shows those texts
 * must cope with all three. A negative lower age means months before birth: [-3, 40] in 8, 11 and
 * 44 starts three months ahead of it, so zero is not the smallest value. Classes 48 and 92 set
 * public to false, while the others omit the field. Some texts state the number of lessons, "Four
 * lessons" in 6 and "Two evenings" in 10, and have to change together with the lessons array.
 */
export const parenting: ClassText[] = [
  {
    id: 6,
    type: 'live',
    instructor: 12,
    topic: 7,
    tags: 'discipline,rules,behavior',
    title: 'Positive Discipline',
    ages: [12, 40],
    motif: 'compass two-hearts',
    summary: '<p>Four lessons about leading a small person through the day without threats, bribes and guilt.</p>',
    description: `
      <p>Discipline comes from a word for learning. What should your child learn when the cup flies? In this course you find
      answers that you can still give when you are tired, and practice them with other parents.</p>
      <ul>
      <li>What children can understand at one, two and three</li>
      <li>Clear rules, and consequences that make sense</li>
      <li>Why hitting and shaming do lasting harm</li>
      <li>How two parents with different ideas can agree</li>
      </ul>`,
    experience: '<p>You will forget half of it in the heat of the moment. The other half changes a family.</p>',
    materials: '<p>A notebook. For the second lesson, one rule from your own childhood.</p>',
    lessons: [
      {
        title: 'Behind the behavior',
        description: '<p>Tired, hungry, curious or lonely? We look at what your child is trying to say.</p>',
        duration: '01:00:00',
      },
      {
        title: 'Rules that fit on one hand',
        description: '<p>You choose your five, and say them in words that a toddler can follow.</p>',
        duration: '00:45:00',
      },
      {
        title: 'When it goes wrong',
        description: '<p>Consequences without punishment, and how to make up.</p>',
        duration: '01:00:00',
      },
      {
        title: 'Pulling together',
        description: '<p>Parents, grandparents, daycare: what has to be the same, and what may differ.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 8,
    type: 'live',
    instructor: null,
    topic: 5,
    tags: 'parents,talk',
    title: "Parents' Open Hour",
    ages: [-3, 40],
    motif: 'hot-beverage people-hugging',
    summary: '<p>No topic, no teacher, no homework. Come as you are, and talk to others who are awake.</p>',
    description: '',
    materials: '<p>A warm drink.</p>',
    lessons: [
      {
        title: 'Come in',
        description: '<p>Join and leave whenever you like.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 10,
    type: 'live',
    instructor: 16,
    topic: 5,
    tags: 'work,daycare,separation',
    title: 'Back to Work, Calmly',
    ages: [3, 24],
    motif: 'briefcase baby',
    summary:
      '<p>Two evenings for everything that has to be settled before the first day, and for the lump in your throat.</p>',
    description: `
      <p>Who brings, who picks up, who stays at home with a fever? Will the baby take a bottle? And is it allowed to look forward
      to a desk? We answer the first three questions with a plan and the last one with yes.</p>
      <ul>
      <li>A trial week before it becomes serious</li>
      <li>Pumping at work, and your rights</li>
      <li>A goodbye in the morning that lasts one minute</li>
      </ul>`,
    experience: '<p>Start on a Wednesday. After three days it is the weekend.</p>',
    materials: '<p>Your calendar for the next six weeks.</p>',
    lessons: [
      {
        title: 'The plan',
        description: '<p>Mornings, evenings, sick days. You leave with a list and a name behind every line.</p>',
        duration: '01:00:00',
      },
      {
        title: 'The feelings',
        description: '<p>Saying goodbye, and coming back. With time for those who started this week.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 11,
    type: 'live',
    instructor: 21,
    topic: 7,
    tags: 'siblings,newborn',
    title: 'Preparing Siblings',
    ages: [-3, 40],
    motif: 'child pregnant-woman',
    summary:
      '<p>A baby is coming, and somebody is about to lose the throne. How to tell it, and how the first weeks go well.</p>',
    description: `
      <p>For a two-year-old, six months are an eternity, and "You will have somebody to play with" is not true for a long time.
      Teresa shows with dolls and picture books what small children really want to know: who will look after me?</p>
      <ul>
      <li>When and how to tell</li>
      <li>The day of the birth, and the first visit</li>
      <li>Jealousy: which feelings are allowed, and which actions are not</li>
      </ul>`,
    experience: '<p>Let the older child open the door for visitors. It works wonders.</p>',
    lessons: [
      {
        title: 'Who will look after me?',
        description: '<p>Words, books and small rituals for the time before and after the birth.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 20,
    type: 'live',
    instructor: 1,
    topic: 7,
    tags: 'limits,no',
    title: 'Saying No with Love',
    ages: [12, 40],
    motif: 'raised-hand hugging-face',
    summary: "<p>You can be on your child's side and still say no. Often that is the same thing.</p>",
    description: `
      <p>Toddlers hear "no" every few minutes, and soon it sounds like traffic. We sort: what is dangerous, what only bothers
      us, and what could be a yes after lunch. For the noes that remain, we find a friendly form.</p>
      <ul>
      <li>One no, said once, from close by</li>
      <li>Offering the thing that is allowed</li>
      <li>Sitting out the protest without giving in or getting loud</li>
      </ul>`,
    experience: '<p>Count your noes for one day. I got to sixty-four.</p>',
    materials: '<p>A list of all noes of one morning.</p>',
    lessons: [
      {
        title: 'Fewer noes, better noes',
        description: '<p>We go through your lists, and cross out as much as we can.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 44,
    type: 'on-demand',
    instructor: 19,
    topic: 5,
    tags: 'rest,breathing,stress',
    title: 'A Minute for Yourself',
    ages: [-3, 40],
    motif: 'woman-in-lotus-position hourglass-not-done',
    summary: '<p>Short enough for the bathroom: one exercise for shoulders, breath and nerves.</p>',
    description: `
      <p>You do not need a mat or a morning off. Sit down, put your feet on the floor and follow Naomi's voice. Then open the
      door again.</p>
      <ul>
      <li>For pregnancy, too</li>
      <li>Works with a baby on your lap</li>
      <li>When a minute is no longer enough: where parents find help</li>
      </ul>`,
    experience: '<p>I recorded this on my own bathroom floor. You can hear my son knocking.</p>',
    lessons: [
      {
        title: 'Breathe out first',
        description: '<p>Three slow breaths, and a stretch for the neck.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 46,
    type: 'on-demand',
    instructor: 16,
    topic: 7,
    tags: 'travel,car,plane',
    title: 'Traveling with a Toddler',
    ages: [12, 40],
    motif: 'airplane luggage child',
    summary:
      '<p>Five hours on a plane, one tray table, one toddler. A bag that saves the flight, and a plan for the car.</p>',
    description: `
      <p>Samuel packs a small backpack in front of the camera: nine things, each wrapped in paper, one for every half an hour.
      Then he explains how children arrive well in a car.</p>
      <ul>
      <li>Car seat facing backwards for as long as size and weight allow</li>
      <li>Breaks every two hours</li>
      <li>No medicine to make a child sleep on the way</li>
      </ul>`,
    experience: '<p>The tape was the best toy I ever took on a plane. Plain blue tape.</p>',
    materials: '<p>A small backpack, and nine things that your child has not seen for a while.</p>',
    lessons: [
      {
        title: 'Nine little parcels',
        description: '<p>What goes into the bag, and in which order it comes out.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 48,
    type: 'on-demand',
    instructor: 10,
    topic: 7,
    tags: 'bilingual,language',
    title: 'Bilingual from the Start',
    ages: [0, 40],
    motif: 'speech-balloon globe-showing-americas',
    public: false,
    summary: '<p>Two languages at home, and everybody has an opinion. Here is what research says.</p>',
    description: `
      <p>Children do not get confused by two languages. They mix them, because they use all they have. Kofi shows how a language
      stays alive that is spoken only at home.</p>
      <ul>
      <li>Speak the language you dream in</li>
      <li>Songs, grandparents and books</li>
      <li>When a check makes sense, and in which language</li>
      </ul>`,
    experience: '<p>My daughter counts in Spanish, argues in English and prays in Twi.</p>',
    lessons: [
      {
        title: 'Two words for everything',
        description: '<p>A breakfast in two languages.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 63,
    type: 'private',
    instructor: 1,
    topic: 7,
    tags: 'coaching,parents',
    title: 'Parenting Coaching',
    ages: [0, 40],
    motif: 'memo two-hearts',
    summary: '<p>An hour with somebody who listens, asks, and helps you to decide what to do next.</p>',
    description: `
      <p>Bring what keeps you busy: quarrels at the table, a child who hits, a partner who sees it all differently. You set the
      topic. We sort it and choose one thing to change.</p>
      <ul>
      <li>Alone or as a couple</li>
      <li>With a short note afterwards, so that you do not have to remember everything</li>
      </ul>`,
    experience: '<p>Most people know the answer already. I help them to hear it.</p>',
    materials: '<p>One situation of last week that you would like to have back.</p>',
    lessons: [
      {
        title: 'One thing to change',
        description: '<p>A conversation at your pace.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 92,
    type: 'live',
    instructor: 16,
    topic: 5,
    tags: 'evening,parents',
    title: "Members' Evening",
    ages: [0, 40],
    motif: 'clinking-glasses night-with-stars',
    public: false,
    summary:
      '<p>By invitation: an evening with parents from many places, a quiz, and a toast to those who are still awake.</p>',
    description: `
      <p>Samuel asks ten questions about family life that have no right answer. You answer in small groups and get to know
      people who also have oatmeal on their sleeve.</p>
      <ul>
      <li>Half an hour in small groups, half an hour together</li>
      <li>Pajamas are welcome</li>
      </ul>`,
    experience: '<p>Two families who met here spent their summer vacation together.</p>',
    materials: '<p>A glass of something you like.</p>',
    lessons: [
      {
        title: 'Ten questions without a right answer',
        description: '<p>A quiz, a chat, a toast.</p>',
        duration: '01:00:00',
      },
    ],
  },
];
