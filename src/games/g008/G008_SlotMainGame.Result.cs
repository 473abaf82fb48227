/*
 * Writes the worth of coins on the faces and picks the sounds and pauses of the landing. The three
 * face checks share one path: ShowWorth tries the server's word, and only if it returns false is a
 * random worth drawn, from the table that fits the reels. True therefore means that nothing is
 * left to write, not that a worth was shown.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G008.G008_SoundSystem.Sound;

namespace Kavora.Games.G008;

/// <summary>What the landing and landed reels mean, and what stands on their coins.</summary>
public sealed partial class G008_SlotMainGame
{
    /// <summary>A short amount for a coin.</summary>
    public string CheckCoinNumShow(decimal value) => Hub.Labels.Shorten(value);

    /// <summary>During the respin only coins are bright.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        if (!ShowWorth(face, symbol))
        {
            RandomCoinMultiSet(face);
        }

        if (Hub.IsInVoltaris)
        {
            // Colours are written only in the respin; outside it the face keeps the colour it has.
            face.m_spSymbol.Color = Hub.Labels.IsCoin(symbol.Id) ? Color.White : CellsView.Pale;
        }
    }

    public void ReelFaceExtraInfoCheckFree(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        if (!ShowWorth(face, symbol))
        {
            RandomCoinMultiSetInFree(face);
        }
    }

    public void ReelFaceExtraInfoCheckFreeBig(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        if (!ShowWorth(face, symbol))
        {
            RandomCoinMultiSetInFreeBig(face);
        }
    }

    /// <summary>Coins that only pass seem to be worth something.</summary>
    public void RandomCoinMultiSet(Text_ReelFace face) =>
        face.m_txtShowString!.Text = CheckCoinNumShow(Hub.Labels.PassingWorthOf(face.m_iReelFaceSymbol));

    public void RandomCoinMultiSetInFree(Text_ReelFace face) => Pretend(face, Hub.vecFakeCoinMulti_FG, Hub.vecFakeCoinWeight_FG);

    public void RandomCoinMultiSetInFreeBig(Text_ReelFace face) => Pretend(face, Hub.vecFakeCoinMulti_FGB, Hub.vecFakeCoinWeight_FGB);

    /// <summary>The first special symbol of a reel decides how its landing sounds.</summary>
    internal void PlayLanding(IEnumerable<Text_ReelFace> faces)
    {
        // Only the first match counts: a coin above a scatter gives the coin's sound, and a reel
        // with neither gives the plain stop.
        if (faces.FirstOrDefault(face => Hub.IsSpecial(face.m_iReelFaceSymbol)) is not { } special)
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
        else
        {
            Hub.soundSys.Play(special.m_iReelFaceSymbol == Scatter ? Sound.ScatterAppear : Sound.VTXSymbolAppear);
        }
    }

    public override void WaitStopCB()
    {
        base.WaitStopCB();
        Hub.soundSys.Stop(Sound.ReadyHand);
    }

    protected override void ReelWaitStopCB(int reel)
    {
        PlayLanding(Hub.winSymbolAniSystem.BaseFaces(reel));
        Hub.winSymbolAniSystem.SpecialAppearAnima(reel);
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        // The landing show gets a second to itself if a win follows or the spin was not made by
        // hand. A player who spins by hand and wins nothing goes on without this pause.
        if (Hub.winSymbolAniSystem.isSpecialPlay && (Data.decWinNum > 0 || !IsByHand))
        {
            yield return 1;
        }

        yield return Wait.For(base.WaitShowResult());
    }

    /// <summary>Writes what a coin is worth; false for one of which the server says nothing.</summary>
    private bool ShowWorth(Text_ReelFace face, Gs.ReelSymbol symbol)
    {
        // Without a usable label this returns true, which keeps the callers from writing a random
        // worth to it.
        if (face.m_txtShowString is not { Destroyed: false } text)
        {
            return true;
        }

        text.Enabled = Hub.Labels.IsCoin(symbol.Id);
        // Other symbols need no worth, so their label goes off and the caller is told that all is
        // done.
        if (!text.Enabled)
        {
            return true;
        }

        // The name comes first, so a coin that bears one never has its extra info read. Without a
        // name, an untold worth gives null and thus false, and any other is shortened for the
        // label.
        string? shown = Hub.Labels.NameOn(symbol.Id) ?? (Hub.Labels.IsUntold(symbol.Id, symbol.ExtraInfo) ? null : CheckCoinNumShow(CoinLabels.WorthOf(symbol.ExtraInfo)));
        if (shown is not null)
        {
            text.Text = shown;
        }

        return shown is not null;
    }

    /// <summary>
    /// The drawn number is a multiple of the bet: a bet of 2 and a draw of 15 show 30. It changes
    /// only the label.
    /// </summary>
    private void Pretend(Text_ReelFace face, List<float> odds, List<int> weights) =>
        face.m_txtShowString!.Text = CheckCoinNumShow(Hub.PlayedBet * (decimal)GameTool.GetNumberByWeight(odds, weights, 0));
}
