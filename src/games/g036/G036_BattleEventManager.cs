using System.Globalization;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The tournament's clock. It runs on the server's time and plays what the rivals do on the leaderboard.</summary>
public sealed class G036_BattleEventManager : Component
{
    private const int FinalConstTime = 300;
    private const int TicksFrom = 3;

    private List<Gs.G036BattleEvent> _listEvents = [];
    private long _endTimer;
    private long _qualifyTimer;
    private long _finalBeginTime;

    /// <summary>The last second of the tournament that was played.</summary>
    private long _eventNowTime;

    internal G036_BattleEventManager(Node node, G036_GameManager hub) : base(node) => (Hub, Enabled) = (hub, false);

    private G036_GameManager Hub { get; }

    /// <summary>The call to hurry has come in this tournament.</summary>
    public bool bIsShowHurryUp { get; set; }

    private G036_RankManager Board => Hub.RankManager;

    private bool IsFinal => Hub.topMessageBarManager.bIsChangeFinalMessage;

    /// <summary>A client whose time lags behind finds the tournament at its beginning.</summary>
    private long Now => Math.Max(GameManager.Instance?.GetNetworkManager()?.ServerTimestamp ?? 0, _qualifyTimer);

    /// <summary>The server's time has reached the final.</summary>
    public bool CheckHurryUp() => Now >= _finalBeginTime;

    /// <summary>A rival joins before this second of the tournament.</summary>
    public bool HasRivalBefore(int second) => _listEvents is [{ Type: Gs.G036BattleEventType.BotEnter } first, ..] && first.Time < second;

    public void SetEvents() => _listEvents = [.. Hub.Battle.Events];

    /// <summary>Times that a reply leaves out stay as they were.</summary>
    public void SaveTimes()
    {
        var battle = Hub.Battle;
        _qualifyTimer = battle.QualifyingBegin != 0 ? battle.QualifyingBegin : _qualifyTimer;
        _finalBeginTime = battle.FinalBegin != 0 ? battle.FinalBegin : _finalBeginTime;
        _endTimer = battle.FinalEnd != 0 ? battle.FinalEnd : _finalBeginTime + FinalConstTime;
    }

    public void StartTimerCountDown()
    {
        SaveTimes();
        Begin();
    }

    /// <summary>The server says that the tournament goes on, and until when.</summary>
    public void SetEndTimerAndRun(long qualifyingTimer, long beginTimer, long endTimer)
    {
        Hub.mainGame.bReadyToWCX = false;
        (_qualifyTimer, _finalBeginTime, _endTimer) = (qualifyingTimer, beginTimer, endTimer);
        Begin();
    }

    public void StopTimerCountDown()
    {
        (Enabled, bIsShowHurryUp) = (false, false);
        ShowRest(0);
    }

    /// <param name="bRecover">The player comes back: what is due is only noted.</param>
    public void UpdateTimeInfo(bool bRecover)
    {
        long now = Now;
        if (now >= _endTimer)
        {
            End(bRecover);
            return;
        }

        long second = now - _qualifyTimer;
        if (second == _eventNowTime)
        {
            return;
        }

        long before = _eventNowTime;
        _eventNowTime = second;
        bool isOver = Hub.Battle.IsFinalEnd;
        if (!isOver || Hub.gameData.currentGameType == Gs.EnumGameType.GameFree)
        {
            ShowRest(_endTimer - now, isSignAlone: isOver);
        }

        if (isOver)
        {
            return;
        }

        if (!bRecover)
        {
            PlayNewEvents(before);
        }

        if (!bRecover && !IsFinal && !bIsShowHurryUp && CheckHurryUp())
        {
            bIsShowHurryUp = true;
            Hub.panelManager.ShowHurryUpPanel();
        }

        if (_endTimer - now <= TicksFrom)
        {
            Hub.soundSystem.Play(Sound.G036_SE_Timer_Count);
        }
    }

    /// <summary>Builds the leaderboard as it stands now.</summary>
    public void RecoverEnents()
    {
        Board.EnterPlayer();
        var gone = Of(Gs.G036BattleEventType.BotExit).Where(one => one.Time <= _eventNowTime).Select(IdOf).ToHashSet();
        foreach (var entry in Of(Gs.G036BattleEventType.BotEnter).Where(one => !gone.Contains(IdOf(one))))
        {
            Enter(entry);
            if (Of(Gs.G036BattleEventType.BotScore).LastOrDefault(one => one.Time <= _eventNowTime && IdOf(one) == IdOf(entry)) is { } scored)
            {
                Board.SetPlayer_Score(IdOf(entry), Number(scored, "score_total"), Number(scored, "free_spin"), 0, false);
            }
        }

        Board.ShowOwnScore(isNew: false);
    }

    /// <summary>The spins that the player's place is worth among all who stay to the end.</summary>
    public int GetFristWCXRound()
    {
        var gone = Of(Gs.G036BattleEventType.BotExit).Select(IdOf).ToHashSet();
        int[] rivals =
        [
            .. Of(Gs.G036BattleEventType.BotEnter).Select(IdOf).Where(id => !gone.Contains(id))
                .Select(id => Of(Gs.G036BattleEventType.BotScore).LastOrDefault(one => IdOf(one) == id))
                .OfType<Gs.G036BattleEvent>().Select(one => Number(one, "score_total")),
        ];
        int own = int.Parse("0" + Hub.Battle.ScoreTotal, CultureInfo.InvariantCulture);
        return Hub.topMessageBarManager.GetGiftRoundNum(rivals.Length + 1, rivals.Count(score => score > own));
    }

    protected override void OnFrame()
    {
        // A tournament that is over before its rivals have been found ends when its bet stands.
        if (_endTimer != 0 && (Hub.betManager.bBetSelectOver || Now < _endTimer))
        {
            UpdateTimeInfo(false);
        }
    }

    /// <summary>A text that is missing or empty counts as 0.</summary>
    private static int Number(Gs.G036BattleEvent one, string key) =>
        int.TryParse(one.Args.GetValueOrDefault(key), CultureInfo.InvariantCulture, out int number) ? number : 0;

    private static string IdOf(Gs.G036BattleEvent one) => one.Args.GetValueOrDefault("player_id", "");

    private IEnumerable<Gs.G036BattleEvent> Of(Gs.G036BattleEventType type) => _listEvents.Where(one => one.Type == type);

    private void Begin() => (Enabled, _eventNowTime) = (true, Now - _qualifyTimer - 1);

    /// <summary>Whoever has used all spins has won; otherwise the final was missed.</summary>
    private void End(bool bRecover)
    {
        bool isWon = Hub.Battle.PreSpin < 1;
        StopTimerCountDown();
        _endTimer = 0;
        (Hub.mainGame.bReadyToWCX, Hub.mainGame.bIsFinalEnd) = (isWon, !isWon);
        if (bRecover)
        {
            return;
        }

        if (isWon)
        {
            Hub.mainGame.CheckInWCX(true);
        }
        else
        {
            Hub.mainGame.BackToBet(true);
        }
    }

    /// <param name="isSignAlone">The clock over the reels stands still.</param>
    private void ShowRest(long seconds, bool isSignAlone = false)
    {
        Span<char> text = stackalloc char[5];
        TimeSpan.FromSeconds(seconds).TryFormat(text, out _, @"mm\:ss", CultureInfo.InvariantCulture);
        Hub.topMessageBarManager.text_rankTimer.Set(text);
        if (!isSignAlone)
        {
            Hub.topMessageBarManager.text_topMessageTimer.Set(text);
        }
    }

    /// <summary>Plays what has happened since the last time, each second by itself: who leaves, who joins, who scores.</summary>
    private void PlayNewEvents(long before)
    {
        var passed = _listEvents.Where(one => one.Time > before && one.Time <= _eventNowTime).OrderBy(one => one.Time).ThenBy(one => one.Type switch
        {
            Gs.G036BattleEventType.BotExit => 0,
            Gs.G036BattleEventType.BotEnter => 1,
            _ => 2,
        }).ToList();
        passed.ForEach(Play);
        if (passed.Exists(one => one.Type == Gs.G036BattleEventType.BotScore))
        {
            Board.UpdateRank();
        }
    }

    private void Play(Gs.G036BattleEvent one)
    {
        switch (one.Type)
        {
            case Gs.G036BattleEventType.BotEnter when !IsFinal:
                Enter(one);
                break;
            case Gs.G036BattleEventType.BotExit:
                Board.SetPlayer_Exit(IdOf(one));
                break;
            case Gs.G036BattleEventType.BotScore:
                Board.SetPlayer_Score(IdOf(one), Number(one, "score_total"), Number(one, "free_spin"), Number(one, "big_win"), false);
                break;
        }
    }

    private void Enter(Gs.G036BattleEvent one) =>
        Board.SetPlayer_Enter(one.Args.GetValueOrDefault("head_shot", ""), one.Args.GetValueOrDefault("name", ""), IdOf(one), Number(one, "score_start"));
}
