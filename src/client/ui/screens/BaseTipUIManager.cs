namespace Kavora.Client;

/// <summary>Base of managers of message dialogs.</summary>
public abstract class BaseTipUIManager(UIControlSystem system) : BaseUIManager(system)
{
    protected string commonTipPrefabPath = "";

    public abstract void Init();
}
