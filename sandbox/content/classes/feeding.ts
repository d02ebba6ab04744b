/*
 * Supplies the written texts for classes on solid foods, finger foods, family meals and a private
 * consultation, all under topic 4. Like the other lists of ClassText, it leaves out what classesIn
 * adds: the language, the separate age fields and the group size. No entry sets its own sizeMax,
 * so the type alone decides: 12 places in class 5, 0 for the films 42 and 43, and 1 for
 * consultation 62. Changing a type would thus change the size as well.
 */
import type { ClassText } from './classText';

/**
 * Class 5 is a course: its three lessons build on each other, from the first spoon to shared
 * meals, and the test counts exactly three. Each lesson has its own duration, here 60, 45 and 60
 * minutes, so the course has no total of its own. Classes 42 and 43 have one film each of 12
 * seconds, one of the lengths the tests accept, even where the text speaks of cooking in real
 * time. The ages overlap on purpose of the data: a child of 12 months fits all four classes.
 */
export const feeding: ClassText[] = [
  {
    id: 5,
    type: 'live',
    instructor: 8,
    topic: 4,
    tags: 'solids,food,allergy',
    title: 'Starting Solid Foods',
    ages: [4, 12],
    motif: 'avocado spoon',
    summary: '<p>From the first spoon to the family table, in three lessons with a dietitian.</p>',
    description: `
      <p>Puree or pieces? Carrot first, or meat? And what about peanuts? You get clear answers where science has them, and
      freedom where it has none. Between the lessons your baby eats, and you report.</p>
      <ul>
      <li>Signs that your baby is ready, at around six months</li>
      <li>Iron, and why it matters from now on</li>
      <li>Introducing egg and peanut early and safely</li>
      <li>Gagging and choking: how to tell them apart</li>
      </ul>`,
    experience: '<p>Bring the photos of the kitchen floor. We judge them by artistic merit.</p>',
    materials: '<p>A soft spoon, a bib, and whatever vegetable you have at home.</p>',
    lessons: [
      {
        title: 'Ready, steady, spoon',
        description: '<p>Signs of readiness, the first foods, and how much is enough. It is less than you think.</p>',
        duration: '01:00:00',
      },
      {
        title: 'Allergens and iron',
        description: '<p>A plan for egg, peanut and fish, week by week. Who should see a doctor before starting.</p>',
        duration: '00:45:00',
      },
      {
        title: 'Soft pieces, safe shapes',
        description: '<p>We cut food together and cook one meal for everybody.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 42,
    type: 'on-demand',
    instructor: 20,
    topic: 4,
    tags: 'finger food,recipes',
    title: 'Finger Foods',
    ages: [8, 18],
    motif: 'broccoli pancakes',
    summary: '<p>Five things that fit into a small fist, from a cook with three sons.</p>',
    description: `
      <p>The test is simple: if you can crush it between two fingers, gums can do it, too. Marco bakes, steams and cuts, and
      freezes half of everything for Thursday.</p>
      <ul>
      <li>Broccoli trees, soft omelet strips, bean patties, banana pancakes, tender pear</li>
      <li>No honey before the first birthday, little salt, no added sugar</li>
      <li>Always sitting, always with you at the table</li>
      </ul>`,
    experience: '<p>If it falls down, the dog gets it. Mine has never been happier.</p>',
    materials: '<p>Eggs, a banana, oats, and any soft vegetable.</p>',
    lessons: [
      {
        title: 'Crush it between two fingers',
        description: '<p>Pancakes from three ingredients, and how to cut them.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 43,
    type: 'on-demand',
    instructor: 20,
    topic: 4,
    tags: 'dinner,picky,family',
    title: 'Family Meals',
    ages: [12, 40],
    motif: 'pot-of-food spaghetti',
    summary: '<p>One pot, one table, and nobody cooks a second dinner.</p>',
    description: `
      <p>Put the parts of the meal into bowls: noodles here, sauce there, cheese, cucumber. Everybody takes what they like,
      and there is always one thing that your child eats. The rest is conversation.</p>
      <ul>
      <li>Three dinners that come apart into bowls</li>
      <li>What to say when somebody says "Yuck"</li>
      <li>Why dessert is no prize</li>
      </ul>`,
    experience: '<p>My middle son ate plain noodles for a year. Last week he asked for the anchovies.</p>',
    materials: '<p>Several bowls and a big spoon.</p>',
    lessons: [
      {
        title: 'Dinner in bowls',
        description: '<p>Marco cooks for five, in real time and with interruptions.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 62,
    type: 'private',
    instructor: 8,
    topic: 4,
    tags: 'feeding,picky,consultation',
    title: 'Feeding Consultation',
    ages: [0, 24],
    motif: 'memo bowl-with-spoon',
    summary: '<p>Bottle, breast, puree or plate: an hour with a dietitian about the one question that worries you.</p>',
    description: `
      <p>Perhaps your baby refuses the spoon, perhaps an allergy has turned the kitchen upside down. Priya looks at what your
      child eats in a week, and at the growth curve, and tells you honestly if there is a problem.</p>
      <ul>
      <li>A short food diary instead of long forms</li>
      <li>Menus for your culture and your budget</li>
      <li>A letter for your pediatrician, if that helps</li>
      </ul>`,
    experience: '<p>In two out of three talks, the best news is: your child is eating enough.</p>',
    materials: '<p>Notes or photos of three ordinary days of eating, and the last weight and length.</p>',
    lessons: [
      {
        title: 'Your question, your kitchen',
        description: '<p>We look at the diary together and agree on the next two steps.</p>',
        duration: '01:00:00',
      },
    ],
  },
];
