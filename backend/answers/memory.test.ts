/** @jest-environment node */
import { findNouns, readMessage } from "./memory";

// After "나", a word counts as a name only if its last syllable is common in given names and it
// isn't a listed noun: "지우" passes, "배우" is listed.
test.each([
  ['"안녕하세요, 저는 지우라고 해요."', "지우"],
  ["내 이름은 지민이야", "지민"],
  ['"내 진짜 이름은 무진이오."', "무진"],
  ['"무진이라고 불러 주시오."', "무진"],
  ["제 이름은 김서연입니다", "김서연"],
  ["나는 하준이야", "하준"],
  ["나 지우야", "지우"],
  ["나 배우야", undefined],
  ["나 지금 병원이야", undefined],
  ["나 병원이야", undefined],
  ["나는 진심이야", undefined],
  ["난 아니야", undefined],
  ['"나는 학생이에요."', undefined],
  ['"오빠라고 불러 줘"', undefined],
  ['"뭐라고 해야 할지 모르겠어."', undefined],
  ['"괜찮냐고 물었더니 좋다고 해."', undefined],
])("%s contains the name %s", (message, name) => expect(readMessage(message).name).toBe(name));

// "귤 두 개를 손을 뻗어" first becomes "귤을 손을 뻗어"; "손" can't be handed over, so "귤" remains last.
test.each([
  ["장미 한 송이를 건넨다", "장미"],
  ["양말 한 켤레를 건넨다", "양말"],
  ["사탕 하나를 준다", "사탕"],
  ["커피를 두 잔 사 왔어", "커피"],
  ["귤을 건넨다", "귤"],
  ["주머니에서 떡을 꺼내 준다", "떡"],
  ["물 한 잔을 내민다", "물"],
  ["돈을 쥐여 준다", "돈"],
  ["컵을 내민다", "컵"],
  ["펜을 그에게 건넨다", "펜"],
  ["귤 두 개를 손을 뻗어 건넨다", "귤"],
  ["그를 본다", undefined],
  ["따뜻한 목도리를 둘러 준다", "목도리"],
])("%s contains the thing %s", (message, thing) => expect(readMessage(message).things.at(-1)).toBe(thing));

// Objects come after the other nouns, hence "편지" at the end.
test.each([
  ["좋아하는 노래는 비밀이에요", "노래"],
  ["밤에는 말이 많아져.", ""],
  ["만드는 건 쉬운데 먹는 건 어렵네.", ""],
  ["괜찮은 척하다가 들어가 버렸어.", ""],
  ["비밀은 서랍에서도 안전해요.", "비밀 서랍"],
  ["고양이는 편지를 밟고 떡볶이는 안 밟아.", "고양이 떡볶이 편지"],
])("%s contains the nouns %s", (line, nouns) => expect(findNouns(line, 1).join(" ")).toBe(nouns));
