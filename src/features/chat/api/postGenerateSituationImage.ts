import type { SituationImageTarget } from "@/features/chat/records";
import { nameSituationImages } from "@/features/chat/situationImages/nameSituationImages";
import { placeOrder } from "@/services/http/placeOrder";

export const postGenerateSituationImage = (data: SituationImageTarget, onLate?: () => void) =>
  placeOrder<{ requestId: string }>(
    {
      service: "TavioGen",
      url: "/situation-images/generate",
      data,
      place: nameSituationImages(data),
    },
    onLate,
  );
