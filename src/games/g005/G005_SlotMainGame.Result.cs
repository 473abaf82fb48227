using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>What the landing and landed reels mean, and what is written on coins.</summary>
public sealed partial class G005_SlotMainGame
{
    private const int ScattersThatCount = 3;

    protected override void ReelsStopped() => Hub.soundSystem.Stop(Sound.G001_SE_ReadyHand);

    /// <summary>Result coins carry their worth; those that only pass seem to carry some. Jackpot coins bear their names.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        Hub.Labels.Write(face, symbol);
        if (symbol.Id is Coin or HighCoin)
        {
            Hub.spriteStore.DressWorth(face.m_txtShowString!, symbol.Id);
        }
    }

    /// <summary>An amount that fits on a coin, such as 2.5K or 12K.</summary>
    public static string CheckCoinNumShow(decimal decNum) => GameTool.ShortCoins(decNum);

    /// <summary>Once suspense begins, each later reel is held too.</summary>
    protected override int FocusBegins(int reel)
    {
        Hub.winSymbolAniSystem.Hold(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Hub.winSymbolAniSystem.Release(reel);
        if (FirstLanded(reel) is not { } from)
        {
            return;
        }

        if (HasScatter(from, reel))
        {
            for (int landed = from; landed <= reel; landed++)
            {
                WinSymbols.ShowStopSymbols(landed, Scatter);
            }

            Hub.soundSystem.Play(Sound.G005_SE_ScatterStop);
        }
        else if (Landed(from, reel).Any(cell => CheckIdIsCoin(cell.Face.m_iReelFaceSymbol)))
        {
            Hub.soundSystem.Play(Sound.G005_SE_SPSymbolStop);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    /// <summary>Coins pop, and scatters that count call out.</summary>
    protected override void ReelStopOverCB(int reel)
    {
        if (FirstLanded(reel) is not { } from)
        {
            return;
        }

        bool hasScatter = HasScatter(from, reel);
        foreach (var (face, place) in Landed(from, reel))
        {
            if (CheckIdIsCoin(face.m_iReelFaceSymbol))
            {
                Hub.winSymbolAniSystem.Pop(place);
            }
            else if (hasScatter && face.m_iReelFaceSymbol == Scatter)
            {
                Hub.winSymbolAniSystem.Hint(place);
            }
        }
    }

    /// <summary>A reel counts alone; those that the player stopped count together, when the last one lands.</summary>
    private int? FirstLanded(int reel)
    {
        int stopped = Reels.iStopFinishReel;
        return reel < stopped ? reel : reel == Reels.Count - 1 ? stopped : null;
    }

    private bool HasScatter(int from, int to) =>
        Hub.listScatterSound.Skip(from).Take(to - from + 1).Contains(true)
            && (to < Reels.iStopFinishReel || Hub.iScatterSoundCount >= ScattersThatCount);

    private IEnumerable<(Text_ReelFace Face, int Place)> Landed(int from, int to) =>
        WinSymbols.FacesOf(_ => true).Where(cell => cell.Place / Rows >= from && cell.Place / Rows <= to);
}
