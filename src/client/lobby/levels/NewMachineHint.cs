using System.Globalization;

namespace Kavora.Client;

/// <summary>Tells of a machine that the player's new level has opened, and leads there.</summary>
public partial class NewMachineHint(Node node) : BaseBehaviour(node)
{
    private const string ZoomIn = "Fx_NewMachineHint_Zoom-in";
    private const string ZoomOut = "Fx_NewMachineHint_Zoom-out";
    private const float OfferSeconds = 10;

    private static NewMachineHint? instance;

    public int iGameID;

    [Scene] public Image imgGameLogo = null!;
    [Scene] public AnimatorCtrl ancGroup = null!;
    [Scene] public Node goParticle = null!;
    [Scene] public Button btnPlayNow = null!;
    [Scene] public Image imgBtn = null!;
    [Scene] public EasingTimer etWait = null!;
    public string sImgNamePrefix = "Game_Logo_G";

    public static NewMachineHint? Instance => instance.Exists() ? instance : null;

    /// <summary>Once the show of a level-up is over.</summary>
    public static void ShowIfDue()
    {
        if (GameManager.Instance is { bNewGameMachineHintShow: true } manager)
        {
            manager.bNewGameMachineHintShow = false;
            Instance?.ShowNewMachineHint();
        }
    }

    public void ShowNewMachineHint() =>
        LoadAsset<Picture>(sImgNamePrefix + iGameID.ToString("000", CultureInfo.InvariantCulture)).ScheduleTask();

    /// <summary>The lobby opens the machine as soon as it is there.</summary>
    public void Btn_PlayNow()
    {
        var manager = GameManager.Instance!;
        manager.soundSystemCommon.PlayCommonButtonPress();
        manager.ShowNewGame4BetID = iGameID;
        manager.GetMainGameSystem().MainGameOver();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        instance = this;
        btnPlayNow.AddClick(Btn_PlayNow);
        Offer(false);
        goParticle.Active = false;
        ancGroup.GetCurrentAnimator().Enabled = false;
    }

    protected override void OnDestroyed()
    {
        instance = instance.Is(this) ? null : instance;
        base.OnDestroyed();
    }

    protected override void OnAssetLoaded(string key, object? asset)
    {
        if (asset is Picture logo)
        {
            imgGameLogo.Picture = logo;
            imgGameLogo.SetNativeSize();
        }

        Offer(false);
        var animator = ancGroup.GetCurrentAnimator();
        animator.Enabled = true;
        ancGroup.Play(ZoomIn, 0, 0);
        goParticle.Active = true;
        etWait.SetInformationWithCallback(1, true, false, () =>
        {
            Offer(true);
            etWait.SetInformationWithCallback(OfferSeconds, true, false, Leave);
        });
    }

    private void Leave()
    {
        Offer(false);
        goParticle.Active = false;
        ancGroup.Play(ZoomOut, 0, 0);
    }

    private void Offer(bool open)
    {
        btnPlayNow.Interactable = open;
        imgBtn.Node.Visible = open;
    }
}
