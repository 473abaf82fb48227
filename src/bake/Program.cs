/*
 * Runs the bake from the command line: it either signs one patch file or bakes the current
 * directory. The exit code is 0 for success, 1 for a reported fault and 2 for wrong usage.
 */
using System.Diagnostics;
using Kavora.Bake;

const int MostNamed = 5;

// A name without its value yields null here, and the odd count then leads to the usage text. Of a
// repeated option the last counts.
var given = args.Chunk(2).ToLookup(pair => pair[0], pair => pair.ElementAtOrDefault(1));
string output = given["--out"].LastOrDefault() ?? "out/content";
string? key = given["--key"].LastOrDefault();
string? patch = given["--patch"].LastOrDefault();
if (args.Length % 2 > 0 || given.Any(option => option.Key is not ("--out" or "--key" or "--patch")) || patch is not null && key is null)
{
    Console.Error.WriteLine("usage: dotnet run --project src/bake -- [--out DIR] [--key FILE [--patch FILE.js]]");
    return 2;
}

var clock = Stopwatch.StartNew();
try
{
    using var signer = key is null ? null : new Signer(key);
    if (signer is not null)
    {
        Console.WriteLine($"public key: {signer.PublicKey}");
    }

    // A patch ends the run without baking; the usage check has ensured that a signer exists.
    if (patch is not null)
    {
        Console.WriteLine(signer!.WritePatch(patch));
        return 0;
    }

    var bakery = new Bakery(Directory.GetCurrentDirectory(), output, signer);
    bakery.Progressed += (done, all) => Console.WriteLine($"{done} of {all} groups baked");
    var baked = bakery.Run();
    string groups = baked.Count switch
    {
        0 => "nothing changed",
        <= MostNamed => "baked " + string.Join(' ', baked),
        _ => $"baked {baked.Count} groups",
    };
    Console.WriteLine($"{output}: {groups} ({clock.ElapsedMilliseconds} ms)");
    return 0;
}
catch (Exception error) when (error is BakeException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
