/*
 * Plays five moves in turn on a mascot and measures, in the canvas's coordinates, how far the
 * figure's lower edge and its top rise above their heights at rest.
 */
using System.Numerics;
using Kavora.Client;

namespace Kavora.Tests.Client;

/// <summary>The figures beside the reels.</summary>
[Collection("client")]
public sealed class MascotTests : IDisposable
{
    /// <summary>
    /// Both pictures have the same numbers, so the line "bust bust" is what sets the two cases
    /// apart.
    /// </summary>
    private const string Table = """
        page 0 200 200 0
        pic bust 0 0 0 200 200 1 0 0 0 0
        bust bust
        pic whole 0 0 0 200 200 1 0 0 0 0
        """;

    private readonly ClientRun _run = new();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("bust", true)]
    [InlineData("whole", false)]
    public void Whatever_a_bust_does_it_only_grows_from_its_lower_edge(string name, bool stays)
    {
        _run.World.Art.Load("figures", new StringReader(Table), static _ => Stream.Null);
        var canvas = _run.World.NewCanvas("canvas").Attach();
        var figure = canvas.Box("place", 100, 300, 200, 200).Figure(name, 0, 0, 200).TurnAbout(100, 200);
        var mascot = new Mascot(figure, _run.World.Art[name], null);
        _run.Frames();
        float rest = Foot();
        float top = Head();

        float highest = 0;
        float tallest = 0;
        foreach (string move in new[] { Mascot.Triumph, Mascot.Conjure, Mascot.Startle, Mascot.Throw, Mascot.Hint })
        {
            mascot.Play(move);
            for (int i = 0; i < 100; i++)
            {
                _run.Frames();
                highest = Math.Max(highest, Foot() - rest);
                tallest = Math.Max(tallest, Head() - top);
            }
        }

        // The bust must keep its foot within .1 of its rest, while the whole figure has to leave
        // it. The next check keeps a mascot that stands still from passing.
        Assert.Equal(stays, highest < .1f);
        Assert.True(tallest > 20);

        // The higher of the two lower corners counts, so a tilt that lifts one corner is noticed
        // too.
        float Foot() => new[] { figure.Box.X, figure.Box.Right }.Max(x => canvas.ToLocal(figure.ToWorld(new Vector2(x, figure.Box.Y))).Y);

        float Head() => canvas.ToLocal(figure.ToWorld(new Vector2(0, figure.Box.Top))).Y;
    }
}
