import { LogBox } from "react-native";
import { App } from "./App";
import { withRootProvider } from "./withRootProvider";

LogBox.ignoreAllLogs();

export const Root = withRootProvider(App);
