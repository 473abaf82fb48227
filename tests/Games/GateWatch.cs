using System.Numerics;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>
/// Follows the jackpot bars while a gate stands between two scenes. Those before it stay as they are until it has opened. Those that it covers
/// come to light with the new scene, where they may slide, but not leap.
/// </summary>
internal sealed class GateWatch
{
    /// <summary>Frames of a way until its gate is shut, and from the change of the scene until it opens.</summary>
    private const int Shuts = 32;
    private const int Opens = 7;

    /// <summary>Frames after a way in which the bars are still followed.</summary>
    private const int Afterwards = 15;

    private readonly ISlotGameManager _hub;

    /// <summary>Middle and size of each bar in the last frame; null for one that was not seen.</summary>
    private readonly Dictionary<Node, Vector4?> _places = [];

    /// <summary>The groups that lie over the way.</summary>
    private List<Node> _before = [];

    private int _frames;
    private int _sinceChange;

    /// <summary>The feature whose place the way leaves.</summary>
    private string? _from;

    private int _after = Afterwards;

    public GateWatch(ISlotGameManager hub)
    {
        _hub = hub;

        // A screen that turns gives everything another place.
        hub.Stage.Screen.World.Screen.Changed += _places.Clear;
    }

    public HashSet<string> Faults { get; } = [];

    public void Look()
    {
        bool isOnTheWay = _hub.Stage.IsOnTheWay;
        if (isOnTheWay && _after > 0)
        {
            (_frames, _sinceChange, _from) = (0, 0, _hub.Stage.Feature);
            _places.Clear();
            _before = [.. _hub.Stage.Screen.Children.SkipWhile(static group => group.Name != "passages" || !group.Children.Any(way => way.Active)).Skip(1)];
        }

        (_frames, _after) = (_frames + 1, isOnTheWay ? 0 : _after + 1);
        _sinceChange += _hub.Stage.Feature == _from ? 0 : 1;
        if (_frames <= Shuts || _after > Afterwards)
        {
            return;
        }

        foreach (var bar in (_hub.gameJpManager?.list_JpNumAni ?? []).Concat(_hub.featureJpManager?.list_JpNumAni ?? []))
        {
            bool isBefore = _before.Exists(bar.Node.IsBelow);
            if (isBefore || _sinceChange > Opens)
            {
                Look(bar.Node, isBefore);
            }
        }
    }

    /// <summary>The amount tells where a bar stands, and its parent the size: the amount itself may swell, or give way to a word.</summary>
    private void Look(Node amount, bool isBefore)
    {
        var (bar, order) = (amount.Parent!, amount.World.Order);
        var (middle, size) = (order.OnScreen(amount), order.OnScreen(bar));
        Vector4? place = bar is { IsSeen: true, WorldAlpha: > 0 } ? new Vector4(middle.CenterX, middle.CenterY, size.W, size.H) : null;
        bool isKnown = _places.TryGetValue(amount, out var last);
        _places[amount] = place;
        if (isKnown && (place is { } to && last is { } from ? Vector4.Distance(from, to) > (isBefore ? 1 : 20) : isBefore && place != last))
        {
            Faults.Add($"{amount.Path} leaps from {last} to {place} {(isBefore ? "before" : "behind")} the gate, {_hub.Stage.Feature ?? "at home"}");
        }
    }
}
