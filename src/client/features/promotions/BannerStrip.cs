using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A place in the lobby's top bar for offers, of which one is shown at a time. A feature adds a function that fills a banner, or answers
/// no while it has nothing to offer, and what a tap on it does.
/// </summary>
public sealed class BannerStrip : Component
{
    private const float Turn = .35f;

    private static readonly (Func<Node, bool> Fill, Action Press)[] Boosters =
    [
        (node => Booster(node, "Level_EXP_X2", "kit/star", "banner_booster"), ShowLevel),
        (node => Booster(node, "Level_Reward_X2", "kit/coin", "banner_reward_booster"), ShowLevel),
    ];

    private static readonly List<(Func<Node, bool> Fill, Action Press)> Offers = [];

    private readonly List<(Node Node, Action Press)> _banners = [];
    private readonly BannerTouchArea _touch;
    private int _shown;
    private bool _isSliding;

    public BannerStrip(Node node)
        : base(node)
    {
        _ = new Image(new Node(node, "touch").Fill(), node.World.Art.White) { Color = Color.Clear, Hit = true };

        // It gives the strip a name to press; the touch area does the rest.
        _ = new Button(node);
        _touch = new BannerTouchArea(node)
        {
            m_EasingTimer = new EasingTimer(node) { actType = GamePauseSystem.ActType.HighestLevel },
            SlideToLeft = () => Slide(1),
            SlideToRight = () => Slide(-1),
            PopupCurrentAd = PressCurrent,
        };
        Fill();
    }

    public static void Add(Func<Node, bool> fill, Action press) => Offers.Add((fill, press));

    /// <summary>Other offers run on another day. One that has ended before the player's eyes stays behind them, marked as expired.</summary>
    public void Renew()
    {
        var before = _banners.ToArray();
        _banners.Clear();
        (_shown, _isSliding) = (0, false);
        Fill();
        foreach (var (node, press) in before)
        {
            if (node.Get<BannerUI>() is { } ended && !_banners.Exists(banner => banner.Press == press))
            {
                ended.OnTimesUp();
                World.Tweens.Kill(node);
                (node.Active, node.Scale) = (_banners.Count == 0, Vector2.One);
                _banners.Add((node, press));
            }
            else
            {
                node.Destroy();
            }
        }

        OnFirstFrame();
    }

    protected override void OnFirstFrame()
    {
        if (_banners.Count > 1)
        {
            _touch.ResetTimer();
        }
    }

    private static void ShowLevel() => BarTopLobby.Instance?.Btn_UserLevel();

    /// <summary>A picture, what it multiplies in gold, and the time that is left.</summary>
    private static bool Booster(Node node, string type, string picture, string key)
    {
        if (EventManager.GetInstance().GetActiveEvent(type) is not { } row)
        {
            return false;
        }

        node.Picture(picture, 0, 2, 54);
        node.Text("", 66, 18, new TextLook(23, Face.Gold, 4), Align.Left, 200).Says(key, row.Const01.ToString(CultureInfo.InvariantCulture));
        var time = new UICountDown(node) { vText = node.Text("", 66, 44, new TextLook(20, Edge: 3.5f), Align.Left, 200) };
        time.SetEndTime(row.End);
        return true;
    }

    private void Fill()
    {
        foreach (var (fill, press) in Boosters.Concat(Offers))
        {
            var banner = new Node(Node, "banner") { Active = false, Touchable = false }.Fill();
            if (fill(banner))
            {
                _banners.Add((banner, press));
            }
            else
            {
                banner.DestroyNow();
            }
        }

        if (_banners.Count > 0)
        {
            _banners[0].Node.Active = true;
        }
    }

    private void PressCurrent()
    {
        if (_banners.Count > 0 && _banners[_shown] is var (node, press) && node.Get<BannerUI>() is not { CanPopup: false })
        {
            press();
        }
    }

    private void Slide(int step)
    {
        if (_banners.Count < 2 || _isSliding)
        {
            return;
        }

        _isSliding = true;
        var before = _banners[_shown].Node;
        _shown = (_shown + step + _banners.Count) % _banners.Count;
        var next = _banners[_shown].Node;
        World.Tweens.Scale(before, new Vector2(1, 0), Turn).OnComplete(() =>
        {
            before.Active = false;
            before.Scale = Vector2.One;
            next.Active = true;
            next.Scale = new Vector2(1, 0);
            World.Tweens.Scale(next, Vector2.One, Turn).Eased(Ease.OutBack).OnComplete(() => _isSliding = false);
        });
    }
}
