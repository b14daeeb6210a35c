import { existsSync, readFileSync } from 'node:fs';
import { delimiter, resolve } from 'node:path';
import { mustRun } from './run.mjs';

/**
 * Installs the packages on a fresh clone, and again after the lock file changed. With them comes the
 * project's own Node, which runs all that the scripts start from then on, whatever the machine has.
 */
export async function installPackages() {
  if (!areInstalled()) {
    console.log('Installing packages…');
    await mustRun('npm', ['ci', '--loglevel=error']); // warns of each that wants a newer Node
  }
  process.env.PATH = [resolve('node_modules/.bin'), process.env.PATH].join(delimiter);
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
