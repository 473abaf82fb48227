namespace Kavora.Tests;

/// <summary>What a schema file declares, in order. Names are separated by white space.</summary>
internal sealed class SchemaOutline(string file, string package, string imports, string enums, string messages)
{
    public string File { get; } = file;

    public string Package { get; } = package;

    public string[] Imports { get; } = Words(imports);

    public string[] Enums { get; } = Words(enums);

    public string[] Messages { get; } = Words(messages);

    private static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
