/** A markdown text as plain words, line by line, for places that show no formats. */
export const removeMarkdown = (text: string): string =>
  text
    .split("\n")
    .filter((line) => !/^[\s|:-]*-{3}[\s|:-]*$/.test(line))
    .map((line) =>
      line
        .replace(/^(?:#{1,6}|>) /, "")
        .replace(/!?\[([^\]]{0,200})\]\([^)\s]{0,500}\)/g, "$1")
        .replace(/\*+|~~|`/g, "")
        .replace(/^\| ?| ?\|$/g, "")
        .replace(/ ?\| ?/g, " · "),
    )
    .join("\n");
