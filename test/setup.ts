jest.mock('../app/platform/expoGo', () => ({ isExpoGo: true, notInExpoGo: () => undefined }));
jest.mock('../app/platform/keyValue');
jest.mock('../app/platform/tokenVault');
jest.mock('../app/platform/sqlite');
jest.mock('../app/platform/pictureFiles');
jest.mock('../app/features/program/thumbnailFiles');
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
