import { statSync } from 'node:fs';
import { mustRun } from './run.mjs';

const changedAt = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Installs the packages on a fresh clone, and again after the lock file changed. */
export async function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  console.log('Installing packages…');
  await mustRun('npm', ['ci']);
}
