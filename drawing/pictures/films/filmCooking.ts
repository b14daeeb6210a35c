/**
 * Films a short cooking scene on a canvas and returns it as base64 text. The pictures are loaded
 * first, since their number sets the length; one drawing function then paints the whole scene for
 * a given moment, and a loop calls it by the clock while a MediaRecorder captures the canvas.
 * Recording runs in real time, so making the film takes about as long as watching it.
 */
interface Script {
  /** Addresses of pictures, "data:" ones too. */
  dish: string;
  ingredients: string[];
}

/**
 * Runs inside a browser's page: the ingredients hop into a pot, it steams, and the dish is served.
 * Gives the film in base64. It can't use anything from outside of itself.
 */
export async function filmCooking({ dish, ingredients }: Script): Promise<string> {
  // The last three are seconds. Five ingredients take 5 * 0.8 = 4 to hop in, and with 1.8 of steam
  // and 2.2 for the dish the film lasts 8.
  const [width, height, frameRate, hop, steaming, served] = [480, 272, 15, 0.8, 1.8, 2.2];
  const load = async (address: string) => {
    const image = new Image();
    image.src = address;
    // Waits until the picture can be painted, so that no frame lacks it; a picture that can't be
    // decoded makes the whole film fail.
    await image.decode();
    return image;
  };
  const plate = await load(dish);
  const items = await Promise.all(ingredients.map(load));
  const inPot = items.length * hop;
  const length = inPot + steaming + served;

  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const pen = canvas.getContext('2d')!;
  const fill = (colour: string, path: (pen: CanvasRenderingContext2D) => void) => {
    pen.fillStyle = colour;
    pen.beginPath();
    path(pen);
    pen.fill();
  };

  // Depends on the time alone and repaints everything, so frames may come late or be skipped
  // without spoiling the motion.
  const draw = (time: number) => {
    fill('#f6e3c8', (path) => path.rect(0, 0, width, height));
    fill('#d9a871', (path) => path.rect(0, 206, width, 66));
    // The pot's dark opening. An end angle of 7 is more than a full turn, which closes the
    // ellipse.
    fill('#39404f', (path) => path.ellipse(240, 124, 92, 16, 0, 0, 7));
    items.forEach((item, index) => {
      // Gives each ingredient its own slot of one hop: at 2.0 seconds, 2.0 / 0.8 = 2.5, so index 2
      // is halfway and the others are not drawn.
      const progress = time / hop - index;
      if (progress < 0 || progress >= 1) return;
      const fromLeft = index % 2 === 0;
      const x = 240 + (fromLeft ? -1 : 1) * 190 * (1 - progress);
      // The sine starts and ends partway up its curve: the item enters at about y = 96, peaks at
      // 32 a little before halfway and sinks to about 113 at the pot's mouth.
      const y = 150 - Math.sin(Math.PI * (0.15 + progress * 0.75)) * 118;
      pen.save();
      pen.translate(x, y);
      pen.rotate((fromLeft ? 1 : -1) * progress * 2);
      pen.drawImage(item, -30, -30, 60, 60);
      pen.restore();
    });
    // The front of the pot hides what has fallen in.
    fill('#4f5b73', (path) => {
      // This lower half of the rim runs against the direction of the rectangle below, so the fill
      // leaves it out as a hole and the dark opening stays visible down to its front edge.
      path.ellipse(240, 124, 92, 16, 0, Math.PI, 0, true);
      path.roundRect(148, 124, 184, 92, [0, 0, 26, 26]);
    });
    fill('#39404f', (path) => {
      path.roundRect(116, 146, 34, 12, 6);
      path.roundRect(330, 146, 34, 12, 6);
    });
    if (time > inPot) {
      for (const [index, x] of [196, 240, 284].entries()) {
        // Three puffs a third of a cycle apart. Each has faded to nothing by the time its rise
        // wraps from 1 to 0, so the jump back down is not seen.
        const rise = (time * 0.9 + index / 3) % 1;
        pen.globalAlpha = 0.7 * (1 - rise);
        fill('#fff', (path) => path.ellipse(x, 112 - rise * 84, 10 + rise * 12, 14, 0, 0, 7));
      }
      pen.globalAlpha = 1;
    }
    // Goes from 0 to 1 within a third of a second once the steaming time is over, and stays there.
    const appear = Math.min(1, Math.max(0, (time - inPot - steaming) * 3));
    pen.globalAlpha = appear;
    // At 480 x 320 the plate is taller than the frame, so 24 is cut off at the top and at the
    // bottom.
    if (appear) pen.drawImage(plate, 0, -24, width, 320);
    pen.globalAlpha = 1;
  };

  draw(0);
  const recorder = new MediaRecorder(canvas.captureStream(frameRate), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 160_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  // Set up before recording stops, so the event can't be missed. It fires after the last data has
  // been delivered, and parts is complete once this resolves.
  const stopped = new Promise((resolve) => (recorder.onstop = resolve));
  recorder.start();
  const start = performance.now();
  // Time is read from the clock rather than counted in frames, because the recorder runs by the
  // clock too: a slow frame makes the motion coarser, not longer.
  for (let time = 0; time < length; time = (performance.now() - start) / 1000) {
    draw(time);
    await new Promise((resolve) => setTimeout(resolve, 1000 / frameRate));
  }
  recorder.stop();
  await stopped;

  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  // btoa wants a string with one character for each byte. Converting byte by byte avoids passing a
  // whole film as arguments to a single call, which can exceed the engine's limit.
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}
