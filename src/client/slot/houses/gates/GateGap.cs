using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The room between the two halves that close over the screen. What lies over reels and bars stays there meanwhile, cut to it: so the bars come
/// to light together with the halves.
/// </summary>
internal sealed class GateGap : Component
{
    private readonly Node _half;
    private readonly Node _whole;
    private readonly List<(Node Node, Node Parent, int Place)> _taken = [];

    /// <param name="half">The right one.</param>
    public GateGap(House house, Node half)
        : base(new Node(house.Stage.Screen, "gap") { Active = false })
    {
        _half = half;
        var (wide, upright) = (house.Doorway(isUpright: false).CenterX, house.Doorway(isUpright: true).CenterX);
        const float Beyond = ScreenForm.MostBeyond;

        // Upright the machine stands at the window's foot, so a tall one shows all that is more above it.
        Node.Stands(new Place(wide, -Beyond, 0, 720 + 2 * Beyond), new Place(upright, -2 * Beyond, 0, 1280 + 4 * Beyond));
        _ = new RectMask(Node);
        _whole = new Node(new Node(Node, "middle"), "whole") { IsCanvas = true }.Stands(new Place(-wide, -360, 1280, 720), new Place(-upright, -640, 720, 1280));
    }

    /// <summary>Takes the objects that are shown into the gap, until they are given back. Their place in the drawing order remains.</summary>
    public void Take(IEnumerable<Node> nodes)
    {
        _taken.AddRange(nodes.Where(node => node.IsShown).Select(node => (node, node.Parent!, node.SiblingIndex)));
        if (_taken is not [var (_, over, place), ..])
        {
            return;
        }

        // Nothing is switched off on the way: it would open anew.
        Node.Active = true;
        Node.MoveTo(over);
        Node.SiblingIndex = place;
        _taken.ForEach(taken => taken.Node.MoveTo(_whole));
        Fit();
    }

    public void GiveBack()
    {
        foreach (var (node, parent, place) in _taken)
        {
            node.MoveTo(parent);
            node.SiblingIndex = place;
        }

        _taken.Clear();
        Node.Active = false;
    }

    protected override void OnLate() => Fit();

    private void Fit() => Node.SizeDelta = new Vector2(2 * MathF.Max(0, _half.Shift.X), Node.SizeDelta.Y);
}
