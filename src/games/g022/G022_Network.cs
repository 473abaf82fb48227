namespace Kavora.Games.G022;

/// <summary>Takes the machine's own record from the replies, and sends the player's choice and his hats.</summary>
public sealed class G022_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Sends 0 for the free games, 1 for the respin.</summary>
    public static Action<int> SendChooseRequestTs { get; set; } = choice => Send(new Gs.G022Input { ChooseIdx = choice });

    /// <summary>Sends the hats picked since the last request, counted from 1, and the count of all picks.</summary>
    public static Action<int[], int> SendMatchGameRequestTs { get; set; } = (hats, round) =>
        Send(new Gs.G022Input { ClientClickedPosList = { hats }, ForwardRound = round });

    protected override G022_GameManager Hub => (G022_GameManager)slotGameManager;

    public void SendChooseRequest(int chooseNum) => SendChooseRequestTs(chooseNum);

    public void SendMatchGameRequest(IEnumerable<int> positions, int forwardRound) => SendMatchGameRequestTs([.. positions], forwardRound);

    /// <summary>A server that pays the GRAND may say nothing new of the free games, which go on.</summary>
    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
        if (response.Record is not null)
        {
            base.FetchCollectResponseResult(response);
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameTopup)
        {
            Hub.brimlock.SetResponseResult(response);
        }
        else if (response.CurrGame != Gs.EnumGameType.GameChoose)
        {
            Hub.MainReels.SetResults(response.CurrReelScreenTable);
        }
    }

    private static void Send(Gs.G022Input input) => G022_GameManager.Instance.gameNetwork.SendStep(request => request.G022Input = input);
}
