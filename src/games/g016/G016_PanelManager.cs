using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The panels of jackpots, free games, treasuries and buildings. Each is a step of a task, over when the panel has gone.</summary>
public sealed class G016_PanelManager : AskingBoards
{
    private const float ExtraStays = 3.3f;
    private const float FlightTime = .5f;

    private readonly G016_GameManager _hub;
    private readonly FeatureBoard _jackpot;
    private readonly FeatureBoard _freeStart;
    private readonly FeatureBoard _extraFree;
    private readonly FeatureBoard _freeCollect;
    private readonly FeatureBoard _mapCollect;
    private readonly FeatureBoard _pickStart;
    private readonly FeatureBoard _pickCollect;
    private readonly Label txtFreeGameEachWin;
    private readonly Node imgXNumber;
    private readonly Label _times;
    private readonly OneShot pSysFreeGameXBonus;
    private readonly OneShot spaniFlashTrans;

    public G016_PanelManager(Node screen, SlotTheme theme, G016_GameManager hub)
        : base(screen, theme, hub)
    {
        _hub = hub;
        _jackpot = AddTotal("jackpot", "clay-cat", "slot_on_jackpot_reel", "slot_jackpot");
        _freeStart = Add("free", "clay-cat", "slot_free_games", "", "slot_start");
        _extraFree = Add("more-free", "cat-broken", "slot_more_free_games", "slot_free_more", null);
        _freeCollect = AddTotal("free-result", "cat-broken", "slot_in_free_games");
        _mapCollect = AddTotal("treasury", "treasury", "g016_treasury_win", "slot_you_win");
        _pickStart = Add("pick", "oban", "g016_pick", "g016_pick_start", "slot_start");
        _pickCollect = AddTotal("pick-result", "oban", "g016_pick_win");

        txtFreeGameEachWin = EachCatSign(_freeStart.Node.Box("each-cat", 250, 356, 400, 46), theme);
        imgXNumber = _freeStart.Node.Picture(theme.Own("fast-lantern"), 480, 300, 160).Node;
        _times = imgXNumber.Text("", 80, 82, new TextLook(56, Face.Gold, 9));
        pSysFreeGameXBonus = OneShotKit.Flash(_freeStart.Node, 550, 380, 420);
        spaniFlashTrans = OneShotKit.Lightning(screen);
    }

    public IEnumerator<Wait> ShowFastJackpotCollect(decimal decWin, int jackpot)
    {
        spaniFlashTrans.Play();
        return CollectJackpot(_jackpot, Own(Sound.G016_SE_JackpotFire), decWin, jackpot);
    }

    /// <param name="games">How many were won.</param>
    /// <param name="eachCat">What a cat pays, with the multiplier.</param>
    /// <param name="rXNumber">The multiplier of the sixth reel.</param>
    public IEnumerator<Wait> ShowFreeStart(uint games, decimal eachCat, uint rXNumber)
    {
        _freeStart.Number.Set(games);
        txtFreeGameEachWin.Text = G016_SlotFreeGame.ValueText(eachCat / rXNumber);
        imgXNumber.Active = rXNumber > 1;
        if (rXNumber > 1)
        {
            Run(ShowFreeStartBonus(rXNumber, G016_SlotFreeGame.ValueText(eachCat)));
        }

        return Ask(_freeStart, Own(Sound.G016_LSE_FreeGamesIntro));
    }

    public IEnumerator<Wait> ShowExtraFree(uint games)
    {
        _extraFree.Number.Set(games);
        return Tell(_extraFree, Common(SlotCommonAudioSource.SE_Slot_Alarm), ExtraStays);
    }

    public IEnumerator<Wait> ShowFreeCollect(decimal decWin) => Collect(_freeCollect, Own(Sound.G016_LSE_FreeGamesResult), decWin);

    public IEnumerator<Wait> ShowMapCoinCollect(decimal decWin) => Collect(_mapCollect, Own(Sound.G016_LSE_PickObanBonusResult), decWin);

    public IEnumerator<Wait> ShowPickGameStart(int picks)
    {
        _pickStart.Number.Set(picks);
        return Ask(_pickStart, Own(Sound.G016_LSE_PickObanBonusIntro));
    }

    public IEnumerator<Wait> ShowPickGameCollect(decimal decWin) => Collect(_pickCollect, Own(Sound.G016_LSE_PickObanBonusResult), decWin);

    /// <summary>A sign of 400 by 46; the answer is the place for its amount.</summary>
    internal static Label EachCatSign(Node on, SlotTheme theme)
    {
        BarKit.Field(on, 0, 0, 400, 46);
        on.Picture(theme.Own("clay-cat"), -30, -16, 72);
        on.Text("", 214, 23, new TextLook(24, Edge: 4), Align.Right, 170).Says("g016_each_cat");
        return on.Text("", 226, 23, new TextLook(32, Face.Gold, 5), Align.Left, 160);
    }

    /// <summary>The lantern flies onto the value and multiplies it; only then can the games be started.</summary>
    private IEnumerator<Wait> ShowFreeStartBonus(uint rXNumber, string winNum)
    {
        var start = _freeStart.Go!.Node;
        start.Active = false;
        _times.Text = FormattableString.Invariant($"x{rXNumber}");
        imgXNumber.Shift = new Vector2(190, 150);
        yield return GameWait.Seconds(1);
        World.Tweens.Shift(imgXNumber, Vector2.Zero, FlightTime).Eased(Ease.In);
        yield return GameWait.Seconds(FlightTime);
        imgXNumber.Active = false;
        txtFreeGameEachWin.Text = winNum;
        pSysFreeGameXBonus.Play();
        _hub.soundSys.Play(Sound.G016_SE_FGIntroMultiplying);
        yield return GameWait.Seconds(.3f);
        start.Active = true;
        start.Scale = Vector2.Zero;
        World.Tweens.Scale(start, 1, FlightTime).Eased(Ease.OutBack);
    }

    private AudioSourceCtrl Own(Sound sound) => _hub.soundSys.Entry(sound);
}
