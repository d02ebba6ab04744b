import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';
import { useClearEnd } from './layout';
import { useScrollTo } from './lists/useScrollTo';

interface FormScrollProps extends Omit<ScrollViewProps, 'children' | 'contentContainerStyle'> {
  children: ReactNode;
  contentStyle?: ScrollViewProps['contentContainerStyle'];
}

/** So much stays visible below the field: the button of the form, also with a link above it. */
const BELOW = 130;
const ABOVE = 12;

type Inner = { getInnerViewRef(): View };

/** A form that scrolls: the field being typed in stays in view, and a button can be tapped while the keyboard is open. */
export function FormScroll({ children, contentStyle, ...rest }: FormScrollProps) {
  const field = useRef<View>(null);
  const place = useRef({ offset: 0, height: 0 }).current;
  const { goTo, scroller } = useScrollTo('y', {
    onScroll({ nativeEvent }) {
      place.offset = nativeEvent.contentOffset.y;
    },
    onLayout({ nativeEvent }) {
      place.height = nativeEvent.layout.height; // smaller while the keyboard is open
      reveal();
    },
  });

  const reveal = () => {
    const content = (scroller.ref.current as unknown as Inner | null)?.getInnerViewRef();
    if (!content) return;
    field.current?.measureLayout?.(content, (_left, top, _width, height) => {
      const lowest = top - ABOVE; // further up, the field itself would scroll out of view
      const needed = top + height + BELOW - place.height;
      const y = Math.min(Math.max(place.offset, needed), lowest);
      if (y !== place.offset) goTo(y, true);
    });
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...rest}
      {...scroller}
      contentContainerStyle={useClearEnd(contentStyle)}
      onFocus={({ target }) => {
        field.current = target as unknown as View;
        reveal();
      }}
      onBlur={() => {
        field.current = null;
      }}
    >
      {children}
    </ScrollView>
  );
}
