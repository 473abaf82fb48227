namespace Kavora.Client;

/// <summary>The named layers of the draw order, from the back to the front.</summary>
public static class SortingLayer
{
    public const int Default = 0;

    /// <summary>Feature screens and popups.</summary>
    public const int Popup = 50;

    /// <summary>Above everything that a game or the lobby shows.</summary>
    public const int Platform = 100;

    public static int Of(string name) => name switch
    {
        "Default" => Default,
        "Popup" => Popup,
        _ => Platform,
    };

    public static string NameOf(int layer) => layer switch
    {
        Default => "Default",
        Popup => "Popup",
        _ => "Platform",
    };
}
