/*
 * Supplies the written texts for classes on play, songs, speech, movement, books and twins. The
 * list mixes all four types, and classesIn derives the group size from the type: 12 for live, 8
 * for the workshop, 1 for private and 0 on demand. Several entries carry the rare states that the
 * tests look up by id, such as a class without an instructor, a non-public one and an unlisted
 * one. Changing such a field, an id or a topic therefore affects more than the text that is shown.
 */
import type { ClassText } from './classText';

/**
 * Class 40 has four lessons for four media: the first names none and counts as mp4, then come wav,
 * vimeo and other, in the order the test expects. Class 47 has instructor null on purpose, class
 * 91 is not public, and class 93 is unlisted and the single class of instructor 24. Class 24 must
 * stay the one class with topic 24. Experience and materials may be left out, as class 47 does
 * with both. Workshop 26 stands before class 25, so the position in this list does not follow the
 * ids.
 */
export const development: ClassText[] = [
  {
    id: 7,
    type: 'live',
    instructor: 5,
    topic: 6,
    tags: 'songs,signs,music',
    title: 'Sing and Sign Together',
    ages: [3, 18],
    motif: 'musical-notes waving-hand',
    summary: '<p>Songs with your hands, for babies who have a lot to say and no words yet.</p>',
    description: `
      <p>"More", "milk", "all done": with a handful of signs, many babies can tell you what they want some months before they
      speak. We learn them the easy way, by singing. Nobody has to perform.</p>
      <ul>
      <li>Six signs and four songs</li>
      <li>How to use them at the table and in the bath</li>
      <li>Signs do not hold back speech. They go along with words</li>
      </ul>`,
    experience: '<p>Your baby will not sign today. In six weeks you will write me an excited message.</p>',
    materials: '<p>Your baby, a blanket and a free floor.</p>',
    lessons: [
      {
        title: 'Milk, more, all done',
        description: '<p>We sing, repeat and laugh. You get the words and a film of the signs.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 12,
    type: 'live',
    instructor: 10,
    topic: 10,
    tags: 'speech,words,talking',
    title: 'First Words',
    ages: [9, 24],
    motif: 'speech-balloon baby',
    summary: '<p>How babbling turns into words, and what you can do for it while you peel potatoes.</p>',
    description: `
      <p>Speech grows in ordinary moments. Kofi plays short films of families at breakfast and stops where something
      interesting happens. You will see your own kitchen with new eyes.</p>
      <ul>
      <li>What counts as a word, and how many there should be</li>
      <li>Waiting, naming, adding one word</li>
      <li>Two languages: no problem, and some good habits</li>
      <li>Signs that call for a hearing test or a speech check</li>
      </ul>`,
    experience: '<p>The hardest exercise is to say nothing for five seconds.</p>',
    lessons: [
      {
        title: 'Talking in the kitchen',
        description: "<p>Films, tips and a small task for tomorrow's breakfast.</p>",
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 23,
    type: 'live',
    instructor: 1,
    topic: 10,
    tags: 'movement,balance,toddler',
    title: 'Moving and Balancing',
    ages: [12, 30],
    motif: 'child footprints',
    summary: '<p>Turn the living room into a gym: cushions, tape, a laundry basket, and a toddler with energy.</p>',
    description: `
      <p>Children who climb, push and jump fall more cleverly, and sleep better. We build a course together that uses what you
      have, and look at what makes it safe.</p>
      <ul>
      <li>Six stations for one rainy afternoon</li>
      <li>How to help without holding: hands near, not on</li>
      <li>What most children can do at eighteen months and at two years</li>
      </ul>`,
    experience: '<p>Join in. Your child wants to see you crawl under the table.</p>',
    materials: '<p>Cushions, wide tape, a laundry basket, non-slip socks or bare feet.</p>',
    lessons: [
      {
        title: 'The living room course',
        description: '<p>We build, try out and rebuild. Children set the pace.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 24,
    type: 'live',
    instructor: 1,
    topic: 24,
    tags: 'twins,multiples',
    title: 'Twins: Twice the Joy',
    ages: [0, 24],
    motif: 'baby baby',
    summary: '<p>Two babies, two hands. Meet parents who know why you have not answered a message since March.</p>',
    description: `
      <p>With twins, most good advice needs a second half. We talk about feeding at the same time, about nights, and about
      getting down the stairs. You may come with one baby, with two, or with none, if somebody else is holding them.</p>
      <ul>
      <li>One rhythm for two, as far as possible</li>
      <li>Two cribs, each with one baby in it</li>
      <li>Time alone with each of them</li>
      </ul>`,
    experience: '<p>I had my boys eighteen months apart. Twin parents still make me feel like a beginner.</p>',
    lessons: [
      {
        title: 'Two at a time',
        description: '<p>Tricks from parents for parents, sorted by the time of day.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 26,
    type: 'workshop',
    instructor: 17,
    topic: 10,
    tags: 'toys,craft',
    title: 'Toys from Your Kitchen Drawer',
    ages: [6, 30],
    motif: 'yarn teddy-bear',
    summary: '<p>Spoons, boxes and a ball of wool: an hour of making, and toys that your child will really use.</p>',
    description: `
      <p>We build five toys together from what most kitchens hold, and try each of them at once with the children who are
      there.</p>`,
    materials: '<p>Two wooden spoons, a shoe box, wool, and paper that may be torn.</p>',
    lessons: [
      {
        title: 'Five toys in an hour',
        description: '<p>Making, shaking, rolling, and a little tidying up.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 25,
    type: 'live',
    instructor: 17,
    topic: 6,
    tags: 'yoga,back,exercise',
    title: 'Baby Yoga',
    ages: [2, 12],
    motif: 'woman-in-lotus-position baby',
    summary: '<p>Stretch your tired back while your baby lies in front of you and finds it all very funny.</p>',
    description: `
      <p>Gentle movements for the parent, songs and swaying for the baby. Nobody is bent or swung around. You stop whenever
      somebody is hungry.</p>
      <ul>
      <li>For shoulders that carry, and hands that hold</li>
      <li>Exercises for the pelvic floor</li>
      <li>After a birth, please wait until your doctor or midwife says yes, usually after six weeks or more</li>
      </ul>`,
    experience: '<p>If you only lie on the mat and breathe, you have done it right.</p>',
    materials: '<p>A mat or blanket, water, and a cloth for spit-up.</p>',
    lessons: [
      {
        title: 'Back, breath and belly laughs',
        description: '<p>A calm half hour on the mat and a song to finish.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 40,
    type: 'on-demand',
    instructor: 7,
    topic: 10,
    tags: 'toys,craft,cardboard',
    title: 'Homemade Toys',
    ages: [6, 40],
    motif: 'package scissors',
    summary: '<p>A rattle, a listening game and a puppet from things that you were about to throw away.</p>',
    description: `
      <p>Lucas builds with bottles, socks and cardboard. You need a quarter of an hour for each toy and no talent. All of them
      have survived a group of two-year-olds.</p>
      <ul>
      <li>A plan to print and a pattern for the puppet</li>
      <li>Sounds to guess with closed eyes</li>
      <li>Lids glued shut, no small parts, and a check of every toy before each game</li>
      </ul>`,
    experience: '<p>The toys last about a week. Then you build new ones together.</p>',
    materials:
      '<p>A small plastic bottle, strong glue, rice, an old sock, cardboard. You cut and glue, your child plays.</p>',
    lessons: [
      {
        title: 'A rattle',
        description: '<p>From a small bottle and two spoons of rice, glued shut for good.</p>',
        duration: '00:00:12',
        attachments: [
          { url: 'plan.pdf', name: 'Building plan' },
          { url: 'pattern.png', name: 'Puppet pattern' },
        ],
      },
      {
        title: 'Sounds to guess',
        description: '<p>Only to listen to. Who hears it first?</p>',
        duration: '00:00:12',
        medium: 'wav',
      },
      {
        title: 'A puppet',
        description: '<p>An old sock gets a face, drawn on with a washable pen.</p>',
        duration: '00:00:12',
        medium: 'vimeo',
      },
      {
        title: 'A surprise',
        description: '<p>Something to discover for the two of you.</p>',
        duration: '00:00:12',
        medium: 'other',
      },
    ],
  },
  {
    id: 41,
    type: 'on-demand',
    instructor: 4,
    topic: 10,
    tags: 'tummy time,movement',
    title: 'Tummy Time',
    ages: [0, 6],
    motif: 'baby flexed-biceps',
    summary: '<p>Your baby hates it? Four positions that count as well, and one of them is on your belly.</p>',
    description: `
      <p>Lying on the tummy makes the neck and shoulders strong and keeps the head round. It begins in the first days and need
      not take longer than a song.</p>
      <ul>
      <li>On your chest, over your lap, over a towel, on the floor</li>
      <li>When to stop, and how to make it longer</li>
      <li>Only awake and watched. For sleep, always on the back</li>
      </ul>`,
    experience: '<p>Get down on the floor. That is the whole secret.</p>',
    materials: '<p>A blanket and a small towel to roll up.</p>',
    lessons: [
      {
        title: 'Four ways to lie on the tummy',
        description: '<p>Shown with Mina, eleven weeks, who had her doubts.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 45,
    type: 'on-demand',
    instructor: 6,
    topic: 10,
    tags: 'books,reading',
    title: 'Books for the Smallest',
    ages: [0, 24],
    motif: 'open-book baby',
    summary: '<p>How to read to somebody who eats the book.</p>',
    description: `
      <p>Aaliyah opens her bag and shows which books babies love at two, nine and eighteen months, and why. Then she reads
      one, upside down, because her listener wanted it so.</p>
      <ul>
      <li>Faces, contrasts, flaps and rhymes</li>
      <li>Reading without reading the text</li>
      <li>Free books: what your library has for you</li>
      </ul>`,
    experience: '<p>A chewed corner is the best review a book can get.</p>',
    lessons: [
      {
        title: 'The book in the mouth',
        description: '<p>Three books, three ages, and a very critical audience.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 47,
    type: 'on-demand',
    instructor: null,
    topic: 6,
    tags: 'songs,lullaby',
    title: 'Lullabies',
    ages: [0, 24],
    motif: 'musical-score crescent-moon',
    summary: '<p>Parents from six countries sing what was sung to them.</p>',
    description: `
      <p>No stage and no studio: a father in Lagos, a grandmother in Oaxaca, a mother in Kraków, each beside a crib. Listen, hum
      along, and take the one that your voice likes.</p>
      <ul>
      <li>The words to read, with a translation</li>
      <li>Best heard before bedtime, with the screen turned away from your baby</li>
      </ul>`,
    lessons: [
      {
        title: 'Six songs for the night',
        description: '<p>One verse of each.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 65,
    type: 'private',
    instructor: 10,
    topic: 10,
    tags: 'speech,check,words',
    title: 'Speech Check',
    ages: [12, 40],
    motif: 'memo speech-balloon',
    summary:
      '<p>Is it time to worry, or time to wait? A speech therapist plays with your child and gives you an honest answer.</p>',
    description: `
      <p>You play as usual, and Kofi watches over the camera and asks questions. Afterwards you know where your child stands, and
      what you can do at home. If more help makes sense, he tells you where to find it.</p>
      <ul>
      <li>In English or Spanish, or in both</li>
      <li>Suited for shy children, who need not say a word</li>
      <li>This is a first look and no diagnosis</li>
      </ul>`,
    experience: '<p>If your child hides under the table, we will talk about the table.</p>',
    materials: '<p>Two favorite toys, a snack, and a list of the words your child says.</p>',
    lessons: [
      {
        title: 'Playing and listening',
        description: '<p>Half an hour of play, then time for your questions.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 91,
    type: 'live',
    instructor: 7,
    topic: 10,
    tags: 'play,test',
    title: 'Play Lab',
    ages: [6, 24],
    motif: 'alembic teddy-bear',
    public: false,
    summary: '<p>New games are tried out here for the first time. Some will fail, and you will be there.</p>',
    description: `
      <p>Before a game gets into the program, ten families play it. You get a list of things from your kitchen, play along for
      half an hour, and tell us what your child made of it.</p>
      <ul>
      <li>For curious parents with patient nerves</li>
      <li>Your baby's veto counts</li>
      </ul>`,
    experience: '<p>The spoon orchestra was invented in this class. So was the game we never speak of.</p>',
    materials: '<p>The list comes by mail two days before.</p>',
    lessons: [
      {
        title: 'Three untested games',
        description: '<p>We play, laugh and take notes.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 93,
    type: 'live',
    instructor: 24,
    topic: 10,
    tags: 'outdoor,weather,nature',
    title: 'Outdoor Play in Any Weather',
    ages: [6, 40],
    motif: 'deciduous-tree umbrella-with-rain-drops',
    listed: false,
    summary: '<p>Rain, wind or frost: how to dress a child, and what to do out there once you have managed it.</p>',
    description: `
      <p>Walter reports live from the woods. He shows the layers that keep a child warm and dry, and five games that need only
      what lies on the ground.</p>
      <ul>
      <li>Feel the neck: warm and dry is right</li>
      <li>No thick jackets under the straps of a car seat</li>
      <li>Mushrooms and berries are for looking at</li>
      </ul>`,
    experience: '<p>I have never regretted going out. I have often regretted the white pants.</p>',
    materials: '<p>Boots, rain clothes, and a plastic bag for everything afterwards.</p>',
    lessons: [
      {
        title: 'Live from the woods',
        description: '<p>Layers, games and a muddy puddle.</p>',
        duration: '00:45:00',
      },
    ],
  },
];
