using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

/// <summary>The cabinet opens on twelve coins. What a coin hides is known only once the server has answered its pick.</summary>
public sealed class G015_Special_JpGame : MatchGame
{
    /// <summary>The tune begins when the doors have opened; a little later the first coin can be picked.</summary>
    private const float DoorsOpen = 1.2f;

    public G015_Special_JpGame(MatchBoard board, G015_SlotMainGame game, FeatureBoards boards)
        : base(board, game, boards, BoardStyle.Jackpot("cabinet") with
        {
            Sound = game.g015gm.soundSystem.Entry(Sound.G015_SE_JackpotMatchResult),
            Call = JackpotCall.Nobody,
            PressSound = null,
            ClosesFor = .8f,
            Hold = 0,
        })
    {
        Hub = game.g015gm;
        ResultBoard.Answered += game.cues.MatchMusic.Stop;
    }

    protected override G015_GameManager Hub { get; }

    public override Gs.EnumGameType GameType => Gs.EnumGameType.GameJp;

    protected override Exit Exit => Exit.ShowWin;

    protected override decimal Prize => ServerNumber.DecimalIn(Info.JpWin) ?? Data.decCollectGameWin;

    protected override IReadOnlyList<string> Prizes => Info.JpEachPrize;

    protected override bool IsOpen => true;

    private Gs.G015ExtraInfo Info => Hub.gameData.extraInfo;

    /// <summary>A 0 ends the list of picks.</summary>
    protected override MatchTold Read()
    {
        int[] picks = [.. (Info.JpGames?.Pos ?? []).TakeWhile(coin => coin > 0).Select(coin => coin - 1)];
        return new()
        {
            Cards = [.. (Info.JpGames?.Symbol ?? []).Take(picks.Length).Select(JackpotNames.IndexOf)],
            Picks = picks,
            Rest = Info.RemainingJpGames is { } rest ? [.. rest.Pos.Zip(rest.Symbol, (coin, kind) => (coin - 1, JackpotNames.IndexOf(kind)))] : [],
        };
    }

    protected override IEnumerator<Wait> Announce()
    {
        var cabinet = Hub.HolyCabinet;
        Hub.m_bInJPGame = true;

        // The reply that has won this match may still tell the picks of an earlier one.
        Info.JpGames = null;
        Game.wins.WinSymbolInit();
        Run(cabinet.StepForwardAfterFlights());
        yield return Wait.For(cabinet.Climb());
        Hub.Sounds.StopMusic();
        Hub.soundSystem.Play(Sound.G015_SE_JackpotMatchTrigger);
        yield return .5f;
        cabinet.Overflow();
        yield return 3.33f;
    }

    /// <summary>The win of the collect's reply does not hold the prize.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        Hub.Sounds.FadeTo(Game.cues.MatchMusic, .5f, 0);
        decimal won = Hub.gameData.m_decJpWinNum = Prize;
        yield return Wait.For(base.Collect());
        Data.decWinNum += won;
        (Hub.m_bInJPGame, Hub.m_bJpFinish, Hub.m_bShowJpWin) = (false, true, true);
    }

    protected override void Send(IReadOnlyList<int> picks, int known) =>
        Hub.g015_Network.SendSpinRequestForJp(picks.Skip(known).Select(coin => coin + 1));

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Shine(.6f));
        yield return 1.4f;
        TurnRest();
        HearCoins();
        yield return 2.6f;
    }

    /// <summary>Coins that were picked before a break are heard once more.</summary>
    protected override void Picked(IReadOnlyList<int> picks)
    {
        if (picks.Count == 0 || !Board.Pieces[picks[^1]].IsTurned)
        {
            return;
        }

        HearCoins();
        if (Board.Won is not null)
        {
            Game.cues.Matched.Play();
        }
    }

    /// <summary>A match that was decided before the player came back is not heard.</summary>
    protected override void BeginMusic()
    {
        if (!WasDecided)
        {
            base.BeginMusic();
        }
    }

    protected override IEnumerator<Wait> GoHome()
    {
        Hub.soundSystem.Stop(Sound.G015_SE_JackpotMatchResult);
        return base.GoHome();
    }

    protected override void PutUp()
    {
        base.PutUp();
        (Hub.m_bInJPGame, Hub.m_bJpFinish) = (true, false);
        Hub.HolyCabinet.Empty();
        if (!HasReturned)
        {
            Delay(DoorsOpen, () => Hub.Sounds.KeepPlaying(Game.cues.MatchMusic));
        }
    }

    private void HearCoins()
    {
        Game.cues.Pick.Play();
        Game.cues.Gem?.Play();
    }
}
