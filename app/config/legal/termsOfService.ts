/*
 * Builds the terms of service as one HTML string while the module loads. Most sentences are handed
 * to `body` as plain text, a few to `paragraph` or `prose`; these escape the characters that HTML
 * reserves, and the results are grouped by section. legalDocument then numbers the sections, puts
 * the introduction in front and appends the date and the closing tags. The company name and the
 * site name come from the settings, so the strings that contain them are template literals. The
 * introduction also contains markup written by hand, the link to the privacy policy, which must
 * not pass through the escaping.
 */
import { COMPANY_NAME, WEB_SITE } from '../settings';
import { body, legalDocument, paragraph, prose, type Section } from './document';

// A draft, until the maker's lawyer replaces it before the release. The screens rely on the form that legalDocument
// gives it, and on its one link.

const siteName = WEB_SITE.replace(/^https?:\/\//, '');

/**
 * `body` makes one paragraph of all its strings, close below the heading, with an empty line
 * between them: the four strings of "Your Account" give one `<p>` with three double breaks.
 * `paragraph` makes a separate `<p>`, as for the notice on emergencies. Section numbers come from
 * the position, so "Classes and Coaching" with index 8 is printed as "9."; the sentences name no
 * section by number, so moving one breaks no reference. The letters (a) to (h) under "Rules of
 * Conduct" are part of the text, so a rule put in between means changing the letters after it.
 */
const sections: Section[] = [
  {
    title: 'Accepting These Terms',
    text: [
      body(
        `These Terms of Service are an agreement between you and ${COMPANY_NAME} ("Wiggleloom", "we" or "us"). They cover the Wiggleloom app, the web site ${siteName} and everything we offer through them (together the "Service").`,
        "By creating an account, by accepting an invitation to a child's profile or by using the Service in any other way, you accept these terms. If you do not agree with them, please do not use the Service.",
        'If you use the Service on behalf of an organization, such as a clinic, a child care center or an employer, you confirm that you may accept these terms for it. "You" then also means that organization.',
        'We keep a record of the version of the terms that you accepted and of the time at which you accepted it. The app shows that time at the end of this text.',
      ),
    ],
  },
  {
    title: 'What the Service Offers',
    text: [
      body(
        "Wiggleloom supports parents and other caregivers from pregnancy through the first years of a child's life. For each child the Service offers a daily program of play activities chosen by the child's age, a catalog of activities, a checklist of developmental milestones, a growth tracker, articles, tips and videos, live and recorded classes, reminders, and Zuvi, an assistant that works with artificial intelligence.",
        'Some parts of the Service work without an internet connection. What you enter while you are offline is kept on your device and is sent to us when the connection returns. Please do not delete the app or log out before that has happened, or those entries may be lost.',
        "We improve the Service all the time. We may add, change or remove features, activities, classes and other content. Some features are tried out with a part of our users first, so your app may look different from somebody else's. When we remove a feature that holds information you entered, we will give you a reasonable chance to keep a copy of it.",
        'The Service is offered in English and in Spanish. Not all content exists in both languages, and the Spanish and English versions of an activity, an article or a class may differ.',
      ),
      paragraph(
        'The Service is not made for emergencies. If you believe that a child or an adult is in danger or needs medical help at once, call your local emergency number. Do not wait for an answer in the app.',
      ),
    ],
  },
  {
    title: 'Who May Use the Service',
    text: [
      body(
        'You must be at least 18 years old, or the age at which you can enter into a contract where you live, to create an account. The Service is about children, but it is made for adults: children may not create accounts, and they should use the app only together with you.',
        "You may create a profile only for a child whose parent or legal guardian you are, or with the permission of a parent or legal guardian. You may accept an invitation to a child's profile only if you know the person who invited you.",
        'You may not use the Service if we have closed your account because you broke these terms, or if the law of your country forbids you to use it.',
      ),
    ],
  },
  {
    title: 'Your Account',
    text: [
      body(
        'To use most of the Service you need an account. Please give us correct information when you create it, and keep your e-mail address current: we use it to verify that the account is yours, to reset your password, to confirm classes and to tell you about important changes.',
        "Choose a password that you use nowhere else, and do not share it. If other people care for your child, share the child's profile with them in the app in place of your password. You are responsible for what happens in your account, unless it happened through a fault of ours. If you think that somebody else has used your account, change your password and contact us.",
        'Some organizations offer Wiggleloom to their members or employees. If you sign in through such an organization, its own sign-in service checks who you are, and the organization decides how long you have access. When your access ends, you can ask us to move your account to a personal e-mail address.',
        "One account is meant for one person. Professional accounts, which can hold more child profiles than others, may be used by the professional to whom they were given and only for the families in that person's care.",
      ),
    ],
  },
  {
    title: 'Child Profiles',
    text: [
      body(
        "A child's profile holds the name or nickname, the date of birth or due date, and what you choose to add: a photo, the activities you have done together, the milestones the child has reached, and measures of weight, height and head circumference. We use this information to choose activities and content that suit the child's age and development.",
        "Please enter the dates correctly. The program counts a child's age from the date of birth, and for a child who was born early from the original due date. A wrong date leads to activities that do not suit your child.",
        "The information in a child's profile belongs to you and your family. We need it to provide the Service, and you allow us to use it for this purpose as our Privacy Policy describes.",
        "When you delete a child's profile, its program, its milestones, its growth entries and its reminders are deleted with it, also for everybody with whom you shared it. This cannot be undone.",
      ),
    ],
  },
  {
    title: "Sharing a Child's Profile",
    text: [
      body(
        "You can invite family members and other caregivers to a child's profile. You decide what each of them can see or change: the milestones, the growth entries, the reports, and whether they may invite others in turn. You can change these choices or end the sharing at any time.",
        'Invite only people whom you trust with information about your child. Somebody who may see a profile can also make copies of what it shows, and ending the sharing does not remove such copies.',
        "If a child has more than one parent or guardian, it is up to you to agree on who may see the profile. We do not decide disputes between parents. We may limit access to a profile when a court order or the law requires it, or when we have good reason to believe that a child's safety is at risk.",
        'If you were invited to a profile, use what you see there only to care for the child. The person who invited you can end your access without giving a reason.',
      ),
    ],
  },
  {
    title: 'Activities and Safety',
    text: [
      body(
        'Our activities are written by professionals in child development. They are ideas for playing together, and they always need an adult who is there, awake and paying attention. Never leave a child alone with an activity, its materials, water, food or a device.',
        "Every child is different. The ages, weeks and levels in the Service are averages. You know your child best: skip an activity that seems too hard, that your child does not enjoy or that does not feel safe to you. If your child was born early, has a health condition or has a disability, ask your child's doctor which activities are suitable.",
        'Check all materials before you use them. They must be clean, whole, free from sharp edges and poisonous substances, and too large to be swallowed. Keep strings, bags, batteries, magnets and small parts away from babies and young children. When an activity uses food, offer only what your child is already used to, cut to a safe size, and watch for signs of an allergy.',
        'Do not do activities with your child while you are driving, and do not use the app while you are driving. Place your baby to sleep on the back, on a firm and flat surface, whatever you have been playing before.',
        'Taking part in an activity is your own decision. As far as the law allows, you accept the ordinary risks that come with playing, moving and being outside with a child.',
      ),
    ],
  },
  {
    title: 'No Medical Advice',
    text: [
      body(
        'The Service gives general information. It does not examine, diagnose or treat anybody, and it does not replace a doctor, a therapist or another professional who knows you and your child. This is true for activities, articles, tips, milestones, growth charts, classes, coaching sessions and the answers of Zuvi.',
        "The milestone checklist shows what many children do at a certain age. A child who has not reached a milestone does not necessarily have a problem, and a child who has reached them all may still need help. The growth charts follow the growth standards of the World Health Organization and depend on how exactly you measure. Talk with your child's doctor about any result that worries you.",
        'Never put off asking for medical advice, and never ignore it, because of something that you read, saw or heard in the Service. The same is true for your own health during and after pregnancy, including your mental health.',
        'The reports of the Service are made for you and your family. They are not medical records. You may show them to a professional, who will decide what they are worth.',
      ),
    ],
  },
  {
    title: 'Classes and Coaching',
    text: [
      body(
        'Through the Service you can enroll in classes and coaching sessions with instructors. Live classes take place at a fixed time by video. Private coaching is held for you alone. On-demand classes are recorded and can be watched whenever you like.',
        'The page of each class names the instructor, the dates, the number of lessons, the materials that you need and the price, if there is one. Some classes ask you to agree to further terms before you enroll. All times are shown in the time zone of your device.',
        'You can reschedule or cancel a live class in the app up to the time before its start that the class page or your enrollment names, usually 24 hours. After that, or if you do not attend, a place that you paid for is not refunded, unless the law says otherwise. If we or the instructor cancel a class, you can choose another date or have your money back.',
        'Live group classes are recorded, so that those who are enrolled can watch them again for one month. Your voice, your picture, your name and your messages may be part of the recording. If you do not want this, leave your camera and microphone off and use a nickname. You may not record a class yourself, and you may not pass on recordings, links or materials.',
        "Instructors are independent professionals. We choose them with care, check their qualifications and listen to your reviews. What an instructor says in a class is nevertheless the instructor's own view, and we cannot promise that a class will lead to a certain result.",
        'From time to time we reward people who attend live classes, for instance with a free coaching session. The app describes the conditions. Rewards have no cash value, cannot be transferred and can be ended by us at any time; what you have already earned stays yours for 90 days.',
      ),
    ],
  },
  {
    title: 'Zuvi, the Assistant',
    text: [
      body(
        'Zuvi answers questions about parenting with the help of artificial intelligence. Its answers are made by a machine and are not checked by a person before you see them. They can be incomplete, out of date or wrong, even when they sound sure. Check what matters with a professional before you act on it.',
        "Do not use Zuvi in an emergency, and do not ask it for a diagnosis or for the dose of a medicine. Do not enter anything that you would not want to be stored, such as full names, addresses, insurance numbers or other people's private affairs.",
        'We save your conversations with Zuvi to provide the assistant, to find wrong answers and to improve it. If you receive an answer that does not look right, please tell us through the address that the assistant shows.',
        'Zuvi may suggest classes that fit your question. You are free to follow these suggestions or not.',
      ),
    ],
  },
  {
    title: 'What You Post',
    text: [
      body(
        'You can send messages to instructors and class groups, write reviews, answer polls and surveys, and send us ideas. What you write stays yours. You allow us, without payment and all over the world, to store it, to show it to the people for whom it is meant, and to translate, shorten and format it for this purpose.',
        'Reviews appear with your first and last name and can be read by other users. You allow us to use them to describe our classes as well, also outside the app. If you send us ideas for the Service, we may use them without owing you anything.',
        "Write only what is true and what you may share. Do not post pictures of, or private information about, other people's children. Messages in a class group can be read by all who are enrolled in the class.",
        'We do not check everything that users write, and we are not responsible for it. We may remove anything that breaks these terms or the law. If something in the Service offends you or violates your rights, tell us, and we will look at it.',
      ),
    ],
  },
  {
    title: 'Rules of Conduct',
    text: [
      body(
        'The Service is a friendly place for tired people. Please treat other parents, instructors and our staff with respect. You may not use the Service to',
        '(a) harass, threaten, insult or discriminate against anybody, or put a child in danger;',
        '(b) pretend to be somebody else, or give a false relationship to a child;',
        '(c) look at, collect or pass on information about other users or their children without their permission;',
        '(d) advertise, send chain messages or ask for money;',
        "(e) post anything that is unlawful, sexual, violent or that violates somebody's rights;",
        '(f) get around access rights, limits of the Service or the sign-in, or test its security without our written permission;',
        '(g) read out, copy or store the content of the Service by automatic means, or use it to train software;',
        '(h) disturb the Service, load it more than a person would, or spread harmful software.',
        'If you break these rules we may warn you, remove what you posted, take away single features, or close your account. In serious cases, above all when a child may be in danger, we may inform the authorities.',
      ),
    ],
  },
  {
    title: 'Our Content and Your License',
    text: [
      body(
        'The Service and its content, such as activities, texts, videos, pictures, classes, the name Wiggleloom and the software, belong to us or to those who allowed us to use them. They are protected by copyright, trademark and other laws.',
        'We give you a personal license to use the Service for yourself and the children in your care. It is limited, it is not exclusive, you cannot transfer it, and it ends with this agreement. You may share single articles, tips, activities and classes through the share function of the app.',
        'Without our written permission you may not sell, rent, publish, change or copy the Service or its content, use it for a business, remove our notices, or take the software apart, except where the law allows this whatever a contract says. Professionals may use the content with the families in their care.',
        'The app also contains software and pictures under open licenses. Those licenses hold for these parts.',
      ),
    ],
  },
  {
    title: 'Other Companies',
    text: [
      body(
        'The Service shows products that go with our activities. Some of the links to them are affiliate links: if you buy something through such a link, we may receive a part of the price, while you pay the same. The seller, not we, is responsible for the product, its safety, its delivery and its warranty. Check the age recommendation of the maker before you give a product to a child.',
        'The Service may show advertisements and links to web sites of others. We do not control them, and a link does not mean that we recommend what you find there. Their own terms and privacy policies hold.',
        'Some functions rely on other services: the store from which you got the app, the video service of live classes, the sign-in service of your organization, or the calendar, the mail program and the notifications of your device. We are not responsible for their failures. Your mobile carrier may charge you for the data that you use.',
        'If you got the app from the App Store of Apple, this agreement is between you and us alone, and not with Apple. Apple does not have to provide support for the app and is not responsible for claims about it. Apple and its subsidiaries may enforce these terms against you as third parties that benefit from them.',
      ),
    ],
  },
  {
    title: 'Warranties and Liability',
    text: [
      body(
        'We work hard to offer a good and reliable service, but we offer it "as is" and "as available". As far as the law allows, we give no warranties, express or implied, among them warranties of merchantability, of fitness for a particular purpose and of non-infringement. We do not promise that the Service will always be available, free from errors or secure, that reminders will always arrive in time, or that using it will lead to a certain development of your child.',
        `As far as the law allows, ${COMPANY_NAME}, its staff, its instructors and its partners are not liable for indirect, incidental, special, consequential or punitive damages, nor for lost data or lost profits, that come from the Service or from not being able to use it. Our total liability for all claims is limited to the amount that you paid us in the twelve months before the claim, or to 100 US dollars if that is more.`,
        'These limits do not hold where the law does not allow them, for instance for death or injury caused by our negligence, for fraud, or for harm that we caused on purpose. Some states and countries do not allow some of these limits at all; there you keep all the rights that the law gives you.',
        "If somebody makes a claim against us because you broke these terms, the law or somebody's rights, you will compensate us for the damages and reasonable costs that follow from it. We will tell you about such a claim without delay and will not settle it at your cost without asking you.",
      ),
    ],
  },
  {
    title: 'Ending This Agreement',
    text: [
      body(
        'You can stop using the Service at any time, and you can delete your account in the app. Deleting the account removes your child profiles and all that belongs to them, ends the sharing with others and cancels your enrollments. Some information may remain for a time in backups, or where the law requires us to keep it, as our Privacy Policy explains. Deleting the app from your device does not delete your account.',
        'We may close your account or limit it if you seriously or repeatedly break these terms, if the law requires it, or if your account has not been used for three years. Unless there is a reason to act at once, we will write to you first, so that you can object or save what matters to you.',
        'We may also end the Service as a whole. In that case we will tell you at least 30 days ahead and refund what you paid for classes that have not yet taken place.',
        'The parts of these terms that by their nature should go on after the end do so, such as those on content, warranties, liability and disputes.',
      ),
    ],
  },
  {
    title: 'Disputes, Changes and Other Matters',
    text: [
      body(
        'If you have a problem with us, please write to us first at the support address in the app. Most problems can be solved quickly in this way. Both of us agree to try for 60 days to find a solution before starting a formal proceeding.',
        'This agreement is governed by the laws of the State of California, United States, without its rules on conflicts of laws. The state and federal courts in California are responsible for disputes. If you are a consumer and live elsewhere, you keep the protection of the laws of the place where you live, and you may also go to the courts there. Either of us may bring a claim to a small claims court.',
        'We may change these terms, for example when we add features or when the law changes. We will tell you about important changes in the app or by e-mail before they take effect, and ask you to accept them where the law requires it. If you go on using the Service after that, the new terms hold. If you do not agree, you can delete your account.',
        'If a part of these terms turns out to be invalid, the rest stays in force. If we do not enforce a rule at once, we do not give it up. You may not transfer this agreement to somebody else; we may transfer it to a company that takes over the Service, and will tell you if we do. These terms, the Privacy Policy and the terms of single classes are the whole agreement between us about the Service.',
        'The terms are written in English. If a translation differs from them, the English text holds.',
      ),
    ],
  },
];

/**
 * The three strings are joined with nothing between them. The first opens a paragraph that the
 * second closes, so they belong together in this order, and the space after "described in our" is
 * what separates the words from the link. The anchor stays outside `prose`, which would turn its
 * `<` into `&lt;` and its quotes into `&quot;` and so show the tag as text. The test looks for `<a
 * href="privacy"` literally, so `href` has to come first. The last string leads over to the
 * numbered headings, which legalDocument places directly after this introduction.
 */
const introduction = [
  `<p><br/>${prose(`Welcome to Wiggleloom! Please read these terms with care: they say what you can expect from ${COMPANY_NAME}, and what we expect from you. How we treat your information and your child's is described in our `)}`,
  '<a href="privacy" style="color: #0494CD">Privacy Policy</a>.</p>',
  '<p style="margin-top: 10px">The terms have these sections:</p>',
].join('');

/**
 * Runs once on import, after both constants above have their values; importers get the finished
 * string. `introduction` and the section texts go in unchanged, while the titles are escaped
 * inside legalDocument. The test expects 17 headings and one link in the result, so a new section
 * needs a new count there, and a mail address or a web address with its scheme typed into any
 * sentence would fail it. `siteName` has its scheme cut off and therefore does not count as a
 * link. `changed` is typed by hand, separately from that of the privacy policy, and does not
 * follow edits of the wording.
 */
export const termsOfService = legalDocument({ id: 'terms', introduction, sections, changed: 'January 2, 2027' });
