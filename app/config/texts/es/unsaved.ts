import type { unsaved as english } from '../en/unsaved';

export const unsaved: Record<keyof typeof english, string> = {
  not_on_device:
    'Lo que ingresaste no se pudo guardar en este dispositivo. Quizá no quede espacio: libera un poco y deja la app abierta hasta que tengas conexión.',
  message_waits: 'Tu mensaje no se envió. Te espera en el chat.',
  entered_earlier: 'Ingresado el %{day}, aún sin guardar',
  not_saved: 'Esto no se pudo guardar:',
  not_saved_access: 'Acceso de %{name}',
  not_saved_activity: 'Una actividad que marcaste',
  not_saved_bookmark: 'Favorito',
  not_saved_deletion: 'Eliminación de un mensaje',
  not_saved_entry: 'Algo que ingresaste',
  not_saved_growth: 'Registro de crecimiento del %{day}',
  not_saved_materials: 'Materiales',
  not_saved_message: 'Tu mensaje “%{message}”',
  not_saved_milestone: 'Logro',
  not_saved_move: 'La nueva fecha de “%{title}”. Tu fecha anterior ya no está reservada: elige otra.',
  not_saved_reminder: 'Recordatorio',
  not_saved_vote: 'Voto',
  not_sent_until_sign_in:
    'Parte de lo que ingresaste aún no nos ha llegado. Se enviará cuando vuelvas a iniciar sesión en este dispositivo.',
  not_sent_yet: 'Aún no se ha guardado todo',
};
