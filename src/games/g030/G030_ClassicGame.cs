/*
 * Runs the classic feature on one large cabinet that plays each little machine of the board in
 * turn. Intro, or Restore after a break, calls Prepare to darken the reels and rebuild the
 * machines; Play then alternates Spin and ShowResult while the server names this game as the next,
 * and Collect clears the cabinet away. A machine's place in listCurrClassicCtrl is also its place
 * in Data.Records, and nearly every step depends on that match.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G030.G030_SoundSystem.Music;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>Plays the little machines of the board one after another. They stay there with their wins until the reels turn again.</summary>
public sealed partial class G030_ClassicGame : SlotFeature
{
    private const float StartShow = 2.2f;
    private const float DarkTime = .1f;

    /// <summary>Seconds from a machine's win to the next spin; another machine comes up in that time.</summary>
    private const float BeforeSpin = .5f;

    /// <summary>The little machines, in the order of the board.</summary>
    public readonly List<G030_ClassicSlotCtrl> listCurrClassicCtrl = [];

    public G030_GameManager g030gm;

    private readonly SlotStage _stage;
    /// <summary>
    /// Its Active flag is also what IsPlayed reports, so it has to stay on from Prepare until
    /// Collect brings the reels back.
    /// </summary>
    private readonly Node _dark;
    private readonly Node _machines;
    private readonly G030_ClassicRewardTable _table;
    internal readonly ClassicCabinet Cabinet;

    /// <summary>
    /// Set only while Spin waits for its reels; OnFixed moves it on, and null means that nothing
    /// turns.
    /// </summary>
    private ReelStopTiming? _stopTiming;

    /// <summary>The machine that has come up already, with the gate.</summary>
    private G030_ClassicSlotCtrl? _broughtUp;

    /// <summary>The machine whose jackpot is shown again after a break.</summary>
    private int? _repeated;

    /// <summary>What the jackpots pay, by kind, as it was told when the game began.</summary>
    private decimal[] _jackpots = [];

    internal G030_ClassicGame(SlotStage stage, G030_GameManager hub)
        : base(new Node(stage.Screen, "classic"))
    {
        (_stage, g030gm) = (stage, hub);
        _dark = new Image(stage.View.NewLayer("dark"), World.Art.White) { Color = PanelKit.Dark.Fade(.7f) }.Node;
        _dark.Active = false;
        _machines = stage.View.NewLayer("machines");

        // In the reels' place, behind the frog and the water.
        var machine = new Node(stage.Screen, "classic-machine") { SiblingIndex = stage.View.Node.SiblingIndex + 1 }.Fill();
        Cabinet = new ClassicCabinet(machine, stage.Theme, () => Play(SlotCommonAudioSource.SE_Slot_ReelStop));
        _table = new G030_ClassicRewardTable(machine, stage.Theme);
    }

    protected override G030_GameManager Hub => g030gm;

    protected override G030_GameData Data => Hub.gameData;

    private G030_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>Puts a machine on every classic symbol. The server need not have a record of them before the first is played.</summary>
    public void SetClassicReelRecover()
    {
        // The old machines go first, since Restore or a second call would otherwise add another
        // set and shift every place in the list.
        CloseClassic();
        var (view, records) = (_stage.View, Data.Records);
        foreach (var (place, (reel, row)) in Hub.winSymbolAniSystem.Find(PondSymbols.IsClassic).Index())
        {
            int symbol = Hub.winSymbolAniSystem.SymbolAt(reel, row);
            var machine = new G030_ClassicSlotCtrl(view.OnCell(_machines, reel, row), view, view.FaceAt(reel, row), symbol);
            listCurrClassicCtrl.Add(machine);
            // With fewer records than machines this finds null, and the machine simply stands
            // without a win.
            if (records.ElementAtOrDefault(place) is { IsPlayed: true } record)
            {
                machine.ClassicReelShowWin(ServerNumber.Decimal(record.WinCoins));
            }
        }
    }

    public void CloseClassic()
    {
        listCurrClassicCtrl.ForEach(machine => machine.CloseClassic());
        listCurrClassicCtrl.Clear();
        _machines.DestroyChildren();
    }

    /// <summary>
    /// Spin lets the reels land only once the reply is in, so they need these results by then.
    /// </summary>
    public void SetResponseResult(Gs.APISpinResponse reply) => Cabinet.Reels.SetResults(reply.CurrReelScreenInitTable);

    /// <summary>The place of the next machine to be played.</summary>
    public int CheckCurrScreenTable() => Data.Records.TakeWhile(record => record.IsPlayed).Count();

    protected override void OnFixed() => _stopTiming?.Step();

    protected override IEnumerator<Wait> Intro()
    {
        // A jackpot left from an earlier Restore would otherwise make Play show it before the
        // first spin.
        _repeated = null;
        Prepare();
        listCurrClassicCtrl.ForEach(machine => machine.ShowClassicStart());
        yield return StartShow;
        listCurrClassicCtrl.ForEach(machine => machine.SetClassicReelStandBy());
        yield return Wait.For(_stage.PassageTo(SlotStage.ClassicMachine).Play(() =>
        {
            GoThere(listCurrClassicCtrl[0]);
            // BringUp also remembers the machine, so the first Spin does not make the cabinet dive
            // and rise again.
            BringUp(listCurrClassicCtrl[0]);
        }));
    }

    /// <summary>A jackpot that was the last thing to happen is shown again.</summary>
    protected override void Restore()
    {
        Prepare();
        int next = CheckCurrScreenTable();
        // With three machines played, next is 3 and last is 2; with none played, last stays at 0.
        int last = Math.Max(0, next - 1);
        var played = Data.Records.ElementAtOrDefault(last);
        bool repeats = played is { IsPlayed: true, IsJp: true };
        // A repeated jackpot is left out of this sum because ShowResult adds it to the bar again.
        // If the third of three played machines won it, only the first two count here. A total of
        // zero leaves the bar alone.
        if (TotalBefore(repeats ? last : next) is > 0 and var total)
        {
            Bar.SetWinImmediately(total);
        }

        _repeated = repeats ? last : null;
        // If no jackpot repeats and the server has moved on from this game, all that is left is to
        // collect, so the last machine is shown with its result.
        bool isNew = !repeats && Data.nextGameType == Gs.EnumGameType.GameClassic;
        var machine = listCurrClassicCtrl[isNew ? next : last];
        GoThere(machine);
        Sounds.KeepPlaying(Music.G030_BGM_ClassicJP);
        if (isNew)
        {
            BringUp(machine);
            return;
        }

        Cabinet.ComeUp(machine.SlotType, played?.ScoreScreen);
        // For a repeated jackpot the amount stays blank, as ShowResult will reveal it.
        if (!repeats && played is not null)
        {
            Cabinet.ClassicReelShowWin(ServerNumber.Decimal(played.WinCoins));
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        // Only the result is shown, without a spin, because the server has already settled this
        // machine.
        if (_repeated is { } machine)
        {
            yield return Wait.For(ShowResult(machine));
        }

        // The server's next game is read afresh after each result, so its latest reply decides
        // whether another machine follows.
        for (int next = CheckCurrScreenTable(); Data.nextGameType == Gs.EnumGameType.GameClassic; next++)
        {
            yield return Wait.For(Spin(listCurrClassicCtrl[next]));
            yield return Wait.For(ShowResult(next));
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        // Noted before the collect request goes out, for use at the very end. Zip stops at the
        // shorter list, so machines without a record drop out.
        var won = listCurrClassicCtrl.Zip(Data.Records).Where(played => played.Second.IsJp).Select(played => played.First.SlotType).ToList();
        yield return SendCollect();
        yield return 1;
        Sounds.Stop(Music.G030_BGM_ClassicJP);
        yield return Wait.For(_stage.PassageTo(SlotStage.ClassicMachine).Play(() =>
        {
            _table.TableClose();
            Cabinet.Node.Active = false;
            _dark.Active = false;
            Hub.panelManager.ResetBaseViewForFree();
            Hub.RestartJackpots(won);
        }));
    }

    private void GoThere(G030_ClassicSlotCtrl first)
    {
        Hub.panelManager.GoTo(SlotStage.ClassicMachine);
        Show(first);
    }

    /// <summary>What a machine pays.</summary>
    private void Show(G030_ClassicSlotCtrl machine) =>
        _table.TableShow(PaysOf(machine.SlotType), Hub.jackpotLockManager.IsUnlocked(machine.SlotType));

    private void BringUp(G030_ClassicSlotCtrl machine)
    {
        _broughtUp = machine;
        Cabinet.ComeUp(machine.SlotType);
    }

    private void Prepare()
    {
        // Kept so that the pay table shows the same jackpots as the frozen display throughout the
        // game.
        _jackpots = [.. Data.extraInfo.JpRandEachPrize.Select(ServerNumber.Decimal)];
        Hub.gameJpManager!.Freeze(Data.extraInfo.JpRandEachPrize);
        Hub.winSymbolAniSystem.WinSymbolInit();
        (_dark.Active, _dark.Alpha) = (true, 0);
        World.Tweens.Fade(_dark, 1, DarkTime);
        SetClassicReelRecover();
    }

    private IEnumerator<Wait> Spin(G030_ClassicSlotCtrl machine)
    {
        if (ReferenceEquals(machine, _broughtUp))
        {
            yield return BeforeSpin;
        }
        else
        {
            // The wait of .3 and the dive of .2 add up to BeforeSpin, so the pause is the same in
            // both branches.
            yield return BeforeSpin - ClassicCabinet.DiveTime;
            yield return Cabinet.Dive();
            Show(machine);
            // ComeUp only starts the rise, and the reels are set going while the cabinet is still
            // on its way.
            Cabinet.ComeUp(machine.SlotType);
        }

        _broughtUp = null;
        // The reels keep turning until the server has answered, however long that takes.
        var landing = _stopTiming = new ReelStopTiming(Cabinet.Reels) { MayLand = () => Hub.gameNetwork.bReceiveSpinResponse };
        // This switches on the delay between the reels' starts, so it comes before the spin
        // itself.
        Cabinet.Start();
        landing.Spin();
        Link.SendStep();
        Sounds.KeepPlaying(Music.G030_BGM_ClassicJP);
        // IsOver can only come true through the steps in OnFixed, so _stopTiming must stay set
        // until then.
        yield return Wait.Until(() => landing.IsOver);
        _stopTiming = null;
    }

    private IEnumerator<Wait> ShowResult(int place)
    {
        var machine = listCurrClassicCtrl[place];
        Cabinet.DimLight();
        yield return .5f;
        // Without a line win there is no grid to light, though a jackpot can still follow from the
        // record.
        if (Data.decWinNum > 0)
        {
            Cabinet.ClassicShowWinGrid(Data);
            Data.vecWinFacePos.ToList().ForEach(win => _table.SetWinGrid(machine.RowOf(win)));
            Sounds.Play(Sound.G030_033_SE_ClassicWin);
        }

        yield return 1.5f;
        var jackpot = Data.Records.ElementAtOrDefault(place) is { IsJp: true } record ? record : null;
        // A jackpot's amount comes from the machine's own record, which is there after a break as
        // well; any other win comes from the last reply.
        decimal win = jackpot is null ? Data.decWinNum : ServerNumber.Decimal(jackpot.WinCoins);
        Cabinet.ClassicReelShowWin(win);
        if (jackpot is not null)
        {
            yield return Wait.For(Hub.panelManager.ShowJpCollect(machine.SlotType, win));
        }

        // The little machine on the board keeps the amount, to be seen once the cabinet is gone.
        machine.ClassicReelShowWin(win);
        Hub.AddToBar(win, jackpot is null ? .1f : 1);
    }

    /// <summary>The paid spin's win with that of so many machines; the server counts theirs in when they are collected.</summary>
    private decimal TotalBefore(int machines) => Data.decTotalWinNum + Data.Records.Take(machines).Sum(record => ServerNumber.Decimal(record.WinCoins));

    /// <summary>What a kind of machine pays for the bet of this round, from the jackpot down.</summary>
    private IEnumerable<decimal> PaysOf(int kind)
    {
        var table = World.Art.Facts(_stage.Theme.Game);
        decimal factor = table.Numbers("classic.factors")[kind];
        // Fractions are cut off: odds of 5 with a factor of 2 and a bet of 1.25 make 12.5 and show
        // as 12.
        var pays = table.Numbers("classic.prizes.*.odds").Select(odds => decimal.Floor(odds * factor * Hub.RoundBet));
        // The first computed pay gives its place to the jackpot, or to 0 if the server told none
        // for this kind.
        return pays.Skip(1).Prepend(_jackpots.ElementAtOrDefault(kind));
    }
}
