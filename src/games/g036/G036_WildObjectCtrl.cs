using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>The wild over one cell, with the count of its spins and the small hatchling that it may cover.</summary>
public sealed class G036_WildObjectCtrl
{
    private const float fDuration = .5f;

    /// <summary>For a count of one, two and three.</summary>
    private static readonly Color[] CountColors = [new(0, 1, 1), Color.White, new(1, .6f, .1f)];

    private readonly ReelsView _view;
    private readonly Node _plate;
    private readonly Image imgWild;
    private readonly Node _count;
    private readonly Label _number;
    private readonly Node _badge;
    private int time;
    private bool _isFixed;

    /// <param name="view">The reels.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="layers">For the wild, which lies below the wins, and for its marks above them.</param>
    /// <param name="column">From the left.</param>
    /// <param name="row">From the top.</param>
    internal G036_WildObjectCtrl(ReelsView view, SlotTheme theme, (Node Wilds, Node Marks) layers, int column, int row)
    {
        (_view, Column, Row) = (view, column, row);
        _plate = layers.Wilds.Picture(theme.Piece("slot-kit/reel-strip-jackpot"), 0, 0).Node.Stands(view.Wide.Cell(column, row, -1), view.Upright.Cell(column, row, -1));
        var picture = new Node(_plate, "wild");
        picture.OnForm(upright => picture.Scale = new Vector2(upright ? view.SymbolScale : 1));
        imgWild = new Image(picture, view.Symbols.Pictures[G036_GameManager.Scatter]);
        Place = view.OnCell(layers.Marks, column, row);
        _count = Place.Picture("kit/badge", 22, 12, 40).Node;
        _number = _count.Text("", 20, 20, new TextLook(27, Face.Plain, 5));
        _badge = Place.Picture(theme.Own("hatchling"), -62, 6, 46).Node;
        WildObject_Init();
    }

    public int Column { get; }

    public int Row { get; }

    /// <summary>The middle of the cell.</summary>
    public Node Place { get; }

    public bool bIsOpen => _plate.Active;

    /// <summary>A hatchling lies below it.</summary>
    public bool bIsCover => _badge.Active;

    public void WildObject_Init()
    {
        time = 0;
        _isFixed = _plate.Active = _count.Active = _badge.Active = false;
    }

    /// <summary>It stays until all are cleared away.</summary>
    public void SetFixedWild(int symID)
    {
        Show(symID);
        _isFixed = true;
    }

    /// <summary>Tells whether it has just come.</summary>
    public bool SetTableTypeWild(int symID, int timer)
    {
        bool isNew = !_count.Active || timer >= time;
        time = timer;
        Show(symID);
        SetNumColor(timer + 1);
        if (isNew)
        {
            imgWild.Node.Bump(1.5f, .4f);
        }

        return isNew;
    }

    public void SetLinkTypeWild(int symID)
    {
        if (!_isFixed)
        {
            Show(symID);
            _plate.Alpha = 0;
            _plate.World.Tweens.Fade(_plate, 1, fDuration);
        }
    }

    /// <summary>A dragon has come down; its count follows with the result.</summary>
    public void SetDragonTypeWild(int symID)
    {
        Show(symID);
        imgWild.Node.Bump(1.7f, .4f);
    }

    /// <summary>A spin begins: it counts down or leaves. Tells whether it has counted.</summary>
    public bool SetSpinWildObject()
    {
        _badge.Active = false;
        if (time == 0)
        {
            (_plate.Active, _count.Active) = (_isFixed, false);
            return false;
        }

        SetNumColor(time);
        _count.Bump(1.5f);
        return true;
    }

    /// <summary>The hatchling below shrinks into a corner.</summary>
    public void Set_SmallSpecial()
    {
        if (!bIsCover)
        {
            _badge.Bump(2.4f, .35f);
        }
    }

    public void Exit_Special() => _badge.Active = false;

    private void Show(int symID)
    {
        imgWild.Picture = _view.Symbols.Pictures[symID];
        imgWild.Node.SizeDelta = new Vector2(imgWild.Picture.Width, imgWild.Picture.Height);
        _plate.Active = true;
    }

    private void SetNumColor(int count)
    {
        _count.Active = true;
        _number.Set(count);
        _number.Color = CountColors[Math.Min(count, CountColors.Length) - 1];
    }
}
