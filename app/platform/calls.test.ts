import { AppState, DeviceEventEmitter } from 'react-native';
import { onCallEnd } from './calls.android';

const NORMAL = 0;
const RINGING = 1;
const TALKING = 2;

it('tells of the end of a call once the app is in front again', () => {
  let comeBack: () => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    comeBack = listener as () => void;
    return { remove: () => undefined } as never;
  });
  const isOver = jest.fn();
  onCallEnd(isOver);
  const sound = (mode: number) => DeviceEventEmitter.emit('audioMode', mode);

  AppState.currentState = 'active';
  sound(RINGING);
  expect(isOver).not.toHaveBeenCalled();
  sound(NORMAL); // nobody took it
  expect(isOver).toHaveBeenCalledTimes(1);

  sound(RINGING);
  AppState.currentState = 'background';
  sound(TALKING);
  sound(NORMAL);
  expect(isOver).toHaveBeenCalledTimes(1);
  AppState.currentState = 'active';
  comeBack();
  comeBack();
  expect(isOver).toHaveBeenCalledTimes(2);
});
