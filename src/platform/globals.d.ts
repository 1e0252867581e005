/** The version of package.json, put in by the browser build. */
declare const __APP_VERSION__: string;
