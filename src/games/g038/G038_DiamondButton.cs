using System.Numerics;

namespace Kavora.Games.G038;

/// <summary>A diamond of the match. While it lies face down, a shine sweeps over it now and then.</summary>
public sealed class G038_DiamondButton : MatchPiece
{
    private const float IntervalTime = 1.2f;
    private const int ShinesOneIn = 3;

    private readonly StreamerAnimaCtrl _uisDiamond;

    public G038_DiamondButton(Node node, House house, Action picked)
        : base(node, house, picked) =>
        _uisDiamond = new StreamerAnimaCtrl(node.Child("cover")!) { startPos = new Vector2(.9f, 0), endPos = new Vector2(-.9f, 0), runningSpeed_X = .04f };

    public override void Init()
    {
        base.Init();
        Repeat(IntervalTime, IntervalTime, ShowLoopDiamond);
    }

    private void ShowLoopDiamond()
    {
        if (m_btnObj.Interactable && World.Random.Range(0, ShinesOneIn) == 0)
        {
            _uisDiamond.ResetPos();
        }
    }
}
