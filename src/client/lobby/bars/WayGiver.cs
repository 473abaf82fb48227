namespace Kavora.Client;

/// <summary>Hides a notice as long as a board or a passage of the machine lies over the top bar.</summary>
internal sealed class WayGiver(Node node) : Component(node)
{
    protected override void OnFrame()
    {
        if (BarTopGame.Instance?.m_btnHome is { Destroyed: false } home)
        {
            var place = World.Order.OnScreen(home.Node);
            Node.Visible = World.Order.At(place.CenterX, place.CenterY)?.Node.Up<Button>().Is(home) == true;
        }
    }
}
