namespace Kavora.Client;

/// <summary>
/// A lobby icon that opens a feature's screen. Its cover empties while the feature's content comes, and it is locked below a level and
/// while the feature's event is closed.
/// </summary>
public class BaseMenuButton(Node node) : Component(node), IListener
{
    [Scene] public Button menuBtn = null!;
    [Scene] public Image menuImage = null!;
    public Label? menuText;
    public UICountDownController? countDownCtrl;

    /// <summary>The cover; how much of it is left says how much is still to come.</summary>
    [Scene] public Image m_PurpleBlock = null!;
    public float m_PurpleBlockAnimationTime = 1;

    /// <summary>A badge for what waits there.</summary>
    public Node? m_RedBallObj;
    public Label? m_RedText;
    public Node? m_LockSpine;

    [Scene] public LevelLockHint m_LockHint = null!;

    // A subclass sets these before its first frame calls the one here.
    protected UIControl mUiType;
    protected string mAddressableKey = "";
    protected long levelLimit;

    private Picture? _spriteNormal;
    private Picture? _spriteDisable;

    protected bool mIsDownloadCompleted { get; private set; }

    protected bool mLock { get; private set; } = true;

    public void Refresh()
    {
        mLock = !IsEventOpen() || PlayerData.Instance.LvNum < levelLimit;
        menuImage.Picture = (mLock ? _spriteDisable : _spriteNormal) ?? menuImage.Picture;
        m_PurpleBlock.Enabled = !mIsDownloadCompleted;
        if (m_LockSpine.Exists())
        {
            m_LockSpine.Active = mLock;
        }

        if (m_RedBallObj.Exists())
        {
            m_RedBallObj.Active = mIsDownloadCompleted && !mLock;
            if (m_RedBallObj.Active)
            {
                RedBallCheck();
            }
        }
    }

    /// <summary>Fills the badge, or hides it.</summary>
    public virtual void RedBallCheck()
    {
    }

    public virtual void OnBtnClick()
    {
        if (SoundSystemCommon.Current is { } sounds)
        {
            sounds.PlayCommonButtonPress();
        }

        if (mLock)
        {
            if (IsEventOpen())
            {
                m_LockHint.ShowLevelLimitHint(levelLimit);
            }
            else
            {
                m_LockHint.ShowComingSoonHint();
            }
        }
        else if (mIsDownloadCompleted && UIControlSystem.Current is { } screens && !screens.IsCallUI(mUiType))
        {
            screens.CallUI(mUiType);
        }
    }

    public void OnProgress(string key, float progress)
    {
        World.Tweens.Kill(m_PurpleBlock);
        World.Tweens.To(() => m_PurpleBlock.Fill, fill => m_PurpleBlock.Fill = fill, 1 - progress, m_PurpleBlockAnimationTime, m_PurpleBlock);
    }

    public void OnAssetLoaded(string key, object? asset)
    {
    }

    public void OnDownloadCompleted(string key)
    {
        mIsDownloadCompleted = true;
        World.Tweens.Kill(m_PurpleBlock);
        m_PurpleBlock.Fill = 0;
        Refresh();
    }

    protected virtual bool IsEventOpen() => true;

    protected override void OnCreated()
    {
        _spriteNormal = menuImage.Picture;
        _spriteDisable = m_PurpleBlock.Picture;
    }

    protected override void OnFirstFrame()
    {
        menuBtn.AddClick(() => OnBtnClick());
        Refresh();
        if (mAddressableKey.Length > 0)
        {
            ObserveProgress();
        }
    }

    protected override void OnDestroyed()
    {
        if (AddressableSystem.Instance is { Destroyed: false } assets)
        {
            assets.RemoveListener(mAddressableKey, this);
        }
    }

    /// <summary>Follows a download of the feature's content, or finds that nothing needs to come. It starts none itself.</summary>
    private void ObserveProgress()
    {
        var assets = AddressableSystem.Instance!;
        if (assets.Cache(mAddressableKey) is not null)
        {
            OnDownloadCompleted(mAddressableKey);
        }
        else if (assets.GetDownloadTask(mAddressableKey, out _))
        {
            assets.AddListener(mAddressableKey, this);
        }
        else
        {
            CoroutineRunner.Run(AddressableSystem.GetDownloadSizeUntilSuccessByKey(mAddressableKey, OnComputeSize));
        }
    }

    private void OnComputeSize(AssetOperation<long> handle)
    {
        if (Destroyed)
        {
            return;
        }

        if (handle.Result <= 0)
        {
            OnDownloadCompleted(mAddressableKey);
        }
        else
        {
            AddressableSystem.Instance!.AddListener(mAddressableKey, this);
        }
    }
}
