using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The nine panels that begin and end the features. Each is a step of a task, over when the panel has gone.</summary>
public sealed class G003_PanelManager : AskingBoards
{
    private const float ExtraStays = 3;

    private readonly G003_GameManager _hub;
    private readonly Dictionary<TYPE, FeatureBoard> listCtrls;

    public G003_PanelManager(Node screen, SlotTheme theme, G003_GameManager hub)
        : base(screen, theme, hub)
    {
        _hub = hub;
        listCtrls = new()
        {
            [TYPE.FREE_GAME_START] = Add("free", "mole-drummer", "slot_free_games", "slot_free_won", "slot_start"),
            [TYPE.FREE_GAME_ADDITION] = Add("more-free", "star-diamond", "slot_more_free_games", "slot_free_more", "slot_ok"),
            [TYPE.FREE_GAME_COLLECT] = AddTotal("free-result", "money-bag", "slot_in_free_games"),
            [TYPE.SUPER_BONUS_START] = Add("super", "mole-drummer", "g003_super", "", "slot_start"),
            [TYPE.RAPID_JP_COLLECT] = AddTotal("rapid-result", "thunder-drum", "g003_rapid_win", "g003_rapid"),
            [TYPE.SUPER_BONUS_COLLECT] = AddTotal("super-result", "money-bag", "slot_in_free_games", "g003_super"),
            [TYPE.RETROGEM_START] = Add("retrogem", "classic-machine", "g003_retrogem", "g003_retrogem_won", "slot_start"),
            [TYPE.RETROGEM_COLLECT] = AddTotal("retrogem-result", "classic-machine", "g003_retrogem_win"),
            [TYPE.RETROGEM_JP_COLLECT] = AddTotal("retrogem-jackpot", "diamond-seven", "g003_sevens", "slot_jackpot"),
        };
    }

    public enum TYPE
    {
        FREE_GAME_START = 0,
        FREE_GAME_ADDITION = 1,
        FREE_GAME_COLLECT = 2,
        SUPER_BONUS_START = 3,
        RAPID_JP_COLLECT = 4,
        SUPER_BONUS_COLLECT = 5,
        RETROGEM_START = 6,
        RETROGEM_COLLECT = 7,
        RETROGEM_JP_COLLECT = 8,
    }

    public FeatureBoard GetPanelCtrl(TYPE type) => listCtrls[type];

    /// <param name="type">The panels of totals and of the drums have the server pay when they are pressed.</param>
    /// <param name="num">Games, spins or coins.</param>
    public IEnumerator<Wait> ShowPanel(TYPE type, decimal num)
    {
        var board = listCtrls[type];
        board.Number.Set(num);
        return type switch
        {
            TYPE.FREE_GAME_START or TYPE.SUPER_BONUS_START => Ask(board, Own(Sound.G003_SE_FreeGamesBoard)),
            TYPE.FREE_GAME_ADDITION => Tell(board, Common(SlotCommonAudioSource.SE_Slot_Alarm), ExtraStays),
            TYPE.FREE_GAME_COLLECT or TYPE.SUPER_BONUS_COLLECT => Collect(board, Own(Sound.G003_LSE_FreeGamesResult), num),
            TYPE.RETROGEM_START => Ask(board, Own(Sound.ClassicSlot_SE_Board)),
            TYPE.RETROGEM_JP_COLLECT => AskRolling(board, num),
            _ => Collect(board, Own(Sound.ClassicSlot_LSE_Result), num),
        };
    }

    private AudioSourceCtrl Own(Sound sound) => _hub.soundSys.Entry(sound);

    /// <summary>The jackpot of a classic machine is paid with their total.</summary>
    private IEnumerator<Wait> AskRolling(FeatureBoard board, decimal win)
    {
        var number = board.Number.Node.Get<NumberAnimation_UGUI>()!;
        number.SetNumber(0, win, fWinRollingTime, true, null, false);
        return Ask(board, Own(Sound.ClassicSlot_LSE_Result), () => number.SetNumberImmediately(win, false));
    }
}
