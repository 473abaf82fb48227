/*
 * Runs the VIP panel from its opening to its closing. ShowVipGroup and ShowVipLvUpGroup both go
 * through Show, which reads the data with SetVipInfo, picks the table's page, chooses one of two
 * faces and starts the opening animation. Two levels are kept apart: EffectiveLevel, the one in
 * force, decides the table page and the titles, while vipInfo.Lv, the player's own, decides the
 * progress and the level-up pictures. Btn_Close fades everything out before the UI system is asked
 * to close the panel.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The VIP panel: level and progress, the table of benefits, and a second face that greets a new level.</summary>
public partial class VipPanelMgr : BaseUI
{
    internal const uint TopLevel = 7;
    private const float DarkAlpha = .75f;
    private const float DarkSeconds = .3f;

    [Scene] public EasingColorAlpha ecaDarkBg = null!;
    [Scene] public EasingScale esUiGroup = null!;
    [Scene] public Node goVipLvUpGroup = null!;
    [Scene] public Button btnLvUpClose = null!;
    [Scene] public Button btnCheckBenefits = null!;
    public Image[] imgLvUpGroup_VipSym = [];
    public Image[] imgLvUpGroup_VipWord = [];

    [Scene] public Node goVipGroup = null!;
    public Image? imgTopVipSym;
    public Image? imgTopVipWord;
    public Image? imgCurrentVipLevelWord;
    public Image? imgNextVipLevelWord;
    [Scene] public Node rtVipPointBar = null!;
    /// <summary>
    /// The bar is moved, not stretched: it stands at this X for no progress and at that of
    /// v2PointBarMax when full.
    /// </summary>
    public Vector2 v2PointBarStart;
    public Vector2 v2PointBarMax;
    [Scene] public Label txtVipLevelPercent = null!;
    [Scene] public Label txtVipNextLvNeedPoint = null!;
    public Label? txtCurrentYearPointWord;
    public string sCurrentYearPointWord = "";
    [Scene] public Label txtCurrentYearPoint = null!;

    public Image[] m_VipTitleImage = [];
    public Image[] m_LevelNowVipImage = [];
    public Image[] m_LevelNextVipImage = [];

    /// <summary>Says where the bar leads.</summary>
    private Label _aim = null!;

    private Node _levelsInForce = null!;

    /// <summary>The levels that the player has earned. They take the place of those in force while an event lifts him.</summary>
    private Node _ownLevels = null!;
    private Image[] _ownLevelNow = [];
    private Image[] _ownLevelNext = [];

    public Ts.VipInfo? vipInfo;
    public Ss.VipLevelList? vipLevelList;
    /// <summary>
    /// True until the table has been filled; later calls of SetVipInfo renew only what belongs to
    /// the player.
    /// </summary>
    public bool bFirstSet = true;

    /// <summary>
    /// Unsigned, so cast it before subtracting. It can differ from vipInfo.Lv.
    /// </summary>
    private static uint EffectiveLevel => PlayerData.Instance.VipLevelInForce;

    public void ShowVipGroup() => Show(false);

    public void ShowVipLvUpGroup()
    {
        Show(true);
        World.Log.Info("EnumRequestCmd.CommandSendVipInfo....ShowVipLvUpGroup...9");
    }

    public void SetVipInfo()
    {
        vipInfo = PlayerData.Instance.vipInfo;
        vipLevelList = GameData.Instance.pb_vipLevelList;
        // Without player data the panel keeps what it showed before.
        if (vipInfo is not { } vip)
        {
            return;
        }

        uiVipEventRemain = PlayerData.Instance.VipEventLeft;
        if (uiVipEventRemain != 0)
        {
            SetEventRemainShow();
            txtVipUpGradeLevel.Text = GetLevelName(vip.EventLv) ?? "";
        }

        ShowEvent(uiVipEventRemain != 0);
        // Pictures count from 0: level 3 shows picture 2, and level 0 gives -1, which hides them
        // all.
        ShowOnly(imgLvUpGroup_VipSym, (int)vip.Lv - 1);
        ShowOnly(imgLvUpGroup_VipWord, (int)vip.Lv - 1);
        SetProgress(vip);
        txtCurrentYearPoint.Text = Number(vip.Points, "0");
        if (bFirstSet)
        {
            bFirstSet = false;
            FillTable();
        }

        // Must come after vipInfo is set, since it reads the player's own level from there.
        VipTitleCheck();
    }

    public void Btn_CheckBenefits()
    {
        // Only the faces are swapped; Show has already filled the one that appears.
        PressSound();
        goVipLvUpGroup.Active = false;
        goVipGroup.Active = true;
    }

    public void Btn_Close()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
        scrollRect!.Enabled = false;
        // An opening still under way would go on scaling the group and switch scrolling back on at
        // its end.
        esUiGroup.Cancel();
        PanelKit.Leaves(esUiGroup.Node, DarkSeconds);

        // Closed while it opens, the screen is not as dark yet.
        ecaDarkBg.From(ecaDarkBg.Node.Get<Image>()!.Color.A).To(0, DarkSeconds).OnComplete(() => mUiSystem?.CloseUI(UIControl.VIP_PANEL));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Scale zero and a clear background keep the panel unseen until Show animates both.
        esUiGroup.Node.Scale = Vector2.Zero;
        ecaDarkBg.Node.Get<Image>()!.Color = Color.Clear;
        // Zero or less when the content is at least as wide as the view; PosBarMove divides by it.
        fScrollMaxPosX = rtScrollView.Size.X - rtContent.Size.X;
        scrollRect = rtScrollView.Get<ScrollArea>()!;
        scrollRect.Enabled = false;
    }

    /// <summary>Gone without its close button, the panel still gives its place free.</summary>
    protected override void Release()
    {
        // The manager must still hold this very panel, so that one released late does not close a
        // newer one.
        if (mUiSystem is { } screens && screens.IsCallUI(UIControl.VIP_PANEL)
            && screens.GetCurrentUIManager<VipPanelPrefabManager>(UIControl.VIP_PANEL) is { } manager && ReferenceEquals(manager.vipPanelMgr, this))
        {
            screens.CloseUI(UIControl.VIP_PANEL);
        }
    }

    private static void PressSound() => SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);

    private static string Number(decimal value, string format) => value.ToString(format, CultureInfo.InvariantCulture);

    private static void ShowOnly(Image[] pictures, int place)
    {
        // A place outside the array is allowed and hides every picture.
        for (int i = 0; i < pictures.Length; i++)
        {
            pictures[i].Node.Active = i == place;
        }
    }

    private void Show(bool levelUp)
    {
        imgBotInfoCover.Enabled = false;
        PanelKit.ComesBack(esUiGroup.Node);
        ecaDarkBg.Node.Get<Image>()!.Enabled = true;
        ecaDarkBg.From(0).To(DarkAlpha, DarkSeconds);
        SetVipInfo();
        // Turns a page even on opening, so the press sound is played here too.
        CheckPlayerVipLvAndShow();
        goVipLvUpGroup.Active = levelUp;
        goVipGroup.Active = !levelUp;
        // The group passes through OpenPeak before it settles at 1, and only then can the table be
        // scrolled.
        esUiGroup.From(0).To(PanelKit.OpenPeak, .3f).To(1, .1f).OnComplete(() => scrollRect!.Enabled = true);
    }

    private void SetProgress(Ts.VipInfo vip)
    {
        txtVipLevelPercent.Enabled = txtVipNextLvNeedPoint.Enabled = vip.Lv != TopLevel;
        _aim.Says(vip.Lv == TopLevel ? "vip_last" : "vip_next");
        // At the top level, or without a list, the bar and both numbers stay as they were.
        if (vip.Lv == TopLevel || vipLevelList?.List is not { Count: > 0 } levels)
        {
            return;
        }

        var next = levels.FirstOrDefault(level => level.VipLv == vip.Lv + 1);
        // Cast first, as whole numbers would divide to 0: 300 of 1200 points gives .25, shown as
        // 25%. If no next level is listed, or it asks for no points, the bar is full.
        float ratio = next is { VipUpPoint: > 0 } ? (float)vip.Points / next.VipUpPoint : 1;
        rtVipPointBar.Position = new Vector2(v2PointBarStart.X + ratio * (v2PointBarMax.X - v2PointBarStart.X), v2PointBarMax.Y);
        txtVipLevelPercent.Text = (ratio * 100).ToString("0", CultureInfo.InvariantCulture) + "%";
        // The list is not empty here, so its first entry can stand in when the next level is
        // missing.
        txtVipNextLvNeedPoint.Text = Number((next ?? levels[0]).VipUpPoint, "0");
    }

    private void VipTitleCheck()
    {
        int level = (int)EffectiveLevel;
        ShowOnly(m_VipTitleImage, level - 1);
        for (int i = 0; i < _shields.Length; i++)
        {
            // The reverse of ShowOnly: every shield stands except the one at the level in force.
            _shields[i].Node.Active = i != level - 1;
        }

        ShowOnly(m_LevelNowVipImage, level - 1);
        // Index level is the picture of the level after it, so level 2 shows picture 2. At the top
        // the index is held at the last picture.
        ShowOnly(m_LevelNextVipImage, Math.Min(level, m_LevelNextVipImage.Length - 1));

        // The bar between them tells of the player's own level, which an event leaves as it is.
        int own = (int)vipInfo!.Lv;
        ShowOnly(_ownLevelNow, own - 1);
        ShowOnly(_ownLevelNext, Math.Min(own, _ownLevelNext.Length - 1));
        // Just one of the two groups shows: this one while both levels agree, the other while they
        // differ.
        _levelsInForce.Visible = own == level;
        _ownLevels.Active = own != level;
    }
}
