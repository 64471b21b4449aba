/**
 * Holds the site's articles and offers as plain data, with every text in English and Arabic. Short
 * texts are pairs of the type below, always English first, while the body of an article is two
 * separate lists. An entry with an offer block is an offer with a running time, terms and a link
 * to the place where it is used; one without it is an ordinary article. Tags are shared constants,
 * so a change to one reaches every entry that carries it. Nothing is computed here: links contain
 * a placeholder and offers a number of days, which the code that reads the list has to resolve.
 */
type Text = [english: string, arabic: string];
/**
 * One entry of the list. Optional parts are left out rather than set to null or an empty value, so
 * a reader has to test whether video and offer exist. The title and tags carry both languages in
 * one value, but the paragraphs do not, and the compiler cannot notice when one language has fewer
 * of them than the other.
 */
export type ArticleText = {
  /**
   * The only thing that identifies an entry, as there is no number beside it. It must be unique in
   * the list, and it keeps to lower-case Latin letters and hyphens, also where the title has a
   * percentage or an apostrophe. Two entries with the same slug would compile without an error.
   */
  slug: string;
  /**
   * English first, then Arabic. Both are strings, so a swapped pair still compiles and would show
   * each title in the wrong language. Figures in a title, such as a discount or a price, are mere
   * text: when an offer changes, both titles have to be edited by hand, together with the terms
   * and paragraphs that repeat the figure.
   */
  title: Text;
  /** The scene of its cover. */
  picture: 'electric' | 'road' | 'garage' | 'city' | 'offer' | 'money';
  /**
   * One or two of the constants below. Entries with an offer block carry the OFFER tag in first
   * place, and entries without one do not have it. The type does not enforce this, so an offer
   * that is added or removed needs its tag changed as well.
   */
  tags: Text[];
  /** Of the cover. */
  video?: string;
  /** Paragraphs, or HTML. */
  english: string[];
  /**
   * Matches the English list paragraph by paragraph: each entry has the same number in both, with
   * headings and lists at the same places. A paragraph added to one language needs its counterpart
   * at the same position in the other, or the two versions of the article drift apart.
   */
  arabic: string[];
  /**
   * Its presence is what sets an offer apart from an article. The running time is a number of days
   * and not a date, so the list itself never goes out of date; the day from which it is counted is
   * not laid down here. The values run from 9 to 60 days.
   */
  offer?: {
    /** Days for which it is still valid. */
    days: number;
    /**
     * Short conditions, each translated as a pair, so that a term cannot lose its other language
     * the way a paragraph can. Some repeat figures from the title or the text, for example the
     * orders from 50 JD of the delivery offer, and these have to be changed together.
     */
    terms: Text[];
    /** Where it is used: a path of the site, and what the link says. */
    next: [path: string, ...Text];
  };
};

/**
 * Used by articles and by the offer of a home charger alike, so it says what an entry is about and
 * not what kind it is.
 */
const EV: Text = ['Electric cars', 'سيارات كهربائية'];
/**
 * Marks advice for drivers, buyers and sellers. No entry with an offer block carries it.
 */
const TIPS: Text = ['Tips', 'نصائح'];
/**
 * Shared by articles about buying and by the open days of the showrooms. Like the other tags it is
 * one array used in several entries, so code that changed it in place would change all of them.
 */
const MARKET: Text = ['Market', 'السوق'];
/**
 * Stands on advice about looking after a car and on the offers of checks and oil changes. It comes
 * second wherever another tag is present.
 */
const CARE: Text = ['Maintenance', 'صيانة'];
/**
 * Both entries that carry it are offers with the money picture: the bank finance and the insurance
 * in instalments. It therefore never stands alone.
 */
const FINANCE: Text = ['Finance', 'تمويل'];
/**
 * Goes with the offer block. The tag is only a label for readers, while the block holds the days,
 * the terms and the link, so an entry needs both.
 */
const OFFER: Text = ['Offers', 'عروض'];

/**
 * Body strings come in two forms: plain sentences without any tags, and pieces of HTML that start
 * with one, such as a heading, a list or a paragraph with a link. Inside HTML, "{site}" stands
 * directly before the path, as in "{site}car-compare/1", so the value put in its place has to end
 * with a slash. The path in an offer's next has neither the placeholder nor a leading slash.
 * Articles and offers are mixed in one list, so code that wants one kind has to filter by the
 * offer block and not by position.
 */
export const articleTexts: ArticleText[] = [
  {
    slug: 'choose-your-first-electric-car',
    title: ['How to choose your first electric car', 'كيف تختار سيارتك الكهربائية الأولى'],
    picture: 'electric',
    tags: [EV, TIPS],
    video: 'videos/electric.mp4',
    english: [
      'Start from the distance you drive on a normal day, not from the longest trip of the year. Most drivers in Amman cover less than 60 kilometres a day.',
      '<h1>Before you sign</h1>',
      '<ul><li>Ask for the <strong>battery health report</strong></li><li>Look at the charging plug</li><li>Check that a charging point is near your home or work</li></ul>',
      '<p>Not sure which one? <a href="{site}car-compare/1">Compare two popular cars</a> side by side.</p>',
      'A used car with a healthy battery often serves better than a new one with a short range.',
    ],
    arabic: [
      'ابدأ من المسافة التي تقطعها في يوم عادي، لا من أطول رحلة في السنة. معظم السائقين في عمّان يقطعون أقل من 60 كيلومترا يوميا.',
      '<h1>قبل أن توقّع</h1>',
      '<ul><li>اطلب <strong>تقرير صحة البطارية</strong></li><li>تأكد من نوع مدخل الشحن</li><li>تأكد من وجود نقطة شحن قريبة من البيت أو العمل</li></ul>',
      '<p>محتار بين سيارتين؟ <a href="{site}car-compare/1">قارن بين سيارتين مطلوبتين</a> جنبا إلى جنب.</p>',
      'سيارة مستعملة ببطارية سليمة تخدمك غالبا أفضل من سيارة جديدة بمدى قصير.',
    ],
  },
  {
    slug: 'what-an-inspection-report-tells-you',
    title: ['What an inspection report really tells you', 'ماذا يخبرك تقرير الفحص فعلا؟'],
    picture: 'garage',
    tags: [TIPS, MARKET],
    english: [
      'The score sums up hundreds of points, but the sections matter more: chassis first, then engine and gearbox, then paint.',
      'A repainted door is no reason to walk away. A repaired chassis leg is.',
    ],
    arabic: [
      'العلامة تلخص مئات النقاط، لكن الأقسام أهم: الشاصي أولا، ثم المحرك والجير، ثم الدهان.',
      'باب معاد دهانه ليس سببا لترك السيارة، أما قصعة في الشاصي فنعم.',
    ],
  },
  {
    slug: 'prepare-your-car-for-summer',
    title: ['Prepare your car for the summer heat', 'جهّز سيارتك لحر الصيف'],
    picture: 'road',
    tags: [CARE],
    english: [
      'Check the coolant, the air-conditioning filter and the tyre pressure before the first long trip to Aqaba.',
      'Park in the shade: heat ages the battery of a hybrid faster than kilometres do.',
    ],
    arabic: [
      'افحص ماء التبريد وفلتر المكيف وضغط الإطارات قبل أول رحلة طويلة إلى العقبة.',
      'أوقف السيارة في الظل، فالحرارة تنهك بطارية الهايبرد أسرع من المسافات.',
    ],
  },
  {
    slug: 'summer-finance-offer',
    title: ['Finance from 4.5% for a limited time', 'تمويل ابتداء من 4.5% لفترة محدودة'],
    picture: 'money',
    tags: [OFFER, FINANCE],
    offer: {
      days: 20,
      terms: [
        ['For cars from 2016 on', 'للسيارات من موديل 2016 فما فوق'],
        ['First payment from 10% of the price', 'الدفعة الأولى ابتداء من 10% من السعر'],
        ['Salary transfer to the bank', 'تحويل الراتب إلى البنك'],
      ],
      next: ['car-finance', 'Compare the banks', 'قارن بين البنوك'],
    },
    english: ['A first payment from 10% and up to eight years. Apply from the page of any car.'],
    arabic: ['دفعة أولى من 10% ومدة سداد حتى ثماني سنوات. قدّم الطلب من صفحة أي سيارة.'],
  },
  {
    slug: 'free-winter-check',
    title: ['Free 20-point check at the service centre', 'فحص مجاني من 20 نقطة في مركز الخدمة'],
    picture: 'garage',
    tags: [OFFER, CARE],
    offer: {
      days: 14,
      terms: [
        ['One check for each car', 'فحص واحد لكل سيارة'],
        ['Parts and repairs are charged as usual', 'القطع والإصلاحات بسعرها المعتاد'],
      ],
      next: ['workshop-profile/brevane', 'Book a visit', 'احجز زيارة'],
    },
    english: ['Book a visit and we look at brakes, battery, belts and lights free of charge.'],
    arabic: ['احجز زيارة ونفحص لك البريكات والبطارية والقشاطات والأضوية مجانا.'],
  },
  {
    slug: 'hybrid-or-electric',
    title: ['Hybrid or electric: the numbers for Jordan', 'هايبرد أم كهربائي؟ الأرقام في الأردن'],
    picture: 'city',
    tags: [EV, MARKET],
    english: [
      'We compared the running costs of two popular cars over five years, with home charging and with fuel at today’s price.',
      'Above 15,000 kilometres a year the electric car wins; below that the hybrid keeps its charm.',
    ],
    arabic: [
      'قارنا كلفة تشغيل سيارتين شائعتين خلال خمس سنوات، مع الشحن المنزلي وسعر الوقود الحالي.',
      'فوق 15 ألف كيلومتر سنويا تتفوق الكهربائية، وتحت ذلك يبقى للهايبرد سحره.',
    ],
  },
  {
    slug: 'transfer-ownership-step-by-step',
    title: ['Transfer of ownership, step by step', 'نقل الملكية خطوة بخطوة'],
    picture: 'city',
    tags: [TIPS],
    english: [
      'What both sides bring, what it costs, and why the insurance comes first.',
      '<h1>Bring along</h1>',
      '<ul><li>Both identity cards</li><li>The car licence</li><li>A valid insurance in the buyer’s name</li></ul>',
      'The fee depends on the engine. Fines are settled first: look them up before you drive to the office.',
    ],

    arabic: [
      'ما الذي يحضره الطرفان، وكم الكلفة، ولماذا يأتي التأمين أولا.',
      '<h1>أحضر معك</h1>',
      '<ul><li>هويتي الطرفين</li><li>رخصة السيارة</li><li>تأمينا ساري المفعول باسم المشتري</li></ul>',
      'الرسوم بحسب المحرك، والمخالفات تدفع أولا: استعلم عنها قبل الذهاب إلى الدائرة.',
    ],
  },
  {
    slug: 'tyres-buy-three-get-one',
    title: ['Buy three tyres, get the fourth', 'اشترِ ثلاثة إطارات والرابع علينا'],
    picture: 'offer',
    tags: [OFFER],
    offer: {
      days: 30,
      terms: [
        ['All four tyres of one size and make', 'الإطارات الأربعة من مقاس وصنف واحد'],
        ['Fitting and balancing included', 'التركيب والترصيص مشمولان'],
      ],
      next: ['parts', 'Go to the shop', 'اذهب إلى المتجر'],
    },
    english: ['On chosen sizes while stocks last, fitting and balancing included.'],
    arabic: ['على مقاسات مختارة حتى نفاد الكمية، مع التركيب والترصيص.'],
  },
  {
    slug: 'free-zone-explained',
    title: ['Buying from the free zone, explained', 'الشراء من المنطقة الحرة ببساطة'],
    picture: 'road',
    tags: [MARKET, TIPS],
    english: [
      'The price there leaves out customs duty. Here is how to work out what the car costs on the road.',
      'Add the duty for the engine and the age of the car, the licence fee and the insurance. For most hybrids this comes to a third of the price.',
      '<p><a href="{site}freezone-cars">See the cars of the free zone</a></p>',
    ],
    arabic: [
      'السعر هناك لا يشمل الجمرك. إليك كيف تحسب كلفة السيارة على الشارع.',
      'أضف الجمرك بحسب المحرك وعمر السيارة، ثم رسوم الترخيص والتأمين. يبلغ ذلك ثلث السعر لمعظم سيارات الهايبرد.',
      '<p><a href="{site}freezone-cars">شاهد سيارات المنطقة الحرة</a></p>',
    ],
  },
  {
    slug: 'inspection-discount-sellers',
    title: ['Inspect and list your car with 25% off', 'افحص سيارتك واعرضها بخصم 25%'],
    picture: 'garage',
    tags: [OFFER],
    offer: {
      days: 25,
      terms: [
        ['For the full inspection of your own car', 'للفحص الكامل لسيارتك'],
        ['The ad goes online within a week of it', 'ينشر الإعلان خلال أسبوع من الفحص'],
      ],
      next: ['workshop-profile/gradix', 'Book an inspection', 'احجز فحصا'],
    },
    english: ['Sellers who book in the app get a quarter off the full inspection.'],
    arabic: ['خصم ربع القيمة على الفحص الكامل للبائعين عند الحجز من التطبيق.'],
  },
  {
    slug: 'battery-health-in-five-minutes',
    title: ['Read a battery’s health in five minutes', 'اقرأ صحة البطارية في خمس دقائق'],
    picture: 'electric',
    tags: [EV, CARE],
    english: [
      'Three numbers tell most of the story: the range at full charge, the difference between cells, and the age.',
      'Charge to the full, note the range, and compare it with the paper of the maker. A tenth less after five years is normal.',
      'A large difference between cells is the sign to ask for a workshop’s report before you buy.',
    ],
    arabic: [
      'ثلاثة أرقام تحكي معظم القصة: المدى عند الشحن الكامل، والفرق بين الخلايا، والعمر.',
      'اشحن البطارية بالكامل وسجّل المدى وقارنه بما يذكره الصانع. نقص العُشر بعد خمس سنوات أمر طبيعي.',
      'أما الفرق الكبير بين الخلايا فيستدعي تقريرا من ورشة قبل الشراء.',
    ],
  },
  {
    slug: 'insurance-first-year',
    title: ['Full insurance with easy instalments', 'تأمين شامل بأقساط مريحة'],
    picture: 'money',
    tags: [OFFER, FINANCE],
    offer: {
      days: 45,
      terms: [
        ['Full cover for cars up to ten years old', 'تأمين شامل للسيارات حتى عمر عشر سنوات'],
        ['Four equal instalments without interest', 'أربعة أقساط متساوية بلا فوائد'],
      ],
      next: ['insurance-calculator', 'Price your car', 'احسب سعر التأمين'],
    },
    english: ['Price your car in a minute and pay over four months.'],
    arabic: ['احسب سعر تأمين سيارتك في دقيقة وادفع على أربعة أشهر.'],
  },
  {
    slug: 'city-parking-habits',
    title: ['Small habits that save fuel in the city', 'عادات صغيرة توفر الوقود في المدينة'],
    picture: 'city',
    tags: [TIPS, CARE],
    english: [
      'Soft starts, correct tyre pressure and an empty boot save more than any additive.',
      'Look ahead: a foot off the pedal before the red light saves more than any driving mode.',
      'Check the tyres once a month, in the morning, while they are cold.',
    ],

    arabic: [
      'الانطلاق الهادئ وضغط الإطارات الصحيح والصندوق الفارغ توفر أكثر من أي إضافة.',
      'انظر أمامك: رفع القدم قبل الإشارة الحمراء يوفر أكثر من أي وضع قيادة.',
      'افحص الإطارات مرة في الشهر صباحا وهي باردة.',
    ],
  },
  {
    slug: 'free-battery-test',
    title: ['Free battery test for hybrid cars', 'فحص بطارية مجاني لسيارات الهايبرد'],
    picture: 'electric',
    tags: [OFFER, CARE],
    offer: {
      days: 28,
      terms: [
        ['For all hybrid makes', 'لجميع أنواع الهايبرد'],
        ['The test takes half an hour', 'يستغرق الفحص نصف ساعة'],
      ],
      next: ['workshop-profile/brevane', 'Book a visit', 'احجز زيارة'],
    },
    english: ['Bring your hybrid and leave with a battery report.'],
    arabic: ['أحضر سيارتك الهايبرد واحصل على تقرير البطارية.'],
  },
  {
    slug: 'home-charger-discount',
    title: ['Home charger with 15% off', 'شاحن منزلي بخصم 15%'],
    picture: 'electric',
    tags: [OFFER, EV],
    video: 'videos/electric.mp4',
    offer: {
      days: 60,
      terms: [
        ['Chargers of 7 and 11 kW', 'شواحن بقدرة 7 و11 كيلوواط'],
        ['Two years of guarantee', 'كفالة سنتين'],
      ],
      next: ['charging-station-listing', 'See charging stations', 'شاهد محطات الشحن'],
    },
    english: ['Installation by certified electricians is included.'],
    arabic: ['السعر يشمل التركيب على يد فنيين معتمدين.'],
  },
  {
    slug: 'oil-change-package',
    title: ['Oil, filter and check for 29 JD', 'زيت وفلتر وفحص بـ 29 دينارا'],
    picture: 'garage',
    tags: [OFFER, CARE],
    offer: {
      days: 40,
      terms: [
        ['Up to four litres of oil', 'حتى أربعة لترات من الزيت'],
        ['Oil filter and a 12-point check included', 'يشمل فلتر الزيت وفحصا من 12 نقطة'],
      ],
      next: ['workshop-profile/brevane', 'Book a visit', 'احجز زيارة'],
    },
    english: ['For engines up to two litres, with fully synthetic oil.'],
    arabic: ['للمحركات حتى لترين، مع زيت تخليقي بالكامل.'],
  },
  {
    slug: 'weekend-showroom-days',
    title: ['Open days at the verified showrooms', 'أيام مفتوحة في المعارض المعتمدة'],
    picture: 'city',
    tags: [OFFER, MARKET],
    offer: {
      days: 9,
      terms: [
        [
          'At all verified showrooms in Amman, Zarqa and Irbid',
          'في جميع المعارض المعتمدة في عمّان والزرقاء وإربد',
        ],
        ['Free inspection of the car that you reserve', 'فحص مجاني للسيارة التي تحجزها'],
      ],
      next: ['showroom-search-result', 'See the showrooms', 'شاهد المعارض'],
    },
    english: ['Friday and Saturday until ten in the evening, with finance advisers on site.'],
    arabic: ['الجمعة والسبت حتى العاشرة مساء مع مستشاري التمويل.'],
  },
  {
    slug: 'polish-and-protect',
    title: ['Polish and ceramic coat at half the price', 'تلميع وحماية سيراميك بنصف السعر'],
    picture: 'offer',
    tags: [OFFER],
    offer: {
      days: 18,
      terms: [
        ['One coat for each car', 'طبقة واحدة لكل سيارة'],
        ['Leave the car with us for a day', 'تبقى السيارة لدينا يوما واحدا'],
      ],
      next: ['workshop-profile/brevane', 'Book a visit', 'احجز زيارة'],
    },
    english: ['For the first fifty bookings of the month.'],
    arabic: ['لأول خمسين حجزا في الشهر.'],
  },
  {
    slug: 'road-help-membership',
    title: ['A year of road assistance for 25 JD', 'مساعدة على الطريق لمدة سنة بـ 25 دينارا'],
    picture: 'road',
    tags: [OFFER],
    offer: {
      days: 35,
      terms: [
        ['Four calls a year', 'أربع مرات في السنة'],
        ['Towing up to 60 kilometres', 'سحب حتى 60 كيلومترا'],
      ],
      next: ['road-assistance-listing', 'See road assistance', 'شاهد المساعدة على الطريق'],
    },
    english: ['Towing, battery and tyre help in all governorates.'],
    arabic: ['سحب وبطارية وإطارات في جميع المحافظات.'],
  },
  {
    slug: 'spare-parts-delivery',
    title: ['Free delivery on spare parts', 'توصيل مجاني لقطع الصيانة'],
    picture: 'offer',
    tags: [OFFER],
    offer: {
      days: 30,
      terms: [
        ['Orders from 50 JD', 'للطلبات من 50 دينارا'],
        ['Delivered within three working days', 'التوصيل خلال ثلاثة أيام عمل'],
      ],
      next: ['parts', 'Go to the shop', 'اذهب إلى المتجر'],
    },
    english: ['On orders from 50 JD, anywhere in Jordan.'],
    arabic: ['للطلبات من 50 دينارا إلى أي مكان في الأردن.'],
  },
];
