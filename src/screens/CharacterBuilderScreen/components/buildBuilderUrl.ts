import type { BuilderConfig } from "@/features/myContent/records";
import { CHARACTER_WEBVIEW_URL } from "@/services/links/pages";

type Query = [name: string, value: string][];

function getQuery(config: Exclude<BuilderConfig, { type: "new" }>): Query {
  if (config.type === "edit")
    return [
      ["type", "edit"],
      [config.target === "story" ? "storyId" : "character", config.sourceId],
    ];
  if (config.target === "character")
    return [
      ["type", "create"],
      ["character", config.characterId],
      ["draftId", config.draftId],
    ];
  const isFanfic = config.mode === "fanfic" && config.seriesId !== undefined;
  return [
    ["type", "create"],
    ["storyId", config.storyId],
    ...(isFanfic
      ? ([
          ["mode", "fanfic"],
          ["seriesId", config.seriesId],
        ] as Query)
      : []),
  ];
}

/** Where in the builder a work is begun, gone on with or edited. */
export function buildBuilderUrl(config: BuilderConfig): string {
  const base = `${CHARACTER_WEBVIEW_URL}/builder`;
  if (config.type !== "create" && config.type !== "edit") return base;
  // An id from a link is one value, whatever stands in it.
  const query = getQuery(config).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${base}/${encodeURIComponent(config.target)}?${query.join("&")}`;
}
