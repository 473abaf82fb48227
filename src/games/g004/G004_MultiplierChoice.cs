/*
 * Lets the player press one of three acorns, then shows the multipliers in them. Ask clears the
 * last choice, offers the acorns and waits until a press sets _chosen. The press does not decide
 * the prize: the won multiplier goes into whichever acorn was chosen. The screen stays up after
 * Ask ends, until Hide is called.
 */
using System.Globalization;

namespace Kavora.Games.G004;

/// <summary>Three acorns, each with a multiplier in it.</summary>
public sealed class G004_MultiplierChoice
{
    private const float Size = 280;

    private readonly Node _screen;
    private readonly G004_Bank[] _acorns;
    /// <summary>
    /// Its length also sets how many acorns are built.
    /// </summary>
    private readonly Node[] _shines = new Node[3];
    private int? _chosen;

    public G004_MultiplierChoice(Node screen, SlotTheme theme)
    {
        _screen = new Node(screen, "multipliers") { Active = false }.Fill();
        PanelKit.Dim(_screen, .84f);
        var panel = _screen.Box("panel", 0, 0, 0, 0).Stands(new Place(190, 258, 900, 380), new Place(27, 430, 900, 380, .74f));
        FeatureKit.Guest(new NoticeBoard(panel, theme, theme.Guest("acorn-wheel"), "g004_choose").Stand(), theme.Guest("squirrel"));
        _acorns = [.. Enumerable.Range(0, _shines.Length).Select(i =>
        {
            var place = panel.Box("acorn", 188 + i * 268, 208, 0, 0);
            _shines[i] = EffectKit.WinShine(place, 0, 0, 400);
            // Only the first press counts; later ones leave _chosen as it is until Ask clears it.
            return new G004_Bank(place, theme, Size, () => _chosen ??= i);
        })];
    }

    /// <summary>Ends with the choice; the others then show what was not won.</summary>
    public IEnumerator<Wait> Ask(long won, IEnumerable<long> others)
    {
        // Without this a second Ask would end its wait at once with the old choice.
        _chosen = null;
        _screen.Active = true;
        Array.ForEach(_acorns, acorn => acorn.ShowClosed(isOffered: true));
        Array.ForEach(_shines, shine => shine.Active = true);
        yield return Wait.Until(() => _chosen is not null);
        var missed = new Queue<long>(others);
        foreach (var (i, acorn) in _acorns.Index())
        {
            // With 5 won, 2 and 3 missed and acorn 1 chosen, they read X2, X5, X3. If the others
            // run out, an acorn stays without text.
            string held = i == _chosen ? Times(won) : missed.TryDequeue(out long other) ? Times(other) : "";
            acorn.Open(false, held, isWon: i == _chosen);
            _shines[i].Active = i == _chosen;
        }
    }

    public void Hide() => _screen.Active = false;

    private static string Times(long multiplier) => string.Create(CultureInfo.InvariantCulture, $"X{multiplier}");
}
