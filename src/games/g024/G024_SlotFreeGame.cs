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

    /// <summary>Seconds on the new stage until the music begins, and from then until the dragons come.</summary>
    private const float BeforeMusic = 1.2f;
    private const float BeforeRain = .3f;

    private static readonly Gs.ReelTape Stream = new() { Symbols = { new Gs.ReelSymbol { Id = G024_GameManager.GoldWild } } };

    /// <summary>The streams end from the middle outward.</summary>
    private static readonly int[][] Ends = [[2], [1, 3], [0, 4]];

    /// <summary>The rain of golden dragons, where it has begun already: for a player who comes back it does so at once.</summary>
    private StepTask? _rain;

    /// <summary>No music plays yet: the first spin turns while the gate opens, and the tune comes later.</summary>
    public bool IsStill { get; private set; }

    protected override G024_GameManager Hub { get; } = game.g024gm;

    protected override FreeBoardStyles BoardStyles => base.BoardStyles.TotalStays(.2f);

    /// <summary>The first spin begins without the click of the button.</summary>
    protected override bool IsSpinPressHeard => !IsFirst;

    protected override float SpinsItselfAfter => IsFirst && _rain is null ? 0 : 1;

    protected override float PauseAfterReturn => .55f;

    protected bool IsFirst => FreeCount.CurrRound == 0;

    public override IEnumerator<Wait> AddWilds()
    {
        if (IsStill)
        {
            yield return BeforeMusic;
            IsStill = false;
            Game.PlayMusic();
            yield return BeforeRain;
        }

        yield return _rain ?? Run(Rain());
        _rain = null;
    }

    protected override void Restore()
    {
        base.Restore();
        _rain = IsFirst ? Run(Rain()) : null;
    }

    /// <summary>Nothing waits until the gate has opened.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if (!isIn)
        {
            yield return Wait.For(base.Pass(isIn, change));
            yield break;
        }

        yield return Hub.Stage.PassageTo(HouseName).Show();
        IsStill = true;
        change();
    }

    private IEnumerator<Wait> Rain()
    {
        Run(AddWildAniPlay());
        var reels = Game.wins.Reels.m_vecReel;
        var tapes = reels.ConvertAll(reel => reel.m_pbReelSymbolGridle);
        foreach (var reel in reels)
        {
            (reel.m_pbReelSymbolGridle, reel.m_iReelGridleNum) = (Stream, 0);
            yield return Beat;
        }

        yield return StreamTime - Beat;
        foreach (int[] ending in Ends)
        {
            yield return Beat;
            Array.ForEach(ending, reel => reels[reel].m_pbReelSymbolGridle = tapes[reel]);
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
