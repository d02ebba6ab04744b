import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const dressing: Game[] = [
  {
    motif: 't-shirt socks',
    places: ['home'],
    groups: ['dressing', 'propioception', 'fingerDexterity'],
    objective: { en: 'Practices dressing and undressing in small steps.', es: 'Practica vestirse y desvestirse en pasos pequeños.' },
    materials: { en: 'Loose everyday clothes', es: 'Ropa cómoda de todos los días' },
    stages: [
      { id: 363, month: 14, milestones: [622], motif: 'socks basket',
        en: ['Off With the Socks', 'Pull a sock down over the heel and leave the last bit to your child. Throw it into the laundry basket together. Once that works, begin with the sock half on.'],
        es: ['Fuera Calcetines', 'Baja el calcetín hasta pasar el talón y deja que tu hijo haga lo último. Échenlo juntos a la ropa sucia. Cuando le salga, empieza con el calcetín a medio quitar.'] },
      { id: 1059, month: 18, milestones: [628], motif: 't-shirt raised-hand',
        en: ['Arms Through the Tunnel', 'Call the sleeve a tunnel and wait at the other end for the hand. "Here it is!" If an arm gets stuck, widen the sleeve instead of pulling the hand.'],
        es: ['Brazos por el Túnel', 'Dile que la manga es un túnel y espera la manita al otro lado. "¡Aquí está!" Si el brazo se atora, abre más la manga en vez de jalarle la mano.'] },
      { id: 1154, month: 22, milestones: [632], motif: 'shorts',
        en: ['Pants Down, Pants Up', 'Choose pants with a loose elastic waist. Show how two thumbs go inside and push. Let your child do the front and help at the back, where it gets stuck.'],
        es: ['Pantalón Abajo, Pantalón Arriba', 'Escoge pantalones de resorte flojo. Muéstrale cómo meter los dos pulgares y empujar. Deja que haga la parte de adelante y ayúdale atrás, donde se atora.'] },
      { id: 1248, month: 26, milestones: [639, 643], motif: 't-shirt red-question-mark',
        en: ['Today You Choose', 'Lay out two shirts that both suit the weather. Your child picks one, finds the label and puts it at the back. Two choices are enough, a full closet is too much.'],
        es: ['Hoy Escoges Tú', 'Pon dos camisetas que sirvan para el clima de hoy. Tu hijo escoge una, busca la etiqueta y la pone atrás. Dos opciones bastan; el clóset entero es demasiado.'] },
      { id: 2010, month: 30, milestones: [646], motif: 'coat',
        en: ['The Jacket Flip Trick', "Lay the jacket open on the floor with the collar at your child's toes. Hands into the sleeves, and over the head it goes. Practice before you are in a hurry."],
        es: ['El Truco de la Chamarra', 'Pon la chamarra abierta en el piso con el cuello junto a los pies de tu hijo. Manos en las mangas ¡y arriba por encima de la cabeza! Practiquen cuando no haya prisa.'] },
      { id: 2105, month: 34, milestones: [650, 652], motif: 'teddy-bear t-shirt',
        en: ['Buttons for the Bear', 'Dress a large soft toy in an old shirt with big buttons that are sewn on firmly. Opening comes first, closing later. Stay near and check the buttons before each game.'],
        es: ['Botones Para el Oso', 'Viste un peluche grande con una camisa vieja de botones grandes y bien cosidos. Primero se aprende a abrir, después a cerrar. Quédate cerca y revisa los botones antes de jugar.'] },
      { id: 2198, month: 38, motif: 't-shirt musical-notes',
        en: ['Dressed Before the Song Ends', 'Lay out the clothes in order, from underwear to socks. Sing a long song and see how far your child gets. Help with one thing only, the one your child asks for.'],
        es: ['Vestirse Antes del Fin', 'Pon la ropa en orden, de la ropa interior a los calcetines. Canta una canción larga y mira hasta dónde llega. Ayuda solo con una cosa, la que te pida.'] },
    ],
  },
];
