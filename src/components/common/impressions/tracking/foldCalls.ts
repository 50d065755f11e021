/** However often it is asked, `run` follows once, `milliseconds` after the first request. */
export function foldCalls(run: () => void, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    request() {
      timer ??= setTimeout(() => {
        timer = undefined;
        run();
      }, milliseconds);
    },
    cancel() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}
