/*
 * Adds the facts of the roulette wheels to an art group: WriteFacts appends one line a wheel, read
 * from the wheel table. Where that table is missing, Inputs leaves it out and no wheel is written.
 */
using System.Globalization;
using System.Text;

namespace Kavora.Bake;

/// <summary>The shared pictures, and what the wheels drawn with them show.</summary>
public sealed class KitArt(string name, Sources sources, IReadOnlyList<ArtSource> pictures) : ArtGroup(name, sources, pictures)
{
    public override IReadOnlyList<string> Inputs { get; } =
        [.. pictures.Select(picture => picture.File), .. sources.Has(WheelTable.File) ? [WheelTable.File] : Array.Empty<string>()];

    protected override void WriteFacts(StringBuilder table)
    {
        if (!Sources.Has(WheelTable.File))
        {
            return;
        }

        var wheels = JsonFile.Read<WheelTable>(Sources, WheelTable.File).Roulette.Wheels;
        for (int i = 0; i < wheels.Count; i++)
        {
            // Keys holds places in Prizes, counted from 0, not prizes: 5, 10 and 20 with key 1
            // become "5 10k 20".
            string slices = string.Join(' ', wheels[i].Prizes.Select((prize, place) => prize.ToString(CultureInfo.InvariantCulture) + (wheels[i].Keys.Contains(place) ? "k" : "")));
            table.Append(CultureInfo.InvariantCulture, $"wheel {i} {slices}\n");
        }
    }
}
