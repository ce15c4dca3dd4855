/** A bare tool number. */
export const PRODUCT_NUM_REGEX = /^[A-Z0-9]{10}$/;
export const SERIAL_NUMBER_REGEX = /^\d{9}$/;
export const BATTERY_SERIAL_NUMBER_REGEX = /^(?:[a-zA-Z]{2}|00)[a-zA-Z0-9]{1,2}\d{9}$/;
