using System.Globalization;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>
/// Follows what a feature has won on its way home: board, gate and bar tell the same sum, and it is counted up only once. The number on the bar
/// never falls.
/// </summary>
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

    private decimal _shown;

    /// <summary>What the round had won when a way led to a feature's place; unknown for a player who has come back there.</summary>
    private readonly Dictionary<string, decimal> _before = [];
    private bool _isOnTheWay;

    public HashSet<string> Faults { get; } = [];

    private decimal Total => Math.Max(hub.barBottomGame.m_decShowWinNum, hub.slotGameData.decTotalWinNum);

    /// <summary>A round begins.</summary>
    public void Forget() => (_told, _board, _isPaid) = (null, null, false);

    public void Collected() => _isPaid = _told is not null;

    public void Look()
    {
        LookAtBoards();
        LookAtGate();
        LookAtBar();
        var show = hub.winEffectManager;
        bool isGreat = show.m_rimgDarkBg.Enabled;
        if (isGreat && !_isGreat && _isPaid && show.m_decWinNum == _told && show.m_naniWinNum!.m_decNowNum < _told)
        {
            Faults.Add($"a board has told {_told}, and the great win counts it from {show.m_naniWinNum.m_decNowNum}");
        }

        if (isGreat && !_isGreat && show.m_decWinNum < _told && _told == hub.slotGameData.decTotalWinNum)
        {
            Faults.Add($"a board has told {_told} for the whole round, and the great win names {show.m_decWinNum}");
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

    /// <summary>A number that fades, or has gone, is that of an earlier round.</summary>
    private void LookAtBar()
    {
        var bar = hub.barBottomGame;
        bool isOver = bar.m_iEasingFade != 0 || bar.m_unaTotalWin.m_txtNum.Color.A == 0;
        decimal shown = isOver ? 0 : bar.GetBotBarCurrentMoney();
        if (shown < _shown && !isOver)
        {
            Faults.Add($"the bar falls from {_shown} to {shown}");
        }

        _shown = shown;
    }

    private void LookAtGate()
    {
        if (!hub.Stage.IsOnTheWay)
        {
            if (_gate > hub.barBottomGame.m_decShowWinNum && _isPaid)
            {
                Faults.Add($"the gate tells {_gate}, and behind it the bar says {hub.barBottomGame.m_decShowWinNum}");
            }

            if (_isOnTheWay && _gate is null && hub.Stage.Feature is { } feature)
            {
                _before[feature] = Total;
            }

            (_gate, _heaps, _isOnTheWay) = (null, null, false);
            return;
        }

        _isOnTheWay = true;
        _heaps ??= hub.Stage.Screen.FindAll<Label>().FindAll(label => label.Node is { Parent.Name: "heap", Parent.Parent.Name: "prize" });
        if (_gate is null && _heaps.Find(heap => heap.Node is { IsShown: true, WorldAlpha: 1 }) is { } heap)
        {
            _gate = SumOn(heap);
            if (_gate != _board && _before.TryGetValue(hub.Stage.Feature!, out decimal before) && _gate != Total - before)
            {
                Faults.Add($"{Total - before} was won behind a gate that says {_gate}, and a board has told {_board}");
            }

            _board = null;
        }
    }

    private static decimal? SumOn(Label label) =>
        decimal.TryParse(label.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal sum) ? sum : null;
}
