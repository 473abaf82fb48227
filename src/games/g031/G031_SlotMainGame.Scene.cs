using System.Numerics;

namespace Kavora.Games.G031;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G031_SlotMainGame
{
    /// <summary>From the greatest on.</summary>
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
        var hub = g031gm = new G031_GameManager(logic) { mainGame = this, gameData = new G031_GameData(logic), soundSystem = new G031_SoundSystem(new Node(screen, "sounds")) };
        slotGameManager = hub;
        slotStateBase = new SlotStateBase(logic);
        hub.slotGameData = hub.gameData;
        hub.gameNetworkBase = new G031_Network(logic) { slotGameData = hub.gameData, slotGameManager = hub };
        hub.reelMgr = ReelBuilder.TextReels(view);
        hub.reelData = hub.reelMgr.m_vecReel[0].m_reelData;
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G031_WinSymbolSystem(logic, stage, hub);
        AddFigures(view.Node, theme);
        var respin = new Node(screen, "respin").Fill();
        var counter = new G031_VoltarisRemaining(respin, theme, Sounds);
        var amounts = JackpotKit.Five(screen, JackpotPlaces, JackpotLevel.Maxi).Reverse().ToArray();
        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. amounts.Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        SurgeGrid[] grids = [.. Tier.All.Select((tier, i) => new SurgeGrid(respin, theme, hub, tier, amounts[i].Node.Parent!))];
        stage.Furnish(hub, "Machine_031", hasJackpots: false);
        hub.panelManager = new G031_PanelManager(new Node(screen, "panels").Fill(), stage, hub, respin);
        hub.voltaris = new G031_Voltaris(new Node(screen, "respin-logic"), hub, grids, counter);
        hub.gameRule = RulePages.Explain(stage, hub, G031_Rules.Book);
    }

    /// <summary>The god on his cloud, and a lion on each side that cheers at wins.</summary>
    private void AddFigures(Node on, SlotTheme theme)
    {
        Add("storm-god-figure", new Place(26, 150, 200, 217), new Place(258, 262, 200, 217, 1.02f), 1, () => _godCheers);
        Add("stone-lion-figure", new Place(38, 396, 176, 200), new Place(92, 318, 176, 200, .85f), 1, () => Wins.Enabled);
        Add("stone-lion-figure", new Place(1066, 396, 176, 200), new Place(478, 318, 176, 200, .85f), -1, () => Wins.Enabled);

        void Add(string name, Place wide, Place upright, float faces, Func<bool> cheers)
        {
            var stand = new Node(on.Box(name, 0, 0, 1, 1).Stands(wide, upright), "stand") { Scale = new Vector2(faces, 1) }.Fill();
            var figure = stand.Figure(theme.Own(name), 0, 0, wide.Width);
            figure.TurnAbout(wide.Width / 2, wide.Height);
            _ = new Mascot(figure, World.Art[theme.Own(name)], cheers);
        }
    }
}
