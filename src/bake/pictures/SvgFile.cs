/*
 * Parses one SVG text and turns the data attributes of its root into checked values. The
 * constructor does all the work in a fixed order: parse, test the root, read the sizes, then cuts,
 * eyes and flags, and last look up the references inside the drawing. The first fault ends it with
 * a BakeException that carries name, line and column, so an instance that exists has passed these
 * checks.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Kavora.Bake;

/// <summary>A picture's source: its size, its nine-slice cuts and its drawing.</summary>
public sealed partial class SvgFile
{
    public static readonly XNamespace Svg = "http://www.w3.org/2000/svg";

    public string Name { get; }
    public XDocument Drawing { get; }
    public float Width { get; }
    public float Height { get; }

    /// <summary>Left, top, right and bottom, in the picture's own units.</summary>
    public IReadOnlyList<float> Cuts { get; }

    /// <summary>For each eye: its middle, half its width and height, half its outline, and a point of the skin beside it.</summary>
    public IReadOnlyList<float[]> Eyes { get; }

    /// <summary>The group that holds the eyes.</summary>
    public string? Head { get; }

    /// <summary>The figure ends in a straight cut, which something else has to hide.</summary>
    public bool IsBust { get; }

    /// <summary>The picture is seen on turning reels, as all symbols are.</summary>
    public bool Turns { get; }

    public SvgFile(string name, string text)
    {
        Name = name;
        Drawing = Parse(name, text);
        var root = Drawing.Root!;
        if (root.Name != Svg + "svg")
        {
            throw Fault(root, "this is no SVG picture");
        }

        // Both sizes must be known before ReadCuts, which compares the cuts with them.
        Width = Length(root, "width");
        Height = Length(root, "height");
        Cuts = ReadCuts(root);
        // Eyes are parted by a comma and a blank, the numbers within one by single blanks. Without
        // the attribute the list is empty; an attribute that is present but empty counts as one
        // bad eye and fails.
        Eyes = [.. (root.Attribute("data-eyes")?.Value.Split(", ") ?? []).Select(eye => ReadEye(root, eye))];
        Head = root.Attribute("data-head")?.Value;
        IsBust = root.Attribute("data-figure")?.Value switch
        {
            null => false,
            "bust" => true,
            var other => throw Fault(root, $"data-figure \"{other}\" is not \"bust\""),
        };
        // The switch binds tighter than ||, so a name with "/symbols/" in it turns whatever
        // data-turns says, and the attribute is then not read.
        Turns = name.Contains("/symbols/", StringComparison.Ordinal) || root.Attribute("data-turns")?.Value switch
        {
            null => false,
            "reel" => true,
            var other => throw Fault(root, $"data-turns \"{other}\" is not \"reel\""),
        };
        CheckReferences(root);
    }

    /// <summary>
    /// Builds the exception and leaves the throw to the caller, so it fits into throw expressions.
    /// The position is known because Parse asks for line info.
    /// </summary>
    public BakeException Fault(XObject place, string fault)
    {
        var line = (IXmlLineInfo)place;
        return new BakeException(Name, line.LineNumber, line.LinePosition, fault);
    }

    private static XDocument Parse(string name, string text)
    {
        try
        {
            return XDocument.Parse(text, LoadOptions.SetLineInfo | LoadOptions.PreserveWhitespace);
        }
        catch (XmlException error)
        {
            throw new BakeException(name, error.LineNumber, error.LinePosition, error.Message);
        }
    }

    private float Length(XElement root, string attribute)
    {
        string? value = root.Attribute(attribute)?.Value;
        bool valid = float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float length) && length > 0;
        return valid ? length : throw Fault(root, $"{attribute} \"{value}\" is no size in pixels");
    }

    /// <summary>One number cuts all sides, two cut left and right, top and bottom, four go round from the left.</summary>
    private float[] ReadCuts(XElement root)
    {
        string? value = root.Attribute("data-cut")?.Value;
        if (value is null)
        {
            return [0, 0, 0, 0];
        }

        var cuts = new List<float>();
        foreach (string word in value.Split(' '))
        {
            if (!float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float cut) || cut < 0)
            {
                throw Fault(root, $"data-cut \"{value}\" is no list of sizes");
            }

            cuts.Add(cut);
        }

        float[] sides = cuts.Count switch
        {
            1 => [cuts[0], cuts[0], cuts[0], cuts[0]],
            2 => [cuts[0], cuts[1], cuts[0], cuts[1]],
            4 => [.. cuts],
            _ => throw Fault(root, $"data-cut \"{value}\" has {cuts.Count} numbers, not 1, 2 or 4"),
        };
        // The order is left, top, right, bottom: "12" on a picture 20 wide gives 12 + 12 = 24 and
        // fails, while "12 4" on 30 by 10 gives 24 and 8 and passes.
        if (sides[0] + sides[2] > Width || sides[1] + sides[3] > Height)
        {
            throw Fault(root, $"data-cut \"{value}\" leaves no middle");
        }

        return sides;
    }

    private float[] ReadEye(XElement root, string eye)
    {
        // A word that is no number becomes NaN, so the test for finite values below refuses it
        // together with infinities.
        float[] numbers = [.. eye.Split(' ').Select(word => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : float.NaN)];
        return numbers.Length == 7 && numbers.All(float.IsFinite) ? numbers : throw Fault(root, $"data-eyes \"{eye}\" is no list of 7 numbers");
    }

    private void CheckReferences(XElement root)
    {
        // Ids are gathered first, so a reference may point forward in the drawing. The root's own
        // id is not among them.
        var ids = root.Descendants().Attributes("id").Select(id => id.Value).ToHashSet();
        foreach (var attribute in root.Descendants().Attributes())
        {
            // An href, with or without a namespace prefix, is tested for "#id"; other attributes
            // count if they begin with url(#id). For "url(#sky) red" group 1 is "sky". Values that
            // do not match, such as a link to another document, are passed over.
            var match = attribute.Name.LocalName == "href" ? Target().Match(attribute.Value) : PaintTarget().Match(attribute.Value);
            if (match.Success && !ids.Contains(match.Groups[1].Value))
            {
                throw Fault(attribute, $"nothing has the id \"{match.Groups[1].Value}\"");
            }
        }
    }

    [GeneratedRegex("^#(.+)$")]
    private static partial Regex Target();

    [GeneratedRegex(@"^url\(#(.+?)\)")]
    private static partial Regex PaintTarget();
}
