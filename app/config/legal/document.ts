/** Plain text as HTML that holds ASCII characters only. */
export const prose = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll("'", '&rsquo;').replaceAll('"', '&quot;');

export const paragraph = (text: string): string => `<p>${prose(text)}</p>`;

/** Sub-paragraphs of one section, close below its heading. */
export const body = (...paragraphs: string[]): string =>
  `<p style="margin-top: 3px">${paragraphs.map(prose).join('<br/><br/>')}</p>`;

export const list = (...items: string[]): string =>
  `<ul>${items.map((item) => `<li>${prose(item)}</li>`).join('')}</ul>`;

export interface Section {
  title: string;
  /** HTML */
  text: string[];
}

interface LegalDocument {
  id: 'terms' | 'privacy';
  /** HTML; the paragraphs before the first section. */
  introduction: string;
  sections: Section[];
  changed: string;
}

/** The screens colour the class "green" and put the line about the user's acceptance in place of `agree`. */
export function legalDocument({ id, introduction, sections, changed }: LegalDocument): string {
  const numbered = sections.map(
    ({ title, text }, index) =>
      `<p class="green" style="margin-top: 10px">${index + 1}. ${prose(title)}</p>${text.join('')}`,
  );
  return [
    `<div data-role="page" id="${id}" class="ui-nodisc-icon ui-alt-icon"><div data-role="content">`,
    introduction,
    ...numbered,
    `<p><br/>Last changed on ${changed}.</p><agree/></div></div>`,
  ].join('');
}
