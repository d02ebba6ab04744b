/*
 * Supplies the English articles for the age band 4 to 6 as one constant array of plain data;
 * nothing here computes, fetches or renders. Each entry pairs a short HTML body with the fields
 * that describe it, and entries refer to one another by number rather than by object reference.
 * Those links stay inside this array and run both ways: 826 names 832, and 832 names 826 back. The
 * import brings in a type only, so it is erased on compilation and adds no runtime dependency.
 */
import type { ArticleText } from '../articleText';

/**
 * Ids run upward from 826 to 837 without a repeat; the array type cannot notice a duplicate, so
 * check by hand. Removing an article also means removing its id from the others' related lists:
 * dropping 833 touches 832 and 837. An entry with no links or activities omits the key instead of
 * holding an empty list. In motif, a space separates two names and hyphens join the words within
 * one, so 'baby flexed-biceps' is two names. Each html value is a template literal: its line
 * breaks and indentation belong to the string, and a backtick or a dollar sign followed by a brace
 * would need escaping.
 */
export const fourToSixMonths: ArticleText[] = [
  {
    id: 826,
    title: 'Tummy time counts in small bites',
    category: 1,
    author: 'Daniel Kim, pediatric physical therapist',
    ages: [4, 6],
    activities: [101, 124, 69],
    tags: [1],
    related: [832],
    motif: 'baby flexed-biceps',
    views: 1120,
    shares: 75,
    html: `
      <p>Some babies lie on their tummy and look around like little kings. Others protest after ten seconds. If yours
      belongs to the second group, you have done nothing wrong. It is hard work: a heavy head, and arms that are just
      learning to push.</p>
      <h3>Short and often</h3>
      <p>Two or three minutes after every diaper change add up to more than one long fight in the evening. By half a
      year, many babies manage an hour in a day, spread over many rounds.</p>
      <ul>
      <li>Lie down face to face. You are more interesting than any mat.</li>
      <li>Put a rolled towel under the chest, with the arms in front of it.</li>
      <li>Use your own chest, leaning back on the sofa while you are wide awake.</li>
      <li>Place a mirror or a toy to the side, and change sides.</li>
      </ul>
      <p>Stop when the head sinks down and the crying starts, and try again later.</p>
      <p>Tummy time is for babies who are awake and watched. For sleep, your baby always goes on the back. If the head
      always turns to the same side or one spot becomes flat, tell your pediatrician soon: early exercises work
      well.</p>
    `,
  },
  {
    id: 827,
    title: 'When hands discover the world',
    category: 2,
    author: 'Lucas Moreau, early childhood teacher',
    ages: [4, 6],
    activities: [104, 129, 152],
    tags: [1],
    motif: 'raised-hand yo-yo',
    views: 480,
    shares: 21,
    html: `
      <p>A few weeks ago the fists were mostly closed. Now the hands meet in the middle, look at each other and go
      into the mouth together. Soon they reach for your glasses, your hair and your coffee.</p>
      <p>First your baby grasps with the whole palm and cannot let go on purpose. That is why the rattle lands on the
      nose. Passing a toy from one hand to the other comes at around six months, and the fine grip with thumb and
      finger much later.</p>
      <h3>Good things to grasp</h3>
      <ul>
      <li>a light ring or a ball with large holes,</li>
      <li>a cotton cloth with a knot in it,</li>
      <li>a clean wooden spoon,</li>
      <li>your finger, still the favorite.</li>
      </ul>
      <p>Hold the toy in front of the chest and wait. Let your baby see it, aim, miss and try again.</p>
      <p>Everything ends up in the mouth, because lips and tongue feel more than fingers do. So check seams, eyes and
      buttons, leave out strings longer than your hand, and move hot drinks out of reach from today on.</p>
    `,
  },
  {
    id: 828,
    title: 'What your baby sees now',
    category: 3,
    author: 'Dr. Grace Okafor, pediatrician',
    ages: [4, 6],
    activities: [107, 115, 155],
    tags: [5],
    motif: 'eyes rainbow',
    views: 639,
    shares: 34,
    html: `
      <p>At birth, your face was a soft blur at the distance of your arms. Now your baby sees colors, follows the cat
      across the room, and recognizes you before you say a word.</p>
      <p>Both eyes have learned to work together. That gives depth, and with it the wish to reach for things. Between
      five and six months, many babies begin to look after a toy that has fallen. They suspect that it still
      exists.</p>
      <h3>Small games for new eyes</h3>
      <ul>
      <li>Move a colorful scarf slowly from left to right. Does the look follow?</li>
      <li>Sit at the window together and tell what drives past.</li>
      <li>Show two toys, hide one for a moment, and bring it back.</li>
      </ul>
      <p>When your baby turns away, it is a break and no lack of interest. Wait, and the eyes come back.</p>
      <p>Newborns squint now and then. After four months the eyes should look in the same direction. Show your baby to
      the doctor if one eye still wanders, if a pupil looks white in photos, or if nothing is followed with the
      eyes.</p>
    `,
  },
  {
    id: 829,
    title: 'How to talk with someone who cannot talk',
    category: 4,
    author: 'Kofi Mensah, speech-language pathologist',
    ages: [4, 6],
    activities: [111, 137, 159],
    tags: [6],
    related: [836],
    motif: 'speaking-head baby',
    views: 702,
    shares: 58,
    html: `
      <p>"Aguu", says your baby. "Really? And then?" you say. A pause. "Agaaa!" Congratulations, that was a
      conversation. The most important part was the pause.</p>
      <p>Long before words come, babies learn how talking works: one speaks, the other listens, both look at each
      other. At four to six months they squeal, growl and blow raspberries to find out what a mouth can do.</p>
      <h3>You already know how</h3>
      <p>Almost all parents speak to babies in a higher voice, slower, and with long vowels. Go on, also in front of
      other people. Babies listen longer to this melody and pick out the words more easily.</p>
      <ul>
      <li>Repeat a sound that your baby has made, and wait for the answer.</li>
      <li>Say what you are doing: "Now comes the left foot."</li>
      <li>Use the language you feel at home in. Both languages, if you have two.</li>
      </ul>
      <p>Nobody has to talk all day long. Silence is pleasant, too. If your baby does not react to voices or loud
      sounds, or becomes quieter from week to week, ask for a hearing test.</p>
    `,
  },
  {
    id: 830,
    title: 'Is it time for solid food?',
    category: 8,
    author: 'Priya Shah, pediatric dietitian',
    ages: [4, 6],
    activities: [122, 164],
    tags: [3, 5],
    related: [831],
    motif: 'avocado bowl-with-spoon',
    views: 1498,
    shares: 267,
    html: `
      <p>Your baby stares at your sandwich, grandma says it is high time, and the jar in the shop says "from 4
      months". Pediatricians say: at around six months, when your baby shows that the body is ready, and never before
      four.</p>
      <h3>The signs</h3>
      <ul>
      <li>Your baby sits upright with a little support and holds the head steady.</li>
      <li>The tongue no longer pushes everything out.</li>
      <li>Food is watched, and the mouth opens for it.</li>
      </ul>
      <p>Waking at night, chewing on fists and being large are no signs.</p>
      <h3>The first weeks</h3>
      <p>Begin with one or two spoonfuls a day. Start with food that has iron: pureed meat, lentils or beans, or an
      iron-rich baby cereal. Then vegetables and fruit in any order. Soft sticks of steamed vegetables for the hand
      are fine, too, as long as you can crush them between two fingers.</p>
      <p>Breast milk or formula remains the main food until the first birthday. From now on, a few sips of water with
      meals are enough.</p>
      <p><strong>Not yet:</strong> honey, which can cause botulism in the first year even when it is baked, cow's milk
      as a drink, juice, added salt and sugar. And nothing that is round, hard or sticky.</p>
    `,
  },
  {
    id: 831,
    title: 'Peanut and egg: sooner is safer',
    category: 8,
    author: 'Dr. Grace Okafor, pediatrician',
    ages: [4, 6],
    tags: [3, 5],
    related: [830],
    motif: 'peanuts egg',
    views: 1256,
    shares: 198,
    html: `
      <p>For years, parents were told to wait with peanuts. Today we know that waiting made allergies more frequent.
      Babies who get to know peanut and egg early, and go on eating them, develop an allergy much less often.</p>
      <h3>Talk to your doctor first if</h3>
      <p>your baby has severe eczema or is already allergic to a food. Then peanut may be started as early as four to
      six months, sometimes after a test or in the doctor's office.</p>
      <h3>For all others</h3>
      <ol>
      <li>Begin once your baby eats a few simple foods well, at around six months.</li>
      <li>Stir two teaspoons of smooth peanut butter into warm water until it is thin, and let it cool. Whole nuts and
      thick peanut butter can choke a child.</li>
      <li>Choose a day when your baby is healthy and you are at home for two hours. Give the tip of a spoon, wait ten
      minutes, and then go on slowly.</li>
      <li>Offer egg, cooked through, on another day.</li>
      </ol>
      <p>What was tolerated stays on the menu, about twice a week. A little redness around the mouth is common.
      <strong>Hives, repeated vomiting, a swollen face or trouble breathing: call emergency services at
      once.</strong></p>
    `,
  },
  {
    id: 832,
    title: 'Safe sleep when your baby starts to roll',
    category: 8,
    author: 'Laura Bennett, sleep consultant',
    ages: [4, 6],
    tags: [2, 5],
    related: [833, 826],
    motif: 'sleeping-face crescent-moon',
    views: 1475,
    shares: 342,
    html: `
      <p>You lay your baby on the back, and at two in the morning you find a little bottom in the air. Do you have to
      turn it over? Once your baby rolls both ways alone, no. You still always start on the back.</p>
      <h3>The crib is boring, and that is right</h3>
      <ul>
      <li>a firm, flat mattress and a fitted sheet, nothing else,</li>
      <li>no pillow, no blanket, no bumper, no soft toy, no nest,</li>
      <li>a sleep sack of the right size instead of a blanket, without weights,</li>
      <li>in your room for at least the first six months, in a bed of its own.</li>
      </ul>
      <p><strong>Stop swaddling at the first signs of rolling</strong>, for most babies at three to four months. The
      arms have to be free.</p>
      <h3>Away from home</h3>
      <p>Car seats, swings and loungers are not made for sleeping. When the car stops, move your baby to a flat
      surface. A sofa or armchair is the most dangerous place to doze off together. If you feel your eyes closing
      during a feed, bring your baby back to the crib.</p>
      <p>Grandparents and sitters may have learned it differently. Show them this list, and say that it protects
      against sudden infant death.</p>
    `,
  },
  {
    id: 833,
    title: 'They slept so well, and now this',
    category: 6,
    author: 'Laura Bennett, sleep consultant',
    ages: [4, 6],
    activities: [144],
    tags: [2],
    related: [832, 837],
    motif: 'alarm-clock yawning-face',
    views: 1388,
    shares: 154,
    html: `
      <p>At around four months many babies who slept long stretches wake up every two hours again. It feels like a
      step back and is the opposite. Sleep is maturing: it now runs in cycles, as yours does, with a short waking in
      between. You turn over and forget it. Your baby calls.</p>
      <h3>What helps in these weeks</h3>
      <ul>
      <li><strong>Wait for a moment.</strong> Some sounds belong to light sleep. Count to thirty before you go.</li>
      <li><strong>Keep nights dull.</strong> Little light, few words, a diaper only when needed.</li>
      <li><strong>Keep days bright.</strong> Go outside in the morning.</li>
      <li><strong>The same three steps</strong> each evening: wash, feed, sing. Then lay your baby down drowsy but
      awake, now and then.</li>
      </ul>
      <p>Feeding at night is still normal at this age. Cereal in the bottle does not make anybody sleep longer, and a
      baby can choke on it.</p>
      <p>Share the nights if there are two of you: one until two o'clock, the other from then on. Four hours in one
      piece change the next day. It usually settles within a few weeks. If your baby snores, gasps or gains little
      weight, ask your pediatrician.</p>
    `,
  },
  {
    id: 834,
    title: 'Is it a tooth?',
    category: 6,
    author: 'Emily Carter, pediatric nurse',
    ages: [4, 6],
    activities: [104],
    tags: [5],
    motif: 'tooth droplet',
    views: 914,
    shares: 66,
    html: `
      <p>Three wet bibs before lunch, both fists in the mouth: surely that is a tooth. Perhaps. All babies drool more
      from three or four months on, because their glands are working and they have not learned to swallow it all. The
      first tooth mostly shows at around six months. With some children it takes until after the first birthday.</p>
      <h3>What soothes</h3>
      <ul>
      <li>a clean, wet washcloth from the fridge to chew on,</li>
      <li>a solid rubber ring, cool but not frozen,</li>
      <li>your clean finger, rubbing the gum gently.</li>
      </ul>
      <h3>What harms</h3>
      <p>Numbing gels with benzocaine or lidocaine can be dangerous for babies, and so can teething tablets. Amber
      necklaces do not help; children have choked on the beads and been strangled by the string.</p>
      <p>Teeth make babies cranky. They do not cause a real fever, diarrhea or a rash on the body. If your baby has
      one of these, look for another reason, and call your doctor.</p>
      <p>Once the tooth is there, it is brushed twice a day, with a soft brush and a smear of fluoride toothpaste as
      small as a grain of rice.</p>
    `,
  },
  {
    id: 835,
    title: 'Wind, water, grass: food for the senses',
    category: 5,
    author: 'Claire Dubois, infant massage instructor',
    ages: [4, 6],
    activities: [139, 141, 142],
    tags: [1],
    motif: 'leaf-fluttering-in-wind herb',
    views: 296,
    shares: 17,
    html: `
      <p>You do not need a sensory kit. Open the window, and there is the kit: a breeze on the cheek, a bird, the
      smell of rain.</p>
      <p>Babies put the world together from small pieces. Grass tickles the feet, and a voice says "grass". The towel
      is rough, your neck is soft. Each time, a connection in the brain grows a little stronger.</p>
      <h3>One thing at a time</h3>
      <ul>
      <li>Stroke an arm with a feather-light scarf, then with a washcloth. Which one makes the eyes wide?</li>
      <li>Rub mint between your fingers and let your baby smell it from a distance.</li>
      <li>Hold the feet into lukewarm water and make small waves, with one hand always on your baby.</li>
      <li>Lie under a tree together and look up.</li>
      </ul>
      <p>Your baby tells you when it is enough: by yawning, hiccups, a turned head, fingers spread wide. Then hold
      still. Doing nothing in your arms is good for the senses, too.</p>
      <p>Babies under six months stay in the shade, with a hat and thin clothes.</p>
    `,
  },
  {
    id: 836,
    title: 'The first real laugh',
    category: 10,
    author: 'Teresa Vega, preschool teacher',
    ages: [4, 6],
    activities: [121, 120],
    tags: [1, 4],
    related: [829],
    motif: 'baby grinning-squinting-face',
    views: 850,
    shares: 162,
    html: `
      <p>It often happens over something silly. Dad sneezes, the dog shakes itself, a sheet of paper tears, and out of
      your baby comes a sound that nobody has heard before. Most babies laugh aloud for the first time at three to
      five months.</p>
      <h3>What is funny at this age</h3>
      <ul>
      <li>your face, disappearing behind a cloth and coming back,</li>
      <li>kisses on the belly with a loud smack,</li>
      <li>a deep voice that suddenly turns high,</li>
      <li>an older sister, doing anything at all.</li>
      </ul>
      <p>The secret is tension, and then relief. "Now I am coming, now I am coming..." and there you are. Do it slowly
      enough for your baby to guess what comes next. Guessing right is half the fun.</p>
      <p>If the laughter turns into staring or fussing, the joke was too big. Make it smaller next time.</p>
      <p>Film it by all means, and then put the phone away for the second round. Your baby is laughing with you, after
      all.</p>
    `,
  },
  {
    id: 837,
    title: 'More than tired',
    category: 9,
    author: 'Naomi Tanaka, perinatal psychologist',
    ages: [4, 6],
    tags: [4, 6],
    related: [833],
    motif: 'mending-heart people-hugging',
    views: 1065,
    shares: 287,
    html: `
      <p>Everybody says how cute your baby is, and you feel nothing. Or you cry in the shower. Or you lie awake while
      your baby sleeps, because your thoughts go round in circles. Many parents know this, and few say it.</p>
      <p>The "baby blues" of the first days pass within two weeks. What stays longer, or begins months later, can be a
      depression or an anxiety disorder. It affects about one mother in eight, and fathers as well. It is an illness,
      with good treatment, and says nothing about how much you love your child.</p>
      <h3>Signs to take seriously for two weeks or more</h3>
      <ul>
      <li>You are sad, empty or irritable on most days.</li>
      <li>Nothing gives you joy, and food has no taste.</li>
      <li>You cannot sleep even when you could.</li>
      <li>You are full of fear or guilt, or you avoid being alone with your baby.</li>
      </ul>
      <h3>The first step is one sentence</h3>
      <p>"I am not doing well, and I need help." Say it to your doctor, your midwife, or the pediatrician. In the
      United States you can call or text the National Maternal Mental Health Hotline, 1-833-852-6262, day and night,
      in English and Spanish.</p>
      <p>If you think of harming yourself or your baby, call 988 or emergency services now.</p>
    `,
  },
];
