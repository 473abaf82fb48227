/*
 * Bakes groups of source files into bundles and writes the catalog, the record and the builtin
 * folder that go with them. Run compares each group's input hash with the record of the last run
 * and bakes the stale ones in parallel, through BakeCache. The workers share the bundles array,
 * where each fills only its own slot, and the record file, which is written under a lock. Catalog,
 * clean-up and builtin copies follow the loop because they need every slot filled.
 */
using System.Collections.Concurrent;
using System.Text.Json;

namespace Kavora.Bake;

/// <summary>Turns the sources below a folder into content. What has not changed since the last run is not baked again.</summary>
public sealed class Bakery(string root, string output, Signer? signer = null)
{
    private const string Record = "baked.json";
    private const int GroupsAtOnce = 4;

    /// <summary>What a large group takes while its pictures are drawn.</summary>
    private const long BytesForGroup = 1L << 30;

    private static readonly string[] Kits = ["kit", "slot-kit", "upright-kit"];

    /// <summary>Each folder below it holds what only some panels show.</summary>
    private const string Stalls = "art/stalls";

    /// <summary>What the first screen needs before anything is downloaded.</summary>
    private static readonly string[] Builtin = ["kit", "fonts", "icon", "sound-common"];

    private readonly Sources _sources = new(root);
    private readonly string _output = Path.Combine(root, output);
    private readonly Lock _record = new();

    /// <summary>A group was baked: how many are done, and how many there are.</summary>
    public event Action<int, int>? Progressed;

    /// <summary>Bakes and returns the names of the groups that were out of date.</summary>
    public IReadOnlyList<string> Run()
    {
        Directory.CreateDirectory(_output);
        var groups = Groups();
        // Resolved before the loop, so that a key naming an unknown group stops the run before
        // anything is baked.
        var keys = Catalog.Keys(_sources, [.. groups.Select(group => group.Name)]);
        var done = ReadRecord();
        string tool = ToolVersion();
        var baked = new ConcurrentBag<string>();
        var bundles = new BakedBundle[groups.Count];
        ForAll(groups.Count, index =>
        {
            var group = groups[index];
            // The tool's hash is part of the inputs, so a change to the bake's own sources puts
            // every group out of date.
            string inputs = $"{tool} {_sources.Hash(group.Inputs)}";
            // The record does not prove that the bundle is still on disk, hence the look at the
            // file.
            bool current = done.TryGetValue(group.Name, out var last) && last.Inputs == inputs && File.Exists(Path.Combine(_output, last.File));
            bundles[index] = current ? last! : Bake(group, inputs);
            if (!current)
            {
                baked.Add(group.Name);
                // Slots that are still null belong to unfinished groups. UnionBy keeps the first
                // entry of a name, so a fresh bundle wins over the recorded one, while groups
                // still waiting keep their old entry.
                WriteRecord(bundles.Where(bundle => bundle is not null).UnionBy(done.Values, bundle => bundle.Name));
                Progressed?.Invoke(bundles.Count(bundle => bundle is not null), bundles.Length);
            }
        });

        // The new catalog is in place before RemoveOld runs, so it no longer lists the bundles
        // that are deleted.
        Catalog.Write(_output, bundles, keys);
        RemoveOld(_output, bundles);
        WriteBuiltin(bundles);
        ScriptBundle.Write(_sources, _output, signer);
        if (_sources.Has("texts/Language.txt"))
        {
            // The first screens speak before anything is downloaded.
            byte[] texts = _sources.Bytes("texts/Language.txt");
            File.WriteAllBytes(Path.Combine(_output, "Language.txt"), texts);
            // WriteBuiltin has created this folder; before that call the write would fail on a
            // fresh output.
            File.WriteAllBytes(Path.Combine(_output, "..", "builtin", "Language.txt"), texts);
        }

        return [.. baked.Order(StringComparer.Ordinal)];
    }

    /// <summary>A hash of the bake's sources and not of its build, so that a debug and a release build share what is baked.</summary>
    private string ToolVersion() =>
        _sources.Hash(_sources.Files("src/bake", ".cs").Where(file => !file.Contains("/obj/")).Append("Directory.Packages.props").Where(_sources.Has));

    private List<Group> Groups()
    {
        var groups = new List<Group>();
        groups.AddRange(Kits.Select(kit => Pictures(kit, ArtSource.Folder(_sources, $"art/{kit}", kit))));
        groups.Add(new ArtGroup("tiles", _sources, [.. _sources.Folders(GameArt.Folder).Select(game => new ArtSource($"tiles/{game}", $"{GameArt.Folder}/{game}/tile.svg"))]));
        groups.Add(new ArtGroup("lobby", _sources, ArtSource.Folder(_sources, "art/lobby", "lobby")));
        groups.Add(new ArtGroup("scenery", _sources, ArtSource.Folder(_sources, "art/scenery", "scenery")));
        groups.Add(new ArtGroup("stamps", _sources, ArtSource.Folder(_sources, "art/stamps", "stamps")));
        groups.AddRange(_sources.Folders(Stalls).Select(Stall));
        groups.Add(new SleepingArt("road", _sources, ArtSource.Folder(_sources, "art/road", "road")));
        groups.AddRange(GameArt.All(_sources, Kits));
        groups.AddRange(HouseArt.All(_sources));
        groups.Add(new FontGroup(_sources));
        groups.Add(new IconGroup(_sources));
        groups.Add(new TextGroup(_sources));
        groups.AddRange(SoundGroup.All(_sources));
        // A group without inputs makes no bundle, and a content key that names it outright then
        // fails in Catalog.Keys.
        return [.. groups.Where(group => group.Inputs.Count > 0)];
    }

    private ArtGroup Pictures(string kit, IReadOnlyList<ArtSource> pictures) =>
        kit == "kit" ? new KitArt(kit, _sources, pictures) : new ArtGroup(kit, _sources, pictures);

    /// <summary>
    /// The folder's name becomes the group's name, and each picture's Cut is replaced by Trimmed.
    /// </summary>
    private ArtGroup Stall(string name) =>
        new(name, _sources, [.. ArtSource.Folder(_sources, $"{Stalls}/{name}", name).Select(picture => picture with { Cut = PictureCut.Trimmed })]);

    private BakedBundle Bake(Group group, string inputs)
    {
        // The name belongs in the cache key: two groups with the same input files would otherwise
        // share one bundle.
        byte[] data = BakeCache.Take($"{group.Name} {inputs}", () => Bundle.Pack(group.Bake()));
        string hash = Sources.Hash(data);
        // Changed content gets a new file name, so the bundle that the previous catalog lists
        // stays untouched until RemoveOld.
        string file = $"{group.Name}_{hash}.bundle";
        File.WriteAllBytes(Path.Combine(_output, file), data);
        return new BakedBundle(group.Name, file, data.Length, hash, inputs);
    }

    /// <summary>Passes on the first fault itself, not the collection around it.</summary>
    private static void ForAll(int count, Action<int> action)
    {
        try
        {
            // One group for each GiB of available memory, within 1 and GroupsAtOnce: 2.5 GiB gives
            // 2, 16 GiB gives 4, and half a GiB still gives 1.
            int atOnce = (int)Math.Clamp(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / BytesForGroup, 1, GroupsAtOnce);
            Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = atOnce }, action);
        }
        catch (AggregateException errors)
        {
            // A BakeException is preferred because its message names the source file; without one
            // the first inner exception is thrown.
            throw errors.Flatten().InnerExceptions.OfType<BakeException>().FirstOrDefault() ?? errors.Flatten().InnerExceptions[0];
        }
    }

    private Dictionary<string, BakedBundle> ReadRecord()
    {
        string file = Path.Combine(_output, Record);
        if (!File.Exists(file))
        {
            return [];
        }

        try
        {
            return JsonSerializer.Deserialize<BakedBundle[]>(File.ReadAllBytes(file))!.ToDictionary(bundle => bundle.Name);
        }
        catch (JsonException)
        {
            // A damaged record counts as no record: everything is out of date, though BakeCache
            // may still supply the bundles.
            return [];
        }
    }

    /// <summary>Written with each group: a bake may be ended at any moment, and what was finished need not be baked again.</summary>
    private void WriteRecord(IEnumerable<BakedBundle> finished)
    {
        // The sequence passed in is lazy, so the slots are read here, inside the lock. Turned into
        // a list before the call, an older state could overwrite a newer one.
        lock (_record)
        {
            string file = Path.Combine(_output, Record);
            File.WriteAllText(file + ".new", JsonSerializer.Serialize(finished));
            // Moved over the old record only when complete, so a bake that is ended while writing
            // does not leave half a record.
            File.Move(file + ".new", file, true);
        }
    }

    private static void RemoveOld(string folder, IEnumerable<BakedBundle> current)
    {
        var files = current.Select(bundle => bundle.File).ToHashSet();
        foreach (string old in Directory.GetFiles(folder, "*.bundle").Where(file => !files.Contains(Path.GetFileName(file))))
        {
            File.Delete(old);
        }
    }

    private void WriteBuiltin(IEnumerable<BakedBundle> bundles)
    {
        string folder = Path.Combine(_output, "..", "builtin");
        Directory.CreateDirectory(folder);
        var needed = bundles.Where(bundle => Builtin.Contains(bundle.Name)).ToList();
        // The hash in the name stands for the content, so a file that is already there need not be
        // copied again.
        foreach (var bundle in needed.Where(bundle => !File.Exists(Path.Combine(folder, bundle.File))))
        {
            File.Copy(Path.Combine(_output, bundle.File), Path.Combine(folder, bundle.File));
        }

        RemoveOld(folder, needed);
        Catalog.Write(folder, needed, new Dictionary<string, IReadOnlyList<string>>());
    }
}
