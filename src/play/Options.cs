/*
 * Turns the words of the command line into one Options record. Parse hands each option to Take,
 * which sets a property and fetches a value, where the option has one, through a callback that
 * moves Parse's own index. Once all words are read, Parse checks which options go together, adds
 * what a tour needs and finds the settings. Words that do not fit end in a FormatException, and
 * the setters are private, so that callers get a finished record.
 */
using System.Globalization;

namespace Kavora.Play;

/// <summary>The command line.</summary>
public sealed record Options
{
    public const string Usage = """
        usage: ./play [options]
          --open KEY         show one screen alone
          --shot FILE        save its picture and end
          --tour FILE        play the steps of a file
          --shots DIR        where a tour saves its pictures
          --draws GAME       list the draws that can be forced in a game
          --headless         run without a window
          --seed N           repeat the same chances
          --size WxH         size of the window, for example 1920x1080
          --upright          every machine stands upright
          --data DIR         everything that the program writes
          --test             add the test machine and allow forced draws
          --server URL       play on another server
          --settings FILE    flags, addresses and keys, instead of ./kavora.json
        In the window, F11 switches to the full screen and back, and Escape closes what is open.
        """;

    public string? Open { get; private set; }

    public string? Shot { get; private set; }

    public string? Tour { get; private set; }

    /// <summary>
    /// Stays empty unless a tour is given; Parse reads the steps from its file.
    /// </summary>
    public IReadOnlyList<TourStep> Steps { get; private set; } = [];

    public string? Shots { get; private set; }

    public string? Draws { get; private set; }

    public bool Headless { get; private set; }

    /// <summary>
    /// Null unless it was given or a tour runs, for which Parse draws one.
    /// </summary>
    public int? Seed { get; private set; }

    public int Width { get; private set; } = 1280;

    public int Height { get; private set; } = 720;

    /// <summary>
    /// Tells a size that was asked for from the default: --size 1280x720 gives the same numbers,
    /// but sets this.
    /// </summary>
    public bool IsSized { get; private set; }

    public bool Upright { get; private set; }

    public string? Data { get; private set; }

    public bool Test { get; private set; }

    /// <summary>The lobby shows the test machine. A tour that only forces draws sees the lobby without it.</summary>
    public bool TestMachine { get; private set; }

    /// <summary>
    /// While this is null, the game starts servers of its own and connects to their gateway.
    /// </summary>
    public Uri? Server { get; private set; }

    public string? SettingsFile { get; private set; }

    public Settings Settings { get; private set; } = new();

    public bool Help { get; private set; }

    /// <summary>Somebody plays by hand, in a window.</summary>
    public bool IsPlayed => this is { Headless: false, Tour: null, Open: null, Draws: null };

    /// <exception cref="FormatException">The message tells what to write instead.</exception>
    public static Options Parse(IReadOnlyList<string> words)
    {
        var options = new Options();
        for (int i = 0; i < words.Count; i++)
        {
            string name = words[i];
            // The callback shares i with the loop, so taking a value also skips it as an option.
            // With "--open lobby --test", Take asks at 0, i moves to 1 and the loop goes on at 2.
            // Flags never call it and so use up one word. A missing or empty value throws, and an
            // option given twice keeps its last value.
            options.Take(name, () => ++i < words.Count && words[i].Length > 0 ? words[i] : throw new FormatException($"{name} needs a value"));
        }

        // Checked after all words are read, so that --shot may stand before or after --open.
        if (options.Shot is not null && (options.Open is null || options.Headless))
        {
            throw new FormatException("--shot needs --open KEY and a window");
        }

        // Each of the three is a task of its own: none of them means the ordinary game, and two
        // make a count of 2 and are refused.
        if (new[] { options.Open, options.Tour, options.Draws }.Count(task => task is not null) > 1)
        {
            throw new FormatException("only one of --open, --tour and --draws can be given");
        }

        if (options.Tour is { } tour)
        {
            // A tour that fails must be able to fail again.
            options.Seed ??= Random.Shared.Next();
            options.Steps = TourStep.Read(tour);
            // The steps can only switch these on, so a --test from the command line stays in force
            // even if no step needs it.
            options.Test |= options.Steps.Any(step => step.NeedsTestMode);
            options.TestMachine |= options.Steps.Any(step => step.NeedsTestMachine);
        }

        options.Settings = Settings.Find(options.SettingsFile, options.Tour);
        return options;
    }

    private void Take(string name, Func<string> value)
    {
        switch (name)
        {
            case "--open":
                Open = value();
                break;
            case "--shot":
                Shot = value();
                break;
            case "--tour":
                Tour = value();
                break;
            case "--shots":
                Shots = Folder(name, value());
                break;
            case "--draws":
                Draws = value();
                break;
            case "--headless":
                Headless = true;
                break;
            case "--seed":
                Seed = Number(name, value());
                break;
            case "--size":
                ReadSize(value());
                break;
            case "--upright":
                Upright = true;
                break;
            case "--data":
                Data = Folder(name, value());
                break;
            case "--test":
                // Sets both, whereas a tour may need forced draws alone and then leaves
                // TestMachine off, which hides that machine from the lobby.
                Test = TestMachine = true;
                break;
            case "--server":
                Server = ReadServer(value());
                break;
            case "--settings":
                SettingsFile = value();
                break;
            case "--help" or "-h":
                Help = true;
                break;
            default:
                throw new FormatException($"{name} is not known; --help lists the options");
        }
    }

    private void ReadSize(string text)
    {
        string[] sides = text.Split('x');
        if (sides.Length != 2 || !int.TryParse(sides[0], out int width) || !int.TryParse(sides[1], out int height))
        {
            throw new FormatException($"--size {text}: write it as 1280x720");
        }

        (Width, Height, IsSized) = (width, height, true);
        // Both ends are allowed: 64x16384 passes and 63x720 does not.
        if (Width is < 64 or > 16384 || Height is < 64 or > 16384)
        {
            throw new FormatException($"--size {text}: each side goes from 64 to 16384");
        }
    }

    /// <summary>
    /// Reads digits the same way under every system language; a minus sign is allowed, and numbers
    /// beyond the range of an int are refused.
    /// </summary>
    private static int Number(string name, string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new FormatException(FormattableString.Invariant($"{name}: {text} is no whole number from {int.MinValue} to {int.MaxValue}"));

    /// <summary>
    /// Only an existing file is refused. A path where nothing exists yet passes unchanged, so the
    /// folder may be made later.
    /// </summary>
    private static string Folder(string name, string path) =>
        File.Exists(path) ? throw new FormatException($"{name} {path}: that is a file, and a folder is needed") : path;

    /// <summary>
    /// The scheme must be written out: localhost:8080 does parse as an absolute address, but with
    /// localhost as its scheme, and is refused.
    /// </summary>
    private static Uri ReadServer(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https"
            ? address
            : throw new FormatException($"--server {text}: an http or https address is needed");
}
