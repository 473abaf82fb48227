namespace Kavora.Client;

/// <summary>
/// Closes the top bar's open panel with the next release of the pointer, unless it comes from the panel's sound button, which stays
/// in use.
/// </summary>
public class TopBarSystemPanelCloseCheck(Node node) : Component(node)
{
    public Action? m_actClose;

    private bool m_bCanCallBack;
    private bool m_bEnterSound;

    public void SoundDown()
    {
        m_bCanCallBack = false;
        m_bEnterSound = true;
    }

    public void SoundEnter()
    {
        if (m_bEnterSound)
        {
            m_bCanCallBack = false;
        }
    }

    public void SoundExit() => m_bCanCallBack = true;

    protected override void OnFirstFrame()
    {
        m_bCanCallBack = true;
        Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!World.Input.ReleasedNow)
        {
            return;
        }

        m_bEnterSound = false;
        if (m_bCanCallBack)
        {
            m_actClose?.Invoke();
        }
        else
        {
            m_bCanCallBack = true;
        }
    }
}
