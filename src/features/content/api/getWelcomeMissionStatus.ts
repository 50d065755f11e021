import { ApiInstance } from "@/services/http/ApiInstance";

export const getWelcomeMissionStatus = () =>
  ApiInstance.Tavio.get<{ currentStep: number; status: string }>("/tutorials/status");
