import type { StoryScene, StoryWords } from "../seed/stories/StoryWords";

const HANDS =
  "손[을은이가도]? ?(?:\\S+ ){0,2}(?:잡|쥐|쥔|포개|감싸|놓지|맞잡|겹)|손(?:등|바닥|가락|목)[을이에]? ?(?:\\S+ )?(?:닿|포개|감싸|얹|잡|간지)|깍지";
const NEARNESS =
  "어깨에 (?:\\S+ )?(?:이마|기대|머리)|이마[를가에] ?(?:\\S+ )?(?:대|맞|입|기대)|뺨|귓[불가볼]|입술|입을? ?맞|키스|품에|껴안|끌어안|안았|안긴|안아|기댔|기대어|이불 속|침대|한 이불|숨결|눈을? ?맞|닿지는|등 뒤에서|만져 봐도";
const HEART =
  "심장이|두근|설레|설렜|얼굴이 (?:\\S+ )?(?:붉|빨개|달아|가까)|귀가 (?:\\S+ )?(?:붉|빨개)|보고 싶었";
const BONDS =
  "사랑|좋아했|좋아하(?:는 사람|게)|애인|연애|고백|결혼|신부|신랑|부부|청혼|첫사랑|데이트|커플|반지|여보|자기야";
const TENDER = new RegExp([HANDS, NEARNESS, HEART, BONDS].join("|"));

const isPlain = ({ text }: StoryScene) => !TENDER.test(text);

/** For who has said that they are no grown-up: what happens, without what belongs to lovers. It still comes to its end. */
export const withoutCourtship = (words: StoryWords): StoryWords => ({
  ...words,
  acts: words.acts.map((act, index) =>
    act.filter(
      (scene, place) => (index === words.acts.length - 1 && place === act.length - 1) || isPlain(scene),
    ),
  ),
  afterwards: words.afterwards.filter(isPlain),
});
