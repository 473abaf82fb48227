namespace Kavora.Client;

/// <summary>The root manager: one for the whole run, with everything that belongs to no single scene.</summary>
public partial class GameManager : Component
{
    private static GameManager? instance;

    private NetworkManager? networkManager;

    public GameManager(Node node)
        : base(node)
    {
    }

    public static GameManager? Instance => instance.Exists() ? instance : null;

    public NetworkManager? GetNetworkManager() => networkManager;

    protected override void OnCreated()
    {
        instance = this;
        networkManager = Node.Find<NetworkManager>();
    }
}
