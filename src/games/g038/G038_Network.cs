namespace Kavora.Games.G038;

/// <summary>Takes the machine's own record from the replies, and sends the player's choice and his picks.</summary>
public sealed class G038_Network(Node node) : FeatureNetwork(node)
{
    public static Action<int> SendChooseRequestTs { get; set; } = option => Send(new Gs.G038Input { ChooseIdx = option });

    /// <summary>Sends all picks so far, counted from 0.</summary>
    public static Action<int[]> SendMatchGameRequestTs { get; set; } = picks => Send(new Gs.G038Input { ClientClickedPosList = { picks } });

    public void SendChooseRequest(int chooseNum) => SendChooseRequestTs(chooseNum);

    public void SendMatchGameRequest(IEnumerable<int> listPos) => SendMatchGameRequestTs([.. listPos]);

    /// <summary>Symbols change after they have landed, so the reels stop on what is there before.</summary>
    protected override void GiveResults(Gs.APISpinResponse response) =>
        Hub.MainReels.SetResults(response.CurrReelScreenInitTable ?? response.CurrReelScreenTable);

    private static void Send(Gs.G038Input input) => G038_GameManager.Instance.gameNetwork.SendStep(request => request.G038Input = input);
}
