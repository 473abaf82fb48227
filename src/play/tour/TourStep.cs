/*
 * Holds one step of a tour as a verb and its words, and reads whole tours from a text file. Read
 * strips comments, splits each line, and checks the words against Forms and the step's place among
 * the earlier ones, so a mistake is reported before anything is played. The properties tell from
 * the verb what a step demands of the program's setup.
 */
namespace Kavora.Play;

/// <summary>One line of a tour.</summary>
public sealed record TourStep(string Verb, IReadOnlyList<string> Words)
{
    /// <summary>The words that each verb takes; see <see cref="TourWord"/> for their kinds.</summary>
    private static readonly Dictionary<string, string> Forms = new()
    {
        ["start"] = "",
        ["sign-in"] = "",
        ["enter"] = "NAME...",
        ["spin"] = "[COUNT]",
        ["begin"] = "",
        ["end"] = "",
        ["auto"] = "[NAME]",
        ["force"] = "NAME [VALUE]",
        ["fault"] = "FAULT [PATH] [SECONDS]",
        ["offline"] = "",
        ["online"] = "",
        ["day"] = "WEEKDAY [TIME]",
        ["skip"] = "NUMBER UNIT [BACK]",
        ["press"] = "NAME...",
        ["type"] = "TEXT...",
        ["open"] = "NAME",
        ["back"] = "[NAME]",
        ["wait"] = "SECONDS",
        ["drop"] = "[COUNT]",
        ["wander"] = "SECONDS",
        ["soak"] = "MINUTES",
        ["leave"] = "",
        ["balance"] = "",
        ["window"] = "WIDTH HEIGHT",
        ["shot"] = "NAME",
        ["film"] = "[NAME] [SECONDS]",
    };

    /// <summary>Draws are forced and all machines open in test mode only.</summary>
    public bool NeedsTestMode => Verb is "force" or "soak" || NeedsTestMachine;

    /// <summary>
    /// Relies on CheckWords, which lets no "enter" through without a word.
    /// </summary>
    public bool NeedsTestMachine => Verb == "enter" && Words[0] == "TEST";

    /// <summary>A client that may be ended has to be loaded apart.</summary>
    public bool EndsClients => Verb is "drop" or "wander" or "soak";

    private bool Starts => Verb is "start" or "sign-in";

    /// <summary>The step can stand before the program is started.</summary>
    private bool Prepares => Verb is "force" or "fault" or "offline" or "online" or "day" or "skip" or "film";

    /// <summary>Reads a tour; empty lines and what follows a # are for its readers.</summary>
    /// <exception cref="FormatException">The message names the line.</exception>
    public static IReadOnlyList<TourStep> Read(string file)
    {
        string[] lines = File.Exists(file) ? File.ReadAllLines(file) : throw new FormatException($"--tour {file}: there is no such file");
        var steps = new List<TourStep>();
        for (int i = 0; i < lines.Length; i++)
        {
            // Split gives at least one part even for an empty line, so [0] is always there. A #
            // counts inside a word too: "press a#b" is read as "press a".
            string[] words = lines[i].Split('#')[0].Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length == 0)
            {
                continue;
            }

            var step = new TourStep(words[0], words[1..]);
            try
            {
                step.CheckWords();
                // The step itself is not in the list yet, so a first "start" does not count as
                // started already.
                step.CheckPlace(started: steps.Exists(earlier => earlier.Starts));
            }
            catch (FormatException error)
            {
                throw new FormatException($"{file}, line {i + 1}: \"{step}\": {error.Message}");
            }

            steps.Add(step);
        }

        // Preparing steps alone pass the checks above, as does an empty file, so a tour without a
        // start is turned away here.
        return steps.Exists(step => step.Starts) ? steps : throw new FormatException($"{file} plays nothing: a tour begins with sign-in or start");
    }

    public override string ToString() => string.Join(' ', Words.Prepend(Verb));

    private void CheckWords()
    {
        // A verb without words has an empty form, not a null one, so only unknown verbs throw.
        // Case counts: "Spin" is no step.
        string form = Forms.GetValueOrDefault(Verb) ?? throw new FormatException($"{Verb} is no step; the steps are {string.Join(' ', Forms.Keys)}");
        string[] kinds = form.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Kinds in brackets may be left out, and a form that ends in dots takes any number of
        // further words. "NUMBER UNIT [BACK]" takes two or three words, "NAME..." one or more.
        if (Words.Count < kinds.Count(kind => kind[0] != '[') || (Words.Count > kinds.Length && !form.EndsWith('.')))
        {
            throw new FormatException($"write it as {Verb} {form}".TrimEnd());
        }

        // Zip ends with the shorter list: optional words left out are not checked, nor are those
        // after the first of "NAME...".
        foreach (var (kind, word) in kinds.Zip(Words))
        {
            TourWord.Check(kind.Trim('[', ']'), word);
        }
    }

    private void CheckPlace(bool started)
    {
        if (!started && !Starts && !Prepares)
        {
            throw new FormatException("sign-in or start must come before it");
        }

        // Only "start" is refused a second time; "sign-in" may follow a start or another sign-in.
        if (started && Verb == "start")
        {
            throw new FormatException("the program is started already");
        }
    }
}
