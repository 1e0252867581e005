// One start of the app. The process becomes the phone, so it ends with the start.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { flows } from './flow.mjs';
import { startPhone } from './host/phone.mjs';
import { learnerAt } from './learner/learner.mjs';

const order = JSON.parse(process.argv[2]);
const { exit } = process;
const print = console.log;

await import(`./flows/${order.file}`);
const { starts, phone } = flows.find(({ name }) => name === order.name);
const disk = existsSync(order.disk)
  ? JSON.parse(readFileSync(order.disk, 'utf8'))
  : { stores: {}, secrets: {} };

let fail;
const fault = new Promise((_, reject) => {
  fail = reject;
});
process.on('uncaughtException', fail);
process.on('unhandledRejection', fail);

let status = 0;
try {
  const host = startPhone({ ...order, ...phone, disk, onError: (message) => fail(new Error(message)) });
  const me = learnerAt(host, order.learner);
  const life = async () => {
    await starts[order.index](me);
    // What is still under way may fail too.
    await me.rest();
  };
  await Promise.race([life(), fault]);
} catch (error) {
  print(error?.stack ?? error);
  status = 1;
}
writeFileSync(order.disk, JSON.stringify(disk));
exit(status);
