/*
 * Bakes small trees of drawings in a temporary folder and checks what comes out. The constructor
 * writes a tree that bakes well: a shared kit, a slot kit, two games with themes and tiles, and
 * the list of what a scene needs. The tests change or add files with Write, run the bakery through
 * Bake and look at the groups it reports, the error it throws or the pictures.txt inside a bundle.
 * xUnit makes a new instance for each test, so each starts from a fresh folder, which Dispose
 * deletes.
 */
using System.IO.Compression;
using Kavora.Bake;
using SkiaSharp;

namespace Kavora.Tests.Bake;

public sealed class BakeryTests : IDisposable
{
    private const string Box = """
        <svg xmlns="http://www.w3.org/2000/svg" width="20" height="10" data-cut="3 0" data-tint="game">
          <!-- A box. Groups: lid (turns about 4,5), handle. -->
          <g id="lid"><rect width="20" height="4" fill="#111111"/></g>
          <rect y="4" width="20" height="6" fill="#222222"/>
          <g id="handle"><rect x="8" y="6" width="4" height="2" fill="#333333"/></g>
        </svg>
        """;

    /// <summary>
    /// Box is drawn in #111111 and #222222, which g001's theme names light and dark. The colours
    /// here differ, so a tinted picture in g002 shows the change: #111111 becomes #222222, and
    /// #222222 becomes #FF0000.
    /// </summary>
    private const string Theme = """{"colours": {"light": "#222222", "dark": "#FF0000"}, "symbols": [{"id": 7, "file": "07-a.svg", "role": "low", "plate": [1, 2, 3, 4], "word": ""}]}""";

    private static readonly string Bar = Box.Replace(" data-tint=\"game\"", "");

    private readonly string _root = Directory.CreateTempSubdirectory("bake").FullName;

    public BakeryTests()
    {
        Write("art/kit/box.svg", Box);
        Write("art/slot-kit/bar.svg", Bar);
        Write("art/games/g001/theme.json", """{"colours": {"light": "#111111", "dark": "#222222"}, "symbols": []}""");
        Write("art/games/g002/theme.json", Theme);
        Write("art/games/g002/symbols/07-a.svg", Box);
        foreach (string game in new[] { "g001", "g002" })
        {
            Write($"art/games/{game}/tile.svg", Box);
        }

        Write("data/content.json", """{"MainGame_{GAME}": ["kit", "{game}"]}""");
    }

    public void Dispose() => Directory.Delete(_root, recursive: true);

    [Fact]
    public void Only_what_changed_is_baked_again_and_always_to_the_same_bytes()
    {
        Assert.Equal(["g001", "g002", "kit", "slot-kit", "tiles"], Bake());
        Assert.Empty(Bake());

        Write("art/slot-kit/bar.svg", Bar.Replace("#222222", "#444444"));
        Assert.Equal(["slot-kit"], Bake());
        Write("art/kit/box.svg", Box.Replace("#222222", "#444444"));
        // A change in the kit reaches both games too, since box.svg is tinted and each game
        // carries its own copy, such as g002/kit/box.
        Assert.Equal(["g001", "g002", "kit"], Bake());
        Write("art/games/g002/theme.json", Theme.Replace("#FF0000", "#00FF00"));
        Assert.Equal(["g002"], Bake());

        new Bakery(_root, "again/content").Run();
        string[] files = [.. Directory.GetFiles(Path.Combine(_root, "out"), "*", SearchOption.AllDirectories).Order()];
        Assert.Equal(5 + 1, files.Count(file => file.EndsWith(".bundle", StringComparison.Ordinal)));
        // The folder out grew by steps and again was made in one go, so equal bytes show that
        // partial bakes leave the same files as a whole one.
        Assert.All(files, file => Assert.Equal(File.ReadAllBytes(file), File.ReadAllBytes(file.Replace("/out/", "/again/"))));
    }

    [Theory]
    [InlineData("art/kit/box.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"9\">\n <g></svg>", "art/kit/box.svg(2,7): ")]
    [InlineData("art/kit/box.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"9\">\n <path fill=\"url(#gold)\"/></svg>", "art/kit/box.svg(2,8): nothing has the id \"gold\"")]
    [InlineData("art/kit/box.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"9\" data-cut=\"5\"/>", "art/kit/box.svg(1,2): data-cut \"5\" leaves no middle")]
    [InlineData("art/kit/box.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"9\" data-eyes=\"4 4 2\"/>", "art/kit/box.svg(1,2): data-eyes \"4 4 2\" is no list of 7 numbers")]
    [InlineData("art/kit/box.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"9\" data-figure=\"head\"/>", "art/kit/box.svg(1,2): data-figure \"head\" is not \"bust\"")]
    [InlineData("art/games/g002/objects/a.svg", Box, "art/games/g002/symbols/07-a.svg: is called g002/a like art/games/g002/objects/a.svg")]
    [InlineData("art/games/g001/theme.json", """{"colours": {"light": "#222222"}, "symbols": [{"id": 1, "file": "01-b.svg"}]}""", "art/games/g001/theme.json: lists symbols/01-b.svg, which is not there")]
    [InlineData("art/games/g002/houses/free/house.json", """{"layers": [{"file": "a.svg", "order": "back", "does": "waits"}]}""", "art/games/g002/houses/free/house.json: a.svg does \"waits\", which is none of lives")]
    [InlineData("art/games/g002/houses/free/house.json", """{"layers": [{"file": "a.svg", "order": "fornt"}]}""", "art/games/g002/houses/free/house.json: a.svg has the order \"fornt\", which is none of backdrop")]
    [InlineData("art/games/g002/houses/free/house.json", """{"layers": [{"file": "a.svg", "order": "back", "stay": "reels"}]}""", "art/games/g002/houses/free/house.json: a.svg says \"stay\", which is none of file")]
    [InlineData("data/content.json", "{\n\"Lobby\": [\"hall\"]}", "data/content.json: Lobby needs hall, which is no group")]
    public void A_broken_file_stops_the_bake_with_its_name_and_place(string file, string text, string message)
    {
        Write(file, text);
        // Only the start is compared, so the cases may leave out the rest, such as the detail of
        // an XML error or the full list of allowed names.
        Assert.StartsWith(message, Assert.Throws<BakeException>(Bake).Message);
    }

    [Fact]
    public void Pictures_keep_their_cuts_and_parts_and_take_the_game_s_colours()
    {
        Bake();
        using var bundle = ZipFile.OpenRead(Assert.Single(Directory.GetFiles(Path.Combine(_root, "out/content"), "g002_*.bundle")));
        string[] table = new StreamReader(bundle.GetEntry("pictures.txt")!.Open()).ReadToEnd().Split('\n');
        Assert.Contains("symbol 7 g002/a low", table);
        Assert.Contains("plate g002/a 1 2 3 4", table);
        Assert.Equal(["speed g002/a 68"], table.Where(line => line.StartsWith("speed ", StringComparison.Ordinal)));
        Assert.Contains("colour dark FF0000", table);
        // The lid turns about the point given in the drawing's comment; the others turn about
        // their middle, as the handle shows with 8 + 4/2 = 10 and 6 + 2/2 = 7. The last two
        // numbers lie one unit outside the part but not below 0: 8,6 gives 7 5, and 0,4 gives 0 3.
        Assert.Equal(
            ["part g002/kit/box lid 4 5 0 0", "part g002/kit/box still 10 7 0 3", "part g002/kit/box handle 10 7 7 5"],
            table.Where(line => line.StartsWith("part g002/kit/box ", StringComparison.Ordinal)));

        string[] box = Assert.Single(table, line => line.StartsWith("pic g002/kit/box ", StringComparison.Ordinal)).Split(' ');
        // The drawing of 20 by 10 is baked at twice its size, and the cut 3 0 is written out for
        // all four sides as 3 0 3 0.
        Assert.Equal(["40", "20", "2", "3", "0", "3", "0"], box[5..]);

        using var page = SKBitmap.Decode(bundle.GetEntry($"{box[2]}.png")!.Open());
        int x = int.Parse(box[3]), y = int.Parse(box[4]);
        Assert.Equal(new SKColor(0x22, 0x22, 0x22), page.GetPixel(x, y));
        Assert.Equal(new SKColor(0xFF, 0, 0), page.GetPixel(x, y + 19));
        // Rows 0 to 19 belong to the picture, so this pixel lies two beyond its left edge and two
        // below its last row; the edge colour goes on there.
        Assert.Equal(new SKColor(0xFF, 0, 0), page.GetPixel(x - 2, y + 21));
    }

    [Fact]
    public void A_feature_s_house_has_its_pieces_cut_to_what_they_show()
    {
        const string Dot = """<svg xmlns="http://www.w3.org/2000/svg" width="40" height="20"><rect x="10" y="5" width="8" height="10"/></svg>""";
        Write("art/games/g002/houses/free/dot.svg", Dot);
        Write("art/games/g002/houses/free/house.json", """{"layers": [{"file": "dot.svg", "order": "back", "upright": [0, 0, 40, 20]}, {"file": "games/g002/symbols/07-a.svg", "order": "back", "wide": [0, 0, 2, 1]}]}""");
        Write("data/content.json", """{"MainGame_{GAME}": ["kit", "{game}", "{game}-*"]}""");
        Bake();
        using var bundle = ZipFile.OpenRead(Assert.Single(Directory.GetFiles(Path.Combine(_root, "out/content"), "g002-free_*.bundle")));
        string[] table = new StreamReader(bundle.GetEntry("pictures.txt")!.Open()).ReadToEnd().Split('\n');
        Assert.EndsWith(" upright", table[0]);
        // The dot fills 8 by 10 of a 40 by 20 drawing, so the table keeps its corner 10,5 and the
        // full size, from which its place can be found again.
        Assert.Equal("trim g002-free/dot 10 5 40 20", table[2]);
        Assert.Contains("\"file\":\"g002-free/dot\"", table[3]);
        Assert.Contains("\"file\":\"g002/a\"", table[3]);
    }

    private IReadOnlyList<string> Bake() => new Bakery(_root, "out/content").Run();

    private void Write(string file, string text)
    {
        string path = Path.Combine(_root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
