using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G024;

/// <summary>The bowl fills to its brim and spills twelve coins. Each request names all picks so far; the first pick waits for the second.</summary>
public sealed class G024_MatchGame(MatchBoard board, G024_SlotMainGame game, FeatureBoards boards)
    : MatchGame(board, game, boards, BoardStyle.Jackpot("bowl") with { Hold = .2f })
{
    protected override G024_GameManager Hub { get; } = game.g024gm;

    protected override IReadOnlyList<string> Prizes => Info.JpEachPrize;

    /// <summary>The record of an earlier match, of which all picks are told, may still stand when a new one is won.</summary>
    protected override bool IsOpen => Info.MatchInfo is { MaxRound: > 0 } match
        && (Data.currentGameType == GameType || Data.collectGameType == Gs.EnumCollectGameType.CollectG024MatchJp || match.ClientClickedPosList.Count < match.MaxRound);

    protected override int FirstRequestAt => 2;

    protected override float StaysPaid => .5f;

    private Gs.G024ExtraInfo Info => Hub.gameData.extraInfo;

    protected override MatchTold Read() => MatchTold.Of(Info.MatchInfo, Board, first: 1);

    protected override IEnumerator<Wait> Announce()
    {
        yield return 1.5f;
        Game.wins.WinSymbolInit();
        Hub.coinBowlControl.StepForward();
        yield return Wait.For(Hub.coinBowlControl.Fill(1, whenFull: 1, least: 1));
        Hub.coinBowlControl.Overflow();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Open();
        yield return 1;
        yield return Reply();
    }

    /// <summary>With the tune of free games ends that of the base game, which plays on unheard below it.</summary>
    protected override IEnumerator<Wait> Play()
    {
        Hub.Sounds.StopMusic();
        return base.Play();
    }

    protected override void Open() => Hub.gameNetwork.SendMatchGameRequest([0], 1);

    protected override void Send(IReadOnlyList<int> picks, int known)
    {
        int[] coins = [.. picks.Select(coin => coin + 1)];
        Hub.gameNetwork.SendMatchGameRequest(coins, coins.Length);
    }

    /// <summary>Who comes back to a decided match sees at once where its jackpot lay.</summary>
    protected override IEnumerator<Wait> ShowResult()
    {
        if (WasDecided)
        {
            TurnRest();
            yield return Wait.For(Shine(0));
            yield return .1f;
            yield break;
        }

        yield return Wait.For(Shine(.25f));
        yield return .6f;
        TurnRest();
        yield return 2;
    }

    /// <summary>The tune of the match plays on until the reels are back.</summary>
    protected override IEnumerator<Wait> GoHome()
    {
        yield return Wait.For(base.GoHome());
        Game.cues.MatchMusic.Stop();
    }

    protected override void PutUp()
    {
        base.PutUp();
        Hub.coinBowlControl.Empty();
    }
}
