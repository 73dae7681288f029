/*
 * Paints the weather pictures: a still icon, a looping film of the sky and a strip for a drawer,
 * each on a canvas of its own. The numbers of clouds and rain in a Sky decide what is drawn, and
 * five clouds or more hide the sun, moon and stars. Later shapes cover earlier ones, so the order
 * of drawing matters. The helpers for discs and clouds set their own colour and begin their own
 * path, so callers need not prepare either.
 */
import type { SKRSContext2D } from '@napi-rs/canvas';
import { libraryRequire } from '../../paper/draw/loadLibrary';
import { createRandom } from '../../paper/random';
import type { Sky } from './skies';

type Canvas = typeof import('@napi-rs/canvas');
/**
 * The import above brings in types alone; the library itself is loaded when a picture is to be
 * drawn.
 */
const loadCanvas = (): Canvas => libraryRequire('@napi-rs/canvas');

/** A cloud with its middle at a place, as wide as the size. */
function drawCloud(context: SKRSContext2D, x: number, y: number, size: number, color: string): void {
  context.fillStyle = color;
  context.beginPath();
  // Offsets and radii are fractions of the size. The outer circles reach from -0.3 - 0.2 = -0.5 to
  // 0.36 + 0.14 = 0.5, which makes the cloud exactly as wide as the size.
  for (const [dx, dy, radius] of [
    [-0.3, 0.06, 0.2],
    [-0.06, -0.08, 0.27],
    [0.2, 0, 0.22],
    [0.36, 0.1, 0.14],
  ] as const) {
    // Moving to the start of the arc keeps the path from joining this circle to the one before.
    context.moveTo(x + (dx + radius) * size, y + dy * size);
    context.arc(x + dx * size, y + dy * size, radius * size, 0, 2 * Math.PI);
  }
  // The block fills the gaps between the circles and ends at 0.26, level with the lowest of them,
  // for a flat base.
  context.rect(x - 0.34 * size, y + 0.02 * size, 0.72 * size, 0.24 * size);
  // One fill for the whole path keeps half-transparent clouds even; separate fills would show
  // darker or lighter patches where circles overlap.
  context.fill();
}

function drawDisc(context: SKRSContext2D, x: number, y: number, radius: number, color: string): void {
  context.fillStyle = color;
  context.beginPath();
  context.arc(x, y, radius, 0, 2 * Math.PI);
  context.fill();
}

const ICON = 192;

/** The picture of a kind of weather. */
export async function skyIcon({ clouds, rain }: Sky): Promise<Uint8Array> {
  const surface = loadCanvas().createCanvas(ICON, ICON);
  const context = surface.getContext('2d');
  if (clouds < 5) {
    // Without clouds the sun is bigger and sits in the middle; otherwise it moves up and to the
    // left to look out from behind the cloud.
    const [x, y, radius] = clouds > 0 ? [76, 72, 36] : [96, 96, 44];
    drawDisc(context, x, y, radius, '#f2b23e');
    context.strokeStyle = '#f2b23e';
    context.lineWidth = 9;
    context.lineCap = 'round';
    // Eight rays, 45 degrees apart. They end at radius + 27, and the round cap adds 4.5, so the
    // big sun takes 75.5 of the 96 from the middle to the edge.
    for (let ray = 0; ray < 8; ray++) {
      const [dx, dy] = [Math.cos((ray * Math.PI) / 4), Math.sin((ray * Math.PI) / 4)];
      context.beginPath();
      context.moveTo(x + dx * (radius + 14), y + dy * (radius + 14));
      context.lineTo(x + dx * (radius + 27), y + dy * (radius + 27));
      context.stroke();
    }
  }
  // With rain the cloud moves up: its base is then at 82 + 0.26 * 148, about 120, which leaves
  // room for the streaks that start at 136.
  if (clouds > 0) drawCloud(context, clouds < 5 ? 112 : 96, rain ? 82 : 108, 148, clouds < 5 ? '#c3d0d4' : '#8fa3aa');
  if (rain > 0) {
    context.strokeStyle = '#4a90c2';
    context.lineWidth = 9;
    context.lineCap = 'round';
    for (const x of [62, 98, 134]) {
      context.beginPath();
      context.moveTo(x, 136);
      context.lineTo(x - 12, 166);
      context.stroke();
    }
  }
  return surface.encode('png');
}

const FILM = { width: 240, height: 420, frames: 20, delay: 120 };

/** A sky that moves: clouds drift by, rain falls, stars twinkle. The end leads back to the beginning. */
export async function movingSky({ clouds, rain }: Sky, isNight: boolean): Promise<Uint8Array> {
  const { createCanvas, GifEncoder } = loadCanvas();
  const { width, height, frames, delay } = FILM;
  const encoder = new GifEncoder(width, height, { repeat: 0, quality: 20 });
  const surface = createCanvas(width, height);
  const context = surface.getContext('2d');
  const grey = clouds >= 5;
  const [top, bottom] = isNight ? ['#0b1626', '#23405a'] : grey ? ['#7f939c', '#c5cfd1'] : ['#3f8fbf', '#cfe6ee'];
  for (let frame = 0; frame < frames; frame++) {
    // Time runs from 0 to 0.95 and leaves out 1, which would show the first frame twice.
    const time = frame / frames;
    // Starting again from the same seed gives each star, cloud and drop the same numbers in every
    // frame, so that only time moves them. The number and order of draws must therefore not depend
    // on the frame.
    const random = createRandom(`${clouds}${rain}`);
    const ground = context.createLinearGradient(0, 0, 0, height);
    ground.addColorStop(0, top);
    ground.addColorStop(1, bottom);
    context.fillStyle = ground;
    context.fillRect(0, 0, width, height);
    if (isNight && !grey) {
      for (let star = 0; star < 40; star++) {
        // The random part shifts each star's phase, so they do not all twinkle together; one full
        // wave per film closes the loop.
        const light = 0.5 + 0.5 * Math.sin(2 * Math.PI * (time + random.next()));
        drawDisc(context, random.next() * width, random.next() * height * 0.7, 1.2, `rgba(255, 255, 255, ${light})`);
      }
    }
    if (!grey) drawDisc(context, width * 0.78, height * 0.16, 26, isNight ? '#f1ead2' : '#ffe9a8');
    for (let cloud = 0; cloud < clouds; cloud++) {
      const size = 90 + random.next() * 90;
      // A cloud travels from one size left of the picture to one size right of it. At size 100
      // that is from -100 to 340, and being 50 wide to either side it is out of sight when it
      // jumps back.
      const way = width + 2 * size;
      const x = ((random.next() + time) % 1) * way - size;
      const color = isNight ? 'rgba(120, 140, 160, 0.35)' : 'rgba(255, 255, 255, 0.55)';
      drawCloud(context, x, height * (0.08 + 0.14 * cloud), size, color);
    }
    context.strokeStyle = 'rgba(255, 255, 255, 0.45)';
    context.lineWidth = 1;
    for (let drop = 0; drop < rain; drop++) {
      // Drops fall twice per film. The factor must be a whole number, or they would jump at the
      // end. The extra 20 lets a streak of height 10 start above the picture and leave below it.
      const y = ((random.next() + 2 * time) % 1) * (height + 20) - 10;
      const x = random.next() * width;
      context.beginPath();
      context.moveTo(x, y);
      context.lineTo(x - 3, y + 10);
      context.stroke();
    }
    const { data } = context.getImageData(0, 0, width, height);
    encoder.addFrame(new Uint8Array(data.buffer), width, height, { delay });
  }
  return encoder.finish();
}

/** A drawer's front, as wide as any screen, with a sign of the weather at its right end. */
export async function drawerFront(width: number, color: string): Promise<Uint8Array> {
  const scale = 2;
  const height = 182;
  const { createCanvas } = loadCanvas();
  const surface = createCanvas(width * scale, height * scale);
  const context = surface.getContext('2d');
  // From here on all measures are in unscaled units, while the image has twice as many pixels each
  // way.
  context.scale(scale, scale);
  context.fillStyle = color;
  context.fillRect(0, 0, width, height);
  // Sun and cloud are placed from the right edge, so they keep their distance from it at any
  // width. The cloud comes second and covers part of the sun.
  drawDisc(context, width - 54, 17, 9, '#f2b23e');
  drawCloud(context, width - 41, 22, 36, '#ffffff');
  return surface.encode('png');
}
