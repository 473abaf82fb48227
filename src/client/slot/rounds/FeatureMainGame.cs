using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>
/// The main game of a machine with features. It has parts that follow its rounds, leads to the feature that the server names next, and
/// takes an interrupted round up again.
/// </summary>
public abstract partial class FeatureMainGame(Node node) : SlotMainGame(node)
{
    private readonly List<IMachinePart> _parts = [];

    protected override MachineSounds OwnSounds => Hub.Sounds;

    protected internal override bool AddsWins => Hub.bInFreeGame || Hub.bInSuperFreeGame;

    protected virtual FeatureHub Hub => (FeatureHub)slotGameManager;

    protected Gs.CommonFreeGameInfo FreeCount => Hub.FreeCount;

    /// <summary>A map lies over the machine.</summary>
    internal bool IsMapOpen => _parts.Exists(static part => part is StepMap { bMapShowing: true });

    /// <summary>The feature in play, which may go by an average bet; none in the base game.</summary>
    internal ISpecialGameInterface? Playing
    {
        private get;
        set
        {
            field = value;
            TakeAverage();
        }
    }

    /// <summary>The machine on whose screen a node lies.</summary>
    public static FeatureMainGame Of(Node node) =>
        node.Up<FeatureMainGame>() ?? throw new InvalidOperationException($"{node.Path} lies on no machine's screen; build it below the main game's node");

    /// <summary>Adds a part, which follows the machine's rounds from now on.</summary>
    public T Add<T>(T part)
        where T : IMachinePart
    {
        _parts.Add(part);
        return part;
    }

    /// <summary>Gives a feature the special states, or free games their own ones.</summary>
    public void HandOver(ISpecialGameInterface feature, Phase from = Phase.Intro)
    {
        SetButton(SpinBtnState.Disable);
        FreeGamesBegun = feature as FreeGame ?? FreeGamesBegun;
        if (feature is not FreeGame)
        {
            // Free games bring their bet with their stage.
            Playing = feature;
        }

        bool isFree = feature is FreeGame and not SeparateFreeGame;
        if (!isFree)
        {
            slotStateBase.SetSpecialCB(feature);
        }

        slotStateBase.m_slotState = from switch
        {
            Phase.Intro => isFree ? SlotGameState.WaitShowFreeStart : SlotGameState.WaitShowSpecialStart,
            Phase.Play => isFree ? SlotGameState.WaitFreeStart : SlotGameState.WaitSpecialStart,
            _ => isFree ? SlotGameState.WaitFreeFinish : SlotGameState.WaitSpecialFinish,
        };
    }

    /// <summary>Goes on after a feature; the bar's buttons are the main game's again.</summary>
    public void TakeBack(Exit exit)
    {
        LeaveFeature();
        SetBarBtnCB();
        Hub.bShowTotalWin = exit == Exit.ShowTotal;
        bPassShowWin = exit != Exit.ShowResult;
        bPassCheckState = exit == Exit.CheckState;
        slotStateBase.m_slotState = exit switch
        {
            Exit.ShowResult => SlotGameState.ShowResult,
            Exit.CheckState => SlotGameState.CheckState,
            _ => SlotGameState.ShowWin,
        };
    }

    public override void WaitSpinCB()
    {
        PlayMusic();
        base.WaitSpinCB();
    }

    public override void ShowWinCB()
    {
        if (!Hub.bShowTotalWin)
        {
            base.ShowWinCB();
            return;
        }

        if (Data.decTotalWinNum > 0)
        {
            ShowWin(Data.decTotalWinNum, adds: false);
        }

        bPassCheckState = true;
    }

    public override void CollectedMoneyCB()
    {
        BringMusicBack();
        Hub.HoldJackpots(false);
        base.CollectedMoneyCB();
        _parts.ForEach(part => part.RoundEnds());
    }

    /// <summary>Lets the music of what is played now go on, or begin.</summary>
    public virtual void PlayMusic()
    {
        if (Music is { } music)
        {
            Hub.Sounds.KeepPlaying(music, Cues.RiseTime);
        }
    }

    /// <summary>Ties hub, round and link to the game; comes first in its scene.</summary>
    protected void Connect(FeatureHub hub, RoundData data, FeatureNetwork link)
    {
        slotGameManager = link.slotGameManager = hub;
        hub.slotGameData = link.slotGameData = data;
        hub.gameNetworkBase = link;
        link.ReplyCame += ReplyCame;
        slotStateBase = new SlotStateBase(hub.Node);
    }

    private static string UnknownGame(Gs.EnumGameType game) => $"Invalid next gameType : {game}.";

    /// <summary>Shows what has won a feature, and begins it. One that the machine does not know is settled, so that the player can go on.</summary>
    protected virtual IEnumerator<Wait> LeadTo(Gs.EnumGameType feature)
    {
        World.Log.Error(UnknownGame(feature), this);
        return GoOnBase();
    }

    protected override void FollowBet() => _parts.ForEach(part => part.FollowBet(Hub.RoundBet, isFirst: false));

    protected override void SpinBegins()
    {
        FreeGamesOnStage?.CountNext();
        _parts.ForEach(part => part.SpinBegins());
    }

    /// <summary>The reply to a spin of any game has been taken in.</summary>
    protected virtual void ReplyCame(Gs.APISpinResponse reply)
    {
        TakeAverage();
        _parts.ForEach(part => part.ReplyCame());
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        foreach (var part in _parts)
        {
            if (part.BeforeWins() is { } steps)
            {
                yield return Wait.For(steps);
            }
        }
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.For(GoOn());
        (Hub.winSymbolSystemBase as SlotWinSymbols)?.Brighten();
    }

    /// <summary>Leads to what the server has named next.</summary>
    protected virtual IEnumerator<Wait> GoOn() =>
        Data.nextGameType == Gs.EnumGameType.GameBase ? GoOnBase() : FreeGames is not null && IsFreeNext ? GoOnFree() : LeadTo(Data.nextGameType);

    /// <summary>Free games are collected, any other round is settled.</summary>
    protected virtual IEnumerator<Wait> GoOnBase() => FreeGames is not null && Hub.bInFreeGame ? EndFreeGames() : EndRound();

    /// <summary>The music comes back between two spins, unless the next of them brings it.</summary>
    protected virtual void BringMusicBack()
    {
        if (Cues.MusicReturns == MusicReturn.AfterRound)
        {
            PlayMusic();
        }
    }

    private void TakeAverage()
    {
        Hub.AverageInPlay = Playing?.IsAtAverage == true && Hub.Data.AverageBet is > 0 and var average ? average : null;
        if (Hub.AverageInPlay is null || Playing!.JackpotsGoByAverage)
        {
            Hub.JackpotAverage = Hub.AverageInPlay;
        }
    }

    /// <summary>Free games in which the feature was won go on. From a house that still stands, another feature follows at once.</summary>
    private void LeaveFeature()
    {
        if (Hub.bInFreeGame || Hub.Stage.Feature is null)
        {
            ReleaseBar();
        }
    }

    private IEnumerator<Wait> EndRound()
    {
        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes();
        }

        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
        yield break;
    }
}
