import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '../../../config/colours';
import { commonProperties, eventsMixpanel } from '../../../core/analytics/events';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import {
  getMixPnelIdentify,
  setFullCatalogClicked,
  setMixPnelIdentify,
  setPageEventDataForNavigationjs,
  setPushNotficationLogin,
} from '../../../core/store/sessionFlags';
import type { AppThunk } from '../../../core/store/types';
import { KeyValue } from '../../../platform/keyValue';
import { hideLaunchImage } from '../../../platform/launchImage';
import { useVideoPreview } from '../../activities/useVideoPreview';
import { clearImageSource } from '../../children/addChildActions';
import { DailyProgram } from '../../program/home/DailyProgram';
import { useActivitySheet } from '../../program/home/useActivitySheet';

/** Names the signed-in user to product analytics, once in a run of the app. */
const identify = (): AppThunk => (_, getState) => {
  const session = sessionOf(getState());
  if (getMixPnelIdentify() || !session) return;
  setMixPnelIdentify(true);
  eventsMixpanel('identify', String(session.userId));
  const { user } = getState().user;
  if (Object.keys(user).length === 0) return;
  const { email = '', first_name = '', last_name = '' } = user;
  const { date } = commonProperties(getState());
  eventsMixpanel('peopleSet', { $email: email, $first_name: first_name, $last_name: last_name, $created: date });
};

const beginFeed = (): AppThunk => (dispatch, getState) => {
  setPushNotficationLogin(true);
  setFullCatalogClicked(false);
  KeyValue.setItem('isLoggedIn', 'true').catch(() => undefined);
  dispatch(identify());
  const page = commonProperties(getState());
  setPageEventDataForNavigationjs(page);
  eventsMixpanel('wl_page_kids_main', page);
  hideLaunchImage();
};

/** The home feed. */
export function MyFeed() {
  const dispatch = useAppDispatch();
  const { parent } = useRouteParams<{ parent: string }>();
  const sheet = useActivitySheet();
  const preview = useVideoPreview();

  useEffect(() => {
    dispatch(beginFeed());
  }, [dispatch]);
  useFocusEffect(
    useCallback(() => {
      dispatch(clearImageSource());
    }, [dispatch]),
  );

  return (
    <>
      <ScrollView style={styles.feed} contentContainerStyle={styles.content}>
        <DailyProgram parent={parent} onOpen={sheet.open} onPreview={preview.open} />
      </ScrollView>
      {sheet.element}
      {preview.element}
    </>
  );
}

const styles = StyleSheet.create({
  feed: { flex: 1, backgroundColor: COLORS.background },
  content: { padding: 10 },
});
