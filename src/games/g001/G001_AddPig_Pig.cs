using System.Numerics;

namespace Kavora.Games.G001;

/// <summary>One pig of the rain: it drops, waits, swells and bursts into a star.</summary>
public sealed class G001_AddPig_Pig(Node node) : Component(node)
{
    private const float Step = .3f;

    [Scene] public EasingTimer etWait = null!;
    [Scene] public EasingMove emPigGroup = null!;
    [Scene] public EasingScale esPig = null!;
    [Scene] public EasingScale esStar = null!;
    [Scene] public EasingRotate erStar = null!;

    public Action? actPigDisappear;
    public float fPigScaleUp = 1.3f;
    public float fMoveUp = .5f;

    public void SetPigAniInfo(float x, float y, float moveTime, float waitTime)
    {
        var goal = new Vector3(x, y, 0);
        emPigGroup.SetInformationWithCallback(0, moveTime, new Vector3(Node.LocalPosition, 0), goal, bAutoStart: true, bLoop: false, () =>
            etWait.SetInformationWithCallback(waitTime, bAutoStart: true, bLoop: false, () => Vanish(goal)));
    }

    private void Vanish(Vector3 from)
    {
        emPigGroup.SetInformationWithCallback(0, Step, from, from + new Vector3(0, fMoveUp, 0), bAutoStart: true, bLoop: false, callback: null);
        esPig.Pop(Step, Vector2.One, new Vector2(fPigScaleUp), Vector2.Zero, () =>
        {
            actPigDisappear?.Invoke();
            erStar.SetInformation(0, 1, new Vector3(0, 0, -180), new Vector3(0, 0, 180), bAutoStart: true, bLoop: true);
            esStar.Pop(Step, Vector2.Zero, Vector2.One, Vector2.Zero, Node.Destroy);
        });
    }
}
