import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { PageScroll } from '../../../widgets/layout';
import { linkTo } from '../../../widgets/linkTo';
import { IconButton } from '../../../widgets/Touchable';
import { Text } from '../../../widgets/texts';
import type { OpenedClass } from '../../classCatalogue/records';
import { SuggestThankFeedback, useThanks } from '../../classCatalogue/widgets/SuggestThankFeedback';
import { InformationNote } from './InformationNote';
import { StartDateCards, type StartDateCardsProps } from './StartDateCards';
import { SuggestClassCard } from './SuggestClassCard';
import { SuggestClassSchedulePopup } from './SuggestClassSchedulePopup';

interface SelectDateModalProps extends Omit<StartDateCardsProps, 'cardStyle' | 'selectedClass'> {
  isShowSelectDateModal: boolean;
  onClose: () => void;
  selectedClass: OpenedClass;
}

/** The dates of a class one below the other, with the way to suggest others. */
export function SelectDateModal({ isShowSelectDateModal, onClose, ...cards }: SelectDateModalProps) {
  const [isSuggesting, setSuggesting] = useState(false);
  const thanks = useThanks();
  const lessons = cards.classSessions.length;
  const suggest = () => setSuggesting(true);
  return (
    <BottomSheet
      visible={isShowSelectDateModal}
      label={strings('select_date')}
      onClose={onClose}
      dim={0.6}
      header={
        <View style={styles.top}>
          <DefaultText role="heading" aria-level={1} title={strings('select_date')} style={styles.title} />
          <IconButton name="close" size={24} label={strings('close')} onPress={onClose} />
        </View>
      }
    >
      <PageScroll tabIndex={0} contentContainerStyle={styles.content}>
        {lessons > 0 && (
          <Text style={styles.text}>
            {strings('choose_your')}
            <Text style={styles.bold}>{` ${counted(lessons, 'lesson_class')} `}</Text>
            {strings('among_dates')}
            <Text {...linkTo(suggest)} style={styles.link}>
              {strings('here')}
            </Text>
          </Text>
        )}
        <InformationNote text={strings('recording_info')} />
        <StartDateCards {...cards} />
        <SuggestClassCard suggestOtherTimes={suggest} />
      </PageScroll>
      <SuggestClassSchedulePopup
        visible={isSuggesting}
        selectedClass={cards.selectedClass}
        onClose={() => setSuggesting(false)}
        showFeedBackSuccessfulPopup={thanks.show}
      />
      <SuggestThankFeedback {...thanks} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 6 },
  title: { flex: 1, color: COLORS.class_text_color, fontSize: FONTSIZE.fontSize20, fontFamily: FONTS.SFUITextBold },
  content: { paddingHorizontal: 16, paddingBottom: 30, gap: 14 },
  text: {
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.titleSize,
    lineHeight: FONTSIZE.titleSize * 1.4,
    fontFamily: FONTS.SFUITextRegular,
  },
  bold: { fontFamily: FONTS.SFUITextBold },
  link: { color: COLORS.hamburgerBlue, textDecorationLine: 'underline' },
});
