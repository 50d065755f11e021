export const genres = {
  romanceFantasy: "로맨스 판타지",
  romance: "로맨스",
  fantasy: "판타지",
  modernFantasy: "현대 판타지",
  martial: "무협",
  mystery: "미스터리",
  healing: "힐링",
  sciFi: "SF",
  school: "학원",
  history: "시대극",
} as const;
export type GenreName = keyof typeof genres;
