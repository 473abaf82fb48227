using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Kavora.Bake;

/// <summary>A game's own pictures, and the shared pieces that take its colours.</summary>
public sealed partial class GameArt : ArtGroup
{
    public const string Folder = "art/games";

    /// <summary>The shared pieces are drawn in this game's colours.</summary>
    public const string DrawnIn = $"{Folder}/g001/theme.json";

    private const string Tinted = "data-tint=\"game\"";

    private static readonly string[] Passing = ["star", "birds", "bubbles", "sparks", "leaves", "snow", "flies"];

    private readonly string _folder;
    private readonly string _themeFile;

    /// <summary>What the servers know of the machine; the rule pages tell of it.</summary>
    private readonly string _machineFile;

    private GameArt(string game, Sources sources, IReadOnlyList<ArtSource> pictures) : base(game, sources, pictures)
    {
        _folder = $"{Folder}/{game}";
        _themeFile = $"{_folder}/theme.json";
        _machineFile = $"data/{game}/machine.json";
        Inputs = [.. base.Inputs, _themeFile, DrawnIn, .. PlateWord.Inputs.Where(sources.Has),
            .. sources.Has(_machineFile) ? [_machineFile] : Array.Empty<string>()];
    }

    public override IReadOnlyList<string> Inputs { get; }

    public static IReadOnlyList<GameArt> All(Sources sources, IReadOnlyList<string> kits)
    {
        var tinted = kits.SelectMany(kit => ArtSource.Folder(sources, $"art/{kit}", kit))
            .Where(piece => sources.Text(piece.File).Contains(Tinted, StringComparison.Ordinal)).ToList();
        return [.. sources.Folders(Folder).Select(game => new GameArt(game, sources, Pictures(sources, game, tinted)))];
    }

    private static List<ArtSource> Pictures(Sources sources, string game, IReadOnlyList<ArtSource> tinted)
    {
        var own = sources.Files($"{Folder}/{game}", ".svg")
            .Where(file => !file.EndsWith("/tile.svg", StringComparison.Ordinal) && !file.Contains("/houses/", StringComparison.Ordinal));
        return [.. own.SelectMany(file => new ArtSource(PictureName(game, file), file) { Cut = CutOf(file) }.WithDyes(sources)), .. tinted.Select(piece => piece with { Name = $"{game}/{piece.Name}" })];
    }

    /// <summary>Symbol files begin with the symbol's number, which is no part of the name.</summary>
    public static string PictureName(string game, string file)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        return $"{game}/{(file.Contains("/symbols/", StringComparison.Ordinal) ? Number().Replace(name, "") : name)}";
    }

    /// <summary>What lies behind the reels is never shown as one picture.</summary>
    private static PictureCut CutOf(string file) =>
        Path.GetFileName(file) is "far.svg" or "near.svg" ? PictureCut.Parts : PictureCut.WholeAndParts;

    protected override SvgFile Read(ArtSource picture)
    {
        if (picture.File.StartsWith(_folder, StringComparison.Ordinal))
        {
            return base.Read(picture);
        }

        return new SvgFile(picture.File, Theme.Read(Sources, _themeFile).Recolour(Sources.Text(picture.File), Theme.Read(Sources, DrawnIn)));
    }

    protected override IReadOnlyList<LetteredPicture> Letter(IReadOnlyList<Picture> wholes)
    {
        var theme = Theme.Read(Sources, _themeFile);
        var worded = theme.Symbols.Select(symbol => (Name: Listed("symbols", symbol), Picture: symbol))
            .Concat((theme.Objects ?? []).Where(thing => thing.Word is not null).Select(thing => (Name: Listed("objects", thing), Picture: thing)))
            .Where(one => one.Picture.Says.Length > 0).DistinctBy(one => one.Name).ToList();
        if (worded.Count == 0)
        {
            return [];
        }

        using var words = new PlateWord(Sources);
        return [.. worded.Select(one => words.Write(wholes.First(whole => whole.Name == one.Name), one.Picture.Says, one.Picture.Plate))];
    }

    protected override void WriteFacts(StringBuilder table)
    {
        var theme = Theme.Read(Sources, _themeFile);
        foreach (var symbol in theme.Symbols)
        {
            table.Append(CultureInfo.InvariantCulture, $"symbol {symbol.Id} {Listed("symbols", symbol)} {symbol.Role}\n");
        }

        WritePlates(table, "symbols", theme.Symbols);
        WritePlates(table, "objects", theme.Objects ?? []);
        if (Sources.Has(_machineFile))
        {
            MachineNumbers.Write(table, JsonFile.Read<JsonElement>(Sources, _machineFile));
        }

        foreach (var (role, colour) in theme.Colours)
        {
            table.Append(CultureInfo.InvariantCulture, $"colour {role} {colour.TrimStart('#')}\n");
        }

        if (theme.Mascot is { } mascot)
        {
            table.Append(CultureInfo.InvariantCulture, $"mascot {PictureName(Name, $"{_folder}/{mascot}")}\n");
        }

        if (theme.Scenery is { } scenery)
        {
            if (!Passing.Contains(scenery.Passes))
            {
                throw new BakeException(_themeFile, $"\"{scenery.Passes}\" passes in its scenery, which is none of {string.Join(", ", Passing)}");
            }

            table.Append(CultureInfo.InvariantCulture, $"passes {scenery.Passes} {scenery.Tint?.TrimStart('#') ?? "FFFFFF"}\n");
            WriteFact(table, "seam", scenery.Seam is { } seam ? [seam] : null);
            WriteFact(table, "high-seam", scenery.HighSeam is { } high ? [high] : null);
            WriteFact(table, "foot", scenery.Foot is { } foot ? [foot] : null);
            WriteFact(table, "ground", scenery.Ground is { } ground ? [ground] : null);
            WriteFact(table, "light", scenery.Light);
            foreach (int[] window in scenery.Windows ?? [])
            {
                WriteFact(table, "window", window);
            }
        }
    }

    private static void WriteFact(StringBuilder table, string name, int[]? numbers)
    {
        if (numbers is not null)
        {
            table.Append(name).Append(' ').AppendJoin(' ', numbers).Append('\n');
        }
    }

    private void WritePlates(StringBuilder table, string kind, IEnumerable<ThemePicture> pictures)
    {
        foreach (var picture in pictures.Where(picture => picture.Plate is not null))
        {
            string box = string.Join(' ', picture.Plate!.Select(number => number.ToString(CultureInfo.InvariantCulture)));
            table.Append(CultureInfo.InvariantCulture, $"plate {Listed(kind, picture)} {box}\n");
        }
    }

    private string Listed(string kind, ThemePicture picture)
    {
        string file = $"{_folder}/{kind}/{picture.File}";
        return Sources.Has(file) ? PictureName(Name, file) : throw new BakeException(_themeFile, $"lists {kind}/{picture.File}, which is not there");
    }

    [GeneratedRegex(@"^\d+-")]
    private static partial Regex Number();
}
