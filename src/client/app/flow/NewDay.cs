namespace Kavora.Client;

/// <summary>Fetches the records of a new server day, wherever the player is at midnight, and has the screens show them.</summary>
public sealed class NewDay(Node node) : Component(node)
{
    private const int Tries = 3;

    /// <summary>When the day ends whose records the client holds; 0 while nobody is signed in.</summary>
    private static long _dayEnds;

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    private static UIControlSystem Screens => GameManager.Instance!.GetUIControlSystem()!;

    private static MissionUIManager? Missions => Screens.IsCallUI(UIControl.DAILY_MISSION)
        ? Screens.GetCurrentUIManager<DailyMissionManager>(UIControl.DAILY_MISSION)!.GetDailyMissionMng()
        : null;

    /// <summary>The time by which the servers pay the player: the old day lasts until he knows the new one.</summary>
    public static long Now => _dayEnds == 0 ? ServerClock.Now : Math.Min(ServerClock.Now, _dayEnds - 1);

    /// <summary>The event of this kind that runs at that time.</summary>
    public static Ss.Event? FindEvent(string type) => Now == ServerClock.Now
        ? EventManager.GetInstance().GetActiveEvent(type)
        : PlayerData.Instance.EventList?.EventList_?.List.FirstOrDefault(row => row.Type == type && row.Start <= Now && Now < row.End);

    /// <summary>What is open was offered on the old day and is seen to its end. Who has slept for more than a day is found, too.</summary>
    protected override void OnFrame()
    {
        long ends = Link.IsLoggedIn ? Link.ServerNextDayTimeStamp : 0;
        if (_dayEnds == 0 || ends <= _dayEnds)
        {
            _dayEnds = ends;
        }
        else if (CurtainController.FinishPlaying && !SlotTransport.IsAnswerDue && PopupLayers.IsClearBut(Missions is { IsAtRest: true } panel ? panel.Node : null))
        {
            _dayEnds = ends;
            Run(Fetch());
        }
    }

    private static void Show(Ts.BatchPopListResponse? news)
    {
        var old = GameData.Instance.MissionDataList;
        if (news is not null)
        {
            NetworkManager.DispatchPopListInternal(news.PopList);
            App.World.Root.Find<DailyMissionButton>(false)?.RedBallCheck();
            App.World.Root.Find<BannerStrip>(false)?.Renew();
            if (Missions is { IsAtRest: true })
            {
                Screens.CloseUI(UIControl.DAILY_MISSION);
                Screens.CallUI(UIControl.DAILY_MISSION);
            }
        }

        // What the old day has left uncollected is paid to whoever is in the lobby or comes there. Without the news, the way home brings most of them.
        if (GameManager.Instance!.SceneStateController.CurrentState == SCENE_STATE.GAME_LOBBY)
        {
            LobbyNews.Ask(old: old);
        }
    }

    /// <summary>With the question the old day is over for the servers, so nothing of it can be pressed before the answer is here.</summary>
    private static IEnumerator<Wait> Fetch()
    {
        var mask = GameTool.NewMask("NewDay, Fetch()", true);
        Ts.BatchPopListResponse? news = null;
        try
        {
            bool isUnread = true;
            for (int tries = 0; isUnread && Link.IsLoggedIn && tries < Tries; tries++)
            {
                bool isAnswered = false;
                Link.SendInterface(HttpInterfaceInfo.NEW_DAY, null, reply =>
                {
                    news = reply.ReadIfAny(Ts.BatchPopListResponse.Parser);
                    isUnread = news is not { PopList.Count: > 0 } && !LobbyTransport.IsError((int)reply.HttpStatusCode);
                    isAnswered = true;
                });
                yield return Wait.Until(() => isAnswered || !Link.IsLoggedIn);
            }
        }
        finally
        {
            GameTool.DestroyMask(mask);
        }

        if (Link.IsLoggedIn)
        {
            Show(news);
        }
    }
}
