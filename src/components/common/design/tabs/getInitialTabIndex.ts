type Options = { tabs: { key: string }[]; initialValue?: string; initialIndex?: number };

export function getInitialTabIndex({ tabs, initialValue, initialIndex = 0 }: Options): number {
  const named = initialValue ? tabs.findIndex(({ key }) => key === initialValue) : -1;
  if (named >= 0) return named;
  return tabs[initialIndex] ? initialIndex : 0;
}
