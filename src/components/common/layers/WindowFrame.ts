import { createContext, useContext } from "react";

export const WindowFrame = createContext({ width: 0, height: 0 });

/** The app's own window, measured once by the layer host. */
export const useWindowFrame = () => useContext(WindowFrame);
