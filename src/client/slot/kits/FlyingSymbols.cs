namespace Kavora.Client;

/// <summary>A layer over all that was drawn before, on which symbols are thrown.</summary>
public sealed class FlyingSymbols(Node screen)
{
    private const float Size = 96;

    private readonly Node _layer = new Node(screen, "flights").Fill();

    public void Send(Picture picture, Node from, Node to, float seconds, float waits = 0, Action? arrived = null) =>
        ThrowKit.Throw(_layer, picture, Size, from.WorldPosition, to.WorldPosition, seconds, waits, arrived);
}
