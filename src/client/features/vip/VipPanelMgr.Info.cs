/*
 * Shows either the bubble about the points or the one about a benefit, by setting alpha to 0 or 1,
 * and never both at once. The benefit's bubble comes with an invisible cover, and a press on that
 * calls Btn_InfoCover. Btn_BenefitsInfo moves the arrow to the pressed benefit, and FollowArrow
 * then lines the bubble up with it.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The bubbles that explain the points and each benefit.</summary>
public partial class VipPanelMgr
{
    public List<Image> listBenefitsInfoPanelArrow = [];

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
    public Image[] m_InfoPanelImage = [];
    [Scene] public Image m_InfoPanelArrow = null!;

    public void Btn_TopPointExp()
    {
        PressSound();
        Btn_InfoCover();
        // The same button opens and closes the bubble, so a second press sets alpha back to 0.
        cgTopInfoGroup.Alpha = cgTopInfoGroup.Alpha == 1 ? 0 : 1;
    }

    public void Btn_BenefitsInfo(int iInfoNum)
    {
        PressSound();
        m_InfoPanelArrow.Node.WorldPosition = listBenefitsInfoPanelArrow[iInfoNum].Node.WorldPosition;
        // Must follow the line above, because the bubble's place is worked out from the arrow's
        // new one.
        FollowArrow(txtBotInfo.Node.Parent!);
        ShowOnly(m_InfoPanelImage, -1);
        // A number without an explanation leaves the former text standing.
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

    /// <summary>Puts the bubble above the arrow, as far as the panel leaves it room.</summary>
    private void FollowArrow(Node bubble)
    {
        const float Margin = 28;
        // How far the bubble's middle may go to either side. A panel of 1200 and a bubble of 640
        // leave 280 - 28 = 252; a panel of 696 leaves 0, which centres the bubble. Without the
        // lower limit of 0 a wider bubble would make Math.Clamp throw, as its minimum would exceed
        // its maximum.
        float room = Math.Max(0, (cgBotInfoPanel.Size.X - bubble.Size.X) / 2 - Margin);
        var point = m_InfoPanelArrow.Node.LocalPosition;
        bubble.LocalPosition = new Vector2(Math.Clamp(point.X, -room, room), point.Y + bubble.Size.Y / 2 + 6);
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
}
