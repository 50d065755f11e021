const RANKING_GENRES = ["랭킹", "신규 랭킹", "전체 랭킹"];
export const TASTE_FILTER_NAME = "취향저격";

/** Genres that are shown in a way of their own are known by their whole name. */
export const isRankingGenre = (name: string) => RANKING_GENRES.includes(name);
export const isTasteGenre = (name: string) => name === TASTE_FILTER_NAME;
