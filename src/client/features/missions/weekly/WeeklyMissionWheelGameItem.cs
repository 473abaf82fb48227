using System.Globalization;

namespace Kavora.Client;

/// <summary>A prize on the reel.</summary>
public sealed class WeeklyMissionWheelGameItem(Node node) : Component(node)
{
    [Scene] public Image m_Image = null!;
    [Scene] public Label m_Text = null!;

    /// <summary>On once the reel has stopped here.</summary>
    [Scene] public Node m_Lit = null!;

    /// <summary>The prize's worth, without the sign; none for a game.</summary>
    public string m_Type = "";

    public void DataInit(Picture usSprite, string usString)
    {
        m_Image.Picture = usSprite;
        m_Text.Text = usString;
        if (usString.Split('$') is [_, var worth])
        {
            m_Type = worth;
            if (decimal.Parse(worth, CultureInfo.InvariantCulture) == 0)
            {
                m_Text.Text = "";
            }
        }
    }
}
