/*
 * Fills the hint that announces the following mission after a collection: a number picture, and
 * the mission's description on one or two lines. On a screen narrower than it is high, the hint is
 * mirrored once at creation.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Names the next mission when one has been collected in a machine.</summary>
public sealed class DailyMissionNextMissionHint(Node node) : Component(node)
{
    private const int ShortText = 20;

    [Scene] public LevelLockHint nextMissionHint = null!;
    [Scene] public Image imageMissionTitle = null!;
    [Scene] public Label textMissionDescription = null!;
    [Scene] public Picture mission2 = null!;
    [Scene] public Picture mission3 = null!;

    public void ShowNextMissionHint(int missionNum, string missionDescription)
    {
        // Positions count from 0, so 1 is the second mission; any other position leaves the
        // picture as it is.
        imageMissionTitle.Picture = missionNum switch
        {
            1 => mission2,
            2 => mission3,
            _ => imageMissionTitle.Picture,
        };
        nextMissionHint.ShowCustomHint(SplitTextIntoTwoLine(missionDescription));
        textMissionDescription.Node.SizeDelta = new Vector2(textMissionDescription.PreferredWidth, textMissionDescription.PreferredHeight);
    }

    /// <summary>A long text breaks after the word that reaches its middle.</summary>
    public static string SplitTextIntoTwoLine(string text)
    {
        if (string.IsNullOrEmpty(text))
        {
            return text;
        }

        text = text.Replace("\r", "", StringComparison.Ordinal).Replace("\n", "", StringComparison.Ordinal);
        // "Win 5000 coins in 10 spins" has 26 characters, so the search starts at 13, finds the
        // space at 14 and breaks after "coins". Texts under 20 characters, or without a space from
        // the middle on, stay whole.
        int half = (text.Length + 1) / 2;
        int end = text.Length < ShortText ? -1 : text.IndexOf(' ', half);
        return end < 0 ? text : text[..end] + "\n" + text[(end + 1)..];
    }

    protected override void OnCreated()
    {
        if (GameTool.fScreenCurrentWidth < GameTool.fScreenCurrentHeight)
        {
            nextMissionHint.FlipHorizontal();
        }
    }
}
