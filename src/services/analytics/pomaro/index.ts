import { createInstance } from "./mobile/createInstance";

export { LogLevel } from "./core/logger";

const pomaro = createInstance();

export const { init, setUserProfile, removeUserProfile, logEvent } = pomaro;
export default pomaro;
