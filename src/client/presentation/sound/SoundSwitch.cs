/*
 * Keeps the picture of a mute toggle in step with SoundSystemBase.bGlobalMute. RefreshSwitchState
 * runs on the first frame, on actGlobalMuteCB and on a change of language, and goes through SetOn
 * or SetOff to Show, which places the ball and picks the sprite. Calling SetOn or SetOff changes
 * the picture alone, not the mute flag.
 */
namespace Kavora.Client;

/// <summary>Shows whether everything is mute.</summary>
public class SoundSwitch(Node node) : Component(node)
{
    private const string DebugTag = "[SoundSwitch]";
    private const string SwitchOnSpriteName = "CommonGame_TopBar_Set_On";
    private const string SwitchOffSpriteName = "CommonGame_TopBar_Set_Off";

    [Scene] public Node ballRectTransform = null!;
    [Scene] public Image imageSwitch = null!;
    [Scene] public LocalizedSpriteCurator localizedSpriteCurator = null!;
    public float ballOnAnchorPositionX = 93;
    public float ballOffAnchorPositionX = 48;

    public void RefreshSwitchState()
    {
        if (SoundSystemBase.bGlobalMute)
        {
            SetOff();
        }
        else
        {
            SetOn();
        }
    }

    public void SetOn() => Show(true, ballOnAnchorPositionX);

    public void SetOff() => Show(false, ballOffAnchorPositionX);

    /// <summary>
    /// Builds the name from state and language: switched on, TW gives CommonGame_TopBar_Set_On_TW
    /// and EN the bare CommonGame_TopBar_Set_On. Another language is logged and gives null, which
    /// Show takes as "no new picture".
    /// </summary>
    public string? GetLocalizedSwitchSpriteName(bool isOn)
    {
        string name = isOn ? SwitchOnSpriteName : SwitchOffSpriteName;
        switch (LanguageManager.CurrentLanguage)
        {
            case Language.TW:
                return name + "_TW";
            case Language.EN:
                return name;
            default:
                World.Log.Error(
                    $"{DebugTag} {(isOn ? "On" : "Off")} sprite for current language not found!, current language {LanguageManager.CurrentLanguage}",
                    this);
                return null;
        }
    }

    protected override void OnCreated()
    {
        // Both sources are static and outlive this component, so OnDestroyed has to take the same
        // handler off again.
        SoundSystemBase.actGlobalMuteCB += RefreshSwitchState;
        LanguageManager.AddListenerOnLanguageChanged(RefreshSwitchState);
    }

    protected override void OnFirstFrame() => RefreshSwitchState();

    protected override void OnDestroyed()
    {
        SoundSystemBase.actGlobalMuteCB -= RefreshSwitchState;
        LanguageManager.RemoveListenerOnLanguageChanged(RefreshSwitchState);
    }

    private void Show(bool isOn, float ballX)
    {
        ballRectTransform.X = ballX;
        // The ball has already moved here; without a name or a sprite the image keeps its former
        // picture.
        if (GetLocalizedSwitchSpriteName(isOn) is { } name && localizedSpriteCurator.GetSprite(name) is { } picture)
        {
            imageSwitch.Picture = picture;
        }
    }
}
