using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G026_SlotMainGame
{
    /// <summary>Each reel takes in fourteen symbols when it lands, so the first begins early.</summary>
    private static readonly ReelPace Pace = new() { First = 7 };

    public G026_SlotMainGame(Node node)
        : base(node)
    {
        var form = new ReelForm(5, G026_Reel.MostRows, false, false, cellWidth: 172, cellHeight: G026_ReelFrame.RowHeight);
        var stage = new SlotStage(node, "g026", reels: 5, G026_Reel.MostRows, hidden: 2 * G026_Reel.Hidden, onlyForm: form, restRows: 3);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        var hub = g026_GameManager = new G026_GameManager(logic) { Stage = stage };
        slotGameManager = hub;
        slotStateBase = new SlotStateBase(logic);
        hub.gameData = new G026_GameData(logic);
        hub.gameNetworkBase = new G026_Network(logic, this) { slotGameData = hub.gameData, slotGameManager = hub };
        var sounds = hub.soundSystem = new G026_SoundSystem(new Node(screen, "sounds"));
        hub.reelMgr = ReelBuilder.Row<Text_ReelMgr, Text_Reel, Text_ReelFace, ReelData>(
            view, on => new Text_ReelMgr(on), on => new G026_Reel(on), on => new ReelData(on), ReelBuilder.TextFace, Pace);
        hub.reelData = hub.reelMgr.m_vecReel[0].m_reelData;
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G026_WinSymbolSystem(logic, view, hub);
        _suspense = new ReelSuspense(view, sounds.Entry(Sound.G026_G020_SE_ReadyHand_C1).Source);
        _dress = new G026_FaceDress(hub);

        var beside = stage.Beside = new Node(screen, "beside").Fill();
        hub.wolfControl = new G026_WolfControl(beside, theme, () => hub.winSymbolAniSystem.Enabled);
        beside.Picture(theme.Own("house-3"), 0, 0).Node.Stands(new Place(1106, 410, 170, 170), new Place(440, 372, 210, 210));
        var lamps = new LampLook("lamp").Times(AllLights);
        _lamps = Add(new LampRow(beside, theme, new Place(178, 112, 924, 40), new Place(8, 584, 704, 40), lamps, "slot_super_wheel")
        {
            Lit = () => Data.Lights().EndNowNum,
        });
        view.Node.MoveTo(beside);
        hub.frame = new G026_ReelFrame(view, theme) { Lamps = _lamps.Node };
        hub.reelFaceTransfrom = new G026_ReelFaceTransfrom(logic, hub);
        var wheels = new WheelPair(screen, theme, new WheelPairLook("wheel", "wheel-super", 12, "wolf", "pig-mason", "g026_super_notice"));
        stage.Furnish(hub, "Machine_026", jackpotsOn: hub.frame.Jackpots = new Node(screen, "jackpot-bars").Fill());

        hub.winSymbolAniSystem.Coins = new Flights(new Node(screen, "coins").Fill(), "kit/coin", 52);
        var boards = new FeatureBoards(screen, theme, hub);
        var windmill = new SceneCover(PassageKit.Passage(screen, theme, "sky", "windmill", 2.6f), sounds.Entry(Sound.G026_SE_WheelBonus_Cutscene), 2);
        var wolf = new SceneCover(PassageKit.Passage(screen, theme, "sky-free", "wolf", 4, Plot.March), sounds.Entry(Sound.G026_LSE_FreeGamesCutscene), 3)
        {
            Cues = [(2.2f, sounds.Entry(Sound.G026_G020_SE_SantaRun))],
        };
        _wheel = new G026_WheelGame(new Node(screen, "wheel-game"), this, wheels, boards, windmill);
        Free = new G026_FreeGame(new Node(screen, "free"), boards, this, _wheel, windmill, wolf);
        hub.gameRule = RulePages.Explain(stage, hub, G026_Rules.Book);
    }
}
