import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const graspingAndHolding: Game[] = [
  {
    motif: 'baby bell',
    places: ['home', 'table', 'car'],
    groups: ['grasping', 'fingerDexterity'],
    objective: { en: 'Leads from the grasping reflex to holding and letting go on purpose.', es: 'Lleva del reflejo de agarre a sostener y soltar a propósito.' },
    materials: { en: 'A light rattle without small parts', es: 'Una sonaja ligera sin piezas pequeñas' },
    stages: [
      { id: 4, month: 0, milestones: [201, 202], motif: 'baby index-pointing-up',
        en: ['Hold My Finger', "Stroke your baby's palm with your finger until the hand closes. Wait, smile and let your baby hold on. Do the same with the other hand, so that both get their turn."],
        es: ['Agarra mi Dedo', 'Acaricia la palma de tu bebé con un dedo hasta que cierre la mano. Espera, sonríe y deja que te agarre. Haz lo mismo con la otra mano para que las dos participen.'] },
      { id: 52, month: 2, milestones: [202, 203],
        en: ['A Rattle in the Hand', "Touch the back of your baby's hand with a light rattle until the fist opens. Place the rattle in it and move the hand gently. The rattle will drop soon, that is normal."],
        es: ['Una Sonaja en la Mano', 'Toca el dorso de la mano de tu bebé con una sonaja ligera hasta que abra el puño. Pónsela en la mano y muévela con suavidad. Se le caerá pronto, es normal.'] },
      { id: 104, month: 4, milestones: [206, 208], motif: 'ring-buoy baby',
        en: ['Reach for the Ring', "Hold a teething ring in front of your baby's chest and wait. A slow hand needs time, so count to ten in silence. Bring the ring closer only if your baby gives up."],
        es: ['Alcanza el Aro', 'Sostén un aro de dentición frente al pecho de tu bebé y espera. Una mano lenta necesita tiempo: cuenta hasta diez en silencio. Acércalo solo si tu bebé se rinde.'] },
      { id: 152, month: 6, milestones: [210, 213],
        en: ['From Hand to Hand', 'Give your baby a toy, then offer a second one to the same hand. Many babies pass the first toy over to the free hand. If it drops instead, help the two hands meet in the middle.'],
        es: ['De una Mano a la Otra', 'Dale un juguete a tu bebé y ofrécele otro a la misma mano. Muchos bebés pasan el primero a la mano libre. Si se le cae, ayúdale a juntar las dos manos al centro.'] },
      { id: 200, month: 8, milestones: [216], motif: 'spoon spoon baby',
        en: ['One in Each Hand', 'Sit your baby at the table on your lap with two wooden spoons. Show how they knock together. When both hands are busy, offer a third thing and see how the problem is solved.'],
        es: ['Uno en Cada Mano', 'Sienta a tu bebé en tus piernas frente a la mesa con dos cucharas de madera. Muéstrale cómo suenan al chocarlas. Cuando tenga las dos manos ocupadas, ofrécele otra cosa y mira cómo lo resuelve.'] },
      { id: 249, month: 10, motif: 'pea-pod pinching-hand',
        en: ['Pick Up Soft Peas', 'Put a few well cooked peas, each pressed flat, on the clean table. Watch thumb and finger come together. Your baby sits upright and you stay close while eating.'],
        es: ['Recoger Chícharos Blandos', 'Pon en la mesa limpia unos chícharos bien cocidos y aplastados. Observa cómo se juntan el pulgar y el índice. Tu bebé debe estar sentado derecho y tú a su lado mientras come.'] },
      { id: 298, month: 12, motif: 'palms-up-together teddy-bear',
        en: ['Give It to Me, Please', 'Hold out your open hand and ask for the toy. Say thank you and give it straight back. Opening the hand on purpose is new, so start with large, light things.'],
        es: ['Dámelo, Por Favor', 'Extiende tu mano abierta y pídele el juguete. Dale las gracias y devuélveselo enseguida. Abrir la mano a propósito es algo nuevo: empieza con cosas grandes y ligeras.'] },
    ],
  },
];
