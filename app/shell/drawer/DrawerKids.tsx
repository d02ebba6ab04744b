import { FlatList, StyleSheet } from 'react-native';
import { COLORS } from '../../config/colours';
import { navigate } from '../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { nameOrBaby } from '../../features/children/childWords';
import { getKid } from '../../features/children/kidsActions';
import type { KidRecord } from '../../features/children/records';
import { selectedKid } from '../../features/children/selectors';
import { KidAvatar } from '../../features/children/widgets/KidAvatar';
import { generateKidsCategory } from '../../features/program/generateActivityCategory';
import { Touchable } from '../../widgets/Touchable';

const COLUMNS = 5;

/** The children as pictures, the selected one framed; a press switches to another. */
export function DrawerKids({ onChosen }: { onChosen: () => void }) {
  const dispatch = useAppDispatch();
  const kids = useAppSelector((state) => state.kids.kids);
  const selected = useAppSelector((state) => selectedKid(state)?.id);
  if (kids.length === 0) return null;

  const choose = (kid: KidRecord) => {
    onChosen();
    dispatch(getKid(kid));
    dispatch(generateKidsCategory());
    navigate('My Feed');
  };

  return (
    <FlatList
      style={styles.list}
      data={kids}
      numColumns={COLUMNS}
      extraData={selected}
      scrollEnabled={false}
      keyExtractor={(kid) => String(kid.id)}
      renderItem={({ item }) => (
        <Touchable
          label={nameOrBaby(item)}
          aria-pressed={item.id === selected}
          style={[styles.frame, item.id === selected && styles.selected]}
          onPress={() => choose(item)}
        >
          <KidAvatar kid={item} size={40} />
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginHorizontal: 16, marginVertical: 8 },
  frame: {
    width: 50,
    height: 50,
    margin: 3,
    borderWidth: 4,
    borderRadius: 25,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: COLORS.greenColor },
});
