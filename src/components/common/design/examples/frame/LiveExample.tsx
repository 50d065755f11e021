/*
 * Places a running example between its heading and description and the small-print code sample.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { CodeBlock } from "@/components/common/design/examples/frame/CodeBlock";
import { SubSectionTitle } from "@/components/common/design/examples/frame/SubSectionTitle";

type Props = {
  title: string;
  description: string;
  /**
   * Displayed as text, not executed; it has to be kept in step with `children` by hand.
   */
  code: string;
  isDark: boolean;
  /**
   * Left unset, CodeBlock's own default of 16 applies.
   */
  codeInset?: number;
  children: ReactNode;
};

/** A live example between its heading and the code that makes it. */
export const LiveExample = ({ title, description, code, isDark, codeInset, children }: Props) => (
  <View>
    <SubSectionTitle title={title} description={description} isDark={isDark} />
    {children}
    <CodeBlock isSmall code={code} isDark={isDark} inset={codeInset} />
  </View>
);
