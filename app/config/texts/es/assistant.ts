import { ASSISTANT_FEEDBACK_ADDRESS } from '../../settings';
import type { assistant as english } from '../en/assistant';

export const assistant: Record<keyof typeof english, string> = {
  ai_error:
    'Disculpa, en este momento estoy recibiendo muchas preguntas y no puedo responderte enseguida. Inténtalo de nuevo en un par de minutos.',
  ai_guidelines: 'Sobre Zuvi',
  ai_suggestion_body:
    'Ten en cuenta que Zuvi funciona con inteligencia artificial.\nGuardamos todos los mensajes para analizarlos.\n\nSi recibes una respuesta que no te parece correcta, escríbenos a ',
  ai_suggestion_mail: ASSISTANT_FEEDBACK_ADDRESS,
  deal_tantrums_public: '<b>¿Qué hago con </b><br/>los berrinches en público?',
  deal_tantrums_public_str: '¿Qué hago con los berrinches en público?',
  dont_show_this_again: 'No volver a mostrar',
  help_baby_sleep: '<b>¿Cómo ayudo a mi bebé a </b><br/>dormir más en la noche?',
  help_baby_sleep_str: '¿Cómo ayudo a mi bebé a dormir más en la noche?',
  here_suggested: 'Estas clases te pueden servir :',
  hi: 'Hola',
  im_zuvi_feel_free:
    'Soy Zuvi y estoy aquí para ayudarte a encontrar lo que buscas. Hazme una pregunta con confianza. Recuerda que todavía estoy aprendiendo. ¡Nos encantaría conocer tus comentarios!',
  knocked_front_tooth: '<b>A mi hijo se le cayó un diente </b><br/>de un golpe, ¿qué hago?',
  knocked_front_tooth_str: 'A mi hijo se le cayó un diente de un golpe, ¿qué hago?',
  recipe_idea_healty: '<b>Dame 10 ideas de recetas </b><br/>saludables para un niño de 7 años.',
  recipe_idea_healty_str: 'Dame 10 ideas de recetas saludables para un niño de 7 años.',
  screen_time_habit: '<b>¿Cómo le enseño a mi hijo </b><br/>buenos hábitos con las pantallas?',
  screen_time_habit_str: '¿Cómo le enseño a mi hijo buenos hábitos con las pantallas?',
  start_typing: 'Escribe aquí...',
};
