using System.Globalization;
using System.Text;

namespace Kavora.Bake;

/// <summary>Pictures on pages, with a table that tells where each one is.</summary>
public class ArtGroup(string name, Sources sources, IReadOnlyList<ArtSource> pictures) : Group(name)
{
    protected Sources Sources { get; } = sources;

    public override IReadOnlyList<string> Inputs => [.. pictures.Select(picture => picture.File)];

    public override IReadOnlyList<Member> Bake()
    {
        CheckNames();
        var drawn = new DrawnPicture[pictures.Count];
        Parallel.For(0, pictures.Count, index =>
        {
            var file = Read(pictures[index]);
            drawn[index] = Rasteriser.Draw(file, pictures[index]) with { Eyes = file.Eyes, Head = file.Head, IsBust = file.IsBust, Turns = file.Turns };
        });

        var parts = drawn.SelectMany(picture => picture.Parts).ToList();
        var plain = drawn.Select(picture => picture.Whole).OfType<Picture>().ToList();
        var lettered = Letter(plain).ToDictionary(picture => picture.Whole.Name);
        parts.AddRange(lettered.Values.Select(picture => picture.Word));
        var wholes = plain.ConvertAll(picture => lettered.GetValueOrDefault(picture.Name)?.Whole ?? picture);
        var turning = drawn.Where(picture => picture.Turns).Select(picture => picture.Name).ToHashSet();
        var smeared = wholes.Where(picture => turning.Contains(picture.Name)).AsParallel().AsOrdered().Select(Smear.Of);
        var pages = Page.Pack([.. wholes, .. lettered.Values.Select(picture => picture.Bare), .. parts.Select(part => part.Picture), .. smeared]);
        (string Name, Page Page, bool IsChinese)[] sheets =
        [
            .. pages.Select((page, index) => (FormattableString.Invariant($"{index}"), page, false)),
            .. pages.Index().Where(page => page.Item.HasWords).Select(page => (FormattableString.Invariant($"{page.Index}-tw"), page.Item, true)),
        ];
        var images = new (byte[] Whole, byte[]? Half)[sheets.Length];
        Parallel.For(0, sheets.Length, index => images[index] = sheets[index].Page.Png(sheets[index].IsChinese));

        var table = new StringBuilder();
        WritePages(table, pages);
        foreach (var figure in drawn.Where(picture => picture.Whole is null))
        {
            table.Append(CultureInfo.InvariantCulture, $"figure {figure.Name} {figure.Size.Width} {figure.Size.Height}\n");
        }

        foreach (var part in parts)
        {
            table.Append(CultureInfo.InvariantCulture, $"part {part.Whole} {part.Part} {part.PivotX} {part.PivotY} {part.OffsetX} {part.OffsetY}\n");
        }

        foreach (var picture in drawn)
        {
            WriteEyes(table, picture);
            if (picture.IsBust)
            {
                table.Append(CultureInfo.InvariantCulture, $"bust {picture.Name}\n");
            }
        }

        WriteFacts(table);
        foreach (var place in pages.SelectMany(page => page.Pictures))
        {
            place.Picture.Bitmap.Dispose();
            place.Picture.Chinese?.Dispose();
        }

        return
        [
            new Member("pictures.txt", table),
            .. images.Zip(sheets, (image, sheet) => new Member($"{sheet.Name}.png", image.Whole)),
            .. images.Zip(sheets).Where(pair => pair.First.Half is not null).Select(pair => new Member($"{pair.Second.Name}-half.png", pair.First.Half!)),
        ];
    }

    protected virtual SvgFile Read(ArtSource picture) => new(picture.File, picture.Text(Sources));

    protected virtual IReadOnlyList<LetteredPicture> Letter(IReadOnlyList<Picture> wholes) => [];

    protected virtual void WriteFacts(StringBuilder table) { }

    private void CheckNames()
    {
        foreach (var same in pictures.GroupBy(picture => picture.Name).Where(same => same.Count() > 1))
        {
            throw new BakeException(same.Last().File, $"is called {same.Key} like {same.First().File}");
        }
    }

    private static void WritePages(StringBuilder table, IReadOnlyList<Page> pages)
    {
        for (int index = 0; index < pages.Count; index++)
        {
            var page = pages[index];
            table.Append(
                CultureInfo.InvariantCulture,
                $"page {index} {page.Width} {page.Height} {(page.Mips ? 1 : 0)}{Form(page.Form)}{(page.HasWords ? " words" : "")}\n");
            foreach (var (picture, x, y) in page.Pictures)
            {
                table.Append(
                    CultureInfo.InvariantCulture,
                    $"pic {picture.Name} {index} {x} {y} {picture.Bitmap.Width} {picture.Bitmap.Height} {picture.Scale}");
                table.Append(CultureInfo.InvariantCulture, $" {string.Join(' ', picture.Cuts.Select(cut => cut.ToString(CultureInfo.InvariantCulture)))}\n");
                if (picture.Trim is { } trim)
                {
                    table.Append(CultureInfo.InvariantCulture, $"trim {picture.Name} {trim.Left} {trim.Top} {trim.Width} {trim.Height}\n");
                }

                if (picture.Height is { } height)
                {
                    table.Append(CultureInfo.InvariantCulture, $"speed {picture.Name.Split('#')[0]} {height}\n");
                }
            }
        }
    }

    /// <summary>Eyes belong to the picture that shows them, which may be a part.</summary>
    private static void WriteEyes(StringBuilder table, DrawnPicture drawn)
    {
        var head = drawn.Parts.FirstOrDefault(part => part.Part == drawn.Head);
        float left = head?.OffsetX ?? 0;
        float top = head?.OffsetY ?? 0;
        foreach (float[] eye in drawn.Eyes)
        {
            table.Append(
                CultureInfo.InvariantCulture,
                $"eye {head?.Picture.Name ?? drawn.Name} {eye[0] - left} {eye[1] - top} {eye[2]} {eye[3]} {eye[4]} {eye[5] - left} {eye[6] - top}\n");
        }
    }

    private static string Form(PageForm form) => form switch
    {
        PageForm.Wide => " wide",
        PageForm.Upright => " upright",
        _ => "",
    };
}
