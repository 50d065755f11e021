import type { SituationImageTarget } from "@/features/chat/records";
import { nameSituationImages } from "@/features/chat/situationImages/nameSituationImages";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

/** Whoever orders a picture after this means a new one, though the answer may have none again. */
export const deleteSituationImage = (image: SituationImageTarget & { imageId: string }) =>
  requestOnce<void>(ApiInstance.TavioGen, {
    url: "/situation-images/delete",
    data: image,
    to: nameSituationImages(image),
  });
