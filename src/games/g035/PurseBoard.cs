namespace Kavora.Games.G035;

/// <summary>The cells of the respin. One that is teased tells what has landed on it only when its tease is over.</summary>
public sealed class PurseBoard(ReelsView view, SlotTheme theme, CoinLabels labels)
    : LabelledGrid<Text_ReelMgr_Titanex>(view, theme, labels, ReelBuilder.TitanexCells, G035_GameManager.Decorations, labels.IsCoin)
{
    private const int Shown = 1;
    private const float SlowPart = .6f;

    private float _speed;

    /// <summary>Takes a cell that has come to rest, with the symbol on it. Whoever takes it has to call <see cref="Tell"/>.</summary>
    public Action<int, Text_ReelFace>? Tease { get; set; }

    /// <summary>From the next spin on its cells take their time.</summary>
    public bool IsSlow
    {
        set
        {
            var data = Manager.vecReelGroup[0].vecReel[0].m_reelData;
            _speed = _speed > 0 ? _speed : data.m_fLoopDistanceNormal;
            data.m_fLoopDistanceNormal = value ? SlowPart * _speed : _speed;
        }
    }

    /// <summary>The last open cell; below zero unless exactly one is open.</summary>
    public int LastCell => Coins.Index().Where(cell => !cell.Item.IsLocked).Take(2).ToList() is [var last] ? last.Index : -1;

    /// <summary>The purses that a reply names one by one.</summary>
    public static CellSource Of(Gs.WinScreenTable? purses) => (column, row) =>
        purses?.Points.FirstOrDefault(point => point.X == column && point.Y == row)?.Symbol ?? new Gs.ReelSymbol { Id = -1 };

    /// <summary>Tells what has landed on a teased cell, once its tease is over.</summary>
    public void Tell(int cell)
    {
        base.Reach(cell);
        base.Rest(cell);
    }

    protected override void Reach(int cell)
    {
        if (Tease is { } tease && !Coins[cell].IsLocked)
        {
            tease(cell, Manager.vecReelGroup.SelectMany(column => column.vecReel).ElementAt(cell).m_vecReelFace[Shown]);
        }
        else
        {
            base.Reach(cell);
        }
    }

    protected override void Rest(int cell)
    {
        if (Tease is null)
        {
            base.Rest(cell);
        }
    }
}
