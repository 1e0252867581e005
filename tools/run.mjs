import { spawn, spawnSync } from 'node:child_process';

const NPX = process.platform === 'win32' ? 'npx.cmd' : 'npx';

/** Runs one of the project's own packages and answers its exit code. */
export function run(args, options = {}) {
  const { status } = spawnSync(NPX, ['--no-install', ...args], { stdio: 'inherit', ...options });
  return status ?? 1;
}

/** The same beside other work: the output is shown in one piece at the end. */
export function runBeside(args) {
  return new Promise((resolve) => {
    const child = spawn(NPX, ['--no-install', ...args]);
    let output = '';
    child.stdout.on('data', (chunk) => (output += chunk));
    child.stderr.on('data', (chunk) => (output += chunk));
    child.on('close', (status) => resolve({ status: status ?? 1, output }));
  });
}
