import { createHash, generateKeyPairSync, sign } from 'node:crypto';
import { MINUTE } from './dates';
import { hashed, newToken } from './secrets';

/** A sign-in at the identity provider that the app has begun. */
export interface Authorization {
  clientId: string;
  redirectUri: string;
  challenge: string;
  email: string;
  organization: string;
  nonce: string;
  /** The stand-in can also end a sign-in without an access token. */
  withToken: boolean;
}

const CODE_LIFETIME = 5 * MINUTE;
const CONFIRMATION_LIFETIME = 10 * MINUTE;

const base64Json = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** The stand-in for the organisations' identity provider, and what the API learns from it. Kept in memory alone. */
export class IdentityProvider {
  private readonly codes = new Map<string, Authorization & { until: number }>();
  private readonly tokens = new Map<string, { email: string; organization: string }>();
  private readonly invitations = new Map<string, string>();
  private readonly confirmed = new Map<string, number>();
  private readonly keys = generateKeyPairSync('ec', { namedCurve: 'P-256' });

  get publicKey() {
    return { ...this.keys.publicKey.export({ format: 'jwk' }), kid: 'sandbox', alg: 'ES256', use: 'sig' };
  }

  /** The id under which the provider knows an invited address. */
  invite(email: string): string {
    const id = `inv_${hashed(email)}`;
    this.invitations.set(id, email);
    return id;
  }

  invited(id: string): string {
    return this.invitations.get(id) ?? '';
  }

  newCode(authorization: Authorization, now: number): string {
    const code = newToken();
    this.codes.set(code, { ...authorization, until: now + CODE_LIFETIME });
    return code;
  }

  /** Codes are good once, and only for who holds the verifier of the challenge. */
  redeem(code: string, request: { clientId: string; redirectUri: string; verifier: string }, now: number) {
    const authorization = this.codes.get(code);
    this.codes.delete(code);
    if (!authorization || authorization.until < now) return null;
    const challenge = createHash('sha256').update(request.verifier).digest('base64url');
    const fits =
      authorization.challenge === challenge &&
      authorization.clientId === request.clientId &&
      authorization.redirectUri === request.redirectUri;
    return fits ? authorization : null;
  }

  newAccessToken({ email, organization }: Authorization): string {
    const token = newToken();
    this.tokens.set(token, { email, organization });
    return token;
  }

  newIdToken({ email, clientId, nonce }: Authorization, issuer: string, now: number): string {
    const seconds = Math.floor(now / 1000);
    const claims = { iss: issuer, sub: email, aud: clientId, email, nonce, iat: seconds, exp: seconds + 3600 };
    const signed = `${base64Json({ alg: 'ES256', typ: 'JWT', kid: 'sandbox' })}.${base64Json(claims)}`;
    const signature = sign('sha256', Buffer.from(signed), { key: this.keys.privateKey, dsaEncoding: 'ieee-p1363' });
    return `${signed}.${signature.toString('base64url')}`;
  }

  /** Whether the token was issued for this person; the address then counts as confirmed for a while. */
  confirm(token: string, email: string, organization: string, now: number): boolean {
    const person = this.tokens.get(token);
    if (person?.email !== email || person.organization !== organization) return false;
    this.confirmed.set(email, now + CONFIRMATION_LIFETIME);
    return true;
  }

  isConfirmed(email: string, now: number): boolean {
    return (this.confirmed.get(email) ?? 0) > now;
  }
}
