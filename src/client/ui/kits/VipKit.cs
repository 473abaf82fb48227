namespace Kavora.Client;

/// <summary>The badges of the VIP levels.</summary>
public static class VipKit
{
    private static readonly string[] Levels = ["bronze", "silver", "gold", "emerald", "sapphire", "amethyst", "ruby"];

    public static int Count => Levels.Length;

    /// <summary>Levels count from 1.</summary>
    public static string Picture(uint level)
    {
        int place = Math.Clamp((int)level, 1, Levels.Length);
        return FormattableString.Invariant($"kit/vip-{place}-{Levels[place - 1]}");
    }
}
