import type { Genre } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** The genres on offer, for all or for one of the homes. */
export const getGenres = (home?: string) =>
  ApiInstance.Tavio.get<{ genres?: Genre[] }>("/genres", { params: { home } });
