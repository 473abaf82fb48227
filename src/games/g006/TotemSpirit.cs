/*
 * Lays a halo of beams and sparks over a place on the stage and plays it once when woken, while
 * the mascot there conjures.
 */
namespace Kavora.Games.G006;

/// <summary>The great totem of the respin's place. It wakes to strike a magic ball.</summary>
internal sealed class TotemSpirit
{
    private const float WakeTime = 4.9f;

    private readonly SlotStage _stage;
    private readonly OneShot _halo;

    public TotemSpirit(Node on, SlotStage stage)
    {
        _stage = stage;
        var halo = new Node(new Node(on, "spirit").Stands(new Place(1137, 130, 0, 0), new Place(360, 350, 0, 0, .7f)), "halo");
        EffectKit.WinBeams(halo, 0, 0, 620);
        EffectKit.Sparks(halo, 24, new(20, 46), new(140, 300));
        // Beams swell from .2 to full size by 3.7 seconds, leap to 1.5 at 3.9 and shrink back
        // while they fade out from 4.2 on.
        _halo = new OneShot(halo, new Clip(
            "01",
            WakeTime,
            false,
            new Track("", Moves.Scale, (0, .2f), (3.7f, 1), (3.9f, 1.5f), (WakeTime, 1)),
            new Track("", Moves.Alpha, (0, 0), (.4f, 1), (4.2f, 1), (WakeTime, 0))));
    }

    public void Wake()
    {
        _halo.Play();
        Play(Mascot.Conjure);
    }

    /// <summary>
    /// The mascot is looked up at each call because upright and wide screens use different pieces;
    /// without one, nothing plays.
    /// </summary>
    public void Play(string move) => _stage.Piece(_stage.Screen.World.Screen.Upright ? "host-up" : "storey-sun")?.Find<Mascot>()?.Play(move);
}
