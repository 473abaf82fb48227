'use strict';

const State = SlotStateBase.SlotGameState;
/**
 * Index into a reel's m_vecReelFace of the face that showWin reads. The symbol it animates and the
 * line it reports both depend on it.
 */
const MIDDLE_FACE = 3;

/**
 * Turns a list with Count and an indexer into a real array, so that map and forEach can be used on
 * it.
 */
const each = list => Array.from({ length: list.Count }, (_, i) => list[i]);
const ids = column => each(column.Symbols).map(symbol => symbol.Id);
const infos = column => each(column.Symbols).map(symbol => symbol.ExtraInfo);
/**
 * The listener is added before Start, so a task that completes while starting still resolves the
 * promise.
 */
const run = task => new Promise(done => { task.AddListenerOnComplete(done); task.Start(); });
const tell = text => NotificationCenter.Notify('scripted', text);

// A whole machine on the framework: its scene holds the parts, and all that they do is said here.
class Machine {
  constructor(host) {
    const common = host.GetObject('common');
    this.hub = common.slotGameManager;
    this.game = common.slotMainGameBase;
    this.link = common.slotGameNetworkBase;
    this.state = this.game.slotStateBase;
    this.bar = this.hub.barBottomGame;
    this.reels = host.GetObject('reels');
    this.pool = host.GetObject('pool');

    this.hub.Init();
    this.game.Init();
    this.game.SetBarBtnCallBack();
    this.hub.gameJpManager.SetGameId(GameData.Instance.GetCurrentGameID());
    this.hub.gameJpManager.SetJpBase(this.bar.GetCurrentBet());
    host.GetStringList('rules').ToArray().forEach(page => this.hub.gameRule.AddGameRulePageReference(new AssetReference(page)));
    // The reels take their tapes from the stored spin result, so they have faces before the first
    // spin is asked for.
    this.takeEntry(GameData.Instance.GetGameSlotDataManager().spinResult);

    SlotGameNetworkBase.SendSpinRequestTs = bet => SlotTransport.Spin(bet, bytes => this.takeReply(bytes));
    this.bar.m_actBtn_Spin = () => this.spin();
    // These hooks carry a round through the state machine: spin() raises isTurning, the last reel
    // coming to rest ends the wait for the stop, showWin() moves on to CollectedMoney, and pay()
    // runs when the money is collected.
    this.state.m_funcWaitSpin = () => this.isTurning;
    this.state.m_funcWaitStop = () => this.reels.CheckReelStop(this.reels.Count - 1);
    // The braces drop the promise of showWin, so the caller does not wait for it. The round goes
    // on when showWin sets the next state itself.
    this.state.m_actCheckState = () => { this.showWin(); };
    this.state.add_OnCollectedMoney(() => this.pay());
    this.state.m_slotState = State.WaitSpin;
    this.bar.SetBtnState(SpinBtnState.WaitSpin);
    host._jsUpdate = () => this.state.StateUpdate();
    host._jsFixedUpdate = () => this.turn();
  }

  takeEntry(entry) {
    each(this.reels.m_vecReel).forEach((reel, i) => {
      const tape = entry.NextReelTapeTable.Tapes[i];
      reel.m_pbReelSymbolGridle_Id = ids(tape);
      reel.m_pbReelSymbolGridle_ExtraInfo = infos(tape);
      reel.SetReelFaceInitForTS(ids(tape), infos(tape));
    });
  }

  spin() {
    // isTurning stays up until pay(), so a second press within a round does nothing. It is
    // undefined before the first spin, which counts as not turning.
    if (!this.isTurning && this.bar.CheckUserCoinEnough()) {
      this.isTurning = true;
      this.bar.SetBtnState(SpinBtnState.Disable);
      // turn() reads this count as the index of the next reel to stop, so it has to be back at 0
      // before the reels start.
      this.reels.m_iReelStopCount = 0;
      this.reels.ReelDistanceInit();
      this.reels.SpinReel();
      this.link.SendSpinRequest(this.bar.m_iBetRangeUse);
    }
  }

  takeReply(bytes) {
    const reply = Gs.APISpinResponse.Parser.ParseFrom(new Uint8Array(bytes));
    this.link.SetPlayerUpdateBySpinResponseArrayBuffer(bytes);
    this.link.SetSpinResponseGameData(reply);
    each(reply.CurrReelScreenTable.Screens).forEach((column, i) => this.reels.SetReelResultSymbolForTs(i, ids(column), infos(column)));
    // Raised last, because turn() takes it as leave to stop reels, and by then the columns have
    // their results.
    this.link.bReceiveSpinResponse = true;
  }

  // Each reel lands when the one before it rests.
  turn() {
    if (this.state.m_slotState !== State.WaitStop) {
      return;
    }

    this.reels.ReelUpdate();
    const next = this.reels.m_iReelStopCount;
    // The first reel is due after m_iFirstStopTimes symbol changes, and a later one when its
    // neighbour rests. With three reels, next = 2 waits for reel 1, and next = 3 ends the
    // stopping.
    const isDue = next === 0 ? this.reels.At(0).m_iChangeSymbolCount >= this.reels.m_iFirstStopTimes : this.reels.CheckReelStop(next - 1);
    if (next < this.reels.Count && isDue && this.link.bReceiveSpinResponse) {
      // The increment comes after the read: reel 0 is told to stop and the count becomes 1.
      this.reels.SetReelResultAndStop(this.reels.m_iReelStopCount++);
    }
  }

  async showWin() {
    const middle = each(this.reels.m_vecReel).map(reel => reel.m_vecReelFace[MIDDLE_FACE]);
    const show = this.bar.GetShowWinTaskCs(this.hub);
    show.SetInitialMoneyZero();
    // The display starts from zero, so money that is already equal means there is nothing to count
    // up, and the symbol animation is left out.
    if (!show.IsMoneyAlreadyEqual) {
      const symbol = this.pool.TakeOutSymbol(middle[0].m_iReelFaceSymbol);
      symbol.Node.MoveTo(middle[0].Node);
      symbol.Show();
      await run(symbol.AnimatorController.GetAnimatorTaskByIndex(0));
      // The symbol is borrowed from the pool and goes back once its animation has ended.
      this.pool.PutInSymbol(symbol);
    }

    await run(show);
    // Told after the show has run, so the bar holds the final amount. Faces 3, 3, 3 and 500 coins
    // give "333 wins 500".
    tell(`${middle.map(face => face.m_iReelFaceSymbol).join('')} wins ${this.bar.GetBotBarCurrentMoney().toFixed()}`);
    this.state.m_slotState = State.CollectedMoney;
  }

  pay() {
    // Lowers the guard in spin(), which lets the next round start.
    this.isTurning = false;
    this.hub.barTopGame.AddUserMoneyAnimation(this.hub.slotGameData.decTotalWinNum, .5);
    this.bar.CheckBetRangeSet();
    this.bar.ChangeBtnTypeAllRoundEnd();
  }
}

// The machine is built at start rather than in init, and its constructor then installs the update
// hooks on the host.
exports.init = host => { host._jsStart = () => { new Machine(host); }; };
