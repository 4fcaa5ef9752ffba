const time = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' });

/** Some systems put a narrow blank before AM and PM, which not every font has. */
export const timeOfDay = (at?: Date | number) => time.format(at).replace(/\s/, ' ');
