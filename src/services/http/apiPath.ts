/** apiPath`/chats/${chatId}` encodes each id as one path segment. */
export function apiPath(texts: TemplateStringsArray, ...ids: (string | number)[]): string {
  return texts.reduce((path, text, index) => {
    const id = String(ids[index - 1] ?? "");
    if (id === "" || id === "." || id === "..") throw new Error(`Not an id: "${id}"`);
    return path + encodeURIComponent(id) + text;
  });
}

type Value = string | number | boolean | null | undefined;

/** Appends query parameters. Arrays repeat the name, undefined values are left out. */
export function stringifyQueryParams(path: string, params: Record<string, Value | Value[]>): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    for (const item of Array.isArray(value) ? value : [value]) {
      if (item !== undefined && item !== null) query.append(name, String(item));
    }
  }
  const text = query.toString();
  return text ? `${path}?${text}` : path;
}
