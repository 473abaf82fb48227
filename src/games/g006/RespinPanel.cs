using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G006;

/// <summary>
/// Stands in place of the bottom bar during the respin: its count, and what totems pay at the three levels that it can reach. What they win
/// stands on the tower's sign, upright on the panel.
/// </summary>
internal sealed class RespinPanel
{
    private const int Levels = 3;

    private const int ShortestWay = 3;
    private const decimal OddsBet = 100_000;

    private readonly SymbolSet _symbols;

    /// <summary>By level, what a way pays, in bets; it may be as long as there are columns.</summary>
    private readonly IReadOnlyList<decimal>[] _pays;

    private readonly Node _panel;
    private readonly Node _sign;
    private readonly Label _rounds;
    private readonly Label _ways;
    private readonly Label _won;
    private readonly Label _unit;
    private readonly NumberAnimation_UGUI _win;
    private readonly (Node Plate, Image Totem, Label Odds)[] _levels;
    private int _first;

    public RespinPanel(Node screen, SlotStage stage)
    {
        _symbols = stage.View.Symbols;
        var table = screen.World.Art.Facts(stage.Theme.Game);
        _pays = [.. G006_GameManager.listHalvexId.Select((_, level) => table.Numbers(FormattableString.Invariant($"respin.pays.{level}")))];
        _panel = screen.Box("respin-panel", 0, 0, 1, 1).Stands(new Place(0, 600, 1280, 120), new Place(0, 972, 720, 308));
        _panel.Window = WindowFit.Foot;
        var ground = RowKit.Dark(_panel, 0, 0, 1, 1).Fill();
        ground.OnForm(_ => ground.SizeDelta = new Vector2(2 * screen.World.Screen.Beyond.X, 0));
        _rounds = BarKit.Value(_panel, "g006_spins", new Place(16, 20, 220, 80), new Place(14, 18, 240, 90), new TextLook(40, Face.Gold, 3), 48);
        _sign = BarKit.Field(screen, 0, 0, 440, 100).Stands(new Place(1000, 190, 440, 100, .61f), new Place(266, 984, 440, 100));
        _ways = _sign.Text("", 220, 24, new TextLook(32, Face.Cream, 4), fit: 400);
        _win = new NumberAnimation_UGUI(_sign.Text("", 220, 66, new TextLook(56, Face.Gold, 6), fit: 410).Node);
        var won = BarKit.Field(_panel, 0, 0, 1, 1).Stands(new Place(1000, -36, 268, 42), new Place(130, 217, 460, 40));
        _won = won.TextInside("", Looks.Amount with { Size = 28, Edge = 4 }, 14);
        _levels = [.. Enumerable.Range(0, Levels).Select(AddLevel)];
        _unit = _panel.Paragraph("", 0, 0, 1, 1, new TextLook(21, Face.Cream, 3), Align.Middle).Says("g006_unit");
        _unit.AlignY = AlignY.Middle;
        _unit.Node.OnForm(PlaceUnit);
    }

    public void Open(int firstLevel)
    {
        _first = firstLevel;
        _panel.Active = true;
        foreach (var (i, (_, totem, odds)) in _levels.Index())
        {
            totem.Picture = _symbols.Pictures[G006_GameManager.listHalvexId[firstLevel + i]];
            odds.Text = string.Join('\n', _pays[firstLevel + i].Skip(ShortestWay - 1).Select((pay, k) => FormattableString.Invariant($"{ShortestWay + k} - {pay * OddsBet:0}")));
        }
    }

    /// <summary>The bar is back and counts the win.</summary>
    public void GiveWay() => _panel.Active = false;

    public void ShowLevel(int level)
    {
        foreach (var (i, (plate, _, _)) in _levels.Index())
        {
            plate.Alpha = _first + i == level ? 1 : .45f;
        }
    }

    public void ShowRounds(uint current, uint most) => _rounds.Text = FormattableString.Invariant($"{current} / {most}");

    /// <summary>What the totems would win as they stand.</summary>
    /// <param name="totems">How many stand in each column.</param>
    public void ShowWays(IEnumerable<int> totems, int level, decimal bet)
    {
        int[] joined = [.. totems.TakeWhile(count => count > 0)];
        int ways = joined.Length < ShortestWay ? 0 : joined.Aggregate((product, count) => product * count);
        decimal win = ways == 0 ? 0 : Math.Floor(ways * bet * _pays[level][joined.Length - 1]);
        _ways.Says("g006_ways", ways.ToString("N0", CultureInfo.InvariantCulture));
        _win.SetNumber(Math.Min(_win.m_decNowNum, win), win, .4f, bEnabled: true, callback: null, loop: false);
    }

    /// <summary>What wheels and free games have paid in this round has a sign only where there is any.</summary>
    public void ShowWon(decimal won)
    {
        _won.Node.Parent!.Active = won > 0;
        _won.Says("g006_won", won.ToString("N0", CultureInfo.InvariantCulture));
        PlaceUnit(_panel.World.Screen.Upright);
    }

    public void BumpRounds() => _rounds.Node.Bump(1.5f);

    /// <summary>Places what totems win. Upright it takes the room of what has been won, as long as that is nothing.</summary>
    private void PlaceUnit(bool upright) => _unit.Node.Put(
        !upright ? new Place(1030, 14, 232, 92) : _won.Node.Parent!.Active ? new Place(20, 258, 680, 44) : new Place(20, 220, 520, 62, 1.3f));

    private (Node Plate, Image Totem, Label Odds) AddLevel(int i)
    {
        var plate = RowKit.Plate(_panel, 0, 0, 250, 104).Stands(new Place(250 + 258 * i, 8, 250, 104), new Place(14 + 232 * i, 120, 250, 104, .91f));
        var totem = new FittedImage(plate.Box("totem", 10, 4, 92, 92), _symbols.Pictures[0]);
        var odds = new Label(plate.Box("odds", 112, 8, 126, 86), new TextLook(23, Face.Gold, 4)) { Align = Align.Left, FitWidth = -1 };
        return (plate, totem, odds);
    }
}
