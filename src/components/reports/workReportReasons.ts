/** Why a work is reported. */
export const workReportReasons: [type: string, label: string][] = [
  ["harmful", "유해한 내용이 있어요"],
  ["malicious", "악의적인 의도를 포함하고 있어요"],
  ["bad_quality", "대화가 통하지 않아요"],
  ["etc", "기타"],
];
