/*
 * Supplies Spanish articles for parents of babies from four to six months, again as a constant
 * array of metadata and HTML bodies with no logic of its own. The related lists tie the entries
 * into small groups, such as sleep with safe sleep and the parent's own wellbeing, and every
 * number in them belongs to an entry of this same array. Some advice is repeated across bodies
 * instead of being shared: 913, 919 and 922 all say that the baby is laid down to sleep on the
 * back, so a change to such a rule has to be made in each of them.
 */
import type { ArticleText } from '../articleText';

/**
 * Ids run from 913 to 925 without a gap, and related links go both ways: 918 lists 922 and 923,
 * and both list 918. Adding or removing an entry therefore means editing the other end too.
 * Entries without activities, tied articles or other optional data leave the key out instead of
 * giving an empty list, as 921 does with activities and 914 with related, so readers must allow
 * for undefined. Activity numbers are not tied to one age or language: 69 appears in 913 here and
 * in the English article 804. Lists such as tags are not sorted; 919 has [6, 4] and 923 has [4,
 * 6].
 */
export const spanishAtFourToSixMonths: ArticleText[] = [
  {
    id: 913,
    title: 'Boca abajo, de a poquito',
    category: 1,
    author: 'Júlia Santos, fisioterapeuta',
    ages: [4, 6],
    activities: [101, 124, 69],
    tags: [1],
    related: [922],
    motif: 'baby flexed-biceps',
    views: 980,
    shares: 88,
    html: `
      <p>Hay bebés que boca abajo parecen reyes mirando su reino, y otros que protestan a los diez segundos. Si el
      tuyo protesta, no hiciste nada mal: su cabeza pesa mucho y sus brazos apenas aprenden a empujar.</p>
      <h3>Poco tiempo, muchas veces</h3>
      <p>Dos o tres minutos después de cada cambio de pañal suman más que una sola batalla en la tarde.</p>
      <ul>
      <li>Acuéstate frente a él. Tu cara es el mejor juguete.</li>
      <li>Ponle una toalla enrollada bajo el pecho, con los brazos por delante.</li>
      <li>Recuéstalo sobre tu pecho, si no tienes nada de sueño.</li>
      <li>Pon un espejo a un lado y luego al otro.</li>
      </ul>
      <p>Cuando baje la cabeza y se queje, descansen. Luego lo intentan otra vez.</p>
      <p>Boca abajo es para cuando está despierto y tú lo miras. <strong>Para dormir, siempre boca arriba.</strong> Si
      siempre voltea hacia el mismo lado o se le está aplanando la cabeza, coméntalo pronto con su pediatra: con
      ejercicios sencillos suele mejorar.</p>
    `,
  },
  {
    id: 914,
    title: 'Sus manos descubren el mundo',
    category: 2,
    author: 'Teresa Vega, educadora de preescolar',
    ages: [4, 6],
    activities: [104, 152],
    tags: [1],
    motif: 'raised-hand yo-yo',
    views: 390,
    shares: 27,
    html: `
      <p>Hace unas semanas tenía los puños cerrados. Ahora sus manos se encuentran en el centro, se estudian y se van
      juntas a la boca. Lo que sigue son tus lentes, tu pelo y tu taza de café.</p>
      <p>Primero agarra con toda la palma y todavía no sabe soltar cuando quiere. Por eso la sonaja le cae en la
      nariz. Hacia los seis meses ya pasa las cosas de una mano a la otra.</p>
      <h3>Cosas buenas para agarrar</h3>
      <ul>
      <li>un aro ligero o una pelota con agujeros grandes,</li>
      <li>un trapito de algodón con un nudo,</li>
      <li>una cuchara de madera limpia,</li>
      <li>tu dedo, que sigue siendo su favorito.</li>
      </ul>
      <p>Ponlo frente a su pecho y espera. Deja que lo vea, que apunte, que falle y que vuelva a intentar.</p>
      <p>Todo termina en la boca, y así debe ser. Por eso revisa que no haya botones, ojitos ni costuras flojas, y
      aleja desde hoy las bebidas calientes.</p>
    `,
  },
  {
    id: 915,
    title: 'Lo que ve tu bebé',
    category: 3,
    author: 'Dr. Andrés Luna, pediatra',
    ages: [4, 6],
    activities: [107, 115],
    tags: [5],
    motif: 'eyes rainbow',
    views: 615,
    shares: 49,
    html: `
      <p>Cuando nació, tu cara era una mancha suave a la distancia de tus brazos. Hoy distingue los colores, sigue al
      gato por toda la sala y te reconoce antes de que hables.</p>
      <p>Sus dos ojos ya trabajan en equipo. Por eso calcula mejor qué tan lejos está un juguete y estira la mano.
      Pronto buscará con la mirada lo que se le cae: empieza a sospechar que las cosas siguen ahí aunque no las
      vea.</p>
      <h3>Para jugar a mirar</h3>
      <ul>
      <li>Mueve despacio un pañuelo de colores. ¿Lo sigue?</li>
      <li>Siéntense en la ventana y cuéntale quién pasa.</li>
      <li>Enséñale dos juguetes, esconde uno un momento y devuélvelo.</li>
      </ul>
      <p>Si voltea la cara, no es que se aburra. Está descansando. Espera y volverá.</p>
      <p>Después de los cuatro meses los dos ojos deben mirar hacia el mismo lado. Llévalo a revisar si uno se le
      desvía, si en las fotos una pupila sale blanca o si no sigue nada con la mirada.</p>
    `,
  },
  {
    id: 916,
    title: 'Platicar con quien todavía no habla',
    category: 4,
    author: 'Kofi Mensah, terapeuta del lenguaje',
    ages: [4, 6],
    activities: [111, 137],
    tags: [6],
    related: [924],
    motif: 'speaking-head baby',
    views: 830,
    shares: 102,
    html: `
      <p>"Aguuu", dice tu bebé. "¿De veras? ¿Y luego?", contestas. Una pausa. "¡Agaaa!". Felicidades: eso fue una
      plática. Y lo más importante fue la pausa.</p>
      <p>Mucho antes de las palabras, los bebés aprenden cómo funciona una conversación: uno habla, el otro escucha y
      los dos se miran.</p>
      <h3>Ya sabes hacerlo</h3>
      <p>Seguro le hablas con voz aguda, despacio y alargando las vocales. No te dé pena. A los bebés les encanta esa
      melodía y les ayuda a separar las palabras.</p>
      <ul>
      <li>Repite un sonido que él haya hecho y espera su respuesta.</li>
      <li>Cuéntale lo que haces: "Ahora va el otro pie".</li>
      <li>Cántale lo que te cantaban a ti.</li>
      <li>Háblale en tu idioma. Si en casa hay dos, en los dos.</li>
      </ul>
      <p>No tienes que hablar todo el día. El silencio también se disfruta. Si no reacciona a tu voz ni a los ruidos
      fuertes, o cada semana hace menos sonidos, pide una prueba de audición.</p>
    `,
  },
  {
    id: 917,
    title: 'Viento, pasto y hierbabuena',
    category: 5,
    author: 'Júlia Santos, fisioterapeuta',
    ages: [4, 6],
    activities: [139, 142],
    tags: [1],
    motif: 'leaf-fluttering-in-wind herb',
    views: 288,
    shares: 24,
    html: `
      <p>Para despertar los sentidos de tu bebé no hay que comprar nada. Abre la ventana: entra el aire, canta un
      pájaro, huele a lluvia.</p>
      <p>Los bebés arman el mundo con pedacitos. El pasto hace cosquillas en los pies y una voz dice "pasto". La
      toalla raspa un poco; tu cuello es suave.</p>
      <h3>Una cosa a la vez</h3>
      <ul>
      <li>Acaríciale el brazo con un pañuelo y luego con una toallita. ¿Con cuál abre más los ojos?</li>
      <li>Frota hierbabuena entre tus dedos y deja que la huela de lejitos.</li>
      <li>Mete sus pies en agua tibia y haz olitas, siempre con una mano sobre él.</li>
      <li>Acuéstense bajo un árbol y miren las hojas.</li>
      </ul>
      <p>Cuando bosteza, le da hipo, voltea la cabeza o abre mucho los dedos, te está diciendo que ya fue suficiente.
      Entonces abrázalo y quédense quietos.</p>
      <p>Antes de los seis meses, los paseos son a la sombra, con gorrito y ropa ligera.</p>
    `,
  },
  {
    id: 918,
    title: 'Dormía tan bien... ¿qué pasó?',
    category: 6,
    author: 'Isabel Torres, asesora de sueño infantil',
    ages: [4, 6],
    activities: [144],
    tags: [2],
    related: [922, 923],
    motif: 'alarm-clock yawning-face',
    views: 1455,
    shares: 260,
    html: `
      <p>Cerca de los cuatro meses, muchos bebés que ya dormían tramos largos vuelven a despertarse cada dos horas.
      Parece un retroceso, pero es una maduración: ahora su sueño va por ciclos, como el tuyo, con un pequeño
      despertar entre uno y otro. Tú te das la vuelta. Él te llama.</p>
      <h3>Para sobrevivir estas semanas</h3>
      <ul>
      <li><strong>Espera un momento.</strong> A veces se queja dormido. Cuenta hasta treinta antes de ir.</li>
      <li><strong>Noches aburridas:</strong> poca luz, pocas palabras.</li>
      <li><strong>Días con luz:</strong> salgan en la mañana, aunque sea al patio.</li>
      <li><strong>Los mismos tres pasos</strong> cada noche: lavarse, comer, cantar. Y de vez en cuando, acuéstalo con
      sueño pero despierto.</li>
      </ul>
      <p>A esta edad todavía es normal que coma de noche. El cereal en el biberón no lo hace dormir más, y se puede
      atragantar.</p>
      <p>Si son dos en casa, túrnense: uno hasta las dos y el otro después. Cuatro horas seguidas cambian la vida. Si
      ronca, hace pausas al respirar o sube poco de peso, llama a su pediatra.</p>
    `,
  },
  {
    id: 919,
    title: 'La abuela lo hace distinto',
    category: 7,
    author: 'Sofía Ramírez, psicóloga infantil',
    ages: [4, 6],
    activities: [55],
    tags: [6, 4],
    motif: 'old-woman baby two-hearts',
    views: 1090,
    shares: 310,
    html: `
      <p>Lo arrulla de otra manera, le canta otras canciones y jura que tú de bebé nunca llorabas. Para tu bebé es una
      suerte. Aprende que hay varios brazos en los que está a salvo, y eso no le quita nada a lo que tiene
      contigo.</p>
      <h3>Lo que puede ser diferente</h3>
      <p>El orden, las canciones, la ropa, cómo lo carga. Deja que el papá, la abuela o el tío encuentren su propio
      modo. Si corriges cada detalle, te van a devolver al bebé cada vez que llore.</p>
      <h3>Lo que no se negocia</h3>
      <ul>
      <li>Duerme boca arriba, en su cuna, sin almohada ni cobijas.</li>
      <li>Nada de miel, agua, tés ni "una probadita" antes de tiempo.</li>
      <li>En el carro, siempre en su silla.</li>
      <li>Nadie fuma cerca de él.</li>
      <li>Nunca se le sacude, por más que llore.</li>
      </ul>
      <p>Dilo con cariño: "Cuando yo nací no se sabía. Ahora los pediatras lo recomiendan así". Ayuda que lo oiga del
      doctor, así que invítala a la próxima consulta.</p>
      <p>Y luego vete a dormir una siesta. Está en buenas manos.</p>
    `,
  },
  {
    id: 920,
    title: '¿Ya puede comer?',
    category: 8,
    author: 'Carmen Ortega, nutrióloga infantil',
    ages: [4, 6],
    activities: [122, 164],
    tags: [3, 5],
    related: [921],
    motif: 'avocado bowl-with-spoon',
    views: 1490,
    shares: 402,
    html: `
      <p>No le quita los ojos a tu taco, y tu suegra dice que ya es hora. Los pediatras dicen: alrededor de los seis
      meses, cuando su cuerpo esté listo, y nunca antes de los cuatro.</p>
      <h3>Las señales</h3>
      <ul>
      <li>Se sienta con un poco de apoyo y sostiene bien la cabeza.</li>
      <li>Ya no empuja todo hacia afuera con la lengua.</li>
      <li>Mira la comida y abre la boca.</li>
      </ul>
      <p>Despertarse de noche o chuparse las manos no significa que tenga hambre de papilla.</p>
      <h3>Por dónde empezar</h3>
      <p>Una o dos cucharadas al día bastan. Empieza con algo que tenga hierro: carne molida muy fina, frijoles o
      lentejas en puré. Después, verduras y frutas en el orden que quieras: aguacate, calabacita, mango, camote.
      También puede agarrar bastones de verdura cocida, si los aplastas fácil con dos dedos.</p>
      <p>La leche materna o la fórmula sigue siendo lo principal hasta el año.</p>
      <p>El huevo y el cacahuate, molido y diluido, se dan pronto, porque así hay menos alergias. Si tiene eccema
      fuerte o ya es alérgico a algo, pregunta antes a su pediatra.</p>
    `,
  },
  {
    id: 921,
    title: 'Agua, miel y tecitos: lo que todavía no',
    category: 8,
    author: 'Carmen Ortega, nutrióloga infantil',
    ages: [4, 6],
    tags: [3, 5],
    related: [920],
    motif: 'honey-pot teapot no-entry',
    views: 1380,
    shares: 455,
    html: `
      <p>Con las mejores intenciones, alguien te va a recomendar un té de anís, una gotita de miel o un biberón de
      agua "porque hace calor". Aquí tienes las respuestas, para leerlas en voz alta.</p>
      <table>
      <tr><th>¿Qué?</th><th>¿Cuándo?</th></tr>
      <tr><td>Agua</td><td>desde los 6 meses, unos traguitos con la comida</td></tr>
      <tr><td>Miel</td><td>después del año; antes, ni cocida ni en el chupón</td></tr>
      <tr><td>Tés e infusiones</td><td>no los necesita</td></tr>
      <tr><td>Leche de vaca para tomar</td><td>después del año</td></tr>
      <tr><td>Jugo</td><td>después del año, y mejor la fruta entera</td></tr>
      <tr><td>Sal y azúcar</td><td>lo más tarde posible</td></tr>
      </table>
      <h3>¿Por qué?</h3>
      <p>La miel puede traer una bacteria que causa botulismo, una parálisis muy grave en bebés. El agua, antes de los
      seis meses, le llena el estómago sin alimentarlo y, en cantidad, le baja la sal de la sangre. Algunos tés, como
      el de anís estrella, han intoxicado a bebés.</p>
      <p>Cuando haga calor, ofrécele pecho o fórmula más seguido. La fórmula se prepara siempre con las medidas
      exactas del bote: ni más agua para que rinda, ni más polvo para que engorde.</p>
    `,
  },
  {
    id: 922,
    title: 'Dormir seguro cuando ya se da la vuelta',
    category: 8,
    author: 'Isabel Torres, asesora de sueño infantil',
    ages: [4, 6],
    tags: [2, 5],
    related: [918, 913],
    motif: 'sleeping-face crescent-moon',
    views: 1430,
    shares: 389,
    html: `
      <p>Lo acuestas boca arriba y a las dos de la mañana lo encuentras boca abajo. ¿Hay que voltearlo? Si ya se da la
      vuelta solo hacia los dos lados, no. Pero tú siempre lo acuestas boca arriba.</p>
      <h3>La cuna más aburrida es la más segura</h3>
      <ul>
      <li>Colchón firme y plano, con sábana ajustada. Nada más.</li>
      <li>Sin almohada, cobijas, protectores, peluches ni nidos.</li>
      <li>Si hace frío, un saco de dormir de su talla.</li>
      <li>En tu cuarto, por lo menos los primeros seis meses, pero en su propia cama.</li>
      </ul>
      <p><strong>Deja de envolverlo como taquito en cuanto empiece a girarse.</strong> Necesita los brazos libres.</p>
      <h3>Fuera de la cuna</h3>
      <p>La silla del carro, el columpio y la mecedora no son para dormir. Al llegar, pásalo a una superficie plana. Y
      nunca te duermas con él en un sofá o un sillón: es lo más peligroso de todo. Si sientes que se te cierran los
      ojos mientras come, acuéstalo en su cuna.</p>
      <p>Comparte esta lista con todos los que lo cuidan. Así se previene la muerte de cuna.</p>
    `,
  },
  {
    id: 923,
    title: 'Cuando la que no está bien eres tú',
    category: 9,
    author: 'Naomi Tanaka, psicóloga perinatal',
    ages: [4, 6],
    tags: [4, 6],
    related: [918, 925],
    motif: 'mending-heart people-hugging',
    views: 1210,
    shares: 365,
    html: `
      <p>Todos te dicen que disfrutes, y tú lloras en la regadera. O no sientes nada. O tu bebé duerme y tú sigues
      despierta, dándole vueltas a todo. Les pasa a muchas mamás y también a papás, aunque casi nadie lo cuenta.</p>
      <p>La tristeza de los primeros días se va en unas dos semanas. Si dura más, o empieza meses después, puede ser
      una depresión posparto. Es una enfermedad, tiene tratamiento y no dice nada de cuánto quieres a tu hijo.</p>
      <h3>Pide ayuda si por dos semanas o más</h3>
      <ul>
      <li>estás triste, vacía o irritable casi todos los días,</li>
      <li>nada te da gusto,</li>
      <li>no puedes dormir ni cuando el bebé duerme,</li>
      <li>tienes mucho miedo o mucha culpa.</li>
      </ul>
      <h3>Basta una frase</h3>
      <p>"No estoy bien y necesito ayuda". Díselo a tu doctora, a la partera, al pediatra o a una amiga que te
      acompañe. En Estados Unidos hay una línea gratuita, también en español, a toda hora: 1-833-852-6262.</p>
      <p>Si piensas en hacerte daño o en hacérselo a tu bebé, llama ahora mismo al número de emergencias.</p>
    `,
  },
  {
    id: 924,
    title: 'Las primeras carcajadas',
    category: 10,
    author: 'Teresa Vega, educadora de preescolar',
    ages: [4, 6],
    activities: [121, 120],
    tags: [1, 4],
    related: [916],
    motif: 'baby grinning-squinting-face',
    views: 790,
    shares: 188,
    html: `
      <p>Suele pasar por una tontería. Papá estornuda, el perro se sacude, se rompe una hoja de papel, y de tu bebé
      sale un sonido que nadie había oído. La mayoría suelta su primera carcajada entre los tres y los cinco
      meses.</p>
      <h3>Lo que da risa a esta edad</h3>
      <ul>
      <li>tu cara que desaparece detrás de un trapito y vuelve,</li>
      <li>besos tronados en la panza,</li>
      <li>una voz grave que de repente se hace agudita,</li>
      <li>su hermana mayor, haga lo que haga.</li>
      </ul>
      <p>El secreto está en la espera: "Ahí voy... ahí voy..." y llegas. Hazlo despacio, para que adivine lo que
      sigue. Adivinar es la mitad del chiste.</p>
      <p>Si deja de reír y se queda serio o se queja, fue demasiado. La próxima vez, más suave. Y al cargarlo, sostén
      siempre su cabeza y no lo lances al aire.</p>
      <p>Grábalo, claro que sí. Pero en la segunda vuelta guarda el celular, porque se está riendo contigo.</p>
    `,
  },
  {
    id: 925,
    title: 'Volver al trabajo sin dejar el pecho',
    category: 9,
    author: 'Carmen Ortega, asesora de lactancia',
    ages: [4, 6],
    tags: [3, 6],
    related: [923],
    motif: 'breast-feeding briefcase',
    views: 1030,
    shares: 244,
    html: `
      <p>Se acaba el permiso y tienes un nudo en la garganta. Se puede trabajar y seguir dando pecho, todo el día,
      solo en casa o a medias. Cada toma cuenta, y ninguna mezcla es un fracaso.</p>
      <h3>Dos semanas antes</h3>
      <ul>
      <li>Empieza a extraerte leche una vez al día, de preferencia en la mañana.</li>
      <li>Deja que otra persona le ofrezca el biberón o el vasito, sin ti en el cuarto.</li>
      <li>Pregunta en tu trabajo por el lugar y los horarios. En muchos países tienes derecho por ley a pausas y a un
      espacio privado que no sea el baño.</li>
      </ul>
      <h3>La leche</h3>
      <p>Recién extraída dura hasta 4 horas fuera del refrigerador, unos 4 días adentro y unos 6 meses en el
      congelador. Anota la fecha. Entíbiala en agua caliente, nunca en el microondas: se calienta disparejo y
      quema.</p>
      <h3>El reencuentro</h3>
      <p>Al llegar, antes de la cena y de los mensajes, siéntate con tu bebé. Muchos piden más pecho en la tarde y en
      la noche. Así se ponen al día, los dos.</p>
      <p>Si te duele, te da fiebre o sientes que baja tu leche, busca a una asesora de lactancia. Casi todo tiene
      solución.</p>
    `,
  },
];
