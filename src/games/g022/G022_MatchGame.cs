using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>Twelve hats hide the jackpots. The request that opens them counts as the first pick, so that pick itself is never sent.</summary>
public sealed class G022_MatchGame(MatchBoard board, G022_SlotMainGame game, FeatureBoards boards)
    : MatchGame(board, game, boards, BoardStyle.Jackpot("hat") with
    {
        Sound = game.g022gm.soundSystem.Entry(Sound.G022_LSE_PickJackpotResult),
    })
{
    private const int Shaken = 3;
    private const float Turn = 2;

    protected override G022_GameManager Hub { get; } = game.g022gm;

    protected override IReadOnlyList<string> Prizes => Hub.gameData.extraInfo.JpEachPrize;

    /// <summary>The reply that has won this match may still hold the collect of an earlier one, and its record, of which all picks are told.</summary>
    protected override bool IsOpen => Data.currentGameType == GameType || (HasReturned && (Data.collectGameType == Gs.EnumCollectGameType.CollectG022MatchJp
        || (Hub.gameData.extraInfo.MatchInfo is { MaxRound: > 0 } match && match.ClientClickedPosList.Count < match.MaxRound)));

    protected override int FirstRequestAt => 2;

    protected override MatchTold Read() => MatchTold.Of(Hub.gameData.extraInfo.MatchInfo, Board, first: 1, countsCards: HasReturned);

    /// <summary>The music of the reels fades away, and plays on unheard until the round is paid.</summary>
    protected override IEnumerator<Wait> Announce()
    {
        var hat = Hub.hat_Control;
        yield return 1.5f;
        Game.FadeMusicTo(0);
        Game.wins.WinSymbolInit();
        Game.MascotsPlay(Mascot.Conjure);
        Hub.soundSystem.Play(Sound.G022_SE_FeatureSelectionCutscene);
        hat.StepForward();
        yield return Wait.For(hat.Fill(0, whenFull: 0));
        hat.Overflow();
        yield return 2.2f;
    }

    protected override void Open() => Hub.gameNetwork.SendMatchGameRequest([0], 1);

    protected override void Send(IReadOnlyList<int> picks, int known)
    {
        int[] hats = [.. picks.Skip(Math.Max(known, 1)).Select(hat => hat + 1)];
        Hub.gameNetwork.SendMatchGameRequest(hats, picks.Count);
    }

    /// <summary>The decision is not heard when it falls, but when the winners shine.</summary>
    protected override void Decided()
    {
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Shine(.75f));
        Game.cues.Matched.Play();
        yield return 2;
        TurnRest();
        yield return 1.5f;
    }

    /// <summary>The board goes with the press. The way home begins half a second after the prize is paid, even if it has not gone by then.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        Game.cues.MatchMusic.Stop();
        int won = Won;
        ResultBoard.Dress(won).ShowPrize(Prize);
        yield return ResultBoard.Answer();
        _ = ResultBoard.Close();
        yield return SendCollect();
        yield return .5f;
        if (won >= 0)
        {
            Hub.gameJpManager!.SetJpNumByType(won);
        }

        yield return Wait.For(GoHome());
    }

    protected override void PutUp()
    {
        base.PutUp();
        Hub.hat_Control.Empty();
        Board.Run(StirHats());
    }

    /// <summary>The hats that wait glow, and up to three of them shake, by turns, until one jackpot is found.</summary>
    private IEnumerator<Wait> StirHats()
    {
        while (Board.Won is null)
        {
            foreach (var hat in Board.Pieces.Cast<G022_MatchObj>())
            {
                hat.LightOpen();
            }

            yield return Turn;
            for (int drawn = 0; drawn < Shaken; drawn++)
            {
                World.Random.Pick(Board.Pieces).Wiggle();
            }

            yield return Turn;
        }
    }
}
