using Music = Kavora.Games.G032.G032_SoundSystem.Music;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The boards of the respin: its start, a jackpot, its total.</summary>
public sealed class G032_PanelManager : FeatureDialogs
{
    private readonly G032_SoundSystem _sounds;
    private readonly AskingBoard _jackpot;

    public G032_PanelManager(Node screen, SlotTheme theme, G032_GameManager hub)
        : base(screen, theme, hub)
    {
        _sounds = hub.soundSystem;
        RespinStart = Start("respin", "cat", "g032_respin", "g032_respins_won", _sounds.Entry(Sound.G032_LSE_CoinsRespin_Intro));
        RespinCollect = Result("respin", "cat", "g032_respin_win", _sounds.Entry(Sound.G032_LSE_CoinsRespin_Result));
        _jackpot = Result("jackpot", "cat", "g032_respin_win", _sounds.Entry(Sound.G032_LSE_Jackpot_Result));
    }

    public AskingBoard RespinStart { get; }

    public AskingBoard RespinCollect { get; }

    public FeatureBoards FreeBoards => Boards;

    /// <summary>Stands until it is pressed; a count that was cut short stays readable for a second.</summary>
    public IEnumerator<Wait> ShowJackpotBoard(decimal win, int jackpot)
    {
        var music = _sounds.Entry(Music.G032_BGM_CoinRespinGames);
        music.Source.Volume = Math.Min(music.fAudioVolumeOri, G032_SoundSystem.Dimmed);
        Hub.soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(jackpot));
        _jackpot.Board.Title.Text = Wording.Of("slot_jackpot_named", CoinLabels.NameOf(jackpot));
        _jackpot.ShowWin(win);
        yield return Wait.Until(_jackpot.TakePress);
        _sounds.Stop(Sound.G032_LSE_Jackpot_Result);
        yield return GameWait.Seconds(1);
        yield return _jackpot.Close();
        music.ResumeOriVolume();
    }
}
