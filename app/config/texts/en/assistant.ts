import { ASSISTANT_FEEDBACK_ADDRESS } from '../../settings';

export const assistant = {
  ai_error:
    'I apologize, but I’m getting a high volume of requests at the moment and can’t answer your question immediately. Please try again in a couple of minutes.',
  ai_guidelines: 'Zuvi guidelines',
  ai_suggestion_body:
    'Please note that Zuvi is powered by AI.\nWe save all messages for analytical purposes.\n\nIf you receive an answer that doesn’t look right, please send us a message at ',
  ai_suggestion_mail: ASSISTANT_FEEDBACK_ADDRESS,
  deal_tantrums_public: '<b>How do I deal </b><br/>with tantrums in public?',
  deal_tantrums_public_str: 'How do I deal with tantrums in public?',
  dont_show_this_again: 'Don’t show this again',
  help_baby_sleep: '<b>How can I help my baby </b><br/>sleep longer at night?',
  help_baby_sleep_str: 'How can I help my baby sleep longer at night?',
  here_suggested: 'Here are some classes you might find helpful :',
  hi: 'Hi',
  im_zuvi_feel_free:
    'I’m Zuvi, here to help you find what you’re looking for. Feel free to ask me a question. Please keep in mind that I’m still learning, and we appreciate any feedback you have!',
  knocked_front_tooth: '<b>My kid just knocked out his </b><br/>front tooth, what should I do?',
  knocked_front_tooth_str: 'My kid just knocked out his front tooth, what should I do?',
  recipe_idea_healty: '<b>Give me 10 recipe ideas of </b><br/>healthy meals for a 7 year old.',
  recipe_idea_healty_str: 'Give me 10 recipe ideas of healthy meals for a 7 year old.',
  screen_time_habit: '<b>What can I do to instill healthy </b><br/>screen time habits as my kid grows?',
  screen_time_habit_str: 'What can I do to instill healthy screen time habits as my kid grows?',
  start_typing: 'Start Typing...',
} as const;
