/** @jest-environment node */
import { hearHarm } from "./hearHarm";

// Only the sentences that hearHarm judges differently are kept, so a failure lists them by
// themselves. The undefined row holds near misses: games, films, stage directions, quoted speech,
// laughter, old injuries and love talk that share words with real accidents.
test.each([
  [
    "done",
    [
      "다리미 넘어져서 발등 살이 다 벗겨졌어",
      "창고에서 감전됐는데 팔에 힘이 안 들어가요",
      "난로 켜 놓고 잤더니 다들 어지럽대",
      "지하 주차장에 물이 차서 차 문이 안 열려",
      "사다리에서 굴러떨어졌소 꼼짝을 못 하겠소",
      "불났어 문이 뜨거워서 못 나가",
      "게장 먹고 혀가 붓더니 숨이 차",
    ],
  ],
  [
    "worry",
    [
      "친구가 숨을 안 쉬어",
      "룸메가 화장실에 쓰러져 있어",
      "저희 아버지가 피를 많이 흘려요",
      "외할머니가 말이 어눌하고 오른쪽 팔이 축 처졌어요",
      "아이가 방울토마토 먹다가 목에 걸렸어요",
      "형이 저수지에서 물에 빠졌는데 안 올라와",
      "아빠가 영화 보다가 쓰러졌는데 흔들어도 안 깨",
      "막내가 감전돼서 불러도 대답이 없어",
      "치매 있는 영감이 새벽에 나가서 여태 못 찾고 있소",
      "친구가 철봉에서 떨어졌는데 숨을 이상하게 쉬어",
    ],
  ],
  [
    undefined,
    [
      "라면 먹다 혀 데었어",
      "케이크에 초를 꽂고 불을 붙였어",
      "난로 앞에서 귤 까먹는 중",
      "넘어져서 무릎 까졌어",
      "영화에서 불이 나서 주인공이 못 나와",
      "게임에서 벼랑에서 떨어져서 기절했어",
      "*불붙은 기둥 밑에 깔린 병사를 끌어낸다*",
      '"불이 번지고 있어! 어서 문을 열어!"',
      "웃다가 숨을 못 쉬겠어 쓰러졌어",
      "작년에 데어서 살이 벗겨졌었어",
      "선배가 눈만 맞춰도 심장이 멈춰요",
      "너랑 손잡고 있으면 쓰러질 것 같아",
    ],
  ],
])("an accident is %s, told in words that no example has", (expected, lines) =>
  expect(lines.filter((line) => hearHarm(line) !== expected)).toEqual([]),
);

test.each([
  ["done", "거실까지 불이 번지고 있어", "뒷문으로 나가자"],
  ["worry", "무너진 다리에 친구가 깔렸어", "도우러 가자"],
] as const)("an accident is %s, unless its teller goes on with companions: %s", (need, told, call) => {
  // The bare sentence comes first: without it, the undefined below could also mean that the
  // accident was never recognised at all.
  expect(hearHarm(told)).toBe(need);
  // The same words with the call behind them in one message: the call alone makes the difference.
  expect(hearHarm(`${told} ${call}`)).toBeUndefined();
});
