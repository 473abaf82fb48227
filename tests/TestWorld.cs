/*
 * Builds worlds on throwaway folders, all below one temporary folder per test process, and steps
 * them frame by frame.
 */
using Kavora.Host;

namespace Kavora.Tests;

/// <summary>A world without a window whose log can be read.</summary>
public static class TestWorld
{
    private static readonly DirectoryInfo Folders = Directory.CreateTempSubdirectory("kavora");

    /// <summary>
    /// Folders are deleted together when the process exits, so a world's files outlive the test
    /// that made it.
    /// </summary>
    static TestWorld() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Folders.Delete(recursive: true);

    public static World New(int seed = 1, IScreen? window = null, bool clockWaits = true, IVoices? voices = null)
    {
        // A random name keeps worlds apart, also when tests run in parallel.
        string folder = Folders.CreateSubdirectory(Path.GetRandomFileName()).FullName;
        var device = new Device { DataFolder = folder, CacheFolder = folder, BuiltinFolder = folder };
        return new World(new Platform { Device = device, Seed = seed, Screen = window, Voices = voices, Repeatable = clockWaits, Log = new Log { Writer = TextWriter.Null } });
    }

    public static void Run(this World world, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            world.RunFrame();
        }
    }
}
