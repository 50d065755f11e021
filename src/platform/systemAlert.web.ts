/** The system's own message; with `onConfirm` a question that can be declined. */
export function systemAlert(title: string, message: string, onConfirm?: () => void) {
  const text = `${title}\n\n${message}`;
  if (!onConfirm) window.alert(text);
  else if (window.confirm(text)) onConfirm();
}
