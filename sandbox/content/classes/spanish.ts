/*
 * Supplies the Spanish-language classes as plain records with no logic of their own, and other
 * modules read them through the one exported array. The records stand in order of type: 81 to 83
 * are live, 84 to 86 on demand, 87 and 88 private. Instructor and topic are bare numbers that
 * point to records kept elsewhere, while title, prose and lessons stand inline. Summary,
 * description, experience, materials and the description of a lesson hold HTML, but titles and
 * tags are plain text. Nothing is computed here, so a wrong number or an unclosed tag goes out
 * just as it is typed.
 */
import type { ClassText } from './classText';

/**
 * Ages are first and last month, not years: the class on solid food has [4, 12] and its text
 * speaks of six months. Durations read hours, minutes, seconds, so '01:00:00' is the hour that the
 * text of class 87 promises and '00:00:12' is twelve seconds. Tags are one string, split by commas
 * without spaces; a motif is icon names split by single spaces. Several descriptions name the
 * instructor, so a new instructor number needs new prose too. Texts in backticks keep their line
 * breaks and indentation, which onOneLine in html.ts can fold into single spaces.
 */
export const spanish: ClassText[] = [
  {
    id: 81,
    type: 'live',
    instructor: 11,
    topic: 9,
    tags: 'sueño,noche,rutina',
    title: 'Dormir mejor el primer año',
    ages: [0, 12],
    motif: 'baby crescent-moon',
    summary: `<p>Una hora con otras familias desveladas. Entiende cómo duerme tu bebé y llévate un cambio pequeño para esta
      noche.</p>`,
    description: `
      <p>Tu bebé no duerme mal: duerme como bebé. Despertarse es normal, y aun así hay cosas que ayudan. Isabel te explica qué
      puedes cambiar, qué conviene esperar y cómo repartirse las noches. Nadie tiene que dejar llorar solo a su hijo.</p>
      <ul>
      <li>Qué es normal a los dos, a los seis y a los diez meses</li>
      <li>La cuna segura: boca arriba, colchón firme y nada más</li>
      <li>Tres pasos para cerrar el día</li>
      </ul>
      <p>Puedes venir en pijama, dar pecho o apagar la cámara cuando quieras.</p>`,
    experience: '<p>Siempre pregunto primero cómo durmió la mamá. Casi nadie se lo había preguntado.</p>',
    materials: '<p>Anota cómo fueron tus dos últimas noches.</p>',
    lessons: [
      {
        title: 'Tu noche, paso a paso',
        description: '<p>Una explicación corta, tu propio plan y tiempo para preguntas.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 82,
    type: 'live',
    instructor: 3,
    topic: 3,
    tags: 'rabietas,enojo,límites',
    title: 'Rabietas: qué ayuda',
    ages: [12, 36],
    motif: 'face-with-steam-from-nose child',
    summary: '<p>En el piso del súper, con todo mundo mirando. ¿Y ahora qué? Tres pasos fáciles de recordar.</p>',
    description: `
      <p>Una rabieta no se discute: se acompaña. Sofía te cuenta qué pasa en la cabeza de tu hijo, qué decir, qué callar y cómo
      no terminar gritando tú también. Y si ya gritaste, cómo arreglarlo.</p>
      <ul>
      <li>Primero la seguridad, luego pocas palabras, luego tiempo</li>
      <li>Sostener un "no" sin golpes ni amenazas</li>
      <li>Qué contestarles a la abuela y a la señora de la fila</li>
      </ul>`,
    experience:
      '<p>Mis papás me dejaban en el piso y seguían comprando. Funcionaba, pero hay formas más cariñosas.</p>',
    materials: '<p>Piensa en la última rabieta: ¿dónde estaban y qué hora era?</p>',
    lessons: [
      {
        title: 'La calma también se contagia',
        description: '<p>Practicamos con ejemplos de ustedes.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 83,
    type: 'live',
    instructor: 23,
    topic: 4,
    tags: 'papillas,alimentación,alergias',
    title: 'Empezar con los sólidos',
    ages: [4, 12],
    motif: 'avocado spoon',
    summary: '<p>¿Papilla o trocitos? ¿Frijoles desde cuándo? Una nutrióloga contesta y cocina contigo.</p>',
    description: `
      <p>No necesitas frasquitos ni recetas especiales. Con lo que ya cocinas, sin sal, tu bebé puede empezar alrededor de los
      seis meses. Carmen te enseña las texturas, los cortes seguros y un plan para el huevo y el cacahuate.</p>
      <ul>
      <li>Señales de que ya está listo</li>
      <li>Hierro: carne, frijoles, lentejas</li>
      <li>Arcadas o atragantamiento: cómo distinguirlos</li>
      <li>Nada de miel antes del año</li>
      </ul>`,
    experience: '<p>Traigan fotos del piso de su cocina. Siempre hay premio para la más dramática.</p>',
    materials: '<p>Un aguacate, una cuchara suave y un babero.</p>',
    lessons: [
      {
        title: 'De tu olla a su plato',
        description: '<p>Cocinamos una comida para toda la familia y apartamos la del bebé.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 84,
    type: 'on-demand',
    instructor: 17,
    topic: 1,
    tags: 'masaje,caricias',
    title: 'Masaje para bebés',
    ages: [0, 12],
    motif: 'open-hands baby',
    summary: '<p>Manos tibias, un cuarto sin frío y diez minutos tranquilos.</p>',
    description: `
      <p>El masaje es una plática sin palabras. Tú preguntas "¿puedo?" y tu bebé contesta con todo el cuerpo. Si hoy dice que no,
      mañana será otro día.</p>
      <ul>
      <li>Despierto, tranquilo y no justo después de comer</li>
      <li>Un aceite sin perfume, probado un día antes en una zona pequeña</li>
      <li>Hoy no, si tiene fiebre, ronchas o una vacuna reciente</li>
      </ul>`,
    experience: '<p>Mira su cara, no tus manos. Ahí está toda la técnica.</p>',
    materials: '<p>Una toalla y un poco de aceite sin perfume.</p>',
    lessons: [
      {
        title: 'Empezamos por las piernas',
        description: '<p>Seis movimientos sencillos para repetir en casa.</p>',
        duration: '00:00:12',
      },
    ],
  },
  {
    id: 85,
    type: 'on-demand',
    instructor: 21,
    topic: 10,
    tags: 'juego,juguetes,casa',
    title: 'Jugar con poco',
    ages: [6, 40],
    motif: 'package spoon socks',
    summary: '<p>Una caja, una cuchara y un calcetín: tres tardes resueltas.</p>',
    description: `
      <p>Teresa abre sus cajones y enseña a qué juegan los niños cuando no hay juguetes a la mano. Cada idea cambia según la edad,
      así que también les sirve a los hermanos.</p>
      <ul>
      <li>La caja que es barco, cama y tambor</li>
      <li>El calcetín que habla</li>
      <li>Qué cosas de la casa no son para jugar</li>
      </ul>`,
    experience: '<p>En mi salón, lo más peleado es una olla vieja sin asa.</p>',
    materials: '<p>Una caja grande, una cuchara de madera y un calcetín sin pareja.</p>',
    lessons: [
      {
        title: 'La caja',
        description: '<p>Cinco juegos con la misma caja de cartón.</p>',
        duration: '00:00:24',
      },
    ],
  },
  {
    id: 86,
    type: 'on-demand',
    instructor: 22,
    topic: 2,
    tags: 'seguridad,accidentes,casa',
    title: 'Un hogar seguro',
    ages: [0, 40],
    motif: 'house locked',
    summary: '<p>Recorre tu casa con un pediatra de urgencias. Llévate un desarmador.</p>',
    description: `
      <p>El doctor Luna va de la cocina a la azotea y te enseña lo que causa más accidentes. Casi todo se arregla en una tarde y
      cuesta poco.</p>
      <ul>
      <li>Muebles fijos a la pared y ventanas con protección</li>
      <li>Cubetas y tinas vacías, cisterna tapada</li>
      <li>Medicinas, cloro y pilas de botón bajo llave</li>
      </ul>`,
    experience: '<p>Prefiero verte aquí que en urgencias.</p>',
    materials: '<p>Un desarmador y diez calcomanías para marcar lo que falta.</p>',
    lessons: [
      {
        title: 'De la cocina a la azotea',
        description: '<p>Diez cosas que se arreglan hoy.</p>',
        duration: '00:00:36',
      },
    ],
  },
  {
    id: 87,
    type: 'private',
    instructor: 11,
    topic: 9,
    tags: 'sueño,asesoría',
    title: 'Tu plan de sueño',
    ages: [0, 36],
    motif: 'memo crescent-moon',
    summary:
      '<p>Una hora solo para tu familia. Tú cuentas cómo son las noches y te llevas un plan para dos semanas.</p>',
    description: `
      <p>Antes de hablar, anotas tres días de sueño, comidas y llanto. Después buscamos uno o dos cambios que de verdad puedan
      sostener, también si duermen varios en el mismo cuarto.</p>
      <ul>
      <li>Pueden venir el papá y la abuela</li>
      <li>Recibes el plan por escrito el mismo día</li>
      <li>Si ronca, hace pausas al respirar o no sube de peso, primero va el pediatra</li>
      </ul>`,
    experience: '<p>No hay familias raras. Hay cuartos chicos y gente cansada.</p>',
    materials: '<p>Tus notas de tres días.</p>',
    lessons: [
      {
        title: 'Hablemos de tus noches',
        description: '<p>Revisamos tus notas y escribimos el plan.</p>',
        duration: '01:00:00',
      },
    ],
  },
  {
    id: 88,
    type: 'private',
    instructor: 23,
    topic: 1,
    tags: 'lactancia,pecho,asesoría',
    title: 'Asesoría de lactancia',
    ages: [0, 24],
    motif: 'breast-feeding speech-balloon',
    summary:
      '<p>¿Te duele? ¿Crees que no le alcanza? No tienes que aguantar sola. Carmen te ve por video, con tu bebé en brazos.</p>',
    description: `
      <p>Dar pecho es natural y, muchas veces, nada fácil. Carmen observa una toma, te ayuda a cambiar la postura y te dice con
      claridad si tu bebé está comiendo bien. Si quieres combinar con fórmula o dejar el pecho, también te acompaña.</p>
      <ul>
      <li>Grietas, dolor, poca o mucha leche</li>
      <li>Extraer y guardar leche para volver al trabajo</li>
      <li>Con fiebre o un pecho rojo y caliente, llama hoy mismo a tu médico</li>
      </ul>`,
    experience: '<p>La primera frase que digo casi siempre es: "Lo estás haciendo muy bien". Y es verdad.</p>',
    materials: '<p>Un cojín, un vaso de agua y el último peso de tu bebé.</p>',
    lessons: [
      {
        title: 'Tú, tu bebé y yo',
        description: '<p>Miramos una toma con calma y probamos otra postura.</p>',
        duration: '00:45:00',
      },
    ],
  },
];
