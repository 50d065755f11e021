import type { Account } from "../accounts/accounts";

const TASTES: Record<string, string[]> = {
  "user-jiu": ["계약결혼", "편지", "힐링", "고딕", "탐정", "성장", "첫사랑", "가족"],
};

/** The keywords that a person chose. */
export const getTaste = (user: Account | undefined): string[] => (user ? (TASTES[user.id] ?? []) : []);
