/*
 * Puts together the title and body of one long English article from prose, a table, an embedded
 * film and links. The pieces are constants joined once when the module loads, and the result is a
 * partial article, which the article list lays over its generated entry 801.
 */
import type { ArticleContent } from '../../content/types';

/**
 * Plain text, one entry for each paragraph; the p tags are added when the guide is assembled.
 * Nothing is escaped on the way, so an ampersand or angle bracket written here would be read as
 * markup.
 */
const paragraphs = [
  'Around the first birthday, play changes. Your child no longer only looks, shakes and drops: things get a purpose. A cup is for drinking, a brush is for hair, and a phone is held to the ear, sometimes upside down. This is the beginning of pretending, and it needs very little from you: a few real things, some time, and a parent who plays along.',
  'Many parents wonder whether they play enough. The honest answer is that children do not count minutes. They notice whether you are there. Ten minutes on the floor without a phone are worth more than an hour in which you are half away. If the day was long, lie down on the carpet and let your child climb over you. That is play, too.',
  'Choose few toys. With a full box in front of them, toddlers take out one thing after the other and stay with none. Put most of them away and change the selection every week or two. What comes back is as good as new. Things from the kitchen belong to the best toys at this age: lids, wooden spoons, plastic bowls, a whisk. They make noise, they fit into each other, and they are what you use yourself.',
  'Repeat. You may be tired of the same tower after the fifth time, but your child is not. Each round answers a question: does it fall again? Does it fall if I push it gently? Will you laugh again? Repetition is how a child makes sure that the world can be relied on. You can help by changing one small thing at a time, and by waiting to see what happens.',
  'Say what you see instead of asking for results. “You put the ring on the stick” tells a child that you are watching, and gives the words for it. “What color is this?” sounds like a test. Children who are described learn to speak as well as those who are quizzed, and they have more fun on the way. If your child says “ba” for ball, answer with the whole word, and go on playing.',
  'Let some things go wrong. A block that does not fit is more interesting than one that does. Wait until your child looks at you for help, and then do only the next small step: hold the box, turn the block a little, point to the other hole. The rest is for your child to do, and so is the joy about it.',
  'Go outside every day, even for a quarter of an hour. Stones, puddles, leaves and steps are a whole program by themselves. Walk slowly, and let your child choose the way where it is safe. Many quarrels of the afternoon dissolve in fresh air, and the night is often better, too.',
  'And when nothing works? Some days are made of crying, teeth and rain. Then a warm bath at four in the afternoon, a picnic on the living-room floor or a song with silly words can save the rest of the day. You do not have to be a good entertainer. You only have to be the one who stays.',
  'Finally, look after yourself. Children play better beside a parent who has eaten, slept a little and talked to another adult. Ask somebody to take over for an hour, and do not use that hour for the laundry. Tomorrow there will be another tower to build.',
];

/**
 * Unlike the paragraphs, this piece brings its own outer tag and must not be wrapped again: a
 * table inside a p element would end the paragraph early when HTML is parsed. The line breaks of
 * the template stay in the body, where they have no effect on the table's layout.
 */
const table = `<table>
<tr><th>Time of day</th><th>Good for</th></tr>
<tr><td>Morning</td><td>Climbing, running, new games</td></tr>
<tr><td>Afternoon</td><td>Water, sand, walks</td></tr>
<tr><td>Evening</td><td>Books, songs, cuddling</td></tr>
</table>`;

/**
 * Three kinds of link in one paragraph: a relative query to article 802, which is in the seeded
 * list, one to 999, which is not, and a full address outside the app. Keep 999 unused when adding
 * articles, or the link to an absent article is no longer covered.
 */
const links = `<p>Read on: <a href="?article_id=802">busy hands</a>, <a href="?article_id=999">an older article</a>, or <a href="https://example.test/play">a guide on the web</a>.</p>`;

/**
 * A frame with a fixed width and height, so whatever shows the body has to deal with an element
 * that does not adapt to a narrow screen by itself.
 */
const film = '<iframe src="https://video.example.test/embed/801" width="560" height="315"></iframe>';

/** The long article, with everything that the bodies of articles can hold. */
export const guide: Partial<ArticleContent> = {
  title: 'How toddlers play, and what they need from you',
  html: [...paragraphs.map((paragraph) => `<p>${paragraph}</p>`), table, film, links].join('\n'),
};
