/*
 * Runs returnToForm at a start of the app against a small hand-made state, and checks both whether
 * the form's pages are opened and what remains of the form that was left.
 */
import { showPages } from '../../core/navigation/service';
import type { RootState } from '../../core/store/types';
import { addChildReducer } from './addChild';
import { type LeftForm, returnToForm } from './leftForm';

jest.mock('../../core/navigation/service', () => ({ showPages: jest.fn() }));

const pages = [{ name: 'DrawerStack' }, { name: 'FamilyShare' }];
const left: LeftForm = {
  at: Date.now(),
  userId: 1,
  kidId: 2,
  pages,
  isNew: false,
  isAddKidFlow: false,
  entered: { firstname: 'Mara' },
  photo: '',
};

// The last column is the pages kept afterwards: an empty list means that the entries stay but
// nothing opens by itself, undefined that the whole form is forgotten.
it.each([
  ['leads back to the form over which the app was ended', '', left, true, pages],
  ['lets a message go first that has opened the app, and keeps the form', 'redirect_article_id', left, false, []],
  ['keeps what a link has led away from', '', { ...left, pages: [] }, false, []],
  ['keeps it where it is opened for who comes back the next day', '', { ...left, at: 1 }, false, []],
  ['forgets the form of another user', '', { ...left, userId: 7 }, false, undefined],
])('%s', (_, pageNameNaviagte, leftForm, isShown, kept) => {
  jest.mocked(showPages).mockClear();
  let addChild = { ...addChildReducer(undefined, { type: '' } as never), leftForm };
  const state = () =>
    ({
      addChild,
      login: { payload: { userId: 1, token: '' } },
      kids: { kid: { id: 2 }, pageNameNaviagte },
    }) as unknown as RootState;
  returnToForm()(
    ((action: never) => {
      // Actions go through the real reducer, and state() reads this variable anew, so the last
      // check sees what was really stored.
      addChild = addChildReducer(addChild, action) as typeof addChild;
    }) as never,
    state,
    undefined as never,
  );
  expect(jest.mocked(showPages).mock.calls).toEqual(isShown ? [[pages]] : []);
  expect(addChild.leftForm?.pages).toEqual(kept);
});
