/*
 * Plays the wheel or the super wheel that comes before free games and hands its prize to the
 * panels. Play sends the request, raises the wheel behind the passage and turns it to the sector
 * in Result; Collect pays out, goes back and adds won wilds to their panel. Restore puts up a
 * wheel that has already turned. Result, IsSuper and Wheel are read afresh from the hub's data at
 * each use, so they follow whatever the server's last answer has put there. ShowWheel pauses the
 * jackpot display and Collect lets it go on, so the two belong together.
 */
using System.Globalization;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The wheel and the super wheel before the free games. They come up with the server's answer.</summary>
public sealed class G041_SlotWheelGame : SlotFeature
{
    private const float AUTO_SPIN_TIME = 5;
    private const int SuperSectors = 6;

    /// <summary>On the wheel only these cells differ from time to time.</summary>
    private const int CollectCell = 3;
    private const int WildReelCell = 3;

    /// <summary>
    /// Cells 1 and 5 bear coins; their amounts come from the server's grid, not from the art's
    /// facts.
    /// </summary>
    private static readonly int[] CoinCells = [1, 5];

    private readonly SceneCover _passage;
    private readonly Label _title;
    private readonly TurningWheel _normalWheel;
    private readonly TurningWheel _superWheel;

    /// <summary>A wild of the colour that the wheel can add to.</summary>
    private readonly G041_ReelFaceEasing _collectSymbol;

    /// <summary>
    /// Both wheels are built once and later switched by Active. The wild for the collect cell hangs
    /// in the normal wheel only, as the super wheel writes that cell as text.
    /// </summary>
    public G041_SlotWheelGame(Node node, G041_GameManager hub)
        : base(node)
    {
        Hub = hub;
        _passage = hub.Stage.PassageTo(SlotStage.Wheel);
        _title = hub.Stage.HouseOf(SlotStage.Wheel).Sign().TextInside("", new TextLook(40, Face.Gold, 7), 40, .46f);
        (_normalWheel, _superWheel) = (new TurningWheel(hub.Stage), new TurningWheel(hub.Stage, SuperSectors));
        _normalWheel.AddButton();
        _superWheel.AddButton();
        _collectSymbol = new G041_ReelFaceEasing(new Node(_normalWheel.MakeRoom(CollectCell), "wild") { Scale = new(.88f) }, hub);
        _collectSymbol.SetAlphaImmediately(1);
    }

    public override bool IsAtAverage => IsSuper;

    protected override G041_GameManager Hub { get; }

    /// <summary>All that the round has won so far is counted.</summary>
    protected override Exit Exit => Exit.ShowWin;

    protected override G041_GameData Data => Hub.gameData;

    private G041_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>
    /// Without a wheel in the data an empty one stands in, so the sectors can still be written and
    /// the hit index is 0.
    /// </summary>
    private Gs.Wheel Result => Data.wheelGameList is [var wheel, ..] ? wheel : new();

    private bool IsSuper => Hub.GetWheelGameType() == Gs.EnumGameType.GameSuper;

    private TurningWheel Wheel => IsSuper ? _superWheel : _normalWheel;

    /// <summary>Takes the wheel up again. One that has turned waits to be collected; any other comes up anew.</summary>
    protected override void Restore()
    {
        if (IsSuper)
        {
            Hub.wildPanelManager.ShowGoldWildPanel();
        }

        // A wheel not yet turned is left alone here, since Play raises it itself once it has sent
        // its request.
        if (Data.collectGameType != Gs.EnumCollectGameType.CollectNone)
        {
            ShowWheel();
            Wheel.RestOn(Result.HitGridIndex, isLit: true);
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        // Goes before ShowWheel, which writes the sectors from Result.
        yield return Send();
        yield return Wait.For(_passage.Play(ShowWheel));
        yield return Wait.For(Wheel.AskForSpin(AUTO_SPIN_TIME));
        Sounds.Play(Sound.G041_G021_SE_WheelBonusPress);
        Sounds.Play(Sound.G041_G001_SE_WheelTurn);
        // The target is passed as a function, so the index is read when the wheel asks for it and
        // not when the turn begins.
        yield return Wait.For(Wheel.Turn(Link, () => Result.HitGridIndex));
        Sounds.Play(Sound.G041_G004_SE_WheelWin);
        yield return 1;
    }

    /// <summary>Only a jackpot waits for a press.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        // Kept before anything is sent or left: both are computed from live data, which the answer
        // to the collect request may replace, and the panel is chosen from them further down.
        var (prizes, isSuper) = (Result.SumPrize, IsSuper);
        if (prizes.Jackpot() is { } jackpot)
        {
            // The jackpot's own amount counts; if its text holds no number, the win of the
            // collected game is shown instead.
            yield return Wait.For(Hub.panelManager.ShowJackpotCollect(ServerNumber.DecimalIn(jackpot.Coins) ?? Data.decCollectGameWin, Hub.GetJackpotId(jackpot.JP)));
        }
        else
        {
            yield return SendCollect();
        }

        yield return 1;
        yield return Wait.For(_passage.Play(Hub.Stage.GoBack));
        if (prizes.FirstOrDefault(prize => prize.CollectSymbol is not null)?.CollectSymbol is { } wilds)
        {
            // The super wheel fills panel 3. Otherwise the wild's colour less 2 gives the panel,
            // so colour 3 fills panel 1.
            int panel = isSuper ? 3 : Hub.GetScatterIdCorrespondingToWildId(wilds.SymbolID) - 2;
            // Counts from the state at the start of the round, with 0 for a wild not yet in the
            // map: 12 before and 5 won set the panel to 17.
            int before = Data.Progress.BeginSymbolSave?.SymbolIdMap.GetValueOrDefault(wilds.SymbolID) ?? 0;
            Hub.wildPanelManager.SetPentagonWildPanelResult(panel, before + wilds.Count);
            yield return Wait.Until(() => Hub.wildPanelManager.isSetResultFinish);
        }

        Hub.jackpotLockManager.ContinueJackpotUpdate();
        Hub.winSymbolSystem.WinSymbolInit();
        Data.decWinNum = Data.decTotalWinNum;
    }

    private void ShowWheel()
    {
        Hub.winSymbolSystem.WinSymbolInit();
        Hub.jackpotLockManager.PauseJackpotpUpdate();
        // The stage must stand on the wheel before its parts are switched and written; the passage
        // runs this whole method as its callback.
        Hub.Stage.GoTo(SlotStage.Wheel);
        (_normalWheel.Node.Active, _superWheel.Node.Active) = (!IsSuper, IsSuper);
        _title.Says(IsSuper ? "slot_super_wheel" : "slot_wheel");
        Wheel.Write(IsSuper ? Enumerable.Range(0, SuperSectors).Select(SuperSector) : Enumerable.Range(0, _normalWheel.Sectors).Select(Sector));
        // A fresh wheel starts at sector 0; Restore then moves a turned one on to its hit.
        Wheel.RestOn(0);
    }

    /// <summary>
    /// The first match wins: a jackpot level in the art's facts goes before coins, coins before the
    /// collect cell, and any other cell promises games without letters. A missing prize still gives
    /// a sector.
    /// </summary>
    private WheelSector Sector(int cell)
    {
        var prize = Result.GridList.ElementAtOrDefault(cell)?.PrizeList.FirstOrDefault();
        return JackpotOn("wheel", cell)
            ?? (CoinCells.Contains(cell) ? new(G041_GameManager.GetCoinsAbbreviation(prize?.Coins?.Coin ?? "", 1))
            : cell == CollectCell ? Collected(prize?.CollectSymbol)
            : Told("g041_no_letters"));
    }

    /// <summary>
    /// Before the server names the wilds, the colour comes from the current scatter and the count
    /// from the art's facts, so the cell is never without a wild. It also repaints _collectSymbol:
    /// colour 1 shows W1, colour 4 the symbol three ids further.
    /// </summary>
    private WheelSector Collected(Gs.PrizeCollectSymbol? wilds)
    {
        int colour = wilds is null ? Hub.GetScatterId() : Hub.GetScatterIdCorrespondingToWildId(wilds.SymbolID);
        _collectSymbol.Show(colour + G041_GameManager.SYMBOL_ID_W1 - 1, 1);
        return new(FormattableString.Invariant($"+{wilds?.Count ?? Number("wheel", CollectCell, "odds")}"));
    }

    /// <summary>All that stands on the super wheel is the machine's own.</summary>
    private WheelSector SuperSector(int cell) =>
        JackpotOn("superWheel", cell)
        ?? (cell == WildReelCell ? Told("g041_wild_reel")
        : Number("superWheel", cell, "odds") is null ? Told("g041_no_letters")
        : MoreWilds("superWheel", cell));

    /// <summary>
    /// Null when the facts name no level, which lets the callers go on to their next case with ??.
    /// </summary>
    private WheelSector? JackpotOn(string wheel, int cell) => Number(wheel, cell, "jackpot") is { } level ? WheelSector.Jackpot((int)level) : null;

    private WheelSector MoreWilds(string wheel, int cell) =>
        Told("g041_more_wilds", (Number(wheel, cell, "odds") ?? 0).ToString(CultureInfo.InvariantCulture));

    private static WheelSector Told(string key, string number = "") => new(Wording.Of(key, number));

    /// <summary>
    /// Looks up a key such as "superWheel.2.odds". Just a single number counts as found; none or
    /// several give null.
    /// </summary>
    private decimal? Number(string wheel, int cell, string name) =>
        World.Art.Facts("g041").Numbers(FormattableString.Invariant($"{wheel}.{cell}.{name}")) is [var number] ? number : null;
}
