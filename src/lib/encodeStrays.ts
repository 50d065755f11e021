function encodeStray(segment: string): string {
  try {
    decodeURIComponent(segment);
    return segment;
  } catch {
    return encodeURIComponent(segment);
  }
}

/** A stray "%" makes a whole path unreadable; it is meant as it stands. */
export function encodeStrays(path: string): string {
  const [route = "", ...query] = path.split("?");
  return [route.split("/").map(encodeStray).join("/"), ...query].join("?");
}
