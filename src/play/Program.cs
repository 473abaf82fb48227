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
    using var runner = new Runner(options);
    return options.Open is null ? Game.Play(runner, options) : OneScreen.Show(runner, options);
}
catch (Exception error) when (error is DesktopException or DirectoryNotFoundException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
