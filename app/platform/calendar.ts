import { requestCalendarPermissions } from 'expo-calendar';
// the library's newer functions need the calendar to be known; here the user chooses it in the dialog
import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { AddToCalendar } from './calendar.types';
import { isIOS } from './device';
import { isExpoGo } from './expoGo';
import { whenLayersRest } from './layersAtRest';

/** The dialog is the calendar's own: Android and iPhones since iOS 17 show it unasked. Expo Go cannot ask. */
const needsLeave = isIOS && !isExpoGo && Number.parseInt(String(Platform.Version), 10) < 17;

export const addToCalendar: AddToCalendar = async ({ title, start, end }) => {
  await whenLayersRest();
  if (needsLeave && !(await requestCalendarPermissions(true)).granted) return false;
  await createEventInCalendarAsync({ title, startDate: start, endDate: end });
  return true;
};
