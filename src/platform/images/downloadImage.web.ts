/** Returns the image as base64. */
export async function downloadImage(url: string, _purpose: string): Promise<string> {
  const response = await fetch(url);
  // `fetch` rejects only if no response arrives, so without this check a 404 page would be
  // returned as an image.
  if (!response.ok) throw new Error(`The image's server responded with ${response.status}`);
  const blob = await response.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    // Cuts "data:image/png;base64," up to the first comma.
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ""));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
