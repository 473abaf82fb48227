namespace Kavora.Games.G012;

/// <summary>Knows the machine's own record and which reels each game is played on, and sends what the player chose.</summary>
public sealed partial class G012_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Sends a choice: 0 for free games, 1 for the respin.</summary>
    public static Action<int> SendChooseInputTs { get; set; } = SendWithSpin;

    protected override G012_GameManager Hub => (G012_GameManager)base.Hub;

    public void SendChooseInput(int chooseNum) => SendChooseInputTs(chooseNum);

    /// <summary>Reels stop on the first screen of a reply; the other one differs only where macaws slide.</summary>
    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        response.CurrReelScreenTable ??= response.CurrReelScreenInitTable;
        base.SetSpinResponse(response);
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrReelScreenInitTable is not { Screens.Count: > 0 } screen)
        {
            return;
        }

        if (response.CurrGame == Gs.EnumGameType.GameTitanex)
        {
            Hub.titanex.SetResponseResult(response);
        }
        else if (response.CurrGame is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree)
        {
            Hub.reelMgr.SetResults(screen);
        }
    }

    /// <summary>A paid spin that leads straight into free games names its stars as those of a choice.</summary>
    protected override decimal TriggerPay(Gs.APISpinResponse response) =>
        response.CurrGame != Gs.EnumGameType.GameBase ? PayOfScatters(response)
        : response.NextGame == Gs.EnumGameType.GameFree ? PayOf(Hub.gameData.TriggerOf(response.CurrGame, Gs.EnumGameType.GameChoose))
        : 0;

    /// <summary>A choice is a spin that says what was chosen.</summary>
    private static void SendWithSpin(int choice) =>
        G012_GameManager.Instance.gameNetwork.SendStep(request => request.CapsavelInput = new Gs.CapsavelInput { Idx = choice });
}
