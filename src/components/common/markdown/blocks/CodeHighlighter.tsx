/*
 * Draws code in the colours of its tokens and keeps up with code that is still growing. The
 * highlighter's module loads once a language is named; the token tree it returns becomes nested
 * texts, with the newest characters plain behind them.
 */
import { type ReactNode, useDeferredValue, useEffect, useState } from "react";
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import type { HighlightedNode, highlightCode } from "./highlightCode";
import { NIGHT_OWL, NIGHT_OWL_TEXT } from "./nightOwl";

type Props = {
  language: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: TextStyle;
  children: string;
};

const drawNodes = (nodes: HighlightedNode[]): ReactNode =>
  nodes.map((node, index) => {
    if (node.type === "text") return node.value;
    if (node.type !== "element") return null;
    // Further classes of a token are ignored, and a name without a colour leaves the surrounding
    // one.
    const [name = ""] = node.properties.className as string[];
    return (
      <Text key={index} style={{ color: NIGHT_OWL[name] }}>
        {drawNodes(node.children)}
      </Text>
    );
  });

/** Code that grows gets its colours when there is time; until then its end stands plain. */
function useColouredCode(language: string, code: string): ReactNode {
  const [highlight, setHighlight] = useState<typeof highlightCode>();
  const settled = useDeferredValue(code);
  useEffect(() => {
    // Wrapped in a function, since React calls a function given to a setter and would store its
    // result.
    if (language) void import("./highlightCode").then((module) => setHighlight(() => module.highlightCode));
  }, [language]);

  const nodes = language ? highlight?.(language, settled) : undefined;
  const coloured = nodes && drawNodes(nodes);
  // Old colours are kept for a text that merely grew: from "if" to "if (x)", " (x)" is plain for a
  // moment.
  if (!coloured || !code.startsWith(settled)) return code;
  return [coloured, code.slice(settled.length)];
}

/** Long lines wrap: most panels in a story hold a status window, not a program. */
export function CodeHighlighter({ language, style, textStyle, children }: Props) {
  // "Python numbers" becomes "python"; an empty language leaves plain text in the default font.
  const [name = ""] = language.toLowerCase().split(/\s/);
  const content = useColouredCode(name, children.replace(/\n$/, ""));
  return (
    <View style={style}>
      <Typo fontColor={NIGHT_OWL_TEXT} fontFamily={name ? MONOSPACE : undefined} style={textStyle}>
        {content}
      </Typo>
    </View>
  );
}
