/*
 * Holds the texts of the sleep classes, from newborns to the move out of the crib, in the three
 * types that these lists use: live, on-demand and private. Like its sibling lists it is constant
 * data without logic, merged into the English group by the index module and sorted there by id.
 * All entries share topic 9. Most fields recur in each entry, but a few optional ones appear on a
 * single class, so the first and the last entry show the widest use of the shape.
 */
import type { ClassText } from './classText';

/**
 * Class 1 alone sets sizeMax and trailer, and class 61 alone has an agreement, so these fields are
 * undefined on the other entries. Two classes have several lessons, and their order is the order
 * of the course: class 1 adds up to 60 + 45 + 60 + 45 = 210 minutes, and class 32 to 12 + 24 + 36
 * + 50 = 122 seconds. Both summaries say "four", so a lesson added or removed makes the text
 * untrue. Texts in backticks keep their line breaks and indentation, which HTML normally shows as
 * single spaces but which count in a length check or an exact comparison.
 */
export const sleep: ClassText[] = [
  {
    id: 1,
    type: 'live',
    instructor: 2,
    topic: 9,
    tags: 'sleep,night,newborn,routine',
    title: 'Gentle Sleep for the First Year',
    ages: [0, 12],
    sizeMax: 12,
    motif: 'baby crescent-moon',
    trailer: true,
    summary: `<p>Four evenings with other tired parents. You learn how baby sleep works, and change one small thing a week,
      without leaving your baby to cry alone.</p>`,
    description: `
      <p>Babies are not bad sleepers. They sleep like babies: in short cycles, with hunger in between, and best when
      somebody is near. That is no comfort at four in the morning, and so this course is about what you can change,
      what you had better accept, and how to tell the two apart.</p>
      <p>We meet once a week for an hour. Bring your baby, your dinner, or both. You may feed, walk up and down, and
      switch the camera off at any time.</p>
      <ul>
      <li>What is normal at two, six and ten months, and what is a reason to see a doctor</li>
      <li>A safe place to sleep, at home and when you travel</li>
      <li>Evenings that calm everybody down, parents included</li>
      <li>Falling asleep without the breast or bottle, if you want that</li>
      <li>Naps, early mornings and nights divided fairly</li>
      </ul>
      <p>Between the evenings you try out one step and write down how it went. In the group chat you can ask Laura and the
      other parents. Nobody is judged here. Some families share a room for two years, others move the crib at seven
      months, and both will find something for them.</p>
      <p>The course is not meant for babies who were born very early, gain too little weight or stop breathing in their
      sleep. Please talk to your pediatrician first, and come when you have the all-clear.</p>`,
    experience:
      '<p>I give this course five times a year. On the first evening nearly everybody says, "It is probably my fault." By the fourth, nobody does.</p>',
    materials:
      '<ul><li>A notebook or the notes on your phone</li><li>A few lines about your last two nights</li><li>Something to drink</li></ul>',
    lessons: [
      {
        title: 'How babies sleep',
        description:
          '<p>Sleep cycles, night hunger, and a look at your own notes. You choose your first small step.</p>',
        duration: '01:00:00',
      },
      {
        title: 'The evening before the night',
        description:
          '<p>Light, food and three steps in the same order. We build a routine that survives a bad day.</p>',
        duration: '00:45:00',
      },
      {
        title: 'Falling asleep, and waking up again',
        description:
          '<p>Ways to need less rocking, from very slow to a little faster. How to comfort a baby in the crib.</p>',
        duration: '01:00:00',
      },
      {
        title: 'Naps, setbacks and your own sleep',
        description:
          '<p>Teeth, colds, travel, and who gets up when. You leave with a plan for the next three months.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 13,
    type: 'live',
    instructor: 1,
    topic: 9,
    tags: 'sleep,bedtime,routine',
    title: 'Bedtime Routines that Work',
    ages: [0, 12],
    motif: 'bathtub open-book crescent-moon',
    summary: '<p>Twenty minutes, three steps, the same order. Put together an evening that fits your family.</p>',
    description: `
      <p>A routine works because it is boring. Your baby recognizes the washcloth, the sleep sack and the song, and knows
      what comes next. In this class you build your own, for evenings with one parent or two, and with brothers and
      sisters running around.</p>
      <ul>
      <li>How to find the right moment, before your baby is overtired</li>
      <li>What to leave out: screens, wild games, bright light</li>
      <li>What to do when grandma puts the baby to bed</li>
      </ul>`,
    experience: '<p>The best routine I ever saw took place in a camper van. It had two steps.</p>',
    materials: "<p>Write down what happened last night between six o'clock and sleep.</p>",
    lessons: [
      {
        title: 'Your evening in three steps',
        description:
          '<p>A short introduction, then everybody plans their own. The last fifteen minutes are for questions.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 14,
    type: 'live',
    instructor: 1,
    topic: 9,
    tags: 'nap,day',
    title: 'Naps without Struggle',
    ages: [6, 18],
    motif: 'sleeping-face sun-with-face',
    summary: '<p>Three naps, two, or one? Find a rhythm for the day that your child agrees with.</p>',
    description: `
      <p>Thirty minutes, and the eyes are open again. Short naps are normal for a long time, and still you may wish for a
      longer one. We look at wake times by age, at daycare days and weekends, and at the weeks in which one nap says
      goodbye.</p>
      <ul>
      <li>Signs of tiredness that come before the crying</li>
      <li>The stroller nap, and when it is good enough</li>
      <li>How to move from two naps to one</li>
      </ul>`,
    experience: '<p>My second son never napped longer than half an hour. He is eleven now and sleeps until noon.</p>',
    lessons: [
      {
        title: 'A day with room to rest',
        description: '<p>Examples for six, ten and fifteen months, and your own questions.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 15,
    type: 'live',
    instructor: 1,
    topic: 9,
    tags: 'sleep,toddler,night',
    title: 'Sleep in the Second Year',
    ages: [12, 24],
    motif: 'child bed',
    summary: '<p>"Water! Another book! Mama!" What to do when your toddler has learned to object.</p>',
    description: `
      <p>After the first birthday, most children could sleep through, and many do not. They miss you, they are practicing
      to walk in their sleep sack, or they have found out that calling works. This class is about friendly, clear answers
      in the middle of the night.</p>
      <ul>
      <li>Night feeds: how to end them step by step, if you want to</li>
      <li>Standing up in the crib forty times</li>
      <li>Waking at five, with a smile</li>
      </ul>`,
    experience: '<p>We practice the sentences aloud. At three in the morning you need to have them ready.</p>',
    materials: '<p>A pen, and the one sentence that you say most often at night.</p>',
    lessons: [
      {
        title: 'Friendly and clear at night',
        description: '<p>Why toddlers wake up, and four ways to answer. You choose one for the coming week.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 16,
    type: 'live',
    instructor: 1,
    topic: 9,
    tags: 'bed,crib,night',
    title: 'Leaving the Crib',
    ages: [24, 40],
    motif: 'bed teddy-bear',
    summary: '<p>When is the time for a real bed, and how does your child stay in it?</p>',
    description: `
      <p>A leg over the rail is a good reason to change. A new baby who needs the crib is not always one. We talk about the
      right moment, a room in which a child may walk around at night without danger, and about the visitor who stands
      beside your pillow at two.</p>
      <ul>
      <li>Dressers and shelves fixed to the wall, a gate at the stairs</li>
      <li>The first week, evening by evening</li>
      <li>How to bring somebody back to bed without a discussion</li>
      </ul>`,
    experience: '<p>Some children are ready at two, others at three and a half. Waiting is also a decision.</p>',
    lessons: [
      {
        title: 'The first week in the new bed',
        description: '<p>Preparation, the first night, and what to do on the fifth, when it gets difficult.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 31,
    type: 'on-demand',
    instructor: 1,
    topic: 9,
    tags: 'sleep,newborn,safe',
    title: 'Sleep Basics for Newborns',
    ages: [0, 6],
    motif: 'baby sleeping-face',
    summary:
      '<p>The shortest possible class for people who have no time: how newborns sleep, and how they sleep safely.</p>',
    description: `
      <p>Newborns sleep up to seventeen hours a day, and it does not feel like it, because they do it in pieces. You cannot
      train them, and need not. You can make it safe, and show them the difference between day and night.</p>
      <ul>
      <li>On the back, for every sleep</li>
      <li>A firm, flat bed of their own in your room, with nothing else in it</li>
      <li>Bright days, dull nights</li>
      </ul>`,
    experience: '<p>If you remember one thing, let it be the empty crib.</p>',
    lessons: [
      {
        title: 'Back, bare, beside you',
        description: '<p>Three words for a safe night, shown with a real crib.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 32,
    type: 'on-demand',
    instructor: 1,
    topic: 9,
    tags: 'sleep,habits',
    title: 'Healthy Sleep Habits',
    ages: [6, 24],
    motif: 'alarm-clock crescent-moon',
    summary: '<p>Four short films for four evenings. Watch one, try it, and come back tomorrow.</p>',
    description: `
      <p>Good nights begin in the morning. This class follows one family through a whole day, from the open curtain to the
      moment when the light goes out, and shows where small habits help.</p>
      <ul>
      <li>For children from half a year to two years</li>
      <li>Each film has one task for the same day</li>
      <li>Made for watching with one hand and without sound, too</li>
      </ul>`,
    experience: '<p>The family in the films is real, and so is the laundry in the background.</p>',
    materials: '<p>Nothing. Perhaps a cup of tea.</p>',
    lessons: [
      {
        title: 'How sleep works',
        description: '<p>Why everybody wakes up at night, and why you do not notice.</p>',
        duration: '00:00:12',
      },
      {
        title: 'The day before the night',
        description: '<p>Light, movement and meals at steady times.</p>',
        duration: '00:00:24',
      },
      {
        title: 'Falling asleep',
        description: '<p>A slow goodbye to the day, in three steps.</p>',
        duration: '00:00:36',
      },
      {
        title: 'Waking up early',
        description: "<p>What helps at five o'clock, and what only looks as if it did.</p>",
        duration: '00:00:50',
      },
    ],
  },
  {
    id: 61,
    type: 'private',
    instructor: 1,
    topic: 9,
    tags: 'sleep,plan,consultation',
    title: 'Your Personal Sleep Plan',
    ages: [0, 36],
    motif: 'memo crescent-moon',
    summary:
      '<p>One hour for your family alone. You describe the nights, and together you make a plan for two weeks.</p>',
    description: `
      <p>Every family that cannot sleep has its own reasons. Before we talk, you keep a simple diary for three days. Then we
      look for the one or two changes that promise most and ask least of you.</p>
      <ul>
      <li>Both parents are welcome, and grandparents, too</li>
      <li>You get the plan in writing on the same day</li>
      <li>After a week you may send a question</li>
      </ul>`,
    experience: '<p>Tell me what you have already tried. It saves us half an hour.</p>',
    materials: '<p>A diary of three days: when your child slept, ate and cried.</p>',
    agreement: `<p>This talk gives you information about children's sleep. It does not replace a visit to your doctor. Please see
      your pediatrician first if your child snores, has pauses in breathing, is ill or does not gain weight.</p>`,
    lessons: [
      {
        title: 'A talk about your nights',
        description: '<p>We go through your diary and write the plan together.</p>',
        duration: '01:00:00',
      },
    ],
  },
];
