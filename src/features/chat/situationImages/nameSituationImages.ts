import type { SituationImageTarget } from "@/features/chat/records";

/** Where an answer's pictures are ordered, one at a time. */
export const nameSituationImages = ({ messageId }: Pick<SituationImageTarget, "messageId">) =>
  `situation images ${messageId}`;
