namespace Kavora.Client;

/// <summary>
/// What stands on every machine's screen, drawn by the kits and wired to its logic. A machine adds its own things between the reels and
/// the bars, then asks for <see cref="Furnish"/>.
/// </summary>
public sealed class SlotStage
{
    public const string FreeGames = "free-games";
    public const string SuperFreeGames = "super-free-games";
    public const string Respin = "respin";
    public const string LockUpGame = "lock-up-game";
    public const string Wheel = "wheel";

    /// <summary>Hidden symbols of a reel: two above and two below the window.</summary>
    private const int Hidden = 4;

    private readonly Node _screen;
    private readonly bool _jackpotReel;
    private readonly Dictionary<string, House?> _houses = [];
    private readonly Dictionary<string, SceneCover> _passages = [];
    private House? _house;

    /// <param name="restRows">For reels that grow: the rows that are seen at rest, which the scenery makes room for.</param>
    public SlotStage(
        Node screen, string game, int reels, int rows, bool jackpotReel = false, float? cellWidth = null, int hidden = Hidden, ReelForm? onlyForm = null, int? restRows = null)
    {
        _screen = screen.Fill();
        Rows = restRows ?? rows;
        _jackpotReel = jackpotReel;
        Theme = new SlotTheme(screen.World, game);
        Sky = SceneryKit.Scenery(_screen, Theme, Rows);
        Behind = new Node(_screen, "behind").Fill();
        View = ReelKit.Reels(_screen, Theme, reels, rows, rows + hidden, jackpotReel, onlyForm, cellWidth);
        Before = new Node(_screen, "before").Fill();
        Passages = new Node(_screen, "passages").Fill();
    }

    /// <summary>Everything that is seen stands below it.</summary>
    public Node Screen => _screen;

    /// <summary>Of the reels at rest.</summary>
    public int Rows { get; }

    public SlotTheme Theme { get; }

    public Image Sky { get; }

    public ReelsView View { get; }

    /// <summary>What stands round the reels, for a machine whose features take the place of both.</summary>
    public Node Beside { get; set; } = null!;

    /// <summary>What the places of features put behind the reels, before them, and over them on the way.</summary>
    internal Node Behind { get; }

    internal Node Before { get; }

    internal Node Passages { get; }

    /// <summary>
    /// A feature has its stage now: "free-games", "respin" and so on, as the folders of places are called. Without a place of its own it
    /// stays where the player is.
    /// </summary>
    public void GoTo(string feature)
    {
        if (HouseOf(feature) is { } house && !ReferenceEquals(house, _house))
        {
            GoHome();
            _house = house;
            house.PutUp();
        }
    }

    /// <summary>The same by what the server calls the game, for a machine that dresses its screen by it.</summary>
    public void GoTo(Gs.EnumGameType game)
    {
        if (game == Gs.EnumGameType.GameBase)
        {
            GoHome();
            return;
        }

        GoTo(game switch
        {
            Gs.EnumGameType.GameFree => FreeGames,
            Gs.EnumGameType.GameSuperfree or Gs.EnumGameType.GameMega => SuperFreeGames,
            Gs.EnumGameType.GameLockup => LockUpGame,
            Gs.EnumGameType.GameWheel => Wheel,
            _ => Respin,
        });
    }

    /// <summary>The base game has its stage again.</summary>
    public void GoHome()
    {
        _house?.TakeDown();
        _house = null;
    }

    public bool HasPlace(string feature) => HouseOf(feature) is not null;

    /// <summary>
    /// The way into a feature's place and, while that stands, the way home: it shuts over the reels and opens on what has changed
    /// meanwhile.
    /// </summary>
    public SceneCover PassageTo(string feature)
    {
        if (!_passages.TryGetValue(feature, out var passage))
        {
            var house = HouseOf(feature) ?? throw new ArgumentException($"{Theme.Game} has no place for {feature}", nameof(feature));
            string sound = $"music/{house.Group}-passage";
            string super = $"music/{house.Group}-super-passage";
            bool isSuper = feature == SuperFreeGames && _screen.World.Sounds.Has(super);
            _passages[feature] = passage = HousePassage.Of(house, Passages, View, isSuper ? super : sound);
        }

        return passage;
    }

    /// <summary>The way out of the place where the player is; null at home.</summary>
    public SceneCover? PassageHome() => _houses.FirstOrDefault(known => known.Value is { Stands: true }).Key is { } feature ? PassageTo(feature) : null;

    public void ShowReels(bool isSeen) => View.Node.Visible = Beside.Visible = isSeen;

    /// <summary>One of the machine's own skies, "sky" or "sky-" and the name of a game.</summary>
    public void ShowSky(string sky) => Sky.Picture = _screen.World.Art[Theme.Own(sky)];

    /// <summary>Everything for a machine that needs no hub, link or win show of its own.</summary>
    public SlotRoundLink Assemble(SlotMainGame game, IReelRow reels, string title, float winStep = 2)
    {
        var logic = new Node(_screen, "logic");
        var hub = new SlotGameHub(logic);
        var link = new SlotRoundLink(logic) { slotGameManager = hub, slotGameData = new SlotRoundData(logic), reels = reels };
        hub.gameNetworkBase = link;
        hub.winSymbolSystemBase = new SlotWinSymbols(logic, View, hub, winStep);
        game.slotGameManager = hub;
        game.slotStateBase = new SlotStateBase(logic);
        Furnish(hub, title);
        return link;
    }

    /// <summary>Jackpots, bars, sounds and the overlay of big wins. The jackpots can stand on a group of the machine's own.</summary>
    public void Furnish(ISlotGameManager hub, string title, bool hasJackpots = true, Node? jackpotsOn = null)
    {
        Passages.MoveTo(_screen, true);
        if (jackpotsOn is { Parent: { } parent } && ReferenceEquals(parent, _screen))
        {
            Passages.SiblingIndex = jackpotsOn.SiblingIndex;
        }

        hub.Stage = this;
        if (hasJackpots)
        {
            var amounts = JackpotKit.Jackpots(jackpotsOn ?? _screen);
            hub.gameJpManager = new SlotGameJpManager(new Node(_screen, "jackpot-manager"))
            {
                list_JpNumAni = [.. amounts.Reverse().Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
            };
        }

        hub.barBottomGame = BottomBarBuilder.BottomBar(_screen, Theme);

        // From here the game is held: level-ups, missions and the menu go on while it stands.
        var top = new Node(_screen, "top") { Clock = _screen.World.Clock }.Fill();
        hub.barTopGame = GameTopBar.Place(top, Theme, title);
        MissionCorner.InMachine(top, hub.barTopGame.Node);
        hub.winEffectManager = WinEffectBuilder.WinEffects(_screen, Rows, _jackpotReel);
        hub.soundSystemCommon_Slot = new SoundSystemCommon_Slot(new Node(_screen, "common-sounds"));
        hub.Landing = new LandingSound(hub.soundSystemCommon_Slot.Node, hub.soundSystemCommon_Slot);
        hub.Landing.Landed += () => _house?.Answer();
        hub.levelup = hub.barTopGame.m_LevelUp!;
        AddWinningSounds(hub);
    }

    /// <summary>Super free games can share the place of the others.</summary>
    private House? HouseOf(string feature)
    {
        if (!_houses.TryGetValue(feature, out var house))
        {
            _houses[feature] = house = House.Of(this, feature) ?? (feature == SuperFreeGames ? HouseOf(FreeGames) : null);
        }

        return house;
    }

    private void AddWinningSounds(ISlotGameManager hub)
    {
        var sounds = new KitSounds(new Node(_screen, "winning-sounds"));
        var rolling = sounds.Add("kit/win-low");
        rolling.Loop = true;
        hub.barBottomGame.SetWinningLowAudio(rolling, sounds.Add("kit/win-low-end"));
    }
}
