using System.Globalization;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>What each step of a tour does.</summary>
internal sealed class TourVerbs
{
    private const float PressForChoice = 1.2f;
    private const float QuietCoins = .5f;

    /// <summary>Coins of a level-up set out a while after the round.</summary>
    private const float MostCoinFlight = 10;
    private const int LatestDrop = 400;
    private const int RoundsToLast = 50;

    private readonly Runner _runner;
    private readonly Game _game;
    private readonly TourPlayer _player;
    private readonly string _shots;
    private readonly Film _film;
    private readonly Random _random;
    private readonly RestlessPlayer _restless;
    private string _machine = "";
    private bool _begun;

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

    public void EndRound() => _player.Until("the round ends", () => _player.View.IsAtRest);

    public void BeginRound()
    {
        _player.Until("a spin can begin", () => _player.CanSpin);
        _player.Press("the spin button", () => _player.View.Spin);
        _player.Until("the spin begins", () => !_player.View.IsAtRest);
    }

    public void Wander(float seconds) => _restless.Wander(seconds);

    public void ComeToRest() => _restless.ComeToRest();

    /// <summary>Down to a bet that lasts for a while.</summary>
    public void LowerBet()
    {
        while (_player.View.Bet * RoundsToLast > _player.View.Coins && _player.Find("minus") is { } less && _player.IsInReach(less))
        {
            _player.Press("minus");
        }
    }

    public void Buy(string price)
    {
        foreach (string button in (string[])["lobby_shop", price, "Button_Go"])
        {
            _player.Press(button);
            _player.Wait(1);
        }

        ComeToRest();
    }

    private static int Number(string? text, int otherwise) =>
        string.IsNullOrEmpty(text) ? otherwise : int.Parse(text, CultureInfo.InvariantCulture);

    private static float Seconds(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>The client switches its own output off.</summary>
    private static void TellError(LogEntry entry)
    {
        if (entry.Kind >= LogKind.Error)
        {
            Console.Error.WriteLine($"{entry.Kind}: {(entry.Trace.Length > 0 ? entry.Trace : entry.Text)}");
        }
    }

    private bool IsInLobby() => _player.View.Place == ClientPlace.Lobby;

    private void Begin()
    {
        _begun = true;
        _runner.Log.Written += TellError;
        _game.Begin();
    }

    private void SignIn()
    {
        if (!_begun)
        {
            Begin();
        }

        _player.Until("the lobby is open", IsInLobby);
    }

    public void Enter(string machine)
    {
        _machine = machine;
        _player.Until($"the tile of {machine} is in reach", () =>
        {
            if (_player.Find(machine) is not { } tile || _player.IsInReach(tile))
            {
                return true;
            }

            if (_player.Find("arrow-right") is { } next && _player.IsInReach(next))
            {
                _runner.World.Input.Click(next.Node);
                _player.Wait(1);
            }

            return false;
        });
        if (_player.Find(machine) is null)
        {
            throw new TourException($"the lobby has no machine {machine}");
        }

        _player.Press(machine);
        _player.Until($"{machine} is open", () => _player.View.Place == ClientPlace.Machine);
    }

    /// <summary>Whoever is in the lobby already, as after a drop, stays there.</summary>
    public void Leave()
    {
        if (!IsInLobby())
        {
            _player.Press("the way home", () => _player.View.Home);
            _player.Until("the lobby is open", IsInLobby);
        }
    }

    public void Spin(int rounds)
    {
        for (int round = 0; round < rounds; round++)
        {
            BeginRound();
            EndRound();
        }
    }

    /// <summary>A long press offers the numbers of automatic spins.</summary>
    private void SpinBySelf(string rounds)
    {
        _player.Until("a spin can begin", () => _player.CanSpin);
        _player.Hold(_player.View.Spin!, PressForChoice);
        _player.Press(rounds);
        _player.Until("the spins begin", () => !_player.View.IsAtRest);
        _player.Until("the last round ends", () => _player.View.IsAtRest);
    }

    private void Drop()
    {
        StartAgain();
        SignIn();
    }

    private void StartAgain()
    {
        if (!_runner.Restart())
        {
            throw new TourException("something still holds the client that was dropped");
        }

        Begin();
    }

    /// <summary>Each round is cut off at a chance moment, taken up again, played to its end, and must leave the right coins.</summary>
    public void DropInRounds(int rounds)
    {
        for (int round = 0; round < rounds; round++)
        {
            BeginRound();
            _player.Wait(_random.Next(LatestDrop) * World.Step);
            Drop();
            Enter(_machine);
            _player.Until("the round ends", () => _player.View.IsAtRest);
            CompareCoins();
        }
    }

    public void CompareCoins()
    {
        var view = _player.View;
        decimal kept() => _game.Servers?.Balance(view.Player) ?? view.Coins;
        for (float waited = 0; view.ShownCoins != kept() || view.Coins != kept(); waited += QuietCoins)
        {
            if (waited > MostCoinFlight)
            {
                throw new TourException(FormattableString.Invariant($"the screen shows {view.ShownCoins} coins, the client keeps {view.Coins}, the server {kept()}"));
            }

            _player.Wait(QuietCoins);
        }

        if (_game.Servers?.HasOpenRound(view.Player) == true)
        {
            throw new TourException("a round is still open at the server");
        }
    }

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
