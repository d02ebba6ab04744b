import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { Button, Container, DefaultText, Loader, PopUpCard, TopCloseIcon } from '../../../widgets';
import { AccountGround } from '../../../widgets/AccountGround';
import { FormScroll } from '../../../widgets/FormScroll';
import { updatePassword } from '../password';
import { type PasswordField, passwordChangeError } from '../passwordRules';
import { clearPasswordValues } from '../userActions';
import { LabelledField } from './LabelledField';

const FIELDS: { name: PasswordField; label: 'old_password' | 'new_password' | 'confirm_password' }[] = [
  { name: 'oldPassword', label: 'old_password' },
  { name: 'newPassword', label: 'new_password' },
  { name: 'confirmPassword', label: 'confirm_password' },
];

/** @param back closes the window that this fills */
export function ChangePassword({ back }: { back: () => void }) {
  const dispatch = useAppDispatch();
  const changed = useAppSelector((state) => state.user.updatePasswordSuccess);
  const saving = useAppSelector((state) => state.user.updatingPassword);
  const form = useForm<PasswordField>('change_password');

  useEffect(() => {
    dispatch(clearPasswordValues());
    dispatch(reportPage('wl_page_resetPassword'));
  }, [dispatch]);

  useEffect(() => {
    if (!changed) return;
    dispatch(clearPasswordValues());
    back();
  }, [changed, dispatch, back]);

  const values = {
    oldPassword: form.value('oldPassword'),
    newPassword: form.value('newPassword'),
    confirmPassword: form.value('confirmPassword'),
  };
  const errors = FIELDS.map(({ name }) => passwordChangeError(name, values));

  const submit = () => {
    form.touch('oldPassword', 'newPassword', 'confirmPassword');
    if (errors.every((error) => error === undefined)) dispatch(updatePassword(values));
  };

  return (
    <AccountGround>
      <Container scrolls>
        <TopCloseIcon onBackPress={back} />
        <FormScroll contentStyle={styles.content}>
          <DefaultText title={strings('change_password')} role="heading" aria-level={1} style={styles.title} />
          <PopUpCard style={styles.card}>
            {FIELDS.map(({ name, label }, at) => {
              const error = errors[at];
              return (
                <LabelledField
                  key={name}
                  label={strings(label)}
                  secureTextEntry
                  {...form.bind(name, error && strings(error))}
                />
              );
            })}
            <Button label={strings('change_password').toUpperCase()} onPress={submit} style={styles.button} />
          </PopUpCard>
        </FormScroll>
        <Loader loading={saving} />
      </Container>
    </AccountGround>
  );
}

const styles = StyleSheet.create({
  title: {
    color: COLORS.whiteText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.buttonSize,
    textAlign: 'center',
  },
  content: { paddingHorizontal: 16, paddingBottom: 16, alignItems: 'center', gap: 16 },
  card: { width: '100%', maxWidth: 520, borderRadius: 12, padding: 20 },
  button: { marginTop: 8 },
});
