/*
 * Shows one reward as a line of text with the matching icon, chosen by the key that DataInit is
 * given.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>A row of the daily reward window: coins or points.</summary>
public sealed class DailyRewardManager : Component
{
    public Node[] m_IconList;
    public Label m_Text;

    public DailyRewardManager(Node node)
        : base(node)
    {
        node.SizeDelta = new(440, 70);
        m_IconList = [node.Picture("kit/coin", 0, 6, 58).Node, node.Picture("kit/star", 0, 6, 58).Node];
        m_Text = node.Text("", 74, 36, Looks.Row, Align.Left, 360);
    }

    public void DataInit(string key, string value)
    {
        // Both icons go first, since a row can be filled again with another key. An unknown key
        // leaves both hidden and the text as it was.
        Array.ForEach(m_IconList, static icon => icon.Active = false);
        if (key == "coin")
        {
            // Coins are grouped and lose their decimals, 12500 as 12,500, while points are shown
            // as they came.
            m_Text.Text = Wording.Of("mission_reward_coins", ServerNumber.Decimal(value).ToString("N0", CultureInfo.InvariantCulture));
            m_IconList[0].Active = true;
        }
        else if (key == "point")
        {
            m_Text.Text = Wording.Of("mission_reward_points", value);
            m_IconList[1].Active = true;
        }
    }
}
