using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Books and flowers of one set of reels: they sound and move when they land, and again when they have won something.</summary>
internal sealed class LandingSymbols(SlotWinSymbols wins, G033_GameManager hub)
{
    public SlotWinSymbols Wins => wins;

    public void Land(int reel)
    {
        var landed = wins.Land(reel, symbol => symbol is WoodSymbols.Book or WoodSymbols.Flower);
        if (landed.Count > 0)
        {
            hub.soundSystem.Play(landed.Contains(WoodSymbols.Book) ? Sound.G033_G026_SE_ScatterStop : Sound.G033_SE_FlowerStop);
        }
        else
        {
            hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }
}
