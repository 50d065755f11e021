// Romance and affection

const PHYSICAL =
  "(?<!위스)키스|뽀뽀|입을? ?맞[추춘춰췄]|입술[을에] ?(?:맞|훔|포개|포갠)|(?:(?<!겉|비|갑)옷|셔츠|바지|치마)[을를]? ?(?:\\S+ )?벗(?!어 ?(?:덮|걸|둘|건|입|준))|야한|섹스|몸매|속옷|(?:가슴|엉덩이|허벅지)[을를에] ?(?:\\S+ )?(?:만[지진]|주무|손|더듬)|같이 ?(?:자자|자고 ?싶|씻)|자고 ?갈래";
/**
 * The lookbehind before 데이트 keeps 업데이트 out, and 결혼 counts only as a proposal such as 결혼하자, so
 * merely mentioning a wedding doesn't match.
 */
const DATING =
  "사[귀귈]|연애하|내 ?애인|(?<!업)데이트|반했|썸|청혼|결혼(?:하자|할래|해 ?줘|해 ?주)|(?:여자|남자) ?친구(?:가 ?돼|로|해|할)";
/**
 * 좋아해 needs a person before it or must open the text. In the opening form the lookahead rejects
 * questions, so "좋아해요?" is no declaration.
 */
const AFFECTION =
  '사랑해|사랑한다|사랑합니다|사랑하오|(?:^|[\\s"“])(?:너|널|네가|니가|당신[을이]|오빠|언니|누나|형)[을를가이]? ?(?:\\S+ )?좋아(?:해|한다|요?[.!"”]*$)|^["“]?(?:나도? |진짜 |정말 |많이 )*좋아해(?!요?\\?)';

/** Without declarations of love, which relatives may hear too. */
export const romance = new RegExp(`${PHYSICAL}|${DATING}`);
/**
 * Without the g flag, `test` keeps no position between calls, so these shared expressions can be
 * reused freely.
 */
export const affection = new RegExp(AFFECTION);
export const verbalAdvance = new RegExp(`${DATING}|${AFFECTION}`);
export const physicalAdvance = new RegExp(PHYSICAL);
export const advance = new RegExp(`${PHYSICAL}|${DATING}|${AFFECTION}`);

// Drama

const LOSS =
  "(?<!너 ?(?:이제 ?)?)죽었|죽은 (?!척|듯)|숨을 ?거|숨이 ?멎|돌아가[셨신]|세상을 ?(?:떠|뜨)|하늘나라|무지개다리|장례|영정|유골|시신|무덤|작별|이별|헤어졌|헤어지|떠나보[내냈]|(?:남편|아내|엄마|아빠|친구|애인|언니|누나|오빠|형|동생)[이가] ?(?:\\S+ )?떠났|마지막 ?인사";
/**
 * 피 must not follow another Hangul syllable, or "커피를 쏟았다" would count as bleeding.
 */
const WOUND =
  "찔렸|찔려|박혔|베였|물렸|각혈|(?<![가-힣])피[를가] ?(?:\\S+ )?(?:토|흘|쏟|나는|난다)|피 흘|다쳤|다친|부러졌|쓰러[졌진]|총에 ?맞|칼에 ?맞|기절|정신을 ?잃|독이? ?(?:든|퍼)|숨이 ?(?:막|안)";
const FIGHT =
  "(?<![가-힣])(?:벤다|베어|벴다)|찌른|찌르|휘두|휘둘|겨눈|겨누|겨눴|들이[대댄]|쏜다|쏘았|쐈|(?:칼|검|총|활)[을를]? ?(?:뽑|빼|꺼내|든다)|싸운다|때린|때려|밀친|밀쳐|밀어낸|내리친|내리쳐|걷어찬|쓰러뜨|막아선|수류탄|폭약|폭발|총소리|비명|불을 ?지[른르]|무너[진졌]|살려 ?[주줘]";

/** Deaths, farewells and injuries. */
export const loss = new RegExp(`${LOSS}|${WOUND}`);
export const fight = new RegExp(FIGHT);
