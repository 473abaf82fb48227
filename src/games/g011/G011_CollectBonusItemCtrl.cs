/*
 * Shows one house and takes the press that buys it. SetHouseLock or SetHouseInfo puts it into a
 * state, and CheckFootMarkNum then reads that state and the price to choose brightness and motion,
 * so it has to be called after them. Between a purchase and its answer ShowOpenEft fills the time,
 * and SetHouseInfo replaces that look. The hint runs beside all this in a cycle of its own, made
 * of chained tweens.
 */
using System.Numerics;
using static Pb.GsProtocol.G011HousePageInfo.Types;

namespace Kavora.Games.G011;

/// <summary>A house of the village: locked, for sale, or open with what it held.</summary>
public sealed class G011_CollectBonusItemCtrl : Component
{
    internal const float Width = 220;
    internal const float Height = 190;

    private const float HouseSize = 168;
    private const float PopTime = .3f;
    private const float HintStays = 3;

    private static readonly Color Dull = Color.Hex(0xC0B8DC);
    private static readonly ClipSet Motion = new(
        "house",
        new Clip("rest", 1, true, new Track("", Moves.ScaleY, (0, 1), (1, 1))),
        new Clip("offer", 1.2f, true, new Track("", Moves.ScaleY, (0, 1), (.2f, .93f), (.45f, 1.07f), (.7f, 1), (1.2f, 1))));

    /// <summary>
    /// The last price given to SetNeedPoint; CheckFootMarkNum compares the player's points with it.
    /// </summary>
    public int iNeedFootMarkPoint;
    public Button btnBuyHouse;

    private readonly SlotTheme _theme;
    private readonly Image _house;
    private readonly Animator _motion;
    private readonly Label _cost;
    private readonly Node _lock;
    private readonly Node _rays;
    private readonly Node _award;
    private readonly Image _prize;
    private readonly Label _prizeText;
    private readonly Node _hint;

    internal G011_CollectBonusItemCtrl(Node node, SlotTheme theme, string picture, Action buy)
        : base(node)
    {
        _theme = theme;
        btnBuyHouse = new RoundButton(node, null);
        btnBuyHouse.AddClick(buy);
        // Invisible but set to be hit, so the whole plot takes the press and not just the picture.
        new Image(new Node(node, "plot").Fill(), World.Art.White) { Color = Color.Clear }.Hit = true;
        _rays = EffectKit.WinShine(node, Width / 2, 78, 230);
        _house = node.Picture(theme.Own(picture), (Width - HouseSize) / 2, -14, HouseSize);
        // Turns about a point near the foot of the picture, so the hop squashes and stretches the
        // house from the ground and not from its middle.
        _motion = new Animator(_house.Node.TurnAbout(HouseSize / 2, HouseSize * .93f), Motion, "rest");
        _cost = HouseSign.Field(node, theme, 40, 142, 148);
        _lock = BadgeKit.Lock(node, 82, 82, 56).Node;
        _award = new Node(node, "award").Fill();
        _prize = new FittedImage(_award.Box("prize", 56, 50, 108, 98), World.Art["kit/coin"]);
        _prizeText = _award.Text("", Width / 2, 164, Looks.Amount, fit: 190);
        _hint = BarKit.Field(node, 4, 50, Width - 8, 76);
        _hint.Paragraph("", 12, 8, Width - 32, 60, Looks.Row with { Size = 24 }, Align.Middle).Says("g011_too_few").AlignY = AlignY.Middle;
        HintInit();
    }

    public void SetHouseLock()
    {
        // Has to come first: SetHouseInfo takes the lock away and sets the button by status, and
        // the two lines below override both.
        SetHouseInfo(new HouseInfo(), false);
        btnBuyHouse.Interactable = false;
        _lock.Active = true;
    }

    public void SetNeedPoint(int iNeedPoint) => _cost.Set(iNeedFootMarkPoint = iNeedPoint);

    /// <summary>A house that can be bought is bright, and hops.</summary>
    public void CheckFootMarkNum(int iCurrentMarkNum)
    {
        // Locked and opened houses are not interactable, so they never hop. Points equal to the
        // price are enough: 50 points offer a house that costs 50.
        bool isOffered = btnBuyHouse.Interactable && iCurrentMarkNum >= iNeedFootMarkPoint;
        // An opened house stays bright whatever the points; one that is locked or too dear is
        // dulled.
        _house.Color = isOffered ? Color.White : _award.Active ? Color.White : Dull;
        _motion.Play(isOffered ? "offer" : "rest");
    }

    /// <summary>The price goes, and light stands behind the house until the server tells what it holds.</summary>
    public void ShowOpenEft()
    {
        (_rays.Active, _cost.Node.Parent!.Active) = (true, false);
        // Ends the hop that CheckFootMarkNum may have left running.
        _motion.Play("rest");
    }

    public void SetHouseInfo(HouseInfo houseInfo, bool bShowAni)
    {
        bool isClosed = houseInfo.Status == EnumHouseGridStatus.HouseClose;
        // The price and the press go together: both are there only while the house is closed.
        btnBuyHouse.Interactable = _cost.Node.Parent!.Active = isClosed;
        // A closed house also gets the picture and text of the last case below, but they hang
        // under _award, which is inactive then.
        _award.Active = _rays.Active = !isClosed;
        _lock.Active = false;
        (string picture, _prizeText.Text) = houseInfo.Status switch
        {
            EnumHouseGridStatus.HouseOpenCoins => ("kit/coin-pile", GameTool.CheckNumberShow(ServerNumber.Decimal(houseInfo.Coins), 1, "N0", 0, true)),
            EnumHouseGridStatus.HouseOpenDenmoor => (_theme.Own("dice"), Wording.Of("g011_map")),
            _ => (_theme.Own("coin-paw"), Wording.Of("g011_respin")),
        };
        _prize.Picture = World.Art[picture];
        if (bShowAni)
        {
            // Set to nothing first, so that the tween has something to grow from.
            _award.Scale = Vector2.Zero;
            World.Tweens.Scale(_award, 1, PopTime).Eased(Ease.OutBack);
        }
    }

    public void ShowHint()
    {
        // Further presses while the hint is seen do nothing, so its fades never pile up.
        if (!_hint.Active)
        {
            _hint.Active = true;
            World.Tweens.Fade(_hint, 1, PopTime).OnComplete(HideHint);
        }
    }

    /// <summary>
    /// The wait is 3 - .3 = 2.7, which with the fade in before it makes the hint start to go 3
    /// after ShowHint.
    /// </summary>
    public void HideHint() => World.Tweens.Fade(_hint, 0, PopTime).After(HintStays - PopTime).OnComplete(HintInit);

    public void HintInit()
    {
        // Tweens are killed before the reset, or a fade still under way would go on changing the
        // alpha.
        World.Tweens.Kill(_hint);
        (_hint.Alpha, _hint.Active) = (0, false);
    }
}
