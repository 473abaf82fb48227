using System.Globalization;

namespace Kavora.Client;

/// <summary>What an option's card is painted with, by the place that it stands in. Its colour and its picture tell what it brings.</summary>
public readonly record struct CardArt(string Place, int Option)
{
    public Image Card(Node on) => on.Picture(Name("card"), 0, 0, OptionCard.Width, OptionCard.Height);

    /// <summary>Adds the picture that tells what the option brings; the mystery has none.</summary>
    public void Power(Node on)
    {
        if (on.World.Art.Has(Name("power")))
        {
            on.Picture(Name("power"), 16, 146, 200, 118);
        }
    }

    private string Name(string piece) => string.Create(CultureInfo.InvariantCulture, $"{Place}/{piece}-{Option}");
}
