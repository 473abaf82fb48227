/*
 * Lays one light on a match piece's node and plays its 1.6 second clip whenever LightOpen is
 * called, which G022_MatchGame.StirHats does for the whole board.
 */
using System.Numerics;

namespace Kavora.Games.G022;

/// <summary>A hat of the match. It glows and shakes while it waits.</summary>
public sealed class G022_MatchObj : MatchPiece
{
    private static readonly Clip Shine = new(
        "shine", 1.6f, false, new Track("", Moves.Alpha, (0, 0), (.6f, 1), (1.6f, 0)), new Track("", Moves.Y, (0, 0), (1.6f, 22, Ease.Out)));

    private readonly OneShot _light;

    public G022_MatchObj(Node node, SlotTheme theme, House house, Action picked)
        : base(node, house, picked, tipsOver: true)
    {
        var light = new Node(node, "light") { Position = new Vector2(0, 26) };
        light.Picture(theme.Own("magic-light"), -56, -56, 112);
        _light = new OneShot(light, Shine);
    }

    public void LightOpen()
    {
        // StirHats does not sort out the taken pieces, so the check is made here.
        if (!IsTaken)
        {
            _light.Play();
        }
    }
}
