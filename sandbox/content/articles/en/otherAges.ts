/*
 * Holds the English articles for the ages around the 4 to 6 band, from before birth up to 36, as
 * static data in a single exported array. The entries follow the child's age, not their ids, which
 * is why 848 stands ahead of 838. Each one carries its own age range beside its HTML body, so an
 * article's position in the list is not the sole record of its age. The only cross-links are
 * between the first two entries, which name each other by id. The imported type checks the shape
 * at compile time and leaves nothing behind at run time.
 */
import type { ArticleText } from '../articleText';

/**
 * In ages the first number is the lower bound and the second the upper, and negative values lie
 * before birth: [-3, -1] marks the article on preparing for the baby, and [0, 3] follows it.
 * Ranges do not overlap, but they are not continuous: after [10, 12] comes [16, 18], so 14 matches
 * no entry here. Number lists are not sorted, as tags [4, 1] shows, so sorting them would change
 * the data. Quotation marks inside a title such as '"Mine!"' are part of the text. The const
 * protects only the binding; importers share this one array, and sorting it in place would reorder
 * it for all of them.
 */
export const otherAges: ArticleText[] = [
  {
    id: 848,
    title: 'Before the baby comes: what you really need',
    category: 9,
    author: 'Ingrid Jensen, midwife',
    ages: [-3, -1],
    tags: [5, 6],
    related: [838],
    motif: 'pregnant-woman clipboard',
    views: 1180,
    shares: 143,
    html: `
      <p>The lists in the shops are long. A newborn's list is short: milk, warmth, sleep, clean diapers, and you. Most
      other things can wait until you miss them.</p>
      <h3>Ready by week 36</h3>
      <ul>
      <li><strong>A car seat</strong>, facing backwards and already installed. Many fire stations and hospitals check
      it for free. Buy it new, or from somebody who can promise that it was never in a crash.</li>
      <li><strong>A safe place to sleep:</strong> a crib or bassinet with a firm, flat mattress and a fitted sheet,
      beside your bed.</li>
      <li><strong>Clothes:</strong> six bodysuits, six sleepers, a hat. Half of them one size larger.</li>
      <li><strong>Diapers</strong>, soft cloths and a thermometer.</li>
      </ul>
      <h3>Ready in your head</h3>
      <p>Choose a pediatrician now and go there once. Ask who can bring food in the first two weeks. Talk about
      visitors: whoever comes washes their hands, has no cold, and leaves after an hour. Adults around the baby should
      be up to date with their whooping cough and flu vaccines.</p>
      <p>Call your clinic at once if your baby moves less than usual, you bleed, lose water, or have a strong headache
      or blurred sight. Nobody will mind a false alarm.</p>
    `,
  },
  {
    id: 838,
    title: 'Why newborns cry more in the evening',
    category: 7,
    author: 'Ingrid Jensen, midwife',
    ages: [0, 3],
    activities: [9, 13, 12],
    tags: [4, 5],
    related: [848],
    motif: 'baby loudly-crying-face',
    views: 1466,
    shares: 251,
    html: `
      <p>At five in the afternoon it starts, and nothing helps for long. Crying grows from the second week on, is
      worst at about six weeks, and is much better by three or four months. This curve is the same all over the world.
      Your milk and your nerves are not the reason.</p>
      <h3>Go through the list</h3>
      <ul>
      <li>Hungry? Wet? Too warm? A hair wound around a toe?</li>
      <li>Hold your baby against your bare chest.</li>
      <li>Walk, sway, hum. Go out to the balcony.</li>
      <li>Dim the light and switch everything off that talks.</li>
      </ul>
      <p>Sometimes a baby cries in your arms in spite of everything. You are helping then, too.</p>
      <h3>When you cannot stand it any more</h3>
      <p>Lay your baby on the back in the crib, close the door and go into another room for ten minutes. Call
      somebody. Crying does no harm to a baby. <strong>Shaking does: never shake a baby, not even briefly.</strong>
      Tell this to everybody who looks after your child.</p>
      <p>See a doctor at once if your baby has a temperature of 100.4 degrees Fahrenheit (38 Celsius) or more, drinks
      badly, vomits green or in a high arc, is limp, or cries in a strange, shrill way.</p>
    `,
  },
  {
    id: 839,
    title: 'Crawling has no instructions',
    category: 1,
    author: 'Daniel Kim, pediatric physical therapist',
    ages: [7, 9],
    activities: [166, 171, 197],
    tags: [1],
    motif: 'baby teddy-bear',
    views: 777,
    shares: 48,
    html: `
      <p>Some babies crawl on hands and knees, others pull themselves along like soldiers, roll across the room or
      slide on their bottom with great dignity. A few skip crawling and stand up one day. All of that is fine, as long
      as arms and legs on both sides take part.</p>
      <h3>Make the floor worth it</h3>
      <ul>
      <li>Put a toy where your baby almost reaches it, and wait a little.</li>
      <li>Lie down in the way and be a mountain.</li>
      <li>Bare knees and feet grip better than tights.</li>
      <li>Take breaks from seats and bouncers. Muscles grow on the floor.</li>
      </ul>
      <h3>Before the first trip</h3>
      <p>From now on your baby will be faster than you think. Gates belong at the stairs, plugs get covers, and
      chargers leave the sockets. Pick up coins, batteries and dog food. Plants go up high, and so does the cable of
      the kettle.</p>
      <p>Ask your pediatrician if your baby does not sit without support at nine months, uses only one side, or feels
      very stiff or very floppy.</p>
    `,
  },
  {
    id: 840,
    title: 'Small bites: how to cut food for a baby',
    category: 8,
    author: 'Marco Rinaldi, cook and father of three',
    ages: [10, 12],
    activities: [273, 285],
    tags: [3, 5],
    motif: 'grapes kitchen-knife',
    views: 1432,
    shares: 388,
    html: `
      <p>Your baby wants what you eat, and that is how it should be. The knife decides whether it is safe. A young
      child's airway is as wide as a drinking straw, and round, firm food fits into it like a cork.</p>
      <table>
      <tr><th>Food</th><th>How to serve it</th></tr>
      <tr><td>Grapes, cherry tomatoes</td><td>lengthwise in quarters</td></tr>
      <tr><td>Blueberries</td><td>squashed flat</td></tr>
      <tr><td>Carrot, apple</td><td>cooked soft, or grated finely</td></tr>
      <tr><td>Meat</td><td>tender, in shreds or minced</td></tr>
      <tr><td>Peanut butter</td><td>a thin layer, never from the spoon</td></tr>
      <tr><td>Nuts, popcorn, hard candy</td><td>not before four years</td></tr>
      </table>
      <p>Sausage is a risk in any shape. If you serve it, peel it and cut it into thin strips.</p>
      <h3>At the table</h3>
      <p>Sit your baby upright, without toys or television, and sit down as well. Gagging is loud, red and part of
      learning. <strong>Choking is silent.</strong> Learn what to do before you need it: a course in infant first aid
      takes one evening. Until then, remember the order: call for help, five blows between the shoulder blades with
      the head low, five chest thrusts, and again.</p>
      <p>Honey waits until the first birthday.</p>
    `,
  },
  {
    id: 841,
    title: '"Mine!"',
    category: 7,
    author: 'Rachel Cohen, child psychologist',
    ages: [16, 18],
    activities: [1087],
    tags: [4, 1],
    motif: 'teddy-bear child',
    views: 623,
    shares: 37,
    html: `
      <p>Your child has a bucket. The other child has a bucket. There is screaming because of the bucket. Sharing
      cannot be expected yet: to give something away, you first have to know that it belongs to you and will come
      back.</p>
      <h3>What works in the park</h3>
      <ul>
      <li><strong>Swap.</strong> "Look, he would like to have the bucket. Shall we offer him the sieve?"</li>
      <li><strong>Take turns.</strong> "When you have finished, it is her turn." The one who has it may finish. That
      is easier to bear than having it taken away.</li>
      <li><strong>Bring two.</strong> Same color, same size, less drama.</li>
      </ul>
      <p>Before friends visit, let your child put one or two treasures into a cupboard. What is locked away does not
      have to be shared.</p>
      <p>Children who are forced to hand things over hold on to them more tightly the next time. Those who see you
      share learn it sooner. "You can have half of my orange. Here." It takes until three or four, and it comes.</p>
    `,
  },
  {
    id: 842,
    title: 'From "more" to "more juice please"',
    category: 4,
    author: 'Kofi Mensah, speech-language pathologist',
    ages: [19, 21],
    tags: [6],
    motif: 'speech-balloon chart-increasing',
    views: 571,
    shares: 42,
    html: `
      <p>In the second half of the second year, many children collect words like stones: one here, two there, and
      suddenly both pockets are full. Then they begin to put them together. "Daddy gone." "More bus." Two words, and
      already a story.</p>
      <h3>Be one step ahead</h3>
      <p>Give back a little more than you got. "Bus!" - "A big bus." "Big bus." - "The big bus is leaving." It costs
      no time, and your child hears the next sentence before trying it.</p>
      <ul>
      <li>Offer choices in place of yes or no: "Banana or pear?"</li>
      <li>Put a loved thing where your child sees it but needs you to get it.</li>
      <li>Tell in the evening what happened today, in three sentences.</li>
      </ul>
      <p>Strangers will understand about half of it. Do not let your child repeat words until they are right. Say them
      correctly yourself and go on talking.</p>
      <p>Talk to your pediatrician if there are fewer than fifty words, or no two words together, at the second
      birthday. Boys, second children and children with two languages are no exception to this. Waiting is not needed:
      a check does not hurt, and help is mostly play.</p>
    `,
  },
  {
    id: 843,
    title: 'Is my child ready for the potty?',
    category: 6,
    author: 'Emily Carter, pediatric nurse',
    ages: [22, 24],
    activities: [1179],
    tags: [5, 6],
    motif: 'toilet roll-of-paper',
    views: 1399,
    shares: 205,
    html: `
      <p>The neighbor's girl is dry, and she is three months younger. Breathe out. Bladder and brain need to be
      connected first, and that happens by itself, for most children between two and three. Those who start too early
      mostly need longer.</p>
      <h3>Signs that it could work</h3>
      <ul>
      <li>The diaper stays dry for two hours or through a nap.</li>
      <li>Your child notices it: stops, squats, hides behind the sofa.</li>
      <li>Pants can go down and up with little help.</li>
      <li>Your child is curious about what you do in there.</li>
      </ul>
      <h3>A relaxed beginning</h3>
      <p>Put a stable potty in the bathroom and let your child sit on it with clothes on. After some days, try without
      a diaper, after waking up or after meals, for as long as a short book. If something comes, be pleased. If not,
      that was a nice book.</p>
      <p>Accidents are wiped up without a speech. Punishment makes children hold back, and that leads to constipation,
      which hurts and makes everything harder.</p>
      <p>Wait for a calm time. A new baby, a move or a new daycare are reasons to start later. At night it often takes
      years more, and no training changes that.</p>
    `,
  },
  {
    id: 844,
    title: 'The banana is a telephone',
    category: 3,
    author: 'Lucas Moreau, early childhood teacher',
    ages: [25, 27],
    activities: [1237, 1243],
    tags: [1],
    motif: 'banana telephone-receiver',
    views: 408,
    shares: 39,
    html: `
      <p>"Hello? Yes. No. Bye." Your child puts the banana down and eats it. What looks like nonsense is one of the
      great inventions of the human mind: one thing stands for another. Letters and numbers work in the same way.</p>
      <h3>How to be a good guest</h3>
      <p>Pretend play belongs to your child, and you are invited. So wait until you get a part. If you are served soup
      made of blocks, blow on it, because it is hot. Ask for salt.</p>
      <ul>
      <li>Toys that can be many things last longest: scarves, boxes, blocks, a bag.</li>
      <li>A doll or an animal helps to go through what was difficult. The bear gets a shot, too, and is allowed to
      cry.</li>
      <li>Boys cook and girls repair cars, and the other way around.</li>
      </ul>
      <p>You may bring in small problems. "Oh dear, the bus has a flat tire. What now?" Whoever invents an answer is
      practicing for life.</p>
      <p>At this age fantasy and reality still run into each other. If the wolf becomes too real, take off the mask,
      switch on the light, and let him be a daddy again.</p>
    `,
  },
  {
    id: 845,
    title: 'There is a monster behind the curtain',
    category: 6,
    author: 'Isabel Torres, sleep counselor',
    ages: [28, 30],
    activities: [1315],
    tags: [2, 4],
    motif: 'ghost night-with-stars',
    views: 692,
    shares: 57,
    html: `
      <p>For months bedtime was easy, and now your child calls for the fifth time. The imagination has grown, and in
      the dark it gets to work. The fear is real, even if the monster is not.</p>
      <h3>Take it seriously, keep it small</h3>
      <p>"You are scared. I am here, and you are safe." Then look behind the curtain together, once. A long hunt with
      a flashlight says that there might be something to find.</p>
      <ul>
      <li>A dim, warm night light on the floor makes fewer shadows than one on the wall.</li>
      <li>Leave the door open, and make small noises while you tidy up.</li>
      <li>Promise to look in after five minutes, and do it, every time.</li>
      <li>Choose calm stories. Leave out screens in the last hour before bed.</li>
      </ul>
      <p>After a nightmare, go there, hold your child and say that it was a dream. In a night terror, a child screams
      with open eyes and does not recognize you. Do not wake your child then. Stay close until it passes; in the
      morning it is forgotten.</p>
      <p>Two-year-olds need eleven to fourteen hours of sleep in a day, naps included. Very tired children are more
      easily afraid.</p>
    `,
  },
  {
    id: 846,
    title: 'Scissors, glue, and a parent with strong nerves',
    category: 2,
    author: 'Lucas Moreau, early childhood teacher',
    ages: [31, 33],
    activities: [2069, 2067],
    tags: [1],
    motif: 'scissors crayon',
    views: 345,
    shares: 28,
    html: `
      <p>A child who cuts has to open and close one hand while the other one turns the paper. That is about as
      difficult as patting your head and rubbing your belly. Give it time, and old newspaper.</p>
      <h3>Step by step</h3>
      <ol>
      <li>Tear paper. It trains the same fingers.</li>
      <li>Snip with blunt child scissors: the edge of a strip, one cut, and a piece flies off.</li>
      <li>Cut along a thick, short line, later a curve.</li>
      </ol>
      <p>Thumb on top! Draw a small face on the thumbnail that "wants to look up". Left-handed children need
      left-handed scissors, or nothing works and they think that it is their fault.</p>
      <p>Sit beside your child for as long as scissors are on the table. They are for paper, and for sitting down.
      Then they go back on the high shelf, before anybody discovers the cat or the curtains.</p>
      <p>And the picture? You do not have to know what it is. "Tell me about it" is always the right sentence.</p>
    `,
  },
  {
    id: 847,
    title: 'Why? Why? But why?',
    category: 3,
    author: "Aaliyah Brooks, children's librarian",
    ages: [34, 36],
    activities: [2074],
    tags: [6],
    motif: 'red-question-mark thinking-face',
    views: 938,
    shares: 112,
    html: `
      <p>Why is the moon up there? Why does the man have no hair? Why do I have to sleep? Three-year-olds can ask a
      hundred questions in a day. They want to understand how things hang together, and sometimes only to go on
      talking with you.</p>
      <h3>Three answers that are always right</h3>
      <ul>
      <li><strong>A short one.</strong> "Because it is raining, the worms come out." Lectures are for later.</li>
      <li><strong>A question.</strong> "What do you think?" Listen to the theory. It is often better than yours.</li>
      <li><strong>"I do not know. Let's find out."</strong> Then look into a book, ask the baker, or try it in the
      sink.</li>
      </ul>
      <p>Serious questions deserve true, simple words. "Grandpa died. His body stopped working, and he is not coming
      back. I am sad, too." Avoid saying that he fell asleep, or your child will be afraid of going to bed.</p>
      <p>You are allowed to be tired. "My ears need a break until we are at the traffic light" is a sentence that
      children can learn to respect. After the traffic light, you go on.</p>
    `,
  },
];
