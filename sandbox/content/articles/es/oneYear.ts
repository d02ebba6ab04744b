/*
 * Supplies a fixed set of Spanish parenting articles for children just past their first birthday,
 * as plain data with no functions or mutable logic. Each entry pairs metadata (numeric category,
 * tags and activity references, an age range, view and share counts) with a body held as an HTML
 * string. Entries point to one another by id through `related`, so the ids tie the set together.
 * The shape comes from a type-only import, which is erased on compilation, so loading this module
 * pulls in nothing at run time.
 */
import type { ArticleText } from '../articleText';

/**
 * Keep ids unique and `related` links mutual: 901 lists 902 and 906, and both list 901; 904 and
 * 911 list each other. Renumbering an entry means updating its partners. `related` and
 * `activities` are left out when there is nothing to list (909 has neither), so readers must
 * handle undefined. `ages` is in months, as the prose shows: [13, 15] fits the advice about
 * fifteen months. `motif` holds space-separated names, hyphenated inside, so a space starts a new
 * name. In `html`, quotes need no escaping, but a backtick or a dollar sign before a brace would
 * break the template literal; its newlines and indentation stay in the string.
 */
export const spanishAtOneYear: ArticleText[] = [
  {
    id: 901,
    title: 'Cómo juega tu hijo después del primer año',
    category: 3,
    author: 'Teresa Vega, educadora de preescolar',
    ages: [13, 15],
    activities: [324, 1159],
    tags: [1, 6],
    related: [902, 906],
    motif: 'teddy-bear brick child',
    views: 1320,
    shares: 174,
    html: `
      <p>Hasta hace poco, todo iba a la boca. Ahora el cepillo va al pelo, la taza se toma de a mentiras y el control
      remoto es un teléfono. Tu hijo empieza a jugar a que las cosas "son de verdad", y para eso no necesita juguetes
      caros.</p>
      <h3>¿Juego lo suficiente con él?</h3>
      <p>Los niños no cuentan los minutos, pero sí notan si estás. Diez minutos en el piso con el celular en otro
      cuarto valen más que una hora a medias. ¿Llegaste sin fuerzas del trabajo? Acuéstate en la alfombra y deja que
      te trepe encima. Eso también es jugar.</p>
      <h3>Menos es más</h3>
      <ul>
      <li>Deja a la mano cinco o seis juguetes y guarda el resto. Cada dos semanas, cámbialos.</li>
      <li>Presta la cocina: tazones, cucharas de madera, tapas, un colador.</li>
      <li>Si algo cabe por un tubo de papel higiénico, es demasiado chico para él.</li>
      </ul>
      <p>Va a repetir lo mismo veinte veces. Así comprueba que la torre siempre se cae y que tú siempre te ríes.
      Cuando algo no le salga, espera a que te mire y ayúdalo solo con el siguiente pasito.</p>
      <p>Platica con tu pediatra si a los quince meses no te muestra cosas, no imita lo que haces o dejó de hacer algo
      que ya hacía.</p>
    `,
  },
  {
    id: 902,
    title: 'Manos ocupadas',
    category: 2,
    author: 'Teresa Vega, educadora de preescolar',
    ages: [13, 15],
    activities: [352, 350, 1072],
    tags: [1],
    related: [901],
    motif: 'hand-with-fingers-splayed spoon',
    views: 410,
    shares: 35,
    html: `
      <p>El pulgar y el índice ya trabajan juntos, como una pincita. Por eso tu hijo recoge cada miga del piso y te la
      entrega con mucha seriedad. Dale algo mejor que hacer con esos dedos.</p>
      <h3>Cuatro ideas con lo que hay en casa</h3>
      <ul>
      <li><strong>El buzón:</strong> haz una ranura en una caja de zapatos y dale tarjetas gruesas para echar.</li>
      <li><strong>Tapas:</strong> junta recipientes de plástico. Primero las quita; ponerlas tarda unos meses
      más.</li>
      <li><strong>Cinta en la mesa:</strong> pega unas tiras anchas y deja que las despegue contigo al lado.</li>
      <li><strong>Plátano en trocitos blandos:</strong> para agarrar y, claro, para comer.</li>
      </ul>
      <p>Dale tiempo. Lo que tú resuelves en un segundo, para él es un trabajo de cinco minutos, y de los buenos.</p>
      <p>Todo lo que no se come debe ser más grande que su boca. Revisa debajo del sofá de vez en cuando: monedas,
      pilas de botón e imanes aparecen donde menos lo esperas, y son muy peligrosos si se los traga.</p>
    `,
  },
  {
    id: 903,
    title: 'Primeros pasos, ¿primeros zapatos?',
    category: 1,
    author: 'Júlia Santos, fisioterapeuta',
    ages: [13, 15],
    activities: [365, 1001],
    tags: [1, 5],
    motif: 'footprints running-shoe',
    views: 935,
    shares: 82,
    html: `
      <p>Tu prima cuenta que el suyo caminó a los nueve meses. El tuyo tiene catorce y va feliz a gatas. Los dos están
      bien: la mayoría camina entre los nueve y los diecisiete meses, y nadie llega antes por tener prisa.</p>
      <h3>Lo que ayuda</h3>
      <ul>
      <li>Andar descalzo en casa. Los dedos se agarran del piso y aprenden a equilibrarse.</li>
      <li>Empujar algo pesado, como la canasta de la ropa con unos libros adentro.</li>
      <li>Muebles firmes en fila, con un huequito en medio para atreverse.</li>
      </ul>
      <h3>Lo que no</h3>
      <p>Las andaderas con ruedas no enseñan a caminar. En cambio, le dan a un bebé la velocidad para llegar a las
      escaleras o a la estufa. Los pediatras piden no usarlas.</p>
      <h3>Los zapatos</h3>
      <p>Hacen falta cuando ya camina en la calle. Busca una suela que se doble con dos dedos, que no pesen y que
      sobre un dedo de espacio adelante. Revisa la talla cada dos meses.</p>
      <p>Si a los dieciocho meses no camina solo, o siempre usa más un lado del cuerpo, coméntalo con su pediatra.</p>
    `,
  },
  {
    id: 904,
    title: '"Aba" también es una palabra',
    category: 4,
    author: 'Kofi Mensah, terapeuta del lenguaje',
    ages: [13, 15],
    activities: [332, 355],
    tags: [6],
    related: [911],
    motif: 'speech-balloon glass-of-milk',
    views: 1015,
    shares: 120,
    html: `
      <p>Si tu hijo dice "aba" cada vez que quiere agua, ya tiene una palabra. No importa que solo la entiendan en tu
      casa. También cuentan "guau" para todos los animales y "¡ay!" cuando algo se cae.</p>
      <p>Cerca del año suelen decir de una a tres palabras, y a los quince meses, algunas más. Entienden muchísimas.
      Haz la prueba: pregunta "¿Y tus zapatos?" sin mirarlos.</p>
      <h3>Tres costumbres que sirven</h3>
      <ol>
      <li><strong>Espera.</strong> Después de hablarle, cuenta hasta cinco por dentro. Necesita ese tiempo para
      contestar.</li>
      <li><strong>Agrega una palabra.</strong> "¡Carro!" - "Sí, un carro rojo".</li>
      <li><strong>Repite bien, sin corregir.</strong> "Aba" - "Quieres agua. Aquí está tu agua".</li>
      </ol>
      <p>Cantar, nombrar lo que hay en el mercado y contestar cuando señala algo con el dedo ayuda más que cualquier
      video.</p>
      <p>Pide una prueba de audición si no voltea cuando lo llamas, si hace pocos sonidos o si a los quince meses
      todavía no intenta ninguna palabra.</p>
    `,
  },
  {
    id: 905,
    title: 'Ayer tres platos, hoy tres chícharos',
    category: 8,
    author: 'Carmen Ortega, nutrióloga infantil',
    ages: [13, 15],
    activities: [380, 357],
    tags: [3, 5],
    motif: 'pea-pod fork-and-knife-with-plate',
    views: 1408,
    shares: 233,
    html: `
      <p>"No me come nada" es la frase que más escucho en mi consulta. Casi siempre, el niño está perfecto. Después
      del primer año crece más despacio y necesita menos. Mira lo que come en una semana y no en una sola comida.</p>
      <h3>Cada quien su trabajo</h3>
      <p><strong>Tú</strong> decides qué se sirve, a qué hora y dónde. <strong>Tu hijo</strong> decide si come y
      cuánto. Sin avioncito, sin premios y sin "una más por tu abuelita".</p>
      <ul>
      <li>Tres comidas y dos colaciones. Entre una y otra, solo agua.</li>
      <li>Siempre algo en el plato que sí le guste: frijoles, tortilla, arroz.</li>
      <li>Lo nuevo, en cantidades mínimas y muchas veces. Algunos lo prueban al décimo intento.</li>
      <li>De leche entera, unas dos tazas al día. Con más, se llena y le falta hierro.</li>
      </ul>
      <h3>Cuidado con lo redondo y lo duro</h3>
      <p>Hasta los cuatro años, las uvas y los jitomates cherry van cortados a lo largo en cuartos. Nada de nueces
      enteras, palomitas, dulces duros ni rodajas de salchicha. Y siempre sentado, contigo al lado.</p>
      <p>Si baja de peso, se atraganta seguido o cada vez acepta menos alimentos, llévalo a revisión.</p>
    `,
  },
  {
    id: 906,
    title: 'Agua, avena y lodo: ensuciarse enseña',
    category: 5,
    author: 'Teresa Vega, educadora de preescolar',
    ages: [13, 15],
    activities: [364, 333],
    tags: [1],
    related: [901],
    motif: 'bubbles bucket',
    views: 540,
    shares: 61,
    html: `
      <p>A esta edad se piensa con las manos. Lo mojado, lo frío y lo pegajoso le cuentan más a tu hijo que un juguete
      con luces. Y no, no tienes que pasarte la tarde limpiando.</p>
      <h3>Prepara el terreno</h3>
      <p>Una toalla vieja en el piso, tu hijo en pañal, una charola, dos vasos y un trapo húmedo a la mano. Cuando
      termine, todo se enrolla y se va a lavar.</p>
      <ul>
      <li><strong>Avena seca</strong> con una cuchara. Más tarde, un chorrito de agua.</li>
      <li><strong>Espagueti cocido y frío</strong> para jalar y dejar caer.</li>
      <li><strong>Un dedo de agua</strong> con una esponja.</li>
      <li><strong>Tierra y agua</strong> en el patio, con una cuchara de verdad.</li>
      </ul>
      <p>Si no quiere tocar, está bien. Juega tú primero o dale una cuchara para tocar de lejos.</p>
      <p>Todavía prueba todo, así que nada de frijoles crudos ni perlitas de agua, que se hinchan dentro del cuerpo.
      Quédate siempre a un brazo de distancia y tira el agua en cuanto acaben: un niño puede ahogarse en una cubeta
      con muy poquita.</p>
    `,
  },
  {
    id: 907,
    title: 'Lavar los dientes sin pelearse',
    category: 6,
    author: 'Emily Carter, enfermera pediátrica',
    ages: [13, 15],
    activities: [370],
    tags: [5],
    motif: 'toothbrush tooth',
    views: 770,
    shares: 94,
    html: `
      <p>Aprieta la boca, se voltea, se ríe y sale corriendo. Te suena, ¿verdad? Los dientes de leche se van a caer,
      pero mientras tanto guardan el lugar de los que siguen, y una caries le duele igual que a ti.</p>
      <h3>Lo básico</h3>
      <p>Dos veces al día, con pasta con flúor del tamaño de un grano de arroz. No hace falta que escupa. Después del
      cepillado de la noche, solo agua. Y nunca a la cama con el biberón.</p>
      <h3>Trucos de papás cansados</h3>
      <ul>
      <li>Dos cepillos: uno para él y otro que sí trabaja.</li>
      <li>Recuesta su cabeza en tus piernas. Desde arriba se ve todo.</li>
      <li>Busca lo que comió: "¡Aquí hay un frijol escondido!".</li>
      <li>Deja que primero te lave los dientes a ti.</li>
      <li>Canta siempre la misma canción corta. Cuando se acaba, se acabó.</li>
      </ul>
      <p>¿Todavía no lo ve un dentista? La primera visita toca alrededor del primer cumpleaños. Suele ser corta, y
      muchas veces tu hijo se queda sentado en tus piernas.</p>
    `,
  },
  {
    id: 908,
    title: 'Se rompió el plátano: las primeras rabietas',
    category: 7,
    author: 'Sofía Ramírez, psicóloga infantil',
    ages: [13, 15],
    activities: [1109, 335],
    tags: [4],
    motif: 'banana loudly-crying-face',
    views: 1476,
    shares: 318,
    html: `
      <p>El plátano se partió en dos y se acabó el mundo. Tu hijo no te está manipulando. Tiene deseos enormes, muy
      pocas palabras y un cerebro al que todavía le faltan los frenos.</p>
      <h3>En plena tormenta</h3>
      <ol>
      <li>Cuida que nadie se lastime y siéntate cerca.</li>
      <li>Habla poco y bajito: "Estás enojado. Lo querías entero".</li>
      <li>Si dijiste que no, sigue siendo no, con cariño.</li>
      <li>Ofrece un abrazo. Si no lo quiere, espera.</li>
      </ol>
      <p>Las explicaciones son para después. Y las nalgadas, para nunca: asustan, no enseñan y empeoran las
      rabietas.</p>
      <h3>Antes de la siguiente</h3>
      <p>Casi todas llegan con hambre, con sueño o en la fila del súper. Lleva una fruta, vete a tiempo y dale a
      escoger entre dos cosas que a ti te sirvan: "¿El vaso rojo o el azul?".</p>
      <p>¿Gritaste? Pídele perdón. Así aprende cómo se arreglan las cosas. Y si sientes que vas a perder el control,
      déjalo seguro en su cuna, cierra la puerta y respira dos minutos. También puedes llamar a alguien.</p>
    `,
  },
  {
    id: 909,
    title: 'Tu casa, vista desde abajo',
    category: 9,
    author: 'Dr. Andrés Luna, pediatra',
    ages: [13, 15],
    tags: [5, 6],
    motif: 'house magnifying-glass-tilted-left',
    views: 1190,
    shares: 276,
    html: `
      <p>Ponte a gatas y recorre tu casa. ¿Qué cuelga, qué brilla, qué se puede jalar? Desde que tu hijo se para,
      alcanza cosas nuevas cada mes. La mayoría de los accidentes se evita en una tarde, con esta lista:</p>
      <ul>
      <li><strong>Muebles:</strong> fija a la pared cómodas, libreros y la televisión.</li>
      <li><strong>Escaleras:</strong> una reja arriba, atornillada, y otra abajo.</li>
      <li><strong>Cocina:</strong> los mangos de las ollas hacia atrás y el café lejos de la orilla.</li>
      <li><strong>Agua:</strong> vacía cubetas, tinas y piletas en cuanto las uses. Tapa el tinaco y la cisterna.</li>
      <li><strong>Venenos:</strong> cloro, medicinas y raticida bajo llave, y nunca en botellas de refresco.</li>
      <li><strong>Ventanas y azotea:</strong> protecciones puestas y ninguna silla cerca.</li>
      <li><strong>Pilas de botón e imanes:</strong> si se traga uno, vayan a urgencias de inmediato, aunque se vea
      bien.</li>
      </ul>
      <p>Guarda en tu celular el número de toxicología de tu país. En Estados Unidos es el 1-800-222-1222, y atienden
      en español.</p>
      <p>Y deja un cajón abierto a propósito, con tazones y cucharas. Los demás le van a interesar menos.</p>
    `,
  },
  {
    id: 910,
    title: 'Un calcetín en la oreja',
    category: 10,
    author: 'Teresa Vega, educadora de preescolar',
    ages: [13, 15],
    activities: [1205, 2103],
    tags: [1, 4],
    motif: 'socks face-with-tears-of-joy',
    views: 860,
    shares: 145,
    html: `
      <p>Ponte un calcetín en la oreja y no te rías. Si tu hijo se ríe, es que ya sabe dónde va un calcetín. El humor,
      a esta edad, es pura inteligencia.</p>
      <h3>Chistes probados</h3>
      <ul>
      <li>Toma de una taza vacía y di: "¡Mmm, qué rico!".</li>
      <li>Estornuda y deja volar el sombrero.</li>
      <li>Ofrécele su zapato al osito.</li>
      <li>Dale las buenas noches al refrigerador.</li>
      <li>Pregúntale al perro si ya hizo la tarea.</li>
      </ul>
      <p>El secreto es repetirlo igual tres veces y cambiarlo a la cuarta. Muy pronto será él quien te extienda un
      juguete y lo retire con cara de travesura. Ríete: te está invitando a jugar.</p>
      <p>Con las cosquillas, para en cuanto se voltee o te empuje la mano, y espera a que pida más. Así aprende que su
      cuerpo es suyo. Y nada de lanzarlo al aire, aunque se muera de risa.</p>
      <p>En los días pesados, un chiste en el cambio de pañal les salva la mañana a los dos.</p>
    `,
  },
  {
    id: 911,
    title: 'Dos idiomas, una familia',
    category: 4,
    author: 'Kofi Mensah, terapeuta del lenguaje',
    ages: [13, 15],
    activities: [361],
    tags: [6],
    related: [904],
    motif: 'speech-balloon globe-showing-americas',
    views: 1260,
    shares: 290,
    html: `
      <p>"Háblenle solo en inglés, se va a confundir". Muchas familias han oído este consejo, y es equivocado. Los
      niños aprenden dos idiomas a la vez sin problema. Lo que sí pierden, si dejas de hablarles en el tuyo, es la
      mitad de su familia.</p>
      <h3>Cuenta todas sus palabras</h3>
      <p>Si dice "leche", "agua" y "dog", tiene tres palabras. Que mezcle no es confusión: usa la que encuentra
      primero, como tú cuando te ganan las prisas.</p>
      <h3>Cómo cuidar el español</h3>
      <ul>
      <li>Háblale en el idioma en que cantas, regañas y dices "te quiero".</li>
      <li>Llama a los abuelos por video. Es la mejor clase.</li>
      <li>Pide cuentos en español en la biblioteca.</li>
      <li>Cuando conteste en inglés, sigue tú en español, sin obligarlo.</li>
      </ul>
      <p>No importa si en casa uno habla un idioma y el otro, otro, o si depende del lugar. Importa que los oiga
      mucho, de personas que lo quieren.</p>
      <p>El bilingüismo no causa retrasos. Si te preocupa cómo habla, pide una evaluación en los dos idiomas.</p>
    `,
  },
  {
    id: 912,
    title: '¿Y si le presto el celular?',
    category: 9,
    author: 'Dra. Grace Okafor, pediatra',
    ages: [13, 15],
    tags: [5, 6],
    motif: 'mobile-phone-off two-hearts',
    views: 1120,
    shares: 167,
    html: `
      <p>Estás en la fila del banco, él llora, la gente te mira y el celular está en tu bolsa. A todos nos ha pasado.
      Una vez no le hace daño a nadie. El problema es cuando se vuelve la respuesta de siempre.</p>
      <p>Los pediatras recomiendan esperar hasta los dieciocho meses. Antes de esa edad, los niños casi no aprenden de
      una pantalla, porque no les contesta. Y calmarse con videos les quita la oportunidad de aprender a calmarse
      contigo.</p>
      <h3>Lo que sí</h3>
      <p>Las videollamadas con la familia. La abuela responde, canta y manda besos: eso es platicar.</p>
      <h3>Un plan para los momentos difíciles</h3>
      <ul>
      <li>Lleva en la bolsa una sorpresa que solo salga en las filas: un librito, un pañuelo, una pulsera grande.</li>
      <li>Canten, saluden a la gente, busquen cosas rojas.</li>
      <li>Apaga la tele cuando nadie la esté viendo.</li>
      <li>Los celulares no se sientan a la mesa. Los de los grandes, tampoco.</li>
      </ul>
      <p>Después de los dieciocho meses pueden ver juntos algo corto y tranquilo, y comentarlo.</p>
    `,
  },
];
