import { createContext } from "react";

/** Whether what the buttons here ask for has cost the same for half a second. */
export const SteadyPriceContext = createContext(true);
