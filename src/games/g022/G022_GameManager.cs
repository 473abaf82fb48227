namespace Kavora.Games.G022;

public sealed partial class G022_GameManager(Node node) : TextReelHub(node)
{
    public const int Wild = 0;
    public const int C1 = 1;
    public const int C2 = 2;
    public const int C3 = 3;
    public const int Bird = 8;
    public const int Symbols = 17;
    public const int Rows = 3;

    /// <summary>The place of the greatest jackpot among the prizes.</summary>
    public const int Grand = 3;

    /// <summary>What a passing ball seems to be worth, in bets.</summary>
    public decimal[] vecFakeCoinMulti = [.5m, .5m, .5m, .5m, .5m, 1, 1, 1, 1, 1, 1, 2, 3, 4, 5, 5, 5, 6, 7, 8, 9, 10, 10, 10, 15, 20, 20, 20, 25, 50, 75, 100];

    [Scene] public G022_GameData gameData = null!;
    [Scene] public G022_Network gameNetwork = null!;
    [Scene] public G022_SoundSystem soundSystem = null!;
    [Scene] public G022_PanelManager panelManager = null!;
    [Scene] public G022_MapManager mapManager = null!;
    [Scene] public G022_CollectBar collectBar = null!;
    [Scene] public G022_Hat_Control hat_Control = null!;
    [Scene] public G022_SlotMainGame mainGame = null!;
    [Scene] public G022_SlotFreeGame freeGame = null!;
    [Scene] public G022_SuperFreeGame superfreeGame = null!;
    [Scene] public G022_MatchGame matchGame = null!;
    [Scene] public G022_ChooseGame chooseGame = null!;
    [Scene] public G022_Brimlock brimlock = null!;
    [Scene] public G022_MapCoinCollect mapCoinCollect = null!;

    /// <summary>The blue balls on their way to the meter.</summary>
    [Scene] public Flights meterBalls = null!;

    /// <summary>The lights that carry a ball's worth to where it counts.</summary>
    [Scene] public ArcFlights lightCircles = null!;

    /// <summary>The passage into and out of free games and the respin.</summary>
    [Scene] public SceneCover ChooseGame_Trans = null!;

    public static G022_GameManager Instance => SceneSingleton<G022_GameManager>.Instance;

    /// <summary>The wins of the reels that are on the screen.</summary>
    public G022_WinSymbolSystem winSymbolAniSystem => (G022_WinSymbolSystem)winSymbolSystemBase;

    /// <summary>The blue balls that have won the choice are added up.</summary>
    public bool bIsNumCollected { get; set; }

    /// <summary>The violet balls of this free game are in the bonus.</summary>
    public bool IsFGBallcollected { get; set; }

    /// <summary>The choice on the screen has been sent.</summary>
    public bool IsSelected { get; set; }

    /// <summary>The total that is shown next is that of super free games.</summary>
    public bool bInSuperFreeGameCollect { get; set; }

    public override MachineSounds Sounds => soundSystem;

    /// <summary>What the last step on the map is played for.</summary>
    public decimal MapBet => gameData.AverageBet ?? RoundBet;

    protected override decimal LargeWinBet => bInSuperFreeGameCollect ? MapBet : PlayedBet;

    /// <summary>Of three sounds that follow one another, the first that is not playing.</summary>
    public void PlayFirstFree(G022_SoundSystem.Sound first)
    {
        for (var sound = first; sound < first + 3; sound++)
        {
            if (!soundSystem.Entry(sound).Source.IsPlaying)
            {
                soundSystem.Play(sound);
                return;
            }
        }
    }

    protected override void OnCreated() => SceneSingleton<G022_GameManager>.Enter(this);
}
