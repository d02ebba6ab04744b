/*
 * Supplies English articles on feelings, siblings, separation and the parents' own wellbeing, for
 * families with a child aged 13 to 15 months. It has the same shape as the everyday articles and
 * takes the same path: articlesIn adds the language, splits the ages pair into ageStart and
 * ageEnd, and passes the HTML through onOneLine. The related ids form two separate groups here,
 * one running 803, 813, 822, 821 and one joining 809 to 816 and 819. A reader following these
 * links therefore stays within one group.
 */
import type { ArticleText } from '../articleText';

/**
 * An entry must not set lang, ageStart or ageEnd: the type omits them, so the compiler rejects
 * them in these literals, and articlesIn fills them in. Each related link has its way back, so
 * dropping 809 would leave a dangling id in both 816 and 819. Entry 851 sets listed to false, a
 * different flag from the public one on 850, and has no views, shares, activities or related. Use
 * ol where the order of steps matters, as in 809 and 819, and ul elsewhere. Help numbers in the
 * text are introduced as valid in the United States; keep that wording beside them.
 */
export const familyAtOneYear: ArticleText[] = [
  {
    id: 803,
    title: 'A toddler and a newborn on one rug',
    category: 7,
    author: 'Emily Carter, pediatric nurse',
    ages: [13, 15],
    activities: [69, 91],
    tags: [1, 6],
    related: [813],
    motif: 'child baby',
    views: 101,
    shares: 11,
    html: `
      <p>Your first child has just learned to walk, and there lies somebody who needs you all day. Both are still
      babies. You will not be able to do everything for both at the same time, and no family can.</p>
      <h3>Let the older one be a part of it</h3>
      <p>When the baby has tummy time, lie down on the rug together. Your toddler can hold up a picture, sing, or roll
      a ball in front of the baby's nose. For some minutes everybody plays the same game.</p>
      <ul>
      <li>Keep a basket with books and a snack beside the place where you feed.</li>
      <li>Say it the other way around sometimes: "Baby, you have to wait. I am helping your sister."</li>
      <li>Reserve ten minutes a day for the older child alone. Give them a name, so that your child can ask for
      them.</li>
      </ul>
      <h3>One rule without exception</h3>
      <p>A toddler is never alone with a baby, not even for the moment it takes to open the door. Love can be rough at
      this age. If you have to leave the room, take one of them along or put the baby in the crib.</p>
      <p>Diapers, sleep and speech may go backwards for a few weeks. That is a question: "Am I still your baby, too?"
      The answer is yes.</p>
    `,
  },
  {
    id: 809,
    title: 'The wrong cup: first tantrums',
    category: 7,
    author: 'Rachel Cohen, child psychologist',
    ages: [13, 15],
    activities: [1109, 335],
    tags: [4],
    related: [819, 816],
    motif: 'loudly-crying-face hugging-face',
    views: 1423,
    shares: 188,
    html: `
      <p>The banana broke in two, and the world ends. Your child is not spoiled and does not want to annoy you. A
      one-year-old has large wishes, few words, and a brain in which the brakes are built last. That takes many
      years.</p>
      <h3>During the storm</h3>
      <ol>
      <li>Make sure that nobody gets hurt. Sit down close by.</li>
      <li>Say little, in a calm voice: "You are angry. You wanted the whole banana."</li>
      <li>Stay with your answer. If it was no, it remains no, in a friendly way.</li>
      <li>Offer a hug when the crying changes its tone. Some children want it earlier, some not at all.</li>
      </ol>
      <p>Explanations and lessons can wait. In the middle of a tantrum nobody learns anything.</p>
      <h3>Before the next one</h3>
      <p>Most storms come before meals, before naps and in shops. Carry a snack, go home early, and offer choices that
      you can live with: the red cup or the blue one?</p>
      <p>And if you shouted? Go back and say, "I was too loud. I am sorry." Your child learns from this how people
      make up. When you feel that you might lose control, put your child in the crib, close the door and breathe for
      two minutes.</p>
    `,
  },
  {
    id: 813,
    title: 'A goodbye that gets easier',
    category: 7,
    author: 'Samuel Reed, family counselor',
    ages: [13, 15],
    activities: [1111],
    tags: [4, 6],
    related: [803, 822],
    motif: 'waving-hand school',
    views: 688,
    shares: 45,
    html: `
      <p>At daycare your child holds on to your leg and screams. You cry in the car. Ten minutes later the teacher
      sends a photo: your child is washing a doll. Both are true, the grief and the doll.</p>
      <p>Fear of separation is strongest between ten and eighteen months. It means that your child knows exactly who
      you are, and cannot tell time yet.</p>
      <h3>A short ritual</h3>
      <ul>
      <li>Tell your child on the way what will happen, always in the same words.</li>
      <li>Hand over to one person, from arm to arm.</li>
      <li>One kiss, one wave, one sentence: "I will be back after your nap."</li>
      <li>Go, and do not come back for a second kiss.</li>
      </ul>
      <p>Do not slip away while your child is looking elsewhere. It saves tears today and costs trust tomorrow,
      because then you might vanish at any moment.</p>
      <p>A T-shirt that smells of you can stay in the cubby for hard moments while your child is awake. Plan two or
      three weeks of slow starts. If your child is still hard to comfort through most of the day after a month, sit
      down with the teachers and look for the reason together.</p>
    `,
  },
  {
    id: 816,
    title: 'Too loud, too bright, too scratchy',
    category: 5,
    author: 'Teresa Vega, preschool teacher',
    ages: [13, 15],
    activities: [369, 365],
    tags: [4, 5],
    related: [809],
    motif: 'ear hear-no-evil-monkey',
    views: 317,
    shares: 29,
    html: `
      <p>One child runs towards the brass band, another hides in your jacket. One rolls in the grass, the other lifts
      both feet as soon as it tickles. Senses come with different volume knobs, and both kinds are healthy.</p>
      <h3>If your child feels a lot</h3>
      <ul>
      <li>Arrive early at parties, when the room is still quiet.</li>
      <li>Cut the labels out of shirts and turn socks inside out.</li>
      <li>Warn before noise: "Now I switch on the blender." Then let your child press the button with you.</li>
      <li>Set up a corner with a rug and two books, where nobody wants anything.</li>
      </ul>
      <h3>If your child cannot get enough</h3>
      <p>Some toddlers spin, crash and bang from morning to night. Give them work for the whole body: push a full
      laundry basket, climb over pillows, carry the potatoes. They sleep better for it.</p>
      <p>Let your child come close to new things in small steps, first by watching you. Pushing a hand into the paint
      only makes the fear bigger. If sounds, clothes or food make ordinary days really hard, an occupational therapist
      can help. Your pediatrician knows one.</p>
    `,
  },
  {
    id: 819,
    title: 'Help, my child bites',
    category: 7,
    author: 'Rachel Cohen, child psychologist',
    ages: [13, 15],
    activities: [1067],
    tags: [4],
    related: [809],
    motif: 'tooth anxious-face-with-sweat',
    views: 959,
    shares: 64,
    html: `
      <p>It happens in the best families, and mostly between one and three. Children bite because teeth hurt, because
      somebody took the truck, because it was too crowded, or because it is interesting what happens then. There is no
      bad intent in it.</p>
      <h3>What to do right away</h3>
      <ol>
      <li>Separate the two, without shouting.</li>
      <li>Comfort the child who was bitten first. Wash the skin with soap and water, and cool it.</li>
      <li>Say to the other one, at eye level: "No biting. Biting hurts."</li>
      <li>Show what works instead: hold out a hand, call you, bite on a teething ring.</li>
      </ol>
      <p>Never bite back "so that he knows what it feels like". He would only learn that big people bite, too. If the
      skin is broken, let a doctor look at it.</p>
      <h3>What to watch for</h3>
      <p>Write down for a week when it happens. Often there is a pattern: late morning, two children, one toy. Then
      you can be there a moment earlier, offer a snack, or bring a second truck.</p>
      <p>As soon as words arrive, biting mostly leaves.</p>
    `,
  },
  {
    id: 821,
    title: 'Who remembers the diapers?',
    category: 9,
    author: 'Samuel Reed, family counselor',
    ages: [13, 15],
    tags: [6],
    related: [822],
    motif: 'memo balance-scale',
    views: 874,
    shares: 231,
    html: `
      <p>One of you buys the diapers. But who noticed that there are only four left, knows the size, and has thought
      of the cream? This invisible part of the work is what makes many parents tired, and it is the part that is
      hardest to share.</p>
      <h3>A list for one evening</h3>
      <p>Sit down together when the children sleep and write down everything that keeps the family going:
      appointments, shoes that become too small, birthday presents, the form for daycare. Put a name behind each
      line.</p>
      <p>The trick is to hand over whole jobs. Whoever is in charge of doctor's visits makes the appointment, goes
      there, and remembers the next one. The other one does not remind, and does not improve.</p>
      <ul>
      <li>Swap one job every month. It teaches respect.</li>
      <li>Lower the bar in at least two places. Socks need no pairs.</li>
      <li>Say thank you for ordinary things.</li>
      </ul>
      <p>If you raise your child alone, do the same list and look for lines that a grandmother, a neighbor or a
      delivery service could take. Nobody was meant to carry all of it.</p>
    `,
  },
  {
    id: 822,
    title: 'Ten minutes that belong to you',
    category: 9,
    author: 'Naomi Tanaka, perinatal psychologist',
    ages: [13, 15],
    tags: [4, 6],
    related: [821, 813],
    motif: 'hot-beverage relieved-face',
    views: 720,
    shares: 119,
    html: `
      <p>"Take some time for yourself" is easily said. When, please? Before the children wake up you want to sleep,
      and once they are in bed, too.</p>
      <p>So think small. Ten minutes a day are possible in most homes, if they have a fixed place and somebody knows
      about them.</p>
      <ul>
      <li><strong>In the car:</strong> park, and stay seated for one song.</li>
      <li><strong>During the nap:</strong> first the tea, then the dishes.</li>
      <li><strong>On the way:</strong> get off one stop early and walk.</li>
      <li><strong>In the evening:</strong> one of you does the bath, the other one does nothing. Tomorrow you
      change.</li>
      </ul>
      <p>Scrolling is tempting and rarely restful. Try to do something with your hands or your body instead: stretch,
      water the plants, call the friend who makes you laugh.</p>
      <p>If rest no longer helps, if you feel empty, on edge or hopeless for more than two weeks, please talk to your
      doctor. Depression can begin at any time in the first years with a child, in mothers and in fathers, and it can
      be treated well.</p>
    `,
  },
  {
    id: 851,
    title: 'For the day when everything is too much',
    category: 9,
    author: 'Naomi Tanaka, perinatal psychologist',
    ages: [13, 15],
    tags: [4],
    motif: 'sparkling-heart cloud-with-rain',
    listed: false,
    html: `
      <p>Perhaps you are reading this in the bathroom, with the door closed and somebody knocking on it. Sit down for
      a moment.</p>
      <p>Your child is safe, fed, and angry about a sock. That is a good enough day. What you do not see now:
      yesterday you found the lost rabbit, sang the same song eleven times and knew from the sound of a cry what was
      wrong. Nobody gives you a medal for it, so take this sentence.</p>
      <h3>For the next hour</h3>
      <ul>
      <li>Drink a glass of water and open a window.</li>
      <li>Cancel one thing.</li>
      <li>Write to one person: "Today is hard." No more is needed.</li>
      </ul>
      <p>And if you are afraid that you could hurt yourself or your child, call for help now. In the United States,
      the number 988 answers at any hour, and the National Maternal Mental Health Hotline at 1-833-852-6262 does, too.
      You would do the same for a friend.</p>
    `,
  },
];
