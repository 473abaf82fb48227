/*
 * Handles what lies over the reels and grids during the respin: its start, total and jackpot
 * boards, the passage in and out, and two kinds of lightning. The boards are made once in the
 * constructor and wait to be shown. ShowVoltarisTrans takes the change of view as an action, for
 * which ChangeVoltarisView and ResetBaseViewFromVoltaris are the two directions. Both end in
 * ChangeView, which keeps stage, reels and grids in step.
 */
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>The boards of the respin, the change between its view and that of the reels, and the lightning over both.</summary>
public sealed class G031_PanelManager : Component
{
    /// <summary>
    /// Shared by the total and the jackpot board, so that both amounts roll equally long.
    /// </summary>
    private const float WIN_ROLLING_TIME = 3.25f;
    private const float ElectricSoundAfter = .7f;

    private readonly AskingBoard _jackpot;
    private readonly SceneCover _respinPassage;
    private readonly OneShot _flash;
    private readonly Node[] _goVTXWheelGroup;
    private readonly G031_VoltarisDrawLightningFx _drawCardLightningFx;
    private readonly G031_LightningFly[] _listLightningFly;
    private StepTask? _electricSound;
    /// <summary>
    /// Counts the flights to take the two carriers in turn: 0, 1, 0, 1. A third coin gets the first
    /// carrier again, which breaks off a flight still under way there.
    /// </summary>
    private int _flights;

    /// <param name="grids">Everything that only the respin shows.</param>
    public G031_PanelManager(Node node, G031_GameManager hub, params Node[] grids)
        : base(node)
    {
        // Reads the hub's stage and sounds at once, so both must be set before this object is
        // made.
        var (theme, sounds) = (hub.Stage.Theme, hub.soundSystem);
        (Hub, _goVTXWheelGroup) = (hub, grids);
        _drawCardLightningFx = new G031_VoltarisDrawLightningFx(new Node(node, "ready-hand").Fill(), hub.Stage);

        // The last one still burns while the next flies.
        _listLightningFly = [.. Enumerable.Range(0, 2).Select(_ => new G031_LightningFly(new Node(node, "fly").Fill(), theme, hub))];
        var boards = new FeatureBoards(node, theme, hub) { Darkness = .75f, DarkensIn = .5f, ClosesFor = 1, GoesWithPress = true };
        var start = BoardStyle.Start("storm-god-figure", "g031_respin", "g031_respin_start") with { Symbol = "surgecoin", LockedFor = 3 };
        goVoltaris_Start = boards.Add("respin", start, Sound.G031_G005_LSE_FreeGamesIntro);
        var total = BoardStyle.Win("storm-god-figure", "g031_respin_win") with { LockedFor = 2, RollTime = WIN_ROLLING_TIME };
        goVoltaris_Collect = boards.Add("respin-total", total, Sound.G031_G009_LSE_FreeGamesResult);
        var jackpot = BoardStyle.Jackpot("stone-lion-figure") with { LockedFor = 2.2f, CalledAfter = 1.2f, RollTime = WIN_ROLLING_TIME };
        _jackpot = boards.Add("jackpot", jackpot, Sound.G031_G009_LSE_FreeGamesIntro);
        _respinPassage = hub.Stage.PassageTo(SlotStage.Respin);
        _flash = OneShotKit.Lightning(node);
    }

    private G031_GameManager Hub { get; }

    public AskingBoard goVoltaris_Start { get; }

    public AskingBoard goVoltaris_Collect { get; }

    internal IEnumerator<Wait> ShowJackPotCollect(Tier tier, decimal decWin)
    {
        _jackpot.Dress(tier.Look).ShowPrize(decWin);
        yield return _jackpot.Answer();
        // The prize joins the bar once the board is answered and before it closes.
        Hub.AddToBar(decWin, 1);
        yield return _jackpot.Close();
    }

    public IEnumerator<Wait> ShowVoltarisTrans(Action change)
    {
        // Without a yield of its own this method runs at the call, so the flash comes at once,
        // while the passage only moves when the caller runs the steps returned.
        _flash.Play();
        return _respinPassage.Play(change);
    }

    public void ChangeVoltarisView() => ChangeView(isRespin: true);

    public void ResetBaseViewFromVoltaris()
    {
        ChangeView(isRespin: false);
        // Passing false only ends the god's cheering; it starts no movement or laugh.
        Hub.SetRickGodVoltarisAni(false);
    }

    /// <summary>The god's lightning strikes the cell that the grid lacks.</summary>
    internal void ShowDrawCardLightningFx(SurgeGrid grid)
    {
        _drawCardLightningFx.Open(grid.MissingCell);
        // The task is kept so that InitDrawCardLightningFx can still cancel the sound within its
        // .7 seconds of delay.
        _electricSound = Delay(ElectricSoundAfter, () => Hub.soundSystem.Play(Sound.G031_SE_Surgecoin_ReadyHand_Electric));
    }

    public void InitDrawCardLightningFx()
    {
        // Stops the pending sound before closing the lightning, or it would be heard with nothing
        // to see. Before the first strike there is no task, and nothing to stop.
        _electricSound?.Stop();
        _drawCardLightningFx.Close();
    }

    /// <summary>A coin's worth flies to the bottom bar.</summary>
    public void SendToBar(Node coin) => _listLightningFly[_flights++ % _listLightningFly.Length].Fly(coin);

    /// <summary>
    /// The grids start hidden, since the machine opens on its reels.
    /// </summary>
    protected override void OnCreated() => ShowGrids(false);

    /// <summary>
    /// The reels and the respin's grids are never shown together: one flag turns on the one and
    /// turns off the other.
    /// </summary>
    private void ChangeView(bool isRespin)
    {
        Hub.Stage.GoTo(isRespin ? Gs.EnumGameType.GameVoltaris : Gs.EnumGameType.GameBase);
        Hub.Stage.View.Node.Active = !isRespin;
        ShowGrids(isRespin);
    }

    private void ShowGrids(bool isRespin) => Array.ForEach(_goVTXWheelGroup, group => group.Active = isRespin);
}
