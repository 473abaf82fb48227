/*
 * Builds a clip in which 42 coins, in six waves of seven, fall while a sky fades in behind them,
 * and hands it to SceneCover. The sky is opaque from .7 seconds and the whole passage until 1.05,
 * so Covers has to stay between the two.
 */
using System.Numerics;

namespace Kavora.Games.G014;

/// <summary>A shower of wheel coins, under which the free games come and go.</summary>
public sealed class G014_CoinTransition(Node screen, SlotTheme theme, G014_SoundSystem sounds)
    : SceneCover(Build(screen, theme), sounds.Entry(G014_SoundSystem.Sound.G014_SE_FreeGamesCutSence), Covers)
{
    private const float Seconds = 1.2f;
    private const float Covers = 1.01f;
    private const int Columns = 7;
    private const int Waves = 6;
    private const float Pitch = 190;
    private const float FallTime = .7f;
    /// <summary>
    /// Beyond half the upright height of 640 by more than half the largest coin, so coins start and
    /// end out of view.
    /// </summary>
    private const float Fall = 780;

    private static OneShot Build(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "passage").Fill();
        var sky = new Node(node, "sky").Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        _ = new Image(sky, theme.World.Art[theme.Own("sky-free")]) { Hit = true };
        var shower = new Node(node, "shower").Stands(new Place(640, 360, 0, 0), new Place(360, 640, 0, 0));
        List<Track> tracks = [new("sky", Moves.Alpha, (0, 0), (.3f, 0), (.7f, 1)), new("", Moves.Alpha, (0, 1), (Covers + .04f, 1), (Seconds, 0))];
        for (int number = 0; number < Columns * Waves; number++)
        {
            var (column, wave) = (number % Columns, number / Columns);
            var coin = new Node(shower, FormattableString.Invariant($"coin{number}"))
            {
                SizeDelta = new Vector2(170 + number * 37 % 90),
                Position = new Vector2((column - Columns / 2 + wave % 2 * .5f - .25f) * Pitch, 0),
            };
            _ = new FittedImage(coin, theme.World.Art[theme.Own("wheel-coin")]);
            // Columns start out of step, and the first coin is already falling at time 0. The last
            // wave is cut short by the fade at the clip's end.
            float start = wave * .14f + column * 3 % Columns * .02f - .1f;
            tracks.Add(new Track("shower/" + coin.Name, Moves.Y, (start, Fall), (start + FallTime, -Fall, Ease.Linear)));
            tracks.Add(new Track("shower/" + coin.Name, Moves.Angle, (0, number * 50), (Seconds, number * 50 + (number % 2 == 0 ? 300 : -300), Ease.Linear)));
        }

        return new OneShot(node, new Clip("shower", Seconds, false, [.. tracks]));
    }
}
