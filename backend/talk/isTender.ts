const HANDS =
  "손[을은이가도]? ?(?:\\S+ ){0,2}(?:잡(?!이)|쥐|쥔|포개|감싸|놓지|맞잡|겹)|손(?:등|바닥|가락|목)[을이에]? ?(?:\\S+ )?(?:닿|포개|감싸|얹|잡|간지)|깍지";
const NEARNESS =
  "어깨에 (?:\\S+ )?(?:이마|기대|머리)|이마[를가에] ?(?:\\S+ )?(?:대|맞|입|기대)|뺨|귓[불가볼]|입술|입을? ?맞|키스|품에|껴안|끌어안|안았|안긴|안아|기댔|기대어|이불 속|침대|한 이불|숨결|눈을? ?맞|닿지는|등 뒤에서|만져 봐도|새끼손가락|연장 신청|안 그쳤으면";
const HEART =
  "심장이|두근|설레|설렜|얼굴이 (?:\\S+ )?(?:붉|빨개|달아|가까)|귀가 (?:\\S+ )?(?:붉|빨개)|보고 싶었";
const BONDS =
  "사랑|좋아했|좋아하(?:는 사람|게)|애인|연애|고백|결혼|신부|신랑|부부|청혼|첫사랑|데이트|커플|반지|여보|자기야";
const TENDER = new RegExp([HANDS, NEARNESS, HEART, BONDS].join("|"));

/** Whether a text tells, or is, what lovers do and say. */
export const isTender = (text: string) => TENDER.test(text);

const WHOM =
  /그대|너(?![무머희울지구])|네(?=[ 가게])|넌|널(?![리어])|당신|자네|그쪽|옆집|영애|동행|변호인|표적|신입|[가-힣](?<!선생|아드|따|하느|별|손|부모|주인)님|손님|씨(?:를|가|는|도|의|에|와|랑| )|\{name|언니|누나|선배|후배|우리|둘|같이|함께/;
const CLOSE =
  /발소리|목소리|웃|이름|얼굴|곁|옆|가까|기다|생각|꿈|손|어깨|품|무릎|좋|마음|가슴|떨|숨|따뜻|처음|없는|없이|때문|탓|몫|비밀|비워|비웠|오시|오셨|왔|오니|오면|오기|안 오|오는 |올 것|온 뒤|뿐|라서|있어서|물으니|물어봐 주|평생|부르|불러|떠오르|아까|아끼|외우|외워/;
const NEAR = new RegExp(
  [
    "보고 ?싶|‘보’|가까워서|옆자리|기다렸|기다리고 있|나만 [볼알]|저만 [볼알]|짐만|우리 둘|둘만|단둘|둘이서|하나면 [되돼]|못 자겠|앓|감정|맞선|형수|질투|종신",
    "안아|안기|껴안|감싸|감싼|잡[아는으]|안 놓|안 놔|간지|손[을만은이] |손 (?:줘|이리|작|넣|시려|여기|데워)|손바닥|손이 차|주머니 빌|소매 속|냄새였",
    "눕|누[우워웠울]|기댈|기대도|심장|베개|이불|담요|잠옷|침대|숨소리|맥박|맥은|심박|체온|볼[이을]|볼 |귀[가는도] |귀 [뒤끝]|붉|빨개|빨간|콧등|목덜미|속눈썹|머리카락|머리칼|허리|엉덩이",
    "가까이|향수|예[쁘뻐쁜]|[^일]곱|고와|고운|귀[여엽]|떨려|떨리|[^가-힣]벗[어기는을겨긴]|입혀|등목|주무시는|자는 동안|꼬드|홀[리려]|취[하해한]|술(?:이|은|을|도| )",
  ].join("|"),
);
/** Where help is to be found is told to everybody. */
const HELP = /109|112|119|13\d\d/;

/** Whether a spoken line is one that sweethearts say, whomever it is said to. */
export const isIntimate = (line: string) => !HELP.test(line) && (isTender(line) || NEAR.test(line));

/** Whether a spoken line might be meant for a sweetheart. In doubt it is: whoever talks has hundreds of others. */
export const isSweet = (line: string) =>
  isIntimate(line) || (!HELP.test(line) && WHOM.test(line) && CLOSE.test(line));
