/*
 * Turns a topic page into one record that holds both languages side by side, so no language has to
 * be passed in. subPageRecord is called once per language for a sub-page, and only the texts
 * differ between the two results.
 */
import type { Lang } from '../../content/types';
import type { Contents, Entry } from '../../core/catalogue';

type Page = Entry<Contents['topicPages']>;
type SubPage = Page['content']['subPages'][number];

/** The page of a topic with everything in both languages; its lists of classes are plain texts. */
export function topicPageRecord({ id, date, content }: Page) {
  const theme = (lang: Lang) => ({
    image: `./images/topics/${id}.png`,
    title: content.title[lang],
    description: content.description[lang],
  });
  return {
    classes_topic_id: id,
    page_mdate: date,
    page: {
      theme_page: { en: theme('en'), es: theme('es') },
      sub_pages: content.subPages.map((page) => ({
        age: page.age,
        en: subPageRecord(page, 'en'),
        es: subPageRecord(page, 'es'),
      })),
    },
  };
}

/**
 * The ids of classes are joined with a comma and a space: 3 and 14 become "3, 14".
 */
const subPageRecord = ({ title, description, sections }: SubPage, lang: Lang) => ({
  title: title[lang],
  description: description[lang],
  sections: sections.map((section) => ({
    section_title: section.title[lang],
    section_description: section.description[lang],
    classes_ids: section.classes.join(', '),
  })),
});
