using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>Something to meet at a machine.</summary>
/// <param name="OnWay">So many of these features stand on a map.</param>
internal sealed record Feature(string Name, Aim Aim, Func<Step, bool> IsMet, int OnWay = 0)
{
    /// <summary>So many bets a great feature has to pay in the middle.</summary>
    public double LeastMiddle { get; init; } = 15;

    public static Feature Won(string name, params Gs.EnumGameType[] games) => new(name, Aim.Other, Begins(games));

    public static Feature Point(string name, Gs.EnumGameType game) => new(name, Aim.Point, Begins(game));

    public static Feature Great(string name, Gs.EnumGameType game, int onWay = 0) => new(name, Aim.Great, Begins(game), onWay);

    /// <summary>The two smallest jackpots, by what a step tells of each.</summary>
    public static Feature[] Jackpots(Func<Step, int, bool> wins, string of = "") =>
        [new("MINI" + of, Aim.Mini, step => wins(step, 0)), new("MINOR" + of, Aim.Minor, step => wins(step, 1))];

    private static Func<Step, bool> Begins(params Gs.EnumGameType[] games) => step => step.Begins && games.Contains(step.Game);
}
