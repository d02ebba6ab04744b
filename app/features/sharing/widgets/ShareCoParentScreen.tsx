import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import { useStillOpen } from '../../../core/useStillOpen';
import { showAlert } from '../../../platform/alert';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { selectedKid } from '../../children/selectors';
import { accessParams, firstChoices, isSharingLocked, withChoice } from '../access';
import { isOnList } from '../people';
import { sharedUsersOf } from '../selectors';
import type { SharedUserRecord } from '../sharedUsers';
import {
  addKidInvitationApi,
  changedAccess,
  changedPerson,
  type InvitationRequest,
  isSame,
  updateKidInvitation,
  updateKidInvitationApi,
} from '../sharedUsersActions';
import type { InvitedPerson, ShareFlow } from '../shareFlow';
import { DevelopmentReports, SharingRights } from './accessRights';
import { ContentSharing } from './ContentSharing';
import { InvitePopupCard } from './InvitePopupCard';
import { ShareUserBottomPagination } from './ShareUserBottomPagination';
import { UserSelectType } from './UserSelectType';

interface ShareCoParentScreenProps {
  formData: InvitedPerson;
  /** On this child's list, or picked from another child's; none for a new person. */
  selectedShareUser?: SharedUserRecord;
  /** The address for which this way has tried to invite the person before. */
  triedEmail?: string;
  onTry: (email: string) => void;
  made: ShareFlow['choices'];
  onChoose: (choose: ShareFlow['choices'][number]) => void;
  /** Back to who the person is. */
  onBack: () => void;
  /** Done. */
  gotIt: () => void;
}

/** The second step of sharing: what the person may see and do. */
export function ShareCoParentScreen({
  formData,
  selectedShareUser,
  triedEmail,
  onTry,
  made,
  onChoose,
  onBack,
  gotIt,
}: ShareCoParentScreenProps) {
  const dispatch = useAppDispatch();
  const isStillOpen = useStillOpen();
  const kid = useAppSelector(selectedKid);
  const userId = useAppSelector((state) => sessionOf(state)?.userId);
  const listed = useAppSelector((state) => sharedUsersOf(state, kid?.id));
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const addingInvitation = useAppSelector((state) => state.sharedUsers.addingInvitation);
  /** As the list has the person now: another parent may change the access while the form is open. */
  const entry = selectedShareUser && listed.find((one) => isSame(one, selectedShareUser));
  const person = entry ?? selectedShareUser;
  const choices = made.reduce((now, choose) => choose(now), firstChoices(person));
  /** Another person's invitation may still be on its way. */
  const isSending = addingInvitation && triedEmail !== undefined;
  const [showInvitePopup, setShowInvitePopup] = useState(false);

  const { type } = choices;
  const choice = choices.byType[type];
  const choose: typeof onChoose = (next) => {
    if (!isSending) onChoose(next); // it would not go with the invitation that is on its way
  };
  const change = (changed: Partial<typeof choice>) => choose((now) => withChoice(now, changed, type));

  const send = async () => {
    if (!kid || userId === undefined) return;
    if (choices.type === 4) {
      showAlert(strings('please_select_user_type'));
      return;
    }
    const { email, name, relationStatus } = formData;
    const invited = entry ?? listed.find((one) => isOnList([one], email));
    if (!entry && invited && !triedEmail) {
      showAlert(strings('kid_is_already_shared_with_current_user')); // the other parent was quicker
      gotIt();
      return;
    }
    const access_param = accessParams(choices, userId);
    const invitation_id = selectedShareUser?.invitation_id ?? '';
    const invitation: InvitationRequest = {
      kid_id: kid.id,
      user_id: userId,
      email,
      name,
      role: relationStatus,
      invitation_id,
      access_param,
    };
    if (invited) {
      const known = entry && selectedShareUser ? selectedShareUser : invited; // or an earlier press has invited the person
      const before = { ...known, access_params: invited.access_params };
      const set = changedAccess(before, {
        email,
        name,
        relation: relationStatus,
        access: access_param,
      });
      dispatch(updateKidInvitation(changedPerson(invited, { set }), kid.id, invited));
      gotIt();
      dispatch(updateKidInvitationApi({ kidId: kid.id, person: known, set }));
    } else if (!isConnected) {
      showAlert(strings('network_error'));
    } else {
      onTry(email);
      const access_params = JSON.stringify(access_param);
      const added: SharedUserRecord = { email, name, relation: relationStatus, access_params, user_id: '' };
      const outcome = await dispatch(addKidInvitationApi(invitation, added, triedEmail));
      const isListed = () => dispatch((_, getState) => isOnList(sharedUsersOf(getState(), kid.id), email));
      if (outcome === 'SUCCESS') setShowInvitePopup(true);
      else if (isStillOpen() && isListed()) gotIt(); // as the other parent wants it: another press must not replace that
    }
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <DefaultText title={strings('select_type_of_user')} role="heading" aria-level={2} style={styles.heading} />
        <UserSelectType chosen={choices.type} onChangeCoParent={(type) => choose((now) => ({ ...now, type }))} />
        <ContentSharing type={choices.type} choice={choice} onChange={change} />
        <DevelopmentReports choice={choice} onChange={change} />
        <SharingRights choice={choice} onChange={change} locked={isSharingLocked(choices.type)} />
      </ScrollView>
      <ShareUserBottomPagination
        step="access"
        buttonTitle={strings(entry ? 'update_text' : 'share_now')}
        handleSubmit={send}
        onBack={onBack}
        addingInvitation={isSending}
      />
      <InvitePopupCard visible={showInvitePopup} name={formData.name} kid={kid} onClose={gotIt} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: isTablet ? 80 : 20, paddingTop: 20, paddingBottom: 32, gap: 4 },
  heading: { fontSize: FONTSIZE.fontSize18, color: COLORS.titleText, textAlign: 'center', marginBottom: 8 },
});
