// One start of an app on the made-up phone. Prints how long the processor was busy until the view could be used.
import { startPhone } from '../../tools/phone/host/phone.mjs';

const { view, ...app } = JSON.parse(process.argv[2]);
const { exit } = process;
const print = console.log;

const { screen, busyFor } = startPhone({
  ...app,
  server: 'http://localhost:9',
  onError(message) {
    print(message);
    exit(1);
  },
});
const stands = (nodes) =>
  nodes.some((node) => (node.props.testID === view ? screen.isPlaced(node) : stands(node.children)));

function look() {
  if (!stands(screen.views())) return setTimeout(look);
  print(busyFor());
  exit(0);
}
look();
