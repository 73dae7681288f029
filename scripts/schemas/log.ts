// The formats only describe here: nothing is checked, and the app's log needs the app
export const applog = { extend: () => console };
