import { TextAreaContainer } from "./textArea/TextAreaContainer";
import { TextAreaFooter } from "./textArea/TextAreaFooter";
import { TextAreaHeader } from "./textArea/TextAreaHeader";
import { TextAreaInput } from "./textArea/TextAreaInput";

export { useTextAreaContext } from "./textArea/TextAreaContainer";

/** A multi-line field with a header and a footer that share its state. */
export const TextArea = {
  Container: TextAreaContainer,
  Header: TextAreaHeader,
  Footer: TextAreaFooter,
  Input: TextAreaInput,
};

export default TextArea;
