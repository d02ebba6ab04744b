import { openApp, sandboxForTests } from '../../../test/openApp';

const sandbox = sandboxForTests();

it('lets push messages reach a device whose user has signed in before it was registered', async () => {
  const { dispatch, connect } = openApp(sandbox);
  const { getToken } = require('../../data/publicToken') as typeof import('../../data/publicToken');
  const { deviceRegister } = require('../../data/deviceRegister') as typeof import('../../data/deviceRegister');
  const { askForSession } = require('./signInRequest') as typeof import('./signInRequest');
  connect();
  await dispatch(getToken());
  const reply = await dispatch(askForSession({ email: 'parent@example.test', password: 'test1234' }));
  if (!reply.ok) throw new Error(reply.why);
  dispatch({ type: 'LOGIN_SUCCESS', payload: reply.data });
  await dispatch(deviceRegister('push'));
  expect(await sandbox.control('push', { user_id: 1, opened: 'launch', data: {} })).toEqual({ reached: 1 });
});
