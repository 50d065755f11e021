import type { ModerationInfo } from "@/features/myContent/records";

/** What its author has sent in against a sanction. */
type Answer = { by: string; about: string; text: string; images: string[] };

/** What moderators hold against works, by the work's id. Each sanction can be answered once. */
export function createSanctions() {
  const sanctions = new Map<string, { info: ModerationInfo; answer?: Answer }>();
  return {
    impose: (workId: string, info: ModerationInfo) => void sanctions.set(workId, { info }),
    /** For the author's own list: `moderationInfo`. */
    of: (workId: string) => sanctions.get(workId)?.info,
    getAnswer: (workId: string) => sanctions.get(workId)?.answer,
    answer(workId: string, answer: Answer) {
      const sanction = sanctions.get(workId);
      if (sanction) sanction.answer = answer;
    },
  };
}
