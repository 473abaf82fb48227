using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The wheel and the super wheel before the free games. They come up over the darkened reels.</summary>
public sealed class G041_SlotWheelGame : SlotFeature
{
    private const float AUTO_SPIN_TIME = 5;
    private const float MASK_TIME = .3f;
    private const float MASK_VALUE = .8f;
    private const float Size = 480;

    private readonly G041_GameManager _hub;
    private readonly Node _shown;
    private readonly Node rect_group;
    private readonly Label _title;
    private readonly TurningWheel _normal;
    private readonly TurningWheel _super;

    public G041_SlotWheelGame(Node node, G041_SlotMainGame game)
        : base(node)
    {
        _hub = game.g041_gameManager;
        _shown = new Node(node.Fill(), "shown") { Active = false }.Fill();
        _ = new Image(new Node(_shown, "mask").Fill(), World.Art.White) { Color = Color.Hex(0x070A24, MASK_VALUE) };
        FeatureStageKit.Stage(_shown, _hub.Stage.Theme, "raccoon", "hex-lantern").Active = true;
        rect_group = new Node(_shown, "wheels").Stands(new Place(640, 370, 0, 0), new Place(360, 690, 0, 0, 1.16f));
        (_normal, _super) = (AddWheel(8), AddWheel(6));
        _title = _shown.Box("title", 0, 0, 340, 80).Stands(new Place(30, 180, 340, 80), new Place(190, 290, 340, 80)).TextInside("", new TextLook(52, Face.Gold, 8), 0);
    }

    /// <summary>It stands over the bars.</summary>
    public AskingBoard Jackpot { private get; set; } = null!;

    protected override Exit Exit => Exit.CheckState;

    protected override G041_GameData Data => _hub.gameData;

    private G041_SoundSystem Sounds => _hub.soundSystem;

    private Gs.Wheel Prizes => Data.wheelGameList![0];

    protected override void Restore()
    {
        if (Data.IsSuper)
        {
            _hub.wildPanelManager.ShowGoldWildPanel();
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        var wheel = ShowWheel();
        var panel = _hub.wildPanelManager.Of(Data.GetScatterId());
        if (Data.currentGameType == Gs.EnumGameType.GameBase)
        {
            yield return Wait.For(Turn(wheel));
        }
        else
        {
            wheel.RestOn(Prizes.HitGridIndex, isLit: true);
        }

        decimal win = Data.decCollectGameWin;
        yield return Wait.For(Collect(Prizes.HitPrizes().Jackpot()));
        World.Tweens.Stretch(rect_group, Vector2.Zero, MASK_TIME).Eased(Ease.InBack);
        yield return Seconds(MASK_TIME);
        _shown.Active = false;
        yield return Wait.For(panel.SetResult(Data.WildsOf(Data.GetScatterId())));
        _hub.gameJpManager!.Enabled = true;
        if (win > 0)
        {
            Game.ShowWin(win, bAdd: true);
        }
    }

    private static WheelSector SectorOf(Gs.Prize prize) => prize switch
    {
        { CollectSymbol: { } wilds } => new(Wording.Of("g041_more_wilds", wilds.Count.ToString(CultureInfo.InvariantCulture)), WheelSector.Teal),
        { Tag.Content: "wild-reel" } => new(Wording.Of("g041_wild_reel"), WheelSector.Gold),
        _ => new(Wording.Of("g041_no_letters"), WheelSector.Pink),
    };

    private TurningWheel AddWheel(int sectors)
    {
        var wheel = new TurningWheel(rect_group.Box("wheel", -Size / 2, -Size / 2, Size, Size), sectors);
        wheel.AddButton();
        return wheel;
    }

    private TurningWheel ShowWheel()
    {
        var (info, wheel) = (Data.extraInfo, Data.IsSuper ? _super : _normal);
        _hub.winSymbolSystem.WinSymbolInit();
        _hub.gameJpManager!.StandAt([.. info.JpRandEachPrize.Select((prize, bar) => _hub.jackpotLockManager.IsUnlocked(bar) ? prize : info.JpBaseEachPrize[bar])]);
        (_shown.Active, _normal.Node.Active, _super.Node.Active) = (true, !Data.IsSuper, Data.IsSuper);
        _title.Text = Wording.Of(Data.IsSuper ? "slot_super_wheel" : "slot_wheel");
        wheel.Write(Prizes.Sectors(SectorOf));
        wheel.RestOn(0);
        rect_group.Stretch = Vector2.Zero;
        World.Tweens.Stretch(rect_group, Vector2.One, 2 * MASK_TIME).Eased(Ease.OutBack);
        Sounds.Play(Sound.G041_G040_SE_Pearlmere_Apper);
        return wheel;
    }

    private IEnumerator<Wait> Turn(TurningWheel wheel)
    {
        yield return Seconds(2 * MASK_TIME);
        yield return Wait.For(wheel.AskForSpin(AUTO_SPIN_TIME));
        Sounds.Play(Sound.G041_G021_SE_WheelBonusPress);
        Link.SendStep();
        yield return Wait.For(wheel.Turn(Link, () => Prizes.HitGridIndex, Sounds.Entry(Sound.G041_G001_SE_WheelTurn)));
        Sounds.Play(Sound.G041_G004_SE_WheelWin);
        yield return Seconds(1);
    }

    /// <summary>Only a jackpot waits for a press.</summary>
    private IEnumerator<Wait> Collect(Gs.PrizeJP? jackpot)
    {
        if (jackpot is null)
        {
            yield return SendCollect();
        }
        else
        {
            yield return Wait.For(Jackpot.Dress(jackpot.JP).Collect(Data.decCollectGameWin));
        }

        yield return Seconds(1);
    }
}
