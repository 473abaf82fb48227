namespace Kavora.Client;

/// <summary>A figure's colour is that of its parts; its alpha is its object's.</summary>
internal static class FigureLook
{
    public static Color GetColor(this Figure? figure)
    {
        if (!figure.Exists())
        {
            return Color.Black;
        }

        var part = figure.Node.Find<Visual>();
        return (part.Exists() ? part.Color : Color.White) with { A = figure.Node.Alpha };
    }

    public static void SetColor(this Figure? figure, Color color)
    {
        if (!figure.Exists())
        {
            return;
        }

        figure.Node.Alpha = color.A;
        foreach (var part in figure.Node.FindAll<Visual>())
        {
            part.Color = color with { A = 1 };
        }
    }

    /// <summary>An unseen figure stands still.</summary>
    public static void Show(this Figure figure, bool isSeen)
    {
        figure.Enabled = isSeen;
        figure.Node.Visible = isSeen;
    }
}
