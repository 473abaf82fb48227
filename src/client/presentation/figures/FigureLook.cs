namespace Kavora.Client;

/// <summary>A figure's colour is its tint together with its object's alpha.</summary>
internal static class FigureLook
{
    public static Color GetColor(this Figure? figure) => figure.Exists() ? figure.Tint with { A = figure.Node.Alpha } : Color.Black;

    public static void SetColor(this Figure? figure, Color color)
    {
        if (figure.Exists())
        {
            figure.Node.Alpha = color.A;
            figure.Tint = color with { A = 1 };
        }
    }

    /// <summary>An unseen figure stands still.</summary>
    public static void Show(this Figure figure, bool isSeen)
    {
        figure.Enabled = isSeen;
        figure.Node.Visible = isSeen;
    }
}
