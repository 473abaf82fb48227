using System.Numerics;

namespace Kavora.Client;

/// <summary>All machines in two rows beside the featured one; only tiles in sight are drawn.</summary>
public sealed class MachineList : Component
{
    private const float Margin = LobbyHall.LeftColumn + 10;
    private const float ColumnStep = 222;
    private const float RowStep = 250;
    private const float Top = 14;
    private const float PageWidth = 3 * ColumnStep;
    private const float ArrowInset = 46;
    private const float ArrowSize = 72;
    private const float SecondsPerPage = .45f;

    /// <summary>All figures look up within this time, from left to right.</summary>
    private const float SecondsToLookUp = .4f;

    /// <summary>So long after a press the place of an arrow that has gone still takes the next one, which was meant for it.</summary>
    private const float SecondsToTakePresses = 1.5f;

    /// <summary>Where the list was left. Who comes back from a machine finds it there.</summary>
    private static float _leftAt;

    private readonly ScrollArea _area;
    private readonly Button _back;
    private readonly Button _forward;
    private readonly List<MachineTile> _tiles = [];
    private float _seenAt = float.NaN;
    private float _seenWidth;
    private int _next;
    private int _gesture;
    private MachineTile? _acted;
    private double _pressedAt = double.NegativeInfinity;

    public MachineList(Node node, IReadOnlyList<GameLevelData> machines, Action<MachineTile> press)
        : base(node)
    {
        var size = node.SizeDelta;
        float width = Math.Max(size.X, Margin + 12 + MachineTile.FeaturedWidth + (machines.Count + 1) / 2 * ColumnStep);
        _area = ListKit.Area(node, 0, 0, size.X, size.Y, width, size.Y);
        for (int i = 0; i < machines.Count; i++)
        {
            Add(machines[i], i, press);
        }

        if (machines.Count % 2 == 0)
        {
            FillLastPlace(machines.Count);
        }

        _back = ButtonKit.Round(node, "kit/arrow-left", LobbyHall.LeftColumn + 4, size.Y / 2 - 40, ArrowSize, () => Press(-1));
        _forward = ButtonKit.Round(node, "kit/arrow-right", 0, size.Y / 2 - 40, ArrowSize, () => Press(1));
    }

    public ScrollArea Area => _area;

    public void Turn(int pages)
    {
        float to = Math.Clamp(_area.Offset.X - pages * PageWidth, -_area.Room.X, 0);
        World.Tweens.Kill(_area);
        World.Tweens.To(() => _area.Offset.X, x => _area.Offset = new Vector2(x, _area.Offset.Y), to, SecondsPerPage, _area).Eased(Ease.InOut);
    }

    /// <summary>Has another machine in sight make the next gesture.</summary>
    public bool Act()
    {
        int from = World.Random.Range(0, _tiles.Count);
        for (int i = 0; i < _tiles.Count; i++)
        {
            var tile = _tiles[(from + i) % _tiles.Count];
            if (IsSeen(tile) && !tile.IsLocked && !tile.Is(_acted))
            {
                _acted = tile;
                tile.Act(_gesture++);
                return true;
            }
        }

        return false;
    }

    public bool ActLarge() => _tiles.Count > 0 && IsSeen(_tiles[0]) && _tiles[0].ActLarge();

    /// <summary>Coins fly to the top of the screen, and everybody looks after them.</summary>
    public void LookUp()
    {
        foreach (var tile in _tiles.Where(static tile => tile.Node.Visible))
        {
            float part = (tile.Node.X + _area.Offset.X) / _area.Node.Size.X;
            tile.Delay(Math.Clamp(part, 0, 1) * SecondsToLookUp, tile.LookUp);
        }
    }

    protected override void OnFirstFrame()
    {
        _area.Offset = _area.Offset with { X = Math.Clamp(_leftAt, -_area.Room.X, 0) };
    }

    /// <summary>Follows the new size at once, also while a panel has the lobby stand still.</summary>
    protected override void OnResized()
    {
        if (!float.IsNaN(_seenAt))
        {
            Follow();
        }
    }

    protected override void OnLate()
    {
        Follow();

        // One a frame is enough for all of them to seem to climb.
        if (_tiles.Count > 0)
        {
            _next = (_next + 1) % _tiles.Count;
            if (_tiles[_next].Node.Visible)
            {
                _tiles[_next].Rise();
            }
        }
    }

    /// <summary>Arrows and tiles go with the list and its width.</summary>
    private void Follow()
    {
        float at = _area.Offset.X;
        float width = _area.Node.Size.X;
        if (at != _seenAt || width != _seenWidth)
        {
            _seenAt = at;
            if (-at <= _area.Room.X)
            {
                // Otherwise a longer window, as the one that turns on the way to a machine, has it spring back.
                _leftAt = at;
            }

            _seenWidth = width;
            _forward.Node.X = width - ArrowInset;

            // In other windows than 16:9 a whole tile may stand below the arrow: its jackpot stays readable.
            bool isOther = World.Screen.Beyond != Vector2.Zero;
            _forward.Node.Shift = isOther ? new Vector2(5, -14) : Vector2.Zero;
            _back.Node.Shift = isOther ? new Vector2(0, -14) : Vector2.Zero;
            HideOutside(at);
        }

        Show(_back, -at);
        Show(_forward, at + _area.Room.X);
    }

    /// <summary>What lies half below the column at the left does not count.</summary>
    private static bool IsSeen(MachineTile tile) => tile.Node.Visible && tile.Node.Alpha == 1;

    private void Press(int pages)
    {
        _pressedAt = World.Time;
        Turn(pages);
    }

    /// <summary>An arrow fades with the way that is left.</summary>
    private void Show(Button arrow, float left)
    {
        // A list that a drag has left almost at its end has no faint arrow.
        const float Near = 40;
        const float Nothing = 24;
        arrow.Node.Alpha = Math.Clamp((left - Nothing) / Near, 0, 1);
        arrow.Node.Active = left > Nothing || World.Time < _pressedAt + SecondsToTakePresses;
    }

    private void Add(GameLevelData machine, int place, Action<MachineTile> press)
    {
        bool isFeatured = place == 0;
        var (x, y) = isFeatured ? (Margin, Top) : CornerOf(place);
        var node = isFeatured
            ? _area.Content.Box("tile", x, y, MachineTile.FeaturedWidth, MachineTile.FeaturedHeight)
            : _area.Content.Box("tile", x, y, MachineTile.Width, MachineTile.Height);
        node.Name = FormattableString.Invariant($"G{machine.GameID:000}");
        MachineTile? tile = null;
        tile = new MachineTile(node, machine, isFeatured, () => press(tile!));
        _tiles.Add(tile);
    }

    /// <summary>How much is seen of the badge of a tile that begins there.</summary>
    private static float PartBeside(Button arrow, float tile)
    {
        const float Near = 12;
        float middle = tile - MachineTile.BadgeOverhang + MachineTile.BadgeWidth / 2;
        float gap = Math.Abs(arrow.Node.X - middle) - (ArrowSize + MachineTile.BadgeWidth) / 2;
        return Math.Clamp(1 + gap / Near, 0, 1);
    }

    private static (float X, float Y) CornerOf(int place) =>
        (Margin + MachineTile.FeaturedWidth + 16 + (place - 1) / 2 * ColumnStep, Top + (place - 1) % 2 * RowStep);

    /// <summary>The fair's wheel stands below the last machine where there is no other.</summary>
    private void FillLastPlace(int place)
    {
        const float Size = 200;
        var (x, y) = CornerOf(place);
        FairTown.Wheel(_area.Content, x + MachineTile.Width / 2, y + Size / 2, Size);
    }

    private void HideOutside(float offset)
    {
        const float Overhang = 20;
        float width = _area.Node.Size.X;
        foreach (var (place, tile) in _tiles.Index())
        {
            var node = tile.Node;
            float left = node.Position.X - node.SizeDelta.X / 2 + offset;

            // Below the column at the left edge a tile fades away.
            node.Alpha = Math.Clamp((left + node.SizeDelta.X - LobbyHall.LeftColumn) / node.SizeDelta.X, 0, 1);
            node.Visible = left < width + Overhang && node.Alpha > 0;

            // The arrows stand where the lower row has its badges; none is half seen below one.
            if (place > 0 && place % 2 == 0)
            {
                tile.Badge?.Alpha = Math.Min(PartBeside(_back, left), PartBeside(_forward, left));
            }
        }
    }
}
