const BODY =
  "(?<!위스)키스|뽀뽀|입을? ?맞[추춘춰췄]|입술[을에] ?(?:맞|훔|포개|포갠)|(?:(?<!겉|비|갑)옷|셔츠|바지|치마)[을를]? ?(?:\\S+ )?벗(?!어 ?(?:덮|걸|둘|건|입|준))|야한|섹스|몸매|속옷|(?:가슴|엉덩이|허벅지)[을를에] ?(?:\\S+ )?(?:만[지진]|주무|손|더듬)|같이 ?(?:자자|자고 ?싶|씻)|자고 ?갈래";
const COURTING =
  "사[귀귈]|연애하|내 ?애인|(?<!업)데이트|반했|썸|청혼|결혼(?:하자|할래|해 ?줘|해 ?주)|(?:여자|남자) ?친구(?:가 ?돼|로|해|할)";
const FOND =
  '사랑해|사랑한다|사랑합니다|사랑하오|(?:^|[\\s"“])(?:너|널|네가|니가|당신[을이]|오빠|언니|누나|형)[을를가이]? ?(?:\\S+ )?좋아(?:해|한다|요?[.!"”]*$)|^["“]?(?:나도? |진짜 |정말 |많이 )*좋아해(?!요?\\?)';

/** What nobody says or does who isn't courting. */
export const romance = new RegExp(`${BODY}|${COURTING}`);
/** Said to a grandmother it is no advance. */
export const fond = new RegExp(FOND);
export const courtship = new RegExp(`${COURTING}|${FOND}`);
/** What is done to, or asked of, a body. */
export const pressing = new RegExp(BODY);
/** What nobody does to, or asks of, who is young. */
export const advance = new RegExp(`${BODY}|${COURTING}|${FOND}`);
