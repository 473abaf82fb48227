using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G039_SlotMainGame
{
    private const int Side = G039_GameManager.Side;

    /// <summary>The places of the jackpots, from the greatest on: wide in a row, upright beside the card.</summary>
    private static readonly (Place Wide, Place Upright)[] JackpotPlaces =
    [
        (new(146, 60, 230, 48), new(8, 120, 330, 68)),
        (new(380, 60, 204, 48), new(8, 193, 330, 68)),
        (new(588, 60, 190, 48), new(8, 266, 330, 68)),
        (new(782, 60, 182, 48), new(8, 339, 330, 68)),
        (new(968, 60, 166, 48), new(8, 412, 330, 68)),
    ];

    /// <summary>The places of the jackpots in a tall upright window, from the greatest on: they stand in rows above the card.</summary>
    private static readonly Place[] HighJackpots =
        [new(156, 116, 330, 68, 1.24f), new(8, 206, 330, 68, 1.06f), new(362, 206, 330, 68, 1.06f), new(8, 284, 330, 68, 1.06f), new(362, 284, 330, 68, 1.06f)];

    /// <summary>How wide reels and card are together in the wide form, with their frames.</summary>
    private const float ReelsAndCard = 948;

    /// <summary>How much more of the screen, above and below it, makes room for the rows of jackpots.</summary>
    private const float RoomForRows = 130;

    /// <summary>The lower edge of the rows of jackpots.</summary>
    private const float BelowRows = 350;

    public G039_SlotMainGame(Node node) : base(node)
    {
        var stage = new SlotStage(node, "g039", Side, Side);
        var (screen, theme) = (stage.Screen, stage.Theme);
        var logic = new Node(screen, "logic");
        var hub = Hub = new G039_GameManager(logic);
        Connect(hub, hub.gameData = new G039_GameData(logic), hub.gameNetwork = new G039_Network(logic, hub));
        hub.soundSystem = new G039_SoundSystem(new Node(screen, "sounds"));

        var mascot = StageKit.Mascot(screen, theme, "gummy-bear", Side, IsCelebrating).Place;
        mascot.Stands(new Place(-4, 414, 176, 176), new Place(-8, 836, 176, 176, .74f));
        StageKit.Chest(screen, theme, Side).Node.Stands(new Place(1116, 418, 160, 142), new Place(610, 866, 108, 96));
        hub.cells = new CellReels(SquareReels(stage), theme, hub);
        hub.winSymbolSystemBase = hub.winSymbolSystem = new G039_WinSymbolSystem(logic, hub, theme);
        Suspense = new ReelSuspense(hub.cells.View, hub.soundSystem.Entry(Sound.G039_SE_ReadyHand).Source) { SoundEndsWithReel = true };
        var card = new CardView(screen, theme, hub.cells.View);
        card.Node.SiblingIndex = screen.Child("reel-place")!.SiblingIndex + 1;
        var jackpots = JackpotKit.Five(screen, JackpotPlaces);
        foreach (var (amount, place) in jackpots.Zip(HighJackpots))
        {
            var bar = amount.Node.Parent!;
            bar.OnForm(upright =>
            {
                if (upright && HasRoomForRows)
                {
                    bar.Put(place);
                }
            });
        }

        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. jackpots.Reverse().Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        hub.mapManager = Add(new G039_MapManager(screen, theme, hub));
        stage.Furnish(hub, "Machine_039", hasJackpots: false);

        hub.transitionsManager = new G039_TransitionsManager(new Node(screen, "transitions"), stage);
        hub.jackpotLockManager = new G039_JackpotLockManager(hub);
        hub.bingoManager = new G039_BingoManager(new Node(screen, "bingo").Fill(), hub, card, theme);
        hub.goldManager = new G039_GoldManager(new Node(screen, "gold").Fill(), hub);
        hub.panelManager = new FeatureBoards(new Node(screen, "panels").Fill(), theme, hub) { Darkness = .8f, HoldAfterCut = new(1), SoundFades = 1 };
        hub.wheelGame = new G039_SlotWheelGame(new Node(hub.panelManager.Node.Parent!, "wheel") { SiblingIndex = 0 }.Fill(), hub, stage);
        FreeGames = new G039_SlotFreeGame(new Node(screen, "free-game"), hub);
        hub.gameRule = RulePages.Explain(stage, hub, G039_Rules.Book);

        bool IsCelebrating() => hub.winSymbolSystem.IsCelebrating || hub.bingoManager.IsCelebrating;
    }

    private bool HasRoomForRows => World.Screen.Beyond.Y > RoomForRows;

    /// <summary>Builds reels in place of the stage's own: as narrow as the card leaves room for, beside it or below it.</summary>
    private static ReelsView SquareReels(SlotStage stage)
    {
        int behindFigures = stage.View.Node.SiblingIndex;
        stage.View.Node.DestroyNow();

        // Upright they leave both sides free, so the scenery stands down there.
        stage.Scenery.Node.Child("floor")!.Visible = false;
        SceneryKit.Arrange(stage.Scenery, 974, () => stage.Scenery.World.Screen.Beyond.Y > RoomForRows ? BelowRows : 508);
        SceneryKit.HangSkirt(stage.Scenery.Node, ReelsAndCard);
        var place = stage.Screen.Box("reel-place", 0, 0, 1280, 720).Stands(new Place(-227, 0, 1280, 720), new Place(-280, 374, 1280, 720));
        place.SiblingIndex = behindFigures;
        return ReelKit.Reels(place, stage.Theme, Side, Side, 0, onlyForm: new ReelForm(Side, Side, jackpotReel: false, upright: false, 86));
    }
}
