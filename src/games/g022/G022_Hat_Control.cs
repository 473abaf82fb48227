/*
 * Shows the hat as a pot with three stars: Take plays a burst of light at its mouth, and Show sets
 * how many stars can be seen.
 */
namespace Kavora.Games.G022;

/// <summary>The magician's hat that the doves fly into. A star rises from it with each stage.</summary>
public sealed class G022_Hat_Control : CollectPot
{
    private const int Stars = 3;
    private const float Size = 168;

    private static readonly Clip BirdGet = new(
        "G022_Fx_BirdGet_Get", .6f, false, new Track("", Moves.Scale, (0, .3f), (.6f, 1.3f, Ease.Out)), new Track("", Moves.Alpha, (.25f, 1), (.6f, 0)));

    private readonly OneShot _hatCollectAni;

    public G022_Hat_Control(Node on, SlotTheme theme, MatchCues cues)
        : base(on.Box("hat", 0, 0, Size, Size).Stands(new Place(1112, 411, Size, Size), new Place(408, 372, Size, Size)), theme.Own("hat"), Stars, cues)
    {
        // A point without size, with the picture centred on it, so that the clip's scaling grows
        // the light evenly around the hat's mouth.
        var mouth = Node.Box("arrival", Size / 2, Size * .3f, 0, 0);
        mouth.Picture(theme.Own("magic-light"), -Size / 2, -Size / 2, Size);
        _hatCollectAni = new OneShot(mouth, BirdGet);
    }

    protected override void Take()
    {
        base.Take();
        _hatCollectAni.Play();
    }

    protected override void Show(int level)
    {
        foreach (var (at, star) in Parts("star").Index())
        {
            // Positions count from 0: level 2 shows stars 0 and 1, and level 0 hides them all.
            star.Active = at < level;
        }
    }
}
