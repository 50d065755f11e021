import type { WelcomeMissionReward } from "@/features/welcomeMission/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postWelcomeMissionComplete = ({ completedStep }: { completedStep: number }) =>
  ApiInstance.Tavio.post<WelcomeMissionReward>(
    "/tutorials/v2/complete",
    { completedStep },
    // Claimed again after a lost answer, it is the same claim.
    { headers: { "Idempotency-Key": `welcome-mission-${completedStep}` } },
  );
