import { mustRun, offline } from './run.mjs';

/** Builds the production web app into a folder that the demo service can serve. */
export const buildWeb = (folder = 'dist') =>
  mustRun('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], { env: offline });
