import { focusManager, onlineManager } from "@tanstack/react-query";

/** Waits until the connection or the reader comes back, at most so long. */
export const untilReturn = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      for (const stop of stops) stop();
      resolve();
    };
    const timer = setTimeout(finish, milliseconds);
    const stops = [
      onlineManager.subscribe((isOnline) => isOnline && finish()),
      focusManager.subscribe((isFocused) => isFocused && finish()),
    ];
  });
