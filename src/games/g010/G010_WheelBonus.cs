/*
 * Fits the shared RoadWheel to this game: the base class gets the winning place, the prizes, the
 * two boards and the sounds through these overrides. Each one looks its value up in the hub
 * whenever it is asked, so nothing is kept here that could go stale between two wheels.
 */
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The wheel of a chest on the map.</summary>
public sealed class G010_WheelBonus : RoadWheel
{
    private readonly G010_GameManager _hub;

    public G010_WheelBonus(Node node, SlotStage stage, G010_GameManager hub)
        : base(node, stage, hub, hub.mapManager) => _hub = hub;

    protected override int WinLocate => _hub.gameData.extraInfo.MapWheelInfo.WinLocate;

    protected override IReadOnlyList<string> Prizes => _hub.gameData.extraInfo.MapWheelInfo.BonusCoins;

    protected override AskingBoard StartBoard => _hub.panelManager.WheelBonusStart;

    protected override AskingBoard CollectBoard => _hub.panelManager.WheelBonusCollect;

    protected override AudioSourceCtrl Music => _hub.soundSystem.Entry(BG.G010_BGM_WheelBonus);

    protected override AudioSourceCtrl TurnSound => _hub.soundSystem.Entry(SE.G007_LSE_WheelBonusSpin);

    protected override AudioSourceCtrl RestSound => _hub.soundSystem.Entry(SE.G007_SE_WheelBonusStop);

    protected override void ResultCame()
    {
        // The base deals with the result first; the music is stopped only afterwards.
        base.ResultCame();
        Music.Stop();
    }
}
