/**
 * Takes the state from `navigator.onLine`. `watchConnection` reports it before it returns, then
 * after each online or offline event until the returned function is called.
 */
export const isConnected = async () => navigator.onLine;

type Listener = (isConnected: boolean) => void;

export function watchConnection(listener: Listener): () => void {
  const report = () => listener(navigator.onLine);
  report();
  window.addEventListener("online", report);
  window.addEventListener("offline", report);
  return () => {
    window.removeEventListener("online", report);
    window.removeEventListener("offline", report);
  };
}
