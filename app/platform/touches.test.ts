import { noteTouch, whenUntouched } from './touches';

it('lets what opens by itself wait for a tap in line, and until the screen has been left alone', async () => {
  jest.useFakeTimers();
  const open = jest.fn();
  whenUntouched().then(open);
  setTimeout(noteTouch, 50); // made before, heard of now
  await jest.advanceTimersByTimeAsync(1000);
  setTimeout(noteTouch);
  await jest.advanceTimersByTimeAsync(1400);
  expect(open).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(300);
  expect(open).toHaveBeenCalled();
});
