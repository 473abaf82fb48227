/*
 * Gives landing reels their sounds and shows, writes amounts on chilli faces, and adds to the
 * usual result what this machine needs around it. WaitShowResult first slides macaws in free
 * games, then runs the common result, and last marks the stars that won an offer or more games.
 * The static methods write or tint a single face from its symbol.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>What the landing and landed reels mean, and what stands on prizes.</summary>
public sealed partial class G012_SlotMainGame
{
    /// <summary>
    /// Separators and the unit letter count too: 999,999 has seven characters and stays whole.
    /// </summary>
    private const int LongestAmount = 7;

    private static readonly Color Pale = Color.Hex(0x8A6A90);

    /// <summary>A short amount: at most seven characters, with the letter of its unit.</summary>
    public static string CheckCoinNumShow(decimal value)
    {
        string text = value.ToString("N0", CultureInfo.InvariantCulture);
        // Each pass divides by 1000 and takes the next letter until the text fits. 123,456,789,000
        // becomes 123,456,789K, then 123,457M with eight characters, and ends as 123B.
        foreach (var unit in Enum.GetValues<G012_GameManager.TransferDecUnit>())
        {
            if (text.Length <= LongestAmount)
            {
                break;
            }

            value /= 1000;
            text = value.ToString("N0", CultureInfo.InvariantCulture) + unit;
        }

        return text;
    }

    /// <summary>Writes on the reel of a chilli what its prizes are worth.</summary>
    public static void ChilliReelFaceExtraInfoCheck(Spr_Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        string coins = SymbolInfo.Read(symbol.ExtraInfo).Text("Coins");
        // For this symbol missing coins are an error, and the face keeps its old text. Other
        // symbols may come without coins.
        if (coins.Length == 0 && symbol.Id == G012_SpriteStore.Coins)
        {
            App.World.Log.Error("辣椒轉輪未正確初始化，" + symbol.ExtraInfo, face);
            return;
        }

        face.m_txtShowString!.Text = G012_SpriteStore.TextOf(symbol.Id, coins);
    }

    /// <summary>During the respin only chillis are bright.</summary>
    public static void TNXReelFaceExtraInfoCheck(ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        face.m_spSymbol.Color = symbol.Id == Chilli ? Color.White : Pale;

    protected override void ReelWaitStopCB(int reel)
    {
        // Takes the first special symbol from row 0 on. The default has to be -1, because 0 is the
        // scatter and a plain reel would otherwise sound like one.
        int special = Enumerable.Range(0, VisibleRows).Select(row => Wins.FaceAt(reel, row).m_iReelFaceSymbol).FirstOrDefault(IsSpecial, -1);
        if (special < 0)
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
            return;
        }

        Sounds.Play(special == Scatter ? Sound.ScatterAppear : Sound.ChilliAppear);
        Wins.ShowSpecialAppearAni(reel);
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        // Slides first, so that the result is shown on the final faces.
        if (Hub.bInFreeGame && Data.extraInfo.ReelActionList is { } actions)
        {
            yield return Wait.For(Hub.freeGame.SlideMacaws(actions));
        }

        yield return Wait.For(base.WaitShowResult());
        // The or belongs to the pattern, so both game types count only outside free games.
        bool hasWonOffer = !Hub.bInFreeGame && Data.nextGameType is Gs.EnumGameType.GameChoose or Gs.EnumGameType.GameFree;
        // A paid spin names its stars under GameChoose even if it leads straight to free games.
        // Within free games stars count only when rounds were added.
        var stars = hasWonOffer ? Data.TriggerOf(Gs.EnumGameType.GameBase, Gs.EnumGameType.GameChoose)
            : Hub.bInFreeGame && FreeCount.ExtraRound > 0 ? Data.TriggerOf(Gs.EnumGameType.GameFree)
            : null;
        if (stars?.HitWinTable is { } cells)
        {
            Wins.ShowPayingStars(cells);
        }
    }
}
