using System.Diagnostics;
using Kavora.Bake;

string output = "out/content";
if (args.Length == 2 && args[0] == "--out")
{
    output = args[1];
}
else if (args.Length > 0)
{
    Console.Error.WriteLine("usage: dotnet run --project src/bake -- [--out DIR]");
    return 2;
}

var clock = Stopwatch.StartNew();
try
{
    var baked = new Bakery(Directory.GetCurrentDirectory(), output).Run();
    string groups = baked.Count == 0 ? "nothing changed" : "baked " + string.Join(' ', baked);
    Console.WriteLine($"{output}: {groups} ({clock.ElapsedMilliseconds} ms)");
    return 0;
}
catch (BakeException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
