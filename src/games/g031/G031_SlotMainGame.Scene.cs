/*
 * Builds the machine once, in the constructor, and wires its parts together through the hub. The
 * stage comes first, then the hub with its data, reels and figures, then the respin layer with its
 * grids and counter, and at the end the panels, the respin logic and the rule pages that need
 * them. Since nodes are made in drawing order, moving a step can change what covers what.
 */
using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G031_SlotMainGame
{
    /// <summary>The places of the jackpots, from the greatest on.</summary>
    private static readonly (Place Wide, Place Upright)[] JackpotPlaces =
    [
        (new(60, 62, 274, 54), new(8, 114, 384, 72)),
        (new(340, 62, 232, 54), new(396, 114, 316, 72)),
        (new(578, 62, 220, 54), new(8, 190, 242, 62)),
        (new(804, 62, 216, 54), new(254, 190, 234, 62)),
        (new(1026, 62, 194, 54), new(492, 190, 220, 62)),
    ];

    public G031_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g031", reels: 5, G031_WinSymbolSystem.Rows);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // The hub is assigned before the rest because AddFigure reads Hub.Stage and Sounds reads
        // Hub.soundSystem further down in this same constructor.
        var hub = Hub = new G031_GameManager(logic)
        {
            Stage = stage,
            mainGame = this,
            soundSystem = new G031_SoundSystem(new Node(screen, "sounds")),
        };
        Connect(hub, hub.gameData = new G031_GameData(logic), hub.gameNetwork = new G031_Network(logic));
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G031_WinSymbolSystem(logic, stage, hub);
        hub.MinerAniCtrl = AddFigure(
            view.Node, "storm-god-figure", new Place(26, 150, 200, 217), new Place(258, 262, 200, 217, 1.02f), 1, () => hub.DoesGodCheer);
        hub.listRockLionAniCtrl =
        [
            AddFigure(view.Node, "stone-lion-figure", new Place(38, 396, 176, 200), new Place(92, 318, 176, 200, .85f), 1, () => hub.DoLionsCheer),
            AddFigure(view.Node, "stone-lion-figure", new Place(1066, 396, 176, 200), new Place(478, 318, 176, 200, .85f), -1, () => hub.DoLionsCheer),
        ];
        var respin = new Node(screen, "respin").Fill();
        StormKit.Thunder(respin);
        var bars = JackpotKit.Five(screen, JackpotPlaces, JackpotLevel.Maxi);
        // The bars run from the greatest jackpot on; they are reversed here so that the animations
        // follow the index of the tiers, which starts at the smallest.
        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. bars.Reverse().Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        // Tiers count up from the smallest and bars down from the greatest, so the index is taken
        // from the end: tier 0 gets bars[^1] and the last place, tier 4 gets bars[^5] and the
        // first.
        SurgeGrid[] grids = [.. Tier.All.Select(tier => new SurgeGrid(respin, theme, hub, tier, bars[^(tier.Index + 1)].Node.Parent!, JackpotPlaces[^(tier.Index + 1)]))];
        var counter = new G031_VoltarisRemaining(respin, theme, Sounds);
        stage.Furnish(hub, "Machine_031", hasJackpots: false);
        hub.panelManager = new G031_PanelManager(new Node(screen, "panels").Fill(), hub, respin, counter.Node);
        hub.voltaris = new G031_Voltaris(new Node(screen, "respin-logic"), hub, grids, counter);
        hub.gameRule = RulePages.Explain(stage, hub, G031_Rules.Book);
    }

    /// <param name="faces">1 to the right as drawn, -1 to the left.</param>
    private Mascot AddFigure(Node on, string name, Place wide, Place upright, float faces, Func<bool>? cheers)
    {
        string picture = Hub.Stage.Theme.Own(name);
        // The flip sits on a stand between box and figure: with -1 it mirrors all that the figure
        // does, while the box keeps its place.
        var stand = new Node(on.Box(name, 0, 0, 1, 1).Stands(wide, upright), "stand") { Scale = new Vector2(faces, 1) }.Fill();
        // The figure turns about the middle of its foot, for the god 100 across and 217 down.
        var figure = stand.Figure(picture, 0, 0, wide.Width).TurnAbout(wide.Width / 2, wide.Height);
        return new Mascot(figure, World.Art[picture], cheers);
    }
}
