/*
 * Builds the privacy policy as one HTML string while the module loads. Plain sentences go through
 * `paragraph`, `list` and `prose`, which escape them and add the tags; the fragments are collected
 * by section, and legalDocument numbers the sections, sets the introduction before them and closes
 * the page. Company name, postal address and site name are taken from the settings, so a change
 * there reaches the text by itself. Each sentence must pass through `prose` exactly once:
 * `child's` becomes `child&rsquo;s`, and a second pass would turn that into `child&amp;rsquo;s`,
 * which shows the entity's code to the reader.
 */
import { COMPANY_ADDRESS, COMPANY_NAME, WEB_SITE } from '../settings';
import { legalDocument, list, paragraph, prose, type Section } from './document';

// A draft, until the maker's lawyer replaces it before the release. The screens rely on the form that legalDocument
// gives it.

const siteName = WEB_SITE.replace(/^https?:\/\//, '');

/**
 * The order here is the order on the page, and legalDocument derives the numbers from it: "Users
 * Outside the United States" has index 6 and is printed as "7.". Titles are escaped there, but
 * `text` is joined as it is, so its entries must already be HTML. A `list` finishes the sentence
 * of the paragraph before it, so the two stay together. The postal address is split at each comma
 * and space to get one line per part. Its parts are escaped before the join, because `prose` would
 * turn the `<` of `<br/>` into visible text.
 */
const sections: Section[] = [
  {
    title: 'Who We Are and What This Policy Covers',
    text: [
      paragraph(
        `${COMPANY_NAME} ("Wiggleloom", "we" or "us") offers the Wiggleloom app and the web site ${siteName}. This policy covers both. It does not cover web sites, shops and apps of others to which we link.`,
      ),
      paragraph(
        'Wiggleloom is made for parents and other adult caregivers. It holds information about children, which adults enter. Children cannot create accounts, and we do not knowingly collect information from them.',
      ),
    ],
  },
  {
    title: 'Information We Collect',
    text: [
      paragraph('We collect only what the app needs to work for you and what helps us to improve it:'),
      list(
        'Your account: your name, e-mail address, language, a protected form of your password, and when you accepted our terms.',
        'Your children: name or nickname, date of birth or due date, gender, your relationship to the child and, if you like, a photo.',
        'Development and growth: activities you have done, milestones reached, weight, height and head circumference.',
        'Classes: the classes you view, bookmark, enroll in and watch, your messages to instructors and groups, and your reviews.',
        'The assistant: your questions to Zuvi and its answers.',
        'Sharing and reminders: the people you invite to a profile, what they may see, and the times at which you want to be reminded.',
        'Your device: its model, system and app version, language, an identifier for notifications, your approximate location (country and region, from the internet address), and how you use the app.',
      ),
      paragraph(
        'We do not read your exact location, your contacts or your calendar. When you add a class to your calendar or choose a photo, the app uses only what you have chosen.',
      ),
    ],
  },
  {
    title: 'How We Use Information',
    text: [
      paragraph('We use this information to'),
      list(
        "provide the app: choose activities, articles and classes for your child's age, keep your entries on all your devices, and send the reminders that you set;",
        'talk with you: verify your address, confirm classes, answer your questions and tell you about important changes;',
        'improve the app: find errors, see which activities help families, and check the answers of the assistant;',
        'keep the app safe: prevent misuse and follow the law.',
      ),
      paragraph(
        "We do not use information about your child's development or growth for advertising, and we never sell it.",
      ),
    ],
  },
  {
    title: 'When We Share Information',
    text: [
      paragraph(
        "With people you choose. When you share a child's profile, those you invite see what you allow them to see. Instructors see your name and your messages, and other members of a class see your name and what you write in its group. Reviews appear with your first and last name.",
      ),
      paragraph(
        'With companies that work for us. They store data, send messages, run video classes, answer questions to the assistant or measure how the app is used. They may use the information only for this work and must protect it. Some of them receive events of the app, such as the opening of a page, together with an identifier of your account or device. When you create your account, and when you use it in the United States, some also receive your name and your e-mail address. On iPhones and iPads the app asks you before it lets other companies recognize your device.',
      ),
      paragraph(
        'With your organization. If you use Wiggleloom through an employer, a clinic or another organization, it learns that you have an account, and it may receive statistics that do not name anybody. It does not see your child profiles.',
      ),
      paragraph(
        'When the law asks for it. We share information when we are legally required to, or when it is needed to protect the life or the safety of a person. If another company takes over the app, your information may go with it, under the promises of this policy.',
      ),
    ],
  },
  {
    title: 'How We Protect and Keep Information',
    text: [
      paragraph(
        'Information travels between your device and our servers in encrypted form. Only staff who need it for their work can see it. No system is perfectly safe; if something happens that puts your information at risk, we will tell you as the law requires.',
      ),
      paragraph(
        'The app keeps a copy of your information on your device, so that it works without a connection. Protect your device with a code. Logging out removes what belongs to your account from it, except for entries that have not reached us yet: they wait until you log in again.',
      ),
      paragraph(
        "We keep your information as long as you have an account. When you delete a child's profile or your account, we delete the information within 30 days, and from our backups within 90 days. We keep longer only what the law requires, such as records of payments.",
      ),
    ],
  },
  {
    title: 'Your Choices and Rights',
    text: [
      paragraph(
        "In the app you can see, correct and delete your information and your child's, end the sharing of a profile and change your reminders. On iPhones and iPads you can delete your account in the app; on other devices, write to us. In the settings of your device you can turn off notifications, tracking and the access to photos, the camera and the calendar.",
      ),
      paragraph(
        'Depending on where you live, you may also have the right to receive a copy of your information, to have its use limited, to object to it, or to withdraw your consent. Write to us, and we will answer within 30 days. We may ask you to show that the account is yours. You will not be treated worse for using your rights, and you can complain to the authority for data protection where you live.',
      ),
    ],
  },
  {
    title: 'Users Outside the United States',
    text: [
      paragraph(
        'We work in the United States and store information there. If you use Wiggleloom from another country, your information is sent to the United States, where the laws may differ from yours. We protect it as this policy says, wherever it is.',
      ),
    ],
  },
  {
    title: 'Changes and Contact',
    text: [
      paragraph(
        'We may change this policy. We will tell you about important changes in the app or by e-mail before they take effect, and ask for your consent where the law requires it.',
      ),
      paragraph('If you have questions about your privacy, contact us in the app or write to:'),
      `<p>${[COMPANY_NAME, 'Privacy Department', ...COMPANY_ADDRESS.split(', ')].map(prose).join('<br/>')}</p>`,
    ],
  },
];

/**
 * Only the sentence goes through `prose`; the tags stay outside, or their `<` would be escaped and
 * shown. legalDocument inserts this string unchanged, without a heading or a number, so it has to
 * be complete HTML with its paragraph closed. The text must be typed in ASCII: `prose` replaces
 * just the ampersand, the less-than sign and the two straight quotes, so a curly quote, a long
 * dash or an accented letter would pass through and fail the test of the character set. A straight
 * apostrophe is fine, as it becomes `&rsquo;`.
 */
const introduction = `<p><br/>${prose("You trust us with information about the person you love most. This policy says what we collect, what we use it for, with whom we share it and what you can decide. We have tried to write it so that it can be read with a baby on one's arm.")}</p>`;

/**
 * The call runs once, on import, so `sections` and `introduction` have to be defined above it.
 * `id` becomes the id of the outermost element. `changed` is put into the last line without
 * escaping, and legalDocument adds the full stop after it, so it must be plain ASCII with no full
 * stop of its own. Nothing derives it from the content: whoever edits the wording has to set it by
 * hand. The test expects eight sections here and no link, web address with a scheme or mail
 * address.
 */
export const privacyPolicy = legalDocument({ id: 'privacy', introduction, sections, changed: 'January 2, 2027' });
