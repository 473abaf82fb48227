/*
 * Runs the panel for one gain, from the opening call to the closing animation. OpenStampPackage
 * and OpenStamp take the next pending pack from the album and lead to a row of cards.
 * OpenSetCompele and OpenSeasonCompele show a reward that OnSendCollectClick claims from the
 * server, and the reply starts the close. _isClick holds off further presses while one is handled,
 * and _isClosing lets the closing steps in OnCloseUi run only once.
 */
using System.Numerics;
using Sound = Kavora.Client.SoundSysStampGet.StampSound;

namespace Kavora.Client;

/// <summary>Shows one thing that the player has got: a pack to open, single stamps, or the reward of a full set or season.</summary>
public sealed partial class StampGetManager
{
    private const float ScaleSeconds = .2f;
    private const int CoinsOrder = 4060;

    /// <summary>The row of cards is as wide as the screen, but no card larger than this.</summary>
    private static readonly (float Largest, float Width) WideRow = (1.2f, 1240);
    private static readonly (float Largest, float Width) UprightRow = (2, 690);

    private readonly List<StampGetStampItem> _saveStampGetStampItem = [];

    /// <summary>A press is being followed.</summary>
    private bool _isClick;
    private int _saveYear;
    private int _saveSeason;

    /// <summary>The full set whose reward is shown; 0 stands for the season.</summary>
    private int _saveSet;
    /// <summary>
    /// Stays null unless a pack is shown, and OnStampPackageClick then does nothing.
    /// </summary>
    private Figure? _curStampPackage;
    private Ts.StampPack? _curStampPack;
    private bool _isClosing;

    private static StampSystem Album => GameManager.Instance!.GetStampSystem();

    private static NetworkManager Link => GameManager.Instance!.GetNetworkManager()!;

    /// <summary>
    /// Worked out from _saveSet at each use, so adding and removing the listener name the same
    /// command only as long as _saveSet keeps its value.
    /// </summary>
    private Ts.EnumRequestCmd Reply => _saveSet != 0 ? Ts.EnumRequestCmd.CommandStampSetCollect : Ts.EnumRequestCmd.CommandStampSeasonCollect;

    public void OpenStampPackage()
    {
        var pack = TakePack();
        bool isLucky = pack.OpenPack == "lucky";
        m_StampPackageObj.Active = true;
        m_StampPackageTitleSA.Play("01");
        m_StampPackageArrowSA.Node.Active = false;
        m_StampPackageCommom.Node.Active = false;
        m_StampPackageLucky.Node.Active = false;
        m_StampPackageOpenButton.Interactable = false;
        m_StampPackageText.Says(isLucky ? "stamps_lucky_pack" : "stamps_pack");
        m_StampPackageText.Node.Active = false;
        _curStampPackage = isLucky ? m_StampPackageLucky : m_StampPackageCommom;
        Run(StampPackageShow());
    }

    public void OpenStamp()
    {
        var pack = TakePack();
        m_StampStampObj.Active = true;
        m_StampStampTitleSA.Play("01");
        int count = pack.Records.Count;
        m_StampStampText.Says(count == 1 ? "stamps_awesome_one" : "stamps_awesome", count.ToString(System.Globalization.CultureInfo.InvariantCulture));
        m_StampStampText.Node.Active = false;
        m_StampStampButton.Active = false;
        Run(StampShow());
    }

    public void OpenSetCompele(int year, int season, string logo, string coins, int set)
    {
        GetSprite(StampKit.Atlas("Lobby_Logo_", year, season), logo, .7f);
        OpenComplete(year, season, coins, set);
    }

    public void OpenSeasonCompele(int year, int season, string coins)
    {
        GetSprite(StampKit.Atlas("Lobby_Background_", year, season), StampKit.Atlas("Stamp_Album_", year, season), .45f);
        OpenComplete(year, season, coins, 0);
    }

    public void OnStampPackageClick()
    {
        if (_isClick || _curStampPackage is not { } package)
        {
            return;
        }

        _isClick = true;
        mSoundSysStampGet.PlaySound(Sound.Stamp_SE_OpenStampPack);
        m_FxOpen.Active = true;
        m_StampPackageOpenButton.Interactable = false;
        m_StampPackageArrowSA.Play("open");
        package.Play("open");
        // The routine first waits out the opening animation, so the cards made on the next line
        // are there when it reads the list. MakeCards also clears _isClick, which lets
        // OnCloseClick work again during the reveal; the pack's own button stays off through
        // Interactable.
        Run(ShowPackage(package.SecondsOf("open")));
        MakeCards();
    }

    public void OnSendCollectClick()
    {
        if (_isClick)
        {
            return;
        }

        _isClick = true;
        m_StampCompeleCollectButton.Interactable = false;
        // The listener is added before the request goes out, so the reply cannot come in unheard.
        Link.AddEventListener(Reply, StampCollectResponseCallBack);
        Link.SendInterface(
            _saveSet != 0 ? HttpInterfaceInfo.STAMP_SET_COLLECT : HttpInterfaceInfo.STAMP_SEASON_COLLECT,
            new Ts.StampCollectRequest { Year = _saveYear, Season = _saveSeason, Set = _saveSet },
            null,
            Reply);
    }

    /// <summary>Whatever the reply is, the panel closes.</summary>
    public void StampCollectResponseCallBack(RequestResultInfo reply)
    {
        // Removed before anything else, so that a later reply to the same command does not run
        // this again.
        Link.RemoveEventListener(Reply, StampCollectResponseCallBack);
        ReplyGuard.Take(ClientErrorModuleEnum.StampGetManagerError, "", () =>
        {
            if (NetworkManager.CheckIfErrorResponse(reply.HttpStatusCode))
            {
                World.Log.Info($"<color=red> {reply.Read(Cs.ErrorResponse.Parser)}</color>");
                // This leaves only the lambda, so CloseWindow below is still started.
                return;
            }

            if (ReplyGuard.ReadCredit(reply, Ts.StampCollectResponse.Parser) is not { } collected)
            {
                return;
            }

            MarkCollected(collected);
            var coins = GameManager.Instance!.GetCoinCollectSystem()!;
            coins.SetSorting(CoinsOrder);
            coins.ShowCoin(m_StampCompeleCollectButton.Node.WorldPosition, ServerNumber.Decimal(collected.RewardCoins), fMaxHeight: .5f);
        });
        Run(CloseWindow());
    }

    public void OnCloseClick()
    {
        if (!_isClick)
        {
            _isClick = true;
            OnCloseUi(willAlbum: false, action: null);
        }
    }

    public void OnGoToAlbumClick()
    {
        StampKit.PlayPress();
        OnCloseUi(true, GoToAlbum);
    }

    public void OnCloseUi(bool willAlbum, Action? action)
    {
        if (_isClosing)
        {
            return;
        }

        // Set before the animation begins, so a further call, such as a second press while the
        // panel shrinks, returns at once.
        _isClosing = true;
        StampKit.PlayBack();
        // From here on MakeCards must not run, because it reads _curStampPack without a null
        // check.
        _curStampPack = null;
        StopTasks();
        Node.FindAll<Figure>(false).ForEach(static figure => figure.TimeScale = 0);
        Glow(0);
        // The screen is closed only when the panel has shrunk to nothing. With willAlbum just
        // CloseUI is called, and the action has to see to Album.OnStampDialogClose; otherwise
        // CloseCheck does both.
        m_TableEasingScale.From(1).To(0, ScaleSeconds).OnComplete(() =>
        {
            if (willAlbum)
            {
                mUiSystem?.CloseUI(UIControl.STAMP_GET);
            }
            else
            {
                CloseCheck();
            }

            action?.Invoke();
        });
    }

    public void CloseCheck()
    {
        mUiSystem?.CloseUI(UIControl.STAMP_GET);
        Album.OnStampDialogClose();
    }

    public void GetSprite(string key, string vaule, float scale) =>
        AddressableSystem.Instance!.LoadSpriteFromAtlas(key, vaule, m_StampCompeleLogo, nativeSize: true, scale: true, new Vector3(scale));

    protected override void OnCreated()
    {
        base.OnCreated();
        m_StampPackageObj.Active = false;
        m_StampStampObj.Active = false;
        m_StampCompeleObj.Active = false;
        m_CloseButton.Node.Active = true;
        _isClick = false;
        _saveStampGetStampItem.Clear();
        Glow(1);
    }

    /// <summary>The coins of a panel that went too early are in the balance at the next sign-in.</summary>
    protected override void Release()
    {
        // Covers a panel that goes before its reply has come. It asks NetworkManager.Ins and not
        // Link, because Link goes through GameManager.Instance and would throw if there were none.
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            link.RemoveEventListener(Reply, StampCollectResponseCallBack);
        }
    }

    /// <summary>
    /// Goes by the year, season and set in the reply, not by the saved ones. A set of 0 means that
    /// the season's reward was collected.
    /// </summary>
    private static void MarkCollected(Ts.StampCollectResponse collected)
    {
        if (collected.Set != 0)
        {
            Album.GetStampSet(collected.Year, collected.Season, collected.Set)!.Collected = true;
        }
        else
        {
            Album.GetStampSeason(collected.Year, collected.Season)!.Collected = true;
        }
    }

    /// <summary>The next stamp dialog waits until the album is closed. A running game stands still meanwhile.</summary>
    private static void GoToAlbum()
    {
        // The hold taken by StampGetPrefabManager ends with its RemovePrefab, so the album needs
        // one of its own, which lasts until the callback below.
        var hold = new PauseHold();
        if (RunningGame.IsGaming)
        {
            hold.Take("StampGetManager, GoToAlbum");
        }

        StampPrefabManager.Show(() =>
        {
            Album.OnStampDialogClose();
            hold.Release();
        });
    }

    private void Glow(float alpha)
    {
        // Ends an unfinished fade first; otherwise a panel closed right after it opened would have
        // two tweens pulling at the same alpha.
        World.Tweens.Kill(_glow);
        World.Tweens.To(() => _glow.Alpha, now => _glow.Alpha = now, alpha, ScaleSeconds, _glow);
    }

    /// <summary>
    /// Needs a pending pack, since the result is used without a null check. The album is told of
    /// the gain here, before any card is shown, so that does not wait for the player to open the
    /// pack.
    /// </summary>
    private Ts.StampPack TakePack()
    {
        var pack = Album.PopPendingPack()!;
        _curStampPack = pack;
        Album.OnStampGainByPending(pack);
        mSoundSysStampGet.PlaySound(Sound.Stamp_LSE_GetStamp);
        return pack;
    }

    private void OpenComplete(int year, int season, string coins, int set)
    {
        m_StampCompeleObj.Active = true;
        // Set directly, so the panel is not seen at full size before the tween takes its first
        // step.
        m_TableEasingScale.Node.Scale = Vector2.Zero;
        m_TableEasingScale.From(0).To(1, ScaleSeconds);
        // Without the close button, the collect button is what leads on: its reply starts
        // CloseWindow.
        m_CloseButton.Node.Active = false;
        m_StampCompeleCoins.Text = StampKit.Grouped(coins);
        _saveYear = year;
        _saveSeason = season;
        _saveSet = set;
        mSoundSysStampGet.PlaySound(Sound.Common_SE_RewardUI);
        Run(PlaySoundHooray());
    }

    /// <summary>
    /// Makes one hidden card for each record and places them only when all are there, because scale
    /// and spacing depend on the final count. It adds to the list without clearing it, so a second
    /// call would show the cards twice.
    /// </summary>
    private void MakeCards()
    {
        foreach (var record in _curStampPack!.Records)
        {
            var card = m_StampItemObj.Copy(m_StampTable);
            card.DataInit(record);
            card.Node.Active = false;
            _saveStampGetStampItem.Add(card);
        }

        PlaceCards(GameTool.IsPortrait);
        _isClick = false;
    }

    private void PlaceCards(bool upright)
    {
        int count = _saveStampGetStampItem.Count;
        var (largest, width) = upright ? UprightRow : WideRow;
        // The row is symmetrical about 0, so its width is twice the first card's place plus one
        // card. Four cards on a wide screen span 600 plus StampItem.Width; 1240 divided by that is
        // the scale, but at most 1.2.
        m_StampTable.Scale = new Vector2(Math.Min(largest, width / (2 * CardPlace(0, count, upright) + StampItem.Width)));
        for (int i = 0; i < count; i++)
        {
            _saveStampGetStampItem[i].Node.LocalPosition = new Vector2(CardPlace(i, count, upright), 0);
        }
    }

    /// <summary>The first card stands rightmost; the more there are, the closer they stand.</summary>
    private static float CardPlace(int index, int count, bool upright)
    {
        // Three cards stand at 200, 0 and -200. From five cards on the two ends stay fixed and the
        // step shrinks: on a wide screen five cards are 200 apart and nine are 100 apart. The last
        // two arms are reached only with five or more cards, so count - 1 is not 0 there.
        var (first, step) = (count, upright) switch
        {
            ( <= 1, _) => (0, 0),
            (2, _) => (100, -200),
            (3, _) => (200, -200),
            (4, false) => (300, -200),
            (4, true) => (255, -170),
            (_, false) => (400f, -800f / (count - 1)),
            (_, true) => (256f, -512f / (count - 1)),
        };
        return first + step * index;
    }
}
