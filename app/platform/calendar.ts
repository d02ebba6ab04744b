import { requestCalendarPermissions } from 'expo-calendar';
// the newer interface wants to know the calendar first; here the user chooses it in the dialog
import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import type { AddToCalendar } from './calendar.types';
import { whenLayersRest } from './layersAtRest';

export const addToCalendar: AddToCalendar = async ({ title, start, end }) => {
  await whenLayersRest();
  const { granted } = await requestCalendarPermissions(true);
  if (granted) await createEventInCalendarAsync({ title, startDate: start, endDate: end });
  return granted;
};
