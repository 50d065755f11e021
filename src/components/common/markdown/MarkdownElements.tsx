import { Fragment, type ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

type Props = { elements: ReactNode[]; style?: StyleProp<ViewStyle> };

export const MarkdownElements = ({ elements, style }: Props) => (
  <View style={style}>
    {elements.map((element, index) => (
      <Fragment key={`markdown-element-${index}`}>{element}</Fragment>
    ))}
  </View>
);
