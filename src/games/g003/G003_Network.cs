namespace Kavora.Games.G003;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G003_Network(Node node) : FeatureNetwork(node)
{
    protected override G003_GameManager Hub => (G003_GameManager)slotGameManager;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.Take(response.DrummalExtraInfo);

    protected override bool HasSuspense(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameClassic)
        {
            Hub.retrogemGame.SetResponseResult(response);
        }
        else
        {
            Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response) => Hub.gameData.Take(response.DrummalExtraInfo);
}
