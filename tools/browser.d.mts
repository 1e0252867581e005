export const BROWSER: string;
export function browserPath(): string;
