import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { getUserType } from '../../accounts/account';
import { OWNER } from '../../children/rights';
import type { UserType } from '../access';

const primary = require('../../../../src/assets/images/v4/primary_caregiver.png');
const other = require('../../../../src/assets/images/v4/other_caregiver.png');

interface UserSelectTypeProps {
  chosen: UserType;
  onChangeCoParent: (type: UserType) => void;
}

/** The kinds of user that the server offers, worded by it. */
export function UserSelectType({ chosen, onChangeCoParent }: UserSelectTypeProps) {
  const dispatch = useAppDispatch();
  const userTypes = useAppSelector((state) => state.user.userType);
  const language = useAppSelector((state) => state.language.language);
  const areMissing = Object.keys(userTypes).length === 0;
  useEffect(() => {
    if (areMissing) dispatch(getUserType(language)); // the home feed has asked in vain
  }, [dispatch, areMissing, language]);
  const offered = Object.entries(userTypes).filter((entry): entry is [string, UserType] => entry[1] !== OWNER);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      aria-label={strings('select_type_of_user')}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {offered.map(([title, type]) => (
        <Touchable
          key={type}
          role="radio"
          label={title}
          aria-checked={type === chosen}
          onPress={() => onChangeCoParent(type)}
          style={[styles.card, type !== chosen && styles.dimmed]}
        >
          <Image source={type === 3 ? other : primary} style={styles.picture} resizeMode="contain" />
          <DefaultText title={title} numberOfLines={2} style={styles.title} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: 4 },
  card: {
    width: 150,
    alignItems: 'center',
    justifyContent: 'flex-start', // the pictures stay level beside a longer title
    gap: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: `0 1px 5px ${COLORS.shadowColor}`,
  },
  dimmed: { opacity: 0.4 },
  picture: { width: 84, height: 84 },
  title: {
    fontSize: FONTSIZE.subTitleSize,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.titleText,
    textAlign: 'center',
  },
});
