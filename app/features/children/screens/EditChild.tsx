import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { resetAndNavigate } from '../../../core/navigation/service';
import { clearForm } from '../../../core/store/form';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { sessionOf, signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { showLost } from '../../../data/failureAlerts';
import { showAlert } from '../../../platform/alert';
import { isTablet } from '../../../platform/device';
import { Button, Container, DefaultText, Loader } from '../../../widgets';
import { FormScroll } from '../../../widgets/FormScroll';
import { endConversation } from '../../assistant/conversation';
import { generateKidsCategory } from '../../program/generateActivityCategory';
import { addInvitation } from '../../sharing/invitationsActions';
import { invitationsOf, parentAddressOf } from '../../sharing/selectors';
import { clearImageSource, clearState, deleteKid, editChild } from '../addChildActions';
import { isPrematureBaby } from '../ages';
import { CHILD_FORM, valuesOf } from '../childForm';
import { updateFullCatalog } from '../kidsActions';
import { useReturningForm } from '../leftForm';
import type { KidRecord } from '../records';
import { rightsOf } from '../rights';
import { selectedKid } from '../selectors';
import { useChildForm } from '../useChildForm';
import { ChildFields } from '../widgets/ChildFields';
import { useKidPhoto } from '../widgets/KidAvatar';
import { PhotoChoice } from '../widgets/PhotoChoice';

/** The selected child's profile. Owner and primary caregiver can change it; everybody can take the child away. */
export function EditChild() {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectedKid);
  const token = useAppSelector((state) => sessionOf(state)?.token);
  const professional = useAppSelector((state) => Boolean(state.user.user.pro));
  const invitations = useAppSelector((state) => invitationsOf(state, kid?.id));
  const parentAddress = useAppSelector((state) => parentAddressOf(state, kid?.id));
  const { editingChild, deletingChild } = useAppSelector((state) => state.addChild);
  const photo = useKidPhoto(kid, token);

  const form = useChildForm({ professional, record: { ...valuesOf(kid), parents_email: parentAddress } });
  const { forgetAttempt } = form;

  useEffect(() => {
    dispatch(clearState());
    dispatch(clearImageSource()); // of a form that was closed without saving
  }, [dispatch]);
  useReturningForm(form, false);
  useFocusEffect(
    useCallback(() => {
      dispatch(reportPage('wl_page_kids_edit'));
      forgetAttempt();
    }, [dispatch, forgetAttempt]),
  );
  useNothingForAnother(kid);
  useLeavingWhenDone();

  const editable = !kid || mayChange(kid);
  const save = () =>
    form.submit(() => {
      dispatch(editChild(form.fields.entered));
      if (professional && kid) dispatch(inviteParent(kid, form.parentsEmail));
    });
  const askToDelete = () =>
    showAlert('', strings('delete_baby'), [
      { text: strings('delete_cancel') },
      { text: strings('delete_yes'), onPress: () => kid && dispatch(deleteKid(kid.id)) },
    ]);
  const accepted = invitations.some(({ status }) => status === 1);

  return (
    <Container scrolls style={styles.screen}>
      <FormScroll contentStyle={styles.content}>
        <DefaultText title={strings('edit_child')} role="heading" aria-level={1} style={styles.heading} />
        <PhotoChoice stored={photo} disabled={!editable} />
        <ChildFields
          key={`${kid?.id} ${editable}`} // a field that is being typed in keeps its text
          form={form}
          asksIfBorn
          editable={editable}
          parent={professional ? (accepted ? 'fixed' : 'editable') : undefined}
        />
        <View style={styles.buttons}>
          {editable && <Button label={strings('update_text')} onPress={save} style={styles.button} />}
          <Button label={strings('delete')} onPress={askToDelete} style={[styles.button, styles.delete]} />
        </View>
      </FormScroll>
      <Loader loading={editingChild || deletingChild} />
    </Container>
  );
}

/** A professional's child gets its parent by an invitation. */
const inviteParent =
  (kid: KidRecord, email: string): AppThunk =>
  (dispatch, getState) => {
    if (email === '' || email === parentAddressOf(getState(), kid.id)) return;
    dispatch(addInvitation({ user_id: signedIn(getState()).userId, email, kid_id: kid.id }));
  };

const mayChange = (kid: KidRecord | undefined) => kid !== undefined && rightsOf(kid).editsProfile;

/**
 * What was entered for one child is never saved for another, which a link or another device may select meanwhile, nor does
 * it stay where the owner has withdrawn the right to change the child.
 */
function useNothingForAnother(kid: KidRecord | undefined) {
  const dispatch = useAppDispatch();
  const edited = useRef(kid);
  useEffect(() => {
    const before = edited.current;
    edited.current = kid;
    if (before?.id === kid?.id && mayChange(before) === mayChange(kid)) return;
    if (before) dispatch(tellLost(before));
    dispatch(clearForm(CHILD_FORM));
    dispatch(clearImageSource());
  }, [dispatch, kid]);
}

/** Another device has taken the child, or the right to change it, while something was entered. */
const tellLost =
  ({ id, name }: KidRecord): AppThunk =>
  (_, getState) => {
    const { kids, form, addChild } = getState();
    const isEntered = Object.keys(form[CHILD_FORM]?.values ?? {}).length > 0 || addChild.imageSource !== '';
    if (!isEntered || mayChange(kids._wl_kids[id]) || addChild.deletingChild) return;
    const what = strings('not_saved_entry');
    showLost([name ? `${name}: ${what}` : what]);
  };

/** Back to the home feed once a change or a removal is complete. */
function useLeavingWhenDone() {
  const dispatch = useAppDispatch();
  const { editChildSuccess, deleteChildSuccess } = useAppSelector((state) => state.addChild);
  useEffect(() => {
    if (!editChildSuccess && !deleteChildSuccess) return;
    if (deleteChildSuccess) dispatch(endConversation());
    // After a removal another child is selected: the choice of all ages was made for the one that is gone.
    dispatch((_, getState) => dispatch(updateFullCatalog(isPrematureBaby(selectedKid(getState())).isPremature)));
    dispatch(generateKidsCategory());
    resetAndNavigate('DrawerStack');
  }, [editChildSuccess, deleteChildSuccess, dispatch]);
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  content: isTablet
    ? { paddingHorizontal: 105, paddingVertical: 40, gap: 18 }
    : { padding: 20, paddingBottom: 40, gap: 18 },
  heading: {
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.fontSize20,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
  delete: { backgroundColor: COLORS.headerText },
});
