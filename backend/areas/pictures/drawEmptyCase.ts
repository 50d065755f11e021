/** What the bubble of each empty state holds, on a grid of 24. */
const SYMBOLS: Record<string, string> = {
  "default.webp": "M8 10.5v1M16 10.5v1M9.5 15q2.5 1.8 5 0",
  "empty_data.webp": "M8.5 11h7v5.5h-7ZM10 11V9.5a2 2 0 0 1 4 0V11",
  "no_alarm.webp": "M8 15h8c-1.2-1.3-1.2-2.5-1.2-4a2.8 2.8 0 0 0-5.6 0c0 1.5 0 2.7-1.2 4M11 17.2h2",
  "no_auto_payment.webp":
    "M7.5 11a4.7 4.7 0 0 1 8.5-1.5M16 7v2.7h-2.7M16.5 13a4.7 4.7 0 0 1-8.5 1.5M8 17v-2.7h2.7",
  "block_content.webp": "M12 7.5a4.5 4.5 0 1 0 .01 0M9 15l6-6",
  "no_pebbit_history.webp": "M12 7.5a4.5 4.5 0 1 0 .01 0M12 10v4M10.5 12h3",
  "no_like.webp": "M12 16.5c-6-3.8-4.8-8.5-2-8.5q1.5 0 2 1.6.5-1.6 2-1.6c2.8 0 4 4.7-2 8.5Z",
  "no_addon.webp": "M12 8v8M8 12h8",
  "no_series.webp": "M12 9.5q-2-1.5-4.5-1v6.5q2.5-.5 4.5 1 2-1.5 4.5-1V8.5q-2.5-.5-4.5 1v6.5",
  "ranking.webp": "M8 16v-3.5M12 16V8M16 16v-5.5",
};

/** A speech bubble in greys that suit both themes; nothing for a name that is no empty state's. */
export function drawEmptyCase(name: string): string | undefined {
  const symbol = Object.hasOwn(SYMBOLS, name) ? SYMBOLS[name] : undefined;
  return (
    symbol &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="144" height="144" viewBox="0 0 24 24">
<path fill="#A3A3A3" fill-opacity=".28" d="M12 2.5c-6 0-10 4-10 9.2 0 3 1.5 5.6 4 7.3l-.7 2.7c-.2.8.5 1.2 1.1.8l3.2-1.9q1.1.3 2.4.3c6 0 10-4 10-9.2s-4-9.2-10-9.2Z"/>
<path fill="none" stroke="#8A8A8A" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round" d="${symbol}"/></svg>`
  );
}
