import { APP_URL } from '../../../config/settings';
import type { Lesson } from '../../classCatalogue/records';

export interface Attachment {
  kind: 'pdf' | 'image';
  name: string;
  address: string;
}

interface AttachmentRecord {
  url?: string;
  name?: string;
}

function parsed(attachments: string | null | undefined): AttachmentRecord[] {
  try {
    const list = JSON.parse(attachments || '[]');
    return Array.isArray(list) ? list.filter(Boolean) : [];
  } catch {
    return [];
  }
}

const LONGEST_NAME = 34;

const shortName = (name = ''): string =>
  name !== '' && name.length <= LONGEST_NAME ? name : `${name.slice(0, LONGEST_NAME)}...`;

/** The files and links of all lessons of a class, in their order. */
export const attachmentsOf = (lessons: Pick<Lesson, 'attachments'>[]): Attachment[] =>
  lessons
    .flatMap(({ attachments }) => parsed(attachments))
    .flatMap(({ url, name }) =>
      url
        ? {
            kind: url.includes('.pdf') ? 'pdf' : 'image',
            name: shortName(name),
            address: `${APP_URL}images/classes/sessions/attachments/${encodeURI(url)}`,
          }
        : [],
    );
