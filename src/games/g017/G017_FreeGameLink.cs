/*
 * Plays out a link of cogs and shields: FreeGameReelStart sets a small reel over each cog, spins
 * them all, and then shows the wilds of each shield. The reels are kept in the list of the hub's
 * FgreelMgr, whose SpinReel turns them. CalculateClose has to run before the next link, or the old
 * reels stay in the list and on their cells.
 */
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>Shows what the linked coins bring: the reel in each cog stops on its games, and each shield gives wilds.</summary>
public sealed class G017_FreeGameLink(ReelsView view, SlotTheme theme, G017_GameManager hub) : Component(view.NewLayer("links"))
{
    private const int WildsOfShield = 5;

    /// <summary>The wilds that the shields have given.</summary>
    public int TotalMoney { get; private set; }

    private List<G017_FG_Reel> vecHitReel => hub.FgreelMgr.vecHitReel;

    private G017_SoundSystem Sounds => hub.soundSystem;

    /// <param name="places">The cells of cogs and shields.</param>
    /// <param name="games">A number for each cog among them.</param>
    public IEnumerator<Wait> FreeGameReelStart(List<(int Reel, int Row)> places, List<uint> games)
    {
        var shields = places.FindAll(place => SymbolOn(place) == G017_SlotMainGame.Shield);
        // Three shields give 15. It is set before the first wait, so the total is known while the
        // animation still runs.
        TotalMoney = shields.Count * WildsOfShield;
        hub.winSymbolAniSystem.WinSymbolInit();
        // Numbers are matched to cogs in the order of places, with shields skipped. Zip ends with
        // the shorter list, so a cog without a number gets no reel.
        foreach (var (place, count) in places.Where(place => SymbolOn(place) == G017_SlotMainGame.Cog).Zip(games))
        {
            // The count is read before the reel is added and so equals its index, which
            // ReelStopOverCB uses to find it again.
            vecHitReel.Add(new G017_FG_Reel(CellAt(place), theme, hub.reelData_FreeGameLink, place.Reel, count)
            {
                m_actStopOver = ReelStopOverCB,
                m_iReelNum = vecHitReel.Count,
            });
            vecHitReel[^1].Node.Bump(.8f);
        }

        if (vecHitReel.Count > 0)
        {
            yield return Wait.For(ShowReelAni());
        }

        foreach (var place in shields)
        {
            Sounds.Play(Sound.G017_SE_SSymbol_ChangeTo250);
            hub.winSymbolAniSystem.Dance(place.Reel, place.Row);
            string wilds = Wording.Of("g017_wilds", FormattableString.Invariant($"{WildsOfShield}"));
            CellAt(place).Text(wilds, 0, 50, new TextLook(40, Face.Gold, 7), fit: 170).Node.PopIn();
            yield return .1f;
        }

        yield return 1.5f;
    }

    public void CalculateClose()
    {
        vecHitReel.Clear();
        // Copied to a list first, because destroying a cell changes the children being walked
        // through.
        Node.Children.ToList().ForEach(cell => cell.Destroy());
    }

    private int SymbolOn((int Reel, int Row) place) => hub.winSymbolAniSystem.SymbolAt(place.Reel, place.Row);

    private Node CellAt((int Reel, int Row) place) => view.OnCell(Node, place.Reel, place.Row);

    private IEnumerator<Wait> ShowReelAni()
    {
        Sounds.Play(Sound.G017_SE_GSymbol_ChangeToRed);
        yield return 1.2f;
        Sounds.Play(Sound.G017_LSE_GSymbol_SlotTurn);
        Sounds.FadeIn(Sounds.Entry(Sound.G017_LSE_GSymbol_SlotTurn), 3);
        yield return Wait.For(hub.FgreelMgr.SpinReel());
        Sounds.Stop(Sound.G017_LSE_GSymbol_SlotTurn);
    }

    private void ReelStopOverCB(int iReelNum)
    {
        vecHitReel[iReelNum].ShowPrompt();
        Sounds.Play(Sound.G017_SE_GSymbol_SlotStop);
    }
}
