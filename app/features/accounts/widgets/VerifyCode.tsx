import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { Button, DefaultText, Loader } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { Text, TextInput } from '../../../widgets/texts';
import { resendCode } from '../organizations';
import { type SignUpRecord, signInWithCode } from '../signUp';

interface VerifyCodeProps {
  account: SignUpRecord;
  /** The flow that the account is made for. */
  action?: string;
}

/** Asks for the code that was mailed to a new member of an organisation. */
export function VerifyCode({ account, action }: VerifyCodeProps) {
  const dispatch = useAppDispatch();
  const company_id = useAppSelector((state) => state.user.domainInfo?.company_id);
  const [code, setCode] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [resending, setResending] = useState(false);
  const { email } = account;

  const resend = async () => {
    setResending(true);
    const reply = await dispatch(resendCode({ email, company_id }));
    setResending(false);
    const sent = reply.ok && reply.status === 200;
    showAlert('', sent ? strings('resend_code_success_msg', { email }) : strings('failed'));
  };

  return (
    <>
      <Text style={styles.text}>
        {`${strings('we_sent_a_verification_code_to')} `}
        <Text style={styles.address}>{`${email}, `}</Text>
        {strings('please_check_it_and_enter_below')}
      </Text>
      <TextInput
        value={code}
        onChangeText={setCode}
        placeholder={strings('verification_code')}
        placeholderTextColor={COLORS.InputColor}
        aria-label={strings('verification_code')}
        autoComplete="one-time-code"
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.code, code === '' && styles.hint, isFocused && styles.focused]}
      />
      <Button
        label={strings('verify')}
        disabled={code === ''}
        onPress={() => dispatch(signInWithCode(account, code, action))}
        style={styles.verify}
      />
      <Touchable role="link" onPress={resend} style={styles.resend}>
        <DefaultText title={strings('resend')} style={styles.link} />
      </Touchable>
      <Loader loading={resending} />
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.titleSize,
    lineHeight: FONTSIZE.titleSize * 1.5,
    color: COLORS.slateGray,
    textAlign: 'center',
  },
  address: { color: COLORS.hamburgerBlue },
  focused: { borderColor: COLORS.primary },
  code: {
    minHeight: 52,
    marginVertical: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.InputColor,
    backgroundColor: COLORS.whiteText,
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.fontSize20,
    letterSpacing: 4,
    textAlign: 'center',
    color: COLORS.inputTextColor,
  },
  hint: { letterSpacing: 0, fontSize: FONTSIZE.titleSizeHeading },
  verify: { borderRadius: 24 },
  resend: { alignSelf: 'center' },
  link: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSize },
});
