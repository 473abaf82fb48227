/*
 * Plays the wheel game as one coroutine, from the passage in to the passage back. ShowWheelBoard
 * lowers bResultFinish and starts Play, which brings up the wheel's stage, waits for the button,
 * runs the reel and stops it at the server's grid index. The button's Interactable is the signal
 * between Btn_Spin and Play. bResultFinish rises again only at the very end, so a caller can wait
 * on it. Collecting a jackpot is a separate call, which Play does not make.
 */
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The wheel in the middle of the card, seen from its edge: the player lets it run, and it stops on the prize that the server has drawn.</summary>
public sealed class G039_SlotWheelGame : Component
{
    private const float LoopTime = 1.2f;
    private const float ShowResultTime = 1.5f;

    private readonly G039_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly HousePassage _passage;
    private readonly G039_WheelReelMgr _reelMgr;
    private readonly AskingBoard _jackpot;
    private readonly Node _winFx;
    private readonly Button _button;

    internal G039_SlotWheelGame(Node node, G039_GameManager hub, SlotStage stage) : base(node)
    {
        (_hub, _stage, _passage) = (hub, stage, stage.PassageTo(SlotStage.Wheel));
        var house = stage.HouseOf(SlotStage.Wheel);
        var stand = house.WheelStand!;
        var (width, height) = (stand.SizeDelta.X, stand.SizeDelta.Y);
        _ = new Image(new Node(stand, "ground").Fill(), house.Strip);
        var window = house.WheelDress!.BuildWindow(stand);
        _reelMgr = new G039_WheelReelMgr(window, width, stage.Theme);
        var night = PanelKit.Dark;
        _ = new GradientBox(window.Box("above", 0, 0, width, 130), night.Fade(.8f), night.Fade(0));
        _ = new GradientBox(window.Box("below", 0, height - 130, width, 130), night.Fade(0), night.Fade(.8f));
        _winFx = new Node(stand, "win");
        // With a width of 400 this gives -208 and 416, so the frame reaches 8 past the window on
        // both sides.
        _winFx.Bar("slot-kit/win-frame", -width / 2 - 8, -64, width + 16, 128);
        EffectKit.Confetti(_winFx, -420, -380, 840, 760, 60);
        EffectKit.CoinFountain(_winFx, 0, -20, 20);
        house.Sign().TextInside("", new TextLook(50, Edge: 8), 50, .54f).Says("g039_wheel_title");
        _button = ButtonKit.Long(stand, Tone.Green, "", (width - 230) / 2, 370, 230, 78, Btn_Spin, 36, carriesOn: true).Says("slot_spin");
        _button.Node.Name = "spin-wheel";
        var jackpot = BoardStyle.Jackpot("bingo-wheel") with { Caption = "g039_on_wheel", Call = JackpotCall.VoiceOrTune };
        _jackpot = hub.panelManager.Add("jackpot", jackpot, Sound.G039_015_LSE_JPResult);
        _button.Interactable = false;
    }

    /// <summary>No wheel is on the screen.</summary>
    public bool bResultFinish { get; private set; } = true;

    public void ShowWheelBoard(Gs.Wheel wheel)
    {
        // Lowered before Run, so a caller that starts waiting right after this call can't see the
        // flag left by the last wheel.
        bResultFinish = false;
        Run(Play(wheel));
    }

    public void Btn_Spin()
    {
        // Ends the wait in Play, and keeps a second press from counting.
        _button.Interactable = false;
        _hub.soundSystem.Play(Sound.G039_020_SE_PressToStart);
    }

    /// <summary>Ends when the player has collected the jackpot.</summary>
    public IEnumerator<Wait> ShowJackpotCollect(decimal decWin, string name) => _jackpot.Dress(name).Collect(decWin);

    /// <summary>Waits for the player as long as it takes.</summary>
    private IEnumerator<Wait> Play(Gs.Wheel wheel)
    {
        // The action readies the wheel as part of the passage. It puts out the win effects because
        // the last wheel leaves them on.
        yield return Wait.For(_passage.Play(() =>
        {
            _stage.GoTo(SlotStage.Wheel);
            _hub.soundSystem.Play(Sound.G039_SE_WheelAppear);
            _reelMgr.InitReel(wheel.GridList);
            _winFx.Active = false;
            _button.Node.Active = true;
        }));
        // Set only after the passage has ended, so a press can't come before the wheel is ready to
        // run.
        _button.Interactable = true;
        yield return Wait.While(() => _button.Interactable);
        _hub.soundSystem.Play(Sound.G039_001_LSE_WheelGameSpin);
        _reelMgr.SpinReel();
        // The reel must reach its loop before LoopTime counts, so it loops for about 1.2 seconds
        // before it is told to stop.
        yield return Wait.Until(() => _reelMgr.reel.GetReelStep() == ReelData.ReelStep.Loop);
        yield return LoopTime;
        _reelMgr.StopReel(wheel.HitGridIndex);
        yield return Wait.Until(() => _reelMgr.bReelStop);
        _hub.soundSystem.Stop(Sound.G039_001_LSE_WheelGameSpin);
        _hub.soundSystem.Play(Sound.G039_004_SE_WheelGameStop);
        _winFx.Active = true;

        // The gate would close above it.
        _button.Node.Active = false;
        yield return ShowResultTime;
        yield return Wait.For(_passage.Play(_stage.GoBack));
        bResultFinish = true;
    }
}
