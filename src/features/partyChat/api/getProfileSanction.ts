/*
 * Asks whether a sanction of the given type applies; the type travels as a query parameter.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

/**
 * Keep each key equal to its value: the type below is made from the keys.
 */
export const SanctionType = {
  ACCOUNT_SUSPENSION: "ACCOUNT_SUSPENSION",
  CHARACTER_CREATE_BLOCK: "CHARACTER_CREATE_BLOCK",
  COMMENT_BLOCK: "COMMENT_BLOCK",
  PARTY_CHAT_BLOCK: "PARTY_CHAT_BLOCK",
} as const;
export type SanctionType = keyof typeof SanctionType;

type Sanction = { isSanctioned: boolean; sanctionDetails?: { startAt: string; endAt: string } };

export const getProfileSanction = (params: { sanctionType: SanctionType }) =>
  ApiInstance.Tavio.get<Sanction>("/profile-sanctions/check", { params });
