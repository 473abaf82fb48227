/*
 * Handles the presses on the settings screen and draws the state they lead to. The switches go
 * through one method that changes the setting and then calls OnSetButton, which reads all settings
 * afresh; a change of language calls it too, through a listener held from OnCreated to
 * OnDestroyed. The language window is shown and hidden by ShowLanguages alone, which also keeps
 * the back key in step with it.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Sound, news, language, help and the account. A switch keeps nothing itself: it changes the setting and draws itself from it.</summary>
public partial class SettingPanel : LobbyPanel
{
    private const string OnSpriteName = "Setting_Sound_On";
    private const string OffSpriteName = "Setting_Sound_Of";
    private const float ContactLock = 1;

    private const float GrowSeconds = .3f;
    private const float DoublePressSeconds = .5f;

    [Scene] public Image imgSoundOnOff = null!;
    [Scene] public Image imgNotificationsOnOff = null!;
    [Scene] public Image imgStampsNotificationsOnOff = null!;
    [Scene] public LocalizedSpriteCurator onOffSpriteCurator = null!;
    [Scene] public Label txtPlayerID = null!;
    [Scene] public Node LanguageWindow = null!;
    [Scene] public Node LanguageWindow_Dark = null!;
    [Scene] public Image imgEN_Btn = null!;
    [Scene] public Image imgTW_Btn = null!;

    /// <summary>The grounds of the language buttons: of the chosen one, then of the other.</summary>
    public Picture[] listChooseButtonBackground = [];

    /// <summary>Covers the panel while help loads.</summary>
    [Scene] public Node webViewDark = null!;

    /// <summary>Only seen where Apple accounts can be used.</summary>
    public Node? goApple;

    /// <summary>
    /// False for ContactLock seconds after a press on the contact button, so that quick presses ask
    /// for help once.
    /// </summary>
    private bool _canClickContractUs = true;
    /// <summary>
    /// World time at which the language window was last opened; LeaveLanguages measures from it.
    /// </summary>
    private double _languagesSince;

    private static string PRIVACY_WEB_URL => App.Profile.Deployment.LegalPageUrl;

    public void Btn_Sound() => Switch(SoundSystemBase.ChangeGlobalMute);

    public void Btn_JpNotifications() => Switch(() => GameManager.Instance?.ChangeJackpotNotifications());

    public void Btn_StampsNotifications() => Switch(() => GameManager.Instance?.ChangeStampsNotifications());

    public void Btn_ContactUs()
    {
        if (CanClick && _canClickContractUs)
        {
            _canClickContractUs = false;
            Delay(ContactLock, () => _canClickContractUs = true);
            Node.Get<TawkTo>()!.ShowTawkTo(webViewDark);
        }
    }

    public void Btn_LanguageOpen()
    {
        ShowLanguages(true);
        // The chosen language is marked at opening, since OnSetButton does not draw these two
        // buttons.
        SetLanguageImg();
    }

    public void Btn_CloseLanguageWindow() => ShowLanguages(false);

    public void Btn_LanguageEN() => Choose(Language.EN);

    public void Btn_LanguageTW() => Choose(Language.TW);

    public void Btn_AccountDeleteOpen()
    {
        PressSound();
        mUiSystem?.CallUI(UIControl.ACCOUNT_DELELTE_PANEL_MAIN);
    }

    public void Btn_PrivacyOpen() => WebPage.Open(PRIVACY_WEB_URL);

    /// <summary>After a change of language the pictures and the player's number follow.</summary>
    public void OnSetButton()
    {
        // Without a game manager both kinds of news are drawn as on.
        var manager = GameManager.Instance;
        Draw(imgSoundOnOff, !SoundSystemBase.bGlobalMute);
        Draw(imgNotificationsOnOff, manager?.IsJackpotNotificationsOn ?? true);
        Draw(imgStampsNotificationsOnOff, manager?.StampsNotifications ?? true);
        string name = LanguageManager.CurrentLanguage == Language.EN ? "Player ID: " : "用戶ID: ";
        txtPlayerID.Text = name + PlayerData.Instance.SerialNumber.ToString(CultureInfo.InvariantCulture);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnSetButton();
        // The window is built visible, so it has to be hidden before the player sees the panel.
        ShowLanguages(false);
        if (goApple.Exists())
        {
            // Hidden as well when there is no game manager to ask.
            goApple.Active = GameManager.Instance is { isNewIOSVer: true };
        }

        LanguageManager.AddListenerOnLanguageChanged(OnSetButton);
    }

    protected override void OnDestroyed()
    {
        ActionRecordCenter.SendRecord(11, 1, "99");
        LanguageManager.RemoveListenerOnLanguageChanged(OnSetButton);
        // The panel can go while the language window is open; the back key would then still call
        // into it.
        AndroidReturnKeyManager.Instance?.RemoveEvent(Btn_CloseLanguageWindow);
        base.OnDestroyed();
    }

    private void Switch(Action change)
    {
        if (CanClick)
        {
            PressSound();
            // The change must come before OnSetButton, which reads the setting back.
            change();
            OnSetButton();
        }
    }

    /// <summary>
    /// If the curator knows no picture for the name, the present one stays.
    /// </summary>
    private void Draw(Image image, bool isOn) => image.Picture = onOffSpriteCurator.GetLocalizedSprite(isOn ? OnSpriteName : OffSpriteName) ?? image.Picture;

    private void Choose(Language language)
    {
        // Choosing the language already in use changes nothing, and no listener is troubled. The
        // window stays open in both cases.
        if (LanguageManager.CurrentLanguage != language)
        {
            LanguageManager.ChangeLanguage(language, true);
        }

        SetLanguageImg();
    }

    /// <summary>A press beside the window closes it, but not the second half of a double press on the button that has opened it.</summary>
    private void LeaveLanguages()
    {
        // Opened at 10.0, a press at 10.3 is taken for the second half of a double press and
        // ignored; one at 10.6 closes the window.
        if (World.Time - _languagesSince > DoublePressSeconds)
        {
            Btn_CloseLanguageWindow();
        }
    }

    private void SetLanguageImg()
    {
        bool isEnglish = LanguageManager.CurrentLanguage == Language.EN;
        // Place 0 holds the ground of the chosen language, place 1 that of the other, so the two
        // buttons always take opposite ones.
        imgEN_Btn.Picture = listChooseButtonBackground[isEnglish ? 0 : 1];
        imgTW_Btn.Picture = listChooseButtonBackground[isEnglish ? 1 : 0];
    }

    private void ShowLanguages(bool shown)
    {
        LanguageWindow.Active = LanguageWindow_Dark.Active = shown;
        // Removed first even when showing, so that opening twice does not leave two entries for
        // the back key.
        AndroidReturnKeyManager.Instance?.RemoveEvent(Btn_CloseLanguageWindow);
        if (shown)
        {
            AndroidReturnKeyManager.Instance?.AddEvent(Btn_CloseLanguageWindow);
            _languagesSince = World.Time;
            // Starts at six tenths of its size and grows to full size in 0.3 seconds, going a
            // little beyond it on the way, as OutBack does.
            LanguageWindow.Stretch = new Vector2(.6f);
            World.Tweens.To(() => LanguageWindow.Stretch, size => LanguageWindow.Stretch = size, Vector2.One, GrowSeconds, this).Eased(Ease.OutBack);
        }
    }
}
