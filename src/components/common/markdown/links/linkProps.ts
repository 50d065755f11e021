import { type GestureResponderEvent, Platform } from "react-native";
import type { TypoProps } from "@/components/common/design/Typo";
import { isOpenable } from "@/services/links/openExternal";

export type LinkPress = { link: string; open: () => void };

/** What makes a text a link. In a browser it is a real one, which the keyboard reaches and which can be copied. */
export function getLinkProps({ link, open }: LinkPress): Partial<TypoProps> {
  const onPress = (event: GestureResponderEvent) => {
    event.preventDefault();
    open();
  };
  const props = { role: "link", selectable: true, onPress } as const;
  return Platform.OS === "web" && isOpenable(link) ? { ...props, ...{ href: link } } : props;
}
