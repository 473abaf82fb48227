namespace Kavora.Client;

/// <summary>Popups that wait until nothing else is shown.</summary>
public partial class PopupManager
{
    private static PopupManager? instance;

    public static PopupManager GetInstance() => instance ??= new PopupManager();

    public void LateUpdate()
    {
    }

    public void Release() => instance = null;
}
