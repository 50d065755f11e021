/*
 * Reads the feature prices, from `Tavio` rather than `TavioCash`.
 */
import type { PebbitCosts } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getPebbitCosts = () => ApiInstance.Tavio.get<PebbitCosts>("/cash/costs");
