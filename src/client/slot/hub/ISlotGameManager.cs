namespace Kavora.Client;

/// <summary>The hub of a slot game: everything on its screen is reached from here.</summary>
public abstract class ISlotGameManager(Node node) : Component(node)
{
    /// <summary>The round as the server last told it; taken from the network link.</summary>
    [Scene] public ISlotGameData slotGameData = null!;
    [Scene] public IWinSymbolSystemBase winSymbolSystemBase = null!;
    [Scene] public SlotGameNetworkBase gameNetworkBase = null!;
    [Scene] public BarBottomGame barBottomGame = null!;
    [Scene] public BarTopGame barTopGame = null!;
    [Scene] public LevelUp levelup = null!;

    /// <summary>The rule pages, where the game has any.</summary>
    public GameRuleManagerBase? gameRule;

    public SlotGameJpManager? gameJpManager;

    public FeatureJpManager? featureJpManager;

    [Scene] public SoundSystemCommon_Slot soundSystemCommon_Slot = null!;
    [Scene] public LandingSound LandingSound = null!;
    [Scene] public WinEffectManager winEffectManager = null!;

    /// <summary>The next count on the bar tells all that the round has won, not what the last spin has.</summary>
    public bool bShowTotalWin;

    /// <summary>The game takes an interrupted round up again.</summary>
    public bool bIsRecover;

    public SlotStage Stage { get; set; } = null!;

    /// <summary>The machine's boards; set when it builds them.</summary>
    public FeatureBoards Boards { get; internal set; } = null!;

    /// <summary>The bet of the round under way, which can be another one than the selected bet.</summary>
    public decimal RoundBet => (bIsRecover ? InterruptedBet : null) ?? barBottomGame.GetCurrentBet();

    /// <summary>The average of the player's bets for which the feature in play is played, where the machine goes by it.</summary>
    public decimal? AverageInPlay { get; set; }

    /// <summary>The average by which the jackpot bars go. In most features they stay with the round's bet, until they stand on what is paid.</summary>
    public decimal? JackpotAverage
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                gameJpManager?.SetCurrentBet(value ?? RoundBet);
                featureJpManager?.SetCurrentBet(value ?? RoundBet);
            }
        }
    }

    /// <summary>The bet of the round that is taken up, if its record names one.</summary>
    protected virtual decimal? InterruptedBet => ServerNumber.DecimalIn(slotGameData.reConnectInfo?.PlayerBetCoins) is > 0 and var bet ? bet : null;

    /// <summary>What rule pages go by, and coins that only pass: the round's bet, or in some features an average.</summary>
    public decimal PlayedBet => AverageInPlay ?? RoundBet;

    /// <summary>A win from this on counts up as a large one.</summary>
    public decimal LargeWin => LargeWinBet * winEffectManager.m_dWinRate_Small;

    /// <summary>The bet by which a win is large.</summary>
    protected virtual decimal LargeWinBet => RoundBet;

    /// <summary>How far a feature has come that moves neither the machine's state nor its bar for a long time; tours watch it.</summary>
    public virtual string FeatureStep => "";

    /// <summary>The overlay of a big win or a count on the bar is under way.</summary>
    internal bool IsShowingWin => winEffectManager.m_rimgDarkBg.Enabled || barBottomGame.m_unaTotalWin.Enabled;

    /// <summary>The jackpot bars stand still on these prizes, which count for the bet of the feature in play.</summary>
    public void FreezeJackpots(IReadOnlyList<string> prizes)
    {
        JackpotAverage = AverageInPlay;
        gameJpManager!.Freeze(prizes);
    }

    /// <summary>Neither the overlay of a big win nor a count on the bar is under way.</summary>
    public Wait WinIsShown() => Wait.While(() => IsShowingWin);

    /// <summary>The overlay of a big win has closed; the bar may still count.</summary>
    public Wait BigWinHasGone() => Wait.While(() => winEffectManager.m_rimgDarkBg.Enabled);

    /// <summary>Ties the parts of the screen to one another.</summary>
    public virtual void Init()
    {
        slotGameData = gameNetworkBase.slotGameData;
        barBottomGame._slotGameManager = this;
        if (!barBottomGame.barTopGame.Exists())
        {
            barBottomGame.barTopGame = barTopGame;
        }

        if (!barTopGame.barBottomGame.Exists())
        {
            barTopGame.barBottomGame = barBottomGame;
        }

        if (!winEffectManager.soundSystemCommon_Slot.Exists())
        {
            winEffectManager.soundSystemCommon_Slot = soundSystemCommon_Slot;
        }
    }
}
