using static Kavora.Games.G006.G006_GameManager;

namespace Kavora.Games.G006;

/// <summary>Takes the replies apart. The reels land on the screen before the nudges.</summary>
public sealed class G006_Network(Node node) : SlotGameNetworkBase(node)
{
    private const int TowersForSuspense = 2;

    public G006_GameManager g006gm => Instance;

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        if (response.PlayerUpdate is { MachineFeatureBet.Count: > 0 } player)
        {
            g006gm.gameData.FeatureBets = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }

        SetSpinResponse(response);
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => g006gm.gameData.Take(response.G006ExtraInfo);

    public void SetSpinResponse(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        g006gm.gameData.Take(response.G006ExtraInfo);
        g006gm.reelMgr.m_iFocusReel = -1;
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            g006gm.topBarBase.CheckBetIndex(g006gm.barBottomGame.GetCurrentBet(), false);
        }

        if (response.CurrReelScreenInitTable is not { Screens.Count: > 0 } screens)
        {
            return;
        }

        if (response.CurrGame == Gs.EnumGameType.GameRespin)
        {
            g006gm.respinGame.SetResponseResult(response);
            return;
        }

        g006gm.reelMgr.SetResults(screens);
        g006gm.reelMgr.m_iFocusReel = Enumerable.Range(0, Columns - 1)
            .Where(reel => screens.Screens[reel].Symbols.Skip(FacesAbove).Take(Rows).Any(symbol => symbol.Id == Scatter))
            .Select(reel => reel + 1)
            .Skip(TowersForSuspense - 1)
            .FirstOrDefault(-1);
    }
}
