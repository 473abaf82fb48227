namespace Kavora.Games.G017;

/// <summary>Gives the main reels or those of the tower what a reply says, and reports picks.</summary>
public sealed class G017_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Sends the coin that was picked on a floor, counted from 1.</summary>
    public static Action<int> SendSpinRequestForPickBonusGameTs { get; set; } = pos =>
        G017_GameManager.Instance.gameNetwork.SendStep(request => request.PyrelleSgInput = new Gs.PyrelleSGInput { Pos = pos });

    protected override G017_GameManager Hub => (G017_GameManager)base.Hub;

    public void SendSpinRequestForPickBonusGame(int listPos) => SendSpinRequestForPickBonusGameTs(listPos);

    /// <summary>The floors are played for the bet that has led to them, whatever their replies say.</summary>
    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameSuper)
        {
            response.CurrentBetCoins = FormattableString.Invariant($"{Hub.gameData.decCurrentBetCoins}");
        }

        base.SetSpinResponse(response);
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        IReelRow reels = response.CurrGame == Gs.EnumGameType.GameStep ? Hub.stepGame.reelMgr : Hub.reelMgr;
        reels.SetResults(response.CurrReelScreenTable);
    }

    protected override bool HasSuspense(Gs.EnumGameType played) => played is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    protected override int FocusReel(Gs.ReelScreenTable screen) => ((G017_SlotMainGame)FeatureMainGame.Of(Node)).HeldAfter(0);

    /// <summary>Cogs that bring more free games pay also where another feature comes first.</summary>
    protected override decimal TriggerPay(Gs.APISpinResponse response) =>
        response is { CurrGame: Gs.EnumGameType.GameFree, NextGame: not (Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree) } && Hub.FreeCount.ExtraRound != 0
            ? PayOf(Hub.Data.TriggerOf(Gs.EnumGameType.GameFree))
            : PayOfScatters(response);
}
