import { useDeferredValue, useRef } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { isTablet } from '../../../platform/device';
import { Carousel } from '../../../widgets/Carousel';
import type { LongListHandle } from '../../../widgets/lists/LongList';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../../program/exercises';
import { CategoryCard } from '../../program/widgets/CategoryCard';
import { useActivityViews } from '../useActivityViews';
import { ActivityList } from './ActivityList';
import { listStyles } from './listStyles';

export interface BrowserCard {
  id: number;
  name: string;
  picture: ImageSourcePropType;
}

interface CatalogueBrowserProps {
  /** What assistive technology calls the row of cards. */
  label: string;
  cards: readonly BrowserCard[];
  selectedId: number | undefined;
  onSelect: (id: number) => void;
  inactiveOpacity: number;
  /** When the cards were made: the lists then begin at the top again. */
  madeAt: number;
  activities: readonly ExerciseRecord[];
  /** Most lines of an activity's title. */
  numberOfLines?: number;
  /** The activities can be marked for the selected child. */
  isShowActions: boolean;
}

/** A row of picture cards, and below it the activities of the card that is chosen. */
export function CatalogueBrowser(props: CatalogueBrowserProps) {
  const { madeAt, label, cards, selectedId, onSelect, inactiveOpacity, activities, numberOfLines, isShowActions } =
    props;
  const list = useRef<LongListHandle>(null);
  const views = useActivityViews(isShowActions);
  const isListDue = useDeferredValue(true, false); // the cards are there before the list is drawn
  const hasKid = useFrontSelector((state) => selectedKid(state) !== undefined);
  const index = Math.max(
    0,
    cards.findIndex(({ id }) => id === selectedId),
  );

  const select = (at: number) => {
    const card = cards[at];
    if (card) onSelect(card.id);
    list.current?.scrollToTop(false);
  };
  return (
    <View style={listStyles.screen}>
      <Carousel
        loop
        animated={false}
        label={label}
        data={cards}
        index={index}
        onSettle={select}
        height={120}
        itemWidth={isTablet ? 185 : 152}
        inactiveOpacity={inactiveOpacity}
        renderItem={({ id, name, picture }, at) => (
          <View style={styles.card}>
            <CategoryCard imgUrl={picture} label={name} selected={id === selectedId} onPress={() => select(at)} />
          </View>
        )}
      />
      {isListDue && (
        <ActivityList
          key={`${madeAt} ${selectedId}`}
          ref={list}
          activities={activities}
          numberOfLines={numberOfLines}
          open={views.open}
          preview={views.preview}
          title={hasKid ? cards[index]?.name : undefined}
          subtitle={strings('activities_sub')}
        />
      )}
      {views.element}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
