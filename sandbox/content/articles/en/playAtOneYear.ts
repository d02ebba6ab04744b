/*
 * Supplies English articles for parents of children from 13 to 15 months as one exported array of
 * plain objects. Nothing is computed: the array is built once, when the module loads, and each
 * entry pairs a body of HTML with the metadata that describes it. Entries refer to one another by
 * number, through the related lists and, in the first article, through links inside the HTML as
 * well. The type import is erased on compilation, so it checks the shape of the entries and adds
 * no runtime dependency.
 */
import type { ArticleText } from '../articleText';

/**
 * Entries stand in ascending id order with gaps, so look them up by id and not by index. Ids are
 * repeated by hand: renumbering 802 means changing its own id, the related list of 801 and the
 * "?article_id=802" link in that body, and the compiler checks none of these against each other.
 * The bodies are template literals, which lets prose hold both kinds of quotes, but a backtick
 * would end the string. {media} has no dollar sign, so it stays in the string as literal text and
 * must be replaced before the video can load. Ages are months, as the prose shows.
 */
export const playAtOneYear: ArticleText[] = [
  {
    id: 801,
    title: 'How toddlers play, and what they need from you',
    category: 3,
    author: 'Lucas Moreau, early childhood teacher',
    ages: [13, 15],
    activities: [324, 1001, 1159],
    tags: [1, 6],
    related: [802, 803],
    motif: 'teddy-bear brick child',
    views: 1500,
    shares: 1200,
    html: `
      <p>Around the first birthday, play changes. Until now your child shook, dropped and tasted whatever came along.
      Now things get a purpose: a cup is for drinking, a brush is for hair, and the phone goes to the ear, sometimes
      upside down. This is the beginning of pretending. It needs very little from you: a few real things, some time,
      and a parent who plays along.</p>
      <h3>Am I playing enough?</h3>
      <p>Almost every parent asks this. Children do not count minutes, but they do notice whether you are there. Ten
      minutes on the floor with the phone in another room do more than an hour in which you are half away. If the day
      was long, lie down on the rug and let your child climb over you. That is play, too.</p>
      <h3>Fewer toys, better games</h3>
      <p>In front of a full box, toddlers pull out one thing after the other and stay with none. Put most of it away
      and change the selection every week or two; what comes back is as good as new. Some of the best toys live in the
      kitchen:</p>
      <ul>
      <li>plastic bowls that fit into each other,</li>
      <li>a wooden spoon and a pot,</li>
      <li>lids, a whisk, a sieve,</li>
      <li>a low drawer that your child may empty.</li>
      </ul>
      <p>One rule holds for all of them: whatever fits through a toilet paper roll is too small. Coins, button
      batteries and magnets belong where no child can climb.</p>
      <h3>Again, again!</h3>
      <p>You may be tired of the tower after the fifth time. Your child is not, because each round answers a question.
      Does it fall again? Does it fall if I push gently? Will you laugh again? You can keep the game alive by changing
      one small thing, such as a bigger block at the bottom, and then waiting to see what happens.</p>
      <h3>Say what you see</h3>
      <p>"You put the ring on the stick" tells your child that you are watching, and hands over the words for it.
      "What color is this?" sounds like a test. When your child says "ba" and points at the ball, answer with the
      whole word, "Yes, the ball! It rolled away", and go on playing. This back and forth is how language grows.</p>
      <h3>Let some things go wrong</h3>
      <p>A block that does not fit is more interesting than one that does. Wait until your child looks at you, and
      then help with the next small step only: hold the box still, turn the block a little, point to the other hole.
      The rest is your child's work, and so is the joy about it.</p>
      <h3>A day has its own rhythm</h3>
      <table>
      <tr><th>When</th><th>Good for</th></tr>
      <tr><td>Morning</td><td>climbing, pushing, new games</td></tr>
      <tr><td>After the nap</td><td>sand, water, a walk</td></tr>
      <tr><td>Before dinner</td><td>helping in the kitchen, music</td></tr>
      <tr><td>Evening</td><td>books, songs, cuddling</td></tr>
      </table>
      <p>Go outside every day if you can, even for a quarter of an hour. Puddles, leaves and steps are a whole
      program. Walk slowly and let your child choose the way where it is safe. On the way home, tell what you have
      seen: the yellow digger, the wet dog, the man with the ladder. Your child will understand more of it than you
      think.</p>
      <p>Here is what a morning of play can look like:</p>
      <iframe src="{media}/videos/short.mp4" width="560" height="315"></iframe>
      <h3>And when nothing works?</h3>
      <p>Some days are made of crying, teeth and rain. A warm bath at four in the afternoon, with you right beside the
      tub, a picnic on the living room floor or a song with silly words can save the rest. You do not have to
      entertain anybody. Most of the time, being close is enough.</p>
      <p>Look after yourself as well. Children play better beside a parent who has eaten, slept a little and talked to
      another adult. Ask somebody to take over for an hour, and leave the laundry where it is.</p>
      <h3>When to ask your pediatrician</h3>
      <p>Children differ a lot at this age. Talk to your doctor if, at fifteen months, your child does not look where
      you point, shows you nothing, never copies what you do, or has lost something that was already there. Asking
      early is never a mistake.</p>
      <p>Read on: <a href="?article_id=802">Busy hands</a>, <a href="?article_id=999">our holiday toy guide</a>, or
      the free <a href="https://www.cdc.gov/act-early/">milestone checklists of the CDC</a>.</p>
    `,
  },
  {
    id: 802,
    title: 'Busy hands',
    category: 2,
    author: 'Lucas Moreau, early childhood teacher',
    ages: [13, 15],
    activities: [352, 350, 1072],
    tags: [1],
    motif: 'hand-with-fingers-splayed spoon',
    views: 100,
    shares: 10,
    html: `
      <p>Thumb and finger now work together like tweezers. Give them something to do:</p>
      <ul>
      <li>lids to pull off and press on,</li>
      <li>cards to post through a slot,</li>
      <li>tape to peel from the table,</li>
      <li>soft pieces of banana to pick up.</li>
      </ul>
      <p>Choose things that are larger than your child's mouth, unless they are soft food, and stay close. Show it
      once, slowly, and then keep your own hands in your lap. Five quiet minutes are a long time now. A hand that
      opens twenty lids today will button a jacket one day.</p>
    `,
  },
  {
    id: 804,
    title: 'From the first head lift to the first steps',
    category: 1,
    author: 'Daniel Kim, pediatric physical therapist',
    ages: [13, 15],
    activities: [91, 69],
    tags: [1, 5],
    related: [810],
    motif: 'baby footprints',
    views: 742,
    shares: 31,
    html: `
      <p>When a child lets go of the sofa and walks, it looks like a sudden wonder. In fact it is the last page of a
      long story. Lifting the head made the neck and back strong. Rolling taught the body to turn. Crawling and
      pulling up trained hips, hands and balance.</p>
      <h3>Early, late, and both fine</h3>
      <p>Some children walk at nine months, others at seventeen. Most need a few weeks between the first free step and
      walking across a room. Early walkers are not cleverer, and late ones catch up.</p>
      <h3>What helps</h3>
      <ul>
      <li><strong>Bare feet</strong> indoors: toes feel the floor and hold on to it.</li>
      <li><strong>Something heavy to push</strong>, like a laundry basket with books in it.</li>
      <li><strong>Furniture in a row</strong>, with a small gap to cross.</li>
      </ul>
      <h3>What does not</h3>
      <p>Baby walkers with wheels make children fast before they are steady. They cause falls down stairs every year
      and do not help anybody to walk sooner. Pediatricians advise against them.</p>
      <p>Speak to your doctor if your child does not walk alone at eighteen months, always uses one side more, or
      stops doing something that worked before.</p>
    `,
  },
  {
    id: 805,
    title: 'What counts as a first word?',
    category: 4,
    author: 'Kofi Mensah, speech-language pathologist',
    ages: [13, 15],
    activities: [332, 355, 361],
    tags: [6],
    related: [817, 818],
    motif: 'speech-balloon baby',
    views: 866,
    shares: 54,
    html: `
      <p>"Nana" for banana, "woof" for every animal with four legs, "uh-oh" when the cup falls: all of these are
      words. A sound counts as soon as your child uses it on purpose, and for the same thing each time. Signs count,
      too.</p>
      <p>Most children say one to three words around their first birthday, and a few more by fifteen months. They
      understand far more than that. Ask "Where are your shoes?" without looking at them, and see what happens.</p>
      <h3>Three habits that help</h3>
      <ol>
      <li><strong>Wait.</strong> After you have said something, count silently to five. Toddlers need that long to
      find an answer.</li>
      <li><strong>Add one word.</strong> "Car!" - "Yes, a red car."</li>
      <li><strong>Repeat without correcting.</strong> "Nana!" - "You want the banana."</li>
      </ol>
      <p>Two languages at home are no reason for worry. Count the words of both together.</p>
      <p>Ask your pediatrician for a hearing test if your child does not turn to your voice, makes few sounds, or
      tries no words at fifteen months. Hearing can change after a row of ear infections, even when the test at birth
      was fine.</p>
    `,
  },
  {
    id: 810,
    title: 'Does my child need shoes yet?',
    category: 1,
    author: 'Daniel Kim, pediatric physical therapist',
    ages: [13, 15],
    activities: [365, 1004],
    tags: [5],
    related: [804],
    motif: 'running-shoe foot',
    views: 512,
    shares: 18,
    html: `
      <p>Indoors, no. Feet learn to walk best when they are bare or in socks with grips. Shoes have one job: to
      protect from cold, stones and hot ground. So the first pair can wait until your child really walks outside.</p>
      <h3>How to choose them</h3>
      <ul>
      <li>The sole bends easily where the toes bend.</li>
      <li>There is about a thumb's width of room in front of the longest toe.</li>
      <li>The heel does not slip out, and the shoe closes with a strap or laces.</li>
      <li>It weighs next to nothing.</li>
      </ul>
      <p>Buy them in the afternoon, when feet are a little larger, with your child standing up. Press gently from
      above to find the toes. High, stiff boots do not support the ankle; they only keep it from working.</p>
      <p>Check the size every two months. Toddlers rarely complain when a shoe is tight, because their bones are still
      soft.</p>
      <p>Flat feet are normal now: a pad of fat hides the arch. Many toddlers also turn their toes in or walk on
      tiptoe at times. If your child limps, or only ever walks on tiptoe, show it to your doctor.</p>
    `,
  },
  {
    id: 815,
    title: 'Messy play that is cleaned up in five minutes',
    category: 5,
    author: 'Teresa Vega, preschool teacher',
    ages: [13, 15],
    activities: [364, 333, 342],
    tags: [1],
    related: [849],
    motif: 'bubbles bucket',
    views: 655,
    shares: 77,
    html: `
      <p>Toddlers think with their hands. What is wet, cold, sticky or crumbly tells them more than any plastic button
      that beeps. It does not have to ruin your kitchen.</p>
      <h3>Set the stage first</h3>
      <p>Spread an old shower curtain or towel, leave your child in a diaper, and put out little: one tray, one tool,
      two cups. A damp cloth waits beside you.</p>
      <h3>Four trays to start with</h3>
      <ul>
      <li><strong>Oatmeal</strong>, dry at first. Later add a splash of water.</li>
      <li><strong>Cold cooked spaghetti</strong> to pull and drop.</li>
      <li><strong>A finger's depth of water</strong> with a sponge.</li>
      <li><strong>Plain yogurt</strong> as finger paint, if your child eats milk products.</li>
      </ul>
      <p>At this age everything is tasted, so use food that your child knows already. Leave out dry beans, rice and
      water beads: they can be breathed in or end up in a nose or an ear, and water beads swell inside the body.</p>
      <p>Stay within reach the whole time, and pour the water away as soon as the game is over. A toddler can drown in
      a very shallow bowl or bucket.</p>
    `,
  },
  {
    id: 817,
    title: 'The book that has to be read nine times',
    category: 4,
    author: "Aaliyah Brooks, children's librarian",
    ages: [13, 15],
    activities: [331, 360],
    tags: [1, 2],
    related: [805],
    motif: 'open-book bear',
    views: 430,
    shares: 26,
    html: `
      <p>You know it by heart, and your child still brings it. Good news: each reading does something. The first time
      your toddler looks at the pictures. Later the words settle in, and one day a small finger points at the duck
      before you have turned the page.</p>
      <h3>You may read it wrong</h3>
      <p>Skip pages, stop in the middle, start at the end. With one-year-olds, a book is something to talk about.
      Follow the finger and say what it shows. "The dog is wet! He needs a towel."</p>
      <p>When you are tired of the text, try these:</p>
      <ul>
      <li>Whisper one page and shout the next.</li>
      <li>Leave out the last word of a rhyme and wait.</li>
      <li>Let the bear turn the pages.</li>
      </ul>
      <h3>Where books live</h3>
      <p>Put five board books in a basket on the floor, not on a shelf. Some will be chewed. That is what thick pages
      are for. The library lends new ones for free, and many have a story time where nobody minds a child who walks
      around.</p>
      <p>Three minutes before bed, every evening, are worth more than half an hour on Sunday.</p>
    `,
  },
  {
    id: 818,
    title: 'A small finger with a big message',
    category: 3,
    author: 'Kofi Mensah, speech-language pathologist',
    ages: [13, 15],
    activities: [360, 327],
    related: [805],
    motif: 'index-pointing-up eyes',
    views: 388,
    shares: 22,
    html: `
      <p>Sometime around the first birthday, your child points at a plane, looks at you, and looks back at the plane.
      It takes a second, and it is one of the great steps of this year. Your child has understood that you have a
      mind, too, and that something can be shared with it.</p>
      <p>Children point for two reasons. "Give me that" comes first, mostly at the table. "Look at that!" comes a
      little later and wants nothing but your company.</p>
      <h3>How to answer</h3>
      <ul>
      <li>Look where the finger points, even if you are busy.</li>
      <li>Name it: "A plane! It is so high."</li>
      <li>Point at things yourself, close ones first. Does your child's look follow?</li>
      </ul>
      <p>Each of these small talks gives a word at the very moment when your child is curious about it. That is when
      words stay.</p>
      <p>If your child does not point at anything or show you things by fifteen months, tell your pediatrician. There
      may be a simple reason, and support works best when it starts early.</p>
    `,
  },
  {
    id: 823,
    title: 'Why a hat on your foot is so funny',
    category: 10,
    author: 'Teresa Vega, preschool teacher',
    ages: [13, 15],
    activities: [1205, 2103],
    tags: [1, 4],
    related: [824],
    motif: 'top-hat face-with-tears-of-joy',
    views: 990,
    shares: 140,
    html: `
      <p>Put a sock on your ear and look serious. If your toddler laughs, there is some real thinking behind it: you
      have to know where a sock belongs to find this funny.</p>
      <p>Humor at this age has simple rules. Something well known must go a little wrong, in a safe place, with a
      person your child trusts. And it has to happen again.</p>
      <h3>Jokes that work at fifteen months</h3>
      <ul>
      <li>Drink from an empty cup and say "Aaah, delicious!"</li>
      <li>Sneeze, and let the hat fly off.</li>
      <li>Offer your child's shoe to the teddy bear.</li>
      <li>Say goodnight to the fridge.</li>
      </ul>
      <p>Soon your child will make the jokes: hold out a toy and pull it back, or walk away with your slippers and
      look over the shoulder. Laugh. It is an invitation.</p>
      <p>Two things are better left out. Tickling goes on only while your child asks for more, and nobody throws a
      small child into the air, however much they giggle.</p>
    `,
  },
  {
    id: 824,
    title: 'Five songs for a rainy afternoon',
    category: 10,
    author: 'Hannah Fischer, music teacher',
    ages: [13, 15],
    activities: [348, 340, 2160],
    tags: [1, 6],
    related: [823],
    motif: 'musical-notes umbrella-with-rain-drops',
    views: 275,
    shares: 33,
    html: `
      <p>It is three o'clock, it is pouring, and everybody has had enough of everybody. You do not need a good voice
      for what comes now. Your child prefers yours to any recording.</p>
      <ol>
      <li><strong>The stop song.</strong> Sing anything, and freeze in the middle. Toddlers soon freeze with you.</li>
      <li><strong>The cleaning song.</strong> "This is the way we put the blocks away." It works better than
      asking.</li>
      <li><strong>The elevator song.</strong> Start low and squatting, end high with arms in the air.</li>
      <li><strong>The name song.</strong> Take a tune you know and put your child's name in every line. Then the
      cat's.</li>
      <li><strong>The slow song.</strong> Turn down the light, hold your child close and sway. Let the tune become a
      hum.</li>
      </ol>
      <p>A pot and a wooden spoon make the band complete. If you put music on, keep it so low that you can talk over
      it without raising your voice: small ears are easily hurt.</p>
    `,
  },
  {
    id: 849,
    title: 'The sandbox is a laboratory',
    category: 5,
    author: 'Walter Quinn, forest preschool teacher',
    ages: [13, 15],
    activities: [384, 324],
    tags: [1],
    related: [815],
    motif: 'bucket beach-with-umbrella',
    views: 204,
    shares: 9,
    html: `
      <p>Dry sand runs through the fingers, wet sand keeps the shape of a hand. Full is heavy, empty is light. A whole
      chapter of physics lies in one square meter, and your child would like to begin at the beginning: with a spoon
      in the mouth.</p>
      <p>A little sand does no harm. Say "Sand is for digging", wipe the tongue and hand over the scoop. After a few
      weeks most children have tasted enough.</p>
      <h3>What to take along</h3>
      <ul>
      <li>a bucket and a scoop, and a second set for the neighbor's child,</li>
      <li>a sieve from the kitchen,</li>
      <li>a bottle of water, for drinking and for mud,</li>
      <li>a sun hat and sunscreen.</li>
      </ul>
      <h3>A quick look first</h3>
      <p>Rake through the sand with your hand before the game starts, and look for glass, cigarette ends and what cats
      leave behind. At home, cover the box when nobody plays. Afterwards hands are washed with soap, before there is
      anything to eat.</p>
    `,
  },
];
