using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The VIP panel: level and progress, the table of benefits, and a second face that greets a new level.</summary>
public partial class VipPanelMgr : BaseUI
{
    /// <summary>Columns of the table.</summary>
    public enum VipBenefits
    {
        CoinDeals,
        AlbumSetPrize,
        VIP_Points,
        VivedadAzuv,
        DailyFreeCoin,
        ScratchAndWin,
        FreeCoinGifts,
        StoreBonus,
        InboxDailyGift,
        CollectAllGifts,
    }

    private const uint TopLevel = 7;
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
    public Vector2 v2PointBarStart;
    public Vector2 v2PointBarMax;
    [Scene] public Label txtVipLevelPercent = null!;
    [Scene] public Label txtVipNextLvNeedPoint = null!;
    public Label? txtCurrentYearPointWord;
    public string sCurrentYearPointWord = "";
    [Scene] public Label txtCurrentYearPoint = null!;

    [Scene] public Node goVipUpGrade = null!;
    [Scene] public Label txtVipUpGradeCD = null!;
    [Scene] public Label txtVipUpGradeLevel = null!;
    [Scene] public Image imgBotGroupVipUpGrade = null!;

    [Scene] public Node rtPlayerCurrentVipLv = null!;
    [Scene] public Node cvGroupPlayerCirrentVipLv = null!;
    [Scene] public Node rtContent = null!;
    public List<Label> listVipLv_1 = [];
    public List<Label> listVipLv_2 = [];
    public List<Label> listVipLv_3 = [];
    public List<Label> listVipLv_4 = [];
    public List<Label> listVipLv_5 = [];
    public List<Label> listVipLv_6 = [];
    public List<Label> listVipLv_7 = [];
    public string sCollectAllUnlockWithPurchase = Wording.Of("vip_unlock");
    public string sCollectAllFree = Wording.Of("vip_free");
    public List<Image> listBenefitsInfoPanelArrow = [];

    [Scene] public Button btnTop = null!;
    [Scene] public Button btnBot = null!;
    [Scene] public Image imgHallOfFame = null!;
    public Image? imgVipPointsBoost;
    public string sLevel_1 = "1";
    public string sLevel_2 = "2";
    public string sLevel_3 = "3";
    public string sLevel_4 = "4";
    public string sLevel_5 = "5";
    public string sLevel_6 = "6";
    public string sLevel_7 = "7";
    [Scene] public Node rtBenefitsLvGroup = null!;
    public float fBenefitsLvGroup1_4Pos = 40;
    public float fBenefitsLvGroup4_7Pos = 245;
    public List<Node> listVipMultiRt = [];
    public List<float> listVipLv_YPos = [];

    [Scene] public Node rtScrollView = null!;
    public ScrollArea? scrollRect;
    [Scene] public Node rtCurrentPosBar = null!;
    public float fPosBarXPercent;
    public float fScrollMaxPosX;
    public float fFrameWidth = 200;
    public float fPosBarX_Min = -330;
    public float fPosBarX_Max = 330;
    public float fPosBarX_Range = 660;
    public Vector2 v2PosBarChange;

    [Scene] public Node cgTopInfoGroup = null!;
    [Scene] public Node cgBotInfoPanel = null!;
    [Scene] public Label txtBotInfo = null!;
    [Scene] public Image imgBotInfoCover = null!;
    public string sCoinDeals = Wording.Of("vip_about_0");
    public string sAlbumSetPrize = Wording.Of("vip_about_1");
    public string sVIP_Points = Wording.Of("vip_about_2");
    public string sVivedadAzuv = Wording.Of("vip_about_3");
    public string sDailyFreeCoin = Wording.Of("vip_about_4");
    public string sScratchAndWin = Wording.Of("vip_about_5");
    public string sFreeCoinGifts = Wording.Of("vip_about_6");
    public string sStoreBonus = Wording.Of("vip_about_7");
    public string sInboxDailyGift = Wording.Of("vip_about_8");
    public string m_CollectAllGifts = Wording.Of("vip_about_9");
    public Image[] m_VipTitleImage = [];
    public Image[] m_LevelNowVipImage = [];
    public Image[] m_LevelNextVipImage = [];
    public Image[] m_InfoPanelImage = [];
    [Scene] public Image m_InfoPanelArrow = null!;

    public Ts.VipInfo? vipInfo;
    public Ss.VipLevelList? vipLevelList;
    public bool bFirstSet = true;
    public uint uiVipEventRemain;
    public uint uiHour;
    public uint uiMinute;
    public uint uiSecond;
    public uint uiRemainder;
    public float fCurrentTime;
    public float fTouchDownPosY;
    public float fTouchEndPosY;
    public float fTouchPosYCheck;
    public bool bTouchDown;

    private List<Label>[] Rows => [listVipLv_1, listVipLv_2, listVipLv_3, listVipLv_4, listVipLv_5, listVipLv_6, listVipLv_7];

    /// <summary>A running event lifts the player to its own level.</summary>
    private uint EffectiveLevel => vipInfo is { EventLv: > 0 } vip ? vip.EventLv : vipInfo?.Lv ?? 1;

    /// <summary>Counted upward on the screen.</summary>
    private float TouchY => GameTool.fScreenCurrentHeight - World.Input.Place.Y;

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
        if (vipInfo is not { } vip)
        {
            return;
        }

        if (vip.EventRemainSec != 0)
        {
            uiVipEventRemain = vip.EventRemainSec;
            SetEventRemainShow();
            txtVipUpGradeLevel.Text = GetLevelName(vip.EventLv) ?? "";
        }

        ShowEvent(vip.EventRemainSec != 0);
        ShowOnly(imgLvUpGroup_VipSym, (int)vip.Lv - 1);
        ShowOnly(imgLvUpGroup_VipWord, (int)vip.Lv - 1);
        SetProgress(vip);
        txtCurrentYearPoint.Text = Number(vip.Points, "0");
        if (bFirstSet)
        {
            bFirstSet = false;
            FillTable();
        }

        VipTitleCheck();
    }

    public void Btn_Top()
    {
        TurnPage(0);
        for (int i = 0; i < listVipMultiRt.Count; i++)
        {
            listVipMultiRt[i].Y = listVipLv_YPos[i];
        }
    }

    /// <summary>The lower levels wait below the view.</summary>
    public void Btn_Bot()
    {
        const int First = 3;
        TurnPage(First);
        for (int i = 0; i < listVipMultiRt.Count; i++)
        {
            listVipMultiRt[i].Y = listVipLv_YPos[(i - First + listVipMultiRt.Count) % listVipMultiRt.Count];
        }
    }

    public void Btn_CheckBenefits()
    {
        PressSound();
        goVipLvUpGroup.Active = false;
        goVipGroup.Active = true;
    }

    public void Btn_TopPointExp()
    {
        PressSound();
        Btn_InfoCover();
        cgTopInfoGroup.Alpha = cgTopInfoGroup.Alpha == 1 ? 0 : 1;
    }

    public void Btn_BenefitsInfo(int iInfoNum)
    {
        PressSound();
        m_InfoPanelArrow.Node.WorldPosition = listBenefitsInfoPanelArrow[iInfoNum].Node.WorldPosition;
        ShowOnly(m_InfoPanelImage, -1);
        txtBotInfo.Text = Explanation((VipBenefits)iInfoNum) ?? txtBotInfo.Text;
        cgBotInfoPanel.Alpha = 1;
        imgBotInfoCover.Enabled = true;
        cgTopInfoGroup.Alpha = 0;
    }

    public void Btn_InfoCover()
    {
        listBenefitsInfoPanelArrow.ForEach(static anchor => anchor.Enabled = false);
        cgBotInfoPanel.Alpha = 0;
        imgBotInfoCover.Enabled = false;
    }

    public void Btn_Close()
    {
        SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
        scrollRect!.Enabled = false;
        esUiGroup.Node.Active = false;
        ecaDarkBg.SetInformationWithCallback(0, DarkSeconds, DarkAlpha, 0, true, false, () => mUiSystem?.CloseUI(UIControl.VIP_PANEL));
    }

    public void Btn_TouchDown()
    {
        bTouchDown = true;
        fTouchPosYCheck = Math.Min(GameTool.fScreenCurrentWidth, GameTool.fScreenCurrentHeight) / 10;
        fTouchDownPosY = TouchY;
        World.Log.Info($"TouchDown PosY =  {fTouchDownPosY}");
    }

    public void PosBarMove()
    {
        fPosBarXPercent = fScrollMaxPosX == 0 ? 0 : rtContent.X / fScrollMaxPosX;
        rtCurrentPosBar.Position = new Vector2(Math.Clamp(fPosBarX_Min + fPosBarXPercent * fPosBarX_Range, fPosBarX_Min, fPosBarX_Max), 0);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        esUiGroup.Node.Scale = Vector2.Zero;
        ecaDarkBg.Node.Get<Image>()!.Color = Color.Clear;
        fScrollMaxPosX = rtScrollView.Size.X - rtContent.Size.X;
        scrollRect = rtScrollView.Get<ScrollArea>()!;
        scrollRect.Enabled = false;
    }

    protected override void OnFixed()
    {
        if (uiVipEventRemain == 0)
        {
            return;
        }

        fCurrentTime += World.Step;
        if (fCurrentTime < 1)
        {
            return;
        }

        fCurrentTime -= 1;
        uiVipEventRemain--;
        SetEventRemainShow();
        if (uiVipEventRemain == 0)
        {
            ShowEvent(false);
        }
    }

    protected override void OnFrame()
    {
        if (bTouchDown && !World.Input.IsHeld)
        {
            EndSwipe();
        }
    }

    /// <summary>Gone without its close button, the panel still gives its place free.</summary>
    protected override void Release()
    {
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
        for (int i = 0; i < pictures.Length; i++)
        {
            pictures[i].Node.Active = i == place;
        }
    }

    private void Show(bool levelUp)
    {
        imgBotInfoCover.Enabled = false;
        ecaDarkBg.Node.Get<Image>()!.Enabled = true;
        ecaDarkBg.SetInformationWithCallback(0, DarkSeconds, 0, DarkAlpha, true, false, null);
        SetVipInfo();
        CheckPlayerVipLvAndShow();
        goVipLvUpGroup.Active = levelUp;
        goVipGroup.Active = !levelUp;
        var large = new Vector3(1.2f, 1.2f, 1);
        esUiGroup.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        esUiGroup.SetInformation(1, .1f, large, Vector3.One, false, false);
        esUiGroup.SetInformationWithCallback(0, .3f, Vector3.Zero, large, true, false, () => scrollRect!.Enabled = true);
    }

    private void CheckPlayerVipLvAndShow()
    {
        if (EffectiveLevel < 5)
        {
            Btn_Top();
        }
        else
        {
            Btn_Bot();
        }
    }

    /// <summary>A page shows four levels, the first of them after <paramref name="skipped"/> others.</summary>
    private void TurnPage(int skipped)
    {
        bool isLower = skipped > 0;
        PressSound();
        rtContent.X = 0;
        rtCurrentPosBar.Position = new Vector2(fPosBarX_Min, 0);
        btnTop.Interactable = isLower;
        btnBot.Interactable = !isLower;
        rtBenefitsLvGroup.Position = new Vector2(0, isLower ? fBenefitsLvGroup4_7Pos : fBenefitsLvGroup1_4Pos);
        imgHallOfFame.Enabled = isLower;
        int place = (int)EffectiveLevel - 1 - skipped;
        bool isOnPage = place is >= 0 and < 4;
        cvGroupPlayerCirrentVipLv.Alpha = isOnPage ? 1 : 0;
        if (isOnPage)
        {
            rtPlayerCurrentVipLv.Y = listVipLv_YPos[place] - 1;
        }
    }

    private void SetProgress(Ts.VipInfo vip)
    {
        txtVipLevelPercent.Enabled = txtVipNextLvNeedPoint.Enabled = vip.Lv != TopLevel;
        if (vip.Lv == TopLevel || vipLevelList?.List is not { Count: > 0 } levels)
        {
            return;
        }

        var next = levels.FirstOrDefault(level => level.VipLv == vip.Lv + 1);
        float ratio = next is null ? 1 : (float)vip.Points / next.VipUpPoint;
        rtVipPointBar.Position = new Vector2(v2PointBarStart.X + ratio * (v2PointBarMax.X - v2PointBarStart.X), v2PointBarMax.Y);
        txtVipLevelPercent.Text = (ratio * 100).ToString("0", CultureInfo.InvariantCulture) + "%";
        txtVipNextLvNeedPoint.Text = Number((next ?? levels[0]).VipUpPoint, "0");
    }

    private void FillTable()
    {
        foreach (var level in vipLevelList?.List ?? [])
        {
            if (level.VipLv is < 1 or > TopLevel)
            {
                continue;
            }

            var row = Rows[level.VipLv - 1];
            string freeCoins = $"+{Number(level.VipGetFreeCoinMulti, "0")}%";
            row[(int)VipBenefits.CoinDeals].Text = Tenths(level.BuyCoinMulti);
            row[(int)VipBenefits.AlbumSetPrize].Text = Tenths(level.VipAlbumSetMulti);
            row[(int)VipBenefits.VIP_Points].Text = "x" + Number(level.GetVipPointMulti, "0");
            row[(int)VipBenefits.VivedadAzuv].Text = freeCoins;
            row[(int)VipBenefits.DailyFreeCoin].Text = freeCoins;
            row[(int)VipBenefits.ScratchAndWin].Text = freeCoins;
            row[(int)VipBenefits.FreeCoinGifts].Text = Number(level.FbCoinGifts, "N0");
            row[(int)VipBenefits.StoreBonus].Text = "x" + Number(level.StoreFreeCoinMulti, "0");
            row[(int)VipBenefits.InboxDailyGift].Text = Number(level.VipInboxDailyGift, "N0");
            row[(int)VipBenefits.CollectAllGifts].Text = level.CollectAllGifts == 1 ? sCollectAllFree : sCollectAllUnlockWithPurchase;
        }
    }

    private static string Tenths(uint value) => "x" + (value / 10f).ToString(CultureInfo.InvariantCulture);

    private void VipTitleCheck()
    {
        int level = (int)EffectiveLevel;
        ShowOnly(m_VipTitleImage, level - 1);
        ShowOnly(m_LevelNowVipImage, level - 1);
        ShowOnly(m_LevelNextVipImage, level + 1 < m_LevelNextVipImage.Length ? level : level - 1);
    }

    private void ShowEvent(bool isRunning)
    {
        goVipUpGrade.Active = isRunning;
        imgBotGroupVipUpGrade.Enabled = isRunning;
    }

    private void SetEventRemainShow()
    {
        uiHour = uiVipEventRemain / 3600;
        uiRemainder = uiVipEventRemain % 3600;
        uiMinute = uiRemainder / 60;
        uiSecond = uiRemainder % 60;
        txtVipUpGradeCD.Text = ClockText.Of(uiHour, uiMinute, uiSecond);
    }

    private string? GetLevelName(uint uiLv)
    {
        string? name = uiLv switch
        {
            1 => sLevel_1,
            2 => sLevel_2,
            3 => sLevel_3,
            4 => sLevel_4,
            5 => sLevel_5,
            6 => sLevel_6,
            7 => sLevel_7,
            _ => null,
        };
        if (name is null)
        {
            World.Log.Error("GetLevelName uiLv 設定值錯誤，無法返回正確名稱", this);
        }

        return name;
    }

    private string? Explanation(VipBenefits benefit) => benefit switch
    {
        VipBenefits.CoinDeals => sCoinDeals,
        VipBenefits.AlbumSetPrize => sAlbumSetPrize,
        VipBenefits.VIP_Points => sVIP_Points,
        VipBenefits.VivedadAzuv => sVivedadAzuv,
        VipBenefits.DailyFreeCoin => sDailyFreeCoin,
        VipBenefits.ScratchAndWin => sScratchAndWin,
        VipBenefits.FreeCoinGifts => sFreeCoinGifts,
        VipBenefits.StoreBonus => sStoreBonus,
        VipBenefits.InboxDailyGift => sInboxDailyGift,
        VipBenefits.CollectAllGifts => m_CollectAllGifts,
        _ => null,
    };

    private void EndSwipe()
    {
        bTouchDown = false;
        fTouchEndPosY = TouchY;
        float move = fTouchEndPosY - fTouchDownPosY;
        World.Log.Info($"TouchEnd PosY =  {fTouchEndPosY}");
        World.Log.Info($"YMove =  {move}");
        if (move > fTouchPosYCheck && btnTop.Interactable)
        {
            Btn_Top();
        }
        else if (move < -fTouchPosYCheck && btnBot.Interactable)
        {
            Btn_Bot();
        }
    }
}
