using Sound = Kavora.Games.G024.G024_SoundSystem.Sound;

namespace Kavora.Games.G024;

/// <summary>Free games, and the stage of the super free games. While their first spin turns, golden dragons rain on the reels and stream down them.</summary>
public class G024_SlotFreeGame(SlotStage stage, G024_SlotMainGame game, FeatureBoards boards, ArcFlights dragons)
    : OptionFreeGame(stage, game, boards, "dragon")
{
    private const int Passes = 6;
    private const float Beat = .2f;
    private const float BetweenPasses = .23f;
    private const float StreamTime = 3.6f;

    private static readonly Gs.ReelTape Stream = new() { Symbols = { new Gs.ReelSymbol { Id = G024_GameManager.GoldWild } } };

    /// <summary>The streams end from the middle outward.</summary>
    private static readonly int[][] Ends = [[2], [1, 3], [0, 4]];

    protected override G024_GameManager Hub { get; } = game.g024gm;

    protected override FreeStyles Styles => base.Styles.TotalStays(.5f);

    /// <summary>The first spin begins without the click of the button.</summary>
    protected override bool IsSpinHeard => Rounds.CurrRound > 0;

    public override IEnumerator<Wait> AddWilds()
    {
        Run(AddWildAniPlay());
        var reels = Game.wins.Reels.m_vecReel;
        var tapes = reels.ConvertAll(reel => reel.m_pbReelSymbolGridle);
        foreach (var reel in reels)
        {
            (reel.m_pbReelSymbolGridle, reel.m_iReelGridleNum) = (Stream, 0);
            yield return Beat;
        }

        yield return StreamTime;
        foreach (int[] ending in Ends)
        {
            Array.ForEach(ending, reel => reels[reel].m_pbReelSymbolGridle = tapes[reel]);
            yield return Beat;
        }
    }

    private IEnumerator<Wait> AddWildAniPlay()
    {
        for (int pass = 0; pass < Passes; pass++)
        {
            for (var sound = Sound.G024_G023_SE_FGOpening; sound <= Sound.G024_G023_SE_FGOpening03; sound++)
            {
                Hub.soundSystem.Play(sound);
                dragons.Drop(Game.wins.AnyPlace(), 3 * Beat);
                yield return Beat;
            }

            yield return BetweenPasses;
        }
    }
}
