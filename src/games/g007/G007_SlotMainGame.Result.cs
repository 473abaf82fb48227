using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>What the landing and landed reels mean.</summary>
public sealed partial class G007_SlotMainGame
{
    private const float RevealTime = .45f;
    private const int ShortText = 4;

    protected override void ReelsStopped() => g007_soundSystem.Stop(SE.G001_SE_ReadyHand);

    /// <summary>A coin carries its worth as a text; those that only pass seem to carry some. In free games only jackpots' coins bear anything.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        bool isBare = symbol.Id is Coin or HighCoin && Hub.bInFreeGame && !Hub.bInSuperFreeGame;
        if (!isBare && (symbol.Id == Wild || Hub.Labels.IsCoin(symbol.Id)))
        {
            Hub.Labels.Write(face, symbol);
        }
        else if (!Hub.superFreeGame.KeepsTexts)
        {
            face.m_txtShowString?.Enabled = false;
        }
    }

    /// <summary>Bubbles swell, burst and leave other symbols behind. Tells nothing when there are none.</summary>
    internal IEnumerator<Wait> Burst(List<(Text_ReelFace Face, int Place)> bubbles)
    {
        var cells = Hub.winSymbolAniSystem.SymAniAnimationCtrlList;
        foreach (var (_, place) in bubbles)
        {
            cells[place].PlaySymbolAnimation();
        }

        g007_soundSystem.Play(SE.G007_SE_SymbolChange);
        yield return .7f;
        g007_soundSystem.Play(SE.G007_SE_SymbolExplosion);
        yield return .45f;
        foreach (var (_, place) in bubbles)
        {
            var (reel, row) = (place / Rows, place % Rows);
            Hub.reelMgr.m_vecReel[reel].SetSingleFace(FirstVisibleFace + row, Data.currReelScreenScoreTable!.Screens[reel].Symbols[row]);
            Run(cells[place].SymbolAniPlayOne(RevealTime, true));
        }

        yield return .5f;
    }

    protected override int FocusBegins(int reel)
    {
        Hub.winSymbolAniSystem.FocusFrameAniPlay(reel);
        return reel + 1;
    }

    /// <summary>Scatters and coins land with sounds of their own; after a stop all of them together, with the last reel.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        Hub.winSymbolAniSystem.FocusFrameAniStop();
        if (!LandSymbols(HeardWith(reel)))
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        Hub.winSymbolAniSystem.FocusFrameAniStop();
        if (!Hub.bInFreeGame)
        {
            yield return Wait.For(base.BeforeWins());
        }
        else if (WinSymbols.FacesOf(symbol => symbol == Bubble) is { Count: > 0 } bubbles)
        {
            yield return Wait.For(Burst(bubbles));
        }
    }

    /// <summary>True when a scatter was among them, which drowns the reel's own sound.</summary>
    private bool LandSymbols((int First, int Last) reels)
    {
        var landed = WinSymbols.FacesOf(symbol => symbol == Scatter || Hub.Labels.IsCoin(symbol))
            .Where(cell => cell.Place / Rows >= reels.First && cell.Place / Rows <= reels.Last)
            .ToList();
        var scatters = landed.Where(cell => cell.Face.m_iReelFaceSymbol == Scatter).ToList();
        foreach (var (_, place) in scatters)
        {
            WinSymbols.Land(place / Rows, place % Rows);
        }

        if (scatters.Count > 0)
        {
            g007_soundSystem.Play(SE.G007_SE_ScatterStop);
        }
        else if (landed.Count > 0)
        {
            g007_soundSystem.Play(SE.G007_SE_SPSymbolStop);
        }

        return scatters.Count > 0;
    }

    /// <summary>At most four letters, of which a small amount keeps as many digits as it can.</summary>
    internal static string Short(decimal value)
    {
        string text = GameTool.CheckNumberShow(value, 1, "N2", 2, true);
        return text.Length <= ShortText || text.EndsWith('Q') ? text : text[..(ShortText - 1)].TrimEnd('.') + text[^1];
    }
}
