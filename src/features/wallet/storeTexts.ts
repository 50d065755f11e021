/**
 * Holds the Korean texts of the store and the history as constant lists of titled sections with
 * bullets. Some rules are stated in two lists and have to be changed in both: free pebbits are
 * spent before paid ones, charged pebbits don't expire, and unused purchases can be refunded
 * within 7 days of payment.
 */
type Section = { title: string; bullets: string[] };

/** Sheet behind the question mark in the store. */
export const MegaTalkInfoListContent: Section[] = [
  {
    title: "페빗란?",
    bullets: [
      "타비오에서 이야기를 더 깊이 즐길 때 쓰는 재화예요.",
      "얼마가 드는지는 쓰기 전에 화면에서 알려 드려요.",
    ],
  },
  {
    title: "무료 페빗와 유료 페빗",
    bullets: [
      "출석, 초대, 이벤트로 받은 것은 무료 페빗, 충전한 것은 유료 페빗예요.",
      "무료 페빗를 먼저 쓰고, 모자라면 유료 페빗를 써요.",
    ],
  },
];

/**
 * The last bullet speaks of paid pebbits on purpose of accuracy: free ones can't be given as
 * gifts.
 */
export const MegaTalkExclusiveListContent: Section[] = [
  { title: "더 깊은 대화", bullets: ["더 오래 기억하고 더 섬세하게 쓰는 대화 모드를 고를 수 있어요."] },
  { title: "눈앞에 펼쳐지는 장면", bullets: ["지금 이 장면과 나만의 엔딩 카드를 그림으로 남겨요."] },
  { title: "작가에게 보내는 응원", bullets: ["유료 페빗로 좋아하는 작가에게 마음을 전해요."] },
];

/** Below the products. */
export const MegaTalkPurchaseListContent: Section[] = [
  {
    title: "구매 안내",
    bullets: [
      "모든 상품의 가격에는 부가세가 들어 있어요.",
      "충전한 페빗는 사라지지 않아요. 보너스로 받은 페빗는 무료 페빗예요.",
    ],
  },
  {
    title: "환불 안내",
    bullets: [
      "결제한 날부터 7일 안이고 아직 쓰지 않았다면 환불받을 수 있어요.",
      "앱 마켓에서 결제했다면 마켓에 먼저 신청해 주세요.",
      "환불을 거듭 요청하면 구매가 제한될 수 있어요.",
    ],
  },
];

/** Sheet behind the info button in the history. */
export const MegatalkUsageListContent: Section[] = [
  {
    title: "사용 순서",
    bullets: ["유효기간이 가까운 무료 페빗부터 쓰고, 그다음에 유료 페빗를 써요."],
  },
  {
    title: "유효기간",
    bullets: ["유효기간이 있는 무료 페빗는 그날이 지나면 사라져요.", "충전한 페빗는 사라지지 않아요."],
  },
  {
    title: "환불과 취소",
    bullets: [
      "결제한 날부터 7일 안이고 아직 쓰지 않았다면 환불받을 수 있어요.",
      "답변이나 이미지가 완성되지 않으면 쓴 페빗를 자동으로 돌려드려요.",
    ],
  },
];
