import { useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import { areLayersAtRest, onLayersChange } from '../../core/layers';
import { provideLayersAtRest } from '../../platform/layersAtRest';

const afterNextChange = () =>
  new Promise<void>((resolve) => {
    const stop = onLayersChange(() => {
      stop();
      resolve();
    });
  });

/** Makes sheets of the system wait for the layers, also for one that was told to open or close a moment ago. */
export function useLayersAtRest() {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const waiting = useRef<(() => void)[]>([]).current;
  useLayoutEffect(() => {
    for (const resolve of waiting.splice(0)) resolve();
  });
  useEffect(() => {
    // React draws what was changed in one go in one go: once this is drawn, so is what the caller changed before.
    const drawn = () =>
      new Promise<void>((resolve) => {
        waiting.push(resolve);
        redraw();
      });
    provideLayersAtRest(async () => {
      await drawn();
      while (!areLayersAtRest()) await afterNextChange();
    });
    return () => provideLayersAtRest(async () => undefined);
  }, [waiting]);
}
