import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { commonProperties, eventsMixpanel, sendToAll } from '../../../core/analytics/events';
import { goBack, navigateBack, resetAndNavigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { AlertText } from '../../../widgets/AlertText';
import { Button } from '../../../widgets/Button';
import { Loader } from '../../../widgets/Loader';
import { TextField } from '../../../widgets/TextField';
import { Touchable } from '../../../widgets/Touchable';
import { DefaultText } from '../../../widgets/texts';
import { showVideo } from '../../children/addChildActions';
import { clearLoginState, onEmailChange, onPasswordChange, PASSWORD_MISMATCH, resetLoginForm } from '../login';
import { isLongEnough } from '../passwordRules';
import { login } from '../signIn';
import { useEmail } from '../useEmail';
import { EmailField } from '../widgets/EmailField';
import { SignInPage } from '../widgets/SignInPage';

/** The sign-in with a password. For another address it starts again, even if it is open. */
export function Login() {
  const { email } = useRouteParams<'Login'>();
  return <LoginForm key={email} given={email} />;
}

function LoginForm({ given }: { given: string | undefined }) {
  const dispatch = useAppDispatch();
  const loading = useAppSelector((state) => state.login.loading || state.logout.loggingOut);
  const wrongPassword = useAppSelector((state) => state.login.errorCode === PASSWORD_MISMATCH);
  const { email, change, check, field } = useEmail(given, () => dispatch(onEmailChange()));
  const form = useForm<'password'>('login');
  const password = form.value('password');

  useEffect(() => {
    dispatch((_, getState) => {
      const properties = { ...commonProperties(getState()), user_id: '' };
      eventsMixpanel('wl_page_intro_login', properties);
      sendToAll('wl_proxy_login', properties);
      // A logout that is still running ends the session itself; until then a restart must find it.
      if (!getState().logout.loggingOut) dispatch(clearLoginState());
    });
  }, [dispatch]);

  const signIn = (withPassword: string) => {
    if (withPassword !== '') form.touch('password');
    const address = check();
    if (address !== undefined && (withPassword === '' || isLongEnough(withPassword)))
      dispatch(login({ email: address, password: withPassword, parent: 'LOGIN' }));
  };

  const startAgain = () => {
    dispatch(resetLoginForm());
    if (!given) change('');
  };

  const close = () => {
    dispatch(showVideo(true));
    if (goBack()) navigateBack('EmailScreen');
    else resetAndNavigate('EmailScreen');
  };

  const { input, meta } = form.bind('password', isLongEnough(password) ? undefined : strings('password_validation'));
  const changePassword = (text: string) => {
    input.onChange(text);
    dispatch(onPasswordChange());
  };

  return (
    <SignInPage
      subtitle={strings('Login_title')}
      heading={strings('login')}
      onHeadingPress={startAgain}
      onClose={close}
    >
      <EmailField {...field} />
      <TextField
        placeholder={strings('password')}
        fieldName="passwordLogin"
        secureTextEntry
        autoComplete="current-password"
        input={{ ...input, onChange: changePassword }}
        meta={password === '' ? {} : meta}
      />
      {wrongPassword && <AlertText title={strings('incorrect_password')} style={styles.error} />}
      <Touchable role="link" onPress={() => signIn('')} style={styles.forgotten}>
        <DefaultText title={strings('forgot_password')} style={styles.link} />
      </Touchable>
      <Button
        label={strings('login').toUpperCase()}
        disabled={email === '' || password === ''}
        onPress={() => signIn(password)}
      />
      <Loader loading={loading} />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  error: { color: COLORS.colorRed, fontSize: FONTSIZE.subTitleSize, marginTop: 6 },
  forgotten: { alignSelf: 'flex-end', marginVertical: 4 },
  link: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSize },
});
