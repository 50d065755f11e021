/*
 * Asks the server for the single boolean behind the unread flag.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const getCheckAlarm = () => ApiInstance.Tavio.get<boolean>("/alarm/check");
