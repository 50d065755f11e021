/*
 * Draws a quotation with a bar at its left edge. A context tells quotations nested inside that
 * they have a parent, which gives them a smaller top margin and no bottom or left one.
 */
import { Children, cloneElement, createContext, isValidElement, type ReactNode, useContext } from "react";
import { View, type ViewProps } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";

const BlockQuoteContext = createContext({ hasParent: false });

const useBlockQuote = () => useContext(BlockQuoteContext);

type Props = {
  children?: ReactNode;
  ml?: number;
  /** Compensates the horizontal padding of the renderer's texts. */
  innerTextTranslateX?: number;
};

const QUOTATION: object = { role: "blockquote" };
/**
 * Kept outside the component so that the context's value stays the same object and a render here
 * doesn't by itself rerender its readers.
 */
const INSIDE = { hasParent: true };

/**
 * A direct child that is a plain View has its whole style replaced by the shift, not merged with
 * it.
 */
export function BlockQuoteUI({ children, ml = 20, innerTextTranslateX = 0 }: Props) {
  const { hasParent } = useBlockQuote();
  const margins = hasParent ? { mt: 10, mb: 0, ml: 0 } : { mt: 16, mb: 16, ml };
  return (
    <VStack {...margins} {...QUOTATION} pl={16} borderColor="lineGray3" borderWidth={0} borderLeftWidth={4}>
      <BlockQuoteContext value={INSIDE}>
        {Children.map(children, (child) =>
          isValidElement<ViewProps>(child) && child.type === View
            ? cloneElement(child, { style: { marginLeft: innerTextTranslateX } })
            : child,
        )}
      </BlockQuoteContext>
    </VStack>
  );
}
