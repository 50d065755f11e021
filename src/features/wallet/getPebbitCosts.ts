/*
 * Reads the feature prices, from `Tavio` rather than `TavioCash`.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { PebbitCosts } from "./records";

export const getPebbitCosts = () => ApiInstance.Tavio.get<PebbitCosts>("/cash/costs");
