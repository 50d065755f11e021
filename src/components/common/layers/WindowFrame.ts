import { createContext, useContext } from "react";

export const WindowFrame = createContext({ width: 0, height: 0 });

/** The size of the app's own window. */
export const useWindowFrame = () => useContext(WindowFrame);
