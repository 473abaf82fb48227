using Kavora.Host;

namespace Kavora.Play;

/// <summary>Looks at the screen and presses buttons, as a patient player would.</summary>
internal sealed class TourPlayer(Runner runner)
{
    public const float QuietBeforeGivingUp = 60;
    public const string SpinButton = "spin";

    /// <summary>An offer that opens in the middle of a round holds it until it is closed.</summary>
    public const string CloseButton = "Button_Close";

    private const float QuietBeforePress = .5f;
    private const float QuietBeforeClosing = 3;
    private const float PressAgainAfter = 5;
    private const int FramesBetweenLooks = 6;

    private readonly List<Button> _tried = [];
    private readonly Sight _sight = new();

    public IClientView View => runner.Client.View;

    public bool CanSpin => View.IsAtRest && View.Spin is { Destroyed: false, IsInReach: true };

    private World World => runner.World;

    /// <summary>Plays on until something holds. What asks for a press on the way gets it.</summary>
    public void Until(string goal, Func<bool> reached)
    {
        string state = "";
        float quiet = 0;
        while (!reached())
        {
            if (World.Quitting)
            {
                throw new TourException($"the program ended before {goal}");
            }

            if (World.FrameCount % FramesBetweenLooks == 0)
            {
                string now = View.State;
                quiet = now == state ? quiet + FramesBetweenLooks * World.Step : 0;
                state = now;
                CarryOn(quiet);
                if (quiet > QuietBeforeGivingUp)
                {
                    throw Stuck($"nothing has changed for a minute before {goal}");
                }
            }

            runner.Advance();
        }

        _tried.Clear();
    }

    /// <summary>Waits, but no longer than the program runs.</summary>
    public void Wait(float seconds)
    {
        for (int frame = (int)MathF.Round(seconds / World.Step); frame > 0 && !World.Quitting; frame--)
        {
            runner.Advance();
        }
    }

    /// <summary>Presses a button that is or comes into reach and sight.</summary>
    public void Press(string name) => Press(name, () => Find(name));

    public void Press(string name, Func<Button?> find)
    {
        Until($"{name} can be pressed", () => find() is { } button && button.IsInReach && _sight.Sees(button));
        World.Input.Click(find()!.Node);
        runner.Advance();
    }

    public void Hold(Button button, float seconds)
    {
        var box = World.Order.OnScreen(button.Node);
        World.Input.Put(new InputEvent(InputKind.Down, box.CenterX, box.CenterY));
        Wait(seconds);
        World.Input.Put(new InputEvent(InputKind.Up, box.CenterX, box.CenterY));
        runner.Advance();
    }

    /// <summary>Finds a button by its object's name or by the words on it; one in reach before others.</summary>
    public Button? Find(string name)
    {
        var found = World.Root.FindAll<Button>(false)
            .FindAll(button => Is(button.Node, name) || button.Node.FindAll<Label>(false).Exists(label => Is(label, name)));
        return found.FindLast(static button => button.IsInReach) ?? found.LastOrDefault();
    }

    public List<Button> InReach() => World.Root.FindAll<Button>(false).FindAll(static button => button.IsInReach);

    public TourException Stuck(string how)
    {
        var covered = InReach().FindAll(button => !_sight.Sees(button));
        return new($"{how}; {View.State}; in reach: {Names(InReach())}; covered: {Names(covered)}; waiting tasks: {Tasks()}");
    }

    private static bool Is(Node node, string name) => node.Name.Equals(name, StringComparison.OrdinalIgnoreCase);

    private static bool Is(Label label, string text) => label.Text.Equals(text, StringComparison.OrdinalIgnoreCase);

    /// <summary>After a while without change, presses what carries the game on; each button once until something changes or some seconds have passed.</summary>
    private void CarryOn(float quiet)
    {
        // A press that came too early, while a screen still opened, is worth another one.
        if (quiet % PressAgainAfter < FramesBetweenLooks * World.Step)
        {
            _tried.Clear();
        }

        if (quiet < QuietBeforePress)
        {
            return;
        }

        var free = View.IsAtRest ? null : View.Spin;
        bool isHeld = quiet > QuietBeforeClosing && View.Place == ClientPlace.Machine && !View.IsAtRest;
        var offers = World.Root.FindAll<Button>(false).FindAll(button =>
            (button.CarriesOn || button.Is(free) || isHeld && button.Node.Name == CloseButton) && button.IsInReach);
        var seen = offers.FindAll(_sight.Sees);
        var next = seen.FindLast(button => !_tried.Contains(button));
        if (next.Exists())
        {
            if (_sight.FindLost(offers.Except(seen)) is { } lost)
            {
                throw new TourException($"{lost.Node.Path} waits for a press below something opaque");
            }

            _tried.Add(next);
            World.Input.Click(next.Node);
        }
    }

    private static string Names(IEnumerable<Button> buttons) => string.Join(", ", buttons.Select(button => button.Node.Name).Distinct());

    private string Tasks() => string.Join(", ", World.Tasks.Running.Select(task => $"{task.Owner.Name} {task.Title}").Distinct());
}
