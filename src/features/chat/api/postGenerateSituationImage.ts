import type { SituationImageTarget } from "@/features/chat/records";
import { nameSituationImages } from "@/features/chat/situationImages/nameSituationImages";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

/** `seen` is the newest picture that the answer had when this one was ordered. */
export type SituationImageOrder = SituationImageTarget & { seen?: string };

export const postGenerateSituationImage = ({ seen, ...data }: SituationImageOrder) =>
  requestOnce<{ requestId: string }>(ApiInstance.TavioGen, {
    url: "/situation-images/generate",
    data,
    to: nameSituationImages(data),
    seen,
    isOrder: true,
  });
