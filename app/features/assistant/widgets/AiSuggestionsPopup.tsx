import { useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Button, Card, Checkbox, DefaultText, Line } from '../../../widgets';
import { linkTo } from '../../../widgets/linkTo';
import { Text } from '../../../widgets/texts';

const zuvi = require('../../../../src/assets/images/v4/zuvi_big.png');

interface AiSuggestionsPopupProps {
  /** The user asked for it, so nothing offers to hide it for good. */
  info: boolean;
  onPress: (address: string) => void;
  /** Takes whether it is not to be shown again. */
  _onClose: (hide: boolean) => void;
}

/** What to know about Zuvi's answers. */
export function AiSuggestionsPopup({ info, onPress, _onClose }: AiSuggestionsPopupProps) {
  const [hide, setHide] = useState(false);
  const address = strings('ai_suggestion_mail');
  return (
    <Card style={styles.card}>
      <DefaultText title={strings('ai_guidelines')} role="heading" aria-level={1} style={styles.title} />
      <Line />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={zuvi} style={styles.zuvi} />
        <Text style={styles.text}>
          {strings('ai_suggestion_body')}
          <Text {...linkTo(() => onPress(address))} style={styles.link}>
            {address}
          </Text>
        </Text>
      </ScrollView>
      {!info && <Checkbox label={strings('dont_show_this_again')} checked={hide} onPress={() => setHide(!hide)} />}
      <Button label={strings('gotIt')} onPress={() => _onClose(hide)} style={styles.button} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 360, maxWidth: '100%', maxHeight: '100%', padding: 20, gap: 12 },
  title: {
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  content: { alignItems: 'center', gap: 16, paddingVertical: 8 },
  zuvi: { width: 120, height: 120 },
  text: {
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.45,
    color: COLORS.defaultText,
    textAlign: 'center',
  },
  link: { color: COLORS.hamburgerBlue, textDecorationLine: 'underline' },
  button: { borderRadius: 24 },
});
