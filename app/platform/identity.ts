import type { AuthRequestPromptOptions } from 'expo-auth-session';
import { AUTH0_AUDIENCE, AUTH0_CLIENT_ID, AUTH0_DOMAIN } from '../config/settings';
import { identityRedirect, promptInBrowser } from './identityBrowser';

/** Who is to sign in, and for which organisation. */
export interface IdentityRequest {
  organization?: string;
  invitation?: string;
  email?: string;
}

export type IdentityResult =
  | { type: 'signed-in'; accessToken: string }
  /** The person has closed the page or pressed its cancel button. */
  | { type: 'cancelled' }
  | { type: 'failed' }
  /** The provider accepted the person, but gave no access token. */
  | { type: 'no-token' };

const CANCELLED = /User cancelled the (Web )?Auth/;

/**
 * Signs a person in at the organisations' identity provider, an OpenID Connect service: authorization code with PKCE.
 * The answer counts only with the `state` of this request.
 */
export async function signInAtProvider({ organization, invitation, email }: IdentityRequest): Promise<IdentityResult> {
  const extraParams: Record<string, string> = { audience: AUTH0_AUDIENCE };
  if (organization) extraParams.organization = organization;
  if (invitation) extraParams.invitation = invitation;
  if (email) extraParams.login_hint = email;
  try {
    // few people sign in this way; for all others its code is not loaded
    const { AuthRequest, exchangeCodeAsync, fetchDiscoveryAsync, Prompt } = await import('expo-auth-session');
    const discovery = await fetchDiscoveryAsync(AUTH0_DOMAIN);
    const request = new AuthRequest({
      clientId: AUTH0_CLIENT_ID,
      redirectUri: identityRedirect,
      scopes: ['openid', 'profile', 'email'],
      prompt: Prompt.Login,
      extraParams,
    });
    await request.makeAuthUrlAsync(discovery); // prepared here, so that a tap can open the page at once
    const answer = await promptInBrowser((options?: AuthRequestPromptOptions) =>
      request.promptAsync(discovery, options),
    );
    if (answer.type === 'error') {
      return { type: CANCELLED.test(answer.error?.description ?? '') ? 'cancelled' : 'failed' };
    }
    if (answer.type !== 'success') return { type: 'cancelled' };
    const { accessToken } = await exchangeCodeAsync(
      {
        clientId: AUTH0_CLIENT_ID,
        redirectUri: identityRedirect,
        code: answer.params.code ?? '',
        extraParams: { code_verifier: request.codeVerifier ?? '' },
      },
      discovery,
    );
    return accessToken ? { type: 'signed-in', accessToken } : { type: 'no-token' };
  } catch {
    return { type: 'failed' };
  }
}

/** The query values by which an invitation link names its organisation. */
export function readInvitation(link: string): Pick<IdentityRequest, 'organization' | 'invitation'> {
  const query = new URLSearchParams(link.split('?')[1]);
  return { organization: query.get('organization') ?? undefined, invitation: query.get('invitation') ?? undefined };
}
