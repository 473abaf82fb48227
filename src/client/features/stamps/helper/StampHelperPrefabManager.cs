/*
 * Fills the stamp helper panel as soon as its screen is made, then ties the return key to its
 * close handler.
 */
namespace Kavora.Client;

public sealed class StampHelperPrefabManager(UIControlSystem system) : KeyedUIManager(system, "Stamp", "StampHelper_Panel", "StampHelper_Panel_Straight")
{
    public StampHelperManager? m_StampHelperManager { get; private set; }

    protected override bool MayBeCalledOff => true;

    protected override void OnInstantiate(Node screen)
    {
        m_StampHelperManager = screen.Get<StampHelperManager>();
        if (m_StampHelperManager is { Destroyed: false } panel)
        {
            panel.DataInit();
            // The panel itself removes this again, in OnCloseUi and in Release.
            AndroidReturnKeyManager.Instance?.AddEvent(panel.OnCloseClick);
        }
    }
}
