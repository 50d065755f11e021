/*
 * Reads the total quantity and whether the user has paid.
 */
import type { PebbitInfo } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getPebbitInfo = () => ApiInstance.TavioCash.get<PebbitInfo>("/cash");
