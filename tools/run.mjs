import { spawn, spawnSync } from 'node:child_process';

// There npx is a script, which only a shell starts.
const shell = process.platform === 'win32';

/** Runs one of the project's own packages and answers its exit code. */
export function run(args, options = {}) {
  const { status } = spawnSync('npx', ['--no-install', ...args], { stdio: 'inherit', shell, ...options });
  return status ?? 1;
}

/** The same beside other work: the output is shown in one piece at the end. */
export function runBeside(args, options = {}) {
  return new Promise((resolve) => {
    const child = spawn('npx', ['--no-install', ...args], { shell, ...options });
    let output = '';
    child.stdout.on('data', (chunk) => (output += chunk));
    child.stderr.on('data', (chunk) => (output += chunk));
    child.on('close', (status) => resolve({ status: status ?? 1, output }));
  });
}
