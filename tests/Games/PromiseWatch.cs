using System.Globalization;
using System.Text.RegularExpressions;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>
/// Holds what a machine shows against what the server has said. A round that is only compared with itself may show the same wrong thing twice.
/// </summary>
/// <param name="hub">The machine's.</param>
/// <param name="isOurs">Its server is ours, which tells all that it pays.</param>
internal sealed partial class PromiseWatch(ISlotGameManager hub, bool isOurs)
{
    private readonly List<Label> _sums = [.. hub.Stage.Screen.FindAll<NumberAnimation_UGUI>().Where(sum => sum.Node.Parent?.Name == "win-sign").Select(sum => sum.m_txtNum)];
    private readonly List<Button> _locks = hub.Stage.Screen.FindAll<Button>().FindAll(button => button.Node.Name == "unlock");

    /// <summary>The most that the sign over a respin has told since it came.</summary>
    private decimal _counted;

    public HashSet<string> Faults { get; } = [];

    /// <summary>A board whose press collects tells what is paid for it, or what the round has won with it. Words below the sum may add to it.</summary>
    public void Compare(Gs.APICollectResponse collected)
    {
        decimal[] paid = [.. new[] { collected.CurrentWin, collected.CollectWin, collected.TotalWin }.Select(ServerNumber.Decimal)];
        foreach (var board in hub.Boards.Node.FindAll<AskingBoard>().Where(board => board.IsOpen).Select(board => board.Board))
        {
            decimal shown = Numbers(board.Number.Text).Sum();
            if (!paid.Contains(shown) && !paid.Contains(shown + Numbers(board.Caption.Text).Sum()))
            {
                Faults.Add($"{board.Node.Name} shows {board.Number.Text}, and the server pays {string.Join(" or ", paid)}");
            }
        }

        if (isOurs && _counted > paid.Max())
        {
            Faults.Add($"the respin counts {_counted}, and the server pays {string.Join(" or ", paid)}");
        }
    }

    public void Look()
    {
        _counted = _sums.Find(sum => sum.Node.IsShown) is { } sum ? Math.Max(_counted, Numbers(sum.Text).FirstOrDefault()) : 0;

        foreach (var sign in _locks.Where(sign => sign is { CanClick: true, Node.Touchable: true } && !hub.bIsRecover))
        {
            string words = ButtonKit.TextOf(sign).Text;
            if (Numbers(words).Any(bet => bet <= hub.RoundBet))
            {
                Faults.Add($"at {hub.RoundBet} a sign still says {words}");
            }
        }

        LookAtCells();
    }

    /// <summary>A lit cell of the base game holds a symbol that has won there, or had landed there before a wild came over it.</summary>
    private void LookAtCells()
    {
        var data = hub.slotGameData;
        if (data.currentGameType != Gs.EnumGameType.GameBase || hub.winSymbolSystemBase is not SlotWinSymbols { showWinFace: { } win } symbols)
        {
            return;
        }

        var frames = hub.Stage.View.WinFrames;
        foreach (var (reel, row) in symbols.Cells.Where(cell => frames[cell.Reel][cell.Row].IsShown))
        {
            int lit = symbols.SymbolAt(reel, row);
            if (!win.Points.Any(point => point.X == reel && (point.Symbol is not { } won || won.Id == lit || Landed(point)?.Id == lit)))
            {
                Faults.Add($"symbol {lit} is lit on reel {reel}, and {win.Points} has won");
            }
        }

        Gs.ReelSymbol? Landed(Gs.SymbolPoint point) =>
            data.currentScreenTable?.Screens.ElementAtOrDefault(point.X) is { } screen ? symbols.Visible(screen).ElementAtOrDefault(point.Y) : null;
    }

    private static IEnumerable<decimal> Numbers(string text) =>
        Number().Matches(text).Select(number => decimal.Parse(number.Value, NumberStyles.Number, CultureInfo.InvariantCulture));

    [GeneratedRegex(@"\d[\d,]*")]
    private static partial Regex Number();
}
