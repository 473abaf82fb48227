/*
 * Builds the machine in one constructor, where each step uses what earlier ones made. The stage
 * comes first, then the hub with its data, network and sounds; the cabinet, meter, boards and both
 * features follow. Afterwards the parts reach each other through the hub's fields, and the game
 * through freeGame and matchGame.
 */
using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G015_SlotMainGame
{
    /// <summary>
    /// Free games light all ten when a reply reports 0, as the server has emptied a full meter by
    /// then.
    /// </summary>
    public const int Eyes = 10;

    public G015_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g015", reels: 5, Rows);
        var (screen, theme) = (stage.Screen, stage.Theme);
        // Set before the features are built, as the free games copy g015gm in their constructor.
        var hub = g015gm = new G015_GameManager(new Node(screen, "logic"));
        Connect(hub, hub.gameData = new G015_GameData(hub.Node), hub.g015_Network = new G015_Network(hub.Node));
        var sounds = hub.soundSystem = new G015_SoundSystem(new Node(screen, "sounds"));
        cues = sounds.MatchCues();

        hub.winSymbolAniSystem = new G015_WinSymbolSystem(hub.Node, stage.View, this);
        hub.winSymbolAniSystem.Serve(this);
        hub.HolyCabinet = new G015_HolyCabinet(stage, cues);
        var eyes = new LampLook("meter-eye-on").Times(Eyes);
        var bets = new LockStyle(sounds.Entry(Sound.G015_SE_MeterOn), sounds.Entry(Sound.G015_SE_MeterOff)) { LeastBet = hub.RecordedMeterBet, HeardAgainWithoutBet = true };
        hub.collectBar = Add(new LightMeter(screen, stage, hub, eyes, "match_super_free_games", bets)
        {
            LitInReply = () => hub.FeatureMeterNum,
        });
        var meterLock = hub.collectBar.Lock;
        // While the flag is set, free games that begin light no eye.
        meterLock.Changed += _ => hub.bNoFeatureAdd = meterLock.IsLocked;

        // Its sign raises the bet without a note.
        meterLock.Button.RemoveAllClicks();
        meterLock.Button.AddClick(() => hub.RaiseBetTo(meterLock.OpeningBetIndex, isHeard: false));
        stage.Furnish(hub, "Machine_015");
        // Cabinet and free games share these flights, so StepForwardAfterFlights also waits for
        // scarabs dropped on the reels.
        var scarabs = hub.HolyCabinet.flights = new G015_ScarabMove(screen, theme);
        _omen = OneShotKit.Omen(screen, theme.Own("sun-pyramid"), 1.2f);

        var board = new MatchBoard(stage) { GemLightsAfter = 0 };
        var boards = new FeatureBoards(screen, theme, hub) { ClosesFor = .55f, HoldAfterCut = new(.2f, FromPress: true) };
        freeGame = new G015_SlotFreeAndJPGame(stage, this, boards, scarabs);
        matchGame = new G015_Special_JpGame(board, this, boards) { fWaitSendNextTime = 0 };
        hub.gameRule = RulePages.Explain(stage, hub, G015_Rules.Book);
    }
}
