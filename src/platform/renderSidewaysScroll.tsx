import type { ScrollViewProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";

/** For rows inside pages that a swipe changes: Android's pager would take the finger away from plain ones. */
export const renderSidewaysScroll = (props: ScrollViewProps) => <ScrollView {...props} />;
