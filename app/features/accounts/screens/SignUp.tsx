import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigateBack } from '../../../core/navigation/service';
import { useBackStep } from '../../../core/navigation/useBackStep';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Button, DefaultText, Loader } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { TextField } from '../../../widgets/TextField';
import { saveRegistrationValue } from '../../sharing/remindersActions';
import { signUpWithOrganization } from '../organizationSignIn';
import { isLongEnough } from '../passwordRules';
import { addUser, CODE_MAILED, type SignUpRecord } from '../signUp';
import { useAccountForm } from '../useAccountForm';
import { useEmail } from '../useEmail';
import { AccountPage } from '../widgets/AccountPage';
import { EmailField } from '../widgets/EmailField';
import { LanguageTabs } from '../widgets/LanguageTabs';
import { NameFields } from '../widgets/NameFields';
import { ProviderDeclined } from '../widgets/ProviderDeclined';
import { TermsLinks } from '../widgets/TermsLinks';
import { VerifyCode } from '../widgets/VerifyCode';

export interface SignUpParams {
  /** Settled on the step before. */
  email: string;
  /** "okta_login": the organisation's identity provider confirms the person, and no password is needed. */
  loginType: 'sign_up' | 'okta_login';
  action: string;
  title?: string;
  subtitle?: string;
  isSubtitle?: boolean;
}

export function SignUp({ email: given, loginType, action, title }: SignUpParams) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const lang = useAppSelector((state) => state.user.language);
  const addingUser = useAppSelector((state) => state.user.addingUser);
  const { email, check, field } = useEmail(given);
  const [confirming, setConfirming] = useState(false);
  const [declined, setDeclined] = useState(false);
  /** The new account whose address is still to be proven by a mailed code. */
  const [unverified, setUnverified] = useState<SignUpRecord>();
  const { names, password, showErrors, ...form } = useAccountForm();
  const atProvider = loginType === 'okta_login';

  const signUpAtProvider = async (address: string) => {
    setConfirming(true);
    const isDeclined = await dispatch(signUpWithOrganization(address, { ...names, lang }, action));
    setConfirming(false);
    setDeclined(isDeclined);
  };

  const signUp = async (address: string) => {
    dispatch(report('wl_create_account', { language: lang }));
    dispatch(saveRegistrationValue(true));
    const record: SignUpRecord = {
      ...names,
      email: address.trim(),
      password: password.trim(),
      lang,
      auth0_verified: 0,
    };
    const reply = await dispatch(addUser(record, action));
    if (reply?.ok && reply.data.code === CODE_MAILED) setUnverified(record);
  };

  const submit = () => {
    showErrors();
    const address = check();
    if (address === undefined || names.first_name === '') return;
    if (atProvider) signUpAtProvider(address);
    else if (isLongEnough(password)) signUp(address);
  };

  const toForm = () => setUnverified(undefined);
  useBackStep(unverified && toForm);

  const complete = email !== '' && form.firstNameTyped && (atProvider || password !== '');
  return (
    <AccountPage title={title || strings('create_account')} onBack={unverified ? toForm : navigation.goBack} greeting>
      {unverified ? (
        <VerifyCode account={unverified} action={action} />
      ) : (
        <>
          <EmailField {...field} />
          {!atProvider && (
            <TextField
              placeholder={strings('password')}
              fieldName="password"
              secureTextEntry
              autoComplete="new-password"
              {...form.passwordField}
            />
          )}
          <NameFields {...form} />
          <LanguageTabs />
          <Advantages />
          <Button
            label={atProvider ? strings('save').toUpperCase() : strings('lets_get_started')}
            disabled={!complete}
            onPress={submit}
          />
          <TermsLinks />
        </>
      )}
      <Loader loading={addingUser || confirming} />
      <ProviderDeclined
        visible={declined}
        onClose={() => {
          setDeclined(false);
          navigateBack('EmailScreen', { action });
        }}
      />
    </AccountPage>
  );
}

const Advantages = () => (
  <View style={styles.advantages}>
    <DefaultText title={strings('by_creating_an_account_you_can')} style={styles.text} />
    {(['sync_your_baby’s_data_across_your_devices', 'restore_your_data_if_you_change_your_device'] as const).map(
      (key) => (
        <View key={key} style={styles.advantage}>
          <Icon name="check" size={18} color={COLORS.grossMotorTint} />
          <DefaultText title={strings(key)} style={styles.text} />
        </View>
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  advantages: { gap: 6, marginBottom: 16 },
  advantage: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1, fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
});
