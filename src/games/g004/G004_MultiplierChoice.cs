using System.Globalization;

namespace Kavora.Games.G004;

/// <summary>Three acorns, each with a multiplier in it.</summary>
public sealed class G004_MultiplierChoice
{
    private const float Size = 230;

    private readonly Node _screen;
    private readonly G004_Bank[] _acorns;
    private int? _chosen;

    public G004_MultiplierChoice(Node screen, SlotTheme theme)
    {
        _screen = new Node(screen, "multipliers") { Active = false }.Fill();
        var panel = PanelKit.Framed(_screen, "", 900, 420, new(696, 420), owl: false);
        PanelKit.TitleOf(panel).Says("g004_choose");
        _screen.OnForm(upright => panel.Shift = new(0, upright ? -280 : 0));
        _acorns = [.. Enumerable.Range(0, 3).Select(i => new G004_Bank(
            new Node(panel, "acorn").Stands(new Place(190 + i * 260, 225, 0, 0), new Place(138 + i * 210, 225, 0, 0, .86f)),
            theme,
            Size,
            () => _chosen ??= i))];
    }

    /// <summary>Ends with the choice; the others then show what was not won.</summary>
    public IEnumerator<Wait> Ask(long won, IEnumerable<long> others)
    {
        _chosen = null;
        _screen.Active = true;
        Array.ForEach(_acorns, acorn => acorn.ShowClosed(isOffered: true));
        yield return Wait.Until(() => _chosen is not null);
        var missed = new Queue<long>(others);
        foreach (var (i, acorn) in _acorns.Index())
        {
            acorn.Open(false, string.Create(CultureInfo.InvariantCulture, $"X{(i == _chosen ? won : missed.Dequeue())}"), isWon: i == _chosen);
        }
    }

    public void Hide() => _screen.Active = false;
}
