/*
 * Fills the lobby's bars from the player's data, sets up the machines and answers presses on tiles
 * and features. OnFirstFrame does the filling and hands the bars to LobbyEventManager last, which
 * lets the entry begin. After that ShowSale keeps itself going while a coupon runs, and Enter
 * decides between opening a machine and showing a hint.
 */
namespace Kavora.Client;

/// <summary>The lobby: it puts the player's data on the bars and leads to machines and features.</summary>
public sealed partial class LobbyHall : Component
{
    /// <summary>The server's clock can leap, for one after the computer has slept.</summary>
    private const long SecondsBetweenSaleChecks = 5;

    private readonly BarTopLobby _top;
    private readonly BarBottomLobby _bottom;
    private readonly LobbyEventManager _entry;
    private readonly LobbyGameConfig _config;
    private readonly LevelLockHint _hint;

    /// <summary>In the server's order.</summary>
    private static List<GameLevelData> Machines
    {
        // Built anew at each read, so OnFirstFrame keeps the result in a local. An id adds as many
        // entries as the level data has for it, which may be none.
        get
        {
            var games = GameData.Instance.GetGameLevelDataManager();
            return [.. PlayerData.Instance.SortedGameIdList.SelectMany(games.GetGameLevelDataByGameID)];
        }
    }

    protected override void OnFirstFrame()
    {
        // No machine is current in the lobby. LevelReward, for one, then counts with a smallest
        // bet of 1.
        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData = null;
        var player = PlayerData.Instance;
        _top.SetUserMoney(player.MoneyNum);
        _top.SetUserExpImmediately(player.currentLvExpNum, player.currentLvMaxExpNum, player.LvNum);
        ShowSale();
        ShowAvatar();
        _top.SetBtnFB();
        if (Machines is { Count: > 0 } machines)
        {
            _config.Init(machines);
        }

        // LobbyEventManager.WaitInit holds until both bars are set, so this comes after they are
        // filled.
        _entry.SetBarTopLobby(_top);
        _entry.SetBarBottomLobby(_bottom);
    }

    /// <summary>The buy button calls out as long as a coupon runs.</summary>
    private void ShowSale()
    {
        string key = CouponOffer.KeyName;
        long left = CouponOffer.Find(ref key) is { } coupon ? NetworkManager.ParseRemainingTimeSecondsTZ(coupon.EndTime) - ServerClock.Now : 0;
        _top.SetBuyAndSpecial(left > 0);
        if (left > 0)
        {
            // With 12 seconds left the checks come after 5, 5 and 2 seconds, and the last one
            // finds 0, turns the button back and plans no other. Without a coupon left is 0 from
            // the start.
            Delay(Math.Min(left, SecondsBetweenSaleChecks), ShowSale);
        }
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
        // A tile opens its machine only if all three hold: not locked, not announced as coming,
        // and built.
        if (!tile.IsLocked && !machine.CommingSoon && PlayerRoad.IsBuilt(machine.GameID))
        {
            _top.BtnPressSound();
            PlayerRoad.EnterGame(machine.GameID, 0);
            return;
        }

        _hint.Node.WorldPosition = tile.Node.WorldPosition;
        // The lock goes first: a locked machine that is also still to come names its level. An
        // unlocked one that is not built gets the coming-soon hint too.
        if (tile.IsLocked)
        {
            _hint.ShowLevelLimitHint(machine.LimitedLevel);
        }
        else
        {
            _hint.ShowComingSoonHint();
        }
    }

    private void Open(UIControl screen)
    {
        _top.BtnPressSound();
        UIControlSystem.Current?.CallUI(screen);
    }
}
