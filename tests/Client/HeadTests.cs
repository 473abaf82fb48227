/*
 * Checks two small pieces of animation on a bare canvas: Head, which shifts the points of a still
 * picture, and Turns, which lets actors act one after another. Time passes only through _run.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>Still figures that look about, and things that take turns.</summary>
[Collection("client")]
public sealed class HeadTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly Node _canvas;

    public HeadTests() => _canvas = _run.World.NewCanvas("canvas").Attach();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_head_turns_within_its_edge_and_comes_back()
    {
        var figure = _canvas.Box("figure", 0, 0, 200, 200);
        _ = new Image(figure, _run.World.Art.White);
        var head = new Head(figure) { Middle = new Vector2(100, 100) };
        _run.Frames();

        head.Look(9, 4, seconds: 1);
        head.Rock(.5f);
        _run.Seconds(.8f);
        // The middle gets the full look, with y turned round from 4 to -4, while a point on the
        // edge stays put so that the outline holds.
        Assert.Equal(new Vector2(9, -4), head.ShiftAt(new Vector2(100, 100)));
        Assert.Equal(Vector2.Zero, head.ShiftAt(new Vector2(0, 100)));

        // By now 1.4 seconds have passed, more than the look of one second.
        _run.Seconds(.6f);
        Assert.Equal(Vector2.Zero, head.ShiftAt(new Vector2(100, 100)));
    }

    [Fact]
    public void One_acts_at_a_time_and_who_has_nothing_to_do_passes_on()
    {
        string seen = "";
        bool isQuiet = true;
        _ = new Turns(_canvas, 1, () => isQuiet).Add(() => Act("a")).Add(static () => false).Add(() => Act("b"));
        // Turns fall at one and two seconds. The refusal costs no turn: otherwise only "a" would
        // be seen here.
        _run.Seconds(2.5f);
        isQuiet = false;
        _run.Seconds(5);
        Assert.Equal("ab", seen);

        isQuiet = true;
        _run.Seconds(1);
        // The pause saved up no turns, and after "b" the round begins again.
        Assert.Equal("aba", seen);

        bool Act(string who)
        {
            seen += who;
            return true;
        }
    }
}
