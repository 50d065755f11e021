/*
 * Reads the balance split into free and paid pebbits.
 */
import type { PebbitBalance } from "@/features/wallet/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getPebbitBalance = () => ApiInstance.TavioCash.get<PebbitBalance>("/cash/balance");
