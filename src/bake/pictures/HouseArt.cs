using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace Kavora.Bake;

/// <summary>The house that a feature goes to: the pieces that its list names, the strip in its colours, and the list itself.</summary>
public sealed class HouseArt : ArtGroup
{
    private const string Strip = "art/slot-kit/reel-strip.svg";

    private static readonly string[] Motions = ["lives", "drifts", "sways", "rides", "blinks", "passes", "answers"];

    private static readonly string[] Gates = ["doors", "curtain", "shutter", "bars"];

    /// <summary>Where a layer of the house can stand. The last six are put up by the machines that have them.</summary>
    private static readonly string[] Orders = ["backdrop", "back", "host", "prop", "front", "land", "edge", "hedge", "sign", "tower", "joint"];

    private static readonly string[] Neighbours = ["reels", "jackpots"];

    private static readonly string[] LayerKeys = ["file", "order", "wide", "upright", "does", "late", "first", "stays", "rows", "high", "tall", "sky", "note"];

    /// <summary>What a house's list may name. The last line is for whoever draws.</summary>
    private static readonly string[] Keys =
    [
        "colours", "layers", "fits", "dress", "hides", "takes", "jackpots", "reels", "floor", "gate", "seal", "doorway", "heard", "heardHome", "lasts", "lastsHome", "topBar", "pieces", "places",
        "cards", "comes", "cold", "sets", "window", "way", "point", "walker", "trail", "pays", "climb", "wheel", "beside",
        "feature", "says",
    ];

    private readonly string _themeFile;
    private readonly JsonObject _list;

    private HouseArt(string name, Sources sources, string themeFile, string listFile, JsonObject list, IReadOnlyList<ArtSource> pictures) : base(name, sources, pictures)
    {
        _themeFile = themeFile;
        _list = list;
        Inputs = [.. base.Inputs, listFile, themeFile, GameArt.DrawnIn];
    }

    public override IReadOnlyList<string> Inputs { get; }

    public static IEnumerable<HouseArt> All(Sources sources) =>
        from game in sources.Folders(GameArt.Folder)
        from feature in sources.Folders($"{GameArt.Folder}/{game}/houses")
        select Of(sources, game, feature);

    private static HouseArt Of(Sources sources, string game, string feature)
    {
        string name = $"{game}-{feature}";
        string folder = $"{GameArt.Folder}/{game}/houses/{feature}";
        string file = $"{folder}/house.json";
        var list = JsonFile.Read<JsonObject>(sources, file);
        Know("it says", list.Select(entry => entry.Key), Keys);
        Know("its gate is", [(string?)list["gate"]], Gates);
        var pictures = new Dictionary<string, ArtSource>();
        foreach (var layer in list["layers"]?.AsArray().OfType<JsonObject>() ?? [])
        {
            string? does = (string?)layer["does"];
            Know($"{layer["file"]} says", layer.Select(entry => entry.Key), LayerKeys);
            Know($"{layer["file"]} has the order", [(string?)layer["order"]], Orders);
            Know($"{layer["file"]} does", [does], Motions);
            Know($"{layer["file"]} stays with", [(string?)layer["stays"]], Neighbours);
            var form = !StandsIn(layer, "upright") ? PageForm.Wide : !StandsIn(layer, "wide") ? PageForm.Upright : PageForm.Both;
            NamePicture(layer, "file", form, does == "lives" ? PictureCut.Parts : PictureCut.Trimmed);
        }

        NamePictures(list);
        if (sources.Has($"{folder}/frame.svg"))
        {
            Take("frame", $"{folder}/frame.svg", PageForm.Both, PictureCut.Trimmed);
        }

        if (list["colours"]?["reelMiddle"] is not null)
        {
            Take("reel-strip", Strip, PageForm.Both, PictureCut.Trimmed);
        }

        return new HouseArt(name, sources, $"{GameArt.Folder}/{game}/theme.json", file, list, [.. pictures.Values]);

        // The client passes over what it does not know, and a piece would be gone without a word.
        void Know(string what, IEnumerable<string?> words, string[] known)
        {
            if (words.FirstOrDefault(word => word is not null && !known.Contains(word)) is { } slip)
            {
                throw new BakeException(file, $"{what} \"{slip}\", which is none of {string.Join(", ", known)}");
            }
        }

        // With another count of reel sets it may stand where it does not otherwise.
        bool StandsIn(JsonObject layer, string form) =>
            layer[form] is not null || (list["sets"] as JsonObject)?.Any(count => count.Value is JsonObject fit && fit[form]?[(string)layer["file"]!] is not null) == true;

        void NamePictures(JsonNode? node)
        {
            foreach (var inner in node as JsonArray ?? [])
            {
                NamePictures(inner);
            }

            foreach (var (key, value) in (node as JsonObject)?.ToList() ?? [])
            {
                if (value is JsonValue text && text.TryGetValue(out string? word) && word.EndsWith(".svg", StringComparison.Ordinal))
                {
                    NamePicture((JsonObject)node!, key, PageForm.Both, PictureCut.WholeAndParts);
                }
                else
                {
                    NamePictures(value);
                }
            }
        }

        // The list names files, the client knows pictures. Those of the machine and of the kits lie in their own groups.
        void NamePicture(JsonObject thing, string key, PageForm form, PictureCut cut)
        {
            string drawn = (string)thing[key]!;
            string[] steps = drawn.Split('/');
            thing[key] = steps switch
            {
                [var own] => Take(Path.GetFileNameWithoutExtension(own), $"{folder}/{own}", form, cut),
                ["..", var other, var piece] => Take($"{other}-{Path.GetFileNameWithoutExtension(piece)}", $"{folder}/../{other}/{piece}", form, cut),
                ["games", var owner, ..] => GameArt.PictureName(owner, drawn),
                _ => Path.ChangeExtension(drawn, null),
            };
        }

        string Take(string piece, string path, PageForm form, PictureCut cut)
        {
            string picture = $"{name}/{piece}";
            var known = pictures.GetValueOrDefault(picture);
            pictures[picture] = new ArtSource(picture, path)
            {
                Form = known is null || known.Form == form ? form : PageForm.Both,
                Cut = known is null || known.Cut == cut ? cut : PictureCut.WholeAndParts,
            };
            return picture;
        }
    }

    protected override SvgFile Read(ArtSource picture)
    {
        if (picture.File != Strip)
        {
            return base.Read(picture);
        }

        var theme = Theme.Read(Sources, _themeFile);
        foreach (var (role, colour) in _list["colours"]!.AsObject())
        {
            if (theme.Colours.ContainsKey(role))
            {
                theme.Colours[role] = (string)colour!;
            }
        }

        return new SvgFile(Strip, theme.Recolour(Sources.Text(Strip), Theme.Read(Sources, GameArt.DrawnIn)));
    }

    protected override void WriteFacts(StringBuilder table) => table.Append(CultureInfo.InvariantCulture, $"list {_list.ToJsonString()}\n");
}
