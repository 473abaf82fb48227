using System.Globalization;

namespace Kavora.Games.G005;

/// <summary>The tiger that covers the middle reel and multiplies.</summary>
public sealed partial class G005_SuperFgWildCtrl : Component
{
    [Scene] public AnimatorCtrl spineTiger = null!;
    [Scene] public AnimatorCtrl spineCloud = null!;
    [Scene] public Label txtMulti = null!;

    /// <summary>What the tiger multiplies by, as the server's last reply told it.</summary>
    public int iMultiNum;

    [Scene] public Node goSFG_WildGroup = null!;

    public List<Clip> listSFGTigerAniClip = [];

    public void GroupShow()
    {
        goSFG_WildGroup.Active = true;
        GroupEnd();
    }

    /// <summary>The tiger takes its sign away, if it holds one.</summary>
    public void GroupEnd()
    {
        if (!spineTiger.IsPlaying("end"))
        {
            Play("end");
        }
    }

    public void GroupHide() => goSFG_WildGroup.Active = false;

    public void GroupStart()
    {
        txtMulti.Text = iMultiNum.ToString(CultureInfo.InvariantCulture) + "X";
        Play("start");
    }

    public void TigerWin() => spineTiger.Play("win", 0, 0);

    private void Play(string motion)
    {
        spineTiger.Play(motion, 0, 0);
        spineCloud.Play(motion, 0, 0);
    }
}
