using System.Numerics;

namespace Kavora.Games.G022;

/// <summary>A hat of the match. It glows and shakes while it waits; picked, it ducks, and its jackpot rises out of it.</summary>
public sealed class G022_MatchObj : MatchPiece
{
    private const float Small = .72f;
    private const float Sunk = -30;
    private const float Gem = .8f;
    private const float Risen = 24;

    private static readonly Track Hidden = new("face", Moves.Scale, (0, 0));

    private static readonly ClipSet Motions = new(
        "hat",
        new Clip("rest", 1, false, Hidden),
        new Clip("wiggle", 1, false,
            Hidden,
            new Track("cover", Moves.Angle, (0, 0), (.1f, 12), (.25f, -12), (.4f, 12), (.55f, -10), (.7f, 6), (1, 0)),
            new Track("cover", Moves.Y, (0, 0), (.18f, 10), (.32f, 0), (.48f, 10), (.62f, 0))),
        new Clip("turn", .7f, false,
            new Track("cover", Moves.ScaleX, (0, 1), (.14f, 1.2f), (.3f, .8f), (.7f, Small)),
            new Track("cover", Moves.ScaleY, (0, 1), (.14f, .66f), (.3f, 1.1f), (.7f, Small)),
            new Track("cover", Moves.Y, (0, 0), (.14f, -18), (.3f, -6), (.7f, Sunk)),
            new Track("face", Moves.Scale, (0, 0), (.16f, 0), (.45f, 1, Ease.Out), (.7f, Gem)),
            new Track("face", Moves.Y, (.16f, 6), (.45f, 56, Ease.Out), (.7f, Risen))),
        new Clip("win", .7f, true,
            new Track("cover", Moves.Scale, (0, Small)),
            new Track("cover", Moves.Y, (0, Sunk)),
            new Track("face", Moves.Scale, (0, Gem), (.35f, 1.05f), (.7f, Gem)),
            new Track("face", Moves.Y, (0, Risen), (.35f, Risen + 12), (.7f, Risen))));

    private static readonly Clip Shine = new(
        "shine", 1.6f, false, new Track("", Moves.Alpha, (0, 0), (.6f, 1), (1.6f, 0)), new Track("", Moves.Y, (0, 0), (1.6f, 22, Ease.Out)));

    private readonly OneShot _light;

    public G022_MatchObj(Node node, SlotTheme theme, MatchLook look, Action picked)
        : base(node, theme, look, picked, Motions)
    {
        var light = new Node(node, "light") { Position = new Vector2(0, 26) };
        light.Picture(theme.Own("magic-light"), -56, -56, 112);
        _light = new OneShot(light, Shine);
    }

    public void LightOpen()
    {
        if (m_btnObj.Interactable)
        {
            _light.Play();
        }
    }
}
