/*
 * Flickers through five of the theme's pictures in one square frame, picking the picture from the
 * time summed up over the frames.
 */
namespace Kavora.Games.G036;

/// <summary>A frame in which faces change quickly while rivals are looked for.</summary>
internal sealed class RivalFaces : Component
{
    private const float Stays = .14f;

    private readonly Picture[] _faces;
    private readonly Image _face;
    private float _time;

    public RivalFaces(Node on, SlotTheme theme, float x, float y, float size) : base(on.Box("rival", x, y, size, size))
    {
        _faces = [.. ((string[])["knight-helmet", "hatchling", "red-dragon-wild", "crowned-dragon-wild", "goblet"]).Select(theme.Seal)];
        _face = RowKit.Avatar(Node, _faces[0].Name, 0, 0, size);
    }

    protected override void OnFrame()
    {
        _time += World.Delta;
        // At .5 seconds .5 / .14 is 3.57, cut to 3, the fourth face; the remainder starts the row
        // again every .7 seconds.
        _face.Picture = _faces[(int)(_time / Stays) % _faces.Length];
    }
}
