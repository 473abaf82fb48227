/*
 * Shows a mission's medal points and the mark for double points. SetMissionMedalCanPlay has to
 * come first: while the medal node is off, the other setters do nothing and keep no value for
 * later.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The medal points that a daily mission gives.</summary>
public sealed class DailyMissionMissionMedalIcon(Node node) : Component(node)
{
    [Scene] public Node obj_MissionMedal = null!;

    /// <summary>Says that the points count twice.</summary>
    public Image? img_MissionMedal;
    public Label? txt_MissionMedal;

    public void SetMissionMedalCanPlay(bool rCanPlay) => obj_MissionMedal.Active = rCanPlay;

    public void SetMissionMedalX2(bool rX2)
    {
        // The mark is optional; without an image the call passes quietly.
        if (obj_MissionMedal.Active && img_MissionMedal.Exists())
        {
            img_MissionMedal.Node.Active = img_MissionMedal.Enabled = rX2;
        }
    }

    public void SetMissionMedalSetPoint(int rPoint) => SetMissionMedalSetPointByString(rPoint.ToString(CultureInfo.InvariantCulture));

    public void SetMissionMedalSetPointByString(string rStrPoint)
    {
        if (obj_MissionMedal.Active && txt_MissionMedal.Exists())
        {
            txt_MissionMedal.Text = rStrPoint;
        }
    }
}
