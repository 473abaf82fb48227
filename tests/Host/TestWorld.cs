/*
 * Builds a host world for tests on an empty temporary folder of its own and steps it by hand. New
 * fixes the seed and drops the log's text, and Run then plays as many frames as a test asks for.
 */
using Kavora.Host;

namespace Kavora.Tests;

/// <summary>A world without a window whose log can be read.</summary>
public static class TestWorld
{
    public static World New(int seed = 1)
    {
        // The one new folder serves as data, cache and builtin folder alike, so two worlds never
        // meet each other's files.
        string folder = Directory.CreateTempSubdirectory("kavora").FullName;
        var device = new Device { DataFolder = folder, CacheFolder = folder, BuiltinFolder = folder };
        return new World(new Platform { Device = device, Seed = seed, Repeatable = true, Log = new Log { Writer = TextWriter.Null } });
    }

    /// <summary>
    /// A count of zero or less runs no frame.
    /// </summary>
    public static void Run(this World world, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            world.RunFrame();
        }
    }
}
