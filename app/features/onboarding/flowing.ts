/** Some texts carry line breaks made for one width; on other screens they would tear sentences apart. */
export const flowing = (text: string): string => text.replace(/\s*\n\s*/g, ' ').trim();
