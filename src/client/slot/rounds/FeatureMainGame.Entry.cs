using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>Entering the machine: for a first spin, or where the player was cut off.</summary>
public abstract partial class FeatureMainGame
{
    /// <summary>
    /// The ways back into an interrupted round, from top to bottom: the first that fits is taken. Where none does the machine starts fresh, and logs
    /// a round that it does not know.
    /// </summary>
    /// <remarks>
    /// Free games alone need no rows. Beside other features they do: <see cref="NewFreeGames"/>, <see cref="FreeGamesUnderWay"/>,
    /// <see cref="FreeTotal"/>, which <c>with { Current = ... }</c> narrows. Key a row by the next game and the last one, never by a record that
    /// happens to be there: a server may leave old ones standing.
    /// </remarks>
    protected virtual WayBack[] WaysBack => FreeGames is null ? [] : [FreeGamesUnderWay, FreeTotal];

    /// <summary>The way back to the start board of free games, for a machine that does not begin with their first spin.</summary>
    protected WayBack NewFreeGames => new(null, null, null, BeginFree, () => IsFreeNext && FreeCount.CurrRound == 0);

    /// <summary>The way back to the next free spin, whatever the count says: it may still be that of earlier games.</summary>
    protected WayBack FreeGamesUnderWay => new(null, null, null, ResumeFree, () => IsFreeNext);

    /// <summary>The way back to the total of free games, which waits as long as there is a count.</summary>
    protected WayBack FreeTotal => new(Gs.EnumGameType.GameBase, null, null, ResumeFree, () => FreeCount.CurrRound > 0);

    /// <summary>The way back to the total of free games, for a machine where a count that stands after a paid spin is an old one.</summary>
    protected WayBack FreeTotalAfterFeature => FreeTotal with { When = () => IsCountOfRound };

    /// <summary>
    /// The way back to the total of super free games that are a feature of their own. It comes before free games that are next; when it is collected,
    /// the count is that of the free games in which they were won.
    /// </summary>
    protected WayBack SuperFreeTotal(Action go) => new(null, null, Gs.EnumGameType.GameSuperfree, go, () =>
        FreeCount is { CurrRound: > 0, CurrGame: not Gs.EnumGameType.GameFree } && (!IsFreeNext || FreeCount.CurrRound == FreeCount.MaxRound));

    /// <summary>The interrupted round has come to free games.</summary>
    protected bool HasSpunFree => Hub.bIsRecover && IsCountOfRound;

    /// <summary>The free games that the record counts belong to the interrupted round. Whoever has only paid a spin has not come to any.</summary>
    private bool IsCountOfRound => FreeCount.CurrRound > 0 && Data.currentGameType != Gs.EnumGameType.GameBase;

    /// <summary>Where the round goes on as the last reply tells it; none for a fresh start. Also for a row that has collected first.</summary>
    protected Action? WayOn => Array.Find(WaysBack, row => row.Fits(Data))?.Go;

    /// <summary>What the bar shows of an interrupted round; some ways back begin with an empty bar.</summary>
    protected virtual decimal WonSoFar => Data.decTotalWinNum;

    /// <summary>Whoever enters finds the total of his last round on the bar.</summary>
    protected virtual bool ShowsLastTotal => false;

    /// <summary>Takes the interrupted round's bet up again.</summary>
    public void SetRecover()
    {
        Hub.bIsRecover = true;
        SetHome(false);
        Bar.SetTotalBetForRecover(Hub.RoundBet);
        if (Hub.gameJpManager.Exists())
        {
            Hub.gameJpManager.SetJpBase(Hub.RoundBet);
        }

        Hub.featureJpManager?.SetJpBase(Hub.RoundBet);
        Hub.HoldJackpots(true);
        OpenParts();
    }

    /// <summary>Hands the machine's own record of the saved round to its data.</summary>
    protected virtual void TakeRecord(Gs.ReConnectInfo round) => Hub.Data.TakeRecord(round);

    /// <summary>The way back to a feature that can be won in free games: their stage is put up below it.</summary>
    protected Action WithinFree(Action go) => () =>
    {
        if (HasSpunFree)
        {
            FreeGames!.ReturnToStage();
        }

        go();
    };

    /// <summary>Puts the stage of free games up, and goes on with the next game or, when none is next, at the board with the total.</summary>
    protected void ResumeFree()
    {
        FoldExtraRounds();
        FreeGames!.Begin(IsFreeNext ? Phase.Play : Phase.Collect);
    }

    protected sealed override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        Hub.Data.vecFeatureBet = [.. GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listFeatureCoins ?? []];
        base.AnalysisAPIEntryResponse(entry);
        Data.progressWinTable = entry.ReconnectInfo?.ProgressWinTable;
        if (Data.decCollectGameWin == 0)
        {
            // What waits to be collected has a win; the kind alone may be left from an earlier one.
            Data.collectGameType = Gs.EnumCollectGameType.CollectNone;
        }

        TakeRecord(entry.ReconnectInfo ?? new Gs.ReConnectInfo());
        if (Data.currentGameType == Gs.EnumGameType.GameBase && Data.nextGameType != Gs.EnumGameType.GameBase)
        {
            // The paid spin that has won something plays none.
            Hub.Data.CountAnew(FreeCount);
        }
    }

    protected sealed override void Open()
    {
        var resume = WayOn;
        if (resume is null)
        {
            ReportUnknownRound();
            StartFresh();
        }
        else
        {
            SetRecover();
            Bar.SetBtnState(SpinBtnState.Disable);
            ShowTotal();
        }

        ShowSavedRound();
        resume?.Invoke();
    }

    /// <summary>Shows the last screen of the free games, or that of the base game. Bet, total and parts are in place; a row comes after it.</summary>
    protected virtual void ShowSavedRound() =>
        Reels.SetFaces(FreeGames is not (null or SeparateFreeGame) && HasSpunFree && FreeCount.ReelScreenTable is { Screens.Count: > 0 } screen ? screen : Data.bgScreenTable);

    /// <summary>No round was interrupted: the machine waits for a spin.</summary>
    private void StartFresh()
    {
        Hub.bIsRecover = false;
        Bar.SetBtnState(SpinBtnState.WaitSpin);
        slotStateBase.m_slotState = SlotGameState.WaitSpin;
        OpenParts();
        if (ShowsLastTotal)
        {
            ShowTotal();
        }
    }

    protected void ShowTotal()
    {
        if (WonSoFar is > 0 and var win)
        {
            Bar.SetWinImmediately(win);
        }
    }

    private void OpenParts()
    {
        _parts.ForEach(part => part.Open(Hub.bIsRecover));
        _parts.ForEach(part => part.FollowBet(Hub.RoundBet, isFirst: true));
    }

    private void ReportUnknownRound()
    {
        if (Data.nextGameType != Gs.EnumGameType.GameBase)
        {
            World.Log.Error(UnknownGame(Data.nextGameType), this);
        }
        else if (Data is { collectGameType: not Gs.EnumCollectGameType.CollectNone, decCollectGameWin: > 0 })
        {
            World.Log.Error($"no way back to the pending {Data.collectGameType} after {Data.currentGameType}", this);
        }
    }
}
