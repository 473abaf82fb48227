using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G026;

/// <summary>What the stage looks like in each of the machine's games.</summary>
public sealed class G026_UiManager(SlotStage stage, Node superSign)
{
    /// <summary>The reels with all that stands beside them make room for the wheels; each game has its own sky.</summary>
    public void SetGameUI(Gs.EnumGameType rGameType)
    {
        string? sky = rGameType switch
        {
            GameBase => "sky",
            GameFree => "sky-free",
            GameSuperfree => "sky-super",
            GameWheel => "sky-wheel",
            GameSuper => "sky-super-wheel",
            _ => null,
        };
        if (sky is not null)
        {
            stage.ShowSky(sky);
            stage.ShowReels(rGameType is not (GameWheel or GameSuper));
            superSign.Active = rGameType == GameSuperfree;
        }
    }
}
