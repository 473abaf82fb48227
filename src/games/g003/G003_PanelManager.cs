/*
 * Builds the feature panels once and keeps them by type. ShowPanel picks how a panel is run:
 * starts and additions ask with a whole number, from which the cast to long drops any fraction;
 * the classic jackpot asks with its win; the others collect. A caller may first change a board
 * through GetPanelCtrl, as a classic machine does before it shows its jackpot.
 */
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The nine panels that begin and end the features. Each is a step of a task, over when the panel has gone.</summary>
public sealed class G003_PanelManager
{
    /// <summary>
    /// Holds a board for each value of TYPE; a lookup without an entry throws.
    /// </summary>
    private readonly Dictionary<TYPE, AskingBoard> _controls;

    public G003_PanelManager(Node screen, SlotTheme theme, G003_GameManager hub)
    {
        // One builder makes all the boards, so darkness and the way they go are set here for the
        // whole set.
        var boards = new FeatureBoards(screen, theme, hub) { Darkness = .75f, GoesWithPress = true };
        var alarm = hub.soundSystemCommon_Slot.Entry(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_Alarm);
        // The with expression copies a style and changes the copy, so the shared style it starts
        // from keeps its values.
        var retrogem = BoardStyle.Start("mole-drummer", "g003_retrogem", "g003_retrogem_won") with { Symbol = "classic-machine", PressSound = null };
        var sevens = BoardStyle.Jackpot("diamond-seven") with { Caption = "g003_sevens", Call = JackpotCall.Nobody, PressSound = null };
        _controls = new()
        {
            [TYPE.FREE_GAME_START] = boards.Add("free", BoardStyle.FreeGames("mole-drummer"), Sound.G003_SE_FreeGamesBoard),
            [TYPE.FREE_GAME_ADDITION] = boards.Add("more-free", BoardStyle.MoreGames("mole-drummer") with { Button = "slot_ok", Sound = alarm, PressSound = null }),
            [TYPE.FREE_GAME_COLLECT] = boards.Add("free-result", BoardStyle.FreeTotal("money-bag"), Sound.G003_LSE_FreeGamesResult),
            [TYPE.SUPER_BONUS_START] = boards.Add("super", BoardStyle.SuperGames("mole-drummer") with { Title = "g003_super" }, Sound.G003_SE_FreeGamesBoard),
            [TYPE.RAPID_JP_COLLECT] = boards.Add("rapid-result", BoardStyle.Win("thunder-drum", "g003_rapid_win") with { Call = JackpotCall.Nobody, PressSound = null }),
            [TYPE.SUPER_BONUS_COLLECT] = boards.Add("super-result", BoardStyle.SuperTotal("money-bag"), Sound.G003_LSE_FreeGamesResult),
            [TYPE.RETROGEM_START] = boards.Add("retrogem", retrogem, Sound.ClassicSlot_SE_Board),
            [TYPE.RETROGEM_COLLECT] = boards.Add(
                "retrogem-result", BoardStyle.Win("classic-machine", "g003_retrogem_win") with { PressSound = null }, Sound.ClassicSlot_LSE_Result),
            [TYPE.RETROGEM_JP_COLLECT] = boards.Add("retrogem-jackpot", sevens, Sound.ClassicSlot_LSE_Result),
        };
    }

    /// <summary>
    /// A new value needs a board in the constructor. ShowPanel sends it to Collect unless it is
    /// named in another arm, so a panel that only announces something must be added there.
    /// </summary>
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

    /// <summary>
    /// Gives the same board that ShowPanel uses, so changes made to it are seen when the panel is
    /// next shown.
    /// </summary>
    public AskingBoard GetPanelCtrl(TYPE type) => _controls[type];

    /// <param name="type">Totals and the drums have the server pay when they are pressed; a classic machine's jackpot is paid with the total.</param>
    /// <param name="num">Games, spins or coins.</param>
    public IEnumerator<Wait> ShowPanel(TYPE type, decimal num) => type switch
    {
        TYPE.FREE_GAME_START or TYPE.FREE_GAME_ADDITION or TYPE.SUPER_BONUS_START or TYPE.RETROGEM_START => _controls[type].Ask((long)num),
        TYPE.RETROGEM_JP_COLLECT => _controls[type].AskWin(num),
        _ => _controls[type].Collect(num),
    };
}
