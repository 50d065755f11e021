import { ApiInstance } from "@/services/http/ApiInstance";

/** All pages of the home, in their new order. */
export const putHomeGenres = (body: { pageIds: string[] }) => ApiInstance.Tavio.put<void>("/pages", body);
