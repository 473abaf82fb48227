/*
 * Lays out rule pages as nodes under the holder, scaled to the room it is given. Book is the way
 * in: it takes the pays from the table, shows lines or ways, adds a further set of lines if the
 * book names one, and passes each remaining page to Explain. Pages start in Sheet, which also
 * appends them to Pages, so the order of the calls is the order in which a reader meets them.
 * Explain puts pictures or prizes into Gallery and the rules into Beside, and both places follow
 * from whether the room is higher than wide.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Lays out rule pages in one form of the screen: a heading, pictures on a dark ground, and the rules beside or below them.</summary>
public sealed partial class RuleSheets(Node holder, SlotTheme theme, RuleFacts facts, Place room)
{
    private const float LeastSize = 24;
    private const float GreatestSize = 34;
    private const float Top = 62;
    private const float Bullet = 36;
    private const float Margin = 14;

    public List<Node> Pages { get; } = [];

    private bool IsUpright => room.Height > room.Width;

    /// <summary>
    /// A room of 616 by 860 gets a field 380 high across its full width, and one of 920 by 440 gets
    /// a field 420 wide and 378 high. Beside repeats these numbers with a gap of 16 or 24 added, so
    /// the two have to change together.
    /// </summary>
    private Place Gallery => IsUpright ? new(0, Top, room.Width, 380) : new(0, Top, 420, room.Height - Top);

    private Place Beside => IsUpright ? new(0, Top + 396, room.Width, room.Height - Top - 396) : new(444, Top, room.Width - 444, room.Height - Top);

    public void Book(RuleBook book, int reels, int rows)
    {
        // Symbols may share an id, and each id is kept once. Ids without pays are dropped here,
        // which lets the sort for the ways read the last pay of each without a check. The
        // invariant culture reads "2.5" alike in every locale.
        var table = facts.Table;
        (int, decimal[])[] pays = [.. table.Symbols.Select(symbol => symbol.Id).Distinct().Where(id => table.Pays(id).Count > 0)
            .Select(id => (id, table.Pays(id).Select(pay => decimal.Parse(pay, CultureInfo.InvariantCulture)).ToArray()))];
        if (table.Lines().Count > 0)
        {
            Pays("rule_pays_lines", pays);
            Lines("rule_lines", table.Lines());
        }
        else
        {
            Pays("rule_pays_ways", pays);
            Ways(reels, rows, [.. pays.OrderByDescending(pay => pay.Item2[^1]).Select(pay => pay.Item1)]);
        }

        // This pattern also tests for null, so a book without further lines skips the block.
        if (book.MoreLines is var (set, key))
        {
            Lines(key, table.Lines(set));
        }

        foreach (var page in book.Pages)
        {
            Explain(page);
        }
    }

    /// <summary>One of several equal fields that fill a place row by row; a last row that is not full stands in the middle.</summary>
    private static Place Field(Place all, int index, int count, int columns, float gap = 0)
    {
        // With 5 fields in 3 columns, the division rounded up gives 2 rows. Index 3 falls in row
        // 1, where 2 fields are left, so that row is moved right by half a field. Half the gap is
        // taken off at each edge, which leaves a full gap between neighbours.
        int row = index / columns;
        var size = new Vector2(all.Width / columns, all.Height / ((count + columns - 1) / columns));
        float left = (columns - Math.Min(columns, count - row * columns)) * size.X / 2;
        return new Place(all.X + left + index % columns * size.X + gap / 2, all.Y + row * size.Y + gap / 2, size.X - gap, size.Y - gap);
    }

    private static Label Line(Node on, string text, Place place, TextLook look, Align align = Align.Middle) =>
        new(on.Box("text", place.X, place.Y, place.Width, place.Height), look) { Text = text, Rich = true, Align = align, FitWidth = place.Width };

    private void Explain(RulePage page)
    {
        // The first line is the heading. A last line such as "=One;Two" is no rule but holds the
        // captions "One" and "Two", matched to the pictures by index, so there must be at least
        // one for each picture.
        string[] text = facts.Lines(page.Key);
        string[] captions = text[^1].StartsWith('=') ? text[^1][1..].Split(';') : [];
        string[] adds = [.. page.Adds, .. page.Prizes is null ? [] : (string[])["rule_jackpots_grow"]];
        var sheet = Sheet(text[0]);
        if (page.Prizes is { } prizes)
        {
            Prizes(Ground(sheet), prizes);
        }
        else
        {
            Pictures(Ground(sheet), page.Pictures, captions);
        }

        // The range leaves out the heading and, if there are captions, the last line too; the
        // added rules follow the page's own.
        Rules(sheet, [.. text[1..(captions.Length > 0 ? ^1 : ^0)], .. adds.SelectMany(key => facts.Lines(key))]);
    }

    private Node Sheet(string heading)
    {
        var sheet = new Node(holder, "page").Fill();
        Pages.Add(sheet);
        Line(sheet, heading, new Place(0, 6, room.Width, 44), new TextLook(42, Face.Gold, 7));
        return sheet;
    }

    /// <summary>Begins a page whose one sentence stands under the heading; the answer is the room that is left.</summary>
    private (Node Sheet, Place Below) Table(string[] text)
    {
        var sheet = Sheet(text[0]);
        float height = IsUpright ? 70 : 36;
        var sentence = sheet.Paragraph(text[1], 0, Top - 6, room.Width, height, Looks.Row, Align.Middle);
        (sentence.Rich, sentence.AlignY) = (true, AlignY.Middle);
        return (sheet, new Place(0, Top + height, room.Width, room.Height - Top - height));
    }

    private Node Ground(Node sheet) => Dark(sheet, Gallery);

    /// <summary>Adds a field in the dark of the machine's board.</summary>
    private Node Dark(Node sheet, Place place) => sheet.Bar(theme.Piece("slot-kit/row-dark"), place.X, place.Y, place.Width, place.Height).Node;

    /// <summary>Writes the rules one below the other, as large as all of them fit.</summary>
    private void Rules(Node sheet, string[] rules)
    {
        // The labels get their final width before they are measured, because wrapping decides
        // their height. Their height of 1 is provisional until the last loop places them.
        var place = Beside;
        Label[] labels = [.. rules.Select(rule => new Label(sheet.Box("rule", 0, 0, place.Width - Bullet - 4, 1), Looks.Row)
        {
            Text = rule, Rich = true, Wraps = true, Align = Align.Left,
        })];
        float size = GreatestSize;
        // Tries 34, 32 and so on down to 24 and stops there even if the rules are still too high;
        // the Math.Max below then keeps the first one at the top of the place.
        while (HeightAt(size) > place.Height && size > LeastSize)
        {
            size -= 2;
        }

        float y = place.Y + Math.Max(0, place.Height - HeightAt(size)) / 2;
        foreach (var label in labels)
        {
            float height = label.PreferredHeight;
            sheet.Picture("kit/star", place.X, y + size * Fonts.LineHeight / 2 - 13, 26);
            label.Node.At(place.X + Bullet, y, place.Width - Bullet - 4, height);
            y += height + size / 2;
        }

        // Measuring also sets the look of all labels, so the last call must be made with the
        // chosen size before PreferredHeight is read for placing. Three rules at size 30 add two
        // gaps of 15.
        float HeightAt(float letters)
        {
            Array.ForEach(labels, label => label.Look = new TextLook(letters));
            return labels.Sum(label => label.PreferredHeight) + (labels.Length - 1) * letters / 2;
        }
    }

    private void Pictures(Node ground, RulePicture[] pictures, string[] captions)
    {
        // Measured from the corner of the dark field, not of the page, since the pictures become
        // children of the ground.
        var inside = new Place(Margin, Margin, Gallery.Width - 2 * Margin, Gallery.Height - 2 * Margin);
        int columns = pictures.Length switch
        {
            1 => 1,
            > 4 => 3,
            _ => IsUpright ? pictures.Length : 2,
        };
        float caption = captions.Length > 0 ? 50 : 0;
        int rows = (pictures.Length + columns - 1) / columns;
        // A row needs at most a square as wide as its column, up to 340, plus caption and margin.
        // Two pictures without captions in a gallery of 420 by 378 need one row of 196 + 14 = 210,
        // which is then centred at Y 84.
        float height = Math.Min(inside.Height, rows * (Math.Min(inside.Width / columns, 340) + caption + Margin));
        inside = inside with { Y = (Gallery.Height - height) / 2, Height = height };
        EffectKit.Rays(ground, Gallery.Width / 2, Gallery.Height / 2, Math.Min(Gallery.Width, Gallery.Height), .4f);
        foreach (var (index, picture) in pictures.Index())
        {
            var field = Field(inside, index, pictures.Length, columns, 4);
            Picture(ground, picture, field with { Height = field.Height - caption });
            if (caption > 0)
            {
                var look = new TextLook(columns > 2 ? 22 : 26);
                var words = ground.Paragraph(captions[index], field.X, field.Y + field.Height - caption + 6, field.Width, caption + 4, look, Align.Middle);
                words.Rich = true;
            }
        }
    }

    private void Picture(Node on, RulePicture shown, Place field)
    {
        var picture = on.World.Art[shown.In(theme)];
        // The smaller ratio keeps the whole picture inside the field undistorted, and 2.2 limits
        // the enlargement: a picture of 80 by 80 in a field of 192 by 206 could grow 2.4 times but
        // ends 176 wide.
        float scale = Math.Min(Math.Min(field.Width / picture.Width, field.Height / picture.Height), 2.2f);
        var size = new Vector2(picture.Width, picture.Height) * scale;
        var node = on.Box("picture", field.X + (field.Width - size.X) / 2, field.Y + (field.Height - size.Y) / 2, size.X, size.Y);
        _ = new Image(node, shown.Plate is null ? picture : picture.Bare);
        if (shown.Plate is { } word)
        {
            // The plate is measured in the picture's own pixels, so its centre, height and width
            // all take the same scale as the picture.
            var plate = picture.Plate;
            node.Text(word, plate.CenterX * scale, plate.CenterY * scale, new TextLook(plate.H * scale * .85f), fit: plate.W * scale);
        }
    }
}
