using System.Globalization;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The tournament's clock. It runs on the server's time and plays what the rivals do on the leaderboard.</summary>
public sealed class G036_BattleEventManager(Node node, G036_GameManager hub) : Component(node)
{
    private const int FinalConstTime = 300;
    private const int TicksFrom = 3;

    private List<Gs.G036BattleEvent> listEvents = [];
    private int _played;
    private long Event_NowTime;
    private bool _isRunning;
    private bool bIsShowHurryUp;

    /// <summary>The time is up, by this clock or by the server's word.</summary>
    public bool IsOver => Battle.IsFinalEnd || Battle.IsGotSfg || Now >= EndTimer;

    private Gs.G036Battle Battle => hub.Battle;

    private G036_RankManager Board => hub.RankManager;

    private long EndTimer => Battle.FinalEnd != 0 ? Battle.FinalEnd : Battle.FinalBegin + FinalConstTime;

    /// <summary>A client whose time lags behind finds the tournament at its beginning.</summary>
    private long Now => Math.Max(GameManager.Instance?.GetNetworkManager()?.ServerTimestamp ?? 0, Battle.QualifyingBegin);

    /// <summary>A rival joins before this second of the tournament.</summary>
    public bool HasRivalBefore(int second) => listEvents is [{ Type: Gs.G036BattleEventType.BotEnter } first, ..] && first.Time < second;

    /// <summary>Takes the rivals' timeline from the reply and builds the leaderboard as it stands now.</summary>
    public void StartTimerCountDown()
    {
        listEvents = [.. Battle.Events];
        (_played, Event_NowTime, _isRunning, bIsShowHurryUp) = (0, -1, true, false);
        Board.EnterPlayer();
        PlayNewEvents(Now - Battle.QualifyingBegin, isLive: false);
    }

    public void StopTimerCountDown()
    {
        _isRunning = false;
        ShowRest(0);
    }

    /// <summary>The player is in the final, where nobody joins or leaves: whoever still would does so now.</summary>
    public void SettleField()
    {
        var waiting = listEvents.Skip(_played).ToLookup(one => one.Type == Gs.G036BattleEventType.BotScore);
        waiting[false].ToList().ForEach(one => Play(one, isLive: false));
        (listEvents, _played) = ([.. waiting[true]], 0);
    }

    protected override void OnFrame()
    {
        if (_isRunning && Now - Battle.QualifyingBegin is var second && second != Event_NowTime)
        {
            Event_NowTime = second;
            UpdateTimeInfo();
        }
    }

    private static int Number(Gs.G036BattleEvent one, string key) => int.Parse(one.Args.GetValueOrDefault(key, "0"), CultureInfo.InvariantCulture);

    private void UpdateTimeInfo()
    {
        long rest = IsOver ? 0 : EndTimer - Now;
        ShowRest(rest);
        PlayNewEvents(Event_NowTime, isLive: true);
        if (rest is > 0 and <= TicksFrom)
        {
            hub.soundSystem.Play(Sound.G036_SE_Timer_Count);
        }

        if (rest > 0 && Now >= Battle.FinalBegin && Battle.PreSpin > 0 && !bIsShowHurryUp)
        {
            bIsShowHurryUp = true;
            hub.tournamentPanels.ShowHurryUpPanel();
        }
    }

    private void ShowRest(long seconds)
    {
        Span<char> text = stackalloc char[5];
        TimeSpan.FromSeconds(seconds).TryFormat(text, out _, @"mm\:ss", CultureInfo.InvariantCulture);
        Board.text_rankTimer.Set(text);
    }

    /// <summary>Also the events of seconds that have passed unseen.</summary>
    private void PlayNewEvents(long second, bool isLive)
    {
        int before = _played;
        for (; _played < listEvents.Count && listEvents[_played].Time <= second; _played++)
        {
            Play(listEvents[_played], isLive);
        }

        if (_played > before)
        {
            Board.UpdateRank();
        }
    }

    private void Play(Gs.G036BattleEvent one, bool isLive)
    {
        switch (one.Type)
        {
            case Gs.G036BattleEventType.BotEnter:
                Board.SetPlayer_Enter(one.Args["head_shot"], one.Args["name"], one.Args["player_id"], Number(one, "score_start"), isLive);
                break;
            case Gs.G036BattleEventType.BotExit:
                Board.SetPlayer_Exit(one.Args["player_id"]);
                break;
            case Gs.G036BattleEventType.BotScore:
                Board.SetPlayer_Score(one.Args["player_id"], Number(one, "score_total"), Number(one, "free_spin"), isLive ? Number(one, "big_win") : 0);
                break;
        }
    }
}
