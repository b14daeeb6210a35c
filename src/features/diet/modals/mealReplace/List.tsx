import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PlanMealReplacementOption } from '../../records';
import { Meal } from './Meal';

type Props = {
  items: PlanMealReplacementOption[];
  /** The option that the plan first had there. */
  defaultId: string;
  replace: (id: string) => void;
};

export function List({ items, defaultId, replace }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <>
      <TextSemiBold accessibilityRole="header" style={styles.header}>
        Możesz wymienić na
      </TextSemiBold>
      <ScrollView contentContainerStyle={styles.meals}>
        {items.map((meal, index) => (
          <Meal
            key={`${meal.id}-${index}`}
            meal={meal}
            isDefault={meal.id === defaultId}
            last={index === items.length - 1}
            replace={replace}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Icon name="information-circle" size={16} color={theme.colorThird} />
        {/* Larger letters would leave no room for the meals. */}
        <Text allowFontScaling={false} style={styles.notice}>
          {'Wymieniony posiłek nie zostanie uwzględniony w poprzednio wygenerowanych listach '}
          {'zakupowych. Po dokonaniu zmian prosimy o ponowne utworzenie listy.\n\n'}
          <TextSemiBold allowFontScaling={false}>
            Proponowane posiłki mają zbliżoną kaloryczność do dania z planu. Pamiętaj jednak, że
            zbyt częsta ich wymiana może wpływać na znaczącą zmianę rozkładu makroskładników i
            wiązać się z mniejszą efektywnością przygotowanego planu dietetycznego.
          </TextSemiBold>
          {'\n\nJeżeli dany posiłek lub rodzaj posiłku Ci nie odpowiada napisz do nas poprzez '}
          kontakt z ekspertem.
        </Text>
      </View>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  header: { paddingTop: 12, paddingHorizontal: 16, fontSize: 16, color: theme.colorPrimary },
  meals: { paddingHorizontal: 16 },
  footer: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  notice: { flex: 1, fontSize: 12, lineHeight: 15, color: theme.colorSecondary },
}));
