/*
 * Shows the player's VIP level as icon, number and name, with a line below while an event level is
 * in force. The icons all lie on one spot, and DataInit, which OnCreated runs, leaves at most one
 * of them visible.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The player's VIP level, for which rewards grow.</summary>
public sealed class StampPrizesVipItem : Component
{
    /// <summary>
    /// In the order of the levels, lowest first; the number of names also decides how many icons
    /// are made.
    /// </summary>
    private static readonly string[] Names = ["Bronze", "Silver", "Gold", "Platinum", "Diamond", "RoyalDiamond", "BlackDiamond"];

    /// <summary>Element 0 for level 1.</summary>
    public Image[] m_Icon;
    public Label m_LevelText;
    public Label m_VipNameText;

    /// <summary>Says that the amounts are those of a higher level, while an event lifts the player to it.</summary>
    private readonly Label _lifted;

    public StampPrizesVipItem(Node row)
        : base(row)
    {
        m_Icon = [.. Names.Select((_, i) => row.Picture(VipKit.Picture((uint)i + 1), 26, 8, 88, 88))];
        m_LevelText = row.Text("", 140, 46, Looks.Name, Align.Left, 90);
        m_VipNameText = row.Text("", 240, 46, Looks.Amount, Align.Left, 240);
        _lifted = row.Text("", 140, 86, Looks.Small with { Size = 21 }, Align.Left, 340);
    }

    public void DataInit()
    {
        // Missing VIP data counts as level 0: the number reads LV0 and no icon matches.
        uint lv = PlayerData.Instance.vipInfo?.Lv ?? 0;
        m_LevelText.Text = "LV" + lv.ToString(CultureInfo.InvariantCulture);
        VipNameCheck(lv);
        uint inForce = PlayerData.Instance.VipLevelInForce;
        _lifted.Says("stamps_vip_today", inForce.ToString(CultureInfo.InvariantCulture));
        _lifted.Node.Active = PlayerData.Instance.vipInfo is { EventLv: > 0 };
        for (int i = 0; i < m_Icon.Length; i++)
        {
            m_Icon[i].Node.Active = i + 1 == lv;
        }
    }

    public void VipNameCheck(uint lv)
    {
        // Level 1 reads Names[0] and level 7 Names[6]. Level 0 must be kept out, as lv - 1 would
        // wrap around; outside the range the label keeps its text.
        if (lv >= 1 && lv <= Names.Length)
        {
            m_VipNameText.Text = Names[lv - 1];
        }
    }

    protected override void OnCreated() => DataInit();
}
