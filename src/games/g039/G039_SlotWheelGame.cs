using System.Numerics;
using Sound = Kavora.Games.G039.G039_SoundSystem.Sound;

namespace Kavora.Games.G039;

/// <summary>The wheel in the middle of the card, seen from its edge: the player lets it run, and it stops on the prize that the server has drawn.</summary>
public sealed class G039_SlotWheelGame : Component
{
    private const float Width = 400;
    private const float Height = 404;
    private const float fLoopTime = 1.2f;
    private const float fShowResultTime = 1.5f;
    private const float MaskTime = .3f;
    private const float PopTime = .15f;

    private readonly G039_GameManager _hub;
    private readonly G039_WheelReelMgr reelMgr;
    private readonly AskingBoard _jackpot;
    private readonly Node _mask;
    private readonly Node _board;
    private readonly Node _winFx;
    private readonly FrameLights _lights;
    private readonly Button button;

    internal G039_SlotWheelGame(Node node, G039_GameManager hub, SlotTheme theme) : base(node)
    {
        _hub = hub;
        _mask = PanelKit.Dim(new Node(node, "mask").Fill(), .8f).Node;
        _board = new Node(node, "board");
        EffectKit.Rays(_board, 0, -20, 1200, .5f);
        var window = _board.Box("window", -Width / 2, -222, Width, Height);
        _ = new Image(window, World.Art[theme.Piece("slot-kit/reel-strip")]);
        _ = new RectMask(window);
        reelMgr = new G039_WheelReelMgr(window, theme);
        var night = Color.Hex(0x12062E);
        _ = new GradientBox(window.Box("above", 0, 0, Width, 140), night.Fade(.8f), night.Fade(0));
        _ = new GradientBox(window.Box("below", 0, Height - 140, Width, 140), night.Fade(0), night.Fade(.8f));
        var frame = _board.Bar(theme.Piece("slot-kit/reel-frame"), -Width / 2 - 16, -238, Width + 32, Height + 32).Node;
        _lights = new FrameLights(new Node(frame, "lights").Fill(), theme.Colour("accentLight", 0xFF9BCB));
        _winFx = new Node(_board, "win");
        _winFx.Bar("slot-kit/win-frame", -Width / 2 - 14, -92, Width + 28, 144);
        EffectKit.Confetti(_winFx, -420, -380, 840, 760, 60);
        EffectKit.CoinFountain(_winFx, 0, -20, 20);
        _board.Picture("kit/wheel-pointer", -Width / 2 - 56, -54, 68).Node.Angle = 90;
        _board.Picture("kit/wheel-pointer", Width / 2 - 12, -54, 68).Node.Angle = -90;
        PanelKit.Ribbon(_board, "", -300, -340, 600, new Place(-300, -340, 600, 112)).Says("g039_wheel_title");
        button = ButtonKit.Long(_board, Tone.Green, "", -150, 206, 300, 102, Btn_Spin, 44, carriesOn: true).Says("slot_spin");
        button.Node.Name = "spin-wheel";
        _jackpot = hub.panelManager.Add("jackpot", BoardStyle.Jackpot("bingo-wheel") with
        {
            Caption = "g039_on_wheel",
            Sound = hub.soundSystem.Entry(Sound.G039_015_LSE_JPResult),
        });
        _mask.Active = _board.Active = button.Interactable = false;
    }

    /// <summary>No wheel is on the screen.</summary>
    public bool bResultFinish => !_mask.Active;

    public void ShowWheelBoard(Gs.Wheel wheel) => Run(Play(wheel));

    public void Btn_Spin()
    {
        button.Interactable = false;
        _hub.soundSystem.Play(Sound.G039_020_SE_PressToStart);
    }

    /// <summary>Ends when the player has collected the jackpot.</summary>
    public IEnumerator<Wait> ShowJackpotCollect(decimal decWin, string name) => _jackpot.Dress(name).Collect(decWin);

    /// <summary>Waits for the player as long as it takes.</summary>
    private IEnumerator<Wait> Play(Gs.Wheel wheel)
    {
        reelMgr.InitReel(wheel.GridList);
        _winFx.Active = _lights.Fast = false;
        _mask.Active = true;
        _mask.Alpha = 0;
        World.Tweens.Fade(_mask, 1, MaskTime);
        _hub.soundSystem.Play(Sound.G039_SE_WheelAppear);
        yield return Wait.For(BingoBoards.Pop(_board, true));
        button.Interactable = true;
        yield return Wait.While(() => button.Interactable);
        _lights.Fast = true;
        _board.Bump(1.08f);
        _hub.soundSystem.Play(Sound.G039_001_LSE_WheelGameSpin);
        reelMgr.SpinReel();
        yield return Wait.Until(() => reelMgr.reel.GetReelStep() == ReelData.ReelStep.Loop);
        yield return fLoopTime;
        reelMgr.StopReel(wheel.HitGridIndex);
        yield return Wait.Until(() => reelMgr.bReelStop);
        _hub.soundSystem.Stop(Sound.G039_001_LSE_WheelGameSpin);
        _hub.soundSystem.Play(Sound.G039_004_SE_WheelGameStop);
        _winFx.Active = true;
        yield return fShowResultTime;
        World.Tweens.Fade(_mask, 0, MaskTime);
        World.Tweens.Stretch(_board, new Vector2(1.5f), PopTime);
        yield return PopTime;
        World.Tweens.Stretch(_board, Vector2.Zero, PopTime);
        yield return PopTime;
        _mask.Active = _board.Active = false;
    }
}
