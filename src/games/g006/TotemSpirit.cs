namespace Kavora.Games.G006;

/// <summary>The great totem beside the respin's board. It wakes to strike a magic ball.</summary>
internal sealed class TotemSpirit
{
    private const float WakeTime = 4.9f;

    private readonly Mascot _figure;
    private readonly OneShot _halo;

    public TotemSpirit(Node on, SlotTheme theme, Func<bool> cheers)
    {
        var place = new Node(on, "spirit").Stands(new Place(1100, 440, 0, 0), new Place(360, 330, 0, 0, .56f));
        var halo = new Node(place, "halo");
        EffectKit.Rays(halo, 0, 0, 620);
        EffectKit.Sparks(halo, 24, new(20, 46), new(140, 300));
        _halo = new OneShot(halo, new Clip(
            "01",
            WakeTime,
            false,
            new Track("", Moves.Scale, (0, .2f), (3.7f, 1), (3.9f, 1.5f), (WakeTime, 1)),
            new Track("", Moves.Alpha, (0, 0), (.4f, 1), (4.2f, 1), (WakeTime, 0))));
        var figure = place.Figure(theme.Own("halvex-sun"), -115, -115, 230);
        _figure = new Mascot(figure, on.World.Art[theme.Own("halvex-sun")], cheers);
    }

    public void Wake()
    {
        _halo.Play();
        _figure.Play(Mascot.Conjure);
    }

    public void Play(string move) => _figure.Play(move);
}
