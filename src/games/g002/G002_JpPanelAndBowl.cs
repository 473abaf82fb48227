using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G002;

/// <summary>The jackpots and the bowl beside the reels. Every sun coin throws a handful of coins into it; it fills slowly and is there to look at.</summary>
public sealed class G002_JpPanelAndBowl : Component
{
    private const int FullLevel = 4;
    private const int Handful = 10;
    private const float BetweenCoins = .05f;
    private const float Spread = 1.2f;
    private const float FillTime = .3f;

    /// <summary>Where the coins of a handful appear, two by two: right or left of the cell, over or under it. The last two lie anywhere.</summary>
    private static readonly Vector2[] Quarters = [new(1, 1), new(-1, 1), new(-1, -1), new(1, -1)];

    public int m_iCoinChangeTimes = 22;

    /// <summary>Sun coins since the last level.</summary>
    public int m_iCoinCount;

    public int m_iBowlCoinLevel;

    private readonly Picture[] _levels;
    private readonly Image _bowl;
    private readonly Image _sprBowlFade;
    private readonly Node _coins;
    private bool _isUp;

    public G002_JpPanelAndBowl(Node panel, SlotTheme theme)
        : base(panel)
    {
        _levels = [.. Enumerable.Range(0, FullLevel + 1).Select(level => World.Art[theme.Own("bowl-" + level.ToString(CultureInfo.InvariantCulture))])];
        _bowl = StageKit.Chest(panel, theme, G002_SlotMainGame.VisibleRows);
        _bowl.Picture = _levels[0];
        _sprBowlFade = new Image(new Node(_bowl.Node, "fuller") { Active = false }.Fill(), _levels[0]);
        _coins = new Node(panel, "wild-coins").Fill();
        panel.OnForm(_ => MovePanel(_isUp, 0));
    }

    /// <summary>Where coins fly to and come from, in the world.</summary>
    public Vector2 BowlPlace => _bowl.Node.ToWorld(new Vector2(_bowl.Node.Box.CenterX, _bowl.Node.Box.CenterY));

    /// <summary>A sun coin has landed at this place, and throws coins into the bowl.</summary>
    public void ShowCoinFly(Vector2 place)
    {
        if (_coins.Children.Count > 0)
        {
            CheckFlyCoinTimes();
        }

        Run(ThrowCoins(place));
        m_iCoinCount++;
    }

    public void SetBowlCoinInit()
    {
        m_iCoinCount = 0;
        SetBowlLevel(0);
    }

    public void SetBowlLevel(int level)
    {
        m_iBowlCoinLevel = level;
        _bowl.Picture = _levels[level];
    }

    /// <summary>Fills the bowl to its brim and shakes it until it spills.</summary>
    /// <param name="full">Runs when it begins to shake.</param>
    /// <param name="spills">Runs with its last jerk.</param>
    public IEnumerator<Wait> FillAndShake(Action full, Action spills)
    {
        while (m_iBowlCoinLevel < FullLevel)
        {
            (_sprBowlFade.Picture, _sprBowlFade.Node.Alpha, _sprBowlFade.Node.Active) = (_levels[m_iBowlCoinLevel + 1], 0, true);
            World.Tweens.Fade(_sprBowlFade.Node, 1, FillTime).Eased(Ease.Linear);
            yield return FillTime;
            SetBowlLevel(Math.Min(m_iBowlCoinLevel + 1, FullLevel));
            _sprBowlFade.Node.Active = false;
        }

        yield return .5f;
        full();
        var shape = _bowl.Node;
        foreach (var (x, time) in new[] { (.9f, .2f), (1.1f, .2f), (.9f, .2f), (1.1f, .2f), (.9f, .2f), (1.25f, .3f), (.75f, .1f) })
        {
            World.Tweens.Stretch(shape, new Vector2(x, 2 - x), time);
            yield return time;
        }

        spills();
        SetBowlCoinInit();
        World.Tweens.Stretch(shape, Vector2.One, .2f);
        yield return .2f;
    }

    /// <summary>The jackpots take the place that the top bar leaves; the bowl keeps its foot on the ground.</summary>
    public void MovePanel(bool isUp, float time)
    {
        _isUp = isUp;
        var (away, ground) = World.Screen.Upright ? (72, 0) : (40, -32);
        float up = isUp ? away : 0;
        World.Tweens.Shift(Node, new Vector2(0, up), time);
        World.Tweens.Shift(_bowl.Node, new Vector2(0, ground - up), time);
    }

    private void CheckFlyCoinTimes()
    {
        if (m_iCoinCount >= m_iCoinChangeTimes)
        {
            m_iCoinCount = 0;
            SetBowlLevel(Math.Min(m_iBowlCoinLevel + 1, FullLevel));
        }
    }

    private void RingInBowl() => FeatureHub.Of<G002_GameManager>(Node).soundSys.Play(G002_SoundSystem.SoundG002.SE_Quivanne_WildCollectB);

    private IEnumerator<Wait> ThrowCoins(Vector2 place)
    {
        for (int i = 0; i < Handful; i++)
        {
            var aside = i / 2 < Quarters.Length
                ? Quarters[i / 2] * new Vector2(World.Random.Range(.3f, Spread), World.Random.Range(.3f, Spread))
                : new Vector2(World.Random.Range(-Spread, Spread), World.Random.Range(-Spread, Spread));
            var coin = new G002_WildCoin(new Node(_coins, "coin"));
            coin.SetCoin(place, place + aside, BowlPlace, RingInBowl);
            yield return BetweenCoins;
        }

        yield return Wait.While(() => _coins.Children.Count > 0);
        CheckFlyCoinTimes();
    }
}
