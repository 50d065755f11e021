/*
 * Fetches the genre navigations of one home, with the query string built into the URL.
 */
import type { GenreNavigation } from "@/features/home/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";

export type HomeQuery = {
  home: "story" | "character";
  /** A guest's chosen audience; for others the server knows it. */
  target?: string;
};

/**
 * bffVersion is fixed here, so callers choose only the home and the target.
 */
export const getGenreNavigations = ({ home, target }: HomeQuery) =>
  ApiInstance.TavioPage.get<{ genreNavigations: GenreNavigation[] }>(
    stringifyQueryParams("/genre-navigations/app", { home, bffVersion: "v2", target }),
  );
