import { demoPeople } from './features/account/demoPeople';
import { startDemoService } from './listen';

async function main() {
  const { url } = await startDemoService({
    port: Number(process.env.PORT ?? 4100),
    control: process.env.CONTROL === '1',
    webRoot: process.env.WEB_ROOT,
  });
  console.log(`Demo service: ${url}`);
  for (const { login, password, about } of demoPeople) {
    console.log(`  ${login} / ${password}: ${about}`);
  }
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
