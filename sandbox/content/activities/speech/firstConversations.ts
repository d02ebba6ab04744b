import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const firstConversations: Game[] = [
  {
    motif: 'baby speech-balloon',
    places: ['home', 'car', 'mealtime', 'social'],
    groups: ['selfReguation', 'memory'],
    objective: { en: 'Shows your baby that sounds bring an answer, the beginning of every conversation.', es: 'Le muestra a tu bebé que sus sonidos reciben respuesta, el inicio de toda conversación.' },
    materials: { en: 'Nothing but your face and voice', es: 'Solo tu cara y tu voz' },
    stages: [
      { id: 11, month: 0, milestones: [401, 402],
        en: ['Your Voice Up Close', "Hold your baby a forearm's length from your face and speak softly. Say the name often and leave pauses. If your baby looks away, it is time for a rest."],
        es: ['Tu Voz de Cerca', 'Sostén a tu bebé a un antebrazo de tu cara y háblale bajito. Di su nombre seguido y haz pausas. Si voltea la mirada, es hora de descansar.'] },
      { id: 60, month: 2, milestones: [403, 404],
        en: ['Coo and Answer', 'Wait until your baby makes a sound, then say the same sound back. Count to five and let the next one come. It feels slow, but this is how turns are learned.'],
        es: ['Gorjeo y Respuesta', 'Espera a que tu bebé haga un sonido y repítelo igual. Cuenta hasta cinco y deja que llegue el siguiente. Parece lento, pero así se aprenden los turnos.'] },
      { id: 111, month: 4, milestones: [405, 407], motif: 'baby musical-notes',
        en: ['High Voice, Low Voice', 'Tell the same short sentence in a high, a low and a whispering voice. See which one makes your baby smile. In the car, someone who is not driving can play it from the back seat.'],
        es: ['Voz Aguda, Voz Grave', 'Di la misma frase corta con voz aguda, grave y en susurro. Fíjate con cuál sonríe. En el carro puede jugarlo alguien que no maneje, desde el asiento de atrás.'] },
      { id: 159, month: 6, milestones: [411, 413], motif: 'mouth speech-balloon',
        en: ['Ba, Ma, Da', 'Say "ba-ba-ba" slowly so that your baby can see your lips. Wait for any answer and repeat it. Change to "ma" or "da" when your baby does.'],
        es: ['Ba, Ma, Da', 'Di "ba-ba-ba" despacio para que tu bebé vea tus labios. Espera cualquier respuesta y repítela. Cambia a "ma" o "da" cuando tu bebé lo haga.'] },
      { id: 207, month: 8, milestones: [414, 415], motif: 'door speech-balloon',
        en: ['Call From the Next Room', 'While your baby plays in a safe place with someone, call the name from next door. Come in with open arms when an answer comes. Call softly first, then from farther away.'],
        es: ['Llamar Desde el Otro Cuarto', 'Mientras tu bebé juega en un lugar seguro con alguien, llámalo desde el cuarto de al lado. Entra con los brazos abiertos cuando responda. Primero llama cerca, luego más lejos.'] },
      { id: 255, month: 10, milestones: [417], motif: 'teddy-bear speech-balloon',
        en: ['Uh-Oh, It Fell!', 'At mealtime, let a soft toy fall from the table and say "uh-oh!". Pick it up and wait. Soon your baby says it first, and that is nearly a word.'],
        es: ['¡Ay, Se Cayó!', 'A la hora de comer, deja caer un peluche de la mesa y di "¡ay!". Recógelo y espera. Pronto tu bebé lo dirá antes que tú, y eso ya es casi una palabra.'] },
      { id: 305, month: 12, motif: 'speech-balloon basketball',
        en: ['One Word, Many Meanings', 'When your child says "ba" for ball, answer with a full sentence: "Yes, the ball rolls away." Do not correct the sound. Just say the word clearly once more.'],
        es: ['Una Palabra, Muchos Sentidos', 'Cuando tu hijo diga "ota" por pelota, responde con una frase completa: "Sí, la pelota se va rodando". No corrijas el sonido. Solo di la palabra clara otra vez.'] },
    ],
  },
];
