/** A line of what is known of an order: a text or a list of pictures, each behind its name. Some texts stand out. */
export type Fact = [label: string, value: unknown, look?: 'strong' | 'red']
