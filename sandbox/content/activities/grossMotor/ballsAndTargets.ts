import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const ballsAndTargets: Game[] = [
  {
    motif: 'basketball basket',
    places: ['home', 'outside', 'social'],
    groups: ['throwing', 'balanceCoordination', 'spatialAwareness'],
    objective: { en: 'Trains throwing, aim and balance.', es: 'Entrena el lanzamiento, la puntería y el equilibrio.' },
    materials: { en: 'A soft ball and a basket', es: 'Una pelota suave y una canasta' },
    stages: [
      { id: 320, month: 13, milestones: [127],
        en: ['Ball Into the Big Basket', "Set a wide basket right in front of your child's feet. Drop a ball in and give the next one to your child. Letting go at the right moment is the hard part, so cheer for every try."],
        es: ['La Pelota a la Canasta Grande', 'Pon una canasta ancha justo frente a los pies de tu hijo. Deja caer una pelota y dale la siguiente. Lo difícil es soltarla en el momento justo, así que festeja cada intento.'] },
      { id: 1018, month: 17, motif: 'socks running-shoe',
        en: ['Throw and Fetch', "Throw a soft ball a short way and run after it together. Then it is your child's turn to throw. Use a rolled pair of socks indoors, it does not roll under the sofa."],
        es: ['Lanza y Ve por Ella', 'Lanza una pelota suave cerca y corran juntos por ella. Luego le toca lanzar a tu hijo. Dentro de la casa usa un par de calcetines enrollados: no se van debajo del sofá.'] },
      { id: 1113, month: 21, motif: 'couch-and-lamp basketball',
        en: ['Throw Over the Sofa', 'One of you stands in front of the sofa, the other behind it. Throw the ball over and call "Here it comes!". If the sofa is too high, throw over a row of cushions.'],
        es: ['Lanzar por Encima del Sofá', 'Uno se para delante del sofá y el otro detrás. Lancen la pelota por encima y griten "¡Ahí va!". Si el sofá es muy alto, lancen sobre una fila de cojines.'] },
      { id: 1208, month: 25, milestones: [142],
        en: ['Step and Throw', 'Lay a strip of tape on the floor. Show how to step on it with one foot and throw at the same time. Move the basket one step away when three throws in a row go in.'],
        es: ['Un Paso y Lanza', 'Pega una tira de cinta en el piso. Muéstrale cómo pisarla con un pie y lanzar al mismo tiempo. Aleja la canasta un paso cuando entren tres tiros seguidos.'] },
      { id: 1302, month: 29, milestones: [150], motif: 'volleyball raising-hands',
        en: ['Catch in a Towel', 'Hold a towel between the two of you and lay a soft ball in the middle. Count to three and throw the ball up together. At first it is enough to roll it from one side to the other.'],
        es: ['Atrapar con la Toalla', 'Sostengan una toalla entre los dos y pongan una pelota suave en medio. Cuenten hasta tres y láncenla juntos hacia arriba. Al principio basta con rodarla de un lado al otro.'] },
      { id: 2064, month: 33,
        en: ['Bounce and Catch', 'Bounce a large ball once so that it comes up in front of your child\'s tummy. Say "Arms out!" before it arrives. Stand closer if your child turns the face away.'],
        es: ['Bota y Atrapa', 'Bota una pelota grande una vez para que le llegue a la altura de la panza. Dile "¡Brazos listos!" antes de que llegue. Acércate más si voltea la cara.'] },
      { id: 2158, month: 37, motif: 'basketball bullseye',
        en: ['Three Baskets, Three Distances', 'Set up a near, a middle and a far basket. Your child chooses where to aim and says it before the throw. Count the hits of the whole family, not who wins.'],
        es: ['Tres Canastas, Tres Distancias', 'Coloca una canasta cerca, otra en medio y otra lejos. Tu hijo escoge a cuál tirar y lo dice antes de lanzar. Cuenten los aciertos de toda la familia, no quién gana.'] },
    ],
  },
];
