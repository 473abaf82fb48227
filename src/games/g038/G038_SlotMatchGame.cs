/*
 * Runs the jackpot match on top of the shared MatchGame. Announce fills the bowl, with the alarm
 * or at once after RecoverMatchStart, then opens the board and waits for the server's reply.
 * During play, Picked writes the picks to local storage under a key per player, and Unsent reads
 * them back to find those the server still lacks. ShowResult, Collect and PutAway then show the
 * match, stop its music and clear both the stored picks and the bowl.
 */
using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G038;

/// <summary>The tycoon throws twelve diamonds. The picks are kept on the device too, for a player who is cut off before the server has them.</summary>
public sealed class G038_SlotMatchGame(MatchBoard board, G038_SlotMainGame game, FeatureBoards boards)
    : MatchGame(board, game, boards, BoardStyle.Jackpot("bowl-3") with
    {
        Sound = game.g038gm.soundSystem.Entry(G038_SoundSystem.Sound.G038_LSE_JackpotMatch_Result),
        Call = JackpotCall.VoiceOrTune,
    })
{
    private const float ActiveTime = .5f;

    /// <summary>The player was cut off between the spin that has won the match and its board.</summary>
    private bool _wasWonEarlier;

    protected override G038_GameManager Hub { get; } = game.g038gm;

    // Paired by position, where the index is also the jackpot's number for the lock: an unlocked
    // one shows its JpRandEachPrize entry, a locked one its JpBaseEachPrize entry.
    protected override IReadOnlyList<string> Prizes =>
    [
        .. Info.JpRandEachPrize.Zip(Info.JpBaseEachPrize)
            .Select((prize, jackpot) => Hub.jackpotLockManager.IsUnlocked(jackpot) ? prize.First : prize.Second),
    ];

    protected override bool IsOpen => Info.MatchInfo is { MaxRound: > 0 } && Data.currentGameType == GameType;

    private static string Key => string.Create(CultureInfo.InvariantCulture, $"G038_MatchInfo_LocalClickedPosList_sn{PlayerData.Instance.SerialNumber}");

    private Gs.G038ExtraInfo Info => Hub.gameData.extraInfo;

    protected override MatchTold Read() => MatchTold.Of(Info.MatchInfo, Board, first: 0, readsLast: false);

    /// <summary>The bowl is full and the board comes at once, without the alarm.</summary>
    public void RecoverMatchStart()
    {
        _wasWonEarlier = true;
        Begin();
    }

    protected override IEnumerator<Wait> Announce()
    {
        var bowl = Hub.moneyBowlManager;
        if (_wasWonEarlier)
        {
            // Lowered at once, so that the next match won in play gets the full announcement.
            _wasWonEarlier = false;
            yield return Wait.For(bowl.Fill(0, whenFull: 0, least: bowl.TopLevel));
        }
        else
        {
            yield return Wait.For(FillBowl());
        }

        bowl.Overflow();
        Open();
        yield return Reply();
        Hub.billionaireManager.ShowBaseBillionaireThrowMoney();
        Hub.Sounds.StopMusic();
    }

    private IEnumerator<Wait> FillBowl()
    {
        if (Data.vecWinFacePos.Count > 0)
        {
            yield return 1;
        }

        Game.wins.WinSymbolInit();
        Game.FadeMusicTo(0);
        yield return .8f;
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Hub.moneyBowlManager.StepForward();
        yield return Wait.For(Hub.moneyBowlManager.Fill(ActiveTime, whenFull: 2 * ActiveTime));
    }

    protected override void Open()
    {
        // Picks left from an earlier match would pass the check in Unsent while the server knows
        // none, and be played on the new board.
        LocalStorage.SetString(Key, "");
        base.Open();
    }

    protected override void Send(IReadOnlyList<int> picks, int known) => Hub.gameNetwork.SendMatchGameRequest(picks);

    // Unsent can split both forms: picks 3 and 5 are kept as "[ 3, 5 ]", and "[ ]" gives back an
    // empty list.
    protected override void Picked(IReadOnlyList<int> picks) =>
        LocalStorage.SetString(Key, picks.Count == 0 ? "[ ]" : $"[ {string.Join(", ", picks)} ]");

    /// <summary>What is kept counts only where it goes on from the server's picks; the match may have been played on elsewhere.</summary>
    protected override IEnumerable<int> Unsent(int known)
    {
        // Reading ends at the first entry that is no number or no place on the board, so nothing
        // after a broken entry is used; doubles go, and MaxRound caps the count.
        int[] kept =
        [
            .. LocalStorage.GetString(Key).Split(['[', ' ', ',', ']'], StringSplitOptions.RemoveEmptyEntries)
                .Select(text => int.TryParse(text, CultureInfo.InvariantCulture, out int place) ? place : -1)
                .TakeWhile(place => place >= 0 && place < Board.Pieces.Count)
                .Distinct()
                .Take((int)Info.MatchInfo.MaxRound),
        ];
        // If the server holds 3 and 5 and known is 2, a kept 3, 5, 9 yields 9, while a kept 3, 7,
        // 9 yields nothing.
        return kept.Take(known).SequenceEqual(Read().Picks) ? kept.Skip(known) : [];
    }

    protected override void Decided() => Board.DarkenOthers();

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Shine(0));
        yield return .8f;
        TurnRest();
        Game.cues.Pick.Play();
        Game.cues.Matched.Play();
        yield return 1.5f;
    }

    protected override IEnumerator<Wait> Collect()
    {
        Game.cues.MatchMusic.Stop();
        return base.Collect();
    }

    protected override void PrizeComes(decimal prize) => Bar.ShowWin(prize, bBig: false, bAdd: true, -1, actFinishCb: null, bOpenRollImmediatelyBtn: false);

    protected override void PutAway()
    {
        base.PutAway();
        Hub.soundSystem.Entry(G038_SoundSystem.Sound.G038_LSE_JackpotMatch_CutSence).FadeAway(.7f);
        LocalStorage.SetString(Key, "");
        Hub.moneyBowlManager.Empty();
    }
}
