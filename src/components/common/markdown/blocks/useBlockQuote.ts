import { createContext, useContext } from "react";

export const BlockQuoteContext = createContext({ hasParent: false });

/** Whether the caller stands in a quotation. */
export const useBlockQuote = () => useContext(BlockQuoteContext);
