using System.Numerics;

namespace Kavora.Games.G004;

/// <summary>The big wheel in the middle of the screen, and the small one for which it makes room.</summary>
public sealed class G004_WheelUICtrl
{
    private const int BigSlices = 16;
    private const int SmallSlices = 5;
    private const float MoveTime = 1;
    private const string CoinSlice = "PrizeType.Coins";

    private static readonly (Color, Color)[] SmallColours = [WheelSector.Teal, WheelSector.Purple, WheelSector.Orange, WheelSector.Pink, WheelSector.Red];

    private readonly Node _big;
    private readonly Node _small;
    private readonly Label _title;

    public G004_WheelUICtrl(Node screen, SlotTheme theme)
    {
        Stage = FeatureStageKit.Stage(screen, theme, "squirrel", "hedgehog");
        _big = new Node(Stage, "big").Stands(new Place(640, 428, 0, 0), new Place(360, 740, 0, 0, 1.22f));
        bigWheel = new TurningWheel(_big.Box("wheel", -280, -280, 560, 560), BigSlices);
        bigWheel.AddButton();
        _small = new Node(Stage, "small").Stands(new Place(880, 400, 0, 0), new Place(360, 1020, 0, 0, .92f));
        smallWheel = new TurningWheel(_small.Box("wheel", -200, -200, 400, 400), SmallSlices);
        _title = _small.Text("", 0, 228, new TextLook(40, Face.Gold, 7), fit: 380);
    }

    public Node Stage { get; }

    public TurningWheel bigWheel { get; }

    /// <summary>Shows the multipliers or the picks.</summary>
    public TurningWheel smallWheel { get; }

    public void InitWheel(Gs.TessivarWheelMap map)
    {
        Stage.Active = true;
        bigWheel.Write(map.BigWheelGridNameInfo.Select((name, i) =>
            name == CoinSlice ? WheelSector.Coins(ServerNumber.Decimal(map.BigWheelGridCoinInfo[i]), i)
            : JackpotNames.LevelIn(name) is >= 0 and var level ? WheelSector.Jackpot(level)
            : new WheelSector(Wording.Of("g004_bonus"), WheelSector.Pink)));
        bigWheel.RestOn(map.NowWheelType == Gs.TessivarExtraInfo.Types.EnumWheelType.None ? -.5f : map.BigWheelIndex);
        Arrange(false, 0);
    }

    public void TransferToSmallWheel(Gs.TessivarWheelMap map, bool isAtOnce)
    {
        bool multiplies = map.BigWheelGridNameInfo[map.BigWheelIndex] == CoinSlice;
        _title.Says(multiplies ? "g004_multiplier" : "g004_pick_count");
        smallWheel.Write(map.SmallWheelGridCoinInfo.Select((number, i) => new WheelSector(
            !multiplies ? number : map.SmallWheelGridNameInfo[i] == CoinSlice ? "X" + number : Wording.Of("g004_again", number),
            SmallColours[i])));
        smallWheel.RestOn(-.5f);
        bigWheel.Light(true);
        Arrange(true, isAtOnce ? 0 : MoveTime);
    }

    public void TransferToBigWheel() => Arrange(false, MoveTime);

    public void CloseWheel() => Stage.Active = false;

    private void Arrange(bool withSmall, float seconds)
    {
        var tweens = Stage.World.Tweens;
        bool isUpright = Stage.World.Screen.Upright;
        var aside = isUpright ? new Vector2(0, 190) : new Vector2(-190, 20);
        tweens.Shift(_big, withSmall ? aside : Vector2.Zero, seconds).Eased(Ease.InOut);
        tweens.Stretch(_big, new Vector2(!withSmall ? 1 : isUpright ? .74f : .8f), seconds).Eased(Ease.InOut);
        tweens.Stretch(_small, new Vector2(withSmall ? 1 : 0), seconds).Eased(withSmall ? Ease.OutBack : Ease.In);
    }
}
