/** Why somebody reports a post, in the order shown. */
export const feedReportTypes = [
  { value: "malicious", desc: "악의적인 의도를 포함하고 있어요" },
  { value: "sexual", desc: "성적인 내용이 있어요" },
  { value: "violence", desc: "폭력, 범죄 등 유해한 내용이 있어요" },
  { value: "wrong_information", desc: "잘못된 정보가 있어요" },
  { value: "etc", desc: "기타", allowInput: true, placeholder: "기타 사유를 작성해 주세요 (필수)" },
];
