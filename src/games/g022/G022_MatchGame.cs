using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>Twelve hats hide the jackpots. The request that opens them counts as the first pick, so that pick itself is never sent.</summary>
public sealed class G022_MatchGame(MatchBoard board, G022_SlotMainGame game, FeatureBoards boards) : MatchGame(board, game, boards, "hat")
{
    private readonly G022_GameManager g022gm = game.g022gm;

    protected override Gs.CommonCardScreen? CardScreen => Info?.CardScreen;

    protected override uint MaxPicks => Info?.MaxRound ?? 0;

    /// <summary>The first pick is shown on a hat that no other has taken.</summary>
    protected override IEnumerable<int> Recorded => Info!.ClientClickedPosList.Skip(1).Select(hat => hat - 1).ToArray() is [_, ..] told
        ? told.Prepend(Enumerable.Range(0, Board.Pieces.Count).Except(told).First())
        : [];

    protected override IReadOnlyList<string> Prizes => g022gm.gameData.extraInfo.JpEachPrize;

    protected override bool IsOpen => Info is not null;

    protected override int FirstRequestAt => 2;

    private Gs.G022MatchInfo? Info => g022gm.gameData.extraInfo.MatchInfo;

    protected override IEnumerator<Wait> Announce()
    {
        yield return Seconds(1);
        yield return Wait.For(g022gm.hat_Control.Fill(.2f));
        Game.FadeMusicTo(0, .5f);
        Game.wins.WinSymbolInit();
        g022gm.hat_Control.Overflow();
        g022gm.soundSystem.Play(Sound.G022_LSE_PickJackpotTrigger);
        yield return Seconds(2.2f);
    }

    protected override void Open() => G022_Network.SendMatchGameRequestTs([0], 1);

    protected override void Send(IReadOnlyList<int> picks, int known) => G022_Network.SendMatchGameRequestTs([.. picks.Skip(Math.Max(known, 1)).Select(hat => hat + 1)], picks.Count);

    protected override AudioSourceCtrl ResultSound => g022gm.soundSystem.Entry(Sound.G022_LSE_PickJackpotResult);

    protected override void PutAway()
    {
        base.PutAway();
        g022gm.hat_Control.Empty();
    }
}
