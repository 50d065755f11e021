/** The tabs in their order, with the names that events know them by. */
export const storeTabs = [
  { key: "charge", title: "일반 구매", storeType: "normal" },
  { key: "auto-purchase", title: "자동 구매", storeType: "auto" },
  { key: "free", title: "무료로 받기", storeType: "free" },
] as const;

export const CHARGE = 0;
export const FREE = 2;

/** An unknown tab counts as the first. */
export const findStoreTab = (key?: string) =>
  Math.max(
    CHARGE,
    storeTabs.findIndex((tab) => tab.key === key),
  );
