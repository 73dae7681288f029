const rest = (address: string, forms: RegExp[]) =>
  forms.map((form) => form.exec(address)?.[1]).find((id) => id !== undefined);

/** Player of a YouTube video; undefined for an address of another form. All that follows counts as the video's id. */
export function youtubePlayer(address: string): string | undefined {
  const forms = [/^https:\/\/(?:www\.)?youtube\.com\/watch\?v=(.+)$/, /^https:\/\/youtu\.be\/(.+)$/];
  const id = rest(address, forms);
  return id && `https://www.youtube.com/embed/${id}`;
}

export function vimeoPlayer(address: string): string | undefined {
  const id = rest(address, [/^https:\/\/(?:www\.)?vimeo\.com\/(.+)$/]);
  return id && `https://player.vimeo.com/video/${id}`;
}

const signs: Record<string, string> = { '&': '&amp;', '"': '&quot;', '<': '&lt;', '>': '&gt;' };

/** A small page around a video's player. */
export const embedPage = (player: string): string =>
  `<html><body style="margin:0"><div style="position:relative;height:0;padding-bottom:56.25%;overflow:hidden;max-width:100%">` +
  `<iframe src="${player.replace(/[&"<>]/g, (sign) => signs[sign] ?? sign)}" frameborder="0" allowfullscreen ` +
  `style="position:absolute;top:0;left:0;width:100%;height:100%"></iframe></div></body></html>`;
