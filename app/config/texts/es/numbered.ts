import type { numbered as english } from '../en/numbered';

export const numbered: Record<keyof typeof english, string> = {
  '84': 'Guardar',
  '93': 'Somos un equipo de profesionales, desde expertos en desarrollo infantil hasta programadores, dedicados a ayudar a los niños a alcanzar todo su potencial. ',
  '94': 'Creamos herramientas únicas, basadas en la investigación, para que padres y cuidadores apoyen cada área del desarrollo entre los 0 y los 3 años, la etapa decisiva para el cerebro. ¿Lo mejor? Nuestro programa diario de actividades usa tecnología inteligente que aprende y se adapta a lo que cada niño necesita.',
  '95': 'Y, sobre todo, somos padres como tú, que entienden las ganas de darle a tu hijo oportunidades para salir adelante.',
  '96': 'Conoce más de nosotros en:',
  '109': 'Hoy',
  '119': 'Programa de Hoy',
  '136': '¿Cuánto tiempo debo hacer esta actividad?',
  '138': 'Nuestro programa recomienda 5 actividades al día (y mucho juego libre).',
  '139':
    'No tienes que hacer todas las actividades de una sola vez. Si tu bebé se distrae o se pone inquieto, haz una pausa y sigue más tarde.',
  '140':
    'Los bebés pequeños y los que apenas empiezan el programa se concentran por poco tiempo. Con los días lo harán cada vez más.',
  '143': 'Sí',
  '144': 'No mucho',
  '145': '¿Te gusta Wiggleloom?',
  '203': 'Guardada en favoritos',
  '204': 'Eliminada de favoritos',
  '206': 'Actividad reactivada',
  '218':
    '¡Ups! Esta aplicación es para bebés menores de 120 años.  ¡Dale me gusta a nuestra página de Facebook o síguenos en Twitter para enterarte de lo que preparamos para bebés más grandes!',
  '220': 'ADVERTENCIA \nNo hagas ninguna actividad con tu bebé mientras conduces',
  '236': 'Sí',
  '237': 'No',
  '261': 'Restablecer contraseña',
  '302': 'Cancelar',
  '318':
    'Parece que tu bebé ya aprendió a gatear. ¿Quieres que archivemos las demás actividades para aprender a gatear?',
  '320':
    'Parece que tu bebé ya aprendió a pararse. ¿Quieres que archivemos las demás actividades para aprender a pararse?',
  '322':
    'Parece que tu bebé ya aprendió a caminar. ¿Quieres que archivemos las demás actividades para aprender a caminar?',
  '327': 'Muy difícil',
  '328': 'Inténtala de nuevo en 3 semanas',
  '329': 'Muy fácil',
  '330': 'Archivar esta actividad',
  '337': 'Las actividades de Wiggleloom no se recomiendan para bebés con menos de 36 semanas de gestación.',
  '338': 'Fecha de nacimiento o de parto no válida',
  '452': 'Próximos logros',
  '453': '¿Quieres recibir los próximos logros de tu bebé?',
  '454': 'Lecciones',
  '459': 'Clases en vivo',
  '460': 'Bajo demanda',
  '461': 'Continuar viendo',
  '462': 'Mis inscripciones',
  '464': 'Asesoría privada',
};
