import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report, reportPage } from '../../../core/analytics/report';
import { navigate, resetAndNavigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import { Button, Card, Container, DefaultText, Loader, TopCloseIcon } from '../../../widgets';
import { FormScroll } from '../../../widgets/FormScroll';
import { AccountGround } from '../../accounts/widgets/AccountGround';
import {
  addChild,
  changeImage,
  clearImageSource,
  clearState,
  onChangeBabyBornPrematurely,
  onChangeChildRelationship,
  showVideo,
  updateGenderIndex,
} from '../addChildActions';
import { readWaitingKid, storeWaitingKid } from '../addChildKeys';
import { writtenDay } from '../childForm';
import type { KidProfile } from '../kidRequest';
import { addChildFlow, childAdded } from '../kidsActions';
import { useReturningForm } from '../leftForm';
import { type ChildForm, useChildForm } from '../useChildForm';
import { ChildFields } from '../widgets/ChildFields';
import { PhotoChoice } from '../widgets/PhotoChoice';

/** Asks about a new child. Signed out, what is entered waits on this device until the account exists. */
export function AddChild() {
  const dispatch = useAppDispatch();
  const { welcomeScreen, ageSelected, email } = useRouteParams<'AddChild' | 'Profile'>();
  const signedIn = useAppSelector((state) => sessionOf(state) !== undefined);
  const withPhoto = useAppSelector((state) => state.user.remoteConfigValues.kidphoto_visible) || signedIn;
  const [prenatal, setPrenatal] = useState(ageSelected === 'prenatal');
  const form = useChildForm({ prenatal });
  useOpening(form, setPrenatal);
  useReturningForm(true, prenatal, setPrenatal);
  useLeavingOnceAdded();

  const send = async (kid: KidProfile) => {
    await storeWaitingKid(kid);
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
      <ChildFields form={form} prenatal={prenatal} onPrenatal={welcomeScreen ? undefined : setPrenatal} />
      <Button
        label={strings(signedIn ? 'save_child' : 'next')}
        disabled={!isComplete(form)}
        onPress={() => form.submit(send)}
        style={styles.button}
      />
    </Page>
  );
}

function isComplete({ kid, early }: ChildForm): boolean {
  if (kid.relationship === 0) return false;
  return kid.prenatal || (kid.name !== '' && kid.dob !== '' && (!early || kid.duedate !== ''));
}

/** Starts empty; for a family without a child, with the one that was entered before the sign-up. */
function useOpening(form: ChildForm, setPrenatal: (prenatal: boolean) => void) {
  const dispatch = useAppDispatch();

  const takeWaitingKid = async (language: 'en' | 'es') => {
    const kid = await readWaitingKid();
    if (!kid) return;
    const duedate = writtenDay(kid.duedate, language);
    setPrenatal(kid.prenatal);
    form.fields.change({
      firstname: kid.name,
      dateOfBirth: writtenDay(kid.dob, language),
      ...(kid.prenatal ? { expectedDueDate: duedate } : { originalDueDate: duedate }),
    });
    dispatch(updateGenderIndex(kid.genderIndex));
    dispatch(onChangeChildRelationship(kid.relationship));
    dispatch(onChangeBabyBornPrematurely(!kid.prenatal && duedate !== ''));
    if (kid.photo) dispatch(changeImage(kid.photo));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    dispatch(clearState());
    dispatch(reportPage('wl_page_add'));
    dispatch((_, getState) => {
      const state = getState();
      if (sessionOf(state) && state.kids.kids.length === 0 && !state.addChild.leftForm)
        takeWaitingKid(state.language.language);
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
          <DefaultText title={strings('add_child_header_text')} role="heading" style={styles.heading} />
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
