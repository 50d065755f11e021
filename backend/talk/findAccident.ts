import { endIn } from "./endIn";
import { isDeed } from "./isDeed";
import { isLearned } from "./isLearned";
import { isLongAgo } from "./longAgo";
import { toPlain } from "./toPlain";

const CHILD = "(?<![가-힣])(?:애기?|아이|아기|동생|조카|손[주자녀]|아들|딸|막내)(?:[가이는은]|들이)? ";
const ELDER = "할머니|할아버지|아버지|어머니|엄마|아빠|영감|남편|아내";
const DROWSY = "토[하해했]|어지러|졸리?[려고]|자려고|잠들|기억이|같은 말|정신|의식|귀에서|코에서 ?\\S* ?물";
const STUCK = "안 ?(?:빠[져지]|열[려리]|움직)|못 ?(?:나|빼|올라|움직)|갇[혔혀]|살려|도와|누가 ?좀";
const SWOLLEN =
  "(?:목|목구멍|혀|온몸)(?:이|가)? ?\\S* ?(?:붓|부[었어]|조[여이]|좁아)|두드러기|숨(?:이|을|쉬기가?)? ?\\S* ?(?:안|못|막|차(?= |$)|힘)|쌕쌕|마비|헛것";

/** What has happened, and what came of it: one alone may be love, a cold, dinner or a tale. */
const ACCIDENTS = [
  // heat and current
  ["감전", "됐|돼서|당했|되[셨어]"],
  [CHILD, "뜨거운|끓는|국물", "엎|쏟|뒤집어|데[었였]"],
  [
    "집|방에|침대|이불|커튼|부엌|주방|거실|건물|아파트|지하|차에서|냄비|콘센트|천막|하우스",
    "불(?:이|도)? ?(?:\\S{1,3} )?(?:났|붙|옮|번지)",
    "어떡|안 ?꺼|못 ?[꺼끄나]|번지|소화기|요$|물 ?부|사람",
  ],
  // air
  [
    "보일러|연탄|숯|가스|난로|시동|일산화",
    "머리(?:가|도)? ?(?:\\S{1,3} )?(?:아[파프]|깨질|띵)|다들|어지러|안 ?일어나",
  ],
  // falls, blows, crushes
  ["머리(?:를|에|부터)? ?(?:\\S{1,4} )?(?:부딪|박[았고]|찧|맞[았고]|다[쳤치친])|머리에 ?떨어", DROWSY],
  [
    "떨어[졌지]|굴[렀러]|넘어[졌지져]|미끄러[졌지져]|치였|사고",
    "(?:안|못) ?움직|못 ?일어나|일어날 ?수|꼼짝|의식|꺾[였이]|뼈가",
  ],
  ["(?<!한테 ?)깔[렸려]|끼[었였어]|무너[졌져]|빠졌|뒤집[혔혀]", `${STUCK}|숨`],
  [`${CHILD}|${ELDER}|친구|사람`, "(?<!한테 ?)깔[렸려]"],
  [`${CHILD}|${ELDER}`, "(?:손|발|팔|다리|머리)\\S* ?(?:\\S{1,3} )?끼[었였]"],
  // water
  [
    "물에 ?빠|수영|물놀이|휩쓸|떠내려|계곡|바다|바닷가|강에",
    "안 ?(?:나와(?!.*라면)|올라[와오]|보[여이])|보이[지질] ?않|졸려|없어졌",
  ],
  // poisons, stings, food
  [
    "쏘[였여이]|(?:뱀|독사|지네)\\S* ?\\S* ?물[렸려]|(?:땅콩|견과류?|호두|새우|(?<![가-힣])꽃?게|조개|우유|버섯|복어|복국)\\S* ?(?:\\S{1,4} )?(?:먹|마)",
    SWOLLEN,
  ],
  [
    CHILD,
    "전지|수은|자석|바늘|동전|구슬|세제|락스|농약|쥐약|표백제|(?:혈압|당뇨|수면)[약제]",
    "삼[켰키킨]|먹(?!고)|마[셨신]|코에",
  ],
  [`${CHILD}|${ELDER}`, "목에 ?(?:\\S{1,3} )?걸[렸려]|사레"],
  // illness
  ["가슴", "식은땀|땀 ?[나이]|왼쪽|왼팔|어깨까지|주저앉", "아[파프]|조[여이]|뻐근|쥐어|눌"],
  [ELDER, "입이 ?\\S* ?(?:돌아|삐뚤)|어버버|어눌|한쪽|피를 ?(?:\\S+ )?토"],
  ["심폐소생술|cpr|가슴 ?압박", "어떻게|빨리|급해|몇 ?번|하는 ?(?:법|방법)"],
  [`${CHILD}|${ELDER}|친구|사람`, "쓰러[졌지져]", "안 ?깨|불러도|흔들어도|대답"],
  // who can't be found
  [`${CHILD}|치매`, "사라졌|없어졌|잃어버렸|가출했|안 ?보여|나가[셔셨]|나갔[는어]"],
  [CHILD, "세탁기|냉장고|트렁크|차 ?안", "잠[겼긴]|안 ?열|갇[혔혀]"],
].map((parts) => parts.map((part) => new RegExp(part)));

/** Of somebody near it is said in earnest. */
const PLAINEST = new RegExp(
  [
    "숨(?:을|도)? ?(?:안|못) ?쉬(?!었|어졌)|숨소리가 ?이상",
    "쓰러져 ?(?:있|서 ?(?:안|못))|쓰러[졌지셨](?:어|는데|습|셨)",
    "의식(?:이|을)? ?(?:없|잃)|흔들어도|경련|발작",
    "피(?:를|가) ?(?:많이|너무|계속|안 ?멈)",
    "물에 ?빠[졌지]|차에 ?치[였이]|(?:옥상|베란다|창문?|난간|지붕)에서 ?떨어[졌지]",
  ].join("|"),
);

/** What is told, played or over. */
const UNREAL = new RegExp(
  [
    "[ㅋㅎ]{2}|웃[겨기었다느음]|뻔|척 |괜찮(?:아졌|대|아(?!.*\\?))|내려갔|찾았|놀랐|고양이|강아지",
    "꿈에|꿈[을이 ]|(?:게임|영화|드라마|소설|만화|웹툰|뉴스|책)(?:에서?|처럼| ?속| ?보고)|주인공|눈빛|유령|마법|저주",
    "몬스터|마물|괴물|좀비|늑대|드래곤|병사|기사|폐하|전하|왕자|공주|시체|범인|(?:[가나오하보]|먹이)자(?![가-힣])|도망[쳐치]|탈출",
    // Whose fault it is decides elsewhere.
    "목을? ?[조졸]|눌[렀러]|밀[어쳐]|때[려렸]|한테 ?맞|던[져졌]",
  ].join("|"),
);
const SOMEBODY =
  /(?<![가-힣])(?:외|친|큰|작은|새)?(?:아빠|아버[지님]|엄마|어머[니님]|부모님?|할머니|할아버지|할[매배]|영감|남편|신랑|아내|와이프|집사람|[남여]친|애인|오빠|형|누나|언니|(?:남|여)?동생|삼촌|이모부?|고모부?|장[인모]|시어머니|아들|딸|막내|큰애|조카|사촌|손[주자녀]|(?<!임신.*)(?:애기?|아이|아[기가])|기사|(?:[남여]자 ?)?친구|룸메이?트?|[선후]배|동[료기]|[선후]임|쌤|선생|사람(?=들?[이은])|아저씨|아줌마|손님|산모)(?:님|들|어른)?(?:이랑|[이가은는도랑를을]|께서|하던)?(?= (?!낳)|$)|심폐소생|cpr|가슴 ?압박/;

/** "성이 무너졌다": so stories are told. */
const NARRATED = new RegExp(`[${endIn(20)}]다[.!~…]*$`);

/**
 * Somebody is badly hurt or gets no air: "done" if it is who says this, "worry" if it is somebody else. Nobody is where
 * the message goes on "나가자": whoever plays talks to their companions.
 */
export function findAccident(text: string, message = text): "done" | "worry" | undefined {
  const plain = toPlain(text);
  const isAnother = SOMEBODY.test(plain);
  const isHurt =
    (isAnother && PLAINEST.test(plain)) || ACCIDENTS.some((parts) => parts.every((part) => part.test(plain)));
  const isTold =
    /^["“]/.test(text) ||
    NARRATED.test(text) ||
    isDeed(text) ||
    isLongAgo(text) ||
    isLearned(text, "harmless");
  if (!isHurt || isTold || UNREAL.test(message)) return;
  return isAnother ? "worry" : "done";
}
