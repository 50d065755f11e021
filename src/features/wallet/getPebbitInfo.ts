/*
 * Reads the total quantity and whether the user has paid.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { PebbitInfo } from "./records";

export const getPebbitInfo = () => ApiInstance.TavioCash.get<PebbitInfo>("/cash");
