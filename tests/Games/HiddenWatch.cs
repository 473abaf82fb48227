using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>
/// Finds what a machine shows or sets in motion while the house of a feature has hidden it, so that the player sees nothing happen; also a part
/// that stays hidden when the feature shows its group again.
/// </summary>
internal sealed class HiddenWatch
{
    /// <summary>Frames in which a machine is put in order for a player who comes back into a feature.</summary>
    private const int ComingBack = 60;

    /// <summary>
    /// What moves by itself, whoever looks: the word over the jackpot reel, a pendant, the picture at a meter's end, the words that explain a
    /// meter at the entry, and the scenery when the screen turns.
    /// </summary>
    private static readonly string[] Restless = ["jackpot-word", "jade", "goal", "field", "scenery"];

    private readonly SlotStage _stage;

    /// <summary>What this feature's house has hidden.</summary>
    private (string? Feature, Node[] Groups) _hidden = (null, []);

    public HiddenWatch(SlotStage stage)
    {
        _stage = stage;
        stage.Screen.World.Stirred += Look;
    }

    public HashSet<string> Faults { get; } = [];

    /// <summary>A meter that has led to the classic machine begins anew behind it.</summary>
    private static bool IsHarmless(Node node, string? feature)
    {
        string path = node.Path;
        return Restless.Any(name => path.Contains($"/{name}", StringComparison.Ordinal))
            || feature == SlotStage.ClassicMachine && path.Contains("/meter/", StringComparison.Ordinal);
    }

    private void Look(Node node)
    {
        if (_stage.Feature != _hidden.Feature)
        {
            _hidden = (_stage.Feature, [.. _stage.BesideReels.Where(_stage.IsAtRest)]);
        }

        foreach (var part in _hidden.Groups.Where(group => node.IsBelow(group) && !_stage.IsAtRest(group)).SelectMany(group => group.Children).Where(_stage.IsAtRest))
        {
            Faults.Add($"{part.Path} stays hidden in the place of {_stage.Feature}, which shows its group");
        }

        bool wouldBeSeen = node.IsShown && node.Parent is { WorldAlpha: > 0 } && node.World.FrameCount > ComingBack;
        if (wouldBeSeen && _stage.IsAtRest(node) && !IsHarmless(node, _stage.Feature))
        {
            Faults.Add($"{node.Path} moves while the place of {_stage.Feature} hides it");
        }
    }
}
