import type { failures as english } from '../en/failures';

export const failures: Record<keyof typeof english, string> = {
  '400': 'El identificador no es válido.',
  '401': 'No autorizado',
  '500': 'Error interno del servidor',
  '1001': 'Usuario no válido',
  '1002': 'Los datos no son válidos',
  '1003': 'El correo electrónico no existe',
  '1004': 'Contraseña no válida',
  '1005': 'El correo electrónico ya está registrado',
  '1006': 'Error en la consulta a la base de datos',
  '4001': 'No autorizado / la sesión expiró.',
  '5007': 'Ya no tienes acceso a este perfil compartido',
  '7002': 'La contraseña no coincide',
  '7003': 'La contraseña nueva no puede ser igual a la anterior',
  '7004': 'La contraseña anterior no es correcta',
  '7006': 'El correo electrónico pertenece a una organización',
  '7007': 'El correo electrónico pertenece a una organización, pero no está verificado',
};
