import { DrawerStack } from './DrawerStack';
import { FamilyShareStack, FamilyShareStackAddChild } from './familyShareStacks';
import { screens } from './screens';

/** Everything behind the first pages, by the names of the root routes. */
export const rootScreens = {
  AccountCreation: screens.AccountManagement,
  App_PrivacyPolicy: screens.PrivacyPolicy,
  App_TermsOfService: screens.TermsOfService,
  AddChild: screens.AddChild,
  DrawerStack: () => DrawerStack,
  ResetPassword: screens.ResetPassword,
  FamilyShare: () => FamilyShareStack,
  FamilyShareAddChild: () => FamilyShareStackAddChild,
  MyFeedLoadingScreens: screens.MyFeedLoadingScreens,
  Questionnaires: screens.Questionnaires,
  UserFeedback: screens.UserFeedback,
  DeleteAccountFeedback: screens.DeleteAccountFeedback,
  OlderKidPopup: screens.OlderKidPopup,
};
