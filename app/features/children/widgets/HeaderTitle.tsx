import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { useToday } from '../../../core/clock';
import { navigate, notePlace } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/types';
import { isTablet, useWindowSize } from '../../../platform/device';
import { DefaultText, Line } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { useAnchor } from '../../../widgets/layers/anchor';
import { Popover } from '../../../widgets/Popover';
import { Touchable } from '../../../widgets/Touchable';
import { ageText, youngestFirst } from '../ages';
import { nameOrBaby } from '../childWords';
import { addChildFlow, kidSelected } from '../kidsActions';
import type { KidRecord } from '../records';
import { hasRoomForKid } from '../room';
import { areKidsKnown, selectedKid } from '../selectors';
import { ChildRow } from './ChildCard';
import { KidsAwaited } from './KidsAwaited';

const afterPaint = (step: () => void) => requestAnimationFrame(() => setTimeout(step));

function titleWithoutKid(state: RootState): string {
  const { awaited } = state.kids;
  if (areKidsKnown(state)) return strings('no_child');
  return awaited ? nameOrBaby(awaited) : strings('loading');
}

/** The selected child's name and age as the header's title. A tap opens the way to the other children. */
export function HeaderTitle() {
  const dispatch = useAppDispatch();
  useToday(); // the child grows older while the app is open
  const title = useRef<View>(null);
  const { width } = useWindowSize();
  const { frame, open, close } = useAnchor(title);
  // The list of children is fresh while the selected record may still be an older one.
  const selected = useAppSelector((state) => state.kids._wl_kids[selectedKid(state)?.id ?? 0]);
  const withoutKid = useAppSelector(titleWithoutKid);
  const [chosen, setChosen] = useState<KidRecord>();
  const kid = chosen ?? selected;

  /** The new name is shown at once. The screens behind take longer, so they follow after it. */
  const choose = (next: KidRecord) => {
    const isStillHere = notePlace();
    close();
    setChosen(next);
    afterPaint(() => {
      dispatch(kidSelected(next));
      setChosen(undefined);
      if (isStillHere()) navigate('My Feed');
    });
  };

  const showPopover = () => {
    open();
    dispatch(reportPage('wl_page_kids_list'));
  };

  return (
    <View ref={title} collapsable={false} style={styles.place}>
      <Touchable onPress={showPopover} aria-haspopup="dialog" aria-expanded={frame !== undefined} style={styles.title}>
        <View style={styles.nameRow}>
          <DefaultText
            title={kid ? nameOrBaby(kid) : withoutKid}
            numberOfLines={1}
            fontScaling={false}
            style={styles.name}
          />
          <Icon name="chevron-down" size={20} color="white" />
        </View>
        {kid && <DefaultText title={ageText(kid)} fontScaling={false} style={styles.age} />}
      </Touchable>
      <Popover
        anchor={frame}
        label={strings('choose_child')}
        onClose={close}
        style={{ width: width - (isTablet ? 140 : 60) }}
      >
        <ChildList onChoose={choose} onDone={close} />
      </Popover>
    </View>
  );
}

/** The children, youngest first, and below them the way to add one while there is room. */
function ChildList({ onChoose, onDone }: { onChoose: (kid: KidRecord) => void; onDone: () => void }) {
  const dispatch = useAppDispatch();
  const kids = useAppSelector((state) => state.kids.kids);
  const selected = useAppSelector(selectedKid);
  const hasRoom = useAppSelector(hasRoomForKid);
  const areKnown = useAppSelector(areKidsKnown);

  const edit = () => {
    onDone();
    navigate('FamilyShare', { action: 'edit_child' });
  };
  const add = () => {
    dispatch(addChildFlow(true));
    onDone();
    navigate('FamilyShareAddChild', { action: 'AddChild' });
  };

  return (
    <>
      {kids.length > 0 && (
        <View role="radiogroup" style={styles.list}>
          {youngestFirst(kids).map((kid) => (
            <ChildRow
              key={kid.id}
              kid={kid}
              selected={kid.id === selected?.id}
              onClick={() => onChoose(kid)}
              _editChild={edit}
            />
          ))}
        </View>
      )}
      {!areKnown && <KidsAwaited />}
      {areKnown && hasRoom && (
        <>
          <Line />
          <Touchable onPress={add} style={styles.add}>
            <Icon name="plus-circle" size={22} color={COLORS.grossMotorTint} />
            <DefaultText title={strings('add_baby')} style={styles.addText} />
          </Touchable>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  place: { maxWidth: '100%' }, // a long name ends before the buttons beside it
  title: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  nameRow: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  name: {
    flexShrink: 1,
    color: 'white',
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: isTablet ? FONTSIZE.fontSize19 : FONTSIZE.headerTitle,
  },
  age: { color: 'white', fontSize: isTablet ? FONTSIZE.fontSize12 : FONTSIZE.headerSubTitle },
  list: { padding: 10, gap: 4 },
  add: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 52 },
  addText: { fontSize: FONTSIZE.titleSizeHeading, color: COLORS.slateGray },
});
