/** What an applicant should know, below the form. */
export const TavioOriginalSubmissionListContent: { title: string; bullets: string[] }[] = [
  {
    title: "누가 신청할 수 있나요?",
    bullets: [
      "공식 크리에이터라면 누구나 신청할 수 있어요.",
      "아직 공개하지 않은 작품만 신청할 수 있어요.",
      "직접 쓴 작품이어야 하고, 다른 곳에 올린 적이 없어야 해요.",
    ],
  },
  {
    title: "심사는 어떻게 진행되나요?",
    bullets: [
      "담당자가 신청 순서대로 작품을 끝까지 읽어요.",
      "결과는 내 작품에서 확인할 수 있어요.",
      "합격하면 남겨 주신 이메일과 연락처로 계약 절차를 안내해 드려요.",
    ],
  },
  {
    title: "꼭 확인해 주세요",
    bullets: [
      "심사 중에는 작품을 수정하거나 공개할 수 없어요.",
      "신청을 취소하면 다시 신청할 수 있지만, 순서는 처음부터예요.",
      "이메일이나 연락처가 틀리면 합격 안내를 받지 못할 수 있어요.",
    ],
  },
];
