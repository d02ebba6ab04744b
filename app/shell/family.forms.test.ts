import {
  ASIDE,
  answerOtherwise,
  CORRECTED,
  enter,
  expectEverywhere,
  newPhone,
  OTHER_FORMS,
  type Row,
} from '../../test/family';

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
