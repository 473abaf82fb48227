namespace Kavora.Games.G012;

/// <summary>For scripts: whether free games or the respin run.</summary>
public partial class G012_GameManager
{
    public bool IsInFreeGame { get => bInFreeGame; set => bInFreeGame = value; }

    public bool IsInTitanex { get; set; }
}
