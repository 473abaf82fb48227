using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The panels of free games, super free games and jackpots. Each is a step of a task, over when the panel has gone.</summary>
public sealed class G023_PanelManager : AskingBoards
{
    /// <summary>The least and the greatest multiplier of each house.</summary>
    private static readonly (string Least, string Most)[] Multipliers = [("2X", "5X"), ("2X", "10X"), ("3X", "25X"), ("5X", "100X")];

    private readonly G023_GameManager _hub;
    private readonly FeatureBoard objFreeGameStart;
    private readonly FeatureBoard objFreeGameExtra;
    private readonly FeatureBoard objFreeGameCollect;
    private readonly FeatureBoard objSuperFreeGameStart;
    private readonly FeatureBoard objSuperFreeGameCollect;
    private readonly FeatureBoard objJackpotBoard;

    public G023_PanelManager(Node screen, SlotTheme theme, G023_GameManager hub)
        : base(screen, theme, hub)
    {
        _hub = hub;
        objFreeGameStart = Add("free", "imp", "slot_free_games", "slot_free_won", "slot_start");
        objFreeGameExtra = Add("more-free", "fire-gate", "slot_more_free_games", "slot_free_more", null);
        objFreeGameCollect = AddTotal("free-result", "cauldron", "slot_in_free_games");
        objSuperFreeGameStart = Add("super-free", "imp", "g023_super_free", "", "slot_start");
        objSuperFreeGameCollect = AddTotal("super-free-result", "cauldron", "g023_super_free_win");
        objJackpotBoard = AddTotal("jackpot", "imp", "slot_on_jackpot_reel", "slot_jackpot");
    }

    public IEnumerator<Wait> ShowFreeGameStart(uint games)
    {
        objFreeGameStart.Number.Set(games);
        return Ask(objFreeGameStart, Own(Sound.G023_LSE_FreeGamesIntro));
    }

    public IEnumerator<Wait> ShowFreeGameExtra(uint games) => ShowExtra(games, Sound.G023_LSE_FreeGamesIntro, 3.5f);

    public IEnumerator<Wait> ShowFreeGameCollect(decimal win) => Collect(objFreeGameCollect, Own(Sound.G023_LSE_FreeGamesResult), win);

    public IEnumerator<Wait> ShowSuperFreeGameStart(int mapStep, uint games)
    {
        var (least, most) = Multipliers[Math.Max(0, _hub.gameData.Plan.BuildingAt(mapStep))];
        objSuperFreeGameStart.Number.Set(games);
        objSuperFreeGameStart.Caption.Text = Wording.Of("g023_super_free_won", least, most);
        return Ask(objSuperFreeGameStart, Own(Sound.G023_LSE_SuperFreeGamesIntro));
    }

    public IEnumerator<Wait> ShowSuperFreeGameExtra(uint games) => ShowExtra(games, Sound.G023_LSE_SuperFreeGamesIntro, 3);

    public IEnumerator<Wait> ShowSuperFreeGameCollect(decimal win) => Collect(objSuperFreeGameCollect, Own(Sound.G023_LSE_SuperFreeGamesResult), win);

    public IEnumerator<Wait> ShowJackpotBoard(decimal win, int jackpot) => CollectJackpot(objJackpotBoard, Own(Sound.G023_G001_SE_JackpotFire), win, jackpot);

    private IEnumerator<Wait> ShowExtra(uint games, Sound sound, float seconds)
    {
        objFreeGameExtra.Number.Set(games);
        return Tell(objFreeGameExtra, Own(sound), seconds);
    }

    private AudioSourceCtrl Own(Sound sound) => _hub.soundSystem.Entry(sound);
}
