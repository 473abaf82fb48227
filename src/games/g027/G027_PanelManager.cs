using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The boards of a jackpot and of the map's coins.</summary>
public sealed class G027_PanelManager : AskingBoards
{
    private readonly G027_GameManager _hub;
    private readonly FeatureBoard goMapPointGameCollect;
    private readonly FeatureBoard objJackpotBoard;
    private readonly NumberAnimation_UGUI numAniJackpotWin;

    public G027_PanelManager(Node screen, SlotTheme theme, G027_GameManager hub)
        : base(screen, theme, hub)
    {
        _hub = hub;
        goMapPointGameCollect = AddTotal("map-coins", "rabbit", "g027_on_the_map", "slot_you_win");
        objJackpotBoard = Add("jackpot", "egg-ruby", "slot_jackpot", "", "collect", 104);
        objJackpotBoard.Caption.Look = new TextLook(60, Face.Gold, 10);
        numAniJackpotWin = objJackpotBoard.Number.Node.Get<NumberAnimation_UGUI>()!;
    }

    public IEnumerator<Wait> ShowMapCoinCollect(decimal win)
    {
        var sound = _hub.soundSystem.Entry(Sound.G027_LSE_SuperFreeGamesResult);
        yield return Wait.For(Collect(goMapPointGameCollect, sound, win));
        sound.Stop();
    }

    /// <summary>The server pays the jackpot with the whole lock-up game.</summary>
    public IEnumerator<Wait> ShowJackpotBoard(decimal win, string name)
    {
        _hub.soundSystemCommon_Slot.Play(JackpotNames.VoiceOf(JackpotNames.IndexOf(name)));
        objJackpotBoard.Caption.Text = name;
        numAniJackpotWin.SetNumber(0, win, fWinRollingTime, true, null, false);
        return Ask(objJackpotBoard, _hub.soundSystem.Entry(Sound.G027_SE_JPResult), () => numAniJackpotWin.SetNumberImmediately(win, false));
    }
}
