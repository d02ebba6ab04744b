import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const eatingAndDrinking: Game[] = [
  {
    motif: 'baby bowl-with-spoon',
    places: ['home', 'table', 'mealtime'],
    groups: ['selfReguation', 'grasping'],
    objective: { en: 'Leads step by step to eating with pleasure and independence.', es: 'Lleva paso a paso a comer con gusto y de forma independiente.' },
    materials: { en: 'What your baby eats or drinks anyway', es: 'Lo que tu bebé come o toma normalmente' },
    stages: [
      { id: 18, month: 0, milestones: [601], motif: 'baby baby-bottle',
        en: ['Reading Hunger Signs', 'Look for early signs: smacking lips, a turning head, hands at the mouth. Offer the breast or bottle before crying begins. When your baby lets go and relaxes, the meal is over.'],
        es: ['Leer las Señales de Hambre', 'Busca las primeras señales: chasquea los labios, voltea la cabeza, se lleva las manos a la boca. Ofrécele el pecho o el biberón antes de que llore. Cuando suelte y se relaje, ya terminó.'] },
      { id: 68, month: 2, milestones: [604], motif: 'breast-feeding baby-bottle',
        en: ['A Calm Place to Feed', 'Switch off what flickers or talks and sit comfortably. Look at your baby while drinking and pause for a burp. Hold the bottle yourself; never prop it up.'],
        es: ['Un Lugar Tranquilo Para Comer', 'Apaga lo que parpadee o haga ruido y siéntate a gusto. Mira a tu bebé mientras toma y haz una pausa para el eructo. Sostén tú el biberón; nunca lo dejes apoyado.'] },
      { id: 117, month: 4, milestones: [604, 606], motif: 'fork-and-knife-with-plate baby',
        en: ['At the Table With You', 'Take your baby on your lap while the family eats. Let them hold a clean baby spoon and watch your mouth. Real food waits until about six months; ask your pediatrician.'],
        es: ['En la Mesa Contigo', 'Sienta a tu bebé en tus piernas mientras la familia come. Deja que sostenga una cuchara limpia para bebé y mire tu boca. La comida espera hasta cerca de los seis meses; pregunta a tu pediatra.'] },
      { id: 164, month: 6, milestones: [611, 612],
        en: ['The First Spoonfuls', 'Sit your baby upright and hold a soft spoon with puree in front of the lips. Wait until the mouth opens. Turned away means no, and tomorrow is another day.'],
        es: ['Las Primeras Cucharadas', 'Sienta a tu bebé derecho y acerca a sus labios una cuchara suave con puré. Espera a que abra la boca. Si voltea la cara, es un no, y mañana será otro día.'] },
      { id: 214, month: 8, milestones: [614, 615], motif: 'carrot baby',
        en: ['Soft Sticks to Hold', 'Steam carrot or squash until you can crush it between two fingers, and cut it into sticks. Your baby holds one and tries. Sit opposite and stay there for the whole meal.'],
        es: ['Bastones Blandos Para Agarrar', 'Cuece al vapor zanahoria o calabaza hasta aplastarla con dos dedos y córtala en bastones. Tu bebé agarra uno y prueba. Siéntate enfrente y quédate durante toda la comida.'] },
      { id: 262, month: 10, milestones: [616], motif: 'tumbler-glass baby',
        en: ['Sips From an Open Cup', 'Fill a small cup with a finger of water. Hold it together with your baby and tip it slowly. Most of it lands on the bib at first, which is part of learning.'],
        es: ['Sorbos de un Vaso Abierto', 'Pon un dedo de agua en un vaso pequeño. Sosténganlo juntos e inclínalo despacio. Al principio casi todo cae en el babero, y eso es parte de aprender.'] },
      { id: 312, month: 12, milestones: [619, 620], motif: 'spoon spoon pot-of-food',
        en: ['Two Spoons at Lunch', 'Your child gets one spoon, you use the other. Thick food like mashed beans stays on it best. Load the spoon and let your child bring it to the mouth.'],
        es: ['Dos Cucharas en la Comida', 'Tu hijo tiene una cuchara y tú usas la otra. La comida espesa, como los frijoles molidos, se queda mejor. Llena la cuchara y deja que él la lleve a la boca.'] },
    ],
  },
];
