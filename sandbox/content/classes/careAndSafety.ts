/*
 * Supplies the written texts for classes on first aid, health questions, bathing, a safe home,
 * massage and carrying. The entries are plain data in the ClassText form, which classesIn turns
 * into finished classes by adding the language, splitting the ages and filling in a group size. It
 * also sends summary and description through onOneLine, which is why these may run over several
 * lines. The other texts, such as experience, materials and those of the lessons, are passed on as
 * written and therefore stand on one line each.
 */
import type { ClassText } from './classText';

/**
 * Ages are months: [0, 24] of class 4 becomes ageStart 0 and ageEnd 24. Its sizeMax of 10 replaces
 * the default of 12 for live classes, because classesIn spreads the text after the default. Class
 * 9 needs its explicit 0; without it, it would get 12, and the test for the one live class of size
 * 0 would fail. The on-demand classes name no size and get 0. Their durations must be among the
 * four film lengths in the tests, and the word massage must stay out of the live classes 4 and 9.
 */
export const careAndSafety: ClassText[] = [
  {
    id: 4,
    type: 'live',
    instructor: 13,
    topic: 2,
    tags: 'first aid,choking,emergency',
    title: 'Infant First Aid',
    ages: [0, 24],
    sizeMax: 10,
    motif: 'adhesive-bandage baby',
    summary:
      '<p>Choking, burns, falls, fever seizures. An evening you hope never to need, with a paramedic who has seen it all.</p>',
    description: `
      <p>In an emergency you will do what your hands know. So we practice: on a doll, a rolled towel or a teddy bear, until it
      no longer feels strange. The group is small, so that Victor can see everybody.</p>
      <ul>
      <li>Choking: five back blows, five chest thrusts for babies, and what changes after the first birthday</li>
      <li>When a child does not breathe</li>
      <li>Burns, falls on the head, swallowed things</li>
      <li>What to say when you call for help</li>
      </ul>
      <p>This evening does not replace a certified course with a practice doll. It is a good reason to book one.</p>`,
    experience: '<p>The calmest parents I meet on duty are the ones who have practiced once.</p>',
    materials: '<p>A doll or a firm teddy bear, a table, and your phone with the emergency numbers.</p>',
    lessons: [
      {
        title: 'Hands that know what to do',
        description: '<p>Short explanations and a lot of practice. You may bring your own stories.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 9,
    type: 'live',
    instructor: 15,
    topic: 1,
    tags: 'doctor,fever,vaccines,questions',
    title: 'Questions for the Pediatrician',
    ages: [0, 40],
    sizeMax: 0,
    motif: 'stethoscope red-question-mark',
    summary: '<p>The things you forgot to ask at the last checkup. Open to everybody, no question is too small.</p>',
    description: `
      <p>Why is it green? How many colds are normal? Does he really need the vitamin drops? Dr. Okafor takes as many questions
      as fit into an hour, and sorts them: what can wait, what needs a visit, what is nothing at all.</p>
      <ul>
      <li>Send your question beforehand or ask it live</li>
      <li>You may stay anonymous</li>
      <li>She cannot examine your child or prescribe anything from here</li>
      </ul>
      <p>If your child is ill right now, please do not wait for this evening. Call your doctor.</p>`,
    experience: '<p>The question that embarrasses you is the one half the group has.</p>',
    lessons: [
      {
        title: 'Ask me anything',
        description: '<p>An hour of questions and plain answers.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 35,
    type: 'on-demand',
    instructor: 9,
    topic: 1,
    tags: 'bath,newborn',
    title: 'Bathing Your Newborn',
    ages: [0, 3],
    motif: 'bathtub baby',
    summary: '<p>The first bath takes five minutes. Here you see each hand and where it goes.</p>',
    description: `
      <p>Until the navel has healed, a washcloth is enough. Afterwards two or three baths a week are plenty. Watch how Ingrid
      holds the slippery little person, and do it with her the next day.</p>
      <ul>
      <li>Everything within reach before the clothes come off</li>
      <li>Water at 98 to 100 degrees Fahrenheit (37 to 38 Celsius), tested with your wrist</li>
      <li>One hand always on your baby. If the doorbell rings, the baby comes along</li>
      </ul>`,
    experience: '<p>Warm the towel first. It is the moment after the bath that makes them cry.</p>',
    materials: '<p>A small tub, two towels, a soft cloth, a fresh diaper.</p>',
    lessons: [
      {
        title: 'Five minutes in the tub',
        description: '<p>From undressing to the warm towel, without a cut.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 36,
    type: 'on-demand',
    instructor: 13,
    topic: 2,
    tags: 'safety,home',
    title: 'A Safe Home for Climbers',
    ages: [24, 40],
    motif: 'house ladder',
    summary:
      '<p>Your child can now open doors, move chairs and reach the top shelf. Walk through your home with a paramedic.</p>',
    description: `
      <p>At two, the dangers change. It is no longer the plug, it is the window, the medicine in the handbag and the
      television on the dresser. Victor goes from room to room and puts a sticker on whatever needs a screw or a lock.</p>
      <ul>
      <li>Furniture anchored, windows secured</li>
      <li>Medicines, detergent pods and batteries locked away</li>
      <li>Pools and buckets: a fence, a lid, an adult within reach</li>
      </ul>`,
    experience: '<p>Take a screwdriver with you while you watch. You will need it.</p>',
    materials: '<p>Ten stickers and a screwdriver.</p>',
    lessons: [
      {
        title: 'Ten stickers',
        description: '<p>A tour from the front door to the bathroom.</p>',
        duration: '00:00:36',
      },
    ],
  },
  {
    id: 37,
    type: 'on-demand',
    instructor: 18,
    topic: 1,
    tags: 'massage,touch',
    title: 'Baby Massage for Beginners',
    ages: [0, 12],
    motif: 'open-hands baby',
    summary: '<p>Warm hands, a warm room, ten quiet minutes. Learn the first strokes for legs, arms and back.</p>',
    description: `
      <p>Massage is a talk without words. You ask, "May I?", and your baby answers with the whole body. If the answer is no,
      you try again tomorrow.</p>
      <ul>
      <li>The right time: awake, calm, and not just after a meal</li>
      <li>A plain oil without perfume, tested on a small spot the day before</li>
      <li>When not to: fever, a rash, the days around a vaccination</li>
      </ul>`,
    experience: '<p>There is no wrong stroke as long as you look at your baby and not at your hands.</p>',
    materials: '<p>A towel, a warm room and a little unscented oil.</p>',
    lessons: [
      {
        title: 'Legs first',
        description: '<p>Most babies like it best to begin with the legs. You see six simple strokes.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 38,
    type: 'on-demand',
    instructor: 18,
    topic: 1,
    tags: 'massage,tummy,gas',
    title: 'Baby Massage for Tummy Aches',
    ages: [0, 12],
    motif: 'baby dashing-away',
    summary: '<p>When there is a rumbling in the belly: circles, a bicycle, and patience.</p>',
    description: `
      <p>All babies have gas, and some suffer from it. Gentle pressure, always in the direction in which the hands of a clock
      move, can help it on its way. Between two meals is the best time.</p>
      <ul>
      <li>The sun and the moon: two strokes for the belly</li>
      <li>Knees to the tummy, and a slow bicycle</li>
      <li>See a doctor for a hard belly, blood in the diaper, green vomit or fever</li>
      </ul>`,
    experience: '<p>Be ready with a diaper. It works faster than you expect.</p>',
    materials: '<p>A towel, warm hands, a clean diaper.</p>',
    lessons: [
      {
        title: 'Sun, moon and bicycle',
        description: '<p>Three movements to repeat for a few minutes.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 39,
    type: 'on-demand',
    instructor: 14,
    topic: 1,
    tags: 'carrier,wrap,carry',
    title: 'Babywearing',
    ages: [0, 18],
    motif: 'woman-feeding-baby-light footprints',
    summary:
      '<p>Both hands free and a baby who sleeps on your heart. How to tie a wrap, and how to check that it is safe.</p>',
    description: `
      <p>Babies are made to be carried. A good carrier keeps the back rounded, the knees higher than the bottom, and the airway
      free. You practice with a doll or a bag of flour first, above the bed.</p>
      <ul>
      <li>Close enough to kiss the head, and the face always in view</li>
      <li>The chin off the chest: two fingers fit below it</li>
      <li>No hot drinks, no stove, no bicycle</li>
      </ul>
      <p>Ask your doctor first if your baby was born early or has trouble breathing.</p>`,
    experience: '<p>The first knot will look terrible. So did mine.</p>',
    materials: '<p>A wrap of about five yards, and two pounds of flour in a bag.</p>',
    lessons: [
      {
        title: 'Wrap and carry',
        description: '<p>One knot, shown slowly from the front and the side, with the safety check at the end.</p>',
        duration: '00:00:50',
      },
    ],
  },
];
