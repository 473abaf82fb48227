namespace Kavora.Client;

/// <summary>
/// Closes the top bar's open panel with the next release of the pointer, unless it comes from the panel's sound button, which stays
/// in use.
/// </summary>
public class TopBarSystemPanelCloseCheck(Node node) : Component(node)
{
    public Action? m_actClose;

    private bool _canCallBack;
    private bool _isEntrySounded;

    public void SoundDown()
    {
        _canCallBack = false;
        _isEntrySounded = true;
    }

    public void SoundEnter()
    {
        if (_isEntrySounded)
        {
            _canCallBack = false;
        }
    }

    public void SoundExit() => _canCallBack = true;

    protected override void OnFirstFrame()
    {
        _canCallBack = true;
        Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!World.Input.ReleasedNow)
        {
            return;
        }

        _isEntrySounded = false;
        if (_canCallBack)
        {
            m_actClose?.Invoke();
        }
        else
        {
            _canCallBack = true;
        }
    }
}
