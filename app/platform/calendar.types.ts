export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
}

/** Opens the system's dialog for a new event, filled in. Gives false when the user keeps the app out of the calendar. */
export type AddToCalendar = (event: CalendarEvent) => Promise<boolean>;
