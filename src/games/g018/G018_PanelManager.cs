using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The boards of the two wheels.</summary>
public sealed class G018_PanelManager
{
    /// <summary>The board before the wheel stays while that is laid out.</summary>
    private const float LaysOut = .8f;

    /// <summary>From the payment of what the wheel of coins has won until that slides away.</summary>
    private const float AfterPayment = .4f;

    private readonly G018_GameManager _hub;
    private readonly G018_SoundSystem _sounds;
    private readonly AskingBoard _wheelStart;
    private readonly AskingBoard _wheelTotal;
    private readonly AskingBoard _jackpot;

    public G018_PanelManager(FeatureBoards boards, G018_GameManager hub)
    {
        (_hub, _sounds) = (hub, hub.soundSystem);
        var start = BoardStyle.Start("buffalo-figure", "g018_wheel", "g018_wheel_start") with { Picture = "wagon-wheel", Press = null, Hold = LaysOut };
        _wheelStart = Add("wheel", start, Sound.G018_LSE_WheelBonusIntro);
        _wheelTotal = Add("wheel-total", BoardStyle.Win("buffalo-figure", "g018_on_the_wheel"), Sound.G018_LSE_WheelBonusResult);
        var jackpot = BoardStyle.ToldJackpot("gold-buffalo", 5) with
        {
            Caption = "g018_on_the_wheel",
            MiniVoice = SoundSystemCommon_Slot.SlotCommonAudioSource.VO_MiniJackpot2,
        };
        _jackpot = Add("jackpot", jackpot, Sound.G018_SE_WheelBonusJP);

        AskingBoard Add(string name, BoardStyle style, Sound sound) => boards.Add(name, style with { Sound = _sounds.Entry(sound) });
    }

    /// <summary>The press asks the server for the wheel, and the board stays until it has answered.</summary>
    public IEnumerator<Wait> ShowFreeGameWheelFeature()
    {
        _sounds.Play(Sound.G018_SE_BoardSound);
        _wheelStart.Show();
        yield return _wheelStart.Answer();
        _hub.g018_Network.SendStep();
        yield return _hub.g018_Network.Reply();
        yield return _wheelStart.Close();
    }

    /// <param name="pressed">Runs before the win is collected.</param>
    public IEnumerator<Wait> ShowWheelBonusCollect(decimal win, Action pressed)
    {
        yield return Wait.For(_wheelTotal.TellWin(win));
        pressed();
        _hub.g018_Network.SendCollectRequest();
        yield return _hub.g018_Network.CollectReply();
        yield return AfterPayment;
    }

    /// <summary>Over when the board begins to go.</summary>
    public IEnumerator<Wait> ShowJackpot(string name, decimal win) => _jackpot.Dress(JackpotNames.IndexOf(name)).TellWin(win);
}
