using Sound = Kavora.Games.G015.G015_SoundSystem.Sound;

namespace Kavora.Games.G015;

/// <summary>The cabinet opens on twelve coins. What a coin hides is known only once the server has answered its pick.</summary>
public sealed class G015_Special_JpGame(MatchBoard board, G015_SlotMainGame game, FeatureBoards boards)
    : MatchGame(board, game, boards, BoardStyle.Jackpot("cabinet") with { IsCalled = false, Press = null, ClosesFor = .8f, HoldAfterCut = 0 })
{
    /// <summary>The tune begins when the doors have opened; a little later the first coin can be picked.</summary>
    private const float DoorsOpen = 1.2f;

    protected override G015_GameManager Hub { get; } = game.g015gm;

    public override Gs.EnumGameType Kind => Gs.EnumGameType.GameJp;

    protected override decimal Prize => ServerNumber.DecimalIn(Info.JpWin) ?? Data.decCollectGameWin;

    protected override IReadOnlyList<string> Prizes => Info.JpEachPrize;

    protected override bool IsOpen => true;

    protected override bool PlaysOnReturn => false;

    private Gs.G015ExtraInfo Info => Hub.gameData.G015ExtraInfo;

    public override bool PassWaitSpecialCollectClickedCB() => Hub.m_bJpFinish && base.PassWaitSpecialCollectClickedCB();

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
        decimal won = Hub.gameData.m_decJpWinNum = Prize;
        yield return Wait.For(base.Collect());
        Data.decWinNum += won;
        (Hub.m_bInJPGame, Hub.m_bJpFinish, Hub.m_bShowJpWin) = (false, true, true);
    }

    protected override void Send(IReadOnlyList<int> picks, int known) =>
        Hub.g015_Network.SendSpinRequestForJp(picks.Skip(known).Select(coin => coin + 1));

    protected override void RestTurns()
    {
        Game.cues.Pick.Play();
        Game.cues.Gem?.Play();
    }

    /// <summary>Coins that were picked before a break are heard once more.</summary>
    protected override void Picked(IReadOnlyList<int> picks)
    {
        if (picks.Count == 0 || !Board.Pieces[picks[^1]].IsTurned)
        {
            return;
        }

        RestTurns();
        if (Board.Won is not null)
        {
            Game.cues.Matched.Play();
        }
    }

    protected override void CollectPressed() => Game.cues.MatchMusic.Stop();

    protected override void MakeRoomForResult() => Hub.Sounds.FadeTo(Game.cues.MatchMusic, .5f, 0);

    protected override void WayHomeBegins() => Game.cues.Result!.Stop();

    /// <summary>It comes with the win, or with the next free game.</summary>
    protected override void BringMusicBack()
    {
    }

    protected override void PutUp()
    {
        base.PutUp();
        (Hub.m_bInJPGame, Hub.m_bJpFinish) = (true, false);
        Hub.HolyCabinet.Empty();
        if (!HasReturned)
        {
            Delay(DoorsOpen, () => Hub.Sounds.Keep(Game.cues.MatchMusic));
        }
    }
}
