using Kavora.Host;

namespace Kavora.Play;

/// <summary>
/// Presses whatever is in reach: twice, too early, in the middle of things, and at times in the very frame in which it appears. It finds what a
/// patient player never meets.
/// </summary>
internal sealed class RestlessPlayer(Runner runner, TourPlayer player, Random random, Action startAgain)
{
    private const float LongestPause = 1.5f;
    private const float LongestHaste = 4;
    private const float LongPress = 1.2f;
    private const float BetweenTries = .7f;
    private const float QuietBeforeAnyButton = 5;
    private const float LongestWayToRest = 900;
    private const string EndsAutoSpins = "auto";
    private const string StopsReels = "stop";
    private const int DeedsRemembered = 12;

    private readonly Dictionary<string, int> _presses = [];
    private readonly Queue<string> _deeds = new();
    private List<Button> _watched = [];
    private bool _isHasty;

    /// <summary>The restless player's turn: until it ends, most reels are stopped as soon as they can be, also in rounds that are played out.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>How many different buttons were pressed.</summary>
    public int ButtonsPressed => _presses.Count;

    private World World => runner.World;

    private IClientView View => player.View;

    /// <summary>Apart, so that the view does not stay on the stack while the client is started again.</summary>
    private string State => View.State;

    /// <summary>Nothing is open and nothing moves on: the lobby waits for a choice, or the machine for a spin.</summary>
    private bool IsAtRest => View.Place switch
    {
        ClientPlace.Lobby => !View.HasPopup && player.InReach().Exists(IsTile),
        ClientPlace.Machine => !View.HasPopup && player.CanSpin,
        _ => false,
    };

    public void Wander(float seconds)
    {
        for (double end = runner.Seconds + seconds; runner.Seconds < end;)
        {
            FollowWhim();
            _isHasty = random.Next(2) == 0;
            Pause(_isHasty ? random.NextSingle() * LongestHaste : random.Next(3) == 0 ? World.Step : random.NextSingle() * LongestPause);
        }

        _isHasty = false;
        ComeToRest();
    }

    /// <summary>Called after each frame.</summary>
    public void PressWhatAppears()
    {
        if (!IsPlaying)
        {
            return;
        }

        var before = _watched;
        _watched = World.Root.FindAll<Button>(false)
            .FindAll(button => (button.Node.Name == StopsReels || _isHasty && !IsTile(button)) && button.IsInReach);
        var fresh = _watched.FindAll(button => !before.Contains(button));
        if (fresh.Count > 0 && random.Next(4) > 0)
        {
            Press(LeastKnown(fresh));
        }
    }

    /// <summary>Plays to its end what is under way and closes what is open.</summary>
    public void ComeToRest()
    {
        double begun = runner.Seconds;
        double changed = begun;
        string state = "";

        // Popups come a moment after the rest that they wait for.
        for (int rests = 0; rests < 3; rests = IsAtRest ? rests + 1 : 0)
        {
            if (state != State)
            {
                (state, changed) = (State, runner.Seconds);
            }

            if (runner.Seconds - changed > TourPlayer.QuietBeforeGivingUp || runner.Seconds - begun > LongestWayToRest)
            {
                throw player.Stuck($"the game does not come to rest after {string.Join(", ", _deeds)}");
            }

            if (!IsAtRest)
            {
                SeekWayOut(isLost: runner.Seconds - changed > QuietBeforeAnyButton);
            }

            Pause(BetweenTries);
        }
    }

    private static bool IsTile(Button button) => button.Node.Name is ['G', >= '0' and <= '9', _, _];

    /// <summary>All tiles count as one button, or the lobby would be left at once.</summary>
    private static string NameOf(Button button) => IsTile(button) ? "a tile" : button.Node.Path;

    private void FollowWhim()
    {
        var buttons = player.InReach();
        var spin = buttons.Find(button => button.Node.Name == TourPlayer.SpinButton);
        switch (random.Next(100))
        {
            case < 35 when spin.Exists():
                Press(spin);
                break;
            case < 37 when spin.Exists():
                Remember("a long press on spin");
                player.Hold(spin, LongPress);
                break;
            case < 75:
                Press(LeastKnown(buttons));
                break;
            case < 85:
                PressTwo(LeastKnown(buttons), random.Next(2) == 0 ? null : LeastKnown(buttons));
                break;
            case < 88:
                PressBack();
                break;
            default:
                Touch(drags: random.Next(2) == 0);
                break;
        }
    }

    private void SeekWayOut(bool isLost)
    {
        var buttons = player.InReach();

        var way = buttons.FindLast(button => button.CarriesOn)
            ?? buttons.FindLast(button => button.Node.Name == TourPlayer.CloseButton)
            ?? buttons.Find(button => button.Node.Name is TourPlayer.SpinButton or EndsAutoSpins && !View.IsAtRest);
        if (way.Exists() && !(isLost && random.Next(2) == 0))
        {
            Press(way);
        }
        else if (isLost && random.Next(3) > 0)
        {
            Press(LeastKnown(buttons));
        }
        else if (isLost)
        {
            Touch(drags: false);
        }
    }

    /// <summary>Of a few buttons drawn by chance, the one that was pressed least.</summary>
    private Button? LeastKnown(List<Button> buttons) =>
        buttons.Count == 0 ? null : random.GetItems<Button>([.. buttons], 3).MinBy(button => _presses.GetValueOrDefault(NameOf(button)));

    private void Press(Button? button)
    {
        if (button.Exists())
        {
            _presses[NameOf(button)] = _presses.GetValueOrDefault(NameOf(button)) + 1;
            Remember(button.Node.Name);
            World.Input.Click(button.Node);
        }
    }

    /// <summary>The second press comes before the first has had its effect.</summary>
    private void PressTwo(Button? first, Button? second)
    {
        Press(first);
        runner.Advance();
        Press(second ?? first);
    }

    private void PressBack()
    {
        Remember("the back key");
        World.Input.Put(new InputEvent(InputKind.Key, Key: Key.Back));
    }

    private void Touch(bool drags)
    {
        var down = new InputEvent(InputKind.Down, random.Next((int)World.Screen.Size.X), random.Next((int)World.Screen.Size.Y));
        var up = down with { Kind = InputKind.Up, X = drags ? random.Next((int)World.Screen.Size.X) : down.X };
        Remember(FormattableString.Invariant($"a touch at {down.X},{down.Y}"));
        World.Input.Put(down);
        World.Input.Put(up with { Kind = InputKind.Move });
        World.Input.Put(up);
    }

    /// <summary>Whoever has pressed his way out of the program starts it again.</summary>
    private void Pause(float seconds)
    {
        for (double end = runner.Seconds + seconds; runner.Seconds < end && !World.Quitting;)
        {
            runner.Advance();
        }

        if (World.Quitting)
        {
            Remember("a new start");
            startAgain();
        }
    }

    private void Remember(string deed)
    {
        _deeds.Enqueue(deed);
        if (_deeds.Count > DeedsRemembered)
        {
            _deeds.Dequeue();
        }
    }
}
