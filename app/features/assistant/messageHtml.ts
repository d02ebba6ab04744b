import { encode } from 'html-entities';
import { ASSISTANT_FEEDBACK_ADDRESS, SUPPORT_ADDRESS } from '../../config/settings';
import type { AiChatMessage } from './conversation';

const LINK = /<a\b([^<>]*)>[\s\S]*?(?:<\/a\s*>|$)/gi;
const MAIL_TARGET = /\bhref\s*=\s*(?:["']\s*)?mailto:([^"'?\s]+)/i;
const LINK_OR_TAG = /(<a\b[^<>]*>[^<]*<\/a>|<\/?[a-z][^<>]*>)/i;

const mailLink = (address: string) => `<a href="mailto:${address}">${address}</a>`;

/**
 * Only links to mail addresses are kept, and they show the address. Everything else that an answer puts into the mail
 * is removed.
 */
const withMailLinksOnly = (html: string) =>
  html.replace(LINK, (_, attributes: string) => {
    const address = MAIL_TARGET.exec(attributes)?.[1];
    return address ? mailLink(address) : '';
  });

/** Makes the first mention of an address a link, unless it stands in one already. */
function withMention(html: string, address: string) {
  const parts = html.split(LINK_OR_TAG); // every second part is markup
  const at = parts.findIndex((part, index) => index % 2 === 0 && part.includes(address));
  return parts.map((part, index) => (index === at ? part.replace(address, mailLink(address)) : part)).join('');
}

/** References stand in brackets, within a line. What follows the last end of one is not searched for more. */
const withoutReferences = (text: string) =>
  text
    .split('\n')
    .map((line) => {
      const lastEnd = line.lastIndexOf(']') + 1;
      return line.slice(0, lastEnd).replace(/\[.*?\]/g, '') + line.slice(lastEnd);
    })
    .join('\n');

/** How a message is drawn: references in brackets go, addresses become links, and **words** become bold. */
export function messageHtml({ role, content }: AiChatMessage): string {
  const text = String(content);
  const markup = role === 'user' ? encode(text) : text;
  const linked = [SUPPORT_ADDRESS, ASSISTANT_FEEDBACK_ADDRESS].reduce(
    withMention,
    withMailLinksOnly(withoutReferences(markup)),
  );
  const bold = linked.replace(/\*\*(.+?)\*\*/g, '<b>$1</b>');
  return role === 'user' ? bold.replace(/\n/g, '<br/>') : bold; // only now: all these stand within one line
}
