/** apiPath`/chats/${chatId}`: each id becomes exactly one segment, whatever a link or a page put into it. */
export function apiPath(texts: TemplateStringsArray, ...ids: (string | number)[]): string {
  return texts.reduce((path, text, index) => {
    const id = String(ids[index - 1] ?? "");
    if (id === "" || id === "." || id === "..") throw new Error(`Not an id: "${id}"`);
    return path + encodeURIComponent(id) + text;
  });
}
