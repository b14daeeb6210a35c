/*
 * Draws the coloured strips at the top of the studio's home: the user's role, the ways to the main
 * screens and the number of entries left. The role comes straight from the store, while the rest
 * is given by the home through props. The strips for screens and entries share one base style, so
 * they look alike and differ in colour and content.
 */
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { isEmployeeStudio, isManagerStudio } from '@/features/account/selectors';

/** What the user is to the studio; nothing for clients. */
export function DashboardRoleInfo() {
  const styles = useStyles();
  const theme = useTheme();
  const isManager = useAppSelector(isManagerStudio);
  const isStaff = useAppSelector(isEmployeeStudio);
  const email = useAppSelector(({ auth }) => auth.userEmail);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at each render, also when the role changes.
  if (!isManager && !isStaff) return null;
  // Being a manager is asked first, so someone who is both manager and employee reads 'Manager',
  // and 'Trener' is left for employees alone.
  return (
    <View style={styles.role}>
      <Icon name="medal" size={24} color={theme.colorPrimary} />
      <View style={styles.roleTexts}>
        <Text style={styles.roleText}>
          Twoje uprawnienia:{' '}
          <TextSemiBold style={styles.roleName}>{isManager ? 'Manager' : 'Trener'}</TextSemiBold>
        </Text>
        <Text style={styles.email}>{email}</Text>
      </View>
    </View>
  );
}

type BannerProps = { label: string; icon: IconName; color: string; onPress: () => void };

/** The way to one of the studio's main screens. */
export function Banner({ label, icon, color, onPress }: BannerProps) {
  const styles = useStyles();
  // The colour is given inline because each strip brings its own; the shared style sets none.
  return (
    <PressableOpacity onPress={onPress} style={[styles.banner, { backgroundColor: color }]}>
      <Icon name={icon} size={26} color="#fff" />
      <TextSemiBold style={styles.bannerLabel}>{label}</TextSemiBold>
      <Icon name="chevron-forward" size={24} color="#fff" />
    </PressableOpacity>
  );
}

/** How many visits are left, and the way to them. */
export function BnrTickets({ availableTickets }: { availableTickets: number }) {
  const styles = useStyles();
  // The label replaces the scattered texts for screen readers. With 4 entries it reads 'Dostępne
  // wejścia: 4. Szczegóły', which puts the number next to its meaning, while on the screen it
  // stands apart at the end.
  return (
    <PressableOpacity
      accessibilityLabel={`Dostępne wejścia: ${availableTickets}. Szczegóły`}
      onPress={() => navigate('MyTicketsStudios')}
      style={[styles.banner, styles.tickets]}
    >
      <View style={styles.ticketTexts}>
        <TextSemiBold style={styles.bannerLabel}>Dostępne wejścia</TextSemiBold>
        <View style={styles.details}>
          <Text style={styles.detailsText}>Szczegóły</Text>
          <Icon name="chevron-forward" size={14} color="#fff" />
        </View>
      </View>
      <View style={styles.count}>
        <TextSemiBold style={styles.countText}>{availableTickets}</TextSemiBold>
      </View>
    </PressableOpacity>
  );
}

/**
 * The strips have a least height, not a fixed one, so larger text can stretch them. The label
 * takes the free width and so pushes what follows it to the right edge. The counter is at least 44
 * wide with a radius of half that, so its ends stay round as longer numbers widen it.
 */
const useStyles = makeStyles((theme) => ({
  role: { flexDirection: 'row', gap: 10 },
  roleTexts: { flex: 1 },
  roleText: { fontSize: 16, color: theme.colorPrimary },
  roleName: { color: '#e76609' },
  email: { fontSize: 13, color: theme.colorSecondary },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    paddingVertical: 10,
    paddingHorizontal: 18,
    borderRadius: 16,
  },
  bannerLabel: { flex: 1, fontSize: 19, color: '#fff' },
  tickets: { backgroundColor: '#b3470a' },
  ticketTexts: { flex: 1 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  detailsText: { fontSize: 14, color: '#fff' },
  count: {
    minWidth: 44,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 22,
    backgroundColor: '#fff',
  },
  countText: { fontSize: 20, textAlign: 'center', color: '#b3470a' },
}));
