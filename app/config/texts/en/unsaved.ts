/**
 * For the message that something could not be saved: a heading, and a line for each change. Also what a logout leaves
 * unsent.
 */
export const unsaved = {
  not_on_device:
    'What you entered could not be saved on this device. There may be no room left: please free some, and keep the app open until you are online.',
  message_waits: 'Your message has not been sent. It waits in the chat.',
  entered_earlier: 'Entered on %{day}, not saved yet',
  not_saved: 'This could not be saved:',
  not_saved_access: 'Access of %{name}',
  not_saved_activity: 'An activity that you marked',
  not_saved_bookmark: 'Bookmark',
  not_saved_deletion: 'Deletion of a message',
  not_saved_entry: 'Something you entered',
  not_saved_growth: 'Growth entry of %{day}',
  not_saved_materials: 'Materials',
  not_saved_message: 'Your message “%{message}”',
  not_saved_milestone: 'Milestone',
  not_saved_move: 'The new date of “%{title}”. Your old date has been given up: please choose another one.',
  not_saved_reminder: 'Reminder',
  not_saved_vote: 'Vote',
  not_sent_until_sign_in:
    'Some of what you entered has not reached us yet. It will be sent when you sign in again on this device.',
  not_sent_yet: 'Not everything is saved yet',
} as const;
