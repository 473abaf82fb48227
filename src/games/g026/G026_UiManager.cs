using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G026;

/// <summary>What the stage looks like in each of the machine's games.</summary>
public sealed class G026_UiManager(SlotStage stage, Node superSign)
{
    /// <summary>Each game has its own sky.</summary>
    public void SetGameUI(Gs.EnumGameType rGameType)
    {
        string? sky = rGameType switch
        {
            GameBase => "sky",
            GameFree => "sky-free",
            GameSuperfree => "sky-super",
            _ => null,
        };
        if (sky is not null)
        {
            stage.ShowSky(sky);
            superSign.Active = rGameType == GameSuperfree;
        }
    }
}
