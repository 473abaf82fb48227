namespace Kavora.Client;

/// <summary>The curtain between scenes.</summary>
public partial class CurtainController : Component
{
    public CurtainController(Node node)
        : base(node)
    {
    }

    /// <summary>The curtain has finished opening.</summary>
    public static bool FinishPlaying { get; set; }

    /// <summary>The player has seen the lobby since the last sign-in.</summary>
    public static bool EntireLoginProcessIsDone { get; set; }
}
