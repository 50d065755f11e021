import type { SituationImageTarget } from "@/features/chat/records";

/** An answer's pictures, as what is written to when one is ordered or deleted. */
export const nameSituationImages = ({ messageId }: SituationImageTarget) => `situation images ${messageId}`;
