import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const facesAndSmiles: Game[] = [
  {
    motif: 'baby smiling-face-with-smiling-eyes',
    places: ['home', 'car', 'social'],
    groups: ['selfReguation', 'selfDefinition'],
    objective: { en: 'Strengthens the bond and teaches to read faces.', es: 'Fortalece el vínculo y enseña a leer las caras.' },
    materials: { en: 'Just the two of you', es: 'Solo ustedes dos' },
    stages: [
      { id: 46, month: 1, milestones: [702, 703], motif: 'baby eyes',
        en: ['A Long Look', 'Choose a moment when your baby is awake and fed. Look into the eyes and keep still, as long as your baby wants to. Looking away is a break, not a rejection.'],
        es: ['Una Mirada Larga', 'Elige un momento en que tu bebé esté despierto y haya comido. Míralo a los ojos sin moverte, mientras él quiera. Si voltea, es un descanso, no un rechazo.'] },
      { id: 96, month: 3, milestones: [703, 704],
        en: ['Smile Ping-Pong', 'Smile, then make a neutral face and wait. When your baby smiles, answer with a bigger one. Stop as soon as your baby turns away or sucks the hand.'],
        es: ['Ping-Pong de Sonrisas', 'Sonríe, luego pon cara neutra y espera. Cuando tu bebé sonría, responde con una sonrisa más grande. Para cuando voltee la cara o se chupe la mano.'] },
      { id: 145, month: 5, milestones: [709, 710], motif: 'baby face-with-tongue',
        en: ['Tongue, Cheeks, Eyebrows', 'Stick out your tongue slowly, puff up your cheeks, raise your eyebrows. Leave time after each face. Perhaps your baby copies one today, perhaps next week.'],
        es: ['Lengua, Cachetes y Cejas', 'Saca la lengua despacio, infla los cachetes, levanta las cejas. Deja tiempo después de cada gesto. Quizá tu bebé imite uno hoy, quizá la próxima semana.'] },
      { id: 193, month: 7, milestones: [714], motif: 'grinning-face astonished-face',
        en: ['Happy Face, Surprised Face', 'Make a face and say its name: "Oh, I\'m surprised!" Exaggerate a little, but do not frighten. Your baby learns to check your face before trying something new.'],
        es: ['Cara Feliz, Cara Sorprendida', 'Haz una cara y di su nombre: "¡Oh, qué sorpresa!". Exagera un poco, sin asustar. Tu bebé aprende a mirar tu cara antes de probar algo nuevo.'] },
      { id: 242, month: 9, milestones: [716], motif: 'face-blowing-a-kiss',
        en: ['Blow Me a Kiss', "Press your palm to your lips and blow a kiss across the room. Take your baby's hand and do it together. Grandparents on a visit are a grateful audience."],
        es: ['Mándame un Beso', 'Pon la palma en tus labios y manda un beso al otro lado del cuarto. Toma la mano de tu bebé y háganlo juntos. Los abuelos de visita son un público agradecido.'] },
      { id: 291, month: 11, motif: 'nose baby', groups: ['bodyParts'],
        en: ['Where Is Your Nose?', 'Touch noses, then foreheads, then cheeks, and say what you touch. Let your baby touch your face in return. Catch little fingers gently before they reach your eyes.'],
        es: ['¿Dónde Está tu Nariz?', 'Junten narices, luego frentes, luego cachetes, y di lo que tocas. Deja que tu bebé también toque tu cara. Detén con cariño los deditos antes de que lleguen a tus ojos.'] },
    ],
  },
];
