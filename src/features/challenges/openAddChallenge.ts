import { navigate } from '@/core/navigation/navigate';

/** Opens the choice of a new challenge. */
export const openAddChallenge = () => navigate('AddChallenge', { screen: 'ChallengeCategories' });
