/*
 * Blinks the winning line by a task that switches the shade, the fast lights and the cells
 * together, once a second, until Reset stops it. ShowWinLoop has no end of its own, so its caller
 * must call Reset.
 */
namespace Kavora.Games.G003;

/// <summary>The three symbols on the line of a classic machine blink while its win is shown.</summary>
public sealed class G003_ClassicSymbolWin : Component
{
    private const int LineRow = 1;
    private const float BlinkTime = 1;

    private readonly ReelsView _view;
    private readonly WinCell[] _listSymbols;

    public G003_ClassicSymbolWin(Node node, ReelsView view)
        : base(node)
    {
        _view = view;
        _ = new SortGroup(view.WinFrames[0][0].Parent!);
        _listSymbols = [.. view.WinFrames.Select((frames, reel) => new WinCell(frames[LineRow], view.FaceAt(reel, LineRow), view.Symbols))];
    }

    public void ShowWinLoop() => Run(BlinkSymbols());

    public void Reset()
    {
        // Stopped first, or the loop could light the symbols again after they are hidden.
        StopTasks();
        Show(false);
    }

    private IEnumerator<Wait> BlinkSymbols()
    {
        // Starts lit, so the win is seen at once.
        for (bool isShown = true; ; isShown = !isShown)
        {
            Show(isShown);
            yield return BlinkTime;
        }
    }

    private void Show(bool isShown)
    {
        _view.Shade.Node.Active = _view.Lights.Fast = isShown;
        Array.ForEach(_listSymbols, isShown ? cell => cell.Show() : cell => cell.Hide());
    }
}
