import { getPictureAddress } from "@/services/links/getPictureAddress";

/** An icon of our picture host, ready to take the size and colour of what holds it. */
export async function getWebSVG(url: string): Promise<string> {
  const address = getPictureAddress(url);
  if (!address) throw new Error("Failed to fetch SVG: not a picture's address");
  const response = await fetch(address);
  if (!response.ok) throw new Error(`Failed to fetch SVG: ${response.status}`);
  return (await response.text())
    .replace(/(fill|stroke)="(?!none")[^"]*"/g, '$1="currentColor"')
    .replace(/\s+(?:width|height)="[^"]*"/g, "")
    .replace("<svg", '<svg width="100%" height="100%"');
}
