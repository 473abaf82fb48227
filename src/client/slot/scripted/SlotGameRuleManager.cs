/*
 * Shows rule pages on a panel that slides up from below the screen and turns sideways. References
 * are added first; Init then starts their download and OnGameRulePageLoaded makes the pages. A
 * Show that comes too early starts a coroutine, which waits behind a mask and calls Show again
 * once the pages are there. The three tweens act as a shared lock: Show, Hide and Turn do nothing
 * while one is active. Buttons are off during a movement and come back when the panel has opened
 * or a page has turned.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Rule pages that are loaded when they are first asked for.</summary>
public class SlotGameRuleManager : GameRuleManagerBase
{
    /// <summary>
    /// Parking place for pages not on view, far to the right of the panel.
    /// </summary>
    private static readonly Vector2 FarawayPosition = new(10000, 0);

    [Scene] public Node entireRectTransform = null!;

    public Button[] allButtonList = [];

    [Scene] public AssetDownloader assetDownloader = null!;

    public GamePauseSystem.ActType pauseLevel = GamePauseSystem.ActType.HighLevel;
    public float horizontalMoveTime = .3f;
    public float verticalMoveTime = .3f;
    public float darkBackgroundAlpha = .5f;

    private readonly List<AssetReference> _gameRulePageAssetReferenceList = [];
    /// <summary>
    /// Taken when the panel opens, released when it starts to close or is destroyed.
    /// </summary>
    private readonly PauseHold _hold = new();
    private Node[] _gameRulePageList = [];
    private bool _isDownloading;
    private bool _isGameRulePageLoaded;
    private bool _isWaitingToShowGameRule;
    private bool _isOpen;
    private int _currentPage;
    private Tween? _moveVerticalTween;
    private Tween? _currentPageTween;
    private Tween? _nextPageTween;
    private StepTask? _waitLoadGameRuleCoroutine;

    /// <summary>
    /// The six group fields of the base all point at this node; the sliding here goes through
    /// entireRectTransform instead.
    /// </summary>
    public SlotGameRuleManager(Node node)
        : base(node) =>
        rtGameRuleGroup = rtTempParent = rtMoveGroup = rtLeft = rtMid = rtRight = node;

    /// <summary>The backdrop behind the panel.</summary>
    public Image darkBackground
    {
        get => imgDarkBG;
        set => imgDarkBG = value;
    }

    /// <summary>
    /// The backdrop's fade is not counted, as it goes through World.Tweens without being kept in a
    /// field.
    /// </summary>
    public bool IsPlayingTranslatingAnimation =>
        _moveVerticalTween is { IsActive: true } || _currentPageTween is { IsActive: true } || _nextPageTween is { IsActive: true };

    public void AddGameRulePageReference(AssetReference reference) => _gameRulePageAssetReferenceList.Add(reference);

    /// <summary>
    /// Reached from outside or from the first Show. References have to be added before, since the
    /// loop below hands over just those listed now.
    /// </summary>
    public override void Init()
    {
        Node.Active = false;
        entireRectTransform.LocalPosition = new Vector2(0, -GameTool.fScreenCurrentHeight);
        foreach (var reference in _gameRulePageAssetReferenceList)
        {
            assetDownloader.AddPrefabReference(reference);
        }

        // Subscribed before the download starts, so that an early completion is not missed.
        assetDownloader.OnDownloadCompleted += OnGameRulePageLoaded;
        assetDownloader.StartDownload();
        _isDownloading = true;
    }

    public void OnGameRulePageLoaded()
    {
        assetDownloader.OnDownloadCompleted -= OnGameRulePageLoaded;
        // References without a prefab give null and are dropped by OfType, so the page list can be
        // shorter than the reference list.
        _gameRulePageList = [.. _gameRulePageAssetReferenceList.Select(MakePage).OfType<Node>()];
        _isDownloading = false;
        _isGameRulePageLoaded = true;
    }

    public override void Show()
    {
        if (IsPlayingTranslatingAnimation || _isOpen)
        {
            return;
        }

        DisableAllButton();
        if (_isGameRulePageLoaded)
        {
            Open();
        }
        else if (!_isWaitingToShowGameRule)
        {
            // A download already under way is reused; a second Init would subscribe the handler
            // twice.
            if (!_isDownloading)
            {
                Init();
            }

            // Keeps further calls from starting a second coroutine and mask while the first one
            // waits.
            _isWaitingToShowGameRule = true;
            _waitLoadGameRuleCoroutine = CoroutineRunner.Run(WaitLoadGameRulePage());
        }
    }

    public override void Hide()
    {
        if (IsPlayingTranslatingAnimation)
        {
            return;
        }

        DisableAllButton();
        // The pause ends as the panel starts to slide away, not when it is gone.
        _hold.Release();
        _moveVerticalTween = Move(entireRectTransform, new Vector2(0, -GameTool.fScreenCurrentHeight), verticalMoveTime).OnComplete(OnClosed);
        FadeBackdrop(0);
        // Cleared at once, yet Show stays blocked until the slide is over, because the tween is
        // still active.
        _isOpen = false;
    }

    /// <summary>
    /// Runs at the end of the slide, since deactivating the node earlier would hide the movement.
    /// </summary>
    public void OnClosed() => Node.Active = false;

    public override void Btn_Left() => Turn(-1);

    public override void Btn_Right() => Turn(1);

    public void EnableAllButton() => SetButtons(true);

    public void DisableAllButton() => SetButtons(false);

    protected override void OnDestroyed()
    {
        // The coroutine and the tweens run outside this component, so they have to be ended by
        // hand or they would go on working with destroyed objects.
        CoroutineRunner.Stop(_waitLoadGameRuleCoroutine);
        if (assetDownloader.Exists())
        {
            assetDownloader.OnDownloadCompleted -= OnGameRulePageLoaded;
        }

        _hold.Release();
        _isOpen = false;
        _moveVerticalTween?.Kill();
        _currentPageTween?.Kill();
        _nextPageTween?.Kill();
        World.Tweens.Kill(darkBackground);
    }

    private Node? MakePage(AssetReference reference)
    {
        if (assetDownloader.GetPrefab(reference) is not { } template)
        {
            return null;
        }

        // Right after the backdrop, so that frame and buttons stay above the pages.
        var page = template.Copy(entireRectTransform).Node;
        // Each new page pushes the earlier ones up by one, so turning relies on the order of the
        // list, not on that of the siblings.
        page.SiblingIndex = 1;
        return page;
    }

    private void Open()
    {
        // Leaves before the pause is taken and the node is activated, so an empty list holds up
        // nothing.
        if (_gameRulePageList.Length == 0)
        {
            World.Log.Error("[SlotGameRuleController] gameRulePageList is empty!", this);
            return;
        }

        _hold.Take("SlotGameRuleManager, Show()", pauseLevel);
        _currentPage = 0;
        for (int i = 0; i < _gameRulePageList.Length; i++)
        {
            _gameRulePageList[i].LocalPosition = i == 0 ? Vector2.Zero : FarawayPosition;
        }

        // Set again here because the screen height may have changed since Init.
        entireRectTransform.LocalPosition = new Vector2(0, -GameTool.fScreenCurrentHeight);
        Node.Active = true;
        _moveVerticalTween = Move(entireRectTransform, Vector2.Zero, verticalMoveTime).OnComplete(EnableAllButton);
        FadeBackdrop(darkBackgroundAlpha);
        _isOpen = true;
    }

    private void Turn(int step)
    {
        // With fewer than two pages there is nothing to turn to, and the division by the length
        // below is never reached with 0.
        if (IsPlayingTranslatingAnimation || _gameRulePageList.Length < 2)
        {
            return;
        }

        DisableAllButton();
        float width = GameTool.fScreenCurrentWidth;
        var current = _gameRulePageList[_currentPage];
        // Adding the length keeps the remainder from going negative: with 3 pages, a step of -1
        // from page 0 gives (0 - 1 + 3) % 3 = 2, and a step of 1 from page 2 gives 0.
        _currentPage = (_currentPage + step + _gameRulePageList.Length) % _gameRulePageList.Length;
        var next = _gameRulePageList[_currentPage];
        // The next page starts on the side of the step: for 1 it waits one width to the right
        // while the current page leaves to the left; for -1 it is the reverse.
        next.LocalPosition = next.LocalPosition with { X = step * width };
        _currentPageTween = Move(current, current.LocalPosition with { X = -step * width }, horizontalMoveTime);
        _nextPageTween = Move(next, next.LocalPosition with { X = 0 }, horizontalMoveTime).OnComplete(EnableAllButton);
    }

    private Tween Move(Node node, Vector2 end, float seconds) => World.Tweens.MoveLocal(node, end, seconds);

    private void FadeBackdrop(float alpha)
    {
        // An earlier fade is ended first, or two tweens would pull the colour different ways. The
        // new one takes as long as the vertical slide, so both end together.
        World.Tweens.Kill(darkBackground);
        World.Tweens.Tint(darkBackground, darkBackground.Color with { A = alpha }, verticalMoveTime);
    }

    private void SetButtons(bool isOn)
    {
        foreach (var button in allButtonList)
        {
            button.Interactable = isOn;
        }
    }

    private IEnumerator<Wait> WaitLoadGameRulePage()
    {
        var mask = GameTool.NewMask("SlotGameRuleManager的WaitLoadGameRulePage()", false);
        try
        {
            yield return Wait.Until(() => _isGameRulePageLoaded);
            ActionRecordCenter.SendRecord(12, 20, "SlotGameRuleManager.WaitLoadGameRulePage");
        }
        finally
        {
            // Also when the game closes meanwhile: masks outlive it.
            GameTool.DestroyMask(mask);
        }

        // The loaded flag is set by now, so this call goes on to Open instead of waiting again.
        Show();
        _isWaitingToShowGameRule = false;
    }
}
