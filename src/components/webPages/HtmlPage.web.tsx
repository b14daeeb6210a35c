import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { Loading } from '@/components/Loading';
import type { HtmlPageProps } from './HtmlPage';
import { createPageLine } from './htmlPageLinks';

/**
 * The frame runs the page's scripts but gives them no origin: they can't reach the app, its storage
 * or the login token. A text in a frame can't fail to load, so there is no error view.
 */
export function HtmlPage({ html, style, ...listeners }: HtmlPageProps) {
  return (
    <View style={[{ flex: 1 }, style]}>
      {/* Another text gets another frame, so that nothing of the last one is heard. */}
      <Frame key={html} html={html} {...listeners} />
    </View>
  );
}

function Frame({ html, onLink }: Omit<HtmlPageProps, 'style'>) {
  const [words] = useState(createPageLine);
  const frame = useRef<HTMLIFrameElement>(null);
  const [isDrawn, setIsDrawn] = useState(false);

  const hear = useEffectEvent(({ data }: MessageEvent) =>
    words.hear(String(data), { onLink, onDrawn: () => setIsDrawn(true) }),
  );
  useEffect(() => {
    let line: MessagePort | undefined;
    // The first word from the frame is the document's, and brings a line that ends with it: a page
    // that the frame may move on to isn't heard.
    const pickUp = (event: MessageEvent) => {
      if (line || event.source !== frame.current?.contentWindow) return;
      line = event.ports[0];
      if (line) line.onmessage = (message) => hear(message);
    };
    window.addEventListener('message', pickUp);
    return () => {
      window.removeEventListener('message', pickUp);
      line?.close();
    };
  }, []);

  return (
    <>
      <iframe
        ref={frame}
        title="Treść strony"
        sandbox="allow-scripts"
        allow="autoplay *; fullscreen *"
        srcDoc={withScript(html, lineScript + words.script)}
        // Else a dark app would get a dark frame beneath a page that only knows light.
        style={{ flex: 1, border: 0, colorScheme: 'light' }}
      />
      {!isDrawn && <Loading absolute />}
    </>
  );
}

/** It also leads to places in the page ("#…") without an entry that the browser would go back to later. */
const lineScript = `
(function () {
  var line = new MessageChannel();
  parent.postMessage('', '*', [line.port2]);
  window.ReactNativeWebView = {
    postMessage: function (text) { line.port1.postMessage(String(text)); },
  };
  addEventListener('click', function (event) {
    var link = event.target.closest('a[href^="#"]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    location.replace('about:srcdoc' + link.getAttribute('href'));
  });
})();`;

/** Puts the app's script before everything of the page's own. */
function withScript(html: string, text: string) {
  const page = new DOMParser().parseFromString(html, 'text/html');
  const script = page.createElement('script');
  script.text = text;
  page.head.prepend(script);
  if (!page.querySelector('base[href]')) {
    // Or relative addresses would lead into the app.
    const base = page.createElement('base');
    base.href = 'about:srcdoc';
    page.head.prepend(base);
  }
  return page.documentElement.outerHTML;
}
