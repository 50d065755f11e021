/*
 * Starts the web build from the command line.
 */
import { buildWeb } from "./buildWeb";

void buildWeb();
