/** Long texts are written over several lines; readers count and search words by single spaces. */
export const onOneLine = (html: string): string => html.trim().replace(/\s*\n\s*/g, ' ');
