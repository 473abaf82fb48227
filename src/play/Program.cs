using Kavora.Desktop;
using Kavora.Play;

Options options;
try
{
    options = Options.Parse(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

if (options.Help)
{
    Console.WriteLine(Options.Usage);
    return 0;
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

    using var game = new Game(runner, options);
    if (options.Tour is not null)
    {
        return Tour.Run(runner, game, options);
    }

    game.Begin();
    runner.Run();
    return 0;
}
catch (Exception error) when (error is DesktopException or DirectoryNotFoundException or ArgumentException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
