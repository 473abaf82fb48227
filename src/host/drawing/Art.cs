/*
 * Keeps pictures by name and the facts of each group, both read from text tables, and tells the
 * page pool which image pages to load or drop. Load reads a table line by line through Read, then
 * hands the pages to the pool, unless the table has a list line: such a group sleeps until Wake
 * and can be sent back by Rest. Unload removes a group with its pages, facts and pictures. Without
 * a pool the names and sizes still work, but no page is loaded.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// Pictures by name. Their sizes come from baked tables, readable while a tree is still dormant. A name that nobody has drawn
/// gives a plain tile and is logged once.
/// </summary>
public sealed class Art
{
    /// <summary>
    /// Holds the pictures of loaded groups and also the plain tiles made for unknown names.
    /// </summary>
    private readonly Dictionary<string, Picture> _pictures = [];
    private readonly Dictionary<string, List<PicturePage>> _groups = [];
    private readonly Dictionary<string, ArtFacts> _facts = [];
    /// <summary>
    /// Names whose entry is only a plain tile. A later pic or figure line for the name takes it out
    /// again.
    /// </summary>
    private readonly HashSet<string> _missing = [];
    /// <summary>
    /// Pages that Wake has loaded. Those of a group without a list are loaded by Load and do not
    /// appear here.
    /// </summary>
    private readonly HashSet<PicturePage> _awake = [];
    private readonly IPagePool? _pool;
    private readonly Log _log;
    private readonly PicturePage _whitePage = new(0, "", 1, 1, false, () => Stream.Null);
    /// <summary>
    /// Counts on across groups and Make, so page numbers stay distinct; 0 belongs to the white
    /// page.
    /// </summary>
    private int _nextTexture = 1;

    public Art(Log log, IPagePool? pool)
    {
        _log = log;
        _pool = pool;
        White = new Picture("white", _whitePage, 0, 0, 1, 1, 1, 1);
    }

    public Picture White { get; }

    /// <summary>The words that are baked into pictures are Chinese ones.</summary>
    public bool ShowsChinese
    {
        get;
        set
        {
            if (field != value)
            {
                // Must be set before the reload, because a page's opener reads it to choose the
                // sheet.
                field = value;
                _groups.Values.SelectMany(pages => pages).Where(page => page.HasWords).ToList().ForEach(page => _pool?.Reload(page));
            }
        }
    }

    /// <summary>
    /// Looking up an unknown name enters a tile for it, so the next lookup finds that and logs
    /// nothing. Has asks without this effect.
    /// </summary>
    public Picture this[string name] => _pictures.TryGetValue(name, out var picture) ? picture : Blank(name);

    public bool Has(string name) => _pictures.ContainsKey(name) && !_missing.Contains(name);

    public ArtFacts Facts(string group) => _facts.TryGetValue(group, out var facts) ? facts : ArtFacts.None;

    /// <summary>All pictures of a loaded group.</summary>
    public IEnumerable<Picture> Of(string group) =>
        _groups.TryGetValue(group, out var pages) ? _pictures.Values.Where(picture => pages.Contains(picture.Page)) : [];

    /// <summary>The page with that number, if it is one of a loaded group.</summary>
    public PicturePage? PageOf(int texture) => _groups.Values.SelectMany(pages => pages).FirstOrDefault(page => page.Texture == texture);

    /// <summary>Takes in one baked group; its pages are decoded on workers. Those of a feature's house sleep until <see cref="Wake"/>.</summary>
    public void Load(string group, TextReader table, Func<string, Stream> open)
    {
        if (_groups.ContainsKey(group))
        {
            return;
        }

        var pages = new List<PicturePage>();
        var facts = new ArtFacts();
        while (table.ReadLine() is { } line)
        {
            Read(group, line.Split(' '), pages, facts, open);
        }

        _groups[group] = pages;
        _facts[group] = facts;
        // Known only after the whole table is read, since the list line may stand anywhere in it.
        if (facts.List is null)
        {
            pages.ForEach(page => _pool?.Load(page));
        }
    }

    /// <summary>Brings a sleeping group's pages into memory, as far as this form of the screen shows them. The others go.</summary>
    public void Wake(string group, bool isUpright)
    {
        foreach (var page in _groups.GetValueOrDefault(group, []))
        {
            // A page marked neither upright nor wide is seen in both forms. When the screen turns
            // upright, the wide pages rest and the upright ones load.
            bool isSeen = page.IsUpright is null || page.IsUpright == isUpright;
            // Add is false for a page that is already awake, so waking a group twice loads nothing
            // twice.
            if (isSeen && _awake.Add(page))
            {
                _pool?.Load(page);
            }
            else if (!isSeen)
            {
                Rest(page);
            }
        }
    }

    /// <summary>Nothing shows the group's pictures any more.</summary>
    public void Rest(string group) => _groups.GetValueOrDefault(group, []).ForEach(Rest);

    public void Unload(string group)
    {
        if (!_groups.Remove(group, out var pages))
        {
            return;
        }

        _facts.Remove(group);
        _awake.ExceptWith(pages);
        foreach (var page in pages)
        {
            _pool?.Unload(page);
        }

        // The names are gathered first, so the dictionary does not change under the query. Going
        // by page spares a name that another group has since taken over, and the plain tiles.
        foreach (string name in _pictures.Where(p => pages.Contains(p.Value.Page)).Select(p => p.Key).ToArray())
        {
            _pictures.Remove(name);
        }
    }

    /// <summary>
    /// Also true without a pool and for a group that is not loaded, so it does not prove that the
    /// group exists.
    /// </summary>
    public bool IsReady(string group) =>
        _pool == null || !_groups.TryGetValue(group, out var pages) || pages.TrueForAll(_pool.IsReady);

    /// <summary>A picture that came from outside, for example an avatar.</summary>
    public Picture Make(string name, int width, int height, byte[] encoded)
    {
        // The stream reads the given array itself, not a copy, so the bytes must stay unchanged as
        // long as the page may be opened. The picture is not entered by name; the caller keeps it
        // and hands it to Free.
        var page = new PicturePage(_nextTexture++, name, width, height, true, () => new MemoryStream(encoded, false));
        _pool?.Load(page);
        return new Picture(name, page, 0, 0, 1, 1, width, height);
    }

    /// <summary>Gives back what <see cref="Make"/> made.</summary>
    public void Free(Picture picture) => _pool?.Unload(picture.Page);

    private void Rest(PicturePage page)
    {
        // Only a page that Wake loaded is unloaded, so resting twice does nothing more.
        if (_awake.Remove(page))
        {
            _pool?.Unload(page);
        }
    }

    /// <summary>
    /// The first field names the kind of line, and unknown kinds are skipped. Order matters: a page
    /// comes before its pictures, and a picture before the lines that change it, as a missing name
    /// throws here.
    /// </summary>
    private void Read(string group, string[] field, List<PicturePage> pages, ArtFacts facts, Func<string, Stream> open)
    {
        switch (field[0])
        {
            case "page":
                bool mips = field[4] == "1";
                bool hasWords = field is [.., "words"];
                // Worked out at each opening, not when the table is read. For a page "main" that
                // ends in "words" it gives "main-tw" while ShowsChinese is set, otherwise "main".
                string Sheet() => hasWords && ShowsChinese ? field[1] + "-tw" : field[1];
                pages.Add(new PicturePage(_nextTexture++, group, (int)Number(field[2]), (int)Number(field[3]), mips, () => open(Sheet() + ".png"))
                {
                    HasWords = hasWords,
                    IsUpright = field.Contains("upright") ? true : field.Contains("wide") ? false : null,
                    OpenHalf = mips ? () => open(Sheet() + "-half.png") : null,
                });
                break;
            case "pic":
                // The number is the page's place in this table, from 0, not its texture number.
                _pictures[field[1]] = ReadPicture(field, pages[(int)Number(field[2])]);
                _missing.Remove(field[1]);
                break;
            case "trim":
                _pictures[field[1]] = _pictures[field[1]].Within(Number(field[2]), Number(field[3]), Number(field[4]), Number(field[5]));
                break;
            case "speed":
                var whole = _pictures[field[1]];
                // The "#speed" picture must have been read before this line.
                whole.AtSpeed = _pictures[field[1] + "#speed"].Resized(whole.Width, Number(field[2]));
                break;
            case "figure":
                // Has a size but covers no part of the page. The first page only ties it to the
                // group, so that Of and Unload find it.
                _pictures[field[1]] = new Picture(field[1], pages[0], 0, 0, 0, 0, Number(field[2]), Number(field[3]));
                _missing.Remove(field[1]);
                break;
            case "list":
                // Joining with spaces undoes the split and gives back the text as it stood.
                facts.List = string.Join(' ', field[1..]);
                break;
            case "plate":
                _pictures[field[1]].Plate = new Rect(Number(field[2]), Number(field[3]), Number(field[4]), Number(field[5]));
                break;
            case "eye":
                _pictures[field[1]].Add(new Eye(Number(field[2]), Number(field[3]), Number(field[4]), Number(field[5]), Number(field[6]), Number(field[7]), Number(field[8])));
                break;
            case "bust":
                _pictures[field[1]].IsBust = true;
                break;
            case "part":
                AddPart(_pictures[field[1]], field);
                break;
            case "symbol":
                facts.Add(new SymbolFact((int)Number(field[1]), field[2], field[3]));
                break;
            case "pays":
                facts.Add((int)Number(field[1]), field[2..]);
                break;
            case "line":
                facts.AddLine(field[1], [.. field[2..].Select(row => (int)Number(row))]);
                break;
            case "number":
                facts.AddNumber(field[1], decimal.Parse(field[2], CultureInfo.InvariantCulture));
                break;
            case "wheel":
                facts.AddWheel(field[2..]);
                break;
            case "mascot":
                facts.Mascot = field[1];
                break;
            case "passes":
                facts.Passes = (field[1], Color.Hex(Convert.ToUInt32(field[2], 16)));
                break;
            case "window":
                facts.AddWindow(new Vector2(Number(field[1]), Number(field[2])));
                break;
            case "seam":
                facts.Seam = Number(field[1]);
                break;
            case "high-seam":
                facts.HighSeam = Number(field[1]);
                break;
            case "foot":
                facts.Foot = Number(field[1]);
                break;
            case "ground":
                facts.Ground = Number(field[1]);
                break;
            case "light":
                facts.Light = new Vector2(Number(field[1]), Number(field[2]));
                break;
            case "colour":
                facts.Add(field[1], Color.Hex(Convert.ToUInt32(field[2], 16)));
                break;
        }
    }

    private void AddPart(Picture whole, string[] field)
    {
        var part = new PicturePart(field[2], _pictures[whole.Name + "#" + field[2]], Number(field[3]), Number(field[4]), Number(field[5]), Number(field[6]));
        // A word becomes Word and Bare only if the "#bare" picture was read earlier; otherwise it
        // is added like other parts.
        if (part.Name == "word" && _pictures.TryGetValue(whole.Name + "#bare", out var bare))
        {
            whole.Word = part;
            whole.Bare = bare;
            return;
        }

        whole.Add(part);
    }

    private static Picture ReadPicture(string[] field, PicturePage page)
    {
        float x = Number(field[3]);
        float y = Number(field[4]);
        float w = Number(field[5]);
        float h = Number(field[6]);
        float scale = Number(field[7]);
        // Turns pixels into shares of the page, and the size into units by the scale. On a page of
        // 1024 by 512, a picture at 256, 128 of 256 by 128 with scale 2 runs from .25 to .5 both
        // ways and measures 128 by 64.
        return new Picture(field[1], page, x / page.Width, y / page.Height, (x + w) / page.Width, (y + h) / page.Height, w / scale, h / scale)
        {
            Cuts = new Cuts(Number(field[8]), Number(field[9]), Number(field[10]), Number(field[11])),
        };
    }

    /// <summary>
    /// The invariant culture reads "0.5" alike on a machine that writes a decimal comma.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private Picture Blank(string name)
    {
        _missing.Add(name);
        _log.StandIn($"picture '{name}' does not exist; a plain tile stands in");
        return _pictures[name] = new Picture(name, _whitePage, 0, 0, 1, 1, 96, 96);
    }
}
