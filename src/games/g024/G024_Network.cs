namespace Kavora.Games.G024;

/// <summary>Takes the machine's own record from the replies, and sends the player's choice and his picks.</summary>
public sealed class G024_Network(Node node) : FeatureNetwork(node)
{
    public static Action<int> SendChooseRequestTs { get; set; } = option => Send(new Gs.G024Input { ChooseIdx = option });

    /// <summary>Sends all picks so far, counted from 1, and how many they are.</summary>
    public static Action<int[], int> SendMatchGameRequestTs { get; set; } = (picks, round) =>
        Send(new Gs.G024Input { ClientClickedPosList = { picks }, ForwardRound = round });

    private G024_GameData Data => (G024_GameData)slotGameData;

    public void SendChooseRequest(int chooseNum) => SendChooseRequestTs(chooseNum);

    public void SendMatchGameRequest(IEnumerable<int> listPos, int forwardRound) => SendMatchGameRequestTs([.. listPos], forwardRound);

    /// <summary>Symbols change after they have landed, so the reels stop on what is there before.</summary>
    protected override void GiveResults(Gs.APISpinResponse response) =>
        Hub.MainReels.SetResults(response.CurrReelScreenInitTable ?? response.CurrReelScreenTable);

    /// <summary>The spin's own win does not hold what the drums pay when they lead straight to the choice.</summary>
    protected override decimal TriggerPay(Gs.APISpinResponse response) =>
        response is { CurrGame: Gs.EnumGameType.GameBase, NextGame: Gs.EnumGameType.GameChoose } ? PayOf(Data.TriggerOf(response.CurrGame, response.NextGame)) : 0;

    private static void Send(Gs.G024Input input) => G024_GameManager.Instance.gameNetwork.SendStep(request => request.G024Input = input);
}
