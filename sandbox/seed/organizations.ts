/** Organisations whose members sign in their own way. An address belongs to one by its domain. */
export interface Organization {
  id: number;
  domain: string;
  name: string;
  /** "code": a mailed code proves the address; "provider": the identity provider does; "refused": nobody signs in. */
  signIn: 'code' | 'provider' | 'refused';
  providerId: string;
}

const organizations: Organization[] = [
  { id: 1, domain: 'code-org.test', name: 'Code Organization', signIn: 'code', providerId: '' },
  { id: 2, domain: 'sso-org.test', name: 'Provider Organization', signIn: 'provider', providerId: 'org_wiggle2' },
  { id: 3, domain: 'blocked-org.test', name: 'Blocked Organization', signIn: 'refused', providerId: '' },
];

export const organizationOf = (email: string): Organization | undefined =>
  organizations.find(({ domain }) => email.endsWith(`@${domain}`));
