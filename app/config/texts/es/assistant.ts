import { SUPPORT_ADDRESS } from '../../settings';
import type { assistant as english } from '../en/assistant';

export const assistant: Record<keyof typeof english, string> = {
  ai_error:
    'Disculpa, en este momento estoy recibiendo muchas preguntas y no puedo responderte enseguida. Inténtalo de nuevo en un par de minutos.',
  ai_guidelines: 'Sobre Zuvi',
  ai_suggestion_body:
    'Ten en cuenta que Zuvi funciona con inteligencia artificial.\nGuardamos todos los mensajes para analizarlos.\n\nSi recibes una respuesta que no te parece correcta, escríbenos a ',
  ai_suggestion_mail: SUPPORT_ADDRESS,
  deal_tantrums_public: '¿Qué hago con<br/><b>los berrinches en público?</b>',
  deal_tantrums_public_str: '¿Qué hago con los berrinches en público?',
  dont_show_this_again: 'No volver a mostrar',
  help_baby_sleep: '¿Cómo ayudo a mi bebé a<br/><b>dormir más en la noche?</b>',
  help_baby_sleep_str: '¿Cómo ayudo a mi bebé a dormir más en la noche?',
  here_suggested: 'Estas clases te pueden servir :',
  hi: 'Hola',
  im_zuvi_feel_free:
    'Soy Zuvi y estoy aquí para ayudarte a encontrar lo que buscas. Hazme una pregunta con confianza. Recuerda que todavía estoy aprendiendo. ¡Nos encantaría conocer tus comentarios!',
  knocked_front_tooth: 'A mi hijo se le cayó un diente<br/><b>de un golpe, ¿qué hago?</b>',
  knocked_front_tooth_str: 'A mi hijo se le cayó un diente de un golpe, ¿qué hago?',
  recipe_idea_healty: 'Dame 10 ideas de recetas<br/><b>saludables para un niño de 7 años.</b>',
  recipe_idea_healty_str: 'Dame 10 ideas de recetas saludables para un niño de 7 años.',
  screen_time_habit: '¿Cómo le enseño a mi hijo<br/><b>buenos hábitos con las pantallas?</b>',
  screen_time_habit_str: '¿Cómo le enseño a mi hijo buenos hábitos con las pantallas?',
};
