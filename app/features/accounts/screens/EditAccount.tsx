import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { isIOS } from '../../../platform/device';
import { Button, DefaultText, Loader } from '../../../widgets';
import { FullPage } from '../../../widgets/layers/FullPage';
import { Touchable } from '../../../widgets/Touchable';
import { editUser } from '../editUser';
import { useAccountForm } from '../useAccountForm';
import { AccountPage } from '../widgets/AccountPage';
import { ChangePassword } from '../widgets/ChangePassword';
import { EmailField } from '../widgets/EmailField';
import { LanguageTabs } from '../widgets/LanguageTabs';
import { NameFields } from '../widgets/NameFields';

/** Changes the names and the language, and leads to a new password and to the end of the account. */
export function EditAccount() {
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => state.user.user.email ?? '');
  const lang = useAppSelector((state) => state.user.language);
  const saving = useAppSelector((state) => state.user.editingUser);
  const [changingPassword, setChangingPassword] = useState(false);
  const { names, newNames, showErrors, ...form } = useAccountForm();

  const save = () => {
    showErrors();
    if (names.first_name !== '') dispatch(editUser({ names: newNames, lang }));
  };

  const askToDelete = () => {
    dispatch(report('wl_account_delete_click', { language: lang }));
    showAlert('', strings('delete_confirm'), [
      { text: strings('237'), style: 'cancel' },
      { text: strings('delete_yes'), style: 'destructive', onPress: () => navigate('DeleteAccountFeedback') },
    ]);
  };

  return (
    <AccountPage title={strings('edit_account_and_language')} onBack={() => navigate('HomeStack')}>
      <EmailField value={email} editable={false} />
      <NameFields {...form} />
      <LanguageTabs />
      <Button label={strings('save').toUpperCase()} disabled={email === '' || !form.firstNameTyped} onPress={save} />
      <Button
        label={strings('change_password').toUpperCase()}
        onPress={() => setChangingPassword(true)}
        style={styles.password}
      />
      {isIOS && (
        <Touchable role="link" onPress={askToDelete} style={styles.remove}>
          <DefaultText title={strings('delete_account')} style={styles.removeText} />
        </Touchable>
      )}
      <FullPage
        visible={changingPassword}
        label={strings('change_password')}
        onClose={() => setChangingPassword(false)}
      >
        <ChangePassword back={() => setChangingPassword(false)} />
      </FullPage>
      <Loader loading={saving} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  password: { marginTop: 12, backgroundColor: COLORS.hamburgerBlue },
  remove: { alignSelf: 'flex-end', marginTop: 8 },
  removeText: { fontSize: FONTSIZE.titleSize, color: COLORS.gray_text_color, textDecorationLine: 'underline' },
});
