using Kavora.Host;

namespace Kavora.Client;

/// <summary>Stands in for a symbol over the reels: any picture in its movable parts, with the motions that belong to it.</summary>
public sealed class SymbolFigure : Component
{
    private readonly Animator _animator;
    private Picture? _picture;

    public SymbolFigure(Node node)
        : base(node)
    {
        _animator = new Animator(node, new ClipSet(node.Name));
        Node.Active = false;
    }

    public Animator Animator => _animator;

    /// <summary>Puts a picture on, as wide as the reels show it.</summary>
    public void Take(Picture symbol, ClipSet motions)
    {
        if (!ReferenceEquals(_picture, symbol))
        {
            _picture = symbol;
            _animator.ToRest();
            foreach (var part in Node.Children.ToArray())
            {
                part.DestroyNow();
            }

            float width = symbol.Width;
            var body = Node.Figure(symbol.Name, 0, 0, width);
            body.AnchorMin = body.AnchorMax = new(.5f);
            body.Position = System.Numerics.Vector2.Zero;
        }

        _animator.Clips = motions;
    }

    /// <summary>Shows it and plays a motion from its start.</summary>
    public void Play(string motion)
    {
        Node.Active = true;
        _animator.Play(motion, 0);
    }

    public void Hide() => Node.Active = false;
}
