/** @jest-environment node */
import { coverCharacters } from "../seed/characters/coverCharacters";
import { loadVoice } from "../seed/characters/loadVoice";
import { answerAsCharacter } from "./answerAsCharacter";
import type { SmallTalkSubject } from "./smallTalk";

/**
 * Several messages sit close to another subject. "영화나 볼까?" contains 화나 and "바나나 좋아해?" contains 나
 * before 좋아해, so they would land in "anger" and "love" without the lookbehinds there.
 */
const messages: [message: string, subject: SmallTalkSubject][] = [
  ["두부야, 나 왔어!", "greet"],
  ["이름이 뭐예요?", "name"],
  ["생일 언제야?", "age"],
  ["좋아하는 음식이 뭐예요?", "food"],
  ["밥 먹었어?", "meal"],
  ["잘 잤어?", "sleep"],
  ["밖에 비가 와요", "weather"],
  ["정말 고마워요", "thanks"],
  ["보고 싶었어", "love"],
  ["지금 뭐 해?", "doing"],
  ["농담 하나 해 줘", "joke"],
  ["요즘 너무 힘들어", "comfort"],
  ["산책 갈까?", "invite"],
  ["영화나 볼까?", "invite"],
  ["바나나 좋아해?", "likes"],
  ["내일 면접이라 떨려", "nerves"],
  ["이제 퇴근했어", "home"],
  ["좋아!", "yes"],
  ["잘 자", "goodnight"],
];

test.each(coverCharacters.map(({ id }) => id))(
  "%s answers small talk by its subject, and tells scenes on request",
  async (id) => {
    // The history is empty for each call, so every message is answered as the first one in the
    // room.
    const voice = await loadVoice(id);
    const answer = (message: string) => answerAsCharacter({ voice, roomId: id, history: [], message });
    // Collects all failing messages before the assertion, so one run shows them together. A voice
    // without small talk fails for every message.
    const wrong = messages.filter(
      ([message, subject]) => !voice.smallTalk?.subjects[subject].includes(answer(message)),
    );
    expect(wrong).toEqual([]);
    expect(answer("저는 민호라고 해요")).toContain("민호");
    expect(voice.tales.flat()).toContain(answer("그래서?"));
    // A statement about the user is no question.
    expect(voice.smallTalk?.subjects.meal).not.toContain(answer("나 밥 먹었어"));
  },
);
