/** What parents and instructors write. The first two reviews are 70 and 71 characters long, where the app begins to cut. */
export const reviewTexts = {
  good: [
    'Clear, calm and full of ideas that we could use at home the same night',
    'Clear, calm and full of ideas that we could use at home the same night!',
    '',
    'Our evenings are so much easier now. The instructor answered every question and gave us a plan that fits our family.',
    'Short and useful.',
  ],
  poor: [
    'I had hoped for more examples.',
    '',
    'The sound was bad and we started late.',
    'Too fast for me.',
    'Not for our age.',
  ],
};

/**
 * Both lists read as conversations, so the order of the lines carries the sense: in the group, the
 * question about a recording at place 4 is answered at place 7. In the private one, question and
 * answer alternate for the first five lines, but the last three all read as the adviser's, so a
 * strict change of speakers would not fit them. The emoji in the group takes two UTF-16 units:
 * `length` counts it as two, and cutting between them would leave a broken character.
 */
export const chatTexts = {
  group: [
    'Hi everybody! Ours is four months old and wakes up every two hours.',
    'Same here. Does anybody use a white noise machine?',
    'We do, on the lowest level. It helps with the street outside.',
    'Welcome, all of you! Please have a notebook ready for the first lesson.',
    'Will there be a recording? I may have to leave early.',
    'Good question, I would like to know that, too.',
    'Thank you for the tip with the dim light!',
    'Yes, you can watch the recording here for some days after the lesson.',
    'Last night was the first one with only two wake-ups 🎉',
    'Congratulations!',
    'How long are your naps during the day?',
    'Between 30 minutes and two hours is quite normal at this age.',
  ],
  private: [
    'Hello! May I ask something about our evenings?',
    'Of course, go ahead.',
    'She falls asleep while drinking. Is that a problem?',
    'No. If you would like to change it, feed her a little earlier in the evening routine.',
    'Thank you, we will try that tonight.',
    'How did it go?',
    'Do not worry if it takes some days.',
    'I have put the plan into the lesson’s attachments.',
  ],
};
