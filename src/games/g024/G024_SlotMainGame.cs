/*
 * Supplies what this machine adds to the shared course of a round: the free games in use, the reel
 * where suspense begins, the show on landed reels and the way into the choosing. ShowLanded hands
 * over to the win symbols, while ShowChooseTrigger sends lights from the drums to the collect
 * manager.
 */
using static Kavora.Games.G024.G024_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G024;

/// <summary>What happens on landed reels: golden dragons fill them, coins fly into the bowl, and clouds burst.</summary>
public sealed partial class G024_SlotMainGame : OptionMainGame
{
    public G024_GameManager g024gm;

    protected override G024_GameManager Hub => g024gm;

    protected override int WildId => Coin;

    protected override FreeGame FreeGames => IsFreeSuper ? Hub.superFreeGame : freeGame;

    protected override WayBack[] WaysBack =>
    [
        new(GameChoose, CollectG024MatchJp, null, ResumeMatch),
        new(null, CollectG024MatchJp, null, WithinFree(ResumeMatch)),
        new(GameMatch, null, null, WithinFree(ResumeMatch)),
        new(GameChoose, null, null, ResumeChoice),
        new(GameMega, null, null, ResumeChoice),
        new(GameSuper, null, null, ResumeChoice),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    public override void PlayMusic()
    {
        if (FreeGamesOnStage is not G024_SlotFreeGame { IsStill: true })
        {
            base.PlayMusic();
        }
    }

    protected override string? TextOn(Gs.ReelSymbol symbol) => symbol.Id == GoldWild ? SymbolWords.Wild : null;

    /// <summary>Any unbroken run of drums or coins from the first reel on raises the hope, once a drum is in it.</summary>
    protected override int FirstFocus()
    {
        if (Hub.bInFreeGame)
        {
            return -1;
        }

        // The last reel is left out, since no reel follows it. With no drum in the run, drum
        // equals run, so focus exceeds run and the answer is -1. A run of 3 with a drum on reel 0
        // gives Max(0, 1) + 1 = 2; with its first drum on reel 2 it gives 3.
        int run = Enumerable.Range(0, Reels.Count - 1).TakeWhile(reel => wins.Lands(reel, IsInRun) > 0).Count();
        int drum = Enumerable.Range(0, run).FirstOrDefault(reel => wins.Lands(reel, symbol => symbol == ScatterId) > 0, run);
        int focus = Math.Max(drum, 1) + 1;
        return focus <= run ? focus : -1;
    }

    /// <summary>Every drum dances, and nothing else.</summary>
    protected override List<(int Reel, int Row)> Scatters() => wins.CellsOf(Drum);

    /// <summary>
    /// SwitchSymbol reveals the clouds after .8 seconds and waits out the rest, .2 or .3 here, so
    /// the time passed must not fall below .8.
    /// </summary>
    protected override IEnumerator<Wait> ShowLanded() => Hub.winSymbolAniSystem.ShowLanded(switchTime: Hub.bInSuperFreeGame ? 1 : 1.1f);

    protected override IEnumerator<Wait> ShowChooseTrigger()
    {
        // The two waits add up to one second, so the lights arrive just as the music fades and the
        // drums dance.
        yield return 1 - G024_CollectManager.Arrives;
        Hub.collectManager.FlyLights(wins.CellsOf(Drum).ConvertAll(wins.MiddleOf), Lights.RunNowNum);
        yield return G024_CollectManager.Arrives;
        FadeMusicTo(0);
        ShowScatters();
        yield return 2.5f;
    }
}
