namespace Kavora.Client;

/// <summary>
/// Fetches the records of a new server day, wherever the player is at midnight, and has the screens show them; and once more when the servers'
/// clock was put back.
/// </summary>
public sealed class NewDay(Node node) : Component(node)
{
    private const int Tries = 3;

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    private static UIControlSystem Screens => GameManager.Instance!.GetUIControlSystem()!;

    private static MissionUIManager? Missions => Screens.IsCallUI(UIControl.DAILY_MISSION)
        ? Screens.GetCurrentUIManager<DailyMissionManager>(UIControl.DAILY_MISSION)!.GetDailyMissionMng()
        : null;

    /// <summary>What is open was offered on the old day and is seen to its end. Who has slept for more than a day is found, too.</summary>
    protected override void OnFrame()
    {
        if (Link is { IsLoggedIn: true, ServerNextDayTimeStamp: var ends } && ends != PlayerDay.AskedFor
            && CurtainController.FinishPlaying && !SlotTransport.IsAnswerDue && PopupLayers.IsClearBut(Missions is { IsAtRest: true } panel ? panel.Node : null))
        {
            PlayerDay.AskedFor = ends;
            Ask(Tries);
        }
    }

    /// <summary>With the question the old day is over for the servers, so nothing of it can be pressed before the answer is here.</summary>
    private static void Ask(int tries)
    {
        Ts.BatchPopListResponse? news = null;
        bool isAnswered = false;
        bool isUnread = false;
        Link.SendInterface(HttpInterfaceInfo.NEW_DAY, null, reply =>
        {
            news = reply.ReadIfAny(Ts.BatchPopListResponse.Parser);
            isUnread = news is not { PopList.Count: > 0 } && !LobbyTransport.IsError((int)reply.HttpStatusCode);
            isAnswered = true;
        });
        Link.HoldPlayer("NewDay, Ask()", () => isAnswered, isHollow: true, then: () =>
        {
            if (isUnread && tries > 1)
            {
                Ask(tries - 1);
            }
            else
            {
                Show(news);
            }
        });
    }

    private static void Show(Ts.BatchPopListResponse? news)
    {
        if (news is not null)
        {
            NetworkManager.DispatchPopListInternal(news.PopList);
            App.World.Root.Find<DailyMissionButton>(false)?.RedBallCheck();
            App.World.Root.Find<BannerStrip>(false)?.Renew();
            App.World.Root.Find<LobbyHall>(false)?.ReadCoupon();
            if (Missions is { IsAtRest: true })
            {
                Screens.CloseUI(UIControl.DAILY_MISSION);
                Screens.CallUI(UIControl.DAILY_MISSION);
            }
        }

        // What the old day has left uncollected is paid to whoever is in the lobby or comes there. Without the news, the way home brings most of them.
        if (LobbyNews.IsInLobby)
        {
            LobbyNews.Ask();
        }
    }
}
