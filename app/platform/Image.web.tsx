import { type ComponentProps, type Ref, useCallback, useEffect, useRef, useState } from 'react';
import { Image as ToolkitImage } from 'react-native';

type ImageProps = Omit<ComponentProps<typeof ToolkitImage>, 'ref'> & { ref?: Ref<unknown> };

/** The address of one of the app's own pictures. Phones have these on the device; a browser has to fetch each. */
function ownFile({ source }: ImageProps): string | undefined {
  const uri = source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  return uri?.startsWith('/assets/') ? uri : undefined;
}

const fetched = new Set<string>();
const reached = new WeakMap<Element, () => void>();
const NEAR = '300px';

const watcher = new IntersectionObserver(
  (entries) => {
    for (const { target, isIntersecting } of entries) if (isIntersecting) reached.get(target)?.();
  },
  { rootMargin: NEAR, scrollMargin: NEAR } as IntersectionObserverInit,
);

/** Fetches the app's own pictures only when the place where they stand comes near. */
function Image({ ref, ...props }: ImageProps) {
  const file = ownFile(props);
  const [near, setNear] = useState<string>();
  const isAwaited = file !== undefined && file !== near && !fetched.has(file);

  const place = useRef<Element>(null);
  const attach = useCallback(
    (element: unknown) => {
      place.current = element as Element | null;
      if (typeof ref === 'function') ref(element);
      else if (ref) ref.current = element;
    },
    [ref],
  );

  useEffect(() => {
    const awaited = isAwaited ? place.current : null;
    if (!awaited) return;
    reached.set(awaited, () => {
      fetched.add(file as string);
      setNear(file);
    });
    watcher.observe(awaited);
    return () => watcher.unobserve(awaited);
  }, [isAwaited, file]);

  if (!isAwaited) return <ToolkitImage {...props} ref={attach as never} />;
  const { width, height } = props.source as { width?: number; height?: number };
  return <ToolkitImage {...props} source={undefined} style={[{ width, height }, props.style]} ref={attach as never} />;
}

const { getSize, prefetch } = ToolkitImage;

export default Object.assign(Image, { getSize, prefetch });
