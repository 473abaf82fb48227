using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The boards and passages of all features. Each is a step of a task, over when it has gone.</summary>
public sealed class G017_PanelManager : AskingBoards
{
    private const float ExtraStays = 3;
    private const float TransTime = 2;
    private const float PickTransTime = 3;

    private readonly G017_GameManager _hub;
    private readonly FeatureBoard _freeStart;
    private readonly FeatureBoard _extraFree;
    private readonly FeatureBoard _freeCollect;
    private readonly FeatureBoard _stepStart;
    private readonly FeatureBoard _stepCollect;
    private readonly FeatureBoard _jackpot;
    private readonly FeatureBoard _mapCollect;
    private readonly FeatureBoard _pickStart;
    private readonly FeatureBoard _pickCollect;
    private readonly OneShot goFreeGameTrans;
    private readonly OneShot goStepGameTrans;
    private readonly OneShot Pick_Trans;

    public G017_PanelManager(Node screen, SlotTheme theme, G017_GameManager hub)
        : base(screen, theme, hub)
    {
        _hub = hub;
        _freeStart = Add("free", "phoenix", "slot_free_games", "", "slot_start");
        _extraFree = Add("more-free", "ember-cog", "slot_more_free_games", "slot_free_more", null);
        _freeCollect = AddTotal("free-result", "phoenix", "slot_in_free_games");
        _stepStart = Add("tower", "tower-coin", "g017_tower", "g017_tower_start", "slot_start");
        _stepCollect = AddTotal("tower-result", "tower-coin", "g017_tower_win", "slot_you_win");
        _jackpot = AddTotal("jackpot", "tower-coin", "g017_tower_win", "slot_jackpot");
        _mapCollect = AddTotal("ingot", "ingot", "g017_ingot_win", "slot_you_win");
        _pickStart = Add("pick", "smith", "g017_pick", "g017_pick_start", "slot_start");
        _pickCollect = AddTotal("pick-result", "smith", "g017_pick_win");
        goFreeGameTrans = PassageKit.Passage(screen, theme, "sky-free", "phoenix", TransTime);
        goStepGameTrans = PassageKit.Passage(screen, theme, "sky-free", "tower-coin", TransTime);
        Pick_Trans = PassageKit.Passage(screen, theme, "sky", "forge-dragon", PickTransTime);
    }

    public IEnumerator<Wait> ShowFreeStart(uint games, int wilds)
    {
        _freeStart.Number.Set(games);
        _freeStart.Caption.Text = wilds > 0 ? Wording.Of("g017_with_wilds", FormattableString.Invariant($"{wilds}")) : Wording.Of("slot_free_won");
        return Ask(_freeStart, Own(Sound.G017_LSE_FreeGame_Board_Start));
    }

    public IEnumerator<Wait> ShowExtraFreeStart(uint games)
    {
        _extraFree.Number.Set(games);
        return Tell(_extraFree, Own(Sound.G017_LSE_FreeGame_Board_Start), ExtraStays);
    }

    public IEnumerator<Wait> ShowFreeCollect(decimal decWin) => Collect(_freeCollect, Own(Sound.G017_LSE_FreeGame_Board_Collect), decWin);

    public IEnumerator<Wait> ShowStepStart(uint spins)
    {
        _stepStart.Number.Set(spins);
        return Ask(_stepStart, Own(Sound.G017_LSE_JackpotGame_Board_Start));
    }

    /// <param name="jackpot">From the smallest; below zero for a bar with coins.</param>
    /// <param name="decWin">What it pays.</param>
    public IEnumerator<Wait> ShowStepCollect(int jackpot, decimal decWin)
    {
        var sound = Own(Sound.G017_LSE_JackpotGame_Board_Collect);
        return jackpot < 0 ? Collect(_stepCollect, sound, decWin) : CollectJackpot(_jackpot, sound, decWin, jackpot + 1);
    }

    public IEnumerator<Wait> ShowMapCoinCollect(decimal decWin) => Collect(_mapCollect, Own(Sound.G017_LSE_MapFeature_Board_End), decWin);

    public IEnumerator<Wait> ShowPickBonusGameStart(int floors)
    {
        _pickStart.Number.Set(floors);
        return Ask(_pickStart, Own(Sound.G017_LSE_MapFeature_Board_Start));
    }

    public IEnumerator<Wait> ShowPickBonusGameCoinCollect(decimal decWin) => Collect(_pickCollect, Own(Sound.G017_LSE_MapFeature_Board_End), decWin);

    public IEnumerator<Wait> ShowFreeTrans(Action change) => Pass(goFreeGameTrans, Sound.G017_SE_FreeGame_Cutscene, .738f, change);

    public IEnumerator<Wait> ShowStepTrans(Action change) => Pass(goStepGameTrans, Sound.G017_SE_JackpotGame_Cutscene, .65f, change);

    public IEnumerator<Wait> ShowPickTrans(Action change) => Pass(Pick_Trans, Sound.G017_SE_PickBouns_Cutscene, 2, change);

    private IEnumerator<Wait> Pass(OneShot passage, Sound sound, float changesAfter, Action change)
    {
        _hub.soundSystem.Play(sound);
        return passage.Cover(changesAfter, change);
    }

    private AudioSourceCtrl Own(Sound sound) => _hub.soundSystem.Entry(sound);
}
