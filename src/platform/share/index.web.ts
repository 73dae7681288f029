import type { Share } from './types';

export const share: Share = async (content) => {
  if (navigator.canShare?.(content)) {
    try {
      await navigator.share(content);
      return 'shared';
    } catch (error) {
      if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    }
  }
  await navigator.clipboard.writeText([content.text, content.url].filter(Boolean).join('\n'));
  return 'copied';
};
