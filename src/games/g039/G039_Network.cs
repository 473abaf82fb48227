namespace Kavora.Games.G039;

/// <summary>Knows the machine's own record, and gives the cells their results.</summary>
public sealed class G039_Network(Node node, G039_GameManager hub) : SlotGameNetworkBase(node)
{
    private const int ScattersForSuspense = 2;

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        hub.gameData.extraInfo = response.G039ExtraInfo ?? new();
        if (response is { CurrGame: not Gs.EnumGameType.GameWheel, CurrReelScreenTable: { Screens.Count: > 0 } screen })
        {
            hub.reels.SetResults(response.CurrReelScreenScoreTable, hidden: 0);
            hub.MainReels.m_iFocusReel = screen.FocusAfter(G039_GameManager.SYMBOL_ID_C1, ScattersForSuspense, G039_GameManager.Side);
            hub.bingoManager.ShowRandAddReelFace();
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => hub.gameData.extraInfo = response.G039ExtraInfo ?? new();
}
