/*
 * Shows a free-game count on a slab that slides up from a sunk position. The constructor builds
 * the slab and puts it away; MoveUpBoard raises it with a blank number and hands back the tween.
 * SetFreeSpins writes the count and has to come after MoveUpBoard, which would wipe it.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G006;

/// <summary>The slab that rises from behind the reels and counts the towers' free games.</summary>
public sealed class G006_FreeSpinBoard : Component
{
    private const float MoveTime = .5f;
    private const float Width = 580;

    /// <summary>
    /// Ten more than the height of the plate, so the sunk slab lies wholly clear of its resting
    /// place.
    /// </summary>
    private static readonly Vector2 Sunk = new(0, -110);

    private readonly Label _textNum;
    private readonly OneShot _countFlash;

    public G006_FreeSpinBoard(Node screen, SlotTheme theme)
        : base(screen.Box("slab", 0, 0, 1, 1).Stands(new Place(350, 62, Width, 100), new Place(70, 374, Width, 100)))
    {
        RowKit.Plate(Node, 0, 0, Width, 100);
        Node.Picture(theme.Own("fire-tower"), 20, 2, 88);
        Node.Text("", 270, 46, new TextLook(44, Edge: 8), fit: 290).Says("slot_free_games");
        _countFlash = OneShotKit.Flash(Node, 490, 46, 240);
        _textNum = Node.Text("", 490, 46, new TextLook(70, Face.Gold, 12));
        Init();
    }

    /// <summary>Puts the board away at once.</summary>
    public void Init()
    {
        // A rise still under way would go on moving the node after the reset.
        World.Tweens.Kill(Node);
        Node.Shift = Sunk;
        Node.Active = false;
    }

    public Tween MoveUpBoard()
    {
        _textNum.Text = "";
        Node.Active = true;
        World.Tweens.Kill(Node);
        return World.Tweens.Shift(Node, Vector2.Zero, MoveTime);
    }

    public void SetFreeSpins(int num)
    {
        _textNum.Text = num.ToString(CultureInfo.InvariantCulture);
        _textNum.Node.PopIn(.6f);
        _countFlash.Play();
    }
}
