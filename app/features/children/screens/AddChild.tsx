import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report, reportPage } from '../../../core/analytics/report';
import { navigate, resetAndNavigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import { showAlert } from '../../../platform/alert';
import { Button, Card, Container, DefaultText, Loader, TopCloseIcon } from '../../../widgets';
import { AccountGround } from '../../../widgets/AccountGround';
import { FormScroll } from '../../../widgets/FormScroll';
import { addChild, changeImage, clearImageSource, clearState, isSameKid, showVideo } from '../addChildActions';
import { clearWaitingKid, closeTries, readTries, readWaitingKid, storeWaitingKid } from '../addChildKeys';
import { valuesOf } from '../childForm';
import { fieldsOf } from '../kidRequest';
import { addChildFlow, childAdded } from '../kidsActions';
import { dropListedForm, useReturningForm } from '../leftForm';
import type { KidRecord } from '../records';
import { type ChildForm, useChildForm } from '../useChildForm';
import { ChildFields } from '../widgets/ChildFields';
import { PhotoChoice } from '../widgets/PhotoChoice';

/** Asks about a new child. Signed out, what is entered waits on this device until the account exists. */
export function AddChild() {
  const dispatch = useAppDispatch();
  const { welcomeScreen, ageSelected, email } = useRouteParams<'AddChild' | 'Profile'>();
  const signedIn = useAppSelector((state) => sessionOf(state) !== undefined);
  const photo = useAppSelector((state) => state.addChild.imageSource);
  const withPhoto = useAppSelector((state) => state.user.remoteConfigValues.kidphoto_visible) || signedIn;
  const form = useChildForm({ record: ageSelected === 'prenatal' ? EXPECTED : BORN });
  useOpening(form);
  useReturningForm(form, true);
  useLeavingOnceAdded();

  const send = async () => {
    try {
      await storeWaitingKid({ ...form.kid, photo: photo || undefined });
    } catch {
      showAlert('', strings('not_on_device'));
      return;
    }
    if (signedIn) {
      dispatch(addChild());
      return;
    }
    dispatch(report(withPhoto ? 'wl_create_child' : 'wl_create_child_nopic'));
    navigate('EmailScreen', {
      action: 'ADD_CHILD',
      title: strings('tell_us_about_you'),
      subtitle: strings('step2'),
      isSubtitle: true,
      email,
    });
  };

  const Page = signedIn ? SignedInPage : SignedOutPage;
  return (
    <Page>
      {withPhoto && <PhotoChoice />}
      <ChildFields form={form} asksIfBorn={!welcomeScreen} />
      <Button
        label={strings(signedIn ? 'save_child' : 'next')}
        disabled={!isComplete(form)}
        onPress={() => form.submit(send)}
        style={styles.button}
      />
    </Page>
  );
}

const BORN = valuesOf();
const EXPECTED = { ...BORN, prenatal: 'yes' };

function isComplete({ kid, early }: ChildForm): boolean {
  if (kid.relationship === 0) return false;
  return kid.prenatal || (kid.name !== '' && kid.dob !== '' && (!early || kid.duedate !== ''));
}

/** Starts with a child that was entered before and is not there yet: signed out, or when it could not be saved. */
function useOpening(form: ChildForm) {
  const dispatch = useAppDispatch();

  const takeWaitingKid = async (listed: KidRecord[]) => {
    const [kid, tries] = await Promise.all([readWaitingKid(), readTries()]);
    if (listed.length > 0) await closeTries(listed.map(({ id }) => id));
    if (!kid) return;
    // expected twins are entered alike: one that was there before it was first sent is another
    const mayBe = ({ id }: KidRecord) => (tries ? !tries.before.includes(id) : kid.dob !== '');
    if (listed.some((one) => mayBe(one) && isSameKid(one, fieldsOf(kid)))) {
      await clearWaitingKid();
      return;
    }
    form.fields.change(valuesOf(fieldsOf(kid)));
    if (kid.photo) dispatch(changeImage(kid.photo));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    dispatch(clearState());
    dispatch(clearImageSource()); // of a form that was closed without saving
    dispatch(reportPage('wl_page_add'));
    dispatch(dropListedForm());
    dispatch((_, getState) => {
      const { login, kids, addChild } = getState();
      if (!login.payload || addChild.leftForm?.isNew) return;
      takeWaitingKid(kids.kids);
    });
  }, []);
}

/** The new child is there and selected. */
function useLeavingOnceAdded() {
  const dispatch = useAppDispatch();
  const isAdded = useAppSelector((state) => state.kids.isChildAdded);
  useEffect(() => {
    if (!isAdded) return;
    dispatch(clearImageSource());
    dispatch(addChildFlow(false));
    dispatch(childAdded(false));
    resetAndNavigate('DrawerStack');
  }, [isAdded, dispatch]);
}

function SignedInPage({ children }: { children: ReactNode }) {
  const saving = useAppSelector((state) => state.addChild.loading);
  return (
    <Container scrolls style={styles.white}>
      <FormScroll contentStyle={styles.content}>{children}</FormScroll>
      <Loader loading={saving} />
    </Container>
  );
}

function SignedOutPage({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = () => {
    dispatch(showVideo(true));
    navigation.goBack();
  };
  return (
    <AccountGround>
      <Container scrolls>
        <TopCloseIcon onBackPress={close} />
        <FormScroll contentStyle={styles.content}>
          <DefaultText title={strings('add_child_header_text')} role="heading" aria-level={1} style={styles.heading} />
          <Card style={styles.card}>{children}</Card>
        </FormScroll>
      </Container>
    </AccountGround>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: 'white' },
  content: { width: '100%', maxWidth: 560, alignSelf: 'center', padding: 20, paddingBottom: 40, gap: 18 },
  heading: {
    color: COLORS.whiteText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.fontSize20,
    textAlign: 'center',
  },
  card: { borderRadius: 12, padding: 20, gap: 18 },
  button: { marginTop: 8 },
});
