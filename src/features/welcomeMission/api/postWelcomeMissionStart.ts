/*
 * Asks the server to begin the mission; the request has no body and promises no answer to read.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const postWelcomeMissionStart = () => ApiInstance.Tavio.post<void>("/tutorials/start");
