import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { hideLaunchImage } from '../../../platform/launchImage';
import { Button, Container, DefaultText, Loader, PopUpCard, TopCloseIcon } from '../../../widgets';
import { AccountGround } from '../../../widgets/AccountGround';
import { FormScroll } from '../../../widgets/FormScroll';
import { Icon } from '../../../widgets/icons/Icon';
import { openLogin } from '../logout';
import { resetPassword } from '../password';
import { newPasswordError } from '../passwordRules';
import { LabelledField } from '../widgets/LabelledField';

/** Sets a new password with a mailed link, which has opened the app here. */
export function ResetPassword() {
  const dispatch = useAppDispatch();
  const { email, token } = useRouteParams<'ResetPassword'>();
  const loading = useAppSelector((state) => state.resetPassword.loading);
  const form = useForm<'password'>('reset_password');
  const password = form.value('password');
  const error = newPasswordError(password);

  useEffect(() => {
    hideLaunchImage();
  }, []);

  const submit = () => {
    form.touch('password');
    if (!error) dispatch(resetPassword(token, email, password));
  };

  return (
    <AccountGround>
      <Container scrolls>
        <TopCloseIcon onBackPress={() => dispatch(openLogin())} />
        <FormScroll contentStyle={styles.content}>
          <DefaultText title={strings('261')} role="heading" aria-level={1} style={styles.title} />
          <PopUpCard style={styles.card}>
            <View style={styles.keyhole}>
              <Icon name="lock-outline" size={40} color={COLORS.hamburgerBlue} />
            </View>
            <LabelledField
              label={strings('e-mail')}
              editable={false}
              input={{ value: email, onChange: () => undefined }}
              meta={{}}
            />
            <LabelledField
              label={strings('password')}
              secureTextEntry
              {...form.bind('password', error && strings(error))}
            />
            <Button label={strings('261').toUpperCase()} onPress={submit} style={styles.button} />
          </PopUpCard>
        </FormScroll>
        <Loader loading={loading} />
      </Container>
    </AccountGround>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, alignItems: 'center' },
  title: { color: COLORS.whiteText, fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.buttonSize },
  card: { width: '100%', maxWidth: 520, marginTop: 24, borderRadius: 12, padding: 20 },
  keyhole: {
    alignSelf: 'center',
    padding: 20,
    marginBottom: 16,
    borderRadius: 40,
    backgroundColor: COLORS.primary_100,
  },
  button: { marginTop: 8 },
});
