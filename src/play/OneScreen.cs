/*
 * Opens the runner, loads the content that one key needs, makes that screen on a canvas of its
 * own, and then takes its picture, runs the window or lets two seconds pass.
 */
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Shows a single screen or scene without the game around it.</summary>
internal static class OneScreen
{
    /// <summary>Time for a screen to open and come to rest.</summary>
    private const float SecondsToRest = 2;

    public static int Show(Runner runner, Options options)
    {
        string key = options.Open!;
        runner.Open();
        var world = runner.World;
        if (!world.Scenes.Has(key))
        {
            Console.Error.WriteLine($"no screen is called {key}; there are: {string.Join(' ', world.Scenes.Keys.Order(StringComparer.Ordinal))}");
            return 1;
        }

        runner.Client.Prepare(world);
        BakedContent.Load(world, runner.Folders.Content, key);
        // Turned before the screen is made, so that it is built upright from the start.
        if (options.Upright)
        {
            world.Screen.Turn(Orientation.Portrait);
            runner.RunSeconds(.1f);
        }

        world.Scenes.Make(key, world.NewCanvas("canvas").Attach());
        if (options.Shot is { } file)
        {
            runner.RunSeconds(SecondsToRest);
            runner.Shoot(file);
            Console.WriteLine(file);
        }
        else if (runner.HasWindow)
        {
            runner.Run();
        }
        else
        {
            // Frames run without a window too, so that errors logged while the screen opens count
            // in the exit code.
            runner.RunSeconds(SecondsToRest);
        }

        return runner.Log.ErrorCount == 0 ? 0 : 1;
    }
}
