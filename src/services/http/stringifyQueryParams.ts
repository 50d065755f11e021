type Value = string | number | boolean | null | undefined;

/** The path with its parameters; lists repeat the name, absent values are left out. */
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
