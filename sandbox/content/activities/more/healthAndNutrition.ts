import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const healthAndNutrition: Game[] = [
  {
    motif: 'carrot red-apple',
    places: ['mealtime', 'home', 'table'],
    groups: [],
    objective: { en: 'Brings movement, fresh food and water into an ordinary day.', es: 'Lleva movimiento, comida fresca y agua a un día normal.' },
    materials: { en: 'Vegetables, fruit and a jug of water', es: 'Verduras, fruta y una jarra de agua' },
    stages: [
      { id: 2200, month: 31,
        materials: { en: 'Paper, crayons, fruit and vegetables', es: 'Papel, crayolas, fruta y verdura' },
        en: ['Five Colors in One Day', 'Draw five colored circles on a sheet. For each fruit or vegetable eaten today, your child ticks its color. No color has to be finished, and none is better.'],
        es: ['Cinco Colores en Un Día', 'Dibuja cinco círculos de colores en una hoja. Por cada fruta o verdura de hoy, tu hijo marca su color. Ningún color es obligatorio ni mejor que otro.'] },
      { id: 2210, month: 31, motif: 'glass-of-milk deciduous-tree',
        materials: { en: 'A water bottle', es: 'Una botella de agua' }, public: false,
        en: ['The Water Bottle Walk', 'Fill a bottle together and drink at every tree you touch. How many sips to the corner? Water is all the thirst needs.'],
        es: ['Paseo con Agua', 'Llenen juntos una botella y beban en cada árbol que toquen. ¿Cuántos tragos hay hasta la esquina? Para la sed basta el agua.'] },
    ],
  },
];
