/*
 * Draws one jackpot bar across three parents: the bar with its honey cell, the texts, and the
 * effects. Put must therefore place each of them, and works out the sizes of the text from the
 * height of the bar. Amount is open to the owner, who sets the number, while the light and the
 * splash are worked from here.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>The jackpot bar of one number of honey cells, with the light that marks it and the splash that hits it.</summary>
public sealed class G042_JpBarFxCtrl
{
    private const float DrawnHeight = 54;
    private const float Narrow = 200;

    private static readonly ClipSet Glow = new("mark", new Clip("glow", .8f, true, new Track("", Moves.Alpha, (0, 1), (.4f, .55f), (.8f, 1))));

    private readonly Image _bar;
    private readonly Node _cell;
    private readonly Label _count;
    private readonly Node _effects;
    private readonly Node _frameLight;
    private readonly OneShot _particleSystemCtrlJpHit;

    internal G042_JpBarFxCtrl(Node bars, Node texts, Node effects, SlotTheme theme, string colour, int honey)
    {
        _bar = bars.Bar("slot-kit/jackpot-bar-" + colour, 0, 0, Narrow, DrawnHeight);
        // Hangs on the bar, so the bar has to exist before this line.
        _cell = Node.Picture(theme.Own("map-cell"), 0, 0).Node;
        _count = texts.Text(honey.ToString(CultureInfo.InvariantCulture), 0, 0, Looks.Small);
        Amount = new NumberAnimation_GameJp_UGUI(texts.Text("", 0, 0, Looks.Small).Node);
        _effects = new Node(effects, "bar");
        var frame = _effects.Bar("slot-kit/win-frame", 0, 0, 1, 1);
        frame.CutScale = .7f;
        _frameLight = frame.Node.Fill();
        // The light fills the bar's effects node and is 28 larger than it each way, so it shows
        // around the edge.
        _frameLight.SizeDelta = new Vector2(28);
        _ = new Animator(_frameLight, Glow, "glow");
        foreach (int edge in (int[])[-1, 1])
        {
            var light = new Node(_frameLight, "light") { Position = new Vector2(0, edge * DrawnHeight / 2) };
            EffectKit.Sparks(light, 8, new Vector2(14, 28), new Vector2(5, 20), new Vector2(Narrow, 0));
        }

        _frameLight.Active = false;
        _particleSystemCtrlJpHit = HoneyKit.Splash(_effects, theme, 130);
    }

    public Node Node => _bar.Node;

    public NumberAnimation_GameJp_UGUI Amount { get; }

    /// <summary>The bar is marked.</summary>
    public bool IsOpen => _frameLight.Active;

    public void ShowFx()
    {
        HideFx(isDimmed: false);
        _frameLight.Bump(1.4f);
        Amount.Node.Bump(1.4f);
    }

    /// <param name="isDimmed">Another bar is marked.</param>
    public void HideFx(bool isDimmed)
    {
        _frameLight.Active = false;
        // Bar and amount share the tint; the count and the honey cell keep their colours.
        _bar.Color = Amount.m_txtNum.Color = isDimmed ? Color.Hex(0xA89CB8) : Color.White;
    }

    public void ShowJpBarHit()
    {
        _particleSystemCtrlJpHit.Play();
        Node.Bump(.8f);
    }

    /// <summary>A narrow bar has its count where a wide one has a honey cell.</summary>
    internal void Put(Place place)
    {
        // A width of exactly 200 is still narrow.
        bool isWide = place.Width > Narrow;
        // The scale follows the height, but a narrow bar stops at .64 to leave room for the
        // amount. The text has its own lower limit of 20, so it stays readable on a low bar.
        float scale = _bar.CutScale = isWide ? place.Height / DrawnHeight : Math.Min(.64f, place.Height / DrawnHeight);
        float size = Math.Max(20, 30 * place.Height / DrawnHeight);
        float start = (isWide ? 96 : 72) * scale;
        float middle = place.Y + place.Height * .48f;
        Node.Put(place);
        _effects.Put(place);
        _cell.At(12 * scale, 12 * scale, 28 * scale, 28 * scale).Active = isWide;
        _count.Look = new TextLook(isWide ? size : Math.Min(size, 25));
        // The texts do not hang on the bar, so they need the place's X and Y added; the cell above
        // does hang on it and takes only its offset.
        _count.MoveTo(place.X + (isWide ? 60 : 37) * scale, middle);
        var amount = Amount.m_txtNum;
        amount.Look = new TextLook(size, Face.Gold, size * .16f);
        // The amount is centred in what is left between the start and a margin of 16. A place 300
        // by 54 has scale 1 and start 96, so 188 remain and the middle is at X + 190. One 150 by
        // 27 has scale .5 and start 36, so 106 remain and the middle is at X + 89.
        amount.FitWidth = place.Width - start - 16 * scale;
        amount.MoveTo(place.X + start + amount.FitWidth / 2, middle);
    }
}
