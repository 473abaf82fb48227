/*
 * Plays one pig's life as a chain of completions: the drop starts the timer, the timer starts
 * Vanish, and the shrunken pig gives way to the star. The star's end destroys the node.
 */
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
        var goal = new Vector2(x, y);
        // The drop starts from wherever the node stands, so it must be placed before this call.
        emPigGroup.From(Node.LocalPosition).To(goal, moveTime).OnComplete(() => etWait.After(waitTime, () => Vanish(goal)));
    }

    private void Vanish(Vector2 from)
    {
        emPigGroup.From(from).To(from + new Vector2(0, fMoveUp), Step);
        esPig.From(1).To(fPigScaleUp, Step).To(0, Step).OnComplete(() =>
        {
            actPigDisappear?.Invoke();
            // The spin loops without end; destroying the node below ends it.
            erStar.From(-180).To(180, 1).Loops();
            esStar.From(0).To(1, Step).To(0, Step).OnComplete(Node.Destroy);
        });
    }
}
