/*
 * Supplies English articles on food, sleep, safety, health and chores for parents of children aged
 * 13 to 15 months. The entries are plain data in the ArticleText shape, which leaves out the
 * language and holds the age range as a pair. Passing the array to articlesIn with a language
 * completes it: ages [13, 15] becomes ageStart 13 and ageEnd 15, the HTML goes through onOneLine,
 * and the other fields are copied as they stand. Entries point to one another by id through
 * related, and to topics through the ids in articleTags.
 */
import type { ArticleText } from '../articleText';

/**
 * Links in related are written by hand on both sides: 807 lists 806 and 814, and each of them
 * lists 807, so removing or renumbering an article means editing its partners too. The ages pair
 * is ordered first month, last month; a swapped pair would still compile and give a start after
 * the end. Fields such as activities, related, views and shares may be left out, as 850 does with
 * all four while setting public to false. Break html lines only at a space, never inside a word.
 * The advice is worded for this age, so check the text when changing ages.
 */
export const everydayAtOneYear: ArticleText[] = [
  {
    id: 806,
    title: 'Yesterday three plates, today three peas',
    category: 8,
    author: 'Priya Shah, pediatric dietitian',
    ages: [13, 15],
    activities: [380, 357],
    tags: [3],
    related: [807],
    motif: 'pea-pod fork-and-knife-with-plate',
    views: 1210,
    shares: 96,
    html: `
      <p>In the first year your baby tripled the birth weight. Now growth slows down, and so does hunger. A toddler's
      stomach is about as large as a fist. If you look at a whole week instead of one lunch, most children eat just
      what they need.</p>
      <h3>Who decides what</h3>
      <p>Dietitians share the work like this: <strong>you</strong> decide what is on the table, when and where.
      <strong>Your child</strong> decides whether to eat and how much. It sounds risky and takes a surprising amount
      of pressure out of mealtimes.</p>
      <ul>
      <li>Offer three meals and two or three snacks, with only water in between.</li>
      <li>Put at least one thing on the plate that your child likes.</li>
      <li>Serve new food in tiny amounts, ten or fifteen times, without comment.</li>
      <li>End the meal when food starts to fly. Nobody has to finish.</li>
      </ul>
      <h3>Still dangerous</h3>
      <p>Until the age of four, cut grapes and cherry tomatoes lengthwise into quarters. Whole nuts, popcorn, hard
      candy, raw carrot and slices of sausage are not for toddlers. Children eat sitting down, with an adult beside
      them.</p>
      <p>Call your pediatrician if your child loses weight, chokes often, or accepts fewer and fewer foods.</p>
    `,
  },
  {
    id: 807,
    title: 'Milk, water, and goodbye to the bottle',
    category: 8,
    author: 'Priya Shah, pediatric dietitian',
    ages: [13, 15],
    activities: [357],
    tags: [3, 5],
    related: [806, 814],
    motif: 'glass-of-milk cup-with-straw',
    views: 934,
    shares: 61,
    html: `
      <p>After the first birthday, your child no longer needs formula. Whole cow's milk takes its place, and
      breastfeeding can go on for as long as both of you like it.</p>
      <h3>How much?</h3>
      <table>
      <tr><th>Drink</th><th>In a day</th></tr>
      <tr><td>Whole milk</td><td>about 2 cups (16 ounces), at most 3</td></tr>
      <tr><td>Water</td><td>1 to 4 cups, more on hot days</td></tr>
      <tr><td>Juice</td><td>none needed; never more than half a cup</td></tr>
      </table>
      <p>Children who drink a lot of milk are too full for food with iron, such as beans, meat and eggs, and can
      become short of it. For a plant drink, ask your pediatrician first: most have too little protein and fat.</p>
      <h3>From bottle to cup</h3>
      <p>Doctors suggest leaving the bottle between twelve and eighteen months, mainly for the sake of the teeth.
      Start with the bottle at noon, because it matters least. The one at bedtime goes last: serve the milk in a cup,
      then brush the teeth, then read. Never put a child to bed with a bottle.</p>
      <p>Open cups spill. A finger's width of milk in a small glass keeps the puddle small, too.</p>
    `,
  },
  {
    id: 808,
    title: 'One nap or two?',
    category: 6,
    author: 'Laura Bennett, sleep consultant',
    ages: [13, 15],
    activities: [388],
    tags: [2],
    motif: 'sleeping-face bed',
    views: 1044,
    shares: 88,
    html: `
      <p>The morning nap becomes a fight, or the second one does not come at all, and at five your child falls asleep
      in the stroller. Somewhere between fourteen and eighteen months, most toddlers move from two naps to one. The
      weeks in between are bumpy for everybody.</p>
      <h3>Signs that it is time</h3>
      <ul>
      <li>For two weeks or so, one of the naps is refused nearly every day.</li>
      <li>After two naps your child is wide awake at bedtime.</li>
      <li>A morning without sleep ends in good spirits.</li>
      </ul>
      <p>A few bad days alone are no sign. Teeth, a cold or first steps disturb sleep as well.</p>
      <h3>How to change</h3>
      <p>Push the morning nap back by a quarter of an hour every few days, until it starts after an early lunch. On
      days when that is too long, offer a short morning nap and an earlier night. Bedtime at half past six is
      allowed.</p>
      <p>Between their first and second birthday, children sleep eleven to fourteen hours in a day, naps included. The
      crib stays as it was: on its lowest setting, with a firm, flat mattress and nothing to climb on.</p>
    `,
  },
  {
    id: 811,
    title: 'See your home from knee height',
    category: 9,
    author: 'Victor Hughes, paramedic',
    ages: [13, 15],
    tags: [5, 6],
    related: [820],
    motif: 'house magnifying-glass-tilted-left',
    views: 1377,
    shares: 210,
    html: `
      <p>Get down on your hands and knees and go through every room. What hangs, what tips, what glitters? Since your
      child learned to stand, a new floor of the house has opened, and it rises by a hand's width every few
      months.</p>
      <h3>The list that prevents most accidents</h3>
      <ul>
      <li><strong>Furniture:</strong> fix shelves, dressers and the television to the wall.</li>
      <li><strong>Stairs:</strong> a gate at the top that is screwed to the wall, and one at the bottom.</li>
      <li><strong>Windows:</strong> a guard or a stop, and no chair below them. Cut or tie up the loops of
      blinds.</li>
      <li><strong>Kitchen:</strong> pot handles to the back, hot drinks away from the edge.</li>
      <li><strong>Bathroom:</strong> empty tubs and buckets at once; set the water heater to 120 degrees Fahrenheit
      (49 Celsius).</li>
      <li><strong>Poison:</strong> medicines, detergent pods and anything for e-cigarettes locked and high up.</li>
      <li><strong>Batteries and magnets:</strong> a swallowed button battery burns within two hours. Go to the
      emergency room at once.</li>
      </ul>
      <p>In the United States, Poison Help answers day and night at 1-800-222-1222. Save the number now. Then leave
      one cupboard open on purpose, with bowls and spoons. It makes all the others less interesting.</p>
    `,
  },
  {
    id: 812,
    title: 'Screens: what is fine, and what can wait',
    category: 9,
    author: 'Dr. Grace Okafor, pediatrician',
    ages: [13, 15],
    tags: [5, 6],
    motif: 'mobile-phone-off two-hearts',
    views: 1102,
    shares: 87,
    html: `
      <p>You have to take a shower, the soup boils over, and there is a tablet on the table. Nobody becomes a bad
      parent by that. Still, it is good to know why pediatricians advise against screens before eighteen months.</p>
      <p>Toddlers learn from people. A film does not notice that they point, and does not wait for an answer. They
      cannot yet carry what they see on a screen over to the real world, and the time is missing elsewhere: for
      moving, babbling, sleeping.</p>
      <h3>What is fine</h3>
      <p>Video calls with the people you love. Grandma answers, makes faces and sings along. That is a real
      conversation.</p>
      <h3>What helps more than rules for your child</h3>
      <ul>
      <li>Switch the television off when nobody is watching. In the background it makes parents talk less.</li>
      <li>Leave phones in another room at meals and for the last hour before bed.</li>
      <li>Keep a "shower box" with safe things that only appear while you are busy, and put your child in the crib or
      playpen beside you.</li>
      </ul>
      <p>After eighteen months, you can watch something short and calm together and talk about it. The time on your
      own lap is what counts.</p>
    `,
  },
  {
    id: 814,
    title: 'Toothbrushing without wrestling',
    category: 6,
    author: 'Emily Carter, pediatric nurse',
    ages: [13, 15],
    activities: [370],
    tags: [5],
    related: [807],
    motif: 'toothbrush tooth',
    views: 801,
    shares: 73,
    html: `
      <p>Milk teeth fall out one day, but until then they hold the place for the next ones, and a cavity hurts a
      toddler as much as it hurts you. So: twice a day, for as long as your child allows, and a little longer.</p>
      <h3>The right amount</h3>
      <p>A smear of fluoride toothpaste as large as a grain of rice is enough until the third birthday. Your child
      cannot spit yet and does not have to.</p>
      <h3>Tricks from tired parents</h3>
      <ul>
      <li>Two brushes: one for your child to hold, one that does the work.</li>
      <li>Lay the head in your lap and look from above. You see more and need less strength.</li>
      <li>Search for what was eaten today. "I can see the broccoli, back there!"</li>
      <li>Let your child brush your teeth first, and be very ticklish.</li>
      <li>Sing one short song. When it ends, the brushing ends.</li>
      </ul>
      <p>After the evening brushing there is only water. If your child has not seen a dentist yet, now is a good time:
      the first visit belongs around the first birthday, or half a year after the first tooth.</p>
    `,
  },
  {
    id: 820,
    title: 'Fever: when to call, when to wait',
    category: 8,
    author: 'Dr. Grace Okafor, pediatrician',
    ages: [13, 15],
    tags: [5],
    related: [811],
    motif: 'thermometer face-with-thermometer',
    views: 1490,
    shares: 305,
    html: `
      <p>A fever begins at 100.4 degrees Fahrenheit (38 Celsius). It is a sign that the body fights, not an illness of
      its own. Look at your child more than at the number: is there still some drinking, and a smile between two
      naps?</p>
      <h3>What helps</h3>
      <ul>
      <li>Offer small sips often: water, milk, soup.</li>
      <li>Dress your child lightly. No cold baths, no rubbing alcohol.</li>
      <li>Medicine is for a child who is in pain or cannot rest. Ask your doctor or pharmacist for the dose by weight,
      and use the syringe from the package. Never give aspirin.</li>
      </ul>
      <h3>Call your doctor today</h3>
      <ul>
      <li>The fever lasts longer than 24 hours in a child under two, or reaches 104 degrees (40 Celsius).</li>
      <li>There is ear pain, a rash, vomiting, or no wet diaper for six hours.</li>
      <li>You have a bad feeling. That is reason enough.</li>
      </ul>
      <h3>Get help at once</h3>
      <p>Your child breathes hard, is difficult to wake, has a stiff neck, a seizure, or spots that do not fade when
      you press a glass on them. <strong>A baby younger than three months with a fever always needs a doctor
      immediately.</strong></p>
    `,
  },
  {
    id: 825,
    title: 'Your smallest helper',
    category: 6,
    author: 'Lucas Moreau, early childhood teacher',
    ages: [13, 15],
    activities: [387, 383, 390],
    tags: [6],
    motif: 'broom basket',
    views: 369,
    shares: 40,
    html: `
      <p>With help from a toddler, everything takes three times as long. It is still worth it on some days. Children
      who may help at one like to help at six, and they learn a great deal on the way: to carry, to sort, to finish
      something.</p>
      <h3>Jobs for fifteen months</h3>
      <ul>
      <li>Pull wet laundry out of the machine and hand it to you.</li>
      <li>Carry the diaper to the bin.</li>
      <li>Wash two potatoes in a bowl.</li>
      <li>Wipe the table with a damp cloth, mainly the middle.</li>
      <li>Bring the shoes before you go out.</li>
      </ul>
      <p>Give one job at a time, in a few words, and show it once. Then turn to your own work, close enough to see. Do
      not do it again properly while your child is watching.</p>
      <p>"You carried that all the way!" is better praise than "Good girl". It says what was done, and that you saw
      it.</p>
      <p>Stove, knives and cleaning products are not part of the game. A cloth and clear water clean just as well in
      these hands.</p>
    `,
  },
  {
    id: 850,
    title: 'Hot days with a toddler',
    category: 8,
    author: 'Dr. Andrés Luna, pediatrician',
    ages: [13, 15],
    tags: [5],
    motif: 'sun sunglasses',
    public: false,
    html: `
      <p>Small bodies heat up faster than ours and sweat less. On hot days, shift the playground to the early morning
      and let the hours around noon be slow.</p>
      <ul>
      <li>Offer water every half hour, without waiting for thirst.</li>
      <li>Choose shade, a wide hat and thin, long clothes. Put sunscreen with SPF 30 or more on what is left, again
      every two hours.</li>
      <li>Do not hang a cloth over the stroller. The air below it becomes hot within minutes.</li>
      <li>At a pool, stay in the water within an arm's length. Floating toys and arm bands do not replace you.</li>
      </ul>
      <p><strong>Never leave a child in a parked car, not for a minute and not with open windows.</strong> Put your
      bag or a shoe beside the car seat, so that you always have to look there.</p>
      <p>A child who is very sleepy, vomits or has hot, dry skin needs shade, cool cloths and emergency help.</p>
    `,
  },
];
