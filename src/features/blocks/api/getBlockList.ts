/*
 * Fetches one page of the blocked items of a single type.
 */
import type { BlockCategory, BlockedItem } from "@/features/blocks/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getBlockList = (params: { type: BlockCategory; page: number; limit: number }) =>
  ApiInstance.Tavio.get<{ blocks: BlockedItem[] }>("/block", { params });
