import { createContext } from "react";

/** While a form is saved nothing can be typed into it: it would be lost as the form closes. */
export const FieldsLocked = createContext(false);
