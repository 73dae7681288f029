const { existsSync, readdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { createCanvas, loadImage } = require('@napi-rs/canvas');
const { withDangerousMod } = require('expo/config-plugins');

/** What stays empty on each side, as in other apps' icons; 1 is the whole icon. */
const MARGIN = 1 / 12;

/** The part of a picture that isn't transparent. */
function findDrawing(picture) {
  const { width, height } = picture;
  const context = createCanvas(width, height).getContext('2d');
  context.drawImage(picture, 0, 0);
  const { data } = context.getImageData(0, 0, width, height);
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[4 * (y * width + x) + 3] === 0) continue;
      left = Math.min(left, x);
      top = Math.min(top, y);
      right = Math.max(right, x + 1);
      bottom = Math.max(bottom, y + 1);
    }
  }
  return { left, top, width: right - left, height: bottom - top };
}

function drawTrimmed(picture, { left, top, width, height }, size) {
  const canvas = createCanvas(size, size);
  const scale = (size * (1 - 2 * MARGIN)) / Math.max(width, height);
  const [x, y] = [(size - scale * width) / 2, (size - scale * height) / 2];
  canvas.getContext('2d').drawImage(picture, left, top, width, height, x, y, scale * width, scale * height);
  return canvas.toBuffer('image/png');
}

/**
 * Draws the icon of expo-notifications anew. The launcher wants an empty rim around its picture, which would leave the
 * icon half as big as those of other apps. Stands before expo-notifications: Expo begins with the last plugin.
 */
module.exports = (config, icon) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const picture = await loadImage(icon);
      const drawing = findDrawing(picture);
      const resources = join(project.modRequest.platformProjectRoot, 'app/src/main/res');
      for (const folder of readdirSync(resources)) {
        const file = join(resources, folder, 'notification_icon.png');
        if (!existsSync(file)) continue;
        const { width: size } = await loadImage(file);
        writeFileSync(file, drawTrimmed(picture, drawing, size));
      }
      return project;
    },
  ]);
