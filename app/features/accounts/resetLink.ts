import { navigate } from '../../core/navigation/service';

const RESET_LINK = /^wiggleloom:\/\/resetpassword(?=[/?#]|$)\/*([^/?#]*)\/?([^/?#]*)/i;

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The mailed link to a new password: a token and the account's address, either of which may be missing. */
export function readResetLink(link: string): { token: string; email: string } | undefined {
  const [isLink, token = '', email = ''] = RESET_LINK.exec(link) ?? [];
  return isLink === undefined ? undefined : { token: decoded(token), email: decoded(email) };
}

/**
 * Opens the page for a new password over whatever is shown.
 *
 * @returns whether the link was one for that
 */
export function openResetLink(link: string): boolean {
  const reset = readResetLink(link);
  if (reset) navigate('ResetPassword', reset);
  return reset !== undefined;
}
