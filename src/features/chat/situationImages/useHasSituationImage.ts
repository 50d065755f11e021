import type { SituationImage } from "@/features/chat/records";
import { useOrderState } from "@/services/http/orders";
import { nameSituationImages } from "./nameSituationImages";

/** Whether an answer has a picture, or may get one: after a reload an open order has no place among them any more. */
export function useHasSituationImage({
  _id: messageId = "",
  situationImages = [],
}: {
  _id?: string;
  situationImages?: SituationImage[];
}): boolean {
  const order = useOrderState(nameSituationImages({ messageId }));
  return situationImages.length > 0 || order !== undefined;
}
