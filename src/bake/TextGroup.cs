namespace Kavora.Bake;

/// <summary>The files of texts/ as they are, for scripts that load one by its key: "texts/Language.txt".</summary>
public sealed class TextGroup(Sources sources) : Group("texts")
{
    public override IReadOnlyList<string> Inputs { get; } = sources.Files("texts", ".txt");

    public override IReadOnlyList<Member> Bake() => [.. Inputs.Select(file => new Member(file[(Name.Length + 1)..], sources.Bytes(file)))];
}
