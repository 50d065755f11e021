/*
 * Maps a rank to its colour token, with N's colour for a missing or unknown rank; "SR" gives blue,
 * "X" gives lineGray2.
 */
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { BadgeRank } from "@/features/userProfile/records";

const RANK_COLORS: Record<BadgeRank, ColorToken> = {
  N: "lineGray2",
  R: "green",
  SR: "blue",
  SSR: "brandStroke",
};

export const getRankColor = (rank?: string): ColorToken =>
  rank && Object.hasOwn(RANK_COLORS, rank) ? RANK_COLORS[rank as BadgeRank] : RANK_COLORS.N;
