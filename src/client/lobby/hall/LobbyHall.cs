namespace Kavora.Client;

/// <summary>The lobby: it puts the player's data on the bars and leads to machines and features.</summary>
public sealed partial class LobbyHall : Component
{
    private readonly BarTopLobby _top;
    private readonly BarBottomLobby _bottom;
    private readonly LobbyEventManager _entry;
    private readonly LobbyGameConfig _config;
    private readonly LevelLockHint _hint;

    /// <summary>In the server's order.</summary>
    private static List<GameLevelData> Machines
    {
        get
        {
            var games = GameData.Instance.GetGameLevelDataManager();
            return [.. PlayerData.Instance.SortedGameIdList.SelectMany(games.GetGameLevelDataByGameID)];
        }
    }

    protected override void OnFirstFrame()
    {
        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData = null;
        var player = PlayerData.Instance;
        _top.SetUserMoney(player.MoneyNum);
        _top.SetUserExpImmediately(player.currentLvExpNum, player.currentLvMaxExpNum, player.LvNum);
        _top.SetBuyAndSpecial(false);
        _top.SetBtnFB();
        if (Machines is { Count: > 0 } machines)
        {
            _config.Init(machines);
        }

        _entry.SetBarTopLobby(_top);
        _entry.SetBarBottomLobby(_bottom);
    }

    private void Enter(MachineTile tile)
    {
        var machine = tile.Machine;
        if (!tile.IsLocked && !machine.CommingSoon && PlayerRoad.IsBuilt(machine.GameID))
        {
            _top.BtnPressSound();
            PlayerRoad.EnterGame(machine.GameID, 0);
            return;
        }

        _hint.Node.WorldPosition = tile.Node.WorldPosition;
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
