import type { CommentReportType } from "./records";

/** In the order shown. */
export const COMMENT_REPORT_REASONS: { value: CommentReportType; label: string }[] = [
  { value: "sexual", label: "성적인 내용이 있어요" },
  { value: "malicious", label: "악의적인 의도를 포함하고 있어요" },
  { value: "violence", label: "폭력, 범죄 등 유해한 내용이 있어요" },
  { value: "wrong_information", label: "잘못된 정보가 있어요" },
  { value: "etc", label: "기타" },
];
