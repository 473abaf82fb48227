using System.Numerics;

namespace Kavora.Client;

/// <summary>The number on a board: a count that stands, or a win that may roll up.</summary>
internal sealed class BoardNumber(FeatureBoard board, ISlotGameManager hub)
{
    private const float PopTime = .4f;
    private const float CountSize = 220;

    private readonly NumberAnimation_UGUI _number = new(board.Number.Node);
    private decimal? _rollsTo;

    /// <summary>The win stands whole on the board.</summary>
    public event Action? Rolled;

    public bool HasCount { get; private set; }

    public bool IsWin { get; private set; }

    /// <summary>The win has yet to roll to its end, or to begin at all.</summary>
    public bool Rolls => _rollsTo is not null;

    public void ShowCount(long? count, BoardStyle style)
    {
        if (count is { } number)
        {
            float size = style.NumberSize ?? CountSize;
            board.Number.Look = board.Number.Look with { Size = size, Edge = size * .18f };
            _number.SetNumberImmediately(number, false);
        }

        (HasCount, IsWin, _rollsTo) = (count is not null, false, null);
    }

    public void ShowPrize(decimal win, BoardStyle style)
    {
        (IsWin, _rollsTo) = (true, style.RollTime > 0 ? win : null);
        _number.SetNumberImmediately(Rolls ? 0 : win, false);
    }

    /// <summary>Hides a win that has yet to begin rolling, so that it is not shown as 0.</summary>
    public void Await(BoardStyle style)
    {
        if (Rolls && style.RollsAfter > 0)
        {
            board.Number.Node.Scale = Vector2.Zero;
            board.Go?.Node.Active = false;
        }
    }

    public void Roll(BoardStyle style)
    {
        if (_rollsTo is { } win)
        {
            if (style.RollsAfter > 0)
            {
                board.Node.World.Tweens.Scale(board.Number.Node, 1, FeatureBoards.OpenTime).Eased(Ease.OutBack);
            }

            _number.SetNumber(0, win, style.RollTime, bEnabled: true, () => End(style), loop: false);
        }

        if (IsWin)
        {
            board.Feast.Count(_number, hub.PlayedBet, style.NumberSize ?? BoardFeast.WinSize);
        }
    }

    public void End(BoardStyle style)
    {
        if (_rollsTo is { } win)
        {
            _rollsTo = null;
            _number.SetNumberImmediately(win, false);
            board.Number.Node.Scale = Vector2.One;
            if (style.RollsAfter > 0)
            {
                board.Go?.Node.PopIn(PopTime);
            }

            Rolled?.Invoke();
        }
    }
}
