import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../../config/constants';
import { strings } from '../../../../config/strings';
import { useAppDispatch } from '../../../../core/store/hooks';
import { Container, DefaultText } from '../../../../widgets';
import { BackButton } from '../../../../widgets/BackButton';
import { Carousel } from '../../../../widgets/Carousel';
import { LongList } from '../../../../widgets/lists/LongList';
import { Spinner } from '../../../../widgets/Spinner';
import { TryAgain } from '../../../../widgets/TryAgain';
import { clearDeepLinkData } from '../../../children/kidsActions';
import { idsIn } from '../../catalogueEntries';
import { UpcomingClassCard } from '../../widgets/UpcomingClassCard';
import { groupKey } from '../classGroups';
import { useClassActions } from '../useClassActions';
import { useClassGroups } from '../useClassGroups';

interface EntryClassesProps<E> {
  title: string;
  /** Those to choose from. */
  entries: E[];
  /** The chosen one, which may not be among them. */
  shown: E | undefined;
  idOf: (entry: E) => number;
  onSelect: (entry: E) => void;
  cardSize: { width: number; height: number };
  renderCard: (entry: E, onPress: () => void) => ReactElement;
}

/** The classes of one entry of the catalogue, under a row of its neighbours. */
export function EntryClasses<E extends { classes_ids: string }>(props: EntryClassesProps<E>) {
  const { title, shown, ...row } = props;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const actions = useClassActions();
  const { classes, tryAgain } = useClassGroups(idsIn(shown?.classes_ids));
  const goBack = () => {
    dispatch(clearDeepLinkData());
    navigation.goBack();
  };
  return (
    <Container scrolls style={styles.page}>
      <View style={styles.bar}>
        <BackButton onPress={goBack} />
      </View>
      <LongList
        data={classes ?? []}
        keyExtractor={groupKey}
        renderItem={({ item }) => <UpcomingClassCard classObj={item} {...actions} />}
        ListHeaderComponent={
          <View style={styles.header}>
            <DefaultText role="heading" aria-level={1} title={title} style={styles.title} />
            {row.entries.length > 0 && <EntryRow {...row} label={title} shown={shown} />}
            <DefaultText role="heading" aria-level={2} title={strings('upcoming_classes')} style={styles.heading} />
          </View>
        }
        ListEmptyComponent={classes ? tryAgain && <TryAgain onPress={tryAgain} /> : <Spinner />}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

/** The row begins at its first card; after so long it moves to the chosen one. */
const PAUSE = 1000;

type EntryRowProps<E> = Omit<EntryClassesProps<E>, 'title'> & { label: string };

function EntryRow<E>({ entries, shown, idOf, onSelect, cardSize, renderCard, label }: EntryRowProps<E>) {
  const [hasMoved, setMoved] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setMoved(true), PAUSE);
    return () => clearTimeout(timer);
  }, []);
  const chosen = shown ? entries.findIndex((entry) => idOf(entry) === idOf(shown)) : -1;
  const select = (at: number) => {
    const entry = entries[at];
    setMoved(true);
    if (entry && at !== chosen) onSelect(entry);
  };
  return (
    <Carousel
      label={label}
      data={entries}
      index={hasMoved ? Math.max(chosen, 0) : 0}
      onSettle={select}
      height={cardSize.height}
      itemWidth={cardSize.width}
      inactiveScale={0.93}
      style={styles.row}
      renderItem={(entry, at) => renderCard(entry, () => select(at))}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.background },
  bar: { paddingHorizontal: 14, paddingVertical: 8 },
  list: { gap: 12, paddingHorizontal: 14, paddingBottom: 30 },
  header: { paddingTop: 8, paddingBottom: 12, gap: 14 },
  title: { color: COLORS.titleText, fontSize: FONTSIZE.headerTitle, fontFamily: FONTS.SFUITextBold },
  heading: { color: COLORS.titleText, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  row: { marginHorizontal: -14 },
});
