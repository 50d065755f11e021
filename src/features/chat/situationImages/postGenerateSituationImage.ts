import type { SituationImageTarget } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postGenerateSituationImage = (target: SituationImageTarget) =>
  ApiInstance.TavioGen.post<{ requestId: string }>("/situation-images/generate", target);
