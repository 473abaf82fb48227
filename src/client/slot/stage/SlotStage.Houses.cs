namespace Kavora.Client;

/// <summary>The houses that the machine's features go to, of which one can stand, and the ways that lead there.</summary>
public sealed partial class SlotStage
{
    public const string FreeGames = "free-games";
    public const string SuperFreeGames = "super-free-games";
    public const string Respin = "respin";
    public const string LockUpGame = "lock-up-game";
    public const string Wheel = "wheel";
    public const string Match = "match";
    public const string Choice = "choice";
    public const string Pick = "pick";
    public const string ClassicMachine = "classic-machine";

    private readonly Dictionary<string, House?> _houses = [];
    private readonly Dictionary<string, HousePassage> _passages = [];
    private readonly Node _passagesOverJackpots;
    private House? _house;
    private string _feature = "";
    private string? _before;

    /// <summary>What the houses of features put behind the reels, before them, and over them on the way.</summary>
    internal Node Behind { get; }

    internal Node Before { get; }

    internal Node Passages { get; }

    /// <summary>What can fill the screen before a feature, such as a choice of what to play. The way there closes over it as over the reels.</summary>
    public List<Node> OverReels { get; } = [];

    /// <summary>The base game has its stage again.</summary>
    public event Action? CameHome;

    /// <summary>The groups on the screen, and what stands on those of them that the machine has put beside its reels.</summary>
    public IEnumerable<Node> BesideReels
    {
        get
        {
            // A machine may have several sets of reels.
            string[] others = [Behind.Name, View.Node.Name, Before.Name];
            var own = _screen.Children.TakeWhile(group => !ReferenceEquals(group, Passages)).Where(group => !others.Contains(group.Name));
            return _screen.Children.Concat(own.SelectMany(group => group.Children));
        }
    }

    /// <summary>The feature whose house stands; null at home.</summary>
    public string? Feature => _house is null ? null : _feature;

    /// <summary>
    /// The object belongs to the base game, and the house of the feature has hidden it until the player is home again. Nothing may move there
    /// meanwhile: nobody would see it.
    /// </summary>
    public bool IsAtRest(Node node) => _house?.IsAtRest(node) == true;

    /// <summary>
    /// A feature has its stage now: "free-games", "respin" and so on, as the folders of houses are called. Without a house of its own it
    /// stays where the player is; null leads home.
    /// </summary>
    public void GoTo(string? feature)
    {
        if (feature is null)
        {
            GoHome();
            return;
        }

        if (FindHouse(feature) is not { } house)
        {
            return;
        }

        if (!ReferenceEquals(house, _house))
        {
            _before = _house is null ? null : _feature;
            TakeDown();
            _house = house;
            house.PutUp();
        }

        _feature = feature;
    }

    /// <summary>Leads back from a feature to the one in which it was won, or to the base game.</summary>
    public void GoBack()
    {
        if (_before is { } feature)
        {
            GoTo(feature);
        }
        else
        {
            GoHome();
        }
    }

    /// <summary>The house of a game as the server calls it has the stage now, for a machine that dresses its screen by that name.</summary>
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
            Gs.EnumGameType.GameClassic => ClassicMachine,
            Gs.EnumGameType.GameMatch => Match,
            Gs.EnumGameType.GameChoose => Choice,
            _ => Respin,
        });
    }

    /// <summary>Takes down any other house, with what it has hidden, before a feature arranges the screen for its own.</summary>
    public void LeaveFor(string feature)
    {
        if (FindHouse(feature) is { } house && !ReferenceEquals(house, _house))
        {
            TakeDown();
        }
    }

    /// <summary>The base game has its stage again.</summary>
    public void GoHome()
    {
        TakeDown();
        CameHome?.Invoke();
    }

    /// <summary>What stands round the feature's reels makes room for so many sets of them.</summary>
    public void Fit(int sets) => _house?.Fit(sets);

    /// <inheritdoc cref="House.ShowSign"/>
    public void ShowSign(bool isSeen) => _house?.ShowSign(isSeen);

    /// <summary>A passage is on the screen.</summary>
    public bool IsOnTheWay => _passages.Values.Any(passage => passage.IsUp);

    /// <summary>A piece of the house where the player is, as its file is called, for a machine that moves it itself.</summary>
    public Node? Piece(string name) => _house?.Piece(name);

    /// <summary>
    /// Who lives in the house where the player is, as this form of the screen shows it; nobody at home. They play what the base game's figure would.
    /// </summary>
    public IEnumerable<Mascot> Hosts => _house?.Hosts.Where(host => host.Node.IsShown) ?? [];

    public bool HasHouse(string feature) => FindHouse(feature) is not null;

    /// <summary>The house of a feature, for what that itself puts there: a wheel, words on the sign.</summary>
    public House HouseOf(string feature) => FindHouse(feature) ?? throw new ArgumentException(
        $"the pictures {Theme.Game}-{feature} are not there: the machine has no such house, or data/content.json does not name it", nameof(feature));

    /// <summary>
    /// The way into a feature's house and, while that stands, the way home: it shuts over the reels and opens on what has changed
    /// meanwhile.
    /// </summary>
    public HousePassage PassageTo(string feature)
    {
        if (!_passages.TryGetValue(feature, out var passage))
        {
            var house = HouseOf(feature);
            _passages[feature] = passage = HousePassage.Of(house, PassagesTo(house));
        }

        return passage;
    }

    /// <summary>The way out of the house where the player is; null at home.</summary>
    public SceneCover? PassageHome() => _house is null ? null : PassageTo(_feature);

    /// <summary>The layer for the gate to a house. It closes over the jackpots where they have another place, or none.</summary>
    internal Node PassagesTo(House house) => !house.List.HasBars ? _screen : house.List.KeepsJackpots(_screen.World.Screen.Upright) ? Passages : _passagesOverJackpots;

    private void TakeDown()
    {
        _house?.TakeDown();
        _house = null;
    }

    /// <summary>Puts the passages over all but the jackpots and the bars.</summary>
    private void LiftPassages(Node? jackpots)
    {
        Passages.MoveTo(_screen, true);
        (jackpots ?? _screen.Child("jackpots"))?.MoveTo(_screen, true);
    }

    /// <summary>The house of a feature; super free games can share that of the others.</summary>
    private House? FindHouse(string feature)
    {
        if (!_houses.TryGetValue(feature, out var house))
        {
            _houses[feature] = house = House.Of(this, feature) ?? (feature == SuperFreeGames ? FindHouse(FreeGames) : null);
        }

        return house;
    }
}
