// An activity category is known by its name in either language.
const COLOURS: Record<string, string> = {
  'Gross Motor': '#97c940',
  'Motricidad Gruesa': '#97c940',
  'Fine Motor': '#28bfb2',
  'Motricidad Fina': '#28bfb2',
  Cognitive: '#7c55cc',
  Cognición: '#7c55cc',
  Speech: '#e46377',
  Lenguaje: '#e46377',
  Sensory: '#e8a855',
  Sensorial: '#e8a855',
  'Self Care': '#cccd34',
  Autonomía: '#cccd34',
  'Social - Emotional': '#0494cd',
  Social: '#0494cd',
  'Socio-Afectivo': '#0494cd',
  'Health & Nutrition': '#871919',
  'Salud y Nutrición': '#871919',
  Parenting: '#115c71',
  Crianza: '#115c71',
  'Light & Funny': '#4d4d4d',
  Entretenimiento: '#4d4d4d',
};

export const getCategoryColor = (category: string): string | null => COLOURS[category] ?? null;
