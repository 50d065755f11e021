/*
 * Requests one page of alarms; leaving out type sends no category to the server.
 */
import type { AlarmCategory, AlarmPage } from "@/features/alarms/records";
import { ApiInstance } from "@/services/http/ApiInstance";

type Params = { type?: AlarmCategory; page: number; limit: number };

export const getAlarms = (params: Params) => ApiInstance.Tavio.get<AlarmPage>("/alarm", { params });
