/** The system's own message with one button. */
export const systemAlert = (title: string, message?: string) =>
  window.alert([title, message].filter(Boolean).join("\n\n"));
