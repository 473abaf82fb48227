using System.Globalization;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>What each step of a tour does.</summary>
internal sealed partial class TourVerbs
{
    private readonly Runner _runner;
    private readonly Game _game;
    private readonly TourPlayer _player;
    private readonly string _shots;
    private readonly Film _film;
    private readonly Random _random;
    private readonly RestlessPlayer _restless;

    public TourVerbs(Runner runner, Game game, Options options)
    {
        _runner = runner;
        _game = game;
        _player = new TourPlayer(runner);
        _shots = options.Shots ?? "shots";
        _film = new Film(runner, _shots);
        runner.Advanced += _film.Look;
        _random = new Random(options.Seed ?? 1);
        _restless = new RestlessPlayer(runner, _player, _random, StartAgain);
    }

    public int ButtonsPressed => _restless.ButtonsPressed;

    private LocalCluster Servers => _game.Servers ?? throw new TourException("another server's chances and faults are its own");

    /// <summary>Most steps have nothing to tell besides that they held.</summary>
    public string? Do(TourStep step)
    {
        string first = step.Words.FirstOrDefault() ?? "";
        switch (step.Verb)
        {
            case "start":
                Begin();
                break;
            case "sign-in":
                SignIn();
                break;
            case "enter":
                Enter(string.Join(' ', step.Words));
                break;
            case "spin":
                Spin(Number(first, 1));
                break;
            case "begin":
                BeginRound();
                break;
            case "end":
                EndRound();
                break;
            case "auto":
                SpinBySelf(first);
                break;
            case "force":
                Servers.Draws.Force(first, step.Words.ElementAtOrDefault(1) ?? "1");
                break;
            case "fault":
                Servers.Faults.On(first, step.Words.ElementAtOrDefault(1) ?? "/", 1, Number(step.Words.ElementAtOrDefault(2), 0));
                break;
            case "offline":
                Servers.Faults.On(Faults.Down, times: int.MaxValue);
                _runner.World.Online = false;
                break;
            case "online":
                Servers.Faults.Off(Faults.Down);
                _runner.World.Online = true;
                break;
            case "press":
                _player.Press(string.Join(' ', step.Words));
                break;
            case "open":
                _player.View.Open(first);
                _player.Until($"{first} is open", () => _player.View.IsOpen(first));
                _player.Wait(1);
                break;
            case "wait":
                _player.Wait(Seconds(first));
                break;
            case "drop" when first.Length > 0:
                DropInRounds(Number(first, 1));
                break;
            case "drop":
                Drop();
                break;
            case "wander":
                Wander(Seconds(first));
                break;
            case "soak":
                return new Soak(_runner, this, Servers, _random).Run(Seconds(first));
            case "leave":
                Leave();
                break;
            case "balance":
                CompareCoins();
                break;
            case "shot":
                Shoot(first);
                break;
            case "film":
                Roll(first, step.Words.ElementAtOrDefault(1) ?? ".5");
                break;
            default:
                throw new TourException($"{step.Verb} is no step of a tour");
        }

        return null;
    }

    public void Wander(float seconds) => _restless.Wander(seconds);

    public void ComeToRest() => _restless.ComeToRest();

    private static int Number(string? text, int otherwise) =>
        string.IsNullOrEmpty(text) ? otherwise : int.Parse(text, CultureInfo.InvariantCulture);

    private static float Seconds(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Without a window there is nothing to save, so that one tour serves both ways.</summary>
    public void Shoot(string name)
    {
        if (_runner.HasWindow)
        {
            Directory.CreateDirectory(_shots);
            _runner.Shoot(Path.Combine(_shots, name + ".png"));
        }
    }

    /// <summary>Without a name the film ends.</summary>
    private void Roll(string name, string secondsBetween)
    {
        _film.End();
        if (_runner.HasWindow && name.Length > 0)
        {
            Directory.CreateDirectory(_shots);
            _film.Begin(name, Seconds(secondsBetween));
        }
    }
}
