import { TextAreaContainer } from "./textArea/TextAreaContainer";
import { TextAreaInput } from "./textArea/TextAreaInput";
import { TextAreaFooter, TextAreaHeader } from "./textArea/textAreaRows";

export { useTextAreaContext } from "./textArea/TextAreaContainer";

/** A multi-line field with a header and a footer that share its state. */
export const TextArea = {
  Container: TextAreaContainer,
  Header: TextAreaHeader,
  Footer: TextAreaFooter,
  Input: TextAreaInput,
};

export default TextArea;
