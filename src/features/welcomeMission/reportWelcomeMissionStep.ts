import { postWelcomeMission } from "./api/postWelcomeMission";
import { updateMissionStatus } from "./updateMissionStatus";

/** Tells of a step that is done on a screen. */
export async function reportWelcomeMissionStep(report: { step: number }) {
  await postWelcomeMission(report);
  void updateMissionStatus();
}
