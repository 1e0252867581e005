/** Ends an address that a flow asks for on purpose. */
export const MADE_UP = '/made-up';

/** A screen that asks for an address which no feature answers is a fault of the flow that opened it. */
export default async function failOnUnansweredRequests(): Promise<void> {
  const reply = await fetch(`http://localhost:${process.env.APP_PORT}/test/unanswered`);
  const addresses = ((await reply.json()) as string[]).filter((address) => !address.endsWith(MADE_UP));
  if (addresses.length > 0) {
    throw new Error(`Screens asked for what no feature of the server answers:\n  ${addresses.join('\n  ')}`);
  }
}
