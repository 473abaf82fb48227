/*
 * Fills a grid of VIP benefits and shows it as two pages, levels 1 to 4 and levels 4 to 7. Btn_Top
 * and Btn_Bot turn the page through TurnPage, then set the rows at the heights in listVipLv_YPos.
 * A swipe begins in Btn_TouchDown; OnFrame notices the release and EndSwipe picks one of the two.
 * PosBarMove stands apart and mirrors the sideways scroll in the position bar.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The benefits on the steps of a stair: two pages of levels, turned by buttons or a swipe.</summary>
public partial class VipPanelMgr
{
    /// <summary>Columns of the table.</summary>
    public enum VipBenefits
    {
        /// <summary>
        /// FillTable casts these to the index of a label within a row, so their order must match
        /// the labels in each listVipLv list.
        /// </summary>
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

    [Scene] public Button btnTop = null!;
    [Scene] public Button btnBot = null!;
    [Scene] public Image imgHallOfFame = null!;
    public Image? imgVipPointsBoost;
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

    public float fTouchDownPosY;
    public float fTouchEndPosY;
    public float fTouchPosYCheck;
    public bool bTouchDown;

    private List<Label>[] Rows => [listVipLv_1, listVipLv_2, listVipLv_3, listVipLv_4, listVipLv_5, listVipLv_6, listVipLv_7];

    /// <summary>Counted upward on the screen.</summary>
    private float TouchY => GameTool.fScreenCurrentHeight - World.Input.Place.Y;

    public void Btn_Top()
    {
        TurnPage(0);
        for (int i = 0; i < listVipMultiRt.Count; i++)
        {
            listVipMultiRt[i].Y = listVipLv_YPos[i];
        }
    }

    /// <summary>The lower levels wait out of sight.</summary>
    public void Btn_Bot()
    {
        const int First = 3;
        TurnPage(First);
        for (int i = 0; i < listVipMultiRt.Count; i++)
        {
            // Shifts the rows by three places and wraps the first three round behind. With seven
            // rows, row 3 gets place 0, row 6 place 3 and row 0 place (0 - 3 + 7) % 7 = 4; adding
            // the count keeps the index from going negative.
            listVipMultiRt[i].Y = listVipLv_YPos[(i - First + listVipMultiRt.Count) % listVipMultiRt.Count];
        }
    }

    public void Btn_TouchDown()
    {
        bTouchDown = true;
        fTouchPosYCheck = Math.Min(GameTool.fScreenCurrentWidth, GameTool.fScreenCurrentHeight) / 10;
        fTouchDownPosY = TouchY;
    }

    public void PosBarMove()
    {
        // Both numbers are negative once wide content is scrolled, so the quotient is positive:
        // -100 of -400 gives .25 and a bar at -330 + 165 = -165. Content as wide as its view gives
        // 0 instead of a division by zero, and the clamp holds the bar when the content is pulled
        // past an end.
        fPosBarXPercent = fScrollMaxPosX == 0 ? 0 : rtContent.X / fScrollMaxPosX;
        rtCurrentPosBar.Position = new Vector2(Math.Clamp(fPosBarX_Min + fPosBarXPercent * fPosBarX_Range, fPosBarX_Min, fPosBarX_Max), 0);
    }

    /// <summary>Between two sheets the values would stand below the wrong level.</summary>
    protected override void OnFirstFrame() => scrollRect!.PageWidth = rtScrollView.Size.X;

    protected override void OnFrame()
    {
        // The release is read from the input itself, so it counts wherever on the screen the swipe
        // ends.
        if (bTouchDown && !World.Input.IsHeld)
        {
            EndSwipe();
        }
    }

    private void CheckPlayerVipLvAndShow()
    {
        // Level 4 stands on both pages and opens on the first.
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
        // Stopped before the reset, or motion left from a drag could carry the content away from
        // its start again.
        scrollRect?.Stop();
        rtContent.X = 0;
        rtCurrentPosBar.Position = new Vector2(fPosBarX_Min, 0);
        // The buttons also remember the page: EndSwipe reads them to ignore a swipe toward the one
        // already shown.
        btnTop.Interactable = isLower;
        btnBot.Interactable = !isLower;
        rtBenefitsLvGroup.Position = new Vector2(0, isLower ? fBenefitsLvGroup4_7Pos : fBenefitsLvGroup1_4Pos);
        imgHallOfFame.Enabled = isLower;
        _owl.Enabled = !isLower;
        // Cast before subtracting, so that level 0 gives -1 and not a huge unsigned number. On the
        // second page level 6 gives 6 - 1 - 3 = 2, while level 2 gives -2 and hides the marker.
        int place = (int)EffectiveLevel - 1 - skipped;
        bool isOnPage = place is >= 0 and < 4;
        cvGroupPlayerCirrentVipLv.Alpha = isOnPage ? 1 : 0;
        if (isOnPage)
        {
            rtPlayerCurrentVipLv.Y = listVipLv_YPos[place] - 1;
            MarkStep(place + 1 + skipped);
        }
    }

    private void FillTable()
    {
        foreach (var level in vipLevelList?.List ?? [])
        {
            // Another level would index past the seven rows.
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

    /// <summary>
    /// The value counts tenths: 15 becomes x1.5 and 20 becomes x2.
    /// </summary>
    private static string Tenths(uint value) => "x" + (value / 10f).ToString(CultureInfo.InvariantCulture);

    private void EndSwipe()
    {
        bTouchDown = false;
        fTouchEndPosY = TouchY;
        float move = fTouchEndPosY - fTouchDownPosY;
        // A move of exactly the threshold, a tenth of the shorter screen side, turns nothing; it
        // has to be passed.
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
