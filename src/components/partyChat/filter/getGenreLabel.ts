import type { Genre } from "@/features/content/records";

/** Names what is chosen: the first, and how many more. */
export function getGenreLabel([first, ...others]: Pick<Genre, "name">[]): string {
  if (!first) return "장르 선택";
  return others.length ? `${first.name} 외 ${others.length}개` : first.name;
}
