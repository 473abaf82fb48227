using Kavora.Cluster;

namespace Kavora.Play;

/// <summary>A long evening at all machines in turn: restless, with servers that fail and a plug that is pulled. The books must balance after each visit.</summary>
internal sealed class Soak(Runner runner, TourVerbs verbs, LocalCluster servers, Random random)
{
    private const float SecondsInLobby = 25;
    private const float SecondsRestless = 45;
    private const int Spins = 12;
    private const int VisitsForOneDrop = 4;
    private const int LateSeconds = 4;
    private const decimal Poor = 10_000_000;
    private const double Megabyte = 1024 * 1024;

    /// <summary>What is held differs by some megabytes from visit to visit, and each machine leaves the tables of its messages behind once.</summary>
    private const double MostGrowth = 6;

    private static readonly string[] FaultNames = [Faults.Late, Faults.CutOff, Faults.Down, Faults.Refused, Faults.Expired];
    private static readonly string[] FaultPaths = ["/game/spin", "/game/spin", "/game/collect", "/game/entry", "/lobby/"];

    private readonly List<double> _held = [];
    private int _drops;

    /// <summary>Goes on until the time is over and every machine was visited, and tells what it has been through.</summary>
    public string Run(float minutes)
    {
        var machines = servers.Machines;
        int first = random.Next(machines.Count);
        for (double end = runner.Seconds + minutes * 60; runner.Seconds < end || _held.Count < machines.Count;)
        {
            Visit(machines[(first + _held.Count) % machines.Count]);
            _held.Add(GC.GetTotalMemory(true) / Megabyte);
        }

        int third = _held.Count / 3;
        double growth = Median(_held[^third..]) - Median(_held[third..^third]);
        string report = FormattableString.Invariant(
            $"{_held.Count} visits to {machines.Count} machines, {verbs.ButtonsPressed} different buttons, {_held.Count} faults, {_drops} drops; {_held[^1]:0} MB held, {growth:0.0} MB more in the last third");
        return growth <= MostGrowth ? report : throw new TourException("memory grows: " + report);
    }

    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);

    private void Visit(string machine)
    {
        verbs.Wander(SecondsInLobby);
        verbs.Leave();
        BuyIfPoor();
        verbs.Enter(machine);
        verbs.ComeToRest();
        verbs.LowerBet();
        verbs.Spin(Spins);
        if (random.Next(VisitsForOneDrop) == 0)
        {
            _drops++;
            verbs.DropInRounds(1);
        }

        string fault = FaultNames[random.Next(FaultNames.Length)];
        servers.Faults.On(fault, FaultPaths[random.Next(FaultPaths.Length)], seconds: LateSeconds);
        verbs.Wander(SecondsRestless);
        servers.Faults.Off(fault);

        verbs.PlayOpenRounds();
        verbs.Leave();
        verbs.CompareCoins();
    }

    private void BuyIfPoor()
    {
        if (runner.Client.View.Coins < Poor)
        {
            verbs.Buy("$99.99");
        }
    }
}
