import { InteractionManager } from "react-native";

// Without a deadline, lists render more rows only while the browser is idle, which it isn't during animations.
InteractionManager.setDeadline(8);
