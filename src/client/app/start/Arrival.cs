namespace Kavora.Client;

/// <summary>A sign made of many pictures comes at once, as soon as the last of them is there, and not piece by piece. Until then its words stand alone.</summary>
internal sealed class Arrival(Node node, string group) : Component(node)
{
    protected override void OnCreated()
    {
        if (!World.Art.IsReady(group))
        {
            Run(Arrive());
        }
    }

    private IEnumerator<Wait> Arrive()
    {
        var pictures = Node.Children.Where(static part => part.Get<Label>() is null).ToList();
        pictures.ForEach(static part => part.Alpha = 0);
        yield return Wait.Until(() => World.Art.IsReady(group));
        pictures.ForEach(static part => part.Alpha = 1);
    }
}
