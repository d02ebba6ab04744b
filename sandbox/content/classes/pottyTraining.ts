/*
 * Holds the three potty training classes: a check whether the child is ready, a plan for two
 * weeks, and a private talk for families who are stuck. The array is plain data, typed as
 * ClassText, which the index module spreads into the English group and sorts by id together with
 * the rest. All three share topic 8 and instructor 1 and have a single lesson, so they differ
 * mainly in type, ages and text.
 */
import type { ClassText } from './classText';

/**
 * The age ranges overlap on purpose of the content, not as steps that exclude each other: a child
 * of 24 months fits 21 with [20, 40], 22 with [24, 40] and 64 with [18, 40], while one of 19
 * months fits only 64. Tags is one string with commas and no spaces, so 'potty,diaper,ready'
 * splits into three clean words, and a space after a comma would end up inside the next tag. Motif
 * is split by spaces instead, with hyphens inside a name: 'toilet red-question-mark' is two names,
 * not four. Class 21 has no materials.
 */
export const pottyTraining: ClassText[] = [
  {
    id: 21,
    type: 'live',
    instructor: 1,
    topic: 8,
    tags: 'potty,diaper,ready',
    title: 'Ready for the Potty?',
    ages: [20, 40],
    motif: 'toilet red-question-mark',
    summary: '<p>Find out if it is time, or if you can enjoy half a year of peace.</p>',
    description: `
      <p>Age says little about it. We go through the signs one by one, and you tell what you see at home. At the end you know
      whether to begin, to prepare, or to wait with a good conscience.</p>
      <ul>
      <li>Dry for two hours, hiding to poop, pulling at the pants</li>
      <li>Potty or toilet seat, and why feet need a step</li>
      <li>Daycare and grandparents with plans of their own</li>
      </ul>`,
    experience: '<p>About half of the parents leave this class and do nothing for now. They look relieved.</p>',
    lessons: [
      {
        title: 'Signs, not birthdays',
        description: '<p>A checklist, your stories, and an honest answer.</p>',
        duration: '00:45:00',
      },
    ],
  },
  {
    id: 22,
    type: 'live',
    instructor: 1,
    topic: 8,
    tags: 'potty,diaper,training',
    title: 'Potty Training in Small Steps',
    ages: [24, 40],
    motif: 'toilet footprints',
    summary: '<p>Your child is ready, and now? A plan for two weeks, with accidents included.</p>',
    description: `
      <p>We start on a weekend without plans. You learn what to say, how often to offer it, and how to leave the house again
      on day four. Stickers are allowed, pressure is not.</p>
      <ul>
      <li>The first three days, hour by hour</li>
      <li>Poop that does not want to come: fruit, water, time, and when to call the doctor</li>
      <li>Nights are another story, and a later one</li>
      </ul>`,
    experience: '<p>Buy floor cleaner, and laugh when you can.</p>',
    materials: '<p>A potty that stands firmly, ten pairs of underpants, old towels.</p>',
    lessons: [
      {
        title: 'A plan for two weeks',
        description: '<p>Day by day, with room for your own questions.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 64,
    type: 'private',
    instructor: 1,
    topic: 8,
    tags: 'potty,coaching',
    title: 'Potty Training Coaching',
    ages: [18, 40],
    motif: 'memo toilet',
    summary: '<p>For families who are stuck: one talk, and a new beginning without tears.</p>',
    description: `
      <p>It went well, and then it stopped. Or your child asks for a diaper to poop in. Both happen often. We find out what is
      behind it, take the pressure off, and plan the next two weeks.</p>
      <ul>
      <li>Also for children with special needs</li>
      <li>Also for parents who disagree with each other</li>
      <li>Pain or hard stools belong to the doctor first</li>
      </ul>`,
    experience: '<p>Often I recommend a break of six weeks. It is the quickest way.</p>',
    materials: '<p>Write down for two days what happens in the diaper, in the potty and beside it.</p>',
    lessons: [
      {
        title: 'A new beginning',
        description: '<p>What has happened so far, what your child might be thinking, and what you do on Monday.</p>',
        duration: '00:45:00',
      },
    ],
  },
];
