/**
 * Numbers toasts from one module-wide counter: "toast-1", then "toast-2".
 */
let count = 0;

export function generateToastId(): string {
  count += 1;
  return `toast-${count}`;
}
