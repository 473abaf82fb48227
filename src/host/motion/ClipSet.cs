namespace Kavora.Host;

/// <summary>
/// The motions that an object knows. A name that nobody has made plays one quiet second, so that whoever waits for its end goes on.
/// </summary>
public sealed class ClipSet(string name, params Clip[] clips)
{
    private readonly Dictionary<string, Clip> _clips = clips.ToDictionary(clip => clip.Name);
    private readonly HashSet<string> _missing = [];

    public string Name { get; } = name;

    public IReadOnlyCollection<Clip> Clips => _clips.Values;

    public IReadOnlyCollection<string> Missing => _missing;

    public bool Has(string clip) => _clips.ContainsKey(clip) && !_missing.Contains(clip);

    public Clip Get(string clip, Component asker)
    {
        if (_clips.TryGetValue(clip, out var found))
        {
            return found;
        }

        _missing.Add(clip);
        asker.World.Log.StandIn($"clip '{clip}' of '{Name}' does not exist; a quiet second stands in", asker);
        return _clips[clip] = new Clip(clip, 1);
    }
}
