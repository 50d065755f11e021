/*
 * Collects open-graph tags by plain text search, splitting the page at each meta tag, so no DOM or
 * HTML parser is needed.
 */
import { decodeHTMLEntities } from "./text";

/** A page's open-graph tags by name, without "og:". */
export type OpenGraph = Partial<Record<string, string>> & { url?: string };

export function readOpenGraph(page: string, address: string): OpenGraph {
  const record: OpenGraph = {};
  for (const piece of page.split("<meta")) {
    if (!piece.includes("og:")) continue;
    const tag = decodeHTMLEntities(piece.trim());
    const name = /property="og:(.*?)"/.exec(tag)?.[1];
    const content = /content="(.*?)"/.exec(tag)?.[1];
    if (name === undefined || content === undefined) continue;
    record[name] = content;
    // Set after the tag, so the given address replaces any "og:url"; without a readable tag the
    // record stays empty.
    record.url = address;
  }
  return record;
}
