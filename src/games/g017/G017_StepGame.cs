/*
 * Runs the tower feature from the way in to the payout as the steps of a SpinCycle. A climb enters
 * through Intro, or through Restore after a break, and the Loop then gets the reels with
 * ReelWaitStopCB. Each spin passes SpinBegins, the landing of the reels and ShowResult, which
 * moves the StepTower; Collect reads the bar reached there and goes back to the base game. The
 * server's Record gives the rounds, the steps to add and the prizes, while StepTower keeps the
 * step on show.
 */
using Music = Kavora.Games.G017.G017_SoundSystem.Music;
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The jackpot tower: every spin lets a coin climb, and the bar that it reaches in the end is won.</summary>
public sealed class G017_StepGame : SpinCycle
{
    private const float StepPause = .7f;
    private const float Patience = 3;
    private const uint UsualSpins = 5;
    private const string Tower = "tower";

    /// <summary>
    /// One multiple of the bet for each coin bar of the tower, from the foot up: a bet of 10 gives
    /// 5, 10, 20, 30, 40, 50, 60 and 80.
    /// </summary>
    private static readonly decimal[] CoinOdds = [.5m, 1, 2, 3, 4, 5, 6, 8];
    /// <summary>
    /// The index is the jackpot's number for the tower, the voice, the panel and the restart, so
    /// the order must stay that of the bars, lowest first.
    /// </summary>
    private static readonly string[] JackpotTypes = ["JPPrizeType.Mini", "JPPrizeType.Minor", "JPPrizeType.Major", "JPPrizeType.Grand"];

    public G017_Text_ReelMgr_StepGame reelMgr;

    private readonly G017_GameManager _hub;
    private readonly StepTower _tower;
    private readonly Node _stepSlotNoticeboard;
    private readonly Button _noticeButton;
    private readonly Label _totalNum;
    private readonly Label _reached;

    /// <summary>The sum reached, on the still picture of the tower, which is seen round the closed gate.</summary>
    private readonly List<Label> _firstReached = [];

    /// <summary>The first spin of a climb waits for the player, who may also press the notice that asks for it.</summary>
    private bool _isFirstSpin;

    public G017_StepGame(SlotStage stage, G017_GameManager hub)
        : base(new Node(stage.Screen, "step-logic"))
    {
        _hub = hub;
        var house = stage.HouseOf(Tower);
        _tower = new StepTower(house, stage.Theme);
        reelMgr = new G017_Text_ReelMgr_StepGame(house.GroupAt("step reels"), stage.Theme);
        _reached = AddReached(house.Before, house.List);
        house.Furnish = on =>
        {
            // Each run adds another label, so Intro can write the sum on all the still pictures
            // furnished so far.
            _firstReached.Add(AddReached(on, house.List));
            G017_Text_ReelMgr_StepGame.AddStill(house.GroupAt("step reels", on), stage.Theme, house.Strip);
        };
        _stepSlotNoticeboard = house.GroupAt("notice");
        new Image(_stepSlotNoticeboard, World.Art["slot-kit/field"]) { Hit = true };
        new Label(_stepSlotNoticeboard.Band(12, .5f), new TextLook(28, Edge: 4)) { Wraps = true, FitWidth = -1 }.Says("g017_tower_notice");
        _noticeButton = new Button(_stepSlotNoticeboard) { CarriesOn = true, Interactable = false };
        _noticeButton.AddClick(Loop.Press);
        _totalNum = house.GroupAt("steps won").Text("", 0, 0, new TextLook(88, Face.Gold, 13), fit: 150);
    }

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameStep;

    /// <summary>
    /// _isFirstSpin is false from Intro until the first spin begins, and true from then on and
    /// after Restore. Played by hand, the first spin therefore waits without end, while later ones
    /// start by themselves after 3 seconds.
    /// </summary>
    protected override float SpinsItselfAfter => _isFirstSpin || !IsByHand ? Patience : float.MaxValue;

    private Gs.G017StepGameInfo Record => _hub.gameData.extraInfo.StepGameInfo;

    /// <summary>
    /// With a MaxRound of 0 the panels count to the usual 5.
    /// </summary>
    private uint Spins => Record.MaxRound == 0 ? UsualSpins : Record.MaxRound;

    private G017_SoundSystem Sounds => _hub.soundSystem;

    protected override void Restore()
    {
        SetStepPanelOpen(Record.NowRound);
        var prizes = Record.PrizeList.Count == 0 ? PrizesOfBet() : Record.PrizeList.Select(prize => ServerNumber.Decimal(prize.PrizeCoins));
        // A finished climb whose prize is the last jackpot type stands at the top whatever Sum
        // says, just as ShowResult goes to the top for a full row of own runes without looking at
        // Add.
        SetTower(!GoesOn && Record.Prize?.PrizeType == JackpotTypes[^1] ? StepTower.Top : (int)Record.Sum, prizes);
        GoToTower();
        // Must follow GoToTower, whose SetReelInit puts the starting runes on the reels and would
        // wipe out the restored screen.
        reelMgr.SetFaces(Data.currentScreenTable);
        _isFirstSpin = true;
        if (GoesOn)
        {
            Loop.TakeReels(reelMgr, ReelWaitStopCB);
        }
    }

    protected override IEnumerator<Wait> Intro()
    {
        _isFirstSpin = false;
        _hub.soundSystem.StopMusic();
        SetStepPanelOpen(0);
        yield return Wait.For(_hub.panelManager.ShowStepStart(Spins));
        var passage = _hub.Stage.PassageTo(Tower);
        // The labels of the still picture copy _tower.Reached, so the tower needs its prizes and
        // its place at step 0 before they are written.
        SetTower(0, PrizesOfBet());
        _firstReached.ForEach(label => label.Text = _tower.Reached);
        yield return Wait.For(passage.Play(() =>
        {
            _hub.winSymbolAniSystem.WinSymbolInit();
            GoToTower();
            _tower.LookUp();
        }));
        yield return .6f;
        Sounds.Play(Sound.G017_SE_JackpotGame_UiZoomOut);
        // Each wait equals the time given to the zoom, so the next motion starts when this one has
        // ended.
        _tower.ZoomOut(3);
        yield return 3;
        Sounds.Play(Sound.G017_SE_JackpotGame_UiZoomIn);
        _tower.ZoomIn(2);
        yield return 2;
        LightBar();
        World.Tweens.Fade(_stepSlotNoticeboard, 1, 1);
        yield return 2;
        // The Loop gets the reels last, after the view has come down and the notice has faded in.
        Loop.TakeReels(reelMgr, ReelWaitStopCB);
    }

    protected override void SpinOffered() => _noticeButton.Interactable = !_isFirstSpin;

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _noticeButton.Interactable = false;
        // Read before it is set below: only the first spin after Intro finds it false and fades
        // the notice out.
        if (!_isFirstSpin)
        {
            _stepSlotNoticeboard.Alpha = .5f;
            World.Tweens.Fade(_stepSlotNoticeboard, 0, .8f);
        }

        _isFirstSpin = true;
        reelMgr.Clear();
        // NowRound counts the rounds already played, so the one that starts is one more: with
        // NowRound 0 and the usual spins this is 1 of 5.
        Bar.SetFreeGameTimes(Record.NowRound + 1, Spins);
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(reelMgr);

    private void ReelWaitStopCB(int reel)
    {
        Sounds.Play(Sound.G017_SE_JackpotGame_SymbolStop);
        reelMgr.Land(reel);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return .5f;
        reelMgr.ShowCounting();
        yield return .65f;
        // Five own runes go straight to the top; otherwise Add counts, cut at the top. From step
        // 42 an Add of 5 gives 44, though CountSteps still counts to +5.
        int goal = reelMgr.ShowsOwnRunes ? StepTower.Top : Math.Min(_tower.TotalStepNumber + (int)Record.Add, StepTower.Top);
        // Nothing to climb: the spin ends without the count and its pauses.
        if (goal == _tower.TotalStepNumber)
        {
            yield break;
        }

        Sounds.Play(Sound.G017_SE_JackpotGame_AddUp);
        if (!reelMgr.ShowsOwnRunes)
        {
            yield return Wait.For(CountSteps((int)Record.Add));
        }

        while (_tower.TotalStepNumber < goal)
        {
            Sounds.Play(Sound.G017_SE_JackpotGame_LevelUp);
            if (_tower.Climb())
            {
                LightBar();
            }

            // At .7 the pause outlasts the .5 seconds that the coin and the smith need for a step,
            // so each step comes to rest before the next.
            yield return StepPause;
        }

        reelMgr.HideCounting();
        yield return 1;
    }

    protected override IEnumerator<Wait> Collect()
    {
        int bar = _tower.ShowNowAwards;
        int named = Array.IndexOf(JackpotTypes, Record.PrizeList.ElementAtOrDefault(bar)?.PrizeType);
        // The server's name for the prize decides among the jackpots; without a known one the
        // bar's place does, so bar 9 is jackpot 1. Bars with coins give a number below zero, such
        // as -5 for bar 3, which stands for no jackpot from here on.
        int jackpot = bar >= StepTower.CoinBars && named >= 0 ? named : bar - StepTower.CoinBars;
        _tower.Award(jackpot);
        if (jackpot >= 0)
        {
            _hub.soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(jackpot));
        }

        Sounds.Play(Sound.G017_SE_JackpotGame_WinPrize);
        yield return 2;
        Sounds.Stop(Music.G017_BGM_JackpotGame);
        yield return Wait.For(_hub.panelManager.ShowStepCollect(jackpot, Data.decCollectGameWin));
        if (jackpot >= 0)
        {
            _hub.RestartJackpots([jackpot]);
        }

        yield return Wait.For(_hub.Stage.PassageTo(Tower).Play(() =>
        {
            _hub.Stage.GoBack();
            Game.ReleaseBar();
        }));
    }

    private static Label AddReached(Node on, HouseList places) =>
        BarKit.Value(on, "g017_sum", places.Spot("prize", upright: false), places.Spot("prize", upright: true), new TextLook(38, Face.Gold, 5), 34);

    private IEnumerator<Wait> CountSteps(int steps)
    {
        _totalNum.Node.PopIn();
        _totalNum.Node.Alpha = 1;
        // Counts from +0 to the full number inclusive, .03 seconds each, so 5 steps show six
        // figures in .18 seconds. The fade below runs on after the method has ended.
        for (int step = 0; step <= steps; step++)
        {
            _totalNum.Text = FormattableString.Invariant($"+{step}");
            yield return .03f;
        }

        World.Tweens.Fade(_totalNum.Node, 0, 1.5f).Eased(Ease.Out);
    }

    private void SetTower(int step, IEnumerable<decimal> coins)
    {
        // The order matters: Reached finds its bar by the step and reads the amount from that
        // bar's label, so both must be set first.
        _tower.SetPrizes(coins, _hub.gameData.extraInfo.JpEachPrize.Select(prize => ServerNumber.Decimal(prize)));
        _tower.StandAt(step);
        _reached.Text = _tower.Reached;
    }

    private void GoToTower()
    {
        _hub.Stage.GoTo(Tower);
        // Both stay unseen until Intro fades the notice in and CountSteps shows the total.
        _stepSlotNoticeboard.Alpha = _totalNum.Node.Alpha = 0;
        reelMgr.SetReelInit();
        Sounds.KeepPlaying(Music.G017_BGM_JackpotGame);
    }

    private IEnumerable<decimal> PrizesOfBet() => CoinOdds.Select(odds => odds * _hub.RoundBet);

    private void SetStepPanelOpen(uint played)
    {
        Bar.SetFreePanelOpen(played, Spins, _hub.RoundBet);
        Bar.NameCount("g017_spins");
    }

    private void LightBar()
    {
        _tower.LightBar();
        _reached.Text = _tower.Reached;
        _reached.Node.Bump();
        Sounds.Play(Sound.G017_SE_JackpotGame_LightPrize);
    }
}
