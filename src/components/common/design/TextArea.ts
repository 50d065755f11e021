import { TextAreaContainer } from "./textArea/TextAreaContainer";
import { TextAreaFooter } from "./textArea/TextAreaFooter";
import { TextAreaHeader } from "./textArea/TextAreaHeader";
import { TextAreaInput } from "./textArea/TextAreaInput";

export { useTextAreaContext } from "./textArea/TextAreaContainer";

/** Text entry of several lines, with rows of elements above and below that share its state. */
export const TextArea = {
  Container: TextAreaContainer,
  Header: TextAreaHeader,
  Footer: TextAreaFooter,
  Input: TextAreaInput,
};

export default TextArea;
