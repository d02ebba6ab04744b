import { milestone, TODAY } from '../../test/entries';
import {
  ASIDE,
  answerOtherwise,
  CORRECTED,
  endSessions,
  enter,
  expectEverywhere,
  newPhone,
  OTHER_FORMS,
  type Row,
} from '../../test/family';
import { until } from '../../test/openApp';

it.each([...ASIDE, ...CORRECTED])(
  '%s: %s, told in other forms',
  async (...[what, , [first, last], holds, more]: Row) => {
    await answerOtherwise(OTHER_FORMS);
    const phone = await newPhone(more?.before);
    await enter(phone, first);
    await phone.refresh();
    await enter(phone, more?.later ?? last);
    await expectEverywhere([phone], what, holds);
  },
);

it('a session that has ended loses nothing, whatever the server says of it', async () => {
  await answerOtherwise(OTHER_FORMS);
  const phone = await newPhone();
  await endSessions(1);
  await enter(phone, milestone(126, TODAY));
  await phone.refresh();
  await until(() => !phone.getState().login.payload);
  await phone.signIn('parent');
  await expectEverywhere([phone], 'milestone', TODAY);
});
