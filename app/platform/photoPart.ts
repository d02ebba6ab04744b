import { isWeb } from './device';
import type { Photo } from './photo';

/** Adds a photo to a form that is sent to the server, under a name and type of the caller's choice. */
export function appendPhoto(form: FormData, field: string, { uri }: Photo, name: string, type: string) {
  const bytes = Uint8Array.from(atob(uri.slice(uri.indexOf(',') + 1)), (byte) => byte.charCodeAt(0));
  // a phone's `fetch` refuses the address of a file and cannot build a Blob: it asks each part for its bytes
  const part = isWeb ? new File([bytes], name, { type }) : { name, type, bytes: async () => bytes };
  form.append(field, part as Blob);
}
