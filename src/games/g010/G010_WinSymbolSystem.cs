using static Kavora.Games.G010.G010_GameManager;

namespace Kavora.Games.G010;

/// <summary>What happens on the visible cells: wins, symbols that land or have won a feature, and coins that fly to the meter.</summary>
public sealed class G010_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 2.5f;
    private const float FlightTime = .5f;

    private readonly G010_GameManager _hub;

    internal G010_WinSymbolSystem(Node node, ReelsView view, G010_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        _hub = hub;
    }

    public bool ShowCoinCollectAni() => _hub.meterBar.Send(_hub.flights, Fire(_hub.Labels.IsCoin), FlightTime);

    /// <summary>A scatter decides how a landing reel sounds, then a coin.</summary>
    internal void Land(int reel)
    {
        var landed = Land(reel, symbol => symbol == Scatter || _hub.Labels.IsCoin(symbol));
        PlayLanding(landed, _hub.soundSystem.Entry(G010_SoundSystem.SE.G010_SE_C1Stop), _hub.soundSystem.Entry(G010_SoundSystem.SE.G010_SE_C2Stop));
    }
}
