/*
 * Builds the machine's node tree and fills the hub with the systems that the rest of the game
 * reads. The constructor's order matters twice over: nodes are stacked as they are added, and
 * later parts use hub fields set by earlier ones. Reels, mascot and small wheel have their own
 * helpers. FaceOnTablet also fills _tablets, which Tint relies on whenever a face is painted.
 */
using static Kavora.Games.G006.G006_GameManager;

namespace Kavora.Games.G006;

/// <summary>The whole screen of the machine, in drawing order.</summary>
public sealed partial class G006_SlotMainGame
{
    private const float WheelTurn = 40;

    /// <summary>Rows are low here, so more of them pass in the same time.</summary>
    internal static readonly ReelPace Pace = new() { Loop = .5f, CanStopAfter = 5, First = 20, Rest = 8, Focus = 56 };

    public G006_SlotMainGame(Node node)
        : base(node)
    {
        var stage = new SlotStage(node, "g006", Columns, Rows, hidden: 2 * FacesAbove);
        var (screen, theme, view) = (stage.Screen, stage.Theme, stage.View);
        var logic = new Node(screen, "logic");
        // The hub is stored in g006gm at once because Hub, Sounds and Wins all read through it.
        var hub = g006gm = new G006_GameManager(logic);
        Connect(hub, hub.gameData = new G006_GameData(logic), new G006_Network(logic));
        // Must precede AddReels, which takes the tower and tablet pictures from this store.
        hub.spriteStore = new G006_SpriteStore(logic, theme, view);
        hub.soundSystem = new G006_SoundSystem(new Node(screen, "sounds"));
        Suspense = new ReelSuspense(view, hub.soundSystem.Entry(G006_SoundSystem.Sound.G006_SE_ReadyHand).Source) { SoundEndsWithReel = true };

        AddWheel(stage);
        // Takes over the sibling index of the reels' view, so the base game keeps that place in
        // the drawing order once the view moves into it.
        hub.goBaseGame = new Node(screen, "base-game") { SiblingIndex = view.Node.SiblingIndex }.Fill();
        AddTotem(hub.goBaseGame, theme);
        hub.topBarBase = Add(new G006_TopBarBase(hub.goBaseGame, hub));
        var slab = new G006_FreeSpinBoard(hub.goBaseGame, theme);
        // Moved in after the totem, sign and slab have been added to the same parent.
        view.Node.MoveTo(hub.goBaseGame);
        hub.reelMgr = AddReels(view);
        // One object fills both hub fields, so shared code and this game's code work on the same
        // wins.
        hub.winSymbolSystemBase = hub.winSymbolAniSystem = new G006_WinSymbolSystem(logic, view, hub);
        hub.respinGame = new G006_RespinGame(new Node(screen, "respin").Fill(), hub, stage);
        hub.wheelGame = new G006_WheelGame(new Node(screen, "wheels").Fill(), stage, hub);
        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. JackpotKit.Five(screen).Reverse().Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        stage.Furnish(hub, "Machine_006", hasJackpots: false, jackpotsOn: screen.Child("jackpots"));
        // Gets the very slab built above under the base game, and raises it to count towers.
        hub.freeGame = new G006_SlotFreeGame(screen, theme, hub, slab);
        hub.gameRule = RulePages.Explain(stage, hub, G006_Rules.Book);
    }

    /// <summary>A small wheel below the jackpots tells where they are won.</summary>
    private static void AddWheel(SlotStage stage)
    {
        var dress = stage.HouseOf(SlotStage.Wheel).SmallWheel;
        var stand = dress.Stand(stage.Screen);
        var wheel = dress.Build(stand, stand.SizeDelta.X, JackpotTiers.Colours);
        // Zip ends with the shorter list, so a word without a matching name keeps its text.
        foreach (var (word, name) in wheel.Words.Zip(JackpotTiers.Names))
        {
            word.Text = name;
        }

        // A full turn of -360 degrees in 40 seconds is 9 degrees a second; linear easing keeps the
        // speed even, and the end angle looks the same as the start.
        var turn = new Clip("turn", WheelTurn, true, new Track("", Moves.Angle, (0, 0), (WheelTurn, -360, Ease.Linear)));
        _ = new Animator(wheel.Turns, new ClipSet("wheel", turn), turn.Name);
    }

    /// <summary>Adds the totem beside the reels; upright there is room for its head alone.</summary>
    private void AddTotem(Node on, SlotTheme theme)
    {
        var mascot = new Node(on, "mascot").Fill();
        var whole = Figure("halvex-sun-tall", 1006, 254, 120);
        var head = Figure("halvex-sun", 280, 258, 160);
        // One assignment sets both figures: upright shows the head and hides the whole totem, the
        // wide form does the reverse.
        on.OnForm(upright => whole.Active = !(head.Active = upright));

        Node Figure(string name, float x, float y, float width)
        {
            var figure = mascot.Figure(theme.Own(name), x, y, width);
            figure.TurnAbout(width / 2, figure.SizeDelta.Y);
            // Wins is read inside a lambda because the win system is created only after the totem.
            return new Mascot(figure, World.Art[theme.Own(name)], () => Wins.Enabled).Node;
        }
    }

    /// <summary>
    /// Each face is built by FaceOnTablet, and actExtra lets ReelFaceExtraInfoCheck swap and tint
    /// symbols on these reels.
    /// </summary>
    private LongSymbol_ReelMgr AddReels(ReelsView view) => ReelBuilder.Row(
        view,
        node => new LongSymbol_ReelMgr(node),
        node => new LongSymbol_Reel(node) { longSymbolID = [Scatter], actExtra = ReelFaceExtraInfoCheck },
        node => new LongSymbol_ReelData(node) { m_vecReelSprite_Long = [Hub.spriteStore.Tower] },
        FaceOnTablet,
        Pace);

    private ReelFace FaceOnTablet(FaceView view)
    {
        // Sibling index 0 puts the tablet behind the symbol on the same face.
        var tablet = new Sprite(new Node(view.Node, "tablet") { SiblingIndex = 0 }, Hub.spriteStore.Tablet);
        var face = new ReelFace(view.Node) { m_spSymbol = view.Symbol, Beside = tablet };
        // Tint looks the tablet up by its face and would throw for one that is not entered here.
        _tablets[face] = tablet;
        return face;
    }
}
