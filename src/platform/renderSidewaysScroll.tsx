import type { ScrollViewProps } from "react-native";
import { ScrollView } from "react-native-gesture-handler";

/** For rows inside a pager, which would otherwise handle the swipe on Android. */
export const renderSidewaysScroll = (props: ScrollViewProps) => <ScrollView {...props} />;
