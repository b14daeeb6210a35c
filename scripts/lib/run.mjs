import { spawn } from 'node:child_process';

/** The tools would wait for a network that may not be there. */
export const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs a command with its output shown; resolves with its exit code. */
export function run(command, args, { env = {}, ...options } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      stdio: 'inherit',
      env: { ...process.env, ...env },
      ...options,
    });
    child.on('error', reject);
    child.on('close', (code, signal) => resolve(code ?? (signal ? 1 : 0)));
  });
}

/** Like `run`, but a failure ends the script. */
export async function mustRun(...call) {
  const code = await run(...call);
  if (code !== 0) process.exit(code);
}
