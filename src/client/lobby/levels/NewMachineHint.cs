/*
 * Tells the player of newly opened machines, one at a time, with a button that leads to the
 * machine. Add queues the ids and ShowIfDue starts the telling; the logo is loaded first, and
 * OnAssetLoaded then runs Show, which plays the hint, takes the id off the queue and starts over
 * for the next one. Btn_PlayNow leaves the id with the game manager, where LobbyEventManager picks
 * it up on entering the lobby.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Tells of a machine that the player's new level has opened, and leads there. Several are told one after another.</summary>
public partial class NewMachineHint(Node node) : BaseBehaviour(node)
{
    public const float LeaveSeconds = .5f;

    private const string ZoomIn = "Fx_NewMachineHint_Zoom-in";
    private const string ZoomOut = "Fx_NewMachineHint_Zoom-out";
    private const float OfferSeconds = 10;

    private static NewMachineHint? _instance;

    public int iGameID;

    [Scene] public Image imgGameLogo = null!;
    [Scene] public Label txtGameName = null!;
    [Scene] public AnimatorCtrl ancGroup = null!;
    [Scene] public Node goParticle = null!;
    [Scene] public Button btnPlayNow = null!;
    [Scene] public Image imgBtn = null!;
    [Scene] public EasingTimer etWait = null!;
    public string sImgNamePrefix = "Game_Logo_G";

    /// <summary>Machines that have not been told of to the end, the present one first.</summary>
    private readonly Queue<int> _due = [];
    /// <summary>
    /// True from the start of loading until the hint has zoomed out, so calls in between do not
    /// start a second run.
    /// </summary>
    private bool _isShown;
    /// <summary>
    /// Btn_Later clears this, which ends the running Stay and lets the following ones pass at once.
    /// </summary>
    private bool _isWanted;

    public static NewMachineHint? Instance => _instance.Exists() ? _instance : null;

    /// <summary>
    /// While this holds the hint is hidden. Show waits for it only at the beginning; later it
    /// changes what is seen but does not stop the run.
    /// </summary>
    private static bool GivesWay => BarNotices.HasLevelUp || BarNotices.HasNews || LevelLockHint.IsAnyShown
        || MissionUIMiniIconManager.Instance?.m_FunctionlconLevelLock.IsOpen() == true || !BarNotices.HasRoom;

    /// <summary>
    /// Filled up to three digits: 7 gives 007, while 1234 stays as it is. The logo's key and the
    /// name's text key both use it.
    /// </summary>
    private string Number => iGameID.ToString("000", CultureInfo.InvariantCulture);

    /// <summary>Tells of new machines, once the show of a level-up is over.</summary>
    public static void ShowIfDue()
    {
        if (GameManager.Instance is { bNewGameMachineHintShow: true } manager)
        {
            // Cleared before showing, so when both kinds of level-up panel call this, one raised
            // flag starts one telling.
            manager.bNewGameMachineHintShow = false;
            Instance?.ShowNewMachineHint();
        }
    }

    public void Add(int gameId)
    {
        _due.Enqueue(gameId);
        // Taken from the front, not from the argument: if 7 is being told and 12 is added, this
        // stays 7.
        iGameID = _due.Peek();
    }

    public void ShowNewMachineHint()
    {
        if (!_isShown)
        {
            _isShown = true;
            LoadAsset<Picture>(sImgNamePrefix + Number).ScheduleTask();
        }
    }

    public void Btn_Later() => _isWanted = false;

    /// <summary>The lobby opens the machine as soon as it is there.</summary>
    public void Btn_PlayNow()
    {
        var manager = GameManager.Instance!;
        manager.soundSystemCommon.PlayCommonButtonPress();
        // LobbyEventManager.SendOn reads this on the next entry and takes 1 or more as a machine
        // to open.
        manager.ShowNewGame4BetID = iGameID;
        RunningGame.Leave();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
        btnPlayNow.AddClick(Btn_PlayNow);
        Offer(false);
        goParticle.Active = false;
        ancGroup.GetCurrentAnimator().Enabled = false;
    }

    protected override void OnDestroyed()
    {
        _instance = _instance.Is(this) ? null : _instance;
        base.OnDestroyed();
    }

    protected override void OnAssetLoaded(string key, object? asset)
    {
        // If no picture came, the hint goes on with the name alone; stopping here would leave
        // _isShown set and block the queue.
        if (asset is Picture logo)
        {
            imgGameLogo.Picture = logo;
            imgGameLogo.SetNativeSize();
        }

        txtGameName.Says("Machine_" + Number);
        Run(Show());
    }

    protected override void OnFrame() => Node.Visible = _isShown && !GivesWay;

    private IEnumerator<Wait> Show()
    {
        yield return Wait.While(() => GivesWay);
        // Set after the wait, so a refusal from an earlier hint does not cut this one short.
        _isWanted = true;
        ancGroup.GetCurrentAnimator().Enabled = true;
        ancGroup.Play(ZoomIn, 0, 0);
        goParticle.Active = true;
        yield return Stay(1);
        Offer(true);
        yield return Stay(OfferSeconds);
        Offer(false);
        goParticle.Active = false;
        ancGroup.Play(ZoomOut, 0, 0);
        // Gives the zoom-out its time before the next machine changes the logo and name.
        yield return LeaveSeconds;
        // Must come before ShowNewMachineHint below, which does nothing while this is true.
        _isShown = false;
        _due.TryDequeue(out _);
        if (_due.TryPeek(out int next))
        {
            iGameID = next;
            ShowNewMachineHint();
        }
    }

    private Wait Stay(float seconds)
    {
        etWait.SetInformation(seconds);
        // Ends at whichever comes first, the player's refusal or the end of the time.
        return Wait.While(() => _isWanted && !etWait.bIsFinish);
    }

    private void Offer(bool open)
    {
        btnPlayNow.Interactable = open;
        imgBtn.Node.Visible = open;
    }
}
