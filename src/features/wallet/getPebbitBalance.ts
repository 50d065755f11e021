/*
 * Reads the balance split into free and paid pebbits.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { PebbitBalance } from "./records";

export const getPebbitBalance = () => ApiInstance.TavioCash.get<PebbitBalance>("/cash/balance");
