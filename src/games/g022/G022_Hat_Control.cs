namespace Kavora.Games.G022;

/// <summary>The magician's hat that the doves fly into. A star rises from it with each stage.</summary>
public sealed class G022_Hat_Control(Node on, SlotTheme theme, MatchCues cues)
    : Hoard(on.Box("hat", 0, 0, 168, 168).Stands(new Place(1108, 400, 168, 168), new Place(408, 372, 168, 168)), theme.Own("hat"), Stars, cues)
{
    private const int Stars = 3;

    protected override void Show(int level)
    {
        foreach (var (at, star) in Parts("star").Index())
        {
            star.Active = at < level;
        }
    }
}
