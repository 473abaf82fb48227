using System.Globalization;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>Follows what a feature has won on its way home: board, gate and bar tell the same sum, and it is counted up only once.</summary>
internal sealed class SumWatch(ISlotGameManager hub)
{
    /// <summary>Boards also tell how many games were won; no test wins as many.</summary>
    private const int LeastSum = 500;

    /// <summary>The sums before the gates, from the beginning of a way to its end.</summary>
    private List<Label>? _heaps;

    private decimal? _told;

    /// <summary>The same until a gate has repeated it.</summary>
    private decimal? _board;
    private decimal? _gate;
    private bool _isPaid;
    private bool _isGreat;

    public HashSet<string> Faults { get; } = [];

    /// <summary>A round begins.</summary>
    public void Forget() => (_told, _board, _isPaid) = (null, null, false);

    public void Collected() => _isPaid = _told is not null;

    public void Look()
    {
        LookAtBoards();
        LookAtGate();
        var show = hub.winEffectManager;
        bool isGreat = show.m_rimgDarkBg.Enabled;
        if (isGreat && !_isGreat && _isPaid && show.m_decWinNum == _told && show.m_naniWinNum!.m_decNowNum < _told)
        {
            Faults.Add($"a board has told {_told}, and the great win counts it from {show.m_naniWinNum.m_decNowNum}");
        }

        _isGreat = isGreat;
    }

    private void LookAtBoards()
    {
        var sum = hub.Boards.Node.FindAll<AskingBoard>().Find(static board => board.IsOpen && SumOn(board.Board.Number) >= LeastSum)?.Board.Number
            ?? hub.Stage.Screen.FindAll<ClassicSlots>().ConvertAll(static classic => classic.naniCollectWin.m_txtNum)
                .Find(static sum => sum.Node.IsShown && SumOn(sum) >= LeastSum);
        if (sum is not null && SumOn(sum) is { } told)
        {
            (_told, _board, _isPaid) = (told, told, _isPaid && told == _told);
        }
    }

    private void LookAtGate()
    {
        if (!hub.Stage.IsOnTheWay)
        {
            if (_gate > hub.barBottomGame.m_decShowWinNum && _isPaid)
            {
                Faults.Add($"the gate tells {_gate}, and behind it the bar says {hub.barBottomGame.m_decShowWinNum}");
            }

            (_gate, _heaps) = (null, null);
            return;
        }

        _heaps ??= hub.Stage.Screen.FindAll<Label>().FindAll(label => label.Node is { Parent.Name: "heap", Parent.Parent.Name: "prize" });
        if (_gate is null && _heaps.Find(heap => heap.Node is { IsShown: true, WorldAlpha: 1 }) is { } heap)
        {
            _gate = SumOn(heap);
            if (_board is { } told && told != _gate)
            {
                Faults.Add($"a board has told {told}, and the gate says {_gate}");
            }

            _board = null;
        }
    }

    private static decimal? SumOn(Label label) =>
        decimal.TryParse(label.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal sum) ? sum : null;
}
