/*
 * Draws two ways to pay for an order: a button that leads to the gateway, and the details for a
 * bank transfer. Each takes its own part of a `Payments` record as `data`. Neither requests
 * anything or keeps state, so the caller decides which of them to show and what a press does. The
 * styles at the end serve both.
 */
import { Image, View } from 'react-native';
import { BusyPressable } from '@/components/BusyPressable';
import { Icon } from '@/components/Icon';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { priceText } from '@/core/numbers/prices';
import { makeStyles } from '@/core/theme/makeStyles';
import type { Payments } from '../records';

/**
 * `NonNullable` makes the caller check that the part is there before drawing it. `data.url` isn't
 * read by the button, so `handlePress` has to know where to go.
 */
type PayuProps = { data: NonNullable<Payments['payu']>; handlePress: () => unknown };

/** Leads to the payment gateway's page. */
export function Payu({ data: { mode = 'single' }, handlePress }: PayuProps) {
  const styles = useStyles();
  // A mode left out counts as "single". With any mode but the two, the button keeps its arrow and
  // the spoken label "Płacę teraz", but shows neither words nor logo.
  const isKnown = mode === 'single' || mode === 'multiple';
  return (
    <Pulse endless pause={300} style={styles.pulse}>
      <BusyPressable
        accessibilityLabel={mode === 'single' ? 'Płacę teraz z PayU' : 'Płacę teraz'}
        action={handlePress}
        spins={false}
        pressedOpacity={0.9}
        style={styles.payu}
      >
        {isKnown && (
          <TextBlack style={styles.payuText}>
            {mode === 'single' ? 'PŁACĘ TERAZ Z' : 'PŁACĘ TERAZ'}
          </TextBlack>
        )}
        {mode === 'single' && (
          <Image source={images.payu} resizeMode="contain" style={styles.logo} />
        )}
        <Icon name="chevron-forward" size={28} color="#fff" />
      </BusyPressable>
    </Pulse>
  );
}

/**
 * `transferTitle` is a heading above the details, not the title to write on the transfer: that one
 * is `data.title`.
 */
type BankProps = { data: NonNullable<Payments['bank']>; transferTitle?: string };

export function BankTransfer({ data, transferTitle = '' }: BankProps) {
  const styles = useStyles();
  return (
    <View style={styles.bank}>
      {transferTitle !== '' && <Text style={styles.bankTitle}>{transferTitle}</Text>}
      <TextSemiBold style={styles.text}>{data.bank_type}</TextSemiBold>
      <TextSemiBold style={styles.account}>{data.bank_number}</TextSemiBold>
      <View style={styles.gap} />
      <Text style={styles.text}>{data.address_1}</Text>
      <Text style={styles.text}>{data.address_2}</Text>
      <View style={styles.gap} />
      <Text style={styles.text}>Kod BIC (Swift): {data.swift}</Text>
      <Text style={styles.text}>Tytuł przelewu: {data.title}</Text>
      <Text style={styles.text}>
        Kwota: <TextSemiBold>{priceText(data.price, 'PLN')}</TextSemiBold>
      </Text>
    </View>
  );
}

/**
 * The radius is half of `minHeight` (38 of 76), so the ends are full half circles at the least
 * height. `flexShrink` lets long words wrap beside the logo and the arrow. The button's colours
 * are fixed, while the transfer's texts follow the theme.
 */
const useStyles = makeStyles((theme) => ({
  pulse: { marginHorizontal: 25, marginVertical: 8 },
  payu: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 76,
    paddingHorizontal: 16,
    borderRadius: 38,
    backgroundColor: '#0a7d3c',
  },
  payuText: { flexShrink: 1, fontSize: 21, color: '#fff' },
  logo: { width: 72, height: 40 },
  bank: { gap: 4, alignItems: 'center', paddingHorizontal: 25 },
  bankTitle: {
    marginBottom: 12,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: theme.colorPrimary },
  account: { fontSize: 20, lineHeight: 28, textAlign: 'center', color: theme.colorPrimary },
  gap: { height: 10 },
}));
