import { strings } from '../../config/strings';
import type { KidRecord } from './records';

type Kid = Pick<KidRecord, 'name' | 'gender'> | undefined;

/** Spanish texts call the child by its gender. */
export const genderWord = (kid: Kid) => ({ gender: kid?.gender === 'female' ? 'niña' : 'niño' });

export const nameOrBaby = (kid: Pick<KidRecord, 'name'> | undefined): string => kid?.name || strings('baby');
