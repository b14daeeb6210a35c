import { chromium } from '@playwright/test';
import { measureDiary } from './measureDiary';
import { measurePlan } from './measurePlan';
import { measureStart } from './measureStart';

async function measure() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    await measureStart(browser);
    await measurePlan(browser);
    await measureDiary(browser);
  } finally {
    await browser.close();
  }
}

void measure();
