namespace Kavora.Games.G035;

/// <summary>Knows the machine's own record and what each game is played on.</summary>
public sealed class G035_Network(Node node, G035_GameManager hub) : FeatureNetwork(node)
{
    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameTitanex)
        {
            hub.slotSpecialGame.Board.SetResults(PurseBoard.Of(response.CurrReelScreenTable));
        }
        else
        {
            hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
    }

    /// <summary>The wheel's reply has no screen, and what the respin has told of purses and free games stays.</summary>
    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        if (response.CurrReelScreenTable is { Screens.Count: > 0 })
        {
            base.TakeRecord(response);
        }
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    protected override int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(G035_GameManager.FEATURE_C1_ID, needed: 2, rows: 3);
}
