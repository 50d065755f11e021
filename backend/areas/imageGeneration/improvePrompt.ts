/*
 * Extends a picture description with suggestions for aspects it doesn't mention, such as
 * expression, framing or light. Suggestions from an earlier call are removed first, so repeated
 * use replaces them and the text doesn't keep growing.
 */
import { createRandom } from "../../covers/random";

/** Aspects of a good description, with suggestions for missing ones. */
const DETAILS: [names: RegExp, proposals: string[]][] = [
  [
    /표정|미소|웃|눈빛|울|시선/,
    ["살짝 번지는 미소", "먼 곳을 보는 눈빛", "장난기 어린 표정", "결심한 듯한 시선"],
  ],
  [
    /구도|상반신|전신|클로즈업|뒷모습|옆모습|앵글/,
    ["상반신 구도", "낮은 앵글의 전신", "얼굴이 돋보이는 클로즈업"],
  ],
  [
    /빛|노을|햇살|조명|밤|새벽|아침|달/,
    ["창가로 드는 아침 햇살", "등 뒤에서 번지는 노을빛", "은은한 달빛", "따뜻한 실내 조명"],
  ],
  [
    /배경|골목|바다|숲|도시|학교|성|방|카페|하늘/,
    ["흐릿하게 물러난 도시 배경", "안개 낀 숲 배경", "구름이 낮게 깔린 하늘", "책이 가득한 방 안"],
  ],
  [/섬세|선명|질감|디테일/, ["섬세한 머리카락과 옷 주름", "부드러운 색감과 선명한 윤곽"]],
];

/**
 * Used when nothing of the user's own text is left.
 */
const WHOLE = [
  "비 갠 골목에서 우산을 접는 소녀",
  "성벽 위에서 바람을 맞는 젊은 기사",
  "온실에서 꽃다발을 고르는 남자",
  "옥상에서 별자리를 가리키는 학생",
  "난로 앞에서 책을 읽는 마녀와 고양이",
];

const PROPOSED = DETAILS.flatMap(([, proposals]) => proposals);
const MAX_LENGTH = 1000;

/** Adds missing aspects to a prompt. Each call returns other suggestions. */
export function improvePrompt(prompt = ""): string {
  // The seed includes earlier suggestions, so improving an improved prompt starts from another
  // seed.
  const random = createRandom(prompt || String(Date.now()));
  const own = prompt
    .split(", ")
    .filter((part) => !PROPOSED.includes(part.trim()))
    .join(", ")
    .trim();
  const start = own || random.pick(WHOLE);
  return DETAILS.reduce((text, [names, proposals]) => {
    // Tests the starting text, not the growing one: an added "눈빛" contains "빛" and would otherwise
    // suppress the light.
    if (names.test(start)) return text;
    const longer = `${text}, ${random.pick(proposals)}`;
    // Skips only this suggestion; a shorter one may still fit.
    return longer.length > MAX_LENGTH ? text : longer;
  }, start);
}
