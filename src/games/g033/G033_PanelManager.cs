using System.Globalization;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The boards that begin and end the features, and the sign of further games.</summary>
public sealed class G033_PanelManager : AskingBoards
{
    private const string Figure = "sprigglet-figure";

    private readonly G033_GameManager _hub;
    private readonly FeatureBoard _freeStart;
    private readonly FeatureBoard _freeCollect;
    private readonly FeatureBoard _specialStart;
    private readonly FeatureBoard _specialCollect;
    private readonly FeatureBoard _jackpot;
    private readonly MoreGamesSign _freeAdd;

    internal G033_PanelManager(Node screen, SlotTheme theme, G033_GameManager hub)
        : base(screen, theme, hub)
    {
        _hub = hub;
        _freeAdd = new MoreGamesSign(Node, theme.Own("word-board"));
        _freeStart = Add("free", "pollen-flower", "slot_free_games", "slot_free_won", "slot_start");
        _freeCollect = AddTotal("free-total", Figure, "slot_in_free_games");
        _specialStart = AddTotal("bonus", "mushroom", "", "g033_bonus", "slot_start");
        _specialCollect = AddTotal("bonus-total", Figure, "g033_in_bonus");
        _jackpot = AddTotal("jackpot", "potion", "", "slot_jackpot");
    }

    public IEnumerator<Wait> ShowFreeGameStart(uint uiRound)
    {
        _freeStart.Number.Set(uiRound);
        return Fading(Sound.G033_LSE_FreeGamesIntro, sound => Ask(_freeStart, sound));
    }

    /// <summary>The bar names the new total when the sign has reached it.</summary>
    public IEnumerator<Wait> ShowFreeGameAdd(int games)
    {
        _hub.soundSystem.Play(Sound.G033_G014_SE_AddFreeSpin);
        yield return Wait.For(_freeAdd.Show(games, _hub.barBottomGame));
        _hub.soundSystem.Play(Sound.G033_G030_SE_FGAddSpinBar);
        _hub.slotFreeGame.UpdateFreeGameMaxRound(games);
        yield return GameWait.Seconds(1);
    }

    public IEnumerator<Wait> ShowFreeGameCollect(decimal decWin) => Fading(Sound.G033_LSE_FreeGamesResult, sound => Collect(_freeCollect, sound, decWin));

    /// <summary>Its button collects what the extra letters have paid.</summary>
    public IEnumerator<Wait> ShowSpecialGameStart(decimal decWin, uint iAwarded)
    {
        _specialStart.Caption.Text = Wording.Of("g033_extra_letters", iAwarded.ToString(CultureInfo.InvariantCulture));
        return Fading(Sound.G033_LSE_SpriggletBonusIntro, sound => Collect(_specialStart, sound, decWin));
    }

    public IEnumerator<Wait> ShowSpecialGameCollect(decimal decWin) =>
        Fading(Sound.G033_LSE_SpriggletBonusResult, sound => Collect(_specialCollect, sound, decWin));

    public IEnumerator<Wait> ShowJackpotCollect(Gs.PrizeJP jackpot)
    {
        _jackpot.Caption.Text = Wording.Of("slot_named_jackpot", jackpot.JP);
        _hub.soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(JackpotNames.IndexOf(jackpot.JP)));
        return Fading(Sound.G033_LSE_JPResult, sound => Collect(_jackpot, sound, ServerNumber.Decimal(jackpot.Coins)));
    }

    /// <summary>A board's sound dies away when the board has gone.</summary>
    private IEnumerator<Wait> Fading(Sound name, Func<AudioSourceCtrl, IEnumerator<Wait>> show)
    {
        var sound = _hub.soundSystem.Entry(name);
        World.Tweens.Kill(sound);
        sound.ResumeOriVolume();
        yield return Wait.For(show(sound));
        World.Tweens.To(() => sound.Source.Volume, volume => sound.Source.Volume = volume, 0, 1, sound).OnComplete(sound.Stop);
    }
}
