namespace Kavora.Benchmarks;

/// <summary>A kind of feature, and after how many paid spins half of the players have met it at the latest.</summary>
internal sealed record Aim(string Heading, int Most)
{
    /// <summary>What symbols win. The one that comes first of them all has a limit of its own.</summary>
    public static readonly Aim Usual = new("commonest feature", 50);
    public static readonly Aim Other = new("other features", 120);

    /// <summary>The first point of a map, or the first house of a village.</summary>
    public static readonly Aim Point = new("first point", 50);

    /// <summary>What a meter, a map or a row of lamps leads to.</summary>
    public static readonly Aim Great = new("first great one", 200);
    public static readonly Aim NextGreat = new("to the next", 800);
    public static readonly Aim Last = new("last building", 5000);
    public static readonly Aim Mini = new("MINI", 250);
    public static readonly Aim Minor = new("MINOR", 900);

    public static readonly Aim[] All = [Usual, Other, Point, Great, NextGreat, Last, Mini, Minor];
}
