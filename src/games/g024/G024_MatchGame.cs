using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G024;

/// <summary>The bowl fills to its brim and spills twelve coins. Each request names all picks so far; the first pick waits for the second.</summary>
public sealed class G024_MatchGame(MatchBoard board, G024_SlotMainGame game, FeatureBoards boards)
    : MatchGame(board, game, boards, BoardStyle.Jackpot("bowl") with { Hold = .2f })
{
    /// <summary>Seconds from the reply that pays the prize to the way home, as long as its board takes to go.</summary>
    private const float StaysPaid = .5f;

    private double _paidAt;

    protected override G024_GameManager Hub { get; } = game.g024gm;

    /// <summary>After a break the bars do not know how far they had grown.</summary>
    protected override IReadOnlyList<string> Prizes => Hub.bIsRecover ? Info.JpEachPrize : [];

    /// <summary>The record of an earlier match, of which all picks are told, may still stand when a new one is won.</summary>
    protected override bool IsOpen => Info.MatchInfo is { MaxRound: > 0 } match
        && (Data.currentGameType == Kind || Data.collectGameType == Gs.EnumCollectGameType.CollectG024MatchJp || match.ClientClickedPosList.Count < match.MaxRound);

    protected override Exit Exit => Exit.ShowTotal;

    protected override int FirstRequestAt => 2;

    protected override float BeforeWayHome => (float)Math.Max(0, _paidAt + StaysPaid - World.Time);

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

    protected override void Picked(IReadOnlyList<int> picks) => LogPick($"iSelectRound = {picks.Count}");

    protected override void Send(IReadOnlyList<int> picks, int known)
    {
        int[] coins = [.. picks.Select(coin => coin + 1)];
        Hub.gameNetwork.SendMatchGameRequest(coins, coins.Length);
        if (!IsQueued)
        {
            World.Log.Info($"點金幣 送出位置列表 listClickPos = {string.Join(", ", coins)}");
        }
    }

    protected override void PrizeComes(decimal prize) => _paidAt = World.Time;

    /// <summary>The music of the reels plays on until the board stands.</summary>
    protected override void MakeRoomForPassage()
    {
    }

    /// <summary>That of the match plays on until the way back.</summary>
    protected override void MakeRoomForResult()
    {
    }

    /// <summary>It returns when the total has been counted.</summary>
    protected override void BringMusicBack() => Game.cues.MatchMusic.Stop();

    protected override void PutUp()
    {
        base.PutUp();
        Hub.coinBowlControl.Empty();
    }
}
