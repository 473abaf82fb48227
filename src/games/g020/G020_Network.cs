namespace Kavora.Games.G020;

/// <summary>Takes the machine's own record from the replies, and sends the gifts that the player opens.</summary>
public sealed class G020_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Sends all gifts that were opened so far, and their number.</summary>
    public static Action<int[], int> SendSpinRequestForDeSymGameTs { get; set; } = (gifts, count) => G020_GameManager.Instance.gameNetwork.SendStep(
        request => request.G020Input = new Gs.G020NextDeSymbolInput { ClientClickedPosList = { gifts }, ForwardRound = count });

    /// <summary>The first reel that is held back for bells, or -1.</summary>
    public int BellFocus { get; private set; }

    protected override G020_GameManager Hub => (G020_GameManager)base.Hub;

    public void SendSpinRequestForDeSymGame(IReadOnlyList<int> listPos, int forwardRound) => SendSpinRequestForDeSymGameTs([.. listPos], forwardRound);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        const int Last = G020_SlotMainGame.LastWheelReel;
        base.SetSpinResponse(response);
        BellFocus = Hub.reelMgr.m_iFocusReel;
        if (HasSuspense(response.CurrGame) && Hub.winSymbolAniSystem.IsWheelChainAt(Last - 1) && BellFocus is < 0 or > Last)
        {
            Hub.reelMgr.m_iFocusReel = Last;
        }
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => game is not (Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameNextDeSymbol);

    /// <summary>Two bells on one reel count as one, and those that lie under a wild as none.</summary>
    protected override int FocusReel(Gs.ReelScreenTable screen) =>
        slotGameData.currentScreenScoreTable?.FocusAfterReels(Scatter, 2, Hub.Stage.Rows, above: 0) ?? -1;
}
