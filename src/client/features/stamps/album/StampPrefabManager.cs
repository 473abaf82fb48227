/*
 * Opens the album screen and keeps its pictures in the shared cache for as long as it stands.
 * CallPrefab starts loading the pictures beside the prefab; OnLoad turns an upright device first,
 * and OnOrientationComplete then builds the screen, finds its StampManager and tells that it is
 * ready. OnDestroy empties the cache again, releases the handles and turns the device back. The
 * album may be closed during either wait, so mIsDestroy is tested after the turn and after the
 * loading.
 */
namespace Kavora.Client;

/// <summary>Opens the album, always in the wide form, with all its pictures in memory as long as it is open.</summary>
public sealed class StampPrefabManager(UIControlSystem system) : BaseUIManager(system)
{
    private const string Pictures = "stamp";

    private readonly List<AssetOperation> _handles = [];
    /// <summary>
    /// The cache keys added for this album, so that OnDestroy removes these and no others.
    /// </summary>
    private readonly List<string> _keys = [];
    /// <summary>
    /// Kept from OnLoad until the turn is done, because the orientation callback brings no
    /// arguments.
    /// </summary>
    private Template<Component>? _template;
    /// <summary>
    /// Set when this opening turned the device; closing turns it back only then.
    /// </summary>
    private bool _hasTurned;

    /// <summary>None while the album is closed.</summary>
    public static StampManager? OpenAlbum => UIControlSystem.Current is { } screens && screens.IsCallUI(UIControl.STAMP)
        ? screens.GetCurrentUIManager<StampPrefabManager>(UIControl.STAMP)?.m_StampManager
        : null;

    public StampManager? m_StampManager { get; private set; }

    protected override bool MayBeCalledOff => true;

    /// <summary>Leads to the album, also where it lies open below; <paramref name="closed"/> is called when the player leaves it.</summary>
    public static void Show(Action closed)
    {
        // An album that is open just gains one more listener. Otherwise the listener has to wait
        // for the opening, because OnCloseUi belongs to a StampManager that does not exist before.
        if (OpenAlbum is { Destroyed: false } album)
        {
            album.ComeForward();
            album.OnCloseUi += closed;
        }
        else
        {
            UIControlSystem.Current!.CallUI(UIControl.STAMP, () => OpenAlbum!.OnCloseUi += closed);
        }
    }

    public override string GetAddressableKey() => "Stamp_Panel";

    public override string GetSystemLabel() => "Stamp";

    public override void CallPrefab(UIControl type, Action? onComplete)
    {
        CoroutineRunner.Run(CallPrefabAsync());
        base.CallPrefab(type, onComplete);
    }

    public override void OnLoad(Template<Component> template)
    {
        _template = template;
        if (GameTool.IsPortrait && !mIsDestroy)
        {
            _hasTurned = true;
            GameTool.SetScreenOrientation(Orientation.LandscapeLeft, OnOrientationComplete);
        }
        else
        {
            OnOrientationComplete();
        }
    }

    public void OnOrientationComplete()
    {
        if (mIsDestroy)
        {
            return;
        }

        // The base's loading is put off until the turn is over; the screen object is read from
        // PopupInfo right after it.
        base.OnLoad(_template!);
        if (PopupInfo?.SceneObject is { Destroyed: false } screen)
        {
            screen.Fill();
            if (_hasTurned)
            {
                PageKit.StandsAtOnce(screen);
            }

            m_StampManager = screen.Get<StampManager>();
            if (m_StampManager.Exists())
            {
                m_StampManager.mCanvas = PopupInfo.ParentSceneObject;
            }
        }

        // Comes after m_StampManager is set, because the callback given in Show reads OpenAlbum
        // without testing for null.
        TellComplete();
    }

    protected override bool InvokeComplete() => false;

    protected override void OnDestroy()
    {
        // Keys leave the cache before the handles are released, so that no key leads to a released
        // picture.
        _keys.ForEach(AddressableSystem.Instance!.RemoveCache);
        _keys.Clear();
        _handles.ForEach(static handle => handle.Release());
        _handles.Clear();
        if (_hasTurned && RunningGame.IsGaming)
        {
            // The game below is laid out upright.
            GameTool.SetScreenOrientation(Orientation.Portrait, null);
        }

        base.OnDestroy();
    }

    /// <summary>Loads the pictures, and puts each under the atlases that the album looks for it in.</summary>
    private IEnumerator<Wait> CallPrefabAsync()
    {
        var loading = ContentDelivery.LoadAssetAsync<Picture[]>(Pictures);
        // Noted before the wait, so that OnDestroy can release the load even if the album closes
        // before it is done.
        _handles.Add(loading);
        yield return Wait.Until(() => loading.IsDone || mIsDestroy);
        if (mIsDestroy || loading.Result is not { } pictures)
        {
            yield break;
        }

        var season = GameManager.Instance!.GetStampSystem().GetCurSeason();
        if (season is null)
        {
            yield break;
        }

        // The prefixes repeat those that StampManager and StampPrizesBarItem build their keys
        // from; one changed there alone would no longer find its pictures here.
        string[] atlases =
        [
            "StampBook",
            StampKit.Atlas("Mark_", season.Year, season.Season),
            StampKit.Atlas("Lobby_Logo_", season.Year, season.Season),
            StampKit.Atlas("Lobby_Background_", season.Year, season.Season),
            .. season.Sets.Select(set => StampItem.GetKeyName("Stamp_", set.Year, set.Season, set.Set)),
        ];
        foreach (var picture in pictures)
        {
            // Keeps what follows the last slash. Without a slash LastIndexOf gives -1, so the
            // slice starts at 0 and takes the whole name.
            string name = picture.Name[(picture.Name.LastIndexOf('/') + 1)..];
            // Each picture is entered under every atlas: with three sets there are 4 + 3 = 7
            // atlases, so ten pictures make 70 keys for the same ten objects.
            foreach (string atlas in atlases)
            {
                string key = $"{atlas}[{name}]";
                AddressableSystem.Instance!.Cache(key, picture);
                _keys.Add(key);
            }
        }
    }
}
