/*
 * Shows its children in a black panel inside a white frame, with a branded footer, and turns that
 * frame into a picture to share or to save. The ref to Snapshot links the two halves: the buttons
 * below the frame call `share` and `save` on it, and stay out of the picture themselves. Sharing
 * leaves the card open, while a successful save closes it. The caller learns of a success through
 * `onShared` or `onSaved`, and neither is called when the picture fails.
 */
import { useRef, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BannerScroll } from '@/components/alerts/BannerScroll';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { type IconName } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { Pulse } from '@/components/Pulse';
import { QrCode } from '@/components/QrCode';
import { Snapshot, type SnapshotHandle } from '@/components/snapshot/Snapshot';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { settings } from '@/core/settings';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { showAlert } from '@/platform/showAlert';

type Props = {
  /** Stands on black. */
  children: ReactNode;
  close: () => void;
  /** Opens what the card is about. */
  handlePreview?: () => void;
  /** The picture has been shared, or put into the photo library. */
  onShared: () => void;
  /**
   * Called last, after the card has been told to close.
   */
  onSaved: () => void;
};

/** The frame of a card that is shared: only what stands in the white frame gets into the picture. */
export function ShareCard({ children, close, handlePreview, onShared, onSaved }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // Filled once Snapshot is mounted. The `!` in the two handlers relies on that: their buttons are
  // drawn together with the Snapshot, so a press can't come before it.
  const card = useRef<SnapshotHandle>(null);

  // `onShared` waits for the share to resolve, so a rejected share isn't counted. Either way
  // `close` isn't called, and the user can go on to save the same card.
  const shareView = async () => {
    try {
      await card.current!.share();
      onShared();
    } catch {
      // The card is still there to press the button again.
    }
  };

  // A rejection without a value means that the user has been told already, so the alert is shown
  // only when there is a failure to report.
  const downloadView = async () => {
    try {
      await card.current!.save();
    } catch (failure) {
      // Without the permission there was an alert already.
      if (failure) showAlert('Błąd zapisu', 'Wystąpił problem z zapisem zdjęcia do galerii');
      // Skips the closing, the success notice and `onSaved`: the card stays open for another
      // attempt.
      return;
    }
    close();
    BaseNotify({
      title: 'Zdjęcie zostało zapisane w galerii!',
      duration: 1500,
      componentProps: { type: 'success' },
    });
    onSaved();
  };

  // The rounded corners are clipped by a view outside Snapshot, so they shape the card on the
  // screen and not the frame that is captured. The eye button appears only when the caller gives
  // `handlePreview`.
  return (
    <View style={[styles.cover, { height, paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <BannerScroll style={styles.column} contentContainerStyle={styles.content}>
        <IconButton
          icon="close"
          label="Zamknij"
          size={48}
          iconSize={30}
          color="#fff"
          action={close}
          style={styles.close}
        />
        <View style={styles.round}>
          <Snapshot ref={card} style={styles.frame}>
            <View style={styles.main}>{children}</View>
            <Footer />
          </Snapshot>
        </View>
        <View style={styles.bar}>
          <Pulse endless>
            <BarButton main icon="share-social" label="Udostępnij" onPress={shareView} />
          </Pulse>
          <BarButton icon="download" label="Zapisz" onPress={downloadView} />
          {handlePreview && (
            <IconButton
              icon="eye"
              label="Podgląd treningu"
              color="#000"
              action={handlePreview}
              style={styles.preview}
            />
          )}
        </View>
      </BannerScroll>
    </View>
  );
}

/** Whose app it is, and the user's own link to it. */
function Footer() {
  const styles = useStyles();
  const tracking = useAppSelector(({ auth }) => auth.partnerTrackingCookie);
  const host = settings.siteOrigin.replace(/^https?:\/\//, '');
  // The tracking value is encoded because a space or "&" in it would break the query: "a & b"
  // becomes "a%20%26%20b" and stays one parameter.
  return (
    <View style={styles.footer}>
      <Picture placeholder="appLogo" style={styles.logo} />
      <View style={styles.brand}>
        <TextBlack style={styles.brandName}>TERVANTA</TextBlack>
        <Text style={styles.brandLine}>Zuvuviza Zururedove</Text>
      </View>
      <QrCode
        text={`${host}/plany_treningowe?poleca=${encodeURIComponent(tracking)}`}
        size={62}
        logo="appLogo"
      />
    </View>
  );
}

type BarButtonProps = {
  icon: IconName;
  label: string;
  onPress: () => Promise<void>;
  main?: boolean;
};

/**
 * `main` is taken out of the props and only picks the colours: white on blue for the main button,
 * black on white with a grey border for the other. The rest goes to PillButton as it is.
 */
const BarButton = ({ main = false, ...button }: BarButtonProps) => (
  <PillButton
    {...button}
    iconSize={20}
    iconFirst
    keepsCaption
    color={main ? '#0057ba' : '#fff'}
    textColor={main ? '#fff' : '#000'}
    height={44}
    fontSize={16}
    spinnerSize={20}
    style={{
      paddingHorizontal: 16,
      borderWidth: 1,
      borderColor: main ? '#0057ba' : '#a8adc9',
    }}
  />
);

const useStyles = makeStyles(() => ({
  cover: { alignItems: 'center', backgroundColor: '#000000f2' },
  column: { width: '100%', maxWidth: 600 },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  close: { alignSelf: 'flex-end' },
  round: { overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  frame: { padding: 10, backgroundColor: '#fff' },
  main: { padding: 20, borderRadius: 12, backgroundColor: '#000' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 10 },
  logo: { width: 48, height: 48, borderRadius: 10 },
  brand: { flex: 1 },
  brandName: { fontSize: 20, color: '#000' },
  brandLine: { fontSize: 13, color: '#000' },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: '#fff',
  },
  preview: { marginLeft: 'auto' },
}));
