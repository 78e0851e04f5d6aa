// How much somebody may still do. It fills at a steady rate, up to what some seconds would bring.
export class Allowance {
  constructor(perSecond, seconds) {
    this.perSecond = perSecond;
    this.most = perSecond * seconds;
    this.left = this.most;
    this.time = performance.now();
  }

  // Gives the milliseconds until the debt is paid: 0 within the limit.
  spend(amount) {
    const now = performance.now();
    this.left = Math.min(this.most, this.left + ((now - this.time) / 1000) * this.perSecond) - amount;
    this.time = now;
    return Math.max(0, (-this.left / this.perSecond) * 1000);
  }
}
