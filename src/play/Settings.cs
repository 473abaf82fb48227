using System.Text.Json;
using System.Text.Json.Serialization;
using Kavora.Cluster;

namespace Kavora.Play;

/// <summary>The one optional settings file: how the client is built and where it looks, and what the program's own servers tell it.</summary>
public sealed record Settings
{
    private const string OwnFile = "kavora.json";

    private static readonly JsonSerializerOptions Strict = new()
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        RespectNullableAnnotations = true,
    };

    /// <summary>Only the client knows these members.</summary>
    public JsonElement? Client { get; init; }

    public ServerSettings Servers { get; init; } = new();

    /// <summary>The named file; else for a tour the one of its own name, so that it runs the same everywhere; else the one of the working folder.</summary>
    /// <exception cref="FormatException">The message names the file and what is wrong in it.</exception>
    public static Settings Find(string? named, string? tour)
    {
        string file = named ?? (tour is null ? OwnFile : Path.ChangeExtension(tour, ".json"));
        if (named is null && !File.Exists(file))
        {
            return new Settings();
        }

        try
        {
            var read = JsonSerializer.Deserialize<Settings>(File.ReadAllText(file), Strict) ?? new Settings();
            string? patch = read.Servers.Patch is { } own ? Path.GetFullPath(own, Path.GetDirectoryName(Path.GetFullPath(file))!) : null;
            return patch is null || File.Exists(patch)
                ? read with { Servers = read.Servers with { Patch = patch } }
                : throw new FileNotFoundException($"there is no patch file {patch}");
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            throw new FormatException($"{file}: {error.Message}", error);
        }
    }
}
