// Texts whose keys are the numbers of an older catalogue.
export const numbered = {
  '84': 'Save',
  '93': 'We are a team of professionals, from child development experts to developers, who are dedicated to helping children reach their full potential. ',
  '94': "We have built unique, research-backed tools to help parents and caregivers support every area of development during the critical window of brain development from ages 0-3. The best part? Our daily activity program uses smart technology that learns and adapts to each child's specific needs.",
  '95': 'Above all, we are parents like you, who understand wanting to give your child opportunities that help them thrive.',
  '96': 'Learn more about us at:',
  '109': 'Today',
  '119': 'Today’s Program',
  '136': 'How Long Should I Do This Activity?',
  '138': 'Our program recommends 5 activities daily (and plenty of free play).',
  '139':
    'You don’t have to do all activities in a single session. If your baby gets disengaged or fussy, discontinue and resume later in the day.',
  '140':
    'For young babies and those new to the program, their attention span may be short. Over time, they will stay engaged longer.',
  '143': 'Yes',
  '144': 'Not really',
  '145': 'Are you enjoying Wiggleloom?',
  '203': 'Saved to Bookmarks',
  '204': 'Removed from Bookmarks',
  '206': 'Activity Reactivated',
  '218':
    'Oops! This app is intended for babies under 120 years of age.  Like us on Facebook or follow us on Twitter to be kept up to date on our upcoming products for older babies!',
  '220': "WARNING \nDon't perform any activity with your baby if you are driving",
  '236': 'Yes',
  '237': 'No',
  '261': 'Reset Password',
  '302': 'Cancel',
  '318':
    'It seems your baby is already crawling. Do you want us to archive other activities related to learning to crawl?',
  '320':
    'It seems your baby is already able to stand up.  Do you want us to archive other activities related to learning to stand up?',
  '322':
    'It seems your child is already walking. Do you want us to archive other activities related to learning to walk?',
  '327': 'Too Difficult',
  '328': 'Try Again in 3 Weeks',
  '329': 'Too Easy',
  '330': 'Archive This Activity',
  '337': 'Wiggleloom activities are not recommended for babies with a gestational age below 36 weeks.',
  '338': 'Invalid Date of Birth or Due Date',
  '452': 'Upcoming Milestones',
  '453': 'Do you want to receive your baby’s upcoming milestones?',
  '454': 'Lessons',
  '459': 'Live Classes',
  '460': 'On-Demand',
  '461': 'Continue Watching',
  '462': 'My Class Enrollments',
  '464': 'Private Coaching',
} as const;
