namespace Kavora.Client;

/// <summary>Bytes that are shared with scripts. Absent bytes are something else than none.</summary>
public sealed class ArrayBuffer(byte[]? bytes)
{
    public byte[]? Bytes { get; } = bytes;

    public int Count => Bytes?.Length ?? 0;
}
