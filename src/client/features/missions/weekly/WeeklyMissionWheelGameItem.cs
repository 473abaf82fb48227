using System.Globalization;

namespace Kavora.Client;

/// <summary>A prize on the reel.</summary>
public sealed class WeeklyMissionWheelGameItem(Node node) : Component(node)
{
    [Scene] public Image m_Image = null!;
    [Scene] public Label m_Text = null!;

    /// <summary>Stands in for the text of a pack of coins, which is worth so much and costs nothing.</summary>
    [Scene] public Label m_Worth = null!;

    /// <summary>On once the reel has stopped here.</summary>
    [Scene] public Node m_Lit = null!;

    /// <summary>Its worth, without the sign; none for a game.</summary>
    public string m_Type = "";

    public void DataInit(Picture usSprite, string usString)
    {
        m_Image.Picture = usSprite;
        m_Text.Text = usString;
        if (usString.Split('$') is [_, var worth])
        {
            m_Type = worth;
            m_Worth.Says("mission_worth", worth);
            m_Text.Enabled = false;
            if (decimal.Parse(worth, CultureInfo.InvariantCulture) == 0)
            {
                m_Text.Text = "";
            }
        }
    }
}
