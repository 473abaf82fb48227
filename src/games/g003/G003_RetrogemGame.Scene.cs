namespace Kavora.Games.G003;

/// <summary>The classic machines take the place of the main reels; the boards over them stay.</summary>
public sealed partial class G003_RetrogemGame
{
    /// <summary>What the pay table shows, in the order of the pays.</summary>
    private static readonly int[][] Lines = [.. Enumerable.Range(12, 8).Select(symbol => new[] { symbol, symbol, symbol }), [12, 13, 14]];

    private readonly Node _reels;
    private readonly Node _machines;
    private readonly Node _pays;
    private readonly List<ClassicPayTable> _tablesOfGate = [];

    public G003_RetrogemGame(SlotStage stage, G003_GameManager hub)
        : base(new Node(stage.Screen, "retrogem-logic"))
    {
        (_hub, _reels) = (hub, stage.View.Node);
        _machines = new Node(stage.Screen, "retrogem").Fill();
        _slotClassicGames =
            [.. G003_TopJpManager.Gems.Select((_, machine) => new G003_SlotClassicGame(new Node(Node, "machine"), _machines, stage.Theme, hub, machine))];
        _pays = new Node(stage.Screen, "retrogem-pays").Fill();

        // Wide, the lamps of the place lie on their frame; upright, they stand before its cabinet.
        stage.Screen.OnForm(upright => _machines.SiblingIndex = upright ? _pays.SiblingIndex : _reels.SiblingIndex + 1);
        PayTable = AddPayTable(_pays);
        stage.HouseOf(SlotStage.ClassicMachine).Furnish = on => _tablesOfGate.Add(AddPayTable(on));
    }

    internal ClassicPayTable PayTable { get; }

    /// <summary>All that show the pays, with those that are seen round the shut gate.</summary>
    internal IEnumerable<ClassicPayTable> PayTables => _tablesOfGate.Prepend(PayTable);

    private ClassicPayTable AddPayTable(Node on) =>
        new(on, _slotClassicGames[0].classicSlots.Symbols, Lines, board: new Place(8, 158, 704, 276));
}
