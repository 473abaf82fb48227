/*
 * Keeps the lobby's bottom bar reachable as the current instance and passes presses for free coins
 * on to the scripts.
 */
namespace Kavora.Client;

/// <summary>The lobby's row of features. The first of its buttons leads to the daily missions.</summary>
public partial class BarBottomLobby(Node node) : BaseUI(node)
{
    private static BarBottomLobby? _instance;

    public List<Node> m_ButtonObjectList = [];

    public static BarBottomLobby? Instance => _instance.Exists() ? _instance : null;

    public Node GetButtonObject(int index) => m_ButtonObjectList[index];

    public void Btn_FreeCoin(int id) => HotfixManager.Get<Action<int>>("LobbyScene", "LobbyScene.Instance.OnClickFreeCoin")(id);

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
        Enabled = false;
    }

    protected override void OnDestroyed()
    {
        // A bar clears the field only if it is still the current one, so an old bar destroyed
        // after its successor was created leaves that one in place.
        _instance = _instance.Is(this) ? null : _instance;
        base.OnDestroyed();
    }
}
