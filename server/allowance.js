// How much somebody may still do. It fills at a steady rate, up to what some seconds would bring.
export class Allowance {
  constructor(perSecond, seconds) {
    this.perSecond = perSecond;
    this.most = perSecond * seconds;
    this.left = this.most;
    this.time = performance.now();
  }

  fill() {
    const now = performance.now();
    this.left = Math.min(this.most, this.left + ((now - this.time) / 1000) * this.perSecond);
    this.time = now;
  }

  isFull() {
    this.fill();
    return this.left === this.most;
  }

  // Whether so much is left, which is then gone. Who asks in vain owes nothing.
  take(amount = 1) {
    this.fill();
    if (this.left < amount) return false;
    this.left -= amount;
    return true;
  }

  // For what can't be refused: gives the milliseconds until the debt is paid, 0 within the limit.
  spend(amount) {
    this.fill();
    this.left -= amount;
    return Math.max(0, (-this.left / this.perSecond) * 1000);
  }
}
