namespace Kavora.Games.G007;

/// <summary>Gives the reels what a reply says, chooses the reel that is held in suspense and keeps the meter's counts.</summary>
public sealed class G007_Network(Node node) : SlotGameNetworkBase(node)
{
    private const int ScattersForSuspense = 2;

    private G007_GameManager g007_gameManager = null!;

    private G007_GameData Data => g007_gameManager.gameData;

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        if (response.PlayerUpdate is { MachineFeatureBet.Count: > 0 } player)
        {
            Data.vecMapFeatureBet = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }

        SetSpinResponse(response);
    }

    public void SetSpinResponse(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        GiveResults(response);
        var info = Data.extraInfo = response.G007ExtraInfo;
        Data.currReelScreenInitTable = response.CurrReelScreenInitTable;
        Data.currReelScreenScoreTable = response.CurrReelScreenScoreTable;
        Data.decWinNum += FreeGamePay(response);
        Data.TakePrizes(info);
        g007_gameManager.reelMgr.m_iFocusReel = -1;
        if (response.CurrGame != Gs.EnumGameType.GameBase)
        {
            return;
        }

        g007_gameManager.reelMgr.m_iFocusReel = response.CurrReelScreenTable.FocusAfter(G007_SlotMainGame.Scatter, ScattersForSuspense, G007_SlotMainGame.VisibleRows);
        G007_SlotMainGame.Instance.CheckCoinHintShowForCurrentBet();
        if (response.NextGame != Gs.EnumGameType.GameVoltaris)
        {
            QueueMeter(info.Progress);
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
        var info = Data.extraInfo = response.G007ExtraInfo;
        var meter = g007_gameManager.coinMeterBar;
        if (response.CurrGame != Gs.EnumGameType.GameVoltaris)
        {
            return;
        }

        // The coins of the spin that led to the respin count only now.
        if (response.NextGame is Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuperfree)
        {
            meter.SetCurrentQueue(info.Progress.Max);
            meter.SetCurrentQueue(info.Progress.Current);
        }
        else if (info.Progress.Current != meter.iCollectNum_Current)
        {
            meter.SetCurrentQueue(info.Progress.Current);
        }
    }

    protected override void OnFirstFrame() => slotGameManager = g007_gameManager = G007_GameManager.Instance;

    private void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrReelScreenTable is not { Screens.Count: > 0 } screens)
        {
            return;
        }

        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameVoltaris:
                G007_Voltaris.Instance.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameSuperfree:
                G007_SuperFreeGame.Instance.reelMgr.SetResults(response.CurrReelScreenInitTable);
                break;
            case Gs.EnumGameType.GameFree:
                g007_gameManager.reelMgr.SetResults(response.CurrReelScreenInitTable);
                break;
            default:
                g007_gameManager.reelMgr.SetResults(screens);
                break;
        }
    }

    /// <summary>What the scatters paid; the spin's own win does not hold it.</summary>
    private static decimal FreeGamePay(Gs.APISpinResponse response)
    {
        bool isBase = response.CurrGame == Gs.EnumGameType.GameBase;
        if (response.NextGame != Gs.EnumGameType.GameFree || !isBase && response.G007ExtraInfo.FgCommonInfo is not { ExtraRound: > 0 })
        {
            return 0;
        }

        var round = isBase ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree;
        return response.LastSpGameRec.TryGetValue((int)round, out var games)
            && games.WinSpGames.FirstOrDefault(game => game.HitGame == Gs.EnumGameType.GameFree) is { } hit
                ? ServerNumber.Decimal(hit.HitWinCoins)
                : 0;
    }

    /// <summary>A meter that fell was full before; it is shown so first.</summary>
    private void QueueMeter(Gs.Progress progress)
    {
        var meter = g007_gameManager.coinMeterBar;
        if (progress.Current == meter.iCollectNum_Current)
        {
            return;
        }

        if (progress.Current < meter.iCollectNum_Current)
        {
            meter.SetCurrentQueue(progress.Max);
        }

        meter.SetCurrentQueue(progress.Current);
        meter.iCollectNum_Current = progress.Current;
    }
}
