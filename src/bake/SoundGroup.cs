using System.Globalization;
using System.Text;
using NVorbis;

namespace Kavora.Bake;

/// <summary>Sounds with their lengths, and the names that play them.</summary>
public sealed class SoundGroup(string name, Sources sources, IReadOnlyList<string> files) : Group(name)
{
    private const string Folder = "sound/";
    private const string OwnMusic = "sound/music/g";

    public override IReadOnlyList<string> Inputs => [.. files, SoundList.File];

    public static IReadOnlyList<SoundGroup> All(Sources sources)
    {
        var music = sources.Files("sound/music", ".ogg").ToLookup(file => file.StartsWith(OwnMusic, StringComparison.Ordinal));
        var games = music[true].GroupBy(file => Path.GetFileName(file).Split('-')[0]);
        SoundGroup[] groups =
        [
            new("sound-common", sources, [.. sources.Files("sound/common", ".ogg"), .. music[false]]),
            new("sound-kit", sources, sources.Files("sound/kit", ".ogg")),
            .. games.Select(game => new SoundGroup($"sound-{game.Key}", sources, [.. game])),
        ];
        return [.. groups.Where(group => group.Inputs.Count > 1)];
    }

    public override IReadOnlyList<Member> Bake()
    {
        var list = JsonFile.Read<SoundList>(sources, SoundList.File);
        var table = new StringBuilder();
        var members = new List<Member>();
        foreach (string file in files)
        {
            byte[] data = sources.Bytes(file);
            string path = file[Folder.Length..];
            table.Append(
                CultureInfo.InvariantCulture,
                $"sound {Path.ChangeExtension(path, null)} {Seconds(file, data):0.###} {(list.Loops.Contains(path) ? 1 : 0)}\n");
            members.Add(new Member(path, data));
        }

        foreach (var (alias, file) in Aliases(list))
        {
            if (!sources.Has(Folder + file))
            {
                throw new BakeException(SoundList.File, $"{alias} plays {file}, which is not there");
            }

            table.Append(CultureInfo.InvariantCulture, $"alias {alias} {Path.ChangeExtension(file, null)}\n");
        }

        return [new Member("sounds.txt", table), .. members];
    }

    private IEnumerable<KeyValuePair<string, string>> Aliases(SoundList list)
    {
        var lists = Name == "sound-common" ? list.Shared : list.Games.GetValueOrDefault(Name["sound-".Length..], []);
        return lists.Values.SelectMany(names => names).DistinctBy(name => name.Key);
    }

    private static double Seconds(string file, byte[] data)
    {
        try
        {
            using var sound = new VorbisReader(new MemoryStream(data));
            if (sound.SampleRate != 44100 || sound.Channels != 2)
            {
                throw new BakeException(file, "is not 44.1 kHz stereo");
            }

            return (double)sound.TotalSamples / sound.SampleRate;
        }
        catch (Exception error) when (error is InvalidDataException or ArgumentException)
        {
            throw new BakeException(file, error.Message);
        }
    }
}
