import { existsSync, readFileSync } from 'node:fs';
import { mustRun } from './run.mjs';

/** Installs the packages on a fresh clone, and again after the lock file changed. */
export async function installPackages() {
  if (areInstalled()) return;
  console.log('Installing packages…');
  await mustRun('npm', ['ci']);
}

function areInstalled() {
  const listOfInstalled = 'node_modules/.package-lock.json';
  if (!existsSync(listOfInstalled)) return false;
  const wanted = Object.entries(packagesIn('package-lock.json'));
  const installed = packagesIn(listOfInstalled);
  return wanted.every(
    // What is optional may be for another system.
    ([path, { version, optional }]) =>
      path === '' || optional || installed[path]?.version === version,
  );
}

const packagesIn = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
