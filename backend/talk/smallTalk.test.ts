/** @jest-environment node */
import { fromCovers } from "../seed/characters/fromCovers";
import { loadVoice } from "../seed/characters/loadVoice";
import { answerAs } from "./answerAs";
import type { Subject } from "./subjects";

/**
 * Each message stands with the subject whose list must hold the answer, word for word.
 */
const said: [message: string, subject: Subject][] = [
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

test.each(fromCovers.map(({ id }) => id))(
  "%s answers everyday words fittingly, scenes when asked",
  async (id) => {
    // A fresh voice is loaded for each id, and the empty history makes each message the first one
    // said.
    const voice = await loadVoice(id);
    const answer = (message: string) => answerAs({ voice, roomId: id, history: [], message });
    // Collects the pairs that miss instead of stopping at the first. A voice without everyday
    // answers gives undefined here, which counts as a miss, so it can't pass by having nothing to
    // compare.
    const beside = said.filter(
      ([message, subject]) => !voice.everyday?.subjects[subject].includes(answer(message)),
    );
    expect(beside).toEqual([]);
    expect(answer("저는 민호라고 해요")).toContain("민호");
    // A request to go on must bring a whole line of the tales, not a part of one.
    expect(voice.tales.flat()).toContain(answer("그래서?"));
    // What the writer tells of themselves is no question.
    expect(voice.everyday?.subjects.meal).not.toContain(answer("나 밥 먹었어"));
  },
);
