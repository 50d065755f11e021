/** The bytes behind an address as base64 text. */
export async function downloadPicture(address: string, _purpose: string): Promise<string> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`the picture's server answered ${response.status}`);
  const blob = await response.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    // A data URL looks like "data:image/png;base64,AAAA"; cutting through the first comma leaves
    // "AAAA".
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ""));
    // Without this, a failed read would leave the caller waiting forever.
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
