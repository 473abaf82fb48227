using static Kavora.Client.SoundSystemCommon_Slot;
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
        var start = BoardStyle.Start("buffalo-figure", "g018_wheel", "g018_wheel_start") with { Symbol = "wagon-wheel", PressSound = null, Hold = LaysOut };
        _wheelStart = boards.Add("wheel", start, Sound.G018_LSE_WheelBonusIntro);
        _wheelTotal = boards.Add("wheel-total", BoardStyle.Win("buffalo-figure", "g018_on_the_wheel"), Sound.G018_LSE_WheelBonusResult);
        var jackpot = BoardStyle.ToldJackpot("gold-buffalo", 5) with { Caption = "g018_on_the_wheel", Call = JackpotCall.Nobody };
        _jackpot = boards.Add("jackpot", jackpot, Sound.G018_SE_WheelBonusJP);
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
        yield return Wait.For(_wheelTotal.AskWin(win, untilGone: false));
        pressed();
        _hub.g018_Network.SendCollectRequest();
        yield return _hub.g018_Network.CollectReply();
        yield return AfterPayment;
    }

    /// <summary>Over when the board begins to go. The smallest jackpot has two calls, and this is the machine for the other one.</summary>
    public IEnumerator<Wait> ShowJackpot(string name, decimal win)
    {
        int jackpot = JackpotNames.IndexOf(name);
        if (jackpot >= 0)
        {
            _hub.soundSystemCommon_Slot.Play(jackpot == 0 ? SlotCommonAudioSource.VO_MiniJackpot2 : JackpotNames.VoiceOf(jackpot));
        }

        return _jackpot.Dress(jackpot).AskWin(win, untilGone: false);
    }
}
