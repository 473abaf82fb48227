namespace Kavora.Bake;

/// <summary>A source file that cannot be baked, with the place of the fault where it is known.</summary>
public sealed class BakeException : Exception
{
    public BakeException(string file, string fault) : base($"{file}: {fault}") { }

    public BakeException(string file, int line, int column, string fault) : base($"{file}({line},{column}): {fault}") { }
}
