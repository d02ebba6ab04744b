jest.mock('../app/platform/keyValue');
jest.mock('../app/platform/tokenVault');
