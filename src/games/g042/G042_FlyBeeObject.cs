/*
 * Moves one wild bee between cells. TakeOff starts its motion, SetFlyPosition sends it off, and
 * StopMoveImmediately sets it down. Arrival alone does not change the motion, so a flight that ran
 * its full time also needs that last call to play the landing.
 */
using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>A wild bee with its trail of pollen.</summary>
internal sealed class G042_FlyBeeObject
{
    public const float FlyTime = 1.5f;

    private readonly SymbolFigure _figure;

    public G042_FlyBeeObject(Node node, SymbolSet symbols, int symbol)
    {
        _figure = new SymbolFigure(node);
        var picture = symbols.Pictures[symbol];
        _figure.Take(picture, symbols.MotionsOf(picture), G042_SlotMainGame.WordOn(symbol));
        EffectKit.Sparks(new Node(node, "pollen") { SiblingIndex = 0 }, 22, new Vector2(20, 44), new Vector2(120, 220));
    }

    public Node Node => _figure.Node;

    /// <summary>The cell on which the bee sits, or for which it is heading.</summary>
    public int StartPosIndex { get; private set; }

    public void TakeOff() => _figure.Play(SymbolMotions.Win);

    public void SetFlyPosition(Node cell, int index)
    {
        // Set at the start of the flight, so it names the goal while the bee is still in the air.
        StartPosIndex = index;
        Node.World.Tweens.MoveWorld(Node, cell.WorldPosition, FlyTime).Eased(Ease.Linear);
    }

    public void StopMoveImmediately(Node cell, int index)
    {
        // The tween goes first, or it would pull the bee off the cell again.
        Node.World.Tweens.Kill(Node);
        _figure.Play(SymbolMotions.Land);
        (Node.WorldPosition, StartPosIndex) = (cell.WorldPosition, index);
    }

    public void Hide() => _figure.Hide();
}
