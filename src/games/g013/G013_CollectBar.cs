/*
 * Shows the progress towards the super free games as ten lamps and a sign. The number of lit lamps
 * comes from the progress in the hub's game data: Open sets it at once, ShowCollectCoinBarCoin
 * when flying coins land. Bets go to the lock, and its Changed event leads through ShowSuperBonus
 * to Cover, which darkens the lamps and shrinks the sign. ShowSuperFreeGameCoinBar forces that
 * cover whatever the lock says, until InitCoinBar empties the lamps and lets the lock decide
 * again.
 */
using System.Numerics;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>Ten places for coins, one for each free game that was won; the tenth wins the super free games. Low bets lock it.</summary>
public sealed class G013_CollectBar : Component, IMachinePart
{
    private const int Places = 10;
    private const float FlyTime = .7f;
    private const float Dark = .8f;

    private static readonly ClipSet SignMotions = new(
        "sign",
        new Clip("01", 3, true, new Track("", Moves.Scale, (0, 1), (1.5f, 1.05f), (3, 1))),
        new Clip(
            "02",
            1.4f,
            false,
            new Track("", Moves.Scale, (0, 1), (.25f, 1.4f), (1.1f, 1.4f), (1.4f, 1)),
            new Track("", Moves.Angle, (0, 0), (.3f, 9), (.55f, -9), (.8f, 9), (1.05f, -9), (1.4f, 0))));

    private static readonly ClipSet CoinMotions = new(
        "coin",
        new Clip(
            "sway",
            2.4f,
            true,
            new Track("", Moves.Scale, (0, 1), (1.2f, 1.1f), (2.4f, 1)),
            new Track("", Moves.Angle, (0, 0), (.6f, 10), (1.8f, -10), (2.4f, 0))));

    private readonly G013_GameManager _hub;
    private readonly BetLock _lock;
    private readonly Lamp[] _showCoin;
    private readonly Animator[] _animShowCoin;
    private readonly Node _hint;
    private readonly Node _objSuperBonus;
    private readonly Animator _animSuperBonus;
    private readonly Particles _pSysBubble;
    private readonly Flights _coins;

    public G013_CollectBar(Node screen, SlotTheme theme, G013_GameManager hub)
        : base(new Node(screen, "meter").Fill())
    {
        var plate = BarKit.Field(Node, 0, 0, 100, 100).Stands(new Place(974, 282, 144, 316), new Place(8, 428, 592, 62));
        _showCoin = [.. Enumerable.Range(0, Places).Select(place => AddPlace(plate, theme, place))];
        // Hangs on the lamp's child named "lit", which must exist by then, so the lamps are built
        // first.
        _animShowCoin = [.. _showCoin.Select(coin => new Animator(coin.Node.Child("lit")!.Figure(theme.Own("tail-coin"), -28, -28, 56), CoinMotions, "sway"))];
        _hint = BarKit.Field(plate, 0, 0, 1, 1).Fill();
        _hint.Alpha = 0;
        var style = new LockStyle(hub.soundSystem.Entry(Sound.G013_SE_MeterOFF), hub.soundSystem.Entry(Sound.G013_SE_MeterON))
        {
            Change = LockChange.TurnsRound,
        };
        _lock = new BetLock(Node, new Place(656, 111, BetLock.Width, BetLock.Height), new Place(6, 382, 262, BetLock.Height), hub, style);
        // The handler uses the sign and the foam, which are only built further down, so nothing
        // before them may make the lock raise this event.
        _lock.Changed += ShowSuperBonus;
        _hub = hub;
        plate.Get<Image>()!.Hit = true;
        new Button(plate).AddClick(_lock.Raise);
        var sign = Node.Box("sign", 0, 0, 140, 140).Stands(new Place(976, 140, 140, 140), new Place(590, 362, 140, 140, .9f));
        _objSuperBonus = new Node(sign, "super-bonus").Fill();
        _animSuperBonus = new Animator(_objSuperBonus.Figure(theme.Own("super-bonus"), 0, 0, 140), SignMotions, "01");
        _animSuperBonus.Ended += clip =>
        {
            // "02" plays once, so the sign has to be sent back to its endless "01" by hand.
            if (clip == "02")
            {
                _animSuperBonus.Play("01", 0);
            }
        };
        _objSuperBonus.Text("", 70, 122, new TextLook(23, Face.Gold, 5), fit: 128).Says("g013_super");
        _pSysBubble = Foam.Burst(sign);
        _coins = new Flights(new Node(Node, "coins"), theme.Own("tail-coin"), 76);
    }

    public bool IsLocked => _lock.IsLocked;

    public void Open(bool hasReturned) => ShowCoinBarCoinImmediately(_hub.gameData.extraInfo.Progress?.Current ?? 0);

    public void FollowBet(decimal bet, bool isFirst) => _lock.FollowBet(bet, isFirst);

    public void ShowCoinBarCoinImmediately(int count)
    {
        for (int place = 0; place < Places; place++)
        {
            // Sets all ten places, not just the new one, so a lower count also puts lamps out. A
            // count of 3 lights places 0 to 2; more than ten lights them all.
            _showCoin[place].IsLit = place < count;
        }
    }

    /// <summary>All coins fly into the newest place; for the super free games that is the last, whatever the server counts.</summary>
    public void ShowCollectCoinBarCoin(IEnumerable<Vector2> coins)
    {
        bool isSuper = _hub.gameData.nextGameType == Gs.EnumGameType.GameSuperfree;
        // At least 1, so that count - 1 is a valid index even when the progress is missing or 0.
        // The count is fixed here, before the flight, and the landing shows this one.
        int count = isSuper ? Places : Math.Clamp(_hub.gameData.extraInfo.Progress?.Current ?? 0, 1, Places);
        var newest = _showCoin[count - 1];
        foreach (var coin in coins)
        {
            // Runs once for each coin that lands: the lamps stay the same after the first, while
            // the flare and the sign's motion are started anew. Without coins nothing is lit.
            _coins.Fly(coin, newest.Node.WorldPosition, FlyTime, () =>
            {
                ShowCoinBarCoinImmediately(count);
                newest.Flare();
                if (isSuper)
                {
                    _animSuperBonus.Play("02", 0);
                }
            });
        }
    }

    /// <summary>The meter's coins lie still while those on the reels dance.</summary>
    public void CloseCoinAnimator() => Array.ForEach(_animShowCoin, coin => coin.Node.Active = false);

    public void OpenCoinAnimator() => Array.ForEach(_animShowCoin, coin => coin.Node.Active = true);

    public void ShowSuperFreeGameCoinBar() => Cover(true, 0);

    public void InitCoinBar()
    {
        ShowSuperBonus(true);
        ShowCoinBarCoinImmediately(0);
    }

    /// <summary>The places lead to the sign: upward in two columns, or along one row.</summary>
    private static Lamp AddPlace(Node plate, SlotTheme theme, int place)
    {
        var lamp = new Lamp(plate, theme, new LampLook("tail-coin", 56));
        // Whole-number division makes the rows: place 9 stands at 41 + 62 = 103 and 276 - 4 * 59 =
        // 40, or upright at 40 + 9 * 57 = 553 along the row.
        lamp.Node.Stands(new Place(41 + place % 2 * 62, 276 - place / 2 * 59, 0, 0), new Place(40 + place * 57, 31, 0, 0));
        return lamp;
    }

    /// <summary>The places go dark, and the sign of what they lead to shrinks away.</summary>
    private void Cover(bool isCovered, float seconds)
    {
        // Ends a change that is still running, or the old and the new one would pull at the same
        // values.
        World.Tweens.Kill(_hint);
        World.Tweens.Kill(_objSuperBonus);
        World.Tweens.Fade(_hint, isCovered ? Dark : 0, seconds).Eased(Ease.Linear);
        World.Tweens.Scale(_objSuperBonus, isCovered ? 0 : 1, seconds).Eased(Ease.Linear);
    }

    private void ShowSuperBonus(bool isAtOnce)
    {
        Cover(_lock.IsLocked, isAtOnce ? 0 : BetLock.FadeTime);
        // Foam only greets an unlocking that is seen to happen, so InitCoinBar, which asks for the
        // state at once, raises none.
        if (!_lock.IsLocked && !isAtOnce && !_lock.HasTurned)
        {
            _pSysBubble.Play();
        }
    }
}
