using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G025_SlotMainGame
{
    private const int FreeRows = 6;
    private const float BangAfter = 1.6f;

    public G025_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g025", reels: 5, Rows);
        var (screen, theme) = (stage.Screen, stage.Theme);
        var logic = new Node(screen, "logic");
        var hub = g025gm = new G025_GameManager(logic) { Stage = stage };
        slotGameManager = hub;
        slotStateBase = new SlotStateBase(logic);
        hub.gameData = new G025_GameData(logic);
        hub.gameNetworkBase = new G025_Network(logic, this) { slotGameData = hub.gameData, slotGameManager = hub };
        hub.soundSystem = new G025_SoundSystem(new Node(screen, "sounds"));

        // The meters stand in front of the mule.
        var beside = stage.Beside = new Node(screen, "beside") { SiblingIndex = stage.View.Node.SiblingIndex }.Fill();
        StageKit.Mascot(beside, theme, "mule", Rows, () => hub.Set.Wins.Enabled).Place
            .Stands(new Place(22, 380, 176, 176, 1.2f), new Place(190, 316, 176, 176));
        beside.Picture(theme.Own("mine-cart"), 0, 0).Node.Stands(new Place(1056, 400, 186, 186), new Place(400, 326, 160, 160));
        var lamps = new LampLook("lamp-on", 50).Times(AllLights);
        _lamps = Add(new LampRow(beside, theme, new Place(252, 112, 776, 40), new Place(96, 268, 616, 40), lamps, "slot_super_wheel")
        {
            Lit = () => Data.Lights().EndNowNum,
        });
        hub.BGreelMgr = new G025_ReelSet(stage.View, hub, wide: .84f);
        hub.SFGreelMgr = new G025_ReelSet(ReelKit.Reels(screen, theme, 5, FreeRows, FreeRows + 4, cellWidth: 104), hub, wide: 1);
        hub.Use(hub.BGreelMgr);
        var sign = new G025_FreeSign(screen, theme);
        var look = new WheelPairLook("wheel-bonus", "wheel-super", G025_WheelGame.SectorCount, "mule", "mine-cart", "g025_super_notice");
        var wheels = new WheelPair(screen, theme, look);
        hub.JPGroup = new Node(screen, "jackpot-bars").Fill();
        stage.Furnish(hub, "Machine_025", jackpotsOn: hub.JPGroup);

        var flights = new Node(screen, "flights").Fill();
        hub.TNTmanager = Add(new G025_TNTManager(logic, hub, new Flights(flights, theme.Own("tnt-1"), 72)));
        _gems = new Flights(flights, theme.Own("plus-gem"), 72);
        var boards = new FeatureBoards(screen, theme, hub);
        var cover = AddPassage(screen, theme);
        _wheel = new G025_WheelGame(new Node(screen, "wheel-game"), this, wheels, boards, cover);
        Free = new G025_SlotFreeGame(new Node(screen, "free"), boards, this, _wheel, sign, cover);
        hub.gameRule = RulePages.Explain(stage, hub, G025_Rules.Book);
    }

    /// <summary>The cart rolls by and a stick goes off.</summary>
    private SceneCover AddPassage(Node screen, SlotTheme theme)
    {
        var passage = PassageKit.Passage(screen, theme, "sky-free", "mine-cart", 3, Plot.March);
        var bang = new Node(passage.Node, "bang");
        bang.Picture(theme.Own("boom"), -400, -400, 800);
        _ = new Animator(bang, new ClipSet("bang", new Clip("bang", 3, false, new Track("", Moves.Scale, (0, 0), (BangAfter, 0), (BangAfter + .25f, 1.1f, Ease.Out), (3, 1.8f)))), "bang");
        return new SceneCover(passage, Sounds.Entry(Sound.G025_SE_CutScence_CarMove), 2.25f)
        {
            Cues = [(0, Sounds.Entry(Sound.G025_SE_CutScence_Fuse)), (1.2f, Sounds.Entry(Sound.G025_SE_CutScence_thorw)), (BangAfter, Sounds.Entry(Sound.G025_SE_CutScence_Boom))],
        };
    }
}
