/*
 * Carries out the steps of a tour one at a time. Do picks a case by the step's verb, has TourWord
 * turn the words after it into counts, amounts and times, and passes the work to the player, the
 * runner, the world or the local servers. The film and the restless player hang on the runner's
 * Advanced event, so they act while other steps let time pass. Steps that need the local servers
 * throw a TourException when the game has none.
 */
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>What each step of a tour does.</summary>
internal sealed partial class TourVerbs
{
    /// <summary>The client asks for the servers' time every three seconds.</summary>
    private const float SecondsToHearTheTime = 4;

    private readonly Runner _runner;
    private readonly Game _game;
    private readonly TourJudge _judge;
    private readonly TourPlayer _player;
    private readonly string _shots;
    private readonly Film _film;
    private readonly Random _random;
    private readonly RestlessPlayer _restless;

    public TourVerbs(Runner runner, Game game, TourJudge judge, Options options)
    {
        _runner = runner;
        _game = game;
        _judge = judge;
        _player = new TourPlayer(runner);
        _shots = options.Shots ?? "shots";
        _film = new Film(runner, _shots);
        runner.Advanced += _film.Look;
        // One generator serves the restless player and the soak, and the seed falls back to 1, so
        // a tour without a seed draws from the same sequence on each run.
        _random = new Random(options.Seed ?? 1);
        _restless = new RestlessPlayer(runner, _player, _random, StartAgain);
        runner.Advanced += _restless.PressWhatAppears;
    }

    public int ButtonsPressed => _restless.ButtonsPressed;

    private LocalCluster Servers => _game.Servers ?? throw new TourException("another server's chances and faults are its own");

    /// <summary>Most steps have nothing to tell besides that they held.</summary>
    public string? Do(TourStep step)
    {
        string first = step.Words.FirstOrDefault() ?? "";
        string? second = step.Words.ElementAtOrDefault(1);
        // Set anew for each step, so the first step that is neither wander nor soak switches the
        // playing off again.
        _restless.IsPlaying = step.Verb is "wander" or "soak";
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
                Spin(first.Length > 0 ? TourWord.Count(first) : 1);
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
                Servers.Draws.Force(first, second ?? "1");
                break;
            case "fault":
                // The seconds come from a third word and are 0 without one; a missing second word
                // makes the path /.
                _judge.Expect(Servers.Faults.On(first, second ?? "/", seconds: step.Words is [_, _, var late] ? TourWord.Amount(late) : 0));
                break;
            case "offline":
                _judge.Expect(Servers.Faults.On(Faults.Down, times: int.MaxValue));
                _runner.World.Online = false;
                break;
            case "online":
                Servers.Faults.Off(Faults.Down);
                _runner.World.Online = true;
                break;
            case "day":
                // Skip takes a span, so the present moment is taken off the one that
                // ServerDay.Next finds for the weekday and the time, which is noon if none is
                // given.
                Skip(ServerDay.Next(_runner.World.Now, TourWord.Weekday(first), TourWord.Time(second ?? "12:00")) - _runner.World.Now);
                break;
            case "skip":
                // Any third word turns the span round: 2 hours back gives 2 × 1 hour × -1, so the
                // clock goes two hours back.
                Skip(TourWord.Amount(first) * TourWord.Unit(second!) * (step.Words.Count > 2 ? -1 : 1));
                break;
            case "press":
                _player.Press(string.Join(' ', step.Words));
                break;
            case "type":
                Type(string.Join(' ', step.Words));
                break;
            case "open":
                Open(first);
                break;
            case "back":
                GoBack(first);
                break;
            case "wait":
                _player.Wait(TourWord.Amount(first));
                break;
            // The guarded case has to come before the plain drop, which matches with or without a
            // word.
            case "drop" when first.Length > 0:
                DropInRounds(TourWord.Count(first));
                break;
            case "drop":
                Drop();
                break;
            case "wander":
                Wander(TourWord.Amount(first));
                PlayOpenRounds();
                break;
            case "soak":
                // The one verb with a text of its own to return; the others end at null.
                return new Soak(_runner, this, Servers, _random).Run(TourWord.Amount(first));
            case "leave":
                Leave();
                break;
            case "balance":
                CompareCoins();
                break;
            case "window":
                _runner.Resize(TourWord.Count(first), TourWord.Count(second!));
                break;
            case "shot":
                Shoot(first);
                break;
            case "film":
                Roll(first, second ?? ".5");
                break;
            default:
                throw new TourException($"{step.Verb} is no step of a tour");
        }

        return null;
    }

    public void Wander(float seconds) => _restless.Wander(seconds);

    public void ComeToRest() => _restless.ComeToRest();

    /// <summary>Without a window there is nothing to save, so that one tour serves both ways.</summary>
    public void Shoot(string name)
    {
        if (_runner.HasWindow)
        {
            Directory.CreateDirectory(_shots);
            _runner.Shoot(Path.Combine(_shots, name + ".png"));
        }
    }

    private void Skip(TimeSpan time)
    {
        if (_game.Servers is null)
        {
            throw new TourException("another server's clock is its own");
        }

        _runner.World.Skip(time);
        // Four seconds outlast the client's three-second round of asking, so once the game has
        // begun the step ends only after the client could hear of the new time.
        if (_begun)
        {
            _player.Wait(SecondsToHearTheTime);
        }
    }

    private void Open(string screen)
    {
        _player.Until("the player is signed in", () => _player.View.Place != ClientPlace.Underway);
        _player.View.Open(screen);
        _player.Until($"{screen} is open", () => _player.View.IsOpen(screen));
        _player.Wait(1);
    }

    /// <summary>Letter by letter, into the field that has the keys, or else into the topmost.</summary>
    private void Type(string text)
    {
        var input = _runner.World.Input;
        // The click sits inside the condition, so it is tried again at each check until some field
        // has the keys. Without that, the letters would be put in before anything could take them.
        _player.Until("a field takes the keys", () =>
        {
            if (!input.Typing.Exists() && _runner.World.Root.FindAll<TextField>(false).FindLast(IsTopmost) is { } field)
            {
                input.Click(field.Node);
            }

            return input.Typing.Exists();
        });
        // Each letter gets an advance of its own, so that one is put in and passed on before the
        // next.
        foreach (char letter in text)
        {
            input.Put(new InputEvent(InputKind.Text, Text: letter.ToString()));
            _runner.Advance();
        }
    }

    private bool IsTopmost(TextField field)
    {
        // The field's centre is probed: whatever lies there must still exist and belong to the
        // field's own branch, so a field with something else over its centre is passed over.
        var box = _runner.World.Order.OnScreen(field.Node);
        return _runner.World.Order.At(box.CenterX, box.CenterY) is { Destroyed: false } over && over.Node.IsBelow(field.Node);
    }

    private void GoBack(string screen)
    {
        _runner.World.Input.Put(new InputEvent(InputKind.Key, Key: Key.Back));
        // Without a name there is nothing to watch for, so only the second's wait remains.
        if (screen.Length > 0)
        {
            _player.Until($"the return key has closed {screen}", () => !_player.View.IsOpen(screen));
        }

        _player.Wait(1);
    }

    /// <summary>Begins a film and ends the one before. Without a name it only ends that.</summary>
    private void Roll(string name, string secondsBetween)
    {
        _film.End();
        if (_runner.HasWindow && name.Length > 0)
        {
            Directory.CreateDirectory(_shots);
            _film.Begin(name, TourWord.Amount(secondsBetween));
        }
    }
}
