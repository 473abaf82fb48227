using System.Numerics;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>Ten places for coins, one for each free game that was won; the tenth wins the super free games. Low bets lock it.</summary>
public sealed class G013_CollectBar : Component
{
    private const int Places = 10;
    private const float FlyTime = .7f;
    private const float LockTime = .3f;

    private static readonly ClipSet SignMotions = new(
        "sign",
        new Clip("01", 3, true, new Track("", Moves.Scale, (0, 1), (1.5f, 1.05f), (3, 1))),
        new Clip("02", .5f, true, new Track("", Moves.Scale, (0, 1), (.25f, 1.25f), (.5f, 1)), new Track("", Moves.Angle, (0, 0), (.15f, 8), (.35f, -8), (.5f, 0))));

    public readonly Button btnUnlock;

    private readonly Image[] lShowCoin;
    private readonly Node _hint;
    private readonly Node objSuperBonus;
    private readonly Animator animSuperBonus;
    private readonly Particles pSysBubble;
    private readonly Flights _coins;
    private bool bCoinHintIsShow;

    public G013_CollectBar(Node screen, SlotTheme theme)
        : base(new Node(screen, "meter").Fill())
    {
        var plate = BarKit.Field(Node, 0, 0, 100, 100).Stands(new Place(974, 282, 144, 316), new Place(8, 428, 592, 62));
        var wells = Enumerable.Range(0, Places).Select(place => AddPlace(plate, theme, place)).ToArray();
        lShowCoin = [.. wells.Select(well => well.Picture(theme.Own("tail-coin"), -2, -2, 56))];
        _hint = AddHint(plate);
        btnUnlock = new Button(plate);
        plate.Get<Image>()!.Hit = true;
        btnUnlock.AddClick(Btn_CoinCollectIntro);
        var sign = Node.Box("sign", 0, 0, 140, 140).Stands(new Place(976, 140, 140, 140), new Place(594, 362, 140, 140, .9f));
        BadgeKit.Lock(sign, 35, 40, 70);
        objSuperBonus = new Node(sign, "super-bonus").Fill();
        animSuperBonus = new Animator(objSuperBonus.Figure(theme.Own("super-bonus"), 0, 0, 140), SignMotions, "01");
        objSuperBonus.Text("", 70, 122, new TextLook(23, Face.Gold, 5), fit: 140).Says("g013_super");
        pSysBubble = Foam.Burst(sign);
        _coins = new Flights(new Node(Node, "coins"), theme.Own("tail-coin"), 76);
    }

    private static G013_GameManager Hub => G013_GameManager.Instance;

    public void ShowCoinBarCoinImmediately(int count)
    {
        for (int place = 0; place < Places; place++)
        {
            lShowCoin[place].Enabled = place < count;
        }
    }

    /// <summary>All coins fly into the newest place.</summary>
    public void ShowCollectCoinBarCoin(IEnumerable<Vector2> coins, int count)
    {
        var newest = lShowCoin[Math.Clamp(count, 1, Places) - 1].Node;
        foreach (var coin in coins)
        {
            _coins.Fly(coin, newest.WorldPosition, FlyTime, () =>
            {
                ShowCoinBarCoinImmediately(count);
                newest.Bump(1.8f, .4f);
                animSuperBonus.Play(count < Places ? "01" : "02");
            });
        }
    }

    /// <summary>Locks or unlocks the meter as the bet demands.</summary>
    public void Follow(decimal bet, bool isAtOnce)
    {
        bool isLocked = !Hub.Fills(bet);
        if (isLocked == bCoinHintIsShow && !isAtOnce)
        {
            return;
        }

        bCoinHintIsShow = isLocked;
        World.Tweens.Kill(_hint);
        World.Tweens.Kill(objSuperBonus);
        World.Tweens.Fade(_hint, isLocked ? 1 : 0, isAtOnce ? 0 : LockTime);
        World.Tweens.Scale(objSuperBonus, isLocked ? 0 : 1, isAtOnce ? 0 : LockTime);
        if (!isAtOnce)
        {
            Hub.soundSystem.Play(isLocked ? Sound.G013_SE_MeterOFF : Sound.G013_SE_MeterON);
            pSysBubble.Play();
        }
    }

    public void ShowSuperFreeGameCoinBar() => animSuperBonus.Play("02");

    public void InitCoinBar()
    {
        animSuperBonus.Play("01");
        ShowCoinBarCoinImmediately(0);
        Follow(Hub.barBottomGame.GetCurrentBet(), true);
    }

    /// <summary>Chooses the lowest bet that fills the meter.</summary>
    public void Btn_CoinCollectIntro()
    {
        if (bCoinHintIsShow && Hub.ChooseBet(Hub.Fills))
        {
            Hub.slotMainGame.BetChanged();
        }
    }

    /// <summary>The places lead to the sign: upward in two columns, or along one row.</summary>
    private static Node AddPlace(Node plate, SlotTheme theme, int place)
    {
        var well = plate.Picture(theme.Own("tail-coin"), 0, 0, 52);
        well.Color = Color.Hex(0xA890F0, .5f);
        return well.Node.Stands(new Place(15 + place % 2 * 62, 250 - place / 2 * 59, 52, 52), new Place(14 + place * 57, 5, 52, 52));
    }

    private static Node AddHint(Node plate)
    {
        var hint = BarKit.Field(plate, 0, 0, 100, 100).Fill();
        var words = hint.Paragraph("", 0, 0, 1, 1, new TextLook(24, Face.Gold, 4), Align.Middle).Says("slot_meter_low");
        words.AlignY = AlignY.Middle;
        words.Node.Fill().SizeDelta = new Vector2(-28, -12);
        return hint;
    }
}
