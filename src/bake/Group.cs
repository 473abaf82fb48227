namespace Kavora.Bake;

/// <summary>What is downloaded and let go together: one group becomes one bundle.</summary>
public abstract class Group(string name)
{
    public string Name { get; } = name;

    /// <summary>The files whose change puts the bundle out of date.</summary>
    public abstract IReadOnlyList<string> Inputs { get; }

    public abstract IReadOnlyList<Member> Bake();
}
