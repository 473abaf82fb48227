namespace Kavora.Client;

/// <summary>
/// The cells of a respin's board as places where something can land: niches with a rim that can shine, in some machines with an emblem carved
/// into them. What lies there throws light on the cells round it, and those answer what lands. A <see cref="LockingGrid{TGrid}"/> has them.
/// </summary>
public sealed class EmptyCells : Visual
{
    /// <summary>The colour of symbols that are no coins: they step back behind the rims.</summary>
    public static readonly Color Symbol = Color.Hex(0x665A94, .66f);

    private const float PoolSize = 2.8f;
    private const float PoolTime = .35f;
    private const float Whitened = .3f;
    private const float RimAtRest = .26f;
    private const float RimWhenFull = .45f;

    private const float WaveEvery = 5.2f;
    private const float WaveTime = 2.4f;
    private const float WaveWidth = .3f;
    private const float WaveStrength = .35f;

    private const float FlashTime = .7f;
    private const float RingDelay = .09f;

    private const int Few = 3;
    private const float Breath = 1.25f;
    private const float LeastBreath = .3f;

    private const float CarvingWidth = .84f;
    private const float CarvingHeight = .74f;
    private const float CarvingDepth = 1.8f;
    private const float MostGilt = .4f;

    private static readonly Color Gold = Color.Hex(0xFFC04A);

    /// <summary>Gold that fades goes through orange: over blue and teal it would turn grey.</summary>
    private static readonly Color Ember = Color.Hex(0xFF7A10);
    private static readonly Color Dark = Color.Hex(0x060118);

    private readonly Picture _pool;
    private readonly Picture _niche;
    private readonly Picture _rim;
    private readonly Color _light;
    private readonly int _columns;
    private readonly int _rows;
    private readonly Func<int, int, Place> _places;
    private readonly Func<int, int, bool> _isTaken;
    private readonly Cell[] _cells;
    private float _time;
    private int _taken;

    /// <param name="node">The board, which cuts the light off.</param>
    /// <param name="theme">The machine's; its respin tells the colour of the strips.</param>
    /// <param name="columns">Of cells on which something can land.</param>
    /// <param name="rows">Of such cells.</param>
    /// <param name="places">By column and row, from the board's top left.</param>
    /// <param name="isTaken">Whether something lies on a cell.</param>
    public EmptyCells(Node node, SlotTheme theme, int columns, int rows, Func<int, int, Place> places, Func<int, int, bool> isTaken)
        : base(node)
    {
        (_columns, _rows, _places, _isTaken) = (columns, rows, places, isTaken);
        _cells = new Cell[columns * rows];
        (_pool, _niche, _rim) = (World.Art["slot-kit/cell-pool"], World.Art["slot-kit/cell-niche"], World.Art["slot-kit/cell-rim"]);
        var respin = World.Art.Facts($"{theme.Game}-{SlotStage.Respin}").List is { } list ? new HouseList(list) : null;
        var strips = theme.Colour("reelMiddle", 0x4A2E96);
        strips = respin?.Colour("reelMiddle", strips) ?? strips;
        float most = Math.Max(strips.R, Math.Max(strips.G, strips.B));
        _light = new Color(strips.R / most, strips.G / most, strips.B / most).Toward(Color.White, Whitened);
        _light = respin?.Colour("cells", _light) ?? _light;
    }

    /// <summary>A picture that is cut into every cell.</summary>
    public Picture? Carving { get; init; }

    /// <summary>The emblem that is cut into the middle of an empty cell, if it has one at the moment.</summary>
    public Func<int, int, Picture?>? EmblemOf { get; init; }

    private bool IsCarved => Carving is not null || EmblemOf is not null;

    public override void Draw(Pen pen)
    {
        pen.FadeWithin(Node.Box, default);
        DrawPools(pen);
        float filled = (float)_taken / _cells.Length;
        int missing = _cells.Length - _taken;
        float breath = missing is > 0 and <= Few && filled > .5f ? LeastBreath + (1 - LeastBreath) * (.5f - .5f * MathF.Cos(_time * MathF.Tau / Breath)) : 0;
        float rim = RimAtRest + (RimWhenFull - RimAtRest) * filled;
        uint white = pen.Tint(Color);
        for (int cell = 0; cell < _cells.Length; cell++)
        {
            var box = BoxOf(cell);
            float gold = _cells[cell].IsTaken ? 0 : Math.Max(breath, FlashOf(cell));
            float shine = _cells[cell].IsTaken ? RimAtRest : rim * (1 + WaveStrength * WaveOn(cell));
            pen.Quad(_niche, box, white);
            pen.Quad(_rim, box, pen.Tint(_light.Fade(shine * (1 - gold)) * Color));
            if (gold > 0)
            {
                pen.Quad(_rim, box, pen.Tint(Ember.Toward(Gold, gold).Fade(gold) * Color));
            }
        }

        if (IsCarved)
        {
            DrawCarvings(pen, MostGilt * filled * filled);
        }
    }

    protected override void OnAnimate()
    {
        _time += World.Delta;
        float step = World.Delta / PoolTime;
        _taken = 0;
        for (int cell = 0; cell < _cells.Length; cell++)
        {
            ref var shown = ref _cells[cell];
            bool isTaken = _isTaken(cell / _rows, cell % _rows);
            if (isTaken && !shown.IsTaken)
            {
                FlashRound(cell);
            }

            shown.IsTaken = isTaken;
            shown.Light = Math.Clamp(shown.Light + (isTaken ? step : -step), 0, 1);
            _taken += isTaken ? 1 : 0;
        }
    }

    private void DrawPools(Pen pen)
    {
        float strength = IsCarved ? .42f : .34f;
        for (int cell = 0; cell < _cells.Length; cell++)
        {
            if (_cells[cell].Light > 0)
            {
                var box = BoxOf(cell);
                float width = box.W * PoolSize;
                float height = box.H * PoolSize;
                var pool = new Rect(box.CenterX - width / 2, box.CenterY - height / 2, width, height);
                pen.Quad(_pool, pool, pen.Tint(_light.Fade(strength * _cells[cell].Light) * Color));
            }
        }
    }

    private void DrawCarvings(Pen pen, float gilt)
    {
        for (int cell = 0; cell < _cells.Length; cell++)
        {
            float wave = _cells[cell].IsTaken ? 0 : WaveOn(cell);
            if (Carving is not null)
            {
                Carve(pen, Carving, BoxOf(cell), wave, gilt);
            }

            if (!_cells[cell].IsTaken && EmblemOf?.Invoke(cell / _rows, cell % _rows) is { } emblem)
            {
                Carve(pen, emblem, BoxOf(cell), wave, gilt);
            }
        }
    }

    /// <summary>Draws a picture as a relief: its lower edges catch the light, and all of it does when the wave comes.</summary>
    private void Carve(Pen pen, Picture picture, in Rect cell, float wave, float gilt)
    {
        float size = Math.Min(cell.W * CarvingWidth / picture.Width, cell.H * CarvingHeight / picture.Height);
        var box = new Rect(cell.CenterX - picture.Width * size / 2, cell.CenterY - picture.Height * size / 2, picture.Width * size, picture.Height * size);
        pen.Quad(picture, box with { Y = box.Y - CarvingDepth }, pen.Tint(_light.Fade(.4f) * Color));
        pen.Quad(picture, box, pen.Tint(Dark.Fade(.55f * (1 - wave)) * Color));
        if (wave + gilt > 0)
        {
            pen.Quad(picture, box, pen.Tint(_light.Toward(Gold, gilt / (wave + gilt)).Fade(Math.Max(gilt, WaveStrength * wave)) * Color));
        }
    }

    private Rect BoxOf(int cell)
    {
        var (board, place) = (Node.Box, _places(cell / _rows, cell % _rows));
        return new Rect(board.X + place.X, board.Top - place.Y - place.Height, place.Width, place.Height);
    }

    /// <summary>How high the wave of light stands on a cell: 1 at its crest, which runs from the upper left to the lower right.</summary>
    private float WaveOn(int cell)
    {
        float way = ((cell / _rows + .5f) / _columns + (cell % _rows + .5f) / _rows) / 2;
        float crest = _time % WaveEvery / WaveTime * (1 + 2 * WaveWidth) - WaveWidth;
        float height = Math.Max(0, 1 - Math.Abs(way - crest) / WaveWidth);
        return height * height * (3 - 2 * height);
    }

    private float FlashOf(int cell)
    {
        float passed = _time - _cells[cell].FlashesAt;
        return passed is >= 0 and < FlashTime ? _cells[cell].Flash * (1 - passed * passed / (FlashTime * FlashTime)) : 0;
    }

    /// <summary>Lets the neighbours of a cell flash at once, those round them half as much and a little later.</summary>
    private void FlashRound(int landed)
    {
        for (int cell = 0; cell < _cells.Length; cell++)
        {
            int distance = Math.Max(Math.Abs(cell / _rows - landed / _rows), Math.Abs(cell % _rows - landed % _rows));
            float flash = distance == 1 ? 1 : .5f;
            if (distance is 1 or 2 && FlashOf(cell) < flash)
            {
                (_cells[cell].Flash, _cells[cell].FlashesAt) = (flash, _time + (distance - 1) * RingDelay);
            }
        }
    }

    private struct Cell
    {
        public bool IsTaken;

        /// <summary>How much light comes from what lies in the cell, from 0 to 1.</summary>
        public float Light;

        public float Flash;
        public float FlashesAt;
    }
}
