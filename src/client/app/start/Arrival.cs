using System.Numerics;

namespace Kavora.Client;

/// <summary>Something made of many pictures comes at once, as soon as the last of them is there, and not piece by piece.</summary>
internal sealed class Arrival(Node node, string group) : Component(node)
{
    private const float Seconds = .25f;

    protected override void OnCreated()
    {
        if (!World.Art.IsReady(group))
        {
            Node.Alpha = 0;
            Run(Arrive());
        }
    }

    private IEnumerator<Wait> Arrive()
    {
        yield return Wait.Until(() => World.Art.IsReady(group));
        Node.Alpha = 1;
        Node.Stretch = new Vector2(.9f);
        World.Tweens.Stretch(Node, Vector2.One, Seconds).Eased(Ease.OutBack);
    }
}
