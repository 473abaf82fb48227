using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A place in the lobby's top bar for offers, of which one is shown at a time. A feature adds a function that fills a banner, or answers
/// no while it has nothing to offer.
/// </summary>
public sealed class BannerStrip : Component
{
    private const float Seconds = 5;
    private const float Turn = .35f;

    private static readonly List<Func<Node, bool>> Offers = [Booster];

    private readonly List<Node> _banners = [];
    private int _shown;

    public BannerStrip(Node node)
        : base(node)
    {
        foreach (var offer in Offers)
        {
            var banner = new Node(node, "banner") { Active = false }.Fill();
            if (offer(banner))
            {
                _banners.Add(banner);
            }
            else
            {
                banner.DestroyNow();
            }
        }

        if (_banners.Count > 0)
        {
            _banners[0].Active = true;
        }
    }

    public static void Add(Func<Node, bool> offer) => Offers.Add(offer);

    /// <summary>The usual banner: a picture, a word in gold and the time that is left.</summary>
    public static Button Banner(Node node, string picture, string key, long endTime, Action press)
    {
        var icon = node.Picture(picture, 0, 2, 54);
        node.Text("", 66, 18, new TextLook(23, Face.Gold, 4), Align.Left, 200).Says(key);
        _ = new UICountDown(node) { vText = node.Text("", 66, 44, new TextLook(20, Edge: 3.5f), Align.Left, 200) };
        node.Get<UICountDown>()!.SetEndTime(endTime);
        _ = new Image(new Node(node, "touch").Fill(), node.World.Art.White) { Color = Color.Clear, Hit = true };
        var button = new RoundButton(node, icon);
        button.AddClick(press);
        return button;
    }

    protected override void OnFirstFrame()
    {
        if (_banners.Count > 1)
        {
            Repeat(Seconds, Seconds, Next);
        }
    }

    private static bool Booster(Node node)
    {
        if (EventManager.GetInstance().GetActiveEvent("Level_EXP_X2") is not { } row)
        {
            return false;
        }

        Banner(node, "kit/star", "banner_booster", row.End, () => BarTopLobby.Instance?.Btn_UserLevel());
        return true;
    }

    private void Next()
    {
        var before = _banners[_shown];
        _shown = (_shown + 1) % _banners.Count;
        var next = _banners[_shown];
        next.Active = true;
        next.Scale = new Vector2(1, 0);
        World.Tweens.Scale(before, new Vector2(1, 0), Turn).OnComplete(() =>
        {
            before.Active = false;
            before.Scale = Vector2.One;
            World.Tweens.Scale(next, Vector2.One, Turn).Eased(Ease.OutBack);
        });
    }
}
