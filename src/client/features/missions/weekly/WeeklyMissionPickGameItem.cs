/*
 * Fills one prize card from a reward. The own and the other labels receive the same texts, and
 * isHit alone decides which group is active and whether the treasure picture they share is shaded.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>What was in a gift: the player's own prize in full light, the others beside it.</summary>
public sealed class WeeklyMissionPickGameItem(Node node) : Component(node)
{
    [Scene] public Node m_NotOpenObject = null!;
    [Scene] public Node m_OpenObject = null!;
    [Scene] public Label m_NotOpenWorth = null!;
    [Scene] public Label m_NotOpenCoin = null!;
    [Scene] public Label m_WorthText = null!;
    [Scene] public Label m_CoinjText = null!;

    [Scene] public Image m_Treasure = null!;

    public void DataInit(Ts.Reward reward, bool isHit)
    {
        m_NotOpenObject.Active = !isHit;
        m_OpenObject.Active = isHit;
        decimal coins = ServerNumber.Decimal(reward.Coin);
        m_WorthText.Text = m_NotOpenWorth.Text = "$" + reward.Worth;
        // Whole coins with comma groups, whatever the device's culture: 12500 reads $12,500.
        m_CoinjText.Text = m_NotOpenCoin.Text = "$" + coins.ToString("N0", CultureInfo.InvariantCulture);
        m_Treasure.Picture = World.Art[TreasureKit.Picture(coins)];
        m_Treasure.Color = isHit ? Color.White : WeeklyStage.Shade;
    }
}
