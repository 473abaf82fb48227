/*
 * Builds the wheel feature's nodes once, then switches between two views: the big wheel alone, or
 * a closer view with one small wheel open in its hub. InitWheel sets everything from a server map,
 * TransferToSmallWheel and TransferToBigWheel change the view between turns, and CloseWheel hides
 * the signs. Each change of view ends in Arrange, which starts the tweens and keeps the choice in
 * _isWithSmall, so that a change of screen form can lay out the same view again.
 */
using System.Numerics;
using EnumWheelType = Pb.GsProtocol.TessivarExtraInfo.Types.EnumWheelType;

namespace Kavora.Games.G004;

/// <summary>The big wheel, the small ones that open in its hub when the view comes nearer, and what they have won so far.</summary>
public sealed class G004_WheelUICtrl
{
    public const string CoinSlice = "PrizeType.Coins";

    private const float MoveTime = 1;
    /// <summary>
    /// Handed to RestOn instead of a slice index while there is no result to show: half a step
    /// before slice 0.
    /// </summary>
    private const float BetweenSlices = -.5f;

    /// <summary>The size of a small wheel in the hub of the big one.</summary>
    private const float SmallScale = .73f;

    private const float AwayTime = .2f;

    public readonly G004_BigWheelCtrl bigWheel;
    public readonly G004_SmallWheelCtrl smallWheel_Multi;
    public readonly G004_SmallWheelCtrl smallWheel_Pick;

    private readonly Node _stage;
    private readonly Node _wheelsParent;
    private readonly Node _small;
    private readonly Node _prizeSign;
    private readonly Label _prize;
    private readonly Node _sign;
    private readonly Label _won;
    private bool _isWithSmall;

    public G004_WheelUICtrl(SlotStage stage)
    {
        // The stand's width at which the wheels have scale 1; a stand 280 wide gives 280 / 560 =
        // .5.
        const float Whole = 560;
        var (theme, house) = (stage.Theme, stage.HouseOf(SlotStage.Wheel));
        var (stand, dress) = (house.WheelStand!, house.WheelDress!);
        _wheelsParent = new Node(stand, "wheels") { Scale = new Vector2(stand.SizeDelta.X / Whole) };
        bigWheel = new G004_BigWheelCtrl(_wheelsParent, dress);
        _prizeSign = BarKit.Field(_wheelsParent, -90, -219, 180, 50);
        _prize = _prizeSign.TextInside("", new TextLook(36, Face.Gold, 6), 10);
        _small = new Node(_wheelsParent, "small") { Scale = new Vector2(SmallScale) };
        smallWheel_Multi = new G004_SmallWheelCtrl(_small, dress, theme, multiplies: true);
        smallWheel_Pick = new G004_SmallWheelCtrl(_small, dress, theme, multiplies: false);

        _stage = new Node(stage.Screen, "wheel-signs") { Active = false }.Fill();
        _sign = _stage.Box("won", 0, 0, 290, 96).Stands(new Place(16, 608, 290, 96), new Place(8, 1196, 290, 96, .78f));
        BarKit.Field(_sign, 0, 0, 290, 96);
        _sign.Text("", 145, 24, new TextLook(25, Edge: 4), fit: 250).Says("g004_won_so_far");
        _won = _sign.Text("", 145, 62, new TextLook(42, Face.Gold, 7), fit: 260);
        // Arrange chooses its offsets by the form of the screen, so the present view is applied
        // again, in 0 seconds.
        _stage.OnForm(_ => Arrange(_isWithSmall, 0));
    }

    /// <summary>
    /// Any type but WheelCoins gives the pick wheel, even WheelBig and None, so InitWheel turns
    /// those two away before it asks.
    /// </summary>
    public G004_SmallWheelCtrl SmallWheelOf(EnumWheelType type) => type == EnumWheelType.WheelCoins ? smallWheel_Multi : smallWheel_Pick;

    /// <summary>The wheels stand as the record tells it: before the next turn, or on the last result.</summary>
    public void InitWheel(Gs.TessivarWheelMap map)
    {
        _stage.Active = true;
        bigWheel.SetPiecesContent(map);
        bool isOver = map.NextWheelType == EnumWheelType.None;
        bigWheel.RestOn(map.NowWheelType == EnumWheelType.None ? BetweenSlices : map.BigWheelIndex, isLit: isOver);
        ShowWon(map);
        // Once the game is over the last wheel turned decides the view, otherwise the next one.
        // Now WheelBig with Next WheelCoins opens the multi wheel unlit; Now WheelCoins with Next
        // None opens it lit on SmallWheelIndex.
        var type = isOver ? map.NowWheelType : map.NextWheelType;
        if (type is EnumWheelType.WheelBig or EnumWheelType.None)
        {
            Arrange(false, 0);
            return;
        }

        TransferToSmallWheel(map, type, 0);
        // Must follow the transfer, which rests the small wheel between slices and would wipe out
        // the result.
        SmallWheelOf(type).RestOn(isOver ? map.SmallWheelIndex : BetweenSlices, isLit: isOver);
    }

    public void TransferToSmallWheel(Gs.TessivarWheelMap map, EnumWheelType type, float seconds = MoveTime)
    {
        (smallWheel_Multi.Node.Active, smallWheel_Pick.Node.Active) = (type == EnumWheelType.WheelCoins, type != EnumWheelType.WheelCoins);
        SmallWheelOf(type).SetPiecesContent();
        SmallWheelOf(type).RestOn(BetweenSlices);
        bigWheel.Light(true);
        _prize.Text = bigWheel.TakePrize(map);
        Arrange(true, seconds);
    }

    public void TransferToBigWheel(Gs.TessivarWheelMap map)
    {
        bigWheel.SetPiecesContent(map);
        Arrange(false, MoveTime);
    }

    /// <summary>The bottom bar is out of sight, so a sign keeps the coins of earlier turns.</summary>
    public void ShowWon(Gs.TessivarWheelMap map)
    {
        decimal won = G004_GameData.Amount(map.WheelgameWinCoins);
        _won.Set(won);
        _sign.Bump(1.15f);
        _sign.Active = won > 0;
    }

    /// <summary>The gate shuts over the large wheel alone: signs before it would be cut in half.</summary>
    public void PutSmallAway() => Arrange(false, AwayTime);

    /// <summary>
    /// Hides the signs only: the wheels hang on the stand, not on _stage. InitWheel shows the signs
    /// again.
    /// </summary>
    public void CloseWheel() => _stage.Active = false;

    private void Arrange(bool withSmall, float seconds)
    {
        _isWithSmall = withSmall;
        var tweens = _stage.World.Tweens;
        var (down, nearer) = _stage.World.Screen.Upright ? (35, 1.46f) : (72, 1.39f);
        tweens.Shift(_wheelsParent, new Vector2(0, withSmall ? -down : 0), seconds).Eased(Ease.InOut);
        tweens.Stretch(_wheelsParent, new Vector2(withSmall ? nearer : 1), seconds).Eased(Ease.InOut);
        // The overshoot of OutBack is kept for opening; on the way to 0 it would carry the scale
        // below zero.
        tweens.Stretch(_small, new Vector2(withSmall ? 1 : 0), seconds).Eased(withSmall ? Ease.OutBack : Ease.In);
        // The prize sign grows along with the small wheel but vanishes at once when the view goes
        // back.
        tweens.Stretch(_prizeSign, new Vector2(withSmall ? 1 : 0), withSmall ? seconds : 0).Eased(Ease.OutBack);
    }
}
