using System.Globalization;

namespace Kavora.Games.G038;

/// <summary>The bowl that the diamonds fly into; each level has a picture of its own.</summary>
public sealed class G038_MoneyBowlManager(Node place, SlotTheme theme, MatchCues cues) : CollectPot(place, theme.Own("bowl-0"), PARAM_MAX_LEVEL, cues)
{
    private const int PARAM_MAX_LEVEL = 3;

    protected override void Show(int level)
    {
        Figure.DestroyChildren();
        _ = new Image(new Node(Figure, "level").Fill(), World.Art[theme.Own("bowl-" + level.ToString(CultureInfo.InvariantCulture))]);
    }
}
