// Shown in English in both languages.
export const untranslated = {
  expectedDueDate: 'Expected due date',
  '24/7_personalized': '24/7 personalized expert guidance',
  ai_powered: 'AI-Powered',
  ask_zuvi: 'Ask Zuvi',
  expert_led: 'Expert-Led',
  onboarding_screen4_1_title: 'Connect with leading prenatal \nand parenting experts',
  support_pregnancy: 'Support Your Pregnancy',
  support_pregnancy_desc: 'Feel empowered, supported, and ready to welcome your baby.',
};
