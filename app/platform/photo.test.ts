import { photoLeftBehind, pickPhoto } from './photo';
import { newestPickedFile } from './pickedFiles';

jest.mock('expo-image-picker');
jest.mock('./pickedFiles');
jest.mock('expo-image-manipulator', () => {
  const picture = { width: 300, height: 200, saveAsync: async () => ({ base64: 'AA', width: 720, height: 720 }) };
  const work = { crop: () => work, resize: () => work, renderAsync: async () => picture };
  return { ImageManipulator: { manipulate: () => work }, SaveFormat: {} };
});

const PHOTO = { uri: 'data:image/jpeg;base64,AA', width: 720, height: 720, mime: 'image/jpeg' };
const taken = { canceled: false, assets: [{ uri: 'file:///taken.jpg', width: 300, height: 200 }] };
const refused = Object.assign(new Error('User rejected permissions'), { code: 'ERR_USER_REJECTED_PERMISSIONS' });
const picker: Record<string, jest.Mock> = jest.requireMock('expo-image-picker');

it.each([
  ['takes a photo', true, true, async () => taken, PHOTO],
  ['is left without one', true, true, async () => ({ canceled: true, assets: null }), 'none'],
  ['is refused by the parent just now', true, false, undefined, 'none'],
  ['has been refused for good', false, false, undefined, 'barred'],
  ['may not use the storage of an old phone', true, true, () => Promise.reject(refused), 'barred'],
  ['fails', true, true, () => Promise.reject(new Error('no camera')), 'failed'],
])('the camera %s', async (_, canAskAgain, granted, launch, outcome) => {
  picker.getCameraPermissionsAsync!.mockResolvedValue({ canAskAgain });
  picker.requestCameraPermissionsAsync!.mockResolvedValue({ granted });
  if (launch) picker.launchCameraAsync!.mockImplementation(launch);
  expect(await pickPhoto('camera')).toEqual(outcome);
});

it('finds the photo that was taken while the system had ended the app', async () => {
  picker.getPendingResultAsync!.mockResolvedValue(null);
  (newestPickedFile as jest.Mock).mockImplementation((since) => (since < 5 ? 'file:///taken.jpg' : undefined));
  expect(await photoLeftBehind(1)).toEqual(PHOTO);
  expect(await photoLeftBehind(9)).toBeUndefined();
});
