namespace Kavora.Client;

/// <summary>Draws a line through objects. It does not follow them by itself.</summary>
public class LineController(Node node) : Component(node)
{
    public LineStrip? lineRenderer;
    public Node[] points = [];

    public void SetLinePosition()
    {
        lineRenderer ??= Node.Get<LineStrip>() ?? new LineStrip(Node);
        lineRenderer.Points = Array.ConvertAll(points, static point => point.WorldPosition);
    }

    protected override void OnFirstFrame()
    {
        if (points.Length > 0)
        {
            SetLinePosition();
        }
    }
}
