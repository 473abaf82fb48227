/*
 * Open reads from the last known round whether to start afresh, go on with the free games or take
 * up the respin. The main reels get their faces first in each case.
 */
namespace Kavora.Games.G008;

/// <summary>Opens the machine where the player left it.</summary>
public sealed partial class G008_SlotMainGame
{
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (Gs.EnumGameType.GameFree or Gs.EnumGameType.GameVoltaris);

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Data.Take(entry.ReconnectInfo?.G008ExtraInfo);
    }

    protected override void Open()
    {
        Reels.SetFaces(Data.bgScreenTable);
        // A respin with no rounds left but its win still to collect counts too.
        bool isRespin = Data.nextGameType == Gs.EnumGameType.GameVoltaris || Data.collectGameType == Gs.EnumCollectGameType.CollectG008Voltaris;
        // Both can be true: a respin won in free game 4 has CurrRound 4, so the free stage is
        // prepared first and the respin begins on top of it.
        bool isFree = Data.nextGameType == Gs.EnumGameType.GameFree || Rounds.CurrRound > 0;
        if (!isRespin && !isFree)
        {
            StartFresh();
            g008gm.soundSys.Keep(G008_SoundSystem.Music.BaseGame);
            return;
        }

        SetRecover();
        ShowTotal();
        if (!isRespin)
        {
            g008gm.freeGame.FreeGameRecover();
            return;
        }

        if (isFree)
        {
            g008gm.freeGame.SetSpecialRecover();
        }

        g008gm.FreezeJackpots();
        g008gm.voltaris.VoltarisRecover();
    }
}
