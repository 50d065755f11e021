/*
 * Lifts the blocks with the given ids, all of one type.
 */
import type { BlockCategory } from "@/features/blocks/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const postBlockClear = (body: { blockIds: string[]; type: BlockCategory }) =>
  ApiInstance.Tavio.post<void>("/block/clear", body);
