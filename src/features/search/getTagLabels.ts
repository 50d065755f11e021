/** A work's tags as its card shows them, one after another. */
export const getTagLabels = (tags: string[] = []) => tags.map((tag) => `#${tag} `);
