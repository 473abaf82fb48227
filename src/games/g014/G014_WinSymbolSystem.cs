using static Kavora.Games.G014.G014_GameManager;
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>What happens on the visible cells of the base game: wins, symbols that land, and trains that fly to the meter.</summary>
public sealed class G014_WinSymbolSystem : SlotWinSymbols
{
    public const float StepTime = 1.7f;

    private const float FlightTime = .5f;

    private readonly G014_GameManager _hub;

    internal G014_WinSymbolSystem(Node node, ReelsView view, G014_GameManager hub)
        : base(node, view, hub, StepTime) => _hub = hub;

    public bool ShowTrainCollectAni() => _hub.collectBar.Send(_hub.flights, Fire(IsTrain), FlightTime);

    internal void Land(int reel) => PlayLanding(Land(reel, symbol => symbol < FirstFiller));

    internal void PlayLanding(IReadOnlyCollection<int> landed) =>
        PlayLanding(landed, _hub.soundSystem.Entry(Sound.G014_SE_ScatterStop), _hub.soundSystem.Entry(Sound.G014_SE_C2Stop));
}
