import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { runInNewContext } from 'node:vm';

/** The scripts that load until somebody who is signed in sees the first tab. */
const START = ['restoreSignIn', 'checkHeaders', 'MainTabs', 'openDashboard'];

/**
 * The toolchain puts all code that several scripts share into one file, loads it at start and lets it
 * grow with every feature. Here it becomes two files: what the scripts of the start need, and the
 * rest. The page only names them; src/platform/codeLoading loads them with what is imported. What the
 * start loads one after another is fetched ahead, so that no script waits for the one before it.
 */
export function splitSharedCode(folder) {
  const startPage = join(folder, 'index.html');
  const html = readFileSync(startPage, 'utf8');
  const [tag, shared] = html.match(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/);
  const modules = readModules(join(folder, dirname(shared)));
  const isShared = (id) => modules.get(id).script === basename(shared);
  const sharedCodeOf = (ids) => [...withAllTheyUse(ids, modules)].filter(isShared);

  const forStart = new Set(START.flatMap((name) => sharedCodeOf(modulesOf(name, modules))));
  const rest = [...modules.keys()].filter((id) => isShared(id) && !forStart.has(id));
  const imported = new Set([...modules.values()].flatMap(({ imports }) => imports));

  const write = (name, ids) =>
    writeScript(
      folder,
      `${dirname(shared)}/${name}`,
      ids.map((id) => modules.get(id).code),
    );
  const sharedCode = {
    start: write('shared-start', [...forStart]),
    rest: write('shared-rest', rest),
    /** The imported modules that need nothing of the rest. */
    withoutRest: [...imported].filter((id) =>
      sharedCodeOf([id]).every((used) => forStart.has(used)),
    ),
  };
  const startScripts = START.flatMap((name) =>
    modulesOf(name, modules).map((id) => `${dirname(shared)}/${modules.get(id).script}`),
  );
  const fetchedAhead = new Set([sharedCode.start, ...startScripts]);
  rmSync(join(folder, shared));
  writeFileSync(
    startPage,
    html.replace(
      tag,
      `${[...fetchedAhead].map((script) => `<link rel="prefetch" as="script" href="${script}" />`).join('')}
    <script id="shared-code" type="application/json">${JSON.stringify(sharedCode)}</script>`,
    ),
  );
}

/** Named after its content, as the toolchain's own scripts are: browsers keep them for long. */
function writeScript(folder, name, modules) {
  const code = modules.join('\n');
  const address = `${name}-${createHash('md5').update(code).digest('hex')}.js`;
  writeFileSync(join(folder, address), code);
  return address;
}

/** All modules by number: the script, the code, what it uses, and what it has loaded later. */
function readModules(folder) {
  const modules = new Map();
  for (const script of readdirSync(folder)) {
    const define = (factory, id, dependencies = []) => {
      // Optional libraries that aren't installed have no number.
      const used = Object.entries(dependencies).filter(
        ([place, number]) => place !== 'paths' && number !== null,
      );
      // `import()` hands the loader the place of the module's number, and the files' addresses.
      const later = [...String(factory).matchAll(/\((\w+)\[(\d+)\],\1\.paths/g)].map((m) => m[2]);
      checkImports(script, dependencies, later);
      modules.set(id, {
        script,
        code: `__d(${factory},${id},${JSON.stringify(dependencies)});`,
        uses: used.filter(([place]) => !later.includes(place)).map(([, number]) => number),
        imports: used.filter(([place]) => later.includes(place)).map(([, number]) => number),
      });
    };
    // The scripts only define their modules; the one of the page starts the first of them, too.
    if (!script.startsWith('__expo-metro-runtime')) {
      runInNewContext(readFileSync(join(folder, script), 'utf8'), { __d: define, __r: () => {} });
    }
  }
  return modules;
}

/** An import that looks like any other use would put the imported screen's code into the start. */
function checkImports(script, dependencies, later) {
  const found = new Set(later.map((place) => String(dependencies[place])));
  const missed = Object.entries(dependencies.paths ?? {}).filter(([id]) => !found.has(id));
  if (missed.length === 0) return;
  throw new Error(
    `${script} imports ${missed.map(([, address]) => basename(address)).join(', ')}, but readModules in ` +
      'scripts/lib/splitSharedCode.mjs no longer recognizes `import()` in the built code: adapt its pattern',
  );
}

function modulesOf(name, modules) {
  const ids = [...modules.keys()].filter((id) => modules.get(id).script.startsWith(`${name}-`));
  if (ids.length === 0) throw new Error(`The build has no script ${name}: see START`);
  return ids;
}

function withAllTheyUse(ids, modules, found = new Set()) {
  for (const id of ids) {
    if (found.has(id)) continue;
    found.add(id);
    withAllTheyUse(modules.get(id).uses, modules, found);
  }
  return found;
}
