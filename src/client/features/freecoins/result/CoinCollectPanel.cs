/*
 * Shows the parts of a prize and hands out its coins. Init hides everything; ShowResult fills the
 * parts and the total, dresses the strip and calls ShowPanel, which lays out the active parts and
 * slides the strip in. Only then does the button accept a click: Btn_Collect starts the coins'
 * flight and runs Hide, which waits for the flight, slides the strip out, calls the caller's
 * action and closes the panel. The parts have to be set before ShowPanel, since it places only
 * those active at that moment.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>How the prize of a free-coin game is made up. It slides in from the foot, and away again once the coins have flown.</summary>
public sealed partial class CoinCollectPanel : BaseUI
{
    private static readonly string[] Prizes = ["VIVEDADAZUV BONUS", "VIVEDADAZUV PREMIUM", "TRINOMEN BONUS", "TRINOMEN PREMIUM"];
    /// <summary>
    /// Runs parallel to Prizes and vecFreeCoinTypeSprite; a new prize needs an entry at the same
    /// index in all three.
    /// </summary>
    private static readonly string[] PrizeWords = ["free_coins_ball", "balls_premium_title", "free_coins_wheels", "wheels_premium_title"];

    public List<CoinCalculateGroup> vecCalculateGroup;
    public List<Label> vecCalculateSymbolText;
    public CoinCalculateVip calculateVip;
    public Label txtCoinNum;
    public Node rtShowCoinStart;
    public Node rtCoin;
    public Button btnCollect;
    public Label btnCollect_text;

    public float fGroupX_2 = 170;
    public float fGroupX_3 = 324;
    public float fSymbolX_3 = 162;
    public List<float> vecGroupX_4 = [-465, -155, 155, 465];
    public float fSymbolX_4 = 310;
    public float fSymbolY;

    /// <summary>Labels of the prizes: ball game and wheels, each free and bought.</summary>
    public List<Picture> vecFreeCoinTypeSprite;
    public Picture spLoungeBenefits;
    public Picture spMultiplier;
    public List<Picture> vecVipLvSprite;
    public Node goVipPowerUp;
    public List<CoinCollectPanelArrow> m_ArrowList;

    /// <summary>From the screen's foot to the strip's middle.</summary>
    public float fPreHideDistance;
    public float fPreShowDistance;
    public Node rectTransformGroup;
    public float fShowTime = .5f;
    public float fHideTime = .5f;

    /// <summary>How long the strip stays after the last coin has landed.</summary>
    public float fWaitHideTime = 5;

    private float _posYHide;
    private float _posYShow;
    /// <summary>
    /// The amount given to the coins' flight. Only the number overloads of SetUserGetFreeCoinNum
    /// set it; the string one changes just the text.
    /// </summary>
    private decimal _coin;
    private Action? _onComplete;

    /// <summary>The panel begins to leave, by that way and in that time. What its game has put round it goes along.</summary>
    internal Action<Vector2, float>? Leaves { get; set; }

    /// <summary>The VIP level by which the server pays; an event may have lifted it.</summary>
    private static uint VipLevel => PlayerData.Instance.VipLevelInForce;

    public override void Init()
    {
        rectTransformGroup.Active = false;
        vecCalculateGroup.ForEach(static group => group.Node.Active = false);
        vecCalculateSymbolText.ForEach(static symbol => symbol.Node.Active = false);
        calculateVip.Node.Active = false;
        btnCollect.Interactable = false;
    }

    /// <summary>The sum of a free-coin game: prize times multiplier, and what the VIP level adds.</summary>
    public void ShowResult(Ts.GetFreeCoinResult result, string title, decimal multiplier, bool isRoulette, Action done)
    {
        SetCalculateGroup(0, title, result.BaseCoins, isRoulette);
        vecCalculateSymbolText[0].Text = "x";
        SetCalculateGroup(1, "MULTIPLIER", multiplier.ToString(CultureInfo.InvariantCulture), isRoulette);
        vecCalculateSymbolText[1].Text = "+";
        goVipPowerUp.Active = PlayerData.Instance.vipInfo is { EventLv: > 0 };
        SetVipCalculate(VipLevel, result.VipBonus);
        SetUserGetFreeCoinNum(ServerNumber.Decimal(result.TotalCoins));
        Dress(title, multiplier, isRoulette);
        ShowPanel(done);
    }

    /// <param name="index">The part's number from the left.</param>
    /// <param name="name">The part's name; a known one shows its picture.</param>
    /// <param name="num">A whole number as the server writes it.</param>
    /// <param name="isRoulette">Pictures stand for all names.</param>
    public void SetCalculateGroup(int index, string name, string num, bool isRoulette)
    {
        if (index < 0 || index >= vecCalculateGroup.Count)
        {
            World.Log.Info("Index wrong.");
            return;
        }

        var group = vecCalculateGroup[index];
        if (LabelOf(index, name.ToUpperInvariant()) is var (picture, words))
        {
            group.imgName.Picture = picture;
            group.Words.Says(words);
        }
        else
        {
            // An unknown name has no picture, so the name itself is written instead.
            group.imgName.Node.Active = false;
            group.txtName.Node.Active = true;
            group.txtName.Text = name;
        }

        // Overrides the choice above: the picture is shown even where the name was not found.
        if (isRoulette)
        {
            group.txtName.Node.Active = false;
            group.imgName.Node.Active = true;
        }

        // The words belong to the picture and would stand in the same place as the written name.
        group.Words.Node.Active = !group.txtName.Node.Active;
        group.txtNum.Text = Grouped(num);
        group.Node.Active = true;
    }

    public void SetVipCalculate(uint uiVipLevel, string num)
    {
        // Levels outside the list take the nearest picture: 0 shows that of level 1, and one above
        // the highest shows the last. The words still give the level as it came.
        calculateVip.imgVip.Picture = vecVipLvSprite[Math.Clamp((int)uiVipLevel, 1, vecVipLvSprite.Count) - 1];
        calculateVip.Words.Says("free_coins_vip", uiVipLevel.ToString(CultureInfo.InvariantCulture));
        calculateVip.txtNum.Text = Grouped(num);
        calculateVip.Node.Active = true;
    }

    public void SetUserGetFreeCoinNum(int num) => SetUserGetFreeCoinNum((decimal)num);

    public void SetUserGetFreeCoinNum(decimal num)
    {
        _coin = num;
        SetUserGetFreeCoinNum(num.ToString("N0", CultureInfo.InvariantCulture));
    }

    /// <summary>Shows the number of coins and pays nothing.</summary>
    public void SetUserGetFreeCoinNum(string num)
    {
        txtCoinNum.Text = num;
        // A long number is fitted to its node, so the narrower of the two widths counts. At 200
        // wide and with a coin of 62, the coin stands at -100 - 37.2 - 50 = -187.2, just left of
        // the centred text.
        float width = Math.Min(txtCoinNum.PreferredWidth, txtCoinNum.Node.Size.X);
        rtCoin.Position = new(-.5f * width - .6f * rtCoin.Size.X - 50, 0);
    }

    public void ShowPanel(Action? OnComplete)
    {
        for (int i = 0; i < m_ArrowList.Count; i++)
        {
            // Marks the player's own level, while the sum uses VipLevelInForce, which may be
            // higher. Without vipInfo the comparison with null is false and no step shines.
            m_ArrowList[i].Show(i + 1 == PlayerData.Instance.vipInfo?.Lv);
        }

        LayOut([.. vecCalculateGroup.Where(static group => group.Node.Active).Select(static group => group.Node), .. calculateVip.Node.Active ? [calculateVip.Node] : Array.Empty<Node>()]);
        float half = World.Screen.Size.Y / 2;
        // Positions count from the screen's middle, so the foot is at -half. On a wide screen 720
        // high the strip starts at -426 - 360 = -786 and stops at 210 - 360 = -150.
        _posYHide = fPreHideDistance - half;
        _posYShow = fPreShowDistance - half;
        rectTransformGroup.Position = new(0, _posYHide);
        rectTransformGroup.Active = true;
        // The button stays locked until the strip has arrived, so the coins cannot start from a
        // moving place.
        Slide(_posYShow, fShowTime, () => btnCollect.Interactable = true);
        _onComplete = OnComplete;
    }

    public void Btn_Collect()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Slot_PressButton);
        // Locked before the flight starts, so that a second click cannot send the coins again.
        btnCollect.Interactable = false;
        if (GameManager.Instance?.GetCoinCollectSystem() is { Destroyed: false } flight)
        {
            flight.ShowCoin(rtShowCoinStart.WorldPosition, _coin);
            Run(Hide(flight));
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Init();
        btnCollect.AddClick(Btn_Collect);
        btnCollect_text.Text = LanguageManager.CurrentLanguage == Language.EN ? "COLLECT" : "領取";
    }

    /// <summary>The ball game holds the drawn ball over the panel, in a fan of its own. The panel stays with it in every window.</summary>
    private void Dress(string title, decimal multiplier, bool isRoulette)
    {
        if (LabelOf(0, title) is var (_, words))
        {
            _dress.Title!.Says(words);
        }

        // Only the wheels use the strip's own light, fan and symbol.
        _dress.Light!.Active = _dress.Fan.Active = _dress.Symbol.Node.Active = isRoulette;
        // The hoard grows with the multiplier: 2 gives 1, 3 to just under 15 gives 2, and 15 or
        // more gives 3.
        _hoard.Show(multiplier switch { >= 15 => 3, >= 3 => 2, _ => 1 }, springs: true);
        rectTransformGroup.Window = isRoulette && !World.Screen.Upright ? WindowFit.Foot : WindowFit.None;
    }

    private static string Grouped(string num) => ServerNumber.Decimal(num).ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>
    /// The first part is looked up only among the prizes and later parts only among the fixed
    /// names; null means that there is no picture.
    /// </summary>
    private (Picture Picture, string Words)? LabelOf(int index, string name)
    {
        if (index == 0)
        {
            int prize = Array.IndexOf(Prizes, name);
            return prize < 0 ? null : (vecFreeCoinTypeSprite[prize], PrizeWords[prize]);
        }

        return name switch
        {
            "MULTIPLIER" => (spMultiplier, "free_coins_multiplier"),
            "LOUNGE BENEFITS" => (spLoungeBenefits, "free_coins_lounge"),
            _ => null,
        };
    }

    /// <summary>
    /// Symbols stand midway between neighbours: with four parts at -465, -155, 155 and 465 they are
    /// at -310, 0 and 310. No parts, or more than four, leaves everything where it was. Symbols are
    /// only switched on here; Init switches them off.
    /// </summary>
    private void LayOut(List<Node> items)
    {
        (float[] places, float[] symbols) = items.Count switch
        {
            1 => ([0], []),
            2 => ([-fGroupX_2, fGroupX_2], [0]),
            3 => ([-fGroupX_3, 0, fGroupX_3], [-fSymbolX_3, fSymbolX_3]),
            4 => ([.. vecGroupX_4], [-fSymbolX_4, 0, fSymbolX_4]),
            _ => (Array.Empty<float>(), Array.Empty<float>()),
        };
        for (int i = 0; i < places.Length; i++)
        {
            items[i].Position = new(places[i], 0);
        }

        for (int i = 0; i < symbols.Length; i++)
        {
            vecCalculateSymbolText[i].Node.Position = new(symbols[i], fSymbolY);
            vecCalculateSymbolText[i].Node.Active = true;
        }
    }

    private void Slide(float to, float seconds, Action then) =>
        World.Tweens.Move(rectTransformGroup, new(0, to), seconds).Eased(Ease.Linear).OnComplete(then);

    private IEnumerator<Wait> Hide(CoinCollectSystem flight)
    {
        yield return Wait.For(flight.Linger(fWaitHideTime));
        // Told before the slide starts and given the same way and time, so that whatever goes
        // along keeps level with the strip. In the wide form the way is -426 - 210 = -636.
        Leaves?.Invoke(new(0, _posYHide - _posYShow), fHideTime);
        Slide(_posYHide, fHideTime, () =>
        {
            // Runs once the strip is out of sight, and before the panel is closed.
            _onComplete?.Invoke();
            mUiSystem?.CloseUI(UIControl.FREE_COIN_COLLECT_PANEL);
        });
    }
}
