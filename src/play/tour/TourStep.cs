namespace Kavora.Play;

/// <summary>One line of a tour.</summary>
public sealed record TourStep(string Verb, IReadOnlyList<string> Words)
{
    private const int AnyNumber = int.MaxValue;

    /// <summary>How many words each verb takes.</summary>
    private static readonly Dictionary<string, (int Least, int Most)> Verbs = new()
    {
        ["start"] = (0, 0),
        ["sign-in"] = (0, 0),
        ["enter"] = (1, AnyNumber),
        ["spin"] = (0, 1),
        ["begin"] = (0, 0),
        ["end"] = (0, 0),
        ["auto"] = (1, 1),
        ["force"] = (1, 2),
        ["fault"] = (1, 3),
        ["offline"] = (0, 0),
        ["online"] = (0, 0),
        ["press"] = (1, AnyNumber),
        ["open"] = (1, 1),
        ["wait"] = (1, 1),
        ["drop"] = (0, 1),
        ["wander"] = (1, 1),
        ["soak"] = (1, 1),
        ["leave"] = (0, 0),
        ["balance"] = (0, 0),
        ["shot"] = (1, 1),
        ["film"] = (0, 2),
    };

    /// <summary>Draws are forced and all machines open in test mode only.</summary>
    public bool NeedsTestMode => Verb is "force" or "soak" || NeedsTestMachine;

    public bool NeedsTestMachine => Verb == "enter" && Words[0] == "TEST";

    /// <summary>A client whose servers are made to fail has errors to log.</summary>
    public bool CausesErrors => Verb is "fault" or "offline";

    /// <summary>A client that may be ended has to be loaded apart.</summary>
    public bool EndsClients => Verb is "drop" or "wander" or "soak";

    /// <summary>Reads a tour; empty lines and what follows a # are for its readers.</summary>
    /// <exception cref="FormatException">The message names the line.</exception>
    public static IReadOnlyList<TourStep> Read(string file)
    {
        string[] lines = File.Exists(file) ? File.ReadAllLines(file) : throw new FormatException($"--tour {file}: there is no such file");
        var steps = new List<TourStep>();
        for (int i = 0; i < lines.Length; i++)
        {
            string[] words = lines[i].Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length == 0)
            {
                continue;
            }

            if (!Verbs.TryGetValue(words[0], out var takes) || words.Length - 1 < takes.Least || words.Length - 1 > takes.Most)
            {
                throw new FormatException($"{file}, line {i + 1}: \"{lines[i].Trim()}\" is no step; the steps are {string.Join(' ', Verbs.Keys)}");
            }

            steps.Add(new TourStep(words[0], words[1..]));
        }

        return steps;
    }

    public override string ToString() => string.Join(' ', Words.Prepend(Verb));
}
