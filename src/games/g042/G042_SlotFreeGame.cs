using Music = Kavora.Games.G042.G042_SoundSystem.Music;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The free games that queens win, on the main reels.</summary>
public sealed class G042_SlotFreeGame(Node node, G042_GameManager hub, WildBees bees) : BeeSpins(node, hub)
{
    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    protected override WildBees Bees => bees;

    protected override Text_ReelMgr Reels => g042gm.reelMgr;

    protected override Music Tune => Music.G042_BGM_FreeGames;

    protected override IEnumerator<Wait> Intro()
    {
        Panels.FreeStart.Show(g042gm.Rounds.MaxRound);
        Sounds.Play(Sound.G042_LSE_FreeGames_Intro);
        yield return Panels.FreeStart.Answer();
        yield return Panels.FreeStart.Close();
        yield return Wait.For(Panels.ShowFreeTrans());
        PutUp();
        yield return .7f;
    }

    protected override IEnumerator<Wait> Collect()
    {
        Panels.FreeCollect.ShowWin(Data.decTotalWinNum);
        Sounds.Play(Sound.G042_LSE_FreeGames_Result);
        yield return Wait.For(Collect(Panels.FreeCollect));
        yield return .7f;
    }

    protected override void PutUp()
    {
        g042gm.bInFreeGame = true;
        base.PutUp();
    }
}
