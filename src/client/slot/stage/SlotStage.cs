namespace Kavora.Client;

/// <summary>
/// What stands on every machine's screen, drawn by the kits and wired to its logic. A machine adds its own things between the reels and
/// the bars, then asks for <see cref="Furnish"/>.
/// </summary>
public sealed partial class SlotStage
{
    /// <summary>Hidden symbols of a reel: two above and two below the window.</summary>
    private const int Hidden = 4;

    private readonly Node _screen;

    /// <param name="restRows">For reels that grow: the rows that are seen at rest, which the scenery makes room for.</param>
    public SlotStage(
        Node screen, string game, int reels, int rows, bool jackpotReel = false, float? cellWidth = null, int hidden = Hidden, ReelForm? onlyForm = null, int? restRows = null)
    {
        _screen = screen.Fill();

        // In a tall upright window the reels, and all that belongs to them, stand against the lower bar.
        _screen.OnForm(upright => _screen.Window = upright ? WindowFit.Foot : WindowFit.None);
        Rows = restRows ?? rows;
        Theme = new SlotTheme(screen.World, game);
        Scenery = SceneryKit.Scenery(_screen, Theme, Rows);
        Behind = new Node(_screen, "behind").Fill();
        View = ReelKit.Reels(_screen, Theme, reels, rows, rows + hidden, jackpotReel, onlyForm, cellWidth);
        Before = new Node(_screen, "before").Fill();
        Passages = new Node(_screen, "passages").Fill();
        _passagesOverJackpots = new Node(_screen, "passages-over-jackpots").Fill();
    }

    /// <summary>The object below which everything stands that is seen.</summary>
    public Node Screen => _screen;

    /// <summary>How many rows the reels show at rest.</summary>
    public int Rows { get; }

    public SlotTheme Theme { get; }

    public Scenery Scenery { get; }

    public Image Sky => Scenery.Sky;

    public ReelsView View { get; }

    /// <summary>What stands round the reels, for a machine whose features take the place of both.</summary>
    public Node Beside { get; set; } = null!;

    public void ShowReels(bool isSeen) => View.Node.Visible = Beside.Visible = isSeen;

    /// <summary>Adds reels of a feature's own, as large as the machine's. They stand with those, so that a feature's house goes round them, too.</summary>
    public ReelsView AddReels(int reels, int rows)
    {
        var view = ReelKit.Reels(_screen, Theme, reels, rows, rows + Hidden);
        view.Node.SiblingIndex = View.Node.SiblingIndex + 1;
        return view;
    }

    /// <summary>Adds jackpots, bars, sounds and the overlay of big wins. The jackpots can stand on a group of the machine's own.</summary>
    public void Furnish(ISlotGameManager hub, string title, bool hasJackpots = true, Node? jackpotsOn = null)
    {
        LiftPassages(jackpotsOn);
        hub.Stage = this;
        if (hasJackpots)
        {
            var amounts = JackpotKit.Jackpots(jackpotsOn ?? _screen);
            hub.gameJpManager = new SlotGameJpManager(new Node(_screen, "jackpot-manager"))
            {
                list_JpNumAni = [.. amounts.Reverse().Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
            };
        }

        _passagesOverJackpots.MoveTo(_screen, true);
        hub.barBottomGame = BottomBarBuilder.BottomBar(_screen, Theme);
        BetStampMeter.Place(hub.barBottomGame.Node);

        // From here the game is held: level-ups, missions and the menu go on while it stands.
        var top = new Node(_screen, "top") { Clock = _screen.World.Clock, Window = WindowFit.Top }.Fill();
        hub.barTopGame = GameTopBar.Place(top, Theme, title);
        MissionCorner.InMachine(top, hub.barTopGame.Node);
        hub.winEffectManager = WinEffectBuilder.WinEffects(_screen, Theme, Rows);
        hub.winEffectManager.IsBehindGate = () => IsOnTheWay;
        hub.soundSystemCommon_Slot = new SoundSystemCommon_Slot(new Node(_screen, "common-sounds"));
        hub.LandingSound = new LandingSound(hub.soundSystemCommon_Slot.Node, hub.soundSystemCommon_Slot);
        hub.LandingSound.Landed += () => _house?.Answer();
        hub.levelup = hub.barTopGame.m_LevelUp!;
        AddWinningSounds(hub);

        // A scripted machine plays its rounds in a way of its own.
        if (_screen.Get<SlotMainGame>() is { } game)
        {
            _ = new Audience(game);
        }
    }

    private void AddWinningSounds(ISlotGameManager hub)
    {
        var sounds = new KitSounds(new Node(_screen, "winning-sounds"));
        var rolling = sounds.Add("kit/win-low");
        rolling.Loop = true;
        hub.barBottomGame.SetWinningLowAudio(rolling, sounds.Add("kit/win-low-end"));
    }
}
