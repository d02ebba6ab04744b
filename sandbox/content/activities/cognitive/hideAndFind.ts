import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const hideAndFind: Game[] = [
  {
    motif: 'teddy-bear wrapped-gift',
    places: ['home', 'table', 'outside'],
    groups: ['objectPermanence', 'memory'],
    objective: { en: 'Helps to understand that things and people are still there when they cannot be seen.', es: 'Ayuda a entender que las cosas y las personas siguen ahí aunque no se vean.' },
    materials: { en: 'A favorite toy and a light cloth', es: 'Un juguete favorito y un trapo ligero' },
    stages: [
      { id: 31, month: 1, milestones: [301, 302], motif: 'baby eyes',
        en: ['Object Permanence - I', "Hold your face close to your baby's and move it slowly to one side. Stop when the eyes lose you, and come back with a smile. Away and back again is the first lesson."],
        es: ['Permanencia del Objeto - I', 'Acerca tu cara a la de tu bebé y muévela despacio hacia un lado. Detente cuando te pierda de vista y regresa con una sonrisa. Irse y volver es la primera lección.'] },
      { id: 83, month: 3, milestones: [308], motif: 'teddy-bear raised-hand',
        en: ['Object Permanence - II', 'Let a toy travel slowly behind your hand and out on the other side. Wait a moment before it comes out. Your baby may already look at the place where it will appear.'],
        es: ['Permanencia del Objeto - II', 'Haz que un juguete pase despacio por detrás de tu mano y salga por el otro lado. Espera un momento antes de que salga. Quizá tu bebé ya mire hacia donde va a aparecer.'] },
      { id: 132, month: 5, milestones: [309, 312],
        en: ['Object Permanence - III', 'Cover half of a toy with a cloth while your baby watches. Ask where it is and wait. If no hand comes, uncover a little more of it.'],
        es: ['Permanencia del Objeto - III', 'Tapa la mitad de un juguete con un trapo mientras tu bebé mira. Pregúntale dónde está y espera. Si no estira la mano, destápalo un poco más.'] },
      { id: 195, month: 7, milestones: [312, 315],
        en: ['Object Permanence - IV', 'Cover the whole toy with a cloth while your baby watches. Tap on the bulge or let the toy make a sound. Celebrate when the cloth comes off, and hide it again at once.'],
        es: ['Permanencia del Objeto - IV', 'Tapa todo el juguete con un trapo mientras tu bebé mira. Da golpecitos en el bulto o haz que el juguete suene. Festeja cuando quite el trapo y escóndelo otra vez.'] },
      { id: 228, month: 9, milestones: [317], motif: 'cup-with-straw teddy-bear',
        en: ['Object Permanence - V', 'Hide a toy under one of two cups, slowly and in plain view. Your baby lifts a cup. Always using the same cup is easier; changing it makes the game hard.'],
        es: ['Permanencia del Objeto - V', 'Esconde un juguete bajo uno de dos vasos, despacio y a la vista. Tu bebé levanta un vaso. Usar siempre el mismo es más fácil; cambiarlo lo hace difícil.'] },
      { id: 276, month: 11, milestones: [320], motif: 'package teddy-bear',
        en: ['Object Permanence - VI', 'Put a toy into a box, close the lid and ask where it went. Let your baby find out how the lid opens. Then send a ball through a cardboard tube and wait at the other end.'],
        es: ['Permanencia del Objeto - VI', 'Mete un juguete en una caja, cierra la tapa y pregunta dónde quedó. Deja que tu bebé descubra cómo se abre. Luego manda una pelota por un tubo de cartón y espérenla al otro lado.'] },
    ],
  },
];
