/*
 * Bundles a view of reels with what works on it: the reel manager, wins, suspense, shake, meters
 * and mines. The constructor scales the view by form and lays the extra layers into it, so they
 * scale and move with the reels. RowsWith and CellsWith read the symbols back from the faces of
 * the reels.
 */
using System.Numerics;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>Five reels with their wins, and over each its meter and its mine.</summary>
public sealed class G025_ReelSet
{
    /// <summary>
    /// Faces that each reel holds above the window, so visible row 0 is face 2 and row 2 is face 4.
    /// </summary>
    private const int HiddenRows = 2;

    /// <param name="wide">How large it is in that form; it keeps its foot.</param>
    public G025_ReelSet(ReelsView view, G025_GameManager hub, float wide)
    {
        var theme = hub.Stage.Theme;
        View = view;
        view.Node.OnForm(isUpright =>
        {
            float scale = isUpright ? 1 : wide;
            view.Node.Scale = new Vector2(scale);
            // Scaling leaves height 360 in place, so the shift brings the foot back. With a foot
            // at 660 and a scale of 1.1 it is 300 * .1 = 30 upwards. Upright, the scale is 1 and
            // the shift 0.
            view.Node.Position = new Vector2(0, (view.Wide.Frame.Y + view.Wide.Frame.Height - 360) * (scale - 1));
        });
        Reels = ReelBuilder.TextReels(view);
        Wins = new SlotWinSymbols(new Node(view.Node, "win-logic"), view, hub, stepTime: 2);
        Suspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G025_G004_SE_ReadyHand).Source);
        Shake = new ScreenShake(new Node(view.Node, "shake"), view.Node);
        var mines = view.NewLayer("mines");
        // Takes the place of the shade in the drawing order, which puts the mines beneath it.
        mines.SiblingIndex = view.Shade.Node.SiblingIndex;
        var meters = view.NewLayer("meters");
        TNT = [.. Enumerable.Range(0, view.Reels.Length).Select(reel =>
            new G025_TNTObj(new Node(meters, "meter").Stands(Over(view.Wide, reel), Over(view.Upright, reel)), theme))];
        var blasts = view.NewLayer("blasts");
        BoomReelAni = [.. Enumerable.Range(0, view.Reels.Length).Select(reel => new G025_BoomReelAni(mines, blasts, view, theme, reel))];
    }

    public ReelsView View { get; }

    public Text_ReelMgr Reels { get; }

    public SlotWinSymbols Wins { get; }

    public ReelSuspense Suspense { get; }

    public ScreenShake Shake { get; }

    public G025_TNTObj[] TNT { get; }

    public G025_BoomReelAni[] BoomReelAni { get; }

    public int Rows => View.WinFrames[0].Length;

    /// <summary>The rows of a landed reel that show such a symbol.</summary>
    public IEnumerable<int> RowsWith(int reel, Func<int, bool> symbol) =>
        Enumerable.Range(0, Rows).Where(row => symbol(Reels.m_vecReel[reel].m_vecReelFace[HiddenRows + row].m_iReelFaceSymbol));

    /// <summary>
    /// Lazy, and so is RowsWith: the faces are read when the result is walked through. Copy it to a
    /// list if it must outlast the next spin.
    /// </summary>
    public IEnumerable<(int Reel, int Row)> CellsWith(Func<int, bool> symbol) =>
        from reel in Enumerable.Range(0, Reels.Count)
        from row in RowsWith(reel, symbol)
        select (reel, row);

    /// <summary>
    /// A point over the middle of the column: a cell at x 130 with width 120 and a border of 40
    /// gives (190, -20).
    /// </summary>
    private static Place Over(ReelForm form, int reel) => new(form.Cell(reel, 0).X + form.CellWidth / 2, -form.Border / 2, 0, 0);
}
