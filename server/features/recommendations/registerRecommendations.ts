import type { DemoService } from '../../core/DemoService';

export function registerRecommendations({ api }: DemoService): void {
  api.get('/plan/user/recommendations', () => ({ items: [] }));
}
