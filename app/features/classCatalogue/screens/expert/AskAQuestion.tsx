import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../../config/constants';
import { strings } from '../../../../config/strings';
import { useAppDispatch } from '../../../../core/store/hooks';
import { DefaultText } from '../../../../widgets';
import { Icon } from '../../../../widgets/icons/Icon';
import { Touchable } from '../../../../widgets/Touchable';
import { useSingleTap } from '../../../../widgets/useSingleTap';
import type { EnrolmentRecord } from '../../../attendedClasses/records';
import { AskAQuestionPopup } from '../../widgets/AskAQuestionPopup';
import { openExpertChat } from './expert';

/** Leads to the chat of a class that the user has taken with the instructor; others learn how to get there. */
export function AskAQuestion({ enrolment }: { enrolment: EnrolmentRecord | undefined }) {
  const dispatch = useAppDispatch();
  const [isExplaining, setExplaining] = useState(false);
  const ask = useSingleTap(() => {
    if (enrolment) dispatch(openExpertChat(enrolment));
    else setExplaining(true);
  });
  return (
    <>
      <Touchable onPress={ask} style={[styles.button, !enrolment && styles.faint]}>
        <Icon name="pencil-outline" size={20} color="white" />
        <DefaultText title={strings('ask_question')} fontScaling={false} style={styles.text} />
      </Touchable>
      <AskAQuestionPopup visible={isExplaining} onClose={() => setExplaining(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: COLORS.hamburgerBlue,
  },
  faint: { opacity: 0.5 },
  text: { color: 'white', fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold },
});
