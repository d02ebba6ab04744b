import { strings } from '../../config/strings';
import { signedIn } from '../../core/store/session';
import { Http, type Reply } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import type { Photo } from '../../platform/photo';
import { fieldsIn, type KidFields, kidForm } from './kidRequest';
import { inKid, ofKid } from './kidsSource';

/** With a photo on a slow connection a minute is not much. */
export const UPLOAD_TIMEOUT = 60_000;

interface ProfileChange {
  kidId: number;
  /** What this parent has changed; the rest is as the server has it. */
  set: Partial<KidFields>;
  photo?: Photo;
  /** The date of the photo that it replaces. */
  replaces?: string;
}

/** Saves what a parent has changed of a child's profile. */
export const saveProfile = queuedRequest({
  name: 'editKid',
  key: () => keyOf.profile(),
  ...inKid(({ kidId }: ProfileChange) => kidId, {
    applyTo: (kid, { set }) => ({ ...kid, ...set }),
    fieldsOf: (kid) => ({ ...fieldsIn(kid) }),
  }),
  awaited: true,
  isNew: ({ photo }) => photo !== undefined,
  findCreated: (kids, { kidId, photo, replaces }): Partial<KidFields> | undefined => {
    const kid = kids.find(({ id }) => id === kidId);
    const hasPhoto = !photo || (kid?.image_exists_bool && kid.image_mdate !== replaces);
    return kid && hasPhoto ? fieldsIn(kid) : undefined;
  },
  sendWhole: (kids, { kidId, photo }) =>
    ofKid(kids, kidId, (kid) => async (_, getState) => {
      const { userId, token } = signedIn(getState());
      const form = kidForm({ kid_id: kidId, user_id: userId }, fieldsIn(kid), photo, 'EditChild');
      const reply = await Http.post('kids', form, { token, timeout: UPLOAD_TIMEOUT });
      return reply.ok ? { ...reply, data: fieldsIn(kid) } : reply;
    }),
  settle: (reply: Reply<Partial<KidFields>>) => () => reply,
  lost: () => strings('not_saved_entry'),
});
