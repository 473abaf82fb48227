namespace Kavora.Client;

public static class ObjectCompare
{
    /// <summary>True for none and for what was destroyed.</summary>
    public static bool IsObjectNull(object? obj) => obj is null or Node { Destroyed: true } or Component { Destroyed: true };

    public static bool NotNull(object? obj) => !IsObjectNull(obj);
}
