/*
 * Writes the name of the requested state to the log, passing this component along with it.
 */
namespace Kavora.Client;

/// <summary>The buttons of the sign-in screen.</summary>
public partial class LoginUIManager(Node node) : Component(node)
{
    public enum SHOW
    {
        PROGRESS_BAR = 0,
        FB_CONNECTING = 1,
    }

    public void ShowUI(SHOW show) => World.Log.Info($"the sign-in screen shows {show}", this);
}
