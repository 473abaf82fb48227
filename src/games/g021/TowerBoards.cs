using System.Numerics;

namespace Kavora.Games.G021;

/// <summary>
/// How the respin's two boards share the upright screen. While rows of the upper one are locked it is low and the lower one high; each row
/// that opens moves the bar between them down, until all rows are equal.
/// </summary>
internal sealed class TowerBoards
{
    private const float Left = 5;
    private const float Top = 303;
    private const float Width = 610;
    private const float LockedRow = 58;
    private const float EqualRow = 79;
    private const float OpenTime = .5f;

    /// <summary>Pumpkins fill their rows, but those that wait in low ones are larger.</summary>
    private const float LeastPumpkin = .8f;

    private readonly (ReelsView View, CoinGrid Grid) _upper;
    private readonly (ReelsView View, CoinGrid Grid) _lower;
    private readonly Node _joint;
    private readonly ReelForm _form;
    private readonly float _scale;
    private float _row = LockedRow;

    /// <param name="on">What stands on it has to be there already.</param>
    /// <param name="upper">Frame and cells of the upper board.</param>
    /// <param name="lower">Frame and cells of the lower board.</param>
    /// <param name="joint">The bar between the two, in the middle of the screen's tower.</param>
    public TowerBoards(Node on, (ReelsView View, CoinGrid Grid) upper, (ReelsView View, CoinGrid Grid) lower, Node joint)
    {
        (_upper, _lower, _joint, _form) = (upper, lower, joint, upper.View.Upright);
        _scale = EqualRow / _form.CellHeight;
        new Node(on, "form").OnForm(_ => Lay());
    }

    /// <summary>Turns what stands on the upper board back to its own proportions.</summary>
    public Vector2 Unstretched => _scale * Vector2.One / ScaleOf(_row);

    /// <summary>Hears when the rows have another height.</summary>
    public Action? Laid { get; set; }

    /// <param name="part">How many of the locked rows are open, from 0 to 1.</param>
    /// <param name="isSeen">Moves the bar; otherwise it is there at once.</param>
    public void Open(float part, bool isSeen)
    {
        float row = float.Lerp(LockedRow, EqualRow, part);
        if (isSeen)
        {
            _joint.World.Tweens.To(() => _row, Lay, row, OpenTime, _joint).Eased(Ease.OutBack);
        }
        else
        {
            Lay(row);
        }
    }

    private Vector2 ScaleOf(float row) => new(Width / _form.Frame.Width, row / _form.CellHeight);

    private void Lay(float row)
    {
        _row = row;
        Lay();
    }

    /// <summary>In the wide form all stands as it has been laid out.</summary>
    private void Lay()
    {
        _joint.Shift = Vector2.Zero;
        if (_joint.World.Screen.Upright)
        {
            float height = _form.Frame.Height * ScaleOf(_row).Y;
            Stand(_upper, Top, _row);
            Stand(_lower, Top + height, 2 * EqualRow - _row);
            _joint.Shift = new Vector2(0, _form.Frame.Height * _scale - height);
        }

        Laid?.Invoke();
    }

    private void Stand((ReelsView View, CoinGrid Grid) board, float top, float row)
    {
        var (holder, frame, scale) = (board.View.Node.Parent!, _form.Frame, ScaleOf(row));
        holder.Pivot = Vector2.UnitY;
        holder.At(Left - frame.X * scale.X, top - frame.Y * scale.Y, holder.SizeDelta.X, holder.SizeDelta.Y);
        holder.Scale = scale;
        float symbol = row / EqualRow;
        board.Grid.Unstretch(scale / _scale, symbol, Math.Max(LeastPumpkin, symbol));
    }
}
