/** How readers come to the pictures of a work that they haven't found yet. */
export const imageHints = [
  "서두르지 말고 같은 자리에 오래 머물러 보세요",
  "먼저 이름을 불러 주면 표정이 달라져요",
  "밤이 깊어질 때까지 이야기를 이어 가 보세요",
  "작은 선물을 건네 보세요. 비싸지 않아도 돼요",
  "한 번쯤은 부탁을 거절해 보세요",
  "비나 눈이 오는 날을 기다려 보세요",
  "지난번에 한 약속을 다시 꺼내 보세요",
];
