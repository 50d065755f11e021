/**
 * Keeps one link per popup name, the first registered, so that one call can hide them all.
 */
type Link = { hide: () => Promise<unknown> };

const links = new Map<string, Link>();

/** Every kind of popup, by name. */
export const PopupManager = {
  registerRef(name: string, link: Link) {
    if (!links.has(name)) links.set(name, link);
  },
  async hideAll() {
    await Promise.all([...links.values()].map((link) => link.hide()));
    return true;
  },
};
