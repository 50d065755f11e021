/*
 * Offers the refresh to components as a hook; the function itself stays the same between renders.
 */
import { updateMissionStatus } from "./updateMissionStatus";

export const useUpdateWelcomeMissionStatus = () => ({ updateMissionStatus });
