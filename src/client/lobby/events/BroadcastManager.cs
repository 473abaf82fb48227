using System.Globalization;

namespace Kavora.Client;

/// <summary>Tells of jackpots and big wins everywhere, one banner after another. The player's own come a little later.</summary>
public partial class BroadcastManager : Component
{
    private const float MessageShowTime = 3;

    private static BroadcastManager? _instance;

    [Scene] public Node broadcastWindow = null!;
    [Scene] public Label playerName = null!;
    [Scene] public Label prizeType = null!;
    [Scene] public Label winValue = null!;
    [Scene] public Label gameName = null!;
    [Scene] public Image headImage = null!;
    public Picture? presetHeadImg;

    /// <summary>Carries the banner; where it stands on the wide and on the upright screen, from the top left.</summary>
    [Scene] public Node fixRect = null!;
    public int fix_X_Landscape;
    public int fix_Y_Landscape;
    public int fix_X_Portrait;
    public int fix_Y_Portrait;

    /// <summary>Where the banner stands while it is shown and while it is not.</summary>
    public float visiblePos;
    public float invisiblePos;
    public float enterTime = .5f;
    public float closeTime = .5f;

    private readonly List<Ts.Broadcast> _broadcasts = [];

    /// <summary>The player's own news on their way, the oldest first.</summary>
    private readonly List<StepTask> _listCoSelf = [];
    private float _messageDelayTime = 1;
    private float _messageCDTime = 1;
    private int _maxCount = 60;
    private bool _isOnBroadcastCD;
    private bool _hadInit;

    public enum PrizeType
    {
        WON_THE_JACKPOT = 80001,
        GOT_THE_BIG_WINNING = 80002,
    }

    /// <summary>A jackpot has been told of since the lobby last celebrated one.</summary>
    public bool HasToldJackpot { get; set; }

    public static BroadcastManager? Instance => _instance.Exists() ? _instance : null;

    /// <summary>News that waited for their turn come to the lobby, not over the sign-in before it.</summary>
    private static bool HasRoom => App.World.Scenes.CurrentName != App.FirstScene && BarNotices.HasRoom;

    private static bool WantsNews => GameManager.Instance is { IsJackpotNotificationsOn: true };

    public void Init()
    {
        if (_hadInit)
        {
            return;
        }

        _hadInit = true;
        var settings = GameData.Instance.GetFixedMapDataManager();
        _messageDelayTime = (float)settings.GetMapDataToDouble(FIXED_KEY.BROADCAST_DELAY_TIME);
        _messageCDTime = (float)settings.GetMapDataToDouble(FIXED_KEY.BROADCAST_CD_TIME);
        if (settings.GetMapData(FIXED_KEY.BROADCAST_MAX_COUNT) is not null)
        {
            _maxCount = settings.GetMapDataToInt32(FIXED_KEY.BROADCAST_MAX_COUNT);
        }

        GameManager.Instance!.GetNetworkManager()!.AddEventListener(Ts.EnumRequestCmd.CommandBroadcast, OnReceiveBroadcastEvent);
    }

    /// <summary>A banner that is shown already finishes.</summary>
    public void ClearNotification()
    {
        _broadcasts.Clear();
        _listCoSelf.ForEach(static task => task.Stop());
        _listCoSelf.Clear();
    }

    public void SetLandscape() => fixRect.Put(BarNotices.Wide with { X = fix_X_Landscape, Y = fix_Y_Landscape });

    public void SetPortrait() => fixRect.Put(BarNotices.Upright with { X = fix_X_Portrait, Y = fix_Y_Portrait });

    /// <summary>All canvases are seen through one camera; what remains to share with the main one is its layer.</summary>
    public void SetCanvasCamera() => Node.Layer = GameTool.FindMainCanvas() is { Destroyed: false } main ? main.Layer : Node.Layer;

    protected override void OnFrame()
    {
        // In the lobby its place is where the menu hangs.
        bool isOverMenu = BarTopLobby.Instance is { IsUnfolded: true };
        fixRect.Visible = !isOverMenu && !BarNotices.HasLevelUp && (!BarNotices.HasNews || HasRoom);
        Lower(!RunningGame.IsGaming);
    }

    protected override void OnCreated()
    {
        if (_instance.Exists() && !_instance.Is(this))
        {
            Node.Destroy();
            return;
        }

        _instance = this;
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

    private static bool IsOwn(Ts.Broadcast news) => news.PlayerId.Length > 0 && news.PlayerId == PlayerData.Instance.UserId;

    private static Picture? HeadOf(Ts.Broadcast news)
    {
        if (HotfixManager.JsEnv is null || GameManager.Instance?.GetPersonalSystem() is not { Destroyed: false } personal)
        {
            return null;
        }

        return news.PlayerAvatarId != 0 ? personal.sprite_GetAvatar(news.PlayerAvatarId.ToString(CultureInfo.InvariantCulture))
            : (IsOwn(news) ? personal.sprite_GetCurrAvatar() : null) ?? personal.sprite_GetAvatar(Avatars.PlainId);
    }

    /// <summary>A machine of the lobby is called what the bar calls it, in the player's language.</summary>
    private static string NameOf(string slotName)
    {
        int id = PlayerData.Instance.slotSetList?.List.FirstOrDefault(slot => slot.SlotName == slotName)?.ID ?? 0;
        string key = FormattableString.Invariant($"Machine_{id:000}");
        return LanguageManager.ContainKey(key) ? LanguageManager.GetText(key) : slotName;
    }

    private void OnReceiveBroadcastEvent(RequestResultInfo record)
    {
        if (WantsNews)
        {
            ReplyGuard.Take(ClientErrorModuleEnum.BroadcastManagerError, "", () => Take(record.Read(Ts.Broadcast.Parser)));
        }
    }

    private void Take(Ts.Broadcast news)
    {
        if (IsOwn(news))
        {
            _listCoSelf.Add(Run(InsertSelf(news)));
        }
        else
        {
            Push(news);
        }
    }

    /// <summary>The server knows what a round pays before the player has seen it. So the delay counts from the win, but the round ends first.</summary>
    private IEnumerator<Wait> InsertSelf(Ts.Broadcast news)
    {
        double due = World.Time + _messageDelayTime;
        yield return Wait.Until(static () => RunningGame.IsBetweenRounds);
        yield return (float)Math.Max(0, due - World.Time);
        if (WantsNews)
        {
            Push(news);
        }

        if (_listCoSelf.Count > 0)
        {
            _listCoSelf.RemoveAt(0);
        }
    }

    private void Push(Ts.Broadcast news)
    {
        int place = _broadcasts.FindIndex(waiting => Rank(waiting) > Rank(news));
        _broadcasts.Insert(place < 0 ? _broadcasts.Count : place, news);
        if (_broadcasts.Count > _maxCount)
        {
            _broadcasts.Remove(_broadcasts.MinBy(BonusOf)!);
        }

        BroadcastNext();
    }

    private void BroadcastNext()
    {
        if (_isOnBroadcastCD || _broadcasts.Count == 0)
        {
            return;
        }

        _isOnBroadcastCD = true;
        var news = _broadcasts[0];
        _broadcasts.RemoveAt(0);
        Run(BroadcastPopUp(news));
    }

    private IEnumerator<Wait> BroadcastPopUp(Ts.Broadcast news)
    {
        yield return Wait.EndOfFrame;
        yield return Wait.While(() => WantsNews && (BarNotices.HasLevelUp || !HasRoom));
        if (!WantsNews)
        {
            _isOnBroadcastCD = false;
            yield break;
        }

        headImage.Picture = HeadOf(news) ?? presetHeadImg ?? World.Art.White;
        PictureDownload? download = null;
        if (news.PlayerAvatarId == 0 && news.ProfilePic.Length > 0)
        {
            download = new PictureDownload(World, news.ProfilePic);
            yield return Wait.For(download.Steps());
            headImage.Picture = download.Result ?? headImage.Picture;
        }

        var prize = news.Type == Ts.BonusType.Jackpot ? PrizeType.WON_THE_JACKPOT : PrizeType.GOT_THE_BIG_WINNING;
        playerName.Text = news.PlayerName.Length > 0 ? news.PlayerName : Wording.Of("news_unnamed_player");
        prizeType.Says(prize.ToString());
        winValue.Set(BonusOf(news));
        gameName.Text = NameOf(news.SlotName);
        HasToldJackpot |= news.Type == Ts.BonusType.Jackpot;
        yield return Wait.For(OpenWindow());
        if (download?.Result is { } picture)
        {
            headImage.Picture = presetHeadImg ?? World.Art.White;
            World.Art.Free(picture);
        }

        _isOnBroadcastCD = false;
        BroadcastNext();
    }

    private float Outside => invisiblePos + World.Screen.Beyond.X;

    private IEnumerator<Wait> OpenWindow()
    {
        broadcastWindow.Active = true;
        Slide(Outside, visiblePos, enterTime);
        yield return Wait.RealSeconds(enterTime + MessageShowTime);
        Slide(visiblePos, Outside, closeTime);
        yield return Wait.RealSeconds(closeTime);
        broadcastWindow.Active = false;
        yield return Wait.RealSeconds(_messageCDTime);
    }

    private void Slide(float from, float to, float seconds)
    {
        broadcastWindow.X = from;
        World.Tweens.Move(broadcastWindow, new System.Numerics.Vector2(to, broadcastWindow.Y), seconds).Eased(Ease.OutCubic);
    }
}
