using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// The one order of everything that is seen: layer, order in the layer, place in the tree. It is made anew only after a change of the tree;
/// a frame only walks it. The pointer walks it backwards, so that what is seen on top gets the press.
/// </summary>
public sealed class DrawOrder
{
    private readonly World _world;
    private readonly DrawBlock _root = new();
    private readonly List<DrawBlock> _blocks = [];
    private readonly List<RectMask> _masks = [];
    private int _blocksUsed;
    private int _place;
    private bool _changed = true;

    internal DrawOrder(World world) => _world = world;

    /// <summary>From units of the world, Y up, to design pixels, Y down.</summary>
    public Matrix3x2 View
    {
        get
        {
            var size = _world.Screen.Size;
            return new Matrix3x2(World.PixelsPerUnit, 0, 0, -World.PixelsPerUnit, size.X / 2, size.Y / 2);
        }
    }

    /// <summary>Where what an object covers lies on the screen: design pixels from the form's top left.</summary>
    public Rect OnScreen(Node node)
    {
        var matrix = node.Matrix * View;
        var box = node.Reach;
        Span<Vector2> corners =
        [
            Vector2.Transform(new Vector2(box.X, box.Y), matrix),
            Vector2.Transform(new Vector2(box.Right, box.Y), matrix),
            Vector2.Transform(new Vector2(box.X, box.Top), matrix),
            Vector2.Transform(new Vector2(box.Right, box.Top), matrix),
        ];
        var min = corners[0];
        var max = corners[0];
        foreach (var corner in corners)
        {
            min = Vector2.Min(min, corner);
            max = Vector2.Max(max, corner);
        }

        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    /// <summary>The topmost visual that catches the pointer at a design pixel.</summary>
    public Visual? At(float x, float y)
    {
        Update();
        return At(_root, x, y, View, null);
    }

    /// <summary>Everything that catches the pointer at a design pixel, topmost first.</summary>
    public List<Visual> AllAt(float x, float y)
    {
        Update();
        var all = new List<Visual>();
        At(_root, x, y, View, all);
        return all;
    }

    /// <summary>
    /// Lists what is drawn at a point over the visual that catches the pointer there, but for what belongs to an object. A still that looks on
    /// is left out: it would take the list for the scene.
    /// </summary>
    public void ListOver(Node own, float x, float y, DrawList list)
    {
        var caught = At(x, y);
        bool isPassed = false;
        var pen = new Pen(list);
        list.Clear();
        List(_root);

        void List(DrawBlock block)
        {
            for (int i = 0; i < block.Count; i++)
            {
                if (block[i] is not Visual visual)
                {
                    var inner = (DrawBlock)block[i];
                    if (inner.Stencil is not { } stencil || Covers(stencil, x, y, View))
                    {
                        List(inner);
                    }
                }
                else if (isPassed && visual is not Still { Holds: false } && !visual.Node.IsBelow(own) && Covers(visual, x, y, View))
                {
                    Draw(visual, pen, View, 0, MaskStep.None);
                }
                else
                {
                    isPassed |= ReferenceEquals(visual, caught);
                }
            }
        }
    }

    internal void Changed() => _changed = true;

    /// <summary>An object has another order. What is below goes with it, which spares turning reels a look at the whole tree.</summary>
    internal void Resort(Node node)
    {
        if (node.Order is { } order && !_changed)
        {
            Resort(node, order);
        }
        else
        {
            _changed = true;
        }
    }

    internal void Draw(Pen pen)
    {
        Update();
        Draw(_root, pen, View, 0);
    }

    private void Resort(Node node, int order)
    {
        foreach (var component in node.ComponentList)
        {
            // It has a block of its own, whose place only the tree tells.
            _changed |= component is ShapeMask or SortGroup;
            (component as Visual)?.Block?.Move(component, order);
        }

        foreach (var child in node.ChildList)
        {
            if (child.Order is null)
            {
                Resort(child, order);
            }
        }
    }

    private void Update()
    {
        if (_changed)
        {
            _changed = false;
            _root.Clear();

            // Also those that are not needed again: they would keep a machine alive that was left long ago.
            _blocks.ForEach(block => block.Clear());
            _masks.Clear();
            _blocksUsed = _place = 0;
            Collect(_world.Root, _root, 0, 0, mask: null, whole: null);
            _root.Sort();
            for (int i = 0; i < _blocksUsed; i++)
            {
                _blocks[i].Sort();
            }
        }

        foreach (var mask in _masks)
        {
            var area = OnScreen(mask.Node);
            mask.Area = mask.Outer is { } outer ? area.And(outer.Area) : area;
        }
    }

    private void Collect(Node node, DrawBlock block, int layer, int order, RectMask? mask, Figure? whole)
    {
        if (!node.Active || !node.Attached || !node.Visible)
        {
            return;
        }

        layer = node.Layer ?? layer;
        order = node.Order ?? order;
        bool shape = false;
        foreach (var component in node.ComponentList)
        {
            if (component is Figure figure)
            {
                figure.Outer = whole;
                whole = figure;
            }

            if (!component.IsOn)
            {
                continue;
            }

            switch (component)
            {
                case RectMask rect:
                    rect.Outer = mask;
                    rect.Soft = rect as SoftMask ?? mask?.Soft;
                    mask = rect;
                    _masks.Add(rect);
                    break;
                case ShapeMask or SortGroup:
                    shape |= component is ShapeMask;
                    block = Inner(block, layer, order);
                    break;
            }
        }

        foreach (var component in node.ComponentList)
        {
            if (component is not Visual { IsOn: true } visual)
            {
                continue;
            }

            visual.Mask = mask;
            visual.Whole = whole;
            if (shape && block.Stencil is null)
            {
                block.Stencil = visual;
                continue;
            }

            visual.Block = block;
            block.Add(layer, order, _place++, visual);
        }

        foreach (var child in node.ChildList)
        {
            Collect(child, block, layer, order, mask, whole);
        }
    }

    private DrawBlock Inner(DrawBlock outer, int layer, int order)
    {
        if (_blocksUsed == _blocks.Count)
        {
            _blocks.Add(new DrawBlock());
        }

        var inner = _blocks[_blocksUsed++];
        outer.Add(layer, order, _place++, inner);
        return inner;
    }

    private static void Draw(DrawBlock block, Pen pen, in Matrix3x2 view, byte depth)
    {
        for (int i = 0; i < block.Count; i++)
        {
            if (block[i] is Visual visual)
            {
                Draw(visual, pen, view, depth, MaskStep.None);
                continue;
            }

            var inner = (DrawBlock)block[i];
            if (inner.Stencil is not { } stencil)
            {
                Draw(inner, pen, view, depth);
                continue;
            }

            Draw(stencil, pen, view, depth, MaskStep.Push);
            Draw(inner, pen, view, (byte)(depth + 1));
            Draw(stencil, pen, view, depth, MaskStep.Pop);
        }
    }

    private static void Draw(Visual visual, Pen pen, in Matrix3x2 view, byte depth, MaskStep step)
    {
        // Asked first: moving reels carry many texts that say nothing, whose places need not be worked out.
        if (step == MaskStep.None && visual.IsBlank)
        {
            return;
        }

        float alpha = step == MaskStep.None ? visual.Node.WorldAlpha : 1;
        bool isFlat = visual.Node.Matrix.GetDeterminant() == 0;
        if (alpha <= 0 || isFlat)
        {
            return;
        }

        pen.Begin(visual, visual.Node.Matrix * view, alpha, depth, step);
        visual.Draw(pen);
    }

    private static Visual? At(DrawBlock block, float x, float y, in Matrix3x2 view, List<Visual>? all)
    {
        for (int i = block.Count - 1; i >= 0; i--)
        {
            var found = block[i] is DrawBlock inner
                ? inner.Stencil is { } stencil && !Covers(stencil, x, y, view) ? null : At(inner, x, y, view, all)
                : block[i] is Visual { Hit: true } visual && IsTouchable(visual.Node) && Covers(visual, x, y, view) ? visual : null;
            if (found is null)
            {
                continue;
            }

            if (all is null)
            {
                return found;
            }

            if (block[i] is Visual)
            {
                all.Add(found);
            }
        }

        return null;
    }

    private static bool Covers(Visual visual, float x, float y, in Matrix3x2 view)
    {
        if (visual.Mask is { } mask && !mask.Area.Contains(x, y))
        {
            return false;
        }

        if (!Matrix3x2.Invert(visual.Node.Matrix * view, out var inverse))
        {
            return false;
        }

        var point = Vector2.Transform(new Vector2(x, y), inverse);
        return visual.Covers(point.X, point.Y);
    }

    private static bool IsTouchable(Node? node)
    {
        for (; node is not null; node = node.Parent)
        {
            if (!node.Touchable)
            {
                return false;
            }
        }

        return true;
    }
}
