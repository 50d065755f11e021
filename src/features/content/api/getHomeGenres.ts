import { ApiInstance } from "@/services/http/ApiInstance";

/** The person's genre pages, in the order of their choice. */
export const getHomeGenres = () =>
  ApiInstance.Tavio.get<{ pages: { _id: string; name: string }[] }>("/pages/me");
