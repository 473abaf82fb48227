namespace Kavora.Games.G015;

/// <summary>Takes the machine's own record from the replies, and sends the coins that the player picks.</summary>
public sealed partial class G015_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Sends picked coins, counted from 1.</summary>
    public static Action<int[]> SendSpinRequestForJpTs { get; set; } =
        coins => G015_GameManager.Instance.g015_Network.SendStep(request => request.SandrelJpInput = new Gs.SandrelJPInput { Pos = { coins } });

    public void SendSpinRequestForJp(IEnumerable<int> listPos) => SendSpinRequestForJpTs([.. listPos]);
}
