import { useEffect, useState } from 'react';
import { strings } from '../../../config/strings';
import { formateEmail, looksLikeAddress } from '../../../core/helpers/emailAddress';
import { goBack, navigate, navigateBack, resetAndNavigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { showAlert } from '../../../platform/alert';
import { Button } from '../../../widgets/Button';
import { Loader } from '../../../widgets/Loader';
import { Space } from '../../../widgets/layout';
import { TextField } from '../../../widgets/TextField';
import { showVideo } from '../../children/addChildActions';
import { nextStep } from '../firstStep';
import { onLanguageChange } from '../languageActions';
import { onEmailChange } from '../login';
import { signInWithOrganization } from '../organizationSignIn';
import { verifyDomain } from '../organizations';
import { useEmail } from '../useEmail';
import { clearAccountState } from '../userActions';
import type { DomainInfo } from '../userRecords';
import { EmailField } from '../widgets/EmailField';
import { SignInPage } from '../widgets/SignInPage';

/** The first step of every sign-in and sign-up: the next one depends on the address. */
export function EmailScreen() {
  const dispatch = useAppDispatch();
  const { fromWelcomeScreen, action, ...heading } = useRouteParams<'EmailScreen'>();
  const signingIn = useAppSelector((state) => state.login.loading);
  const signingUp = useAppSelector((state) => state.user.addingUser);
  const loggingOut = useAppSelector((state) => state.logout.loggingOut);
  const { email, check, field } = useEmail('', () => dispatch(onEmailChange()));
  const [checking, setChecking] = useState(false);
  /** Set once the organisation wants to know the person's names. */
  const [domain, setDomain] = useState<DomainInfo>();
  const names = useForm<'firstname' | 'lastname'>('emailScreen');

  useEffect(() => {
    dispatch((_, getState) => {
      const { user, language } = getState();
      if (user.user.id !== undefined) return;
      dispatch(clearAccountState());
      dispatch(onLanguageChange(language.language));
    });
  }, [dispatch]);

  const whileChecking = async <T,>(work: Promise<T>): Promise<T> => {
    setChecking(true);
    try {
      return await work;
    } finally {
      setChecking(false);
    }
  };

  const signInThere = (address: string, organization: DomainInfo) => {
    const person = { first_name: names.value('firstname').trim(), last_name: names.value('lastname').trim() };
    return whileChecking(dispatch(signInWithOrganization(address, organization, person, action)));
  };

  const submit = async () => {
    const typed = check();
    if (typed === undefined) return;
    const address = formateEmail(typed);
    if (domain) return signInThere(address, domain);

    const next = nextStep(await whileChecking(dispatch(verifyDomain(address))));
    switch (next.to) {
      case 'sign-up':
        navigate('AccountCreation', {
          ...heading,
          action: action || 'ADD_USER',
          email: typed,
          loginType: next.loginType,
        });
        break;
      case 'login':
        navigate('Login', { loginType: 'login', email: typed });
        break;
      case 'organization':
        await signInThere(address, next.domain);
        break;
      case 'names':
        setDomain(next.domain);
        break;
      case 'message':
        showAlert('', next.text);
        break;
      default:
        showAlert('', strings('Please_register_with_your_organisation_email'));
    }
  };

  const close = () => {
    dispatch(showVideo(true));
    if (goBack()) navigateBack('Welcome');
    else resetAndNavigate('Welcome'); // below it this page would take back what comes next
  };

  const complete = looksLikeAddress(email) && (!domain || names.value('firstname') !== '');
  return (
    <SignInPage heading={strings(fromWelcomeScreen ? 'login_to_app' : 'join_app')} onClose={close}>
      <EmailField {...field} />
      {domain && (
        <>
          <TextField
            placeholder={strings('firstname')}
            fieldName="firstname"
            {...names.bind('firstname', names.value('firstname') === '' ? strings('invalid_firstname') : undefined)}
            onEnd={() => names.touch('firstname')}
          />
          <TextField placeholder={strings('lastname')} fieldName="lastname" {...names.bind('lastname')} />
        </>
      )}
      <Space height={24} />
      <Button label={strings('next')} disabled={!complete} onPress={submit} />
      <Loader loading={checking || signingIn || signingUp || loggingOut} />
    </SignInPage>
  );
}
