import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { useToday } from '../../../core/clock';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { setFullCatalogClicked } from '../../../core/store/sessionFlags';
import type { AppThunk, RootState } from '../../../core/store/types';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { hasOutgrownProgram, isPrematureBaby, isUnborn } from '../../children/ages';
import { addChildFlow, updateFullCatalog } from '../../children/kidsActions';
import type { KidRecord } from '../../children/records';
import { areKidsKnown, selectedKid } from '../../children/selectors';
import { generateKidsCategory } from '../generateActivityCategory';
import { ActivityBanner } from './ActivityBanner';

type Half = 'child' | 'all';

/** The selected half of the switch. The whole catalogue can also be opened and closed elsewhere. */
function selectedHalf(state: RootState): Half {
  const kid = selectedKid(state);
  const hasOwnLists = kid && !isPrematureBaby(kid).isPremature && !isUnborn(kid) && !hasOutgrownProgram(kid);
  return hasOwnLists && !state.kids.isFullCatalog ? 'child' : 'all';
}

const navigateToAllCategory = (): AppThunk => (dispatch) => {
  dispatch(updateFullCatalog(true));
  dispatch(generateKidsCategory());
  setFullCatalogClicked(true);
  dispatch(reportPage('wl_page_activities_categories'));
};

const navigateToKid = (): AppThunk => (dispatch, getState) => {
  if (!isPrematureBaby(selectedKid(getState())).isPremature) {
    dispatch(updateFullCatalog(false));
    dispatch(generateKidsCategory());
  }
  setFullCatalogClicked(false);
  dispatch(reportPage('wl_page_kids_activities_categories'));
};

const addChild = (): AppThunk => (dispatch) => {
  dispatch(addChildFlow(true));
  navigate('FamilyShareAddChild', { action: 'AddChild' });
};

/** Chooses between the activities for the child's age and the whole catalogue. */
export function CustomTopTabFilter() {
  const kid = useAppSelector(selectedKid);
  useToday(); // ages decide
  const [showBanner, setShowBanner] = useState(true);
  return (
    <View style={styles.filter}>
      {showBanner && hasOutgrownProgram(kid) && <ActivityBanner onClose={() => setShowBanner(false)} />}
      <Switch kid={kid} />
    </View>
  );
}

function Switch({ kid }: { kid: KidRecord | undefined }) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectedHalf);
  const areKnown = useAppSelector(areKidsKnown);

  const half = (which: Half) => ({
    'aria-pressed': selected === which,
    onPress: () => dispatch(which === 'all' ? navigateToAllCategory() : navigateToKid()),
    style: [styles.half, selected === which && styles.selected],
  });
  const label = (which: Half) => [styles.label, selected === which && styles.selectedLabel];
  return (
    <View style={styles.switch}>
      {!kid && areKnown && (
        <Touchable style={[styles.half, styles.add]} onPress={() => dispatch(addChild())}>
          <Icon name="plus-circle-outline" size={20} color={COLORS.grossMotorTint} />
          <DefaultText fontScaling={false} title={strings('add_child')} style={styles.label} />
        </Touchable>
      )}
      {kid?.dob ? (
        <Touchable
          {...half('child')}
          disabled={hasOutgrownProgram(kid)}
          style={[half('child').style, isPrematureBaby(kid).isPremature && styles.faded]}
        >
          <DefaultText fontScaling={false} title={strings('for_your_child')} style={label('child')} />
        </Touchable>
      ) : null}
      <Touchable {...half('all')}>
        <DefaultText fontScaling={false} title={strings('full_catalog')} style={label('all')} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { backgroundColor: COLORS.whiteText },
  switch: {
    flexDirection: 'row',
    marginVertical: 8,
    marginHorizontal: isTablet ? 150 : 30,
    borderRadius: 23,
    overflow: 'hidden',
    backgroundColor: COLORS.tabMenuInactive,
  },
  half: { flex: 1, alignItems: 'center', backgroundColor: COLORS.tabMenuInactive },
  add: { flexDirection: 'row', gap: 6, justifyContent: 'center' },
  selected: { backgroundColor: COLORS.primary },
  faded: { opacity: 0.5 },
  label: { color: COLORS.subHeaderBlur, fontSize: FONTSIZE.categoryText },
  selectedLabel: { color: COLORS.whiteText },
});
