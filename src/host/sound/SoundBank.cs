using System.Globalization;

namespace Kavora.Host;

/// <summary>Sounds by name. A name that nobody has made gives one silent second and is logged once.</summary>
public sealed class SoundBank(Log log)
{
    private readonly Dictionary<string, Sound> _sounds = [];
    private readonly Dictionary<string, List<string>> _groups = [];
    private readonly HashSet<string> _missing = [];

    /// <summary>Names for sounds of other groups, which may come later.</summary>
    private readonly Dictionary<string, string> _aliases = [];

    /// <summary>How many sounds have begun so far.</summary>
    public int Started { get; internal set; }

    /// <summary>
    /// An alias is followed one step, anew at each lookup, so its target may be loaded after it.
    /// </summary>
    public Sound this[string name] =>
        _sounds.TryGetValue(name, out var sound) || _aliases.TryGetValue(name, out string? meant) && _sounds.TryGetValue(meant, out sound)
            ? sound
            : Silent(name);

    public bool Has(string name) => (_sounds.ContainsKey(name) || _aliases.ContainsKey(name)) && !_missing.Contains(name);

    public void Load(string group, TextReader table, Func<string, Stream> open)
    {
        if (_groups.ContainsKey(group))
        {
            return;
        }

        var names = _groups[group] = [];
        while (table.ReadLine() is { } line)
        {
            string[] field = line.Split(' ');
            string name = field[1];
            if (field[0] == "sound")
            {
                // The line "sound bell 1.5 1" gives a looping sound of 1.5 seconds; bell.ogg is
                // asked for only when the sound is opened.
                _sounds[name] = new Sound(name, float.Parse(field[2], CultureInfo.InvariantCulture), field[3] == "1", () => open(name + ".ogg"));
            }
            else if (field[0] == "alias")
            {
                _aliases[name] = field[2];
                if (_missing.Contains(name))
                {
                    _sounds.Remove(name);
                }
            }

            _missing.Remove(name);
            names.Add(name);
        }
    }

    public void Unload(string group)
    {
        if (_groups.Remove(group, out var names))
        {
            names.ForEach(name =>
            {
                _sounds.Remove(name);
                _aliases.Remove(name);
            });
        }
    }

    private Sound Silent(string name)
    {
        _missing.Add(name);
        log.StandIn($"sound '{name}' does not exist; a silent second stands in");
        // Stored under its name, it is found next time without a second warning.
        return _sounds[name] = new Sound(name, 1, false, () => Stream.Null);
    }
}
