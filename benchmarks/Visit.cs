using Kavora.Play;

namespace Kavora.Benchmarks;

/// <summary>A running game that does what the steps of a tour say.</summary>
internal sealed class Visit : IDisposable
{
    private readonly Game _game;

    public Visit(params string[] options)
    {
        string tour = Path.GetTempFileName();

        // A tour that forces draws finds all machines open, and one with a restless player can start the client again.
        File.WriteAllText(tour, "force level\nsign-in\nwander 1");
        var parsed = Options.Parse([.. options, "--seed", "1", "--tour", tour]);
        File.Delete(tour);
        Runner = new Runner(parsed);
        _game = new Game(Runner, parsed);
        Steps = new TourVerbs(Runner, _game, new TourJudge(_game.Servers), parsed);
    }

    public Runner Runner { get; }

    public TourVerbs Steps { get; }

    public IReadOnlyList<string> Machines => _game.Servers!.Machines;

    public void Enter(string machine)
    {
        Steps.Enter(machine);
        Steps.ComeToRest();
    }

    public void Leave()
    {
        Steps.ComeToRest();
        Steps.Leave();
        Steps.ComeToRest();
    }

    public void Do(string step)
    {
        string[] words = step.Split(' ');
        Steps.Do(new TourStep(words[0], words[1..]));
    }

    public void Dispose()
    {
        _game.Dispose();
        Runner.Dispose();
    }
}
