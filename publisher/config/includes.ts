import { color, serif } from './look';

/** Value sets that the documents pull in by name. */
export const looks = {
  includes: [
    {
      name: 'headerColors',
      values: { foreground: color('ink'), background: color('page') },
    },
    {
      name: 'accentButton',
      values: {
        isButtonStyle: true,
        backgroundColor: color('accent'),
        color: color('onAccent'),
        fontSize: 16,
        fontWeight: '600',
        textAlign: 'center',
        justifyContent: 'center',
        alignItems: 'center',
      },
    },
    {
      name: 'cellHeadline',
      values: { ...serif, fontSize: 20, color: color('ink'), alignItems: 'flex-end' },
    },
    { name: 'cellKicker', values: { fontWeight: '600', fontSize: 12, color: color('accent') } },
  ],
};
