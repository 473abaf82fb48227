/*
 * Builds the fox, the hint sign and the house sign around the cells, and hands several of the
 * nodes to the hub, through which they are reached later. ShowHint swaps the two texts of the
 * sign, and ShowCells shows or hides the cells together with the hub's jackpot group.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>What stands round the cells in the base game.</summary>
public sealed class VillageGreen : Component
{
    private const float PulseTime = .2f;
    private const int CoinsAtFeatureBet = 5;

    private readonly SlotStage _stage;
    private readonly G011_GameManager _hub;

    internal VillageGreen(SlotStage stage, G011_GameManager hub)
        : base(new Node(stage.Screen, "green").Fill())
    {
        (_stage, _hub) = (stage, hub);
        // The last argument is a function, so the hub's win system is looked up when the fox asks
        // and not while this is being built.
        hub.tfFoxGroup = StageKit.Mascot(Node, stage.Theme, "fox", CellColumns.Rows, () => hub.winSymbolAniSystem.Enabled).Place;
        // Has to come before the lines below, because Hint and AddHint read this very field of the
        // hub.
        hub.goGetVTX_Root = BarKit.Field(Node, 0, 0, 440, 38).Stands(SignWide, SignUpright);
        Hint.Figure(stage.Theme.Own("coin-acorn"), -14, -8, 54, isBare: true);
        Hint.Figure(stage.Theme.Own("coin-leaf"), 400, -8, 54, isBare: true);
        (hub.goTriggerVoltaris_5, hub.goTriggerVoltaris_6) = (AddHint(CoinsAtFeatureBet), AddHint(CoinsAtFeatureBet + 1));
        House = new HouseSign(Node, stage.Theme, new Place(1076, 352, 170, 200, 1.05f), new Place(520, 272, 170, 200));
    }

    internal static Place SignWide { get; } = new(420, 113, 440, 38);

    internal static Place SignUpright { get; } = new(50, 448, 440, 38);

    internal HouseSign House { get; }

    private Node Hint => _hub.goGetVTX_Root;

    /// <summary>Tells how many coins start the respin.</summary>
    internal void ShowHint(bool isFeatureBet)
    {
        // Does nothing while the wanted text is already up, so repeated calls do not pulse again.
        // Both texts start hidden, so the first call gets through.
        if (!(isFeatureBet ? _hub.goTriggerVoltaris_5 : _hub.goTriggerVoltaris_6).Active)
        {
            (_hub.goTriggerVoltaris_5.Active, _hub.goTriggerVoltaris_6.Active) = (isFeatureBet, !isFeatureBet);
            // A pulse cut short would leave the sign between 1 and 1.1, so its size is put back
            // before the next one starts from there.
            World.Tweens.Kill(Hint);
            Hint.Stretch = Vector2.One;
            World.Tweens.Stretch(Hint, new Vector2(1.1f), PulseTime).Loops(2, true);
        }
    }

    /// <summary>The map and the free games need all the room.</summary>
    internal void ShowCells(bool isSeen) => _stage.View.Node.Visible = _hub.tfJpGroup.Visible = isSeen;

    private Node AddHint(int coins)
    {
        var words = Hint.TextInside("", new TextLook(23, Face.Gold, 4), 46).Says("g011_trigger", coins.ToString(CultureInfo.InvariantCulture)).Node;
        words.Active = false;
        return words;
    }
}
