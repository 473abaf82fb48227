namespace Kavora.Client;

/// <summary>The lobby: it puts the player's data on the bars and leads to machines and features.</summary>
public sealed partial class LobbyHall : Component
{
    private readonly BarTopLobby _top;
    private readonly BarBottomLobby _bottom;
    private readonly LobbyEventManager _entry;
    private readonly LobbyGameConfig _config;
    private readonly LevelLockHint _hint;
    private readonly MachineList _machines;
    private readonly FairTown _town;

    /// <summary>Whoever has something to fetch calls the player, one at a time.</summary>
    private readonly ReadyCall[] _calls;
    private int _nextCall;
    private bool _isCoinFly;
    private long _saleEnd;

    /// <summary>The machines of the lobby, in the server's order.</summary>
    private static List<GameLevelData> Machines
    {
        get
        {
            var games = GameData.Instance.GetGameLevelDataManager();
            return [.. PlayerData.Instance.SortedGameIdList.SelectMany(games.GetGameLevelDataByGameID)];
        }
    }

    /// <summary>Finds out how long the buy button calls out. A new day can bring a coupon.</summary>
    public void ReadCoupon()
    {
        string key = CouponOffer.KeyName;
        _saleEnd = CouponOffer.Find(ref key) is { } coupon ? NetworkManager.SecondsIn(coupon.EndTime) ?? long.MaxValue : 0;
    }

    protected override void OnFirstFrame()
    {
        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData = null;
        var player = PlayerData.Instance;
        _top.SetUserMoney(player.MoneyNum);
        _top.SetUserExpImmediately(player.currentLvExpNum, player.currentLvMaxExpNum, player.LvNum);
        ReadCoupon();
        ShowAvatar();
        _top.SetBtnFB();
        if (Machines is { Count: > 0 } machines)
        {
            _config.Init(machines);
        }

        _entry.SetBarTopLobby(_top);
        _entry.SetBarBottomLobby(_bottom);
    }

    protected override void OnFrame()
    {
        // The buy button calls out as long as a coupon runs.
        _top.SetBuyAndSpecial(ServerClock.Now < _saleEnd);
        bool isCoinFly = _top.playerCoinNumText.IsCoinFly;
        if (isCoinFly && !_isCoinFly)
        {
            _machines.LookUp();
        }

        _isCoinFly = isCoinFly;
        if (LobbyEventManager.IsInitialized && BroadcastManager.Instance is { HasToldJackpot: true } news)
        {
            news.HasToldJackpot = false;
            _town.Celebrate();
        }
    }

    private bool CallNext()
    {
        for (int i = 0; i < _calls.Length; i++)
        {
            var call = _calls[_nextCall];
            _nextCall = (_nextCall + 1) % _calls.Length;
            if (call.Play())
            {
                return true;
            }
        }

        return false;
    }

    private void ShowAvatar()
    {
        if (GameManager.Instance?.GetPersonalSystem() is { isFaceBookAvatar: true })
        {
            _top.SetFBTexture(Avatars.Current);
        }
        else
        {
            _top.SetAvatarSprite(Avatars.Current);
        }
    }

    private void Enter(MachineTile tile)
    {
        var machine = tile.Machine;
        if (!tile.IsLocked && !machine.CommingSoon && SceneFlow.IsBuilt(machine.GameID))
        {
            _top.BtnPressSound();
            SceneFlow.EnterGame(machine.GameID, 0);
            return;
        }

        PointAt(tile);
        if (tile.IsLocked)
        {
            _hint.ShowLevelLimitHint(machine.LimitedLevel);
        }
        else
        {
            _hint.ShowComingSoonHint();
        }
    }

    /// <summary>The edge of the screen may cut the tile, but not what is said about it.</summary>
    private void PointAt(MachineTile tile)
    {
        _hint.Node.WorldPosition = tile.Node.WorldPosition;
        float room = (Node.Size.X - HintWidth) / 2 - 10;
        float at = _hint.Node.Position.X;
        TipKit.SetAside(_hint.hintText, Math.Clamp(at, -room, room) - at);
    }

    private void Open(UIControl screen)
    {
        _top.BtnPressSound();
        UIControlSystem.Current?.CallUI(screen);
    }
}
