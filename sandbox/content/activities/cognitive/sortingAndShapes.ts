import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const sortingAndShapes: Game[] = [
  {
    motif: 'red-circle blue-square red-triangle',
    places: ['home', 'table', 'social'],
    groups: ['shapeColors', 'sorting', 'solvingProblems'],
    objective: { en: 'Teaches to notice shapes and colors, and to compare them.', es: 'Enseña a fijarse en las formas y los colores, y a compararlos.' },
    materials: { en: 'Blocks or large cardboard shapes', es: 'Bloques o figuras grandes de cartón' },
    stages: [
      { id: 378, month: 15, milestones: [326, 328], motif: 'package basketball',
        en: ['The Ball Fits the Hole', 'Cut a round hole into the lid of a box, a bit larger than a ball. Let your child push the ball through. Then try a block: why does it stay outside?'],
        es: ['La Pelota Cabe en el Hoyo', 'Haz un hoyo redondo en la tapa de una caja, un poco más grande que una pelota. Deja que tu hijo la empuje. Luego prueben con un bloque: ¿por qué se queda afuera?'] },
      { id: 1073, month: 19, milestones: [333, 334],
        en: ['Round Here, Square There', 'Trace a plate and a box on paper and cut both out. Your child lays the things back on their outlines. Turn a piece a little, so that it has to be turned back.'],
        es: ['Redondo Aquí, Cuadrado Allá', 'Marca en papel el contorno de un plato y una caja. Tu hijo pone cada cosa sobre su silueta. Gira un poco una pieza para que tenga que acomodarla.'] },
      { id: 1168, month: 23, milestones: [336], motif: 'red-square blue-square basket',
        en: ['Red Things in the Red Box', 'Lay a red and a blue sheet on the floor. Take turns bringing things of the same color. Start with toys that have one color only; mixed ones can be discussed later.'],
        es: ['Lo Rojo en la Caja Roja', 'Pon una hoja roja y una azul en el piso. Por turnos, traigan cosas del mismo color. Empieza con juguetes de un solo color; los de varios colores se discuten después.'] },
      { id: 1262, month: 27, milestones: [343, 349], motif: 'magnifying-glass-tilted-left red-circle',
        en: ['Shape Hunt at Home', 'Cut a circle out of cardboard and walk through the rooms with it. What is round like this? Look for squares the next day, with windows, books and pillows.'],
        es: ['Cacería de Figuras en Casa', 'Recorta un círculo de cartón y recorran los cuartos con él. ¿Qué es redondo como esto? Al día siguiente busquen cuadrados: ventanas, libros, almohadas.'] },
      { id: 2023, month: 31, motif: 'house red-triangle blue-square',
        en: ['Shape Pictures', 'Cut out large triangles, squares and circles. Lay a house, and let your child copy it or invent something new. Name the shapes in passing, without quizzing.'],
        es: ['Cuadros con Figuras', 'Recorta triángulos, cuadrados y círculos grandes. Arma una casa y deja que tu hijo la copie o invente algo nuevo. Nombra las figuras de paso, sin hacer examen.'] },
      { id: 2118, month: 35, milestones: [358], motif: 'yellow-circle blue-circle green-circle',
        en: ['Mixing Two Colors', 'Put a spoonful of yellow and one of blue finger paint into a strong bag and close it with tape. Your child presses until green appears. What could red and yellow make?'],
        es: ['Mezclar Dos Colores', 'Pon una cucharada de pintura de dedos amarilla y una azul en una bolsa resistente y séllala con cinta. Tu hijo aprieta hasta que aparezca el verde. ¿Qué harán el rojo y el amarillo?'] },
      { id: 2212, month: 39,
        en: ['What Do They Share?', 'Lay out three things that share one feature: all red, all round or all soft. Your child finds out which. Then it is your turn to guess the rule.'],
        es: ['¿En Qué se Parecen?', 'Pon tres cosas que tengan algo en común: todas rojas, todas redondas o todas suaves. Tu hijo descubre qué es. Después te toca a ti adivinar la regla.'] },
    ],
  },
];
