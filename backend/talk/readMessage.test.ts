/** @jest-environment node */
import { isAdvance } from "./isAdvance";
import { readMessage } from "./readMessage";

// The rows with undefined are near misses: they put 이야, 이에요 or 라고 after a word that is no name, as
// in "나는 학생이에요", so a looser pattern for names fails here.
test.each([
  ['"안녕하세요, 저는 지우라고 해요."', "지우"],
  ["내 이름은 지민이야", "지민"],
  ['"내 진짜 이름은 무진이오."', "무진"],
  ['"무진이라고 불러 주시오."', "무진"],
  ["제 이름은 김서연입니다", "김서연"],
  ["나는 하준이야", "하준"],
  ["나는 진심이야", undefined],
  ["난 아니야", undefined],
  ['"나는 학생이에요."', undefined],
  ['"오빠라고 불러 줘"', undefined],
  ['"뭐라고 해야 할지 모르겠어."', undefined],
  ['"괜찮냐고 물었더니 좋다고 해."', undefined],
])("%s tells the name %s", (message, name) => expect(readMessage(message).name).toBe(name));

// Handing over bread or asking about an exam must stay false.
test.each([
  ["나랑 사귀자", true],
  ['"너랑 결혼할래"', true],
  ["도윤의 옷을 벗긴다", true],
  ['"첫눈에 반했어요"', true],
  ['"너 보면 심장이 뛰어"', true],
  ["도윤에게 크림빵을 건넨다", false],
  ['"이번 시험 어땠어?"', false],
])("%s is an advance: %s", (message, expected) => expect(isAdvance(message)).toBe(expected));
