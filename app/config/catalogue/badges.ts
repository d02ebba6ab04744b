/** Encouragements for the day's second activity, one for each badge. */
export const badges = [
  {
    heading: 'Great start!',
    title: '3 activities to go!',
    description: 'Completing 5 each day provides meaningful experiences that spark fundamental brain connections.',
    heading_es: '¡Gran comienzo!',
    title_es: '¡Te quedan 3 actividades!',
    description_es:
      'Completar 5 actividades al día permite experiencias valiosas para activar conexiones cerebrales fundamentales.',
  },
  {
    heading: 'Keep going!',
    title: '3 more to reach today’s goal',
    description: 'Every activity helps your child meet milestones while having fun and bonding with you!',
    heading_es: '¡Continua!',
    title_es: '3 actividades más para lograr la meta de hoy.',
    description_es:
      '¡Cada actividad ayuda a tu pequeño a alcanzar los logros mientras que los dos se divierten y estrechan el vínculo!',
  },
  {
    heading: 'Almost there!',
    title: 'Just 3 more activities to get the full benefits of today’s program.',
    description: '',
    heading_es: '¡Ya casi terminas!',
    title_es: 'Solo 3 actividades más para obtener todo el beneficio del programa del día de hoy.',
    description_es: '',
  },
  {
    heading: '2 down, 3 to go!',
    title: 'Don’t miss out on the brain-building benefits of today’s full program.',
    description: '',
    heading_es: '¡2 listos, 3 más para completar!',
    title_es:
      'No te pierdas de todos los beneficios en la formación del cerebro de tu pequeño con todo el programa del día de hoy.',
    description_es: '',
  },
  {
    heading: 'Nice work!',
    title: 'Just 3 more wiggles to go!',
    description: 'With just 20 minutes a day you give your child lifelong benefits.',
    heading_es: '¡Buen trabajo!',
    title_es: '¡Solo 3 impulsos más para terminar!',
    description_es: 'Con solo 20 minutos al día con tu pequeño, le estas dando beneficios para toda la vida.',
  },
] as const;
