import { requestCalendarPermissions } from 'expo-calendar';
// the newer interface wants to know the calendar first; here the user chooses it in the dialog
import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import type { AddToCalendar } from './calendar.types';
import { isIOS } from './device';
import { isExpoGo } from './expoGo';
import { whenLayersRest } from './layersAtRest';

export const addToCalendar: AddToCalendar = async ({ title, start, end }) => {
  await whenLayersRest();
  // on Android the dialog is the calendar's own and needs nobody's leave; Expo Go cannot ask for it
  if (isIOS && !isExpoGo && !(await requestCalendarPermissions(true)).granted) return false;
  await createEventInCalendarAsync({ title, startDate: start, endDate: end });
  return true;
};
