import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { Button, Card, DefaultText } from '../../../widgets';
import { Text } from '../../../widgets/texts';
import { nameOrBaby } from '../../children/childWords';
import type { KidRecord } from '../../children/records';

const girl = require('../../../../src/assets/images/v4/family_share_girl.png');
const boy = require('../../../../src/assets/images/v4/family_share_boy.png');

/** Invites the parent to share a child's profile with the family. */
export function FamilyShareCard({ kid }: { kid: KidRecord }) {
  const [before, after] = strings('share_baby_profile_desc', { babyName: '\n' }).split('\n');
  return (
    <Card style={styles.card}>
      <DefaultText title={strings('share_baby_profile')} role="heading" aria-level={2} style={styles.heading} />
      <Image source={kid.gender === 'female' ? girl : boy} style={styles.picture} resizeMode="contain" />
      <Text style={styles.text}>
        {before}
        <Text style={styles.name}>{nameOrBaby(kid)}</Text>
        {after}
      </Text>
      <Button
        label={strings('add_family_member')}
        onPress={() => navigate('FamilyShare', { screen: 'FamilyShare', params: { screen: 'Share Child' } })}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 14 },
  heading: { color: COLORS.share_card_lable, fontSize: FONTSIZE.subTitleSize, alignSelf: 'flex-start' },
  picture: { width: '100%', height: 150 },
  text: {
    fontSize: FONTSIZE.titleSizeHeading,
    fontFamily: FONTS.fontDefault,
    color: COLORS.slateGray,
    textAlign: 'center',
  },
  name: { color: COLORS.primary, fontFamily: FONTS.SFUITextSemiBold },
});
