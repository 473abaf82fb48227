/*
 * Builds one swinging leaf of a gate from layered pictures: ground, two fields, a carving where
 * the dress has one, and the frame. The constructor sets up everything; later the form callbacks
 * refit frame and carving. Each DoorPiece is given the door's own node, whose horizontal scale
 * GateLeaves moves, so that they all turn as one.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A door in the house's own frame, with a large and a small raised field and a symbol carved in the large one.</summary>
internal sealed class Door : Component
{
    private const float FrameScale = .62f;
    private const float LowField = .3f;
    private const float Inset = 6;
    private const float CarvingPart = .74f;

    private static readonly Color Shade = new(.45f, .4f, .5f);

    public Door(Node node, GateDress dress, int side)
        : base(node)
    {
        _ = new DoorPiece(new Node(node, "ground").Fill(), World.Art.White, node) { Color = dress.Enamel * Shade };
        AddField("low", 0, LowField);
        var high = AddField("high", LowField, 1);
        if (dress.Carving(side) is { } carving)
        {
            // The dark copy comes first, 3 to the right and 6 down, to lie as a shadow under the
            // bright one.
            AddCarving(high, carving, new Vector2(3, -6), dress.Dark.Fade(.55f));
            AddCarving(high, carving, default, dress.Enamel.Toward(Color.White, .3f));
        }

        var frame = new DoorPiece(new Node(node, "frame").Fill(), dress.Frame, node);
        node.OnForm(isUpright => frame.CutScale = FrameScale * (isUpright ? .75f : 1));

        Node AddField(string name, float from, float to)
        {
            var field = new Node(node, name) { AnchorMin = new Vector2(0, from), AnchorMax = new Vector2(1, to), SizeDelta = new Vector2(-2 * Inset) };
            _ = new DoorPiece(new Node(field, "panel").Fill(), dress.Piece("panel"), node) { Color = dress.Enamel };
            _ = new DoorPiece(new Node(field, "gloss").Fill(), dress.Piece("gloss"), node);
            return field;
        }

        void AddCarving(Node field, Picture picture, Vector2 aside, Color colour)
        {
            var carving = new Node(field, "carving") { Position = aside };
            _ = new DoorPiece(carving, picture, node) { Color = colour };
            // The smaller ratio keeps the proportions and fits both ways: 200 by 100 in a field of
            // 300 by 400 is scaled by 1.5 * .74 to 222 by 111.
            field.OnForm(_ => carving.SizeDelta = new Vector2(picture.Width, picture.Height) * (CarvingPart * Math.Min(field.Size.X / picture.Width, field.Size.Y / picture.Height)));
        }
    }
}
