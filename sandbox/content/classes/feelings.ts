/*
 * Holds the texts of the classes about crying, tantrums and feelings as one constant array, with
 * no logic of its own. The index module spreads the array into the English group, passes it
 * through classesIn and sorts the result by id, so the order here does not decide the final order.
 * The import is type-only and vanishes at compile time, which leaves this module with nothing to
 * load at run time. The annotation still makes the compiler check every entry against ClassText.
 */
import type { ClassText } from './classText';

/**
 * Every entry has topic 3 and exactly one lesson. Ages is a pair of lower and upper bound in
 * months, so class 17 with [12, 30] runs from the first birthday to two and a half years.
 * Durations read hours:minutes:seconds: the live classes last '00:45:00' or '01:00:00', while the
 * on-demand ones, 33 and 34, are '00:00:12' and '00:00:24', thus 12 and 24 seconds. Materials is
 * left out where there is nothing to prepare, as in 3, 19, 33 and 34, so a reader of the field has
 * to expect undefined.
 */
export const feelings: ClassText[] = [
  {
    id: 2,
    type: 'live',
    instructor: 3,
    topic: 3,
    tags: 'calm,evening,crying',
    title: 'Calm Evenings with Your Baby',
    ages: [0, 12],
    motif: 'baby sunset',
    summary:
      '<p>The hour between five and six can be long. Learn to calm your baby, and yourself, in that order or the other.</p>',
    description: `
      <p>By the evening, a baby has seen, heard and smelled more than fits into a small head. Some cry it out. You have had a
      day, too. In this class we practice together, with your baby in your arms.</p>
      <ul>
      <li>Holds and movements that many babies like</li>
      <li>Breathing out longer than in: one minute for you</li>
      <li>When to hand over, and when to lay your baby down and step outside</li>
      </ul>`,
    experience: '<p>I do this class in slippers, with the big light off. Please do the same.</p>',
    materials: '<p>Comfortable clothes and a free corner of the room.</p>',
    lessons: [
      {
        title: 'Less of everything',
        description: '<p>We dim the evening together: light, noise, voices, expectations.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 3,
    type: 'live',
    instructor: 9,
    topic: 3,
    tags: 'crying,newborn,colic',
    title: "Understanding Your Baby's Cry",
    ages: [0, 6],
    motif: 'loudly-crying-face ear',
    summary:
      '<p>Hungry, tired, bored, or simply evening? A midwife explains what crying can tell you, and what it cannot.</p>',
    description: `
      <p>There is no dictionary for crying, whatever the apps promise. There are clues: the time of day, the hands, the last
      meal. And there are weeks in which babies cry without any reason that you could find.</p>
      <ul>
      <li>The crying curve: why week six is the hardest</li>
      <li>A short list to go through, from the diaper to a hair around a toe</li>
      <li>Signs of illness that need a doctor today</li>
      <li>What to do when you cannot bear it any longer</li>
      </ul>`,
    experience: '<p>In thirty years I have never met a baby who cried to annoy somebody.</p>',
    lessons: [
      {
        title: 'What your baby is telling you',
        description: '<p>We listen, look and compare notes. Crying babies are welcome guests.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 17,
    type: 'live',
    instructor: 1,
    topic: 3,
    tags: 'tantrum,anger,toddler',
    title: 'Tantrums: What Helps',
    ages: [12, 30],
    motif: 'face-with-steam-from-nose child',
    summary:
      '<p>On the supermarket floor, everybody is watching you. What now? Three steps to remember in the noise.</p>',
    description: `
      <p>Tantrums are a sign that your child wants something and does not yet know how to bear a no. You cannot argue them
      away. You can be the calm person in the room, or look like it.</p>
      <ul>
      <li>Safety first, then few words, then time</li>
      <li>How to keep a no without becoming hard</li>
      <li>Hunger, tiredness and transitions: the storms you can prevent</li>
      <li>Making up after you have shouted</li>
      </ul>`,
    experience: '<p>I once carried a screaming child through a whole airport. He was mine, and I teach this.</p>',
    materials: '<p>Think of the last tantrum: where were you, and what time was it?</p>',
    lessons: [
      {
        title: 'Being the calm one',
        description: '<p>What happens in the brain, and a practice round with your own examples.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 18,
    type: 'live',
    instructor: 1,
    topic: 3,
    tags: 'feelings,play',
    title: 'Play with <b>Emotions</b>',
    ages: [18, 40],
    motif: 'grinning-face crying-face',
    summary:
      '<p>Angry bears, sad socks, proud spoons. Games that give your child words for what is going on inside.</p>',
    description: `
      <p>A child who can say "I am angry" has to throw fewer things. These words are learned in play, and long before the
      next quarrel. Your child may join in from the first minute.</p>
      <ul>
      <li>Making faces in front of a mirror</li>
      <li>Puppets who do everything wrong</li>
      <li>A corner for feelings made of one cushion and one book</li>
      </ul>`,
    experience: '<p>The sad sock is the star of this class. Children want to comfort it.</p>',
    materials: '<p>A mirror, a sock, and a child if one is awake.</p>',
    lessons: [
      {
        title: 'The sad sock and its friends',
        description: '<p>Five games, played together in front of the camera.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 19,
    type: 'live',
    instructor: 1,
    topic: 3,
    tags: 'sharing,friends',
    title: 'Sharing and Taking Turns',
    ages: [24, 40],
    motif: 'delivery-truck child',
    summary: '<p>One truck, two children. How to help without being the judge.</p>',
    description: `
      <p>Two-year-olds play beside each other and fight about everything. Three-year-olds start to make deals. In between lie
      a hundred afternoons on which you have to decide whether to step in.</p>
      <ul>
      <li>Why "You have to share" rarely works</li>
      <li>Turns that a child can understand: songs, clocks, counting</li>
      <li>Brothers and sisters, and toys that belong to one of them</li>
      </ul>`,
    experience: '<p>Most quarrels are over in two minutes if the adults drink their coffee slowly.</p>',
    lessons: [
      {
        title: 'One truck, two children',
        description: '<p>Scenes from the playground, and what you could say in them.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 33,
    type: 'on-demand',
    instructor: 1,
    topic: 3,
    tags: 'calm,anger,feelings',
    title: 'Calm through Big Feelings',
    ages: [12, 36],
    motif: 'hugging-face two-hearts',
    summary: '<p>A film to watch when the storm is over, so that you are ready for the next one.</p>',
    description: `
      <p>You see three moments that everybody knows: leaving the playground, the wrong cup, and a toy that broke. Each is
      shown twice, once as it often goes, and once a little calmer.</p>
      <ul>
      <li>Where to put your hands and your eyes</li>
      <li>Six sentences that help, and two that make it worse</li>
      </ul>`,
    experience: '<p>Choose one sentence. Write it on the fridge.</p>',
    lessons: [
      {
        title: 'The wrong cup',
        description: '<p>One tantrum, two ways through it.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 34,
    type: 'on-demand',
    instructor: 12,
    topic: 3,
    tags: 'limits,rules',
    title: 'Kind Limits',
    ages: [18, 40],
    motif: 'raised-hand two-hearts',
    summary: '<p>Few rules, clearly said, and kept with a smile. That is nearly all.</p>',
    description: `
      <p>Children test limits to see if they hold, the way you lean on a railing. This short class helps you to choose the few
      rules that matter in your home, and to say them so that a two-year-old understands.</p>
      <ul>
      <li>Say what to do: "Feet stay on the floor"</li>
      <li>Stop the hand, keep the voice low</li>
      <li>No hitting, no shaming, and what works better</li>
      </ul>`,
    experience: '<p>In my family we had thirty rules. We kept four, and all of us felt better.</p>',
    lessons: [
      {
        title: 'Four rules are enough',
        description: '<p>How to find yours, and what happens when they are broken.</p>',
        duration: '00:00:24',
      },
    ],
  },
];
