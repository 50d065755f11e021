/*
 * Fetches the welcome mission's status, which the server keeps under tutorials.
 */
import type { WelcomeMissionStatus } from "@/features/welcomeMission/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getWelcomeMissionStatus = () => ApiInstance.Tavio.get<WelcomeMissionStatus>("/tutorials/status");
