/*
 * Shows a house picture with a points field under it, and squashes and stretches the picture
 * whenever Hop starts its clip again. Count is left empty here for the caller to fill.
 */
using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>A house with the player's points below it. It hops when a paw comes in.</summary>
internal sealed class HouseSign
{
    private static readonly ClipSet Motion = new(
        "house",
        new Clip(
            "mark-in",
            .5f,
            false,
            new Track("", Moves.ScaleY, (0, 1), (.1f, .86f), (.26f, 1.14f), (.5f, 1)),
            new Track("", Moves.ScaleX, (0, 1), (.1f, 1.1f), (.26f, .95f), (.5f, 1))));

    private readonly Animator _house;

    public HouseSign(Node on, SlotTheme theme, Place wide, Place upright)
    {
        Node = on.Box("houses", 0, 0, 170, 200).Stands(wide, upright);
        Picture = Node.Picture(theme.Own("house-3-inn"), 0, 0, 170);
        _house = new Animator(Picture.Node.TurnAbout(85, 165), Motion);
        Count = Field(Node, theme, 6, 158, 160);
    }

    public Node Node { get; }

    public Image Picture { get; }

    public Label Count { get; }

    /// <summary>
    /// Read afresh on each call, so it gives the label's place in whichever form the sign stands
    /// now.
    /// </summary>
    public Vector2 Door => Count.Node.WorldPosition;

    /// <summary>A display of points.</summary>
    public static Label Field(Node on, SlotTheme theme, float x, float y, float width)
    {
        var field = BarKit.Field(on, x, y, width, 42);
        field.Picture(theme.Own("paw"), -10, -6, 52);
        // At a width of 160 the text is centred on 96 and fitted to 102, so it begins at 45, just
        // right of the paw that ends at 42.
        return field.Text("", width / 2 + 16, 21, new TextLook(27, Face.Gold, 4), fit: width - 58);
    }

    public void Hop() => _house.Play("mark-in", 0);
}
