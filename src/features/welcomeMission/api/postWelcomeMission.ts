import { ApiInstance } from "@/services/http/ApiInstance";

/** Reports a step that is done on a screen. */
export const postWelcomeMission = ({ step }: { step: number }) =>
  ApiInstance.Tavio.post<void>("/tutorials", { step });
