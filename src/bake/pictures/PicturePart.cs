/*
 * Splits an SVG drawing into parts that can move, guided by the list in its first comment. Find
 * reads the list, Listed turns it into ids that the drawing has, and MarkParts numbers runs of
 * shapes in a copy. Then Only makes a drawing for each number, and Pivot looks up the turning
 * point in the list. A part's number is its place in the result and in the drawing order.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Kavora.Bake;

/// <summary>
/// A movable group of a picture. The picture's comment lists them: "Groups: box, lid (turns about 90,76)".
/// What no listed group holds goes into parts called "still", so that all parts over each other are the picture.
/// </summary>
public sealed partial record PicturePart(string Name, float? PivotX, float? PivotY, XDocument Drawing)
{
    private const string Mark = "data-part";

    public static IReadOnlyList<PicturePart> Find(SvgFile svg)
    {
        // The comment is taken with its delimiters, since GroupList looks for the closing one.
        // Without a comment or a list the match is empty.
        string list = GroupList().Match(string.Concat(svg.Drawing.Root!.Nodes().OfType<XComment>().Take(1))).Value;
        if (list.Length == 0)
        {
            return [];
        }

        // The marks go onto a copy, so that the drawing of svg stays unchanged.
        var marked = new XDocument(svg.Drawing);
        var shapes = marked.Root!.Descendants().Where(shape => !shape.AncestorsAndSelf(SvgFile.Svg + "defs").Any());
        var listed = Listed(list, [.. shapes.Attributes("id").Select(id => id.Value)]);
        var names = MarkParts(marked.Root!, listed);
        // A single part would only be the whole picture again.
        if (names.Count < 2)
        {
            return [];
        }

        return [.. names.Select((name, index) =>
        {
            var (x, y) = Pivot(list, name, listed);
            return new PicturePart(name, x, y, Only(marked, index));
        })];
    }

    /// <summary>The ids that the list names: alone, as "lamp-1 to lamp-4" or as "lamp-*".</summary>
    private static HashSet<string> Listed(string list, IReadOnlyList<string> ids)
    {
        // Remarks go first, or words within them, such as "turns", could pass for ids.
        string plain = Remark().Replace(list, "");
        var words = Word().Matches(plain).Select(match => match.Value).ToHashSet();
        // Word finds only the two ends of a range. Here "lamp-1 to lamp-4" adds lamp-2 and lamp-3
        // as well.
        foreach (Match range in NumberRange().Matches(plain))
        {
            int first = int.Parse(range.Groups[2].Value, CultureInfo.InvariantCulture);
            int last = int.Parse(range.Groups[3].Value, CultureInfo.InvariantCulture);
            for (int number = first; number <= last; number++)
            {
                words.Add(range.Groups[1].Value + number.ToString(CultureInfo.InvariantCulture));
            }
        }

        // Starts from the drawing's ids, so words that are no id, such as "to", drop out.
        return [.. ids.Where(id => words.Contains(id) || words.Any(word => word.EndsWith('*') && id.StartsWith(word[..^1], StringComparison.Ordinal)))];
    }

    /// <summary>Marks each shape with the number of its part and returns the parts' names in drawing order.</summary>
    private static List<string> MarkParts(XElement root, HashSet<string> listed)
    {
        var names = new List<string>();
        string current = "";
        Visit(root, "still");
        return names;

        void Visit(XElement parent, string owner)
        {
            foreach (var shape in parent.Elements().Where(shape => shape.Name != SvgFile.Svg + "defs"))
            {
                string? id = shape.Attribute("id")?.Value;
                string part = id is not null && listed.Contains(id) ? id : owner;
                // A shape that holds listed ones gets no mark itself, only what is in it does. It
                // thus stays in the drawing of each part, and its transforms still apply.
                if (shape.Descendants().Attributes("id").Any(inner => listed.Contains(inner.Value)))
                {
                    Visit(shape, part);
                    continue;
                }

                // A new part starts whenever the owner changes, which keeps the drawing order.
                // With lid between two unlisted shapes the names are still, lid and still-2.
                if (part != current)
                {
                    current = part;
                    names.Add(Unused(part));
                }

                shape.SetAttributeValue(Mark, names.Count - 1);
            }
        }

        string Unused(string name)
        {
            string free = name;
            // A numbered name must not be a listed id: where lid-2 is listed, the second run of
            // lid becomes lid-3.
            for (int number = 2; names.Contains(free) || (free != name && listed.Contains(free)); number++)
            {
                free = $"{name}-{number}";
            }

            return free;
        }
    }

    /// <summary>The drawing with this part alone. The others stay as definitions, for shapes that repeat them.</summary>
    private static XDocument Only(XDocument marked, int part)
    {
        var drawing = new XDocument(marked);
        string number = part.ToString(CultureInfo.InvariantCulture);
        // ToList is needed because the loop changes the tree that it searches.
        foreach (var other in drawing.Descendants().Where(shape => shape.Attribute(Mark) is { } mark && mark.Value != number).ToList())
        {
            other.ReplaceWith(new XElement(SvgFile.Svg + "defs", other));
        }

        return drawing;
    }

    private static (float? X, float? Y) Pivot(string list, string name, HashSet<string> listed)
    {
        // The name must stand alone: lid is not found in lid-2. A name that the list does not
        // spell out, such as one that only a wildcard covers, has no pivot.
        int start = Regex.Match(list, $@"(?<![\w-]){Regex.Escape(name)}(?![\w-])") is { Success: true } found ? found.Index + name.Length : -1;
        if (start < 0)
        {
            return (null, null);
        }

        // Looks no further than the next listed id, so box in "box, lid (turns about 90,76)" does
        // not take the point of lid.
        int end = Word().Matches(list, start).FirstOrDefault(word => listed.Contains(word.Value))?.Index ?? list.Length;
        var point = TurningPoint().Match(list[start..end]);
        if (!point.Success)
        {
            return (null, null);
        }

        return (float.Parse(point.Groups[1].Value, CultureInfo.InvariantCulture), float.Parse(point.Groups[2].Value, CultureInfo.InvariantCulture));
    }

    [GeneratedRegex(@"\bGroups?\b.*(?=-->)", RegexOptions.Singleline)]
    private static partial Regex GroupList();

    [GeneratedRegex(@"\([^)]*\)")]
    private static partial Regex Remark();

    [GeneratedRegex(@"[a-z][a-z0-9-]*\*?")]
    private static partial Regex Word();

    [GeneratedRegex(@"([a-z][a-z-]*-)(\d+) to \1(\d+)")]
    private static partial Regex NumberRange();

    [GeneratedRegex(@"about (-?[\d.]+),(-?\d+(?:\.\d+)?)")]
    private static partial Regex TurningPoint();
}
