/*
 * Parses the command line, then takes the first mode that applies: help, printed draws, one
 * screen, a tour or the game. All but the first two share one Runner. Exit code 2 means unreadable
 * options, 1 a failure told by GiveUp.
 */
using Kavora.Cluster;
using Kavora.Desktop;
using Kavora.Play;

Options options;
try
{
    options = Options.Parse(args);
}
catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

if (options.Help)
{
    Console.WriteLine(Options.Usage);
    return 0;
}

// Comes after parse errors and help, which still need the console that this may give up.
if (options.IsPlayed)
{
    OwnConsole.Leave();
}

try
{
    if (options.Draws is not null)
    {
        return Game.PrintDraws(options);
    }

    using var runner = new Runner(options);
    if (options.Open is not null)
    {
        return OneScreen.Show(runner, options);
    }

    // Declared after the runner, so it is disposed first, while the runner still stands.
    using var game = new Game(runner, options);
    if (!runner.IsSeen)
    {
        Console.Error.WriteLine($"{(options.Tour is { } tour ? $"The tour {tour}" : "The game")} runs without a window. Ctrl+C ends it.");
    }

    if (options.Tour is not null)
    {
        return Tour.Run(runner, game, options);
    }

    // Run holds this thread until the world quits, so Begin must come before it.
    game.Begin();
    runner.Run();
    return 0;
}
catch (Exception error) when (error is DesktopException or DataException or StoreException or DirectoryNotFoundException or ArgumentException)
{
    return GiveUp(error.Message);
}
catch (Exception error) when (error is IOException or UnauthorizedAccessException)
{
    return GiveUp($"{error.Message.TrimEnd('.')}. See that it is a file that may be read and written, and start again.");
}

int GiveUp(string reason)
{
    Console.Error.WriteLine(reason);

    // Whoever has started the game from a menu or by a click has no terminal to read.
    if (Console.IsErrorRedirected && options.IsPlayed)
    {
        Window.Alert("Kavora", reason.Replace(". ", ".\n").Replace(", or ", ",\nor "));
    }

    return 1;
}
