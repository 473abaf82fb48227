using System.Globalization;

namespace Kavora.Client;

/// <summary>Tells of jackpots and big wins everywhere, one banner after another. The player's own come a little later.</summary>
public partial class BroadcastManager : Component
{
    private const float messageShowTime = 3;
    private const string PlainAvatar = "1";

    private static BroadcastManager? instance;

    [Scene] public Node broadcastWindow = null!;
    [Scene] public Label playerName = null!;
    [Scene] public Label prizeType = null!;
    [Scene] public Label winValue = null!;
    [Scene] public Label gameName = null!;
    [Scene] public Image headImage = null!;
    public Picture? presetHeadImg;

    /// <summary>Where the banner stands while it is shown and while it is not.</summary>
    public float visiblePos;
    public float invisiblePos;
    public float enterTime = .5f;
    public float closeTime = .5f;

    private readonly List<Ts.Broadcast> mBroadcasts = [];

    /// <summary>The player's own news on their way, the oldest first.</summary>
    private readonly List<StepTask> listCoSelf = [];
    private float messageDelayTime = 1;
    private float messageCDTime = 1;
    private int maxCount = 60;
    private bool isOnBroadcastCD;
    private bool hadInit;

    public enum PrizeType
    {
        WON_THE_JACKPOT = 80001,
        GOT_THE_BIG_WINNING = 80002,
    }

    public static BroadcastManager? Instance => instance.Exists() ? instance : null;

    private static bool WantsNews => GameManager.Instance is { IsJackpotNotificationsOn: true };

    public void Init()
    {
        if (hadInit)
        {
            return;
        }

        hadInit = true;
        var settings = GameData.Instance.GetFixedMapDataManager();
        messageDelayTime = (float)settings.GetMapDataToDouble(FIXED_KEY.BROADCAST_DELAY_TIME);
        messageCDTime = (float)settings.GetMapDataToDouble(FIXED_KEY.BROADCAST_CD_TIME);
        if (settings.GetMapData(FIXED_KEY.BROADCAST_MAX_COUNT) is not null)
        {
            maxCount = settings.GetMapDataToInt32(FIXED_KEY.BROADCAST_MAX_COUNT);
        }

        GameManager.Instance!.GetNetworkManager()!.AddEventListener(Ts.EnumRequestCmd.CommandBroadcast, OnReceiveBroadcastEvent);
    }

    /// <summary>A banner that is shown already finishes.</summary>
    public void ClearNotification()
    {
        mBroadcasts.Clear();
        listCoSelf.ForEach(static task => task.Stop());
        listCoSelf.Clear();
    }

    protected override void OnCreated()
    {
        if (instance.Exists() && !instance.Is(this))
        {
            Node.Destroy();
            return;
        }

        instance = this;
        broadcastWindow.Active = false;
    }

    protected override void OnDestroyed()
    {
        if (GameManager.Instance?.GetNetworkManager() is { Destroyed: false } link)
        {
            link.RemoveEventListener(Ts.EnumRequestCmd.CommandBroadcast, OnReceiveBroadcastEvent);
        }
    }

    /// <summary>Named players first, and among them those with a picture.</summary>
    private static int Rank(Ts.Broadcast news) => (news.PlayerName.Length > 0 ? 0 : 2) + (news.ProfilePic.Length > 0 ? 0 : 1);

    private static decimal BonusOf(Ts.Broadcast news) =>
        decimal.TryParse(news.Bonus, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal bonus) ? bonus : 0;

    private void OnReceiveBroadcastEvent(RequestResultInfo record)
    {
        if (!WantsNews)
        {
            return;
        }

        try
        {
            var news = record.Read(Ts.Broadcast.Parser);
            if (news.PlayerId.Length > 0 && news.PlayerId == PlayerData.Instance.UserId)
            {
                listCoSelf.Add(Run(InsertSelf(news)));
            }
            else
            {
                Push(news);
            }
        }
        catch (Exception error)
        {
            ActionRecordCenter.SendErrorMessageToServer(
                ClientErrorModuleEnum.BroadcastManagerError, ClientErrorSubModEnum.HTTPReceiveCallBackError, null, -1, 0, error.ToString());
        }
    }

    private IEnumerator<Wait> InsertSelf(Ts.Broadcast news)
    {
        yield return messageDelayTime;
        if (WantsNews)
        {
            Push(news);
        }

        if (listCoSelf.Count > 0)
        {
            listCoSelf.RemoveAt(0);
        }
    }

    private void Push(Ts.Broadcast news)
    {
        int place = mBroadcasts.FindIndex(waiting => Rank(waiting) > Rank(news));
        mBroadcasts.Insert(place < 0 ? mBroadcasts.Count : place, news);
        if (mBroadcasts.Count > maxCount)
        {
            mBroadcasts.Remove(mBroadcasts.MinBy(BonusOf)!);
        }

        BroadcastNext();
    }

    private void BroadcastNext()
    {
        if (isOnBroadcastCD || mBroadcasts.Count == 0)
        {
            return;
        }

        isOnBroadcastCD = true;
        var news = mBroadcasts[0];
        mBroadcasts.RemoveAt(0);
        Run(BroadcastPopUp(news));
    }

    private IEnumerator<Wait> BroadcastPopUp(Ts.Broadcast news)
    {
        yield return Wait.EndOfFrame;
        headImage.Picture = AvatarOf(news.PlayerAvatarId == 0 ? PlainAvatar : news.PlayerAvatarId.ToString(CultureInfo.InvariantCulture));
        PictureDownload? download = null;
        if (news.PlayerAvatarId == 0 && news.ProfilePic.Length > 0)
        {
            download = new PictureDownload(World, news.ProfilePic);
            yield return Wait.For(download.Steps());
            headImage.Picture = download.Result ?? headImage.Picture;
        }

        var prize = news.Type == Ts.BonusType.Jackpot ? PrizeType.WON_THE_JACKPOT : PrizeType.GOT_THE_BIG_WINNING;
        playerName.Text = news.PlayerName.Length > 0 ? news.PlayerName : "A Player";
        prizeType.Text = prize.ToString().Replace('_', ' ');
        winValue.Set(BonusOf(news));
        gameName.Text = news.SlotName;
        yield return Wait.For(OpenWindow());
        if (download?.Result is { } picture)
        {
            headImage.Picture = presetHeadImg ?? World.Art.White;
            World.Art.Free(picture);
        }

        isOnBroadcastCD = false;
        BroadcastNext();
    }

    private IEnumerator<Wait> OpenWindow()
    {
        broadcastWindow.Active = true;
        Slide(invisiblePos, visiblePos, enterTime);
        yield return Wait.RealSeconds(enterTime + messageShowTime);
        Slide(visiblePos, invisiblePos, closeTime);
        yield return Wait.RealSeconds(closeTime);
        broadcastWindow.Active = false;
        yield return Wait.RealSeconds(messageCDTime);
    }

    private void Slide(float from, float to, float seconds)
    {
        broadcastWindow.X = from;
        World.Tweens.Move(broadcastWindow, new System.Numerics.Vector2(to, broadcastWindow.Y), seconds).Eased(Ease.OutCubic);
    }

    private Picture AvatarOf(string id) =>
        (HotfixManager.JsEnv is null ? null : GameManager.Instance?.GetPersonalSystem().sprite_GetAvatar(id)) ?? presetHeadImg ?? World.Art.White;
}
