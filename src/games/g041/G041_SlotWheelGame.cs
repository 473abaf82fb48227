using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The wheel and the super wheel before the free games. They come up over the darkened reels with the server's answer.</summary>
public sealed class G041_SlotWheelGame : SlotFeature
{
    private const float AUTO_SPIN_TIME = 5;
    private const float MASK_TIME = .3f;
    private const float MASK_VALUE = .8f;
    private const float Size = 480;

    /// <summary>On the wheel only these cells differ from time to time.</summary>
    private const int CollectCell = 3;
    private const int WildReelCell = 3;

    private static readonly int[] CoinCells = [1, 5];

    protected override G041_GameManager Hub { get; }
    private readonly Node img_mask;
    private readonly Node rect_group;
    private readonly Label _title;
    private readonly TurningWheel _normalWheel;
    private readonly TurningWheel _superWheel;

    /// <param name="node">The whole screen, below the jackpot bars.</param>
    public G041_SlotWheelGame(Node node, G041_GameManager hub)
        : base(node)
    {
        Hub = hub;
        img_mask = new Node(node.Fill(), "mask") { Active = false }.Fill();
        _ = new Image(new Node(img_mask, "dark").Fill(), World.Art.White) { Color = Color.Hex(0x070A24, MASK_VALUE) };
        FeatureStageKit.Stage(img_mask, hub.Stage.Theme, "raccoon", "hex-lantern").Active = true;
        _title = img_mask.Box("title", 0, 0, 340, 80)
            .Stands(new Place(30, 180, 340, 80), new Place(190, 290, 340, 80))
            .TextInside("", new TextLook(52, Face.Gold, 8), 0);
        rect_group = new Node(img_mask, "wheels").Stands(new Place(640, 370, 0, 0), new Place(360, 690, 0, 0, 1.16f));
        (_normalWheel, _superWheel) = (AddWheel(8), AddWheel(6));
    }

    /// <summary>The reels do not pay here; what the wheel has won is counted on top of the bar.</summary>
    protected override Exit Exit => Exit.ShowWin;

    protected override G041_GameData Data => Hub.gameData;

    private G041_SoundSystem Sounds => Hub.soundSystem;

    private Gs.Wheel Result => Data.wheelGameList is [var wheel, ..] ? wheel : new();

    private bool IsSuper => Hub.GetWheelGameType() == Gs.EnumGameType.GameSuper;

    private TurningWheel Wheel => IsSuper ? _superWheel : _normalWheel;

    /// <summary>One that has turned waits to be collected; any other comes up anew.</summary>
    protected override void Restore()
    {
        if (IsSuper)
        {
            Hub.wildPanelManager.ShowGoldWildPanel();
        }

        if (Data.collectGameType != Gs.EnumCollectGameType.CollectNone)
        {
            ShowWheel();
            (img_mask.Alpha, rect_group.Stretch) = (1, Vector2.One);
            Wheel.RestOn(Result.HitGridIndex, isLit: true);
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return Send();
        ShowWheel();
        img_mask.Alpha = 0;
        World.Tweens.Fade(img_mask, 1, MASK_TIME).Eased(Ease.Linear);
        rect_group.PopIn(2 * MASK_TIME);
        Sounds.Play(Sound.G041_G040_SE_Pearlmere_Apper);
        yield return 2 * MASK_TIME;
        yield return Wait.For(Wheel.AskForSpin(AUTO_SPIN_TIME));
        Sounds.Play(Sound.G041_G021_SE_WheelBonusPress);
        yield return Wait.For(Wheel.Turn(Link, () => Result.HitGridIndex, Sounds.Entry(Sound.G041_G001_SE_WheelTurn)));
        Sounds.Play(Sound.G041_G004_SE_WheelWin);
        yield return 1;
    }

    /// <summary>Only a jackpot waits for a press.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        var (prizes, isSuper) = (Result.SumPrize, IsSuper);
        if (prizes.Jackpot() is { } jackpot)
        {
            yield return Wait.For(Hub.panelManager.ShowJackpotCollect(ServerNumber.Decimal(jackpot.Coins), Hub.GetJackpotId(jackpot.JP)));
        }
        else
        {
            yield return SendCollect();
        }

        yield return 1;
        World.Tweens.Fade(img_mask, 0, MASK_TIME).Eased(Ease.Linear);
        yield return Scale(1.5f);
        yield return Scale(0);
        img_mask.Active = false;
        if (prizes.FirstOrDefault(prize => prize.CollectSymbol is not null)?.CollectSymbol is { } wilds)
        {
            int panel = isSuper ? 3 : Hub.GetScatterIdCorrespondingToWildId(wilds.SymbolID) - 2;
            int before = Data.Progress.BeginSymbolSave?.SymbolIdMap.GetValueOrDefault(wilds.SymbolID) ?? 0;
            Hub.wildPanelManager.SetPentagonWildPanelResult(panel, before + wilds.Count);
            yield return Wait.Until(() => Hub.wildPanelManager.isSetResultFinish);
        }

        Hub.jackpotLockManager.ContinueJackpotUpdate();
        Hub.winSymbolSystem.WinSymbolInit();
    }

    private TurningWheel AddWheel(int sectors)
    {
        var wheel = new TurningWheel(rect_group.Box("wheel", -Size / 2, -Size / 2, Size, Size), sectors);
        wheel.AddButton();
        return wheel;
    }

    private void ShowWheel()
    {
        Hub.winSymbolSystem.WinSymbolInit();
        Hub.jackpotLockManager.PauseJackpotpUpdate();
        (img_mask.Active, _normalWheel.Node.Active, _superWheel.Node.Active) = (true, !IsSuper, IsSuper);
        _title.Says(IsSuper ? "slot_super_wheel" : "slot_wheel");
        Wheel.Write(IsSuper ? Enumerable.Range(0, 6).Select(SuperSector) : Enumerable.Range(0, 8).Select(Sector));
        Wheel.RestOn(0);
    }

    private Wait Scale(float size)
    {
        World.Tweens.Stretch(rect_group, new Vector2(size), MASK_TIME / 2).Eased(Ease.Linear);
        return MASK_TIME / 2;
    }

    private WheelSector Sector(int cell)
    {
        var prize = Result.GridList.ElementAtOrDefault(cell)?.PrizeList.FirstOrDefault();
        return JackpotOn("wheel", cell)
            ?? (CoinCells.Contains(cell) ? new(G041_GameManager.GetCoinsAbbreviation(prize?.Coins?.Coin ?? "", 1), WheelSector.Gold)
            : cell == CollectCell ? MoreWilds("wheel", cell, prize?.CollectSymbol?.SymbolID)
            : new(Wording.Of("g041_no_letters"), WheelSector.Pink));
    }

    /// <summary>All that stands on the super wheel is the machine's own.</summary>
    private WheelSector SuperSector(int cell) =>
        JackpotOn("superWheel", cell)
        ?? (cell == WildReelCell ? new(Wording.Of("g041_wild_reel"), WheelSector.Gold)
        : Number("superWheel", cell, "odds") is null ? new(Wording.Of("g041_no_letters"), WheelSector.Pink)
        : MoreWilds("superWheel", cell, null));

    private WheelSector? JackpotOn(string wheel, int cell) => Number(wheel, cell, "jackpot") is { } level ? WheelSector.Jackpot((int)level) : null;

    /// <summary>In the colour of the panel that they go to.</summary>
    private WheelSector MoreWilds(string wheel, int cell, int? wild) => new(
        Wording.Of("g041_more_wilds", (Number(wheel, cell, "odds") ?? 0).ToString(CultureInfo.InvariantCulture)),
        wild switch
        {
            G041_GameManager.SYMBOL_ID_S1 + 1 => WheelSector.Red,
            G041_GameManager.SYMBOL_ID_S1 + 2 => WheelSector.Purple,
            G041_GameManager.SYMBOL_ID_S4 => WheelSector.Green,
            _ => WheelSector.Teal,
        });

    private decimal? Number(string wheel, int cell, string name) =>
        World.Art.Facts("g041").Numbers(FormattableString.Invariant($"{wheel}.{cell}.{name}")) is [var number] ? number : null;
}
