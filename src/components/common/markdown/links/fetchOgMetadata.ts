import type { OpenGraph } from "@/lib/readOpenGraph";
import { ApiInstance } from "@/services/http/ApiInstance";

/** The backend reads the page: a browser may not, and a phone shouldn't follow every address it is shown. */
export async function fetchOgMetadata(address: string): Promise<OpenGraph | undefined> {
  if (!/^https?:\/\//i.test(address)) return undefined;
  try {
    return (
      (await ApiInstance.Tavio.get<OpenGraph>("/link-previews", { params: { url: address } })) ?? undefined
    );
  } catch {
    return undefined;
  }
}
