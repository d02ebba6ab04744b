it.each([
  ['ios', 'wiggleloom-7.png'],
  ['android', 'wiggleloom-7'], // there the library adds the ending
])('gives a picture a name by which an %s phone knows it', async (system, filename) => {
  const open = jest.fn(async (_: object) => ({ success: true, message: '' }));
  jest.resetModules();
  jest.doMock('./expoGo', () => ({ isExpoGo: false }));
  jest.doMock('./device', () => ({ isIOS: system === 'ios' }));
  jest.doMock('react-native-share', () => ({ __esModule: true, default: { open } }));
  const { openShareSheet } = require('./share') as typeof import('./share');
  await openShareSheet({ url: 'data:image/png;base64,AA==', fileName: 'wiggleloom-7' });
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ filename }));
});
