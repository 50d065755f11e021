/*
 * Posts the image's target fields and its imageId as one object.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { SituationImageTarget } from "./records";

export const deleteSituationImage = (image: SituationImageTarget & { imageId: string }) =>
  ApiInstance.TavioGen.post("/situation-images/delete", image);
