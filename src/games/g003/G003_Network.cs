namespace Kavora.Games.G003;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G003_Network(Node node) : FeatureNetwork(node)
{
    protected override G003_GameManager Hub => (G003_GameManager)slotGameManager;

    /// <summary>A collect without the record ends what it told, unless the round goes on by it.</summary>
    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
        if (response.DrummalExtraInfo is not null || response.NextGame == Gs.EnumGameType.GameBase)
        {
            base.FetchCollectResponseResult(response);
        }
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    /// <summary>Star diamonds count where they are the first symbol of a reel in the score table.</summary>
    protected override int FocusReel(Gs.ReelScreenTable screen) =>
        Hub.gameData.currentScreenScoreTable?.FocusAfter(Scatter, needed: 2, rows: 1, above: 0) ?? -1;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame != Gs.EnumGameType.GameClassic)
        {
            base.GiveResults(response);
        }
    }

    /// <summary>The classic reels stop on a table of their own. A spin without the record keeps the last one.</summary>
    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameClassic)
        {
            Hub.retrogemGame.SetResponseResult(response);
        }

        if (response.Record is not null)
        {
            base.TakeRecord(response);
        }
    }
}
