using System.Diagnostics;
using System.Text.Json;
using Kavora.Desktop;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Remembers how the player has left the window. A file that cannot be read or written costs him no more than that.</summary>
internal sealed class PlaceFile
{
    private const double SecondsBetweenLooks = .25;
    private const int MostPixels = 16384;

    private readonly string _file;
    private readonly Log _log;

    private WindowPlace? _seen;
    private long _lookedAt;

    public PlaceFile(DataFolder data, Log log)
    {
        (_file, _log) = (Path.Combine(data.Root, "window.json"), log);
        Last = Read();
    }

    /// <summary>None before the first start.</summary>
    public WindowPlace? Last { get; private set; }

    /// <summary>While the window changes, its size and its state may not belong together yet: what was seen twice holds.</summary>
    public void Follow(Window window)
    {
        if (Stopwatch.GetElapsedTime(_lookedAt).TotalSeconds >= SecondsBetweenLooks)
        {
            _lookedAt = Stopwatch.GetTimestamp();
            var now = PlaceOf(window);
            if (now == _seen)
            {
                Keep(now);
            }

            _seen = now;
        }
    }

    public void End(Window window) => Keep(PlaceOf(window));

    private WindowPlace PlaceOf(Window window) => window.PlaceAfter(Last ??= window.PlaceAfter(null));

    private void Keep(WindowPlace place)
    {
        if (place == Last)
        {
            return;
        }

        Last = place;
        try
        {
            OwnFile.Write(_file, JsonSerializer.SerializeToUtf8Bytes(place), mustLast: false);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _log.Warning($"{_file} cannot be written: {error.Message}");
        }
    }

    private WindowPlace? Read()
    {
        try
        {
            return File.Exists(_file) && JsonSerializer.Deserialize<WindowPlace>(File.ReadAllBytes(_file)) is { Width: > 0 and < MostPixels, Height: > 0 and < MostPixels } place ? place : null;
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            _log.Warning($"{_file} cannot be read: {error.Message}");
            return null;
        }
    }
}
