import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const drawingAndPainting: Game[] = [
  {
    motif: 'crayon artist-palette',
    places: ['home', 'table', 'outside'],
    groups: ['drawing', 'fingerDexterity'],
    objective: { en: 'Builds the control of hand and fingers that drawing and writing need.', es: 'Desarrolla el control de la mano y los dedos que se necesita para dibujar y escribir.' },
    materials: { en: 'Thick, washable crayons and large paper', es: 'Crayolas gruesas lavables y papel grande' },
    stages: [
      { id: 349, month: 14, milestones: [222, 228],
        en: ['First Scribbles', 'Tape a large sheet to the table so that it cannot slip. Make a line, then offer the crayon. Arms move from the shoulder at this age, so the sheet cannot be too big.'],
        es: ['Primeros Garabatos', 'Pega una hoja grande a la mesa para que no se mueva. Haz una raya y ofrécele la crayola. A esta edad el brazo se mueve desde el hombro: mientras más grande la hoja, mejor.'] },
      { id: 1045, month: 18, milestones: [231],
        en: ['Drawing on the Wall', "Tape paper to the wall at the height of your child's chest. Drawing upright makes wrist and shoulder strong. Dots, lines and circles all count, there is nothing to get right."],
        es: ['Dibujar en la Pared', 'Pega papel en la pared a la altura del pecho de tu hijo. Dibujar de pie fortalece la muñeca y el hombro. Puntos, rayas y círculos: todo vale, no hay nada que hacer "bien".'] },
      { id: 1140, month: 22, milestones: [236], motif: 'cloud-with-rain crayon',
        en: ['Rain, Rain, Down It Comes', 'Draw a cloud and make the rain fall with long lines. Your child joins in with a second crayon. Add wind and draw lines across when the rain becomes easy.'],
        es: ['Lluvia, Lluvia, Cae y Cae', 'Dibuja una nube y haz caer la lluvia con rayas largas. Tu hijo te acompaña con otra crayola. Cuando la lluvia sea fácil, agrega viento y dibujen rayas de lado a lado.'] },
      { id: 1235, month: 26, milestones: [240, 246], motif: 'automobile crayon',
        en: ['Roads for Little Cars', 'Draw two lines as a road and let your child drive the crayon along it. Curves are harder than straight parts. Afterward a toy car can use the same road.'],
        es: ['Caminos Para Carritos', 'Dibuja dos líneas como carretera y deja que tu hijo maneje la crayola por ella. Las curvas son más difíciles que las rectas. Después puede pasar un carrito por el mismo camino.'] },
      { id: 1329, month: 30, motif: 'red-circle yellow-circle crayon',
        en: ['Round and Round Balls', 'Draw circles in the air with your whole arm, then on paper. Say "round, round, stop!" so that your child learns to end the line. Any closed shape becomes a ball, a sun or a cookie.'],
        es: ['Pelotas Redondas, Redondas', 'Dibujen círculos en el aire con todo el brazo y luego en el papel. Di "¡vuelta, vuelta, alto!" para que aprenda a terminar la línea. Cualquier figura cerrada es una pelota, un sol o una galleta.'] },
      { id: 2091, month: 34, milestones: [254], motif: 'person-curly-hair crayon',
        en: ['Faces With Funny Hair', 'Draw a big circle. Ask what a face needs and let your child add eyes, mouth and wild hair. If the eyes land outside, it is still a wonderful face.'],
        es: ['Caras con Pelos Locos', 'Dibuja un círculo grande. Pregúntale qué le falta a la cara y deja que agregue ojos, boca y pelos locos. Si los ojos quedan afuera, sigue siendo una cara maravillosa.'] },
      { id: 2185, month: 38, motif: 'framed-picture crayon',
        en: ['Draw What Happened Today', "Ask about one moment of the day and draw it together. Write your child's words under the picture and read them aloud. Keep the sheets, in a month they are a diary."],
        es: ['Dibuja lo que Pasó Hoy', 'Pregúntale por un momento del día y dibújenlo juntos. Escribe sus palabras debajo y léelas en voz alta. Guarda las hojas: en un mes tendrán un diario.'] },
    ],
  },
];
