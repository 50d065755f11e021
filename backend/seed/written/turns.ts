import type { StoryScene } from "../stories/StoryWords";

/** What the counterpart does after a thing that the author has planned. */
export const turns: StoryScene[] = [
  {
    text: '{lead|이/가} 이쪽을 보았다. 먼저 움직이지 않았다. "{choose}"',
    replies: ["먼저 한 걸음 나선다", "하나씩 차근차근 묻는다", '"같이 정해요."'],
  },
  {
    text: '"{wait}" {lead}의 목소리가 낮아졌다. 눈은 벌써 다음 일을 보고 있었다.',
    replies: ['"뭘 본 거예요?"', "곁에 바짝 붙어 선다", "숨을 고르고 둘러본다"],
  },
  {
    text: '{lead|은/는} 놀란 얼굴을 금방 감추었다. 손끝까지는 감추지 못했다. "{trust}"',
    replies: ['"믿어요. 말해 봐요."', "말없이 곁에 선다", "대답 대신 앞장선다"],
  },
  {
    text: '아무도 말이 없었다. {lead|이/가} 그 침묵을 먼저 깼다. "{hear}"',
    replies: ["귀를 기울인다", "소리 나는 쪽으로 간다", '"못 들은 걸로 하고 싶어요."'],
  },
  {
    text: '{lead|이/가} 나를 등 뒤로 당겼다가, 다시 옆에 세웠다. 나란히 보자는 뜻 같았다. "{ready}"',
    replies: ["고개를 끄덕인다", '"하나, 둘, 셋."', "웃으며 농담을 건넨다"],
  },
  {
    text: '{lead}의 표정이 처음 보는 것으로 바뀌었다. 반가움인지 두려움인지, 본인도 모르는 눈치였다. "{odd}"',
    replies: ['"전에도 이런 적 있어요?"', "가까이 다가가 살핀다", "한 발 물러나 지켜본다"],
  },
];

/** The last scene before an ending that the author has written. */
export const closing: StoryScene = {
  text: '돌아보니 멀리 와 있었다. 처음 만난 날의 일들이 하나씩 제자리를 찾아 앉는 소리가 들리는 듯했다.\n\n"{over}" {lead|이/가} 손을 내밀었다. 이번에는 무슨 손인지 물을 필요가 없었다.',
  replies: ["내민 손을 잡는다", "마지막으로 뒤를 돌아본다", '"끝까지 같이 가요."'],
};
