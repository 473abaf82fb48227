/*
 * Keeps the badge in step with GameData. OnCreated shows the first state, and from the first frame
 * on NetworkManager calls DataInit through m_MultiplierCallBack; Show then sets picture and
 * progress and raises the banner when the multiplier has grown past _nowLevel. Banner and bubble
 * share m_EasingTimer and its one callback, so each closes the other before it starts the timer.
 */
namespace Kavora.Client;

/// <summary>The player's multiplier: its badge, the way to the next level, a banner when it rises, and a bubble that explains it.</summary>
public sealed partial class MultiplierUIManager
{
    private const float MessageSeconds = 3;

    public Image m_Progress;
    public Node m_MessageObj;
    public Node m_LevelUpObj;
    public EasingTimer m_EasingTimer;
    public Image[] m_MultiplierImage;
    public Image[] m_MultiplierLVUpImage;
    public Particles m_Shiny;

    private bool _isMessageObject;
    private int _nowLevel;
    private bool _isFirstOK;

    public void DataInit()
    {
        if (GameData.Instance.mulitplier is not { } multiplier)
        {
            const string Missing = "Multiplier is null";
            World.Log.Error(Missing);
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.MultiplierUIManagerError, ClientErrorSubModEnum.NullReferenceError, null, -1, 0, "MultiplierUIManager.DataInit " + Missing);
            return;
        }

        ReplyGuard.Take(ClientErrorModuleEnum.MultiplierUIManagerError, "", () => Show(multiplier));
    }

    public void MultiplierLevelUp()
    {
        // Stored so that the next Show with the same multiplier does not raise the banner again.
        _nowLevel = GameData.Instance.mulitplier?.Mul ?? 0;
        ShowOnly(m_MultiplierLVUpImage, MultiplierLevelCheck(_nowLevel));
        LevelUpCheck();
    }

    public void LevelUpCheck()
    {
        // Has to come before After, because closing the bubble clears the timer's callback, which
        // would otherwise be the banner's own.
        MessageClose();
        m_EasingTimer.After(MessageSeconds, LevelUpClose);
        m_LevelUpObj.Active = true;
    }

    public void LevelUpClose()
    {
        m_EasingTimer.actFinishCB = null;
        m_LevelUpObj.Active = false;
    }

    public void OnMessageOpenClick()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);
        // A second click while the bubble is open gives false and closes it; LevelUpClose has by
        // then dropped the callback that would have closed it later.
        bool opens = !_isMessageObject;
        LevelUpClose();
        _isMessageObject = opens;
        m_MessageObj.Active = opens;
        if (opens)
        {
            m_EasingTimer.After(MessageSeconds, MessageClose);
        }
    }

    public void MessageClose()
    {
        _isMessageObject = false;
        m_EasingTimer.actFinishCB = null;
        m_MessageObj.Active = false;
    }

    protected override void OnCreated()
    {
        // Set before DataInit, so that a multiplier the player already had does not count as a
        // rise in the first Show.
        _nowLevel = GameData.Instance.mulitplier?.Mul ?? 0;
        DataInit();
    }

    protected override void OnFirstFrame()
    {
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            link.m_MultiplierCallBack = DataInit;
        }

        MessageClose();
        LevelUpClose();
    }

    /// <summary>A badge that came later keeps its place.</summary>
    protected override void OnDestroyed()
    {
        // Delegates are equal only for the same method on the same object, so this is true only
        // while the callback is still this badge's.
        if (NetworkManager.Ins is { Destroyed: false } link && link.m_MultiplierCallBack == DataInit)
        {
            link.m_MultiplierCallBack = null;
        }
    }

    /// <summary>
    /// Gives the index in m_MultiplierImage; a factor without a picture falls back to X1.
    /// </summary>
    private static int MultiplierCheck(int num) => num switch
    {
        2 => 1,
        3 => 2,
        4 => 3,
        5 => 4,
        10 => 5,
        _ => 0,
    };

    private static int MultiplierLevelCheck(int num) => num switch
    {
        3 => 1,
        4 => 2,
        5 => 3,
        10 => 4,
        _ => 0,
    };

    private static void ShowOnly(Image[] pictures, int shown)
    {
        for (int i = 0; i < pictures.Length; i++)
        {
            pictures[i].Node.Active = i == shown;
        }
    }

    private void Show(Ts.Multiplier multiplier)
    {
        ShowOnly(m_MultiplierImage, MultiplierCheck(multiplier.Mul));
        // The first showing only sets the state; later ones shine, unless the particles are still
        // running.
        if (_isFirstOK && !m_Shiny.IsEmitting)
        {
            m_Shiny.Play();
        }

        // Without a need the bar is full, which also avoids a division by zero. Exp 150 of 200
        // gives .75, and more than the need stays at 1.
        m_Progress.Fill = multiplier.LvUpNeed < 1 ? 1 : Math.Min(1, multiplier.Exp / (float)multiplier.LvUpNeed);
        _isFirstOK = true;
        if (_nowLevel < multiplier.Mul)
        {
            MultiplierLevelUp();
        }
    }
}
