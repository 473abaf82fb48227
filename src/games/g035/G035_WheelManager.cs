using System.Numerics;
using Google.Protobuf.Collections;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The wheel of a full board, seen from its edge: three jackpots and three multipliers.</summary>
public sealed class G035_WheelManager
{
    private const int Faces = 8;
    private const int FacesBelowPointer = 4;

    /// <summary>The place in the list of prizes that stands at the pointer of a wheel at rest.</summary>
    private const int PointerPlace = 2;
    private const float PARAM_WAITTING_TIME = 5;
    private const float EndTime = 1.4f;
    private const float Height = G035_WheelFace.Height;

    private readonly G035_GameManager _hub;
    private readonly Node _node;
    private readonly Node acWheelPanel;
    private readonly Node objWinFx;
    private readonly Node _pointer;
    private readonly Button btnWheelSpin;
    private readonly WheelMgr wheelMgr;
    private bool _rests;

    public G035_WheelManager(Node node, SlotTheme theme, G035_GameManager hub)
    {
        (_node, _hub) = (node, hub);
        var oasis = new Image(new Node(node, "oasis"), node.World.Art[theme.Own("sky-oasis")]) { Hit = true };
        oasis.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        var fennec = StageKit.Mascot(node, theme, "fennec-figure", 3, () => objWinFx!.Active);
        fennec.Place.Stands(new Place(130, 350, 176, 208, 1.15f), new Place(253, 110, 176, 208, 1.22f));
        acWheelPanel = node.Box("panel", 0, 0, 1, 1).Stands(new Place(365, 52, 640, 640, .86f), new Place(34, 330, 640, 640, 1.02f));
        objWinFx = EffectKit.Rays(acWheelPanel, 320, 320, 1300).Node;
        acWheelPanel.Bar("kit/panel-nineslice", 60, 70, 520, 500);
        var window = acWheelPanel.Box("window", 110, 128, G035_WheelFace.Width, 4 * Height);
        _ = new RectMask(window);
        wheelMgr = Build(window, theme);
        _pointer = acWheelPanel.Picture("slot-kit/win-frame", 96, 258, G035_WheelFace.Width + 28, Height + 28).Node;
        acWheelPanel.Picture(theme.Own("purse-fly"), 0, 264, 116);
        acWheelPanel.Picture(theme.Own("purse-fly"), 524, 264, 116);
        PanelKit.Ribbon(acWheelPanel, "", 0, 0, 640).Says("g035_wheel");
        btnWheelSpin = ButtonKit.Long(acWheelPanel, Tone.Green, "", 170, 524, 300, 102, size: 44, carriesOn: true);
        btnWheelSpin.Says("g035_wheel_spin");
        btnWheelSpin.AddClick(() => btnWheelSpin.Interactable = false);
        wheelMgr.SetReelCB(null, _ => _rests = true, (face, prize, _) => ((G035_WheelFace)face).Show(prize.Prize));
        node.Active = false;
    }

    private G035_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>Waits for the press, and ends when the wheel rests.</summary>
    public IEnumerator<Wait> ShowWheel()
    {
        yield return Wait.For(Open(Numbered([Jackpot(4), Times(2), Jackpot(3), Times(3), Jackpot(2), Times(5)]), 0));
        wheelMgr.SetStopDirection(_node.World.Random.Range(0, 2) == 0 ? WheelMgr.Direction.Downward : WheelMgr.Direction.Upward);
        btnWheelSpin.Interactable = true;
        yield return Wait.While(() => btnWheelSpin.Interactable);
        _rests = false;
        wheelMgr.BtnCB_Spin();
        Sounds.Play(Sound.G035_020_SE_PressToStart);
        Sounds.Play(Sound.G035_001_LSE_WheelGameSpin);
        _hub.gameNetworkBase.SendSpinRequest(_hub.barBottomGame.m_iBetRangeUse);
        yield return Wait.Until(() => _hub.gameNetworkBase.bReceiveSpinResponse);
        wheelMgr.SetReelResultSymbol(0, PrizesOf(_hub.gameData.Wheel!), _hub.gameData.Wheel!.HitGridIndex, -1);
        yield return Wait.Until(() => _rests);
        Sounds.Stop(Sound.G035_001_LSE_WheelGameSpin);
        Sounds.Play(Sound.G035_004_SE_WheelGameStop);

        Gs.Prize Jackpot(int place) => new() { Jp = new Gs.PrizeJP { JP = G035_GameManager.Jackpots[place], Coins = _hub.PrizeOf(place) } };

        static Gs.Prize Times(uint odds) => new() { XOdds = new Gs.PrizeXOdds { XOdds = odds } };
    }

    /// <summary>It is not turned again.</summary>
    public IEnumerator<Wait> RecoverWheelCollect(Gs.Wheel wheel) => Open(PrizesOf(wheel), wheel.HitGridIndex);

    public IEnumerator<Wait> WaitShowWin(Gs.Prize prize)
    {
        objWinFx.Active = true;
        _pointer.Pulse(1.06f, .5f);
        yield return PARAM_WAITTING_TIME;
        if (prize.Jp is { } jackpot)
        {
            decimal win = ServerNumber.Decimal(jackpot.Coins);
            yield return Wait.For(_hub.panelManager.ShowSpecialGameJackpot(win, jackpot.JP));
            _hub.winSymbolSystemSpecial.Jackpots.Add(G035_GameManager.ReturnJpResult(jackpot.JP) - 1);
            _hub.winSymbolSystemSpecial.Add(win);
        }

        _node.World.Tweens.Stretch(acWheelPanel, Vector2.Zero, EndTime / 2).Eased(Ease.InBack);
        _node.World.Tweens.Fade(_node, 0, EndTime / 2).Eased(Ease.In).After(EndTime / 2);
        yield return EndTime;
        _pointer.Calm();
        _node.Active = false;
    }

    private static RepeatedField<PrizeWithId> PrizesOf(Gs.Wheel wheel) => Numbered(wheel.GridList.Select(grid => grid.PrizeList[0]));

    private static RepeatedField<PrizeWithId> Numbered(IEnumerable<Gs.Prize> prizes) => [.. prizes.Select((prize, id) => new PrizeWithId { Id = id, Prize = prize })];

    private static WheelMgr Build(Node window, SlotTheme theme)
    {
        var strip = new Node(window, "strip");
        var data = new Wheel_ReelData(new Node(window, "data"));
        var reel = new G035_WheelReel(strip) { m_reelData = data, m_vecReelFace = [.. Enumerable.Range(0, Faces).Select(_ => new G035_WheelFace(new Node(strip, "face"), theme))] };
        return new WheelMgr(new Node(window, "manager"))
        {
            reelMgr = new Wheel_ReelMgr(new Node(window, "reels")) { m_vecReel = [reel] },
            reelData = data,
            vecReel = [reel],
            m_vecReelSprite = [.. Enumerable.Repeat(theme.World.Art.White, Faces)],
            m_iFirstStopTimes = 42,
            m_fReelFaceHeight = Height,
            m_fLoopDistanceNormal = 18 * Height * World.Step,
            m_fStopPosOri = -FacesBelowPointer * Height,
            m_reelStartCurve = new SpeedCurve((0, 0), (.5f, 1)),
            m_reelLoopCurve = new SpeedCurve((0, 1), (1.5f, 1), (2.7f, .5f)),
            m_reelWaitStopCurve = new SpeedCurve((0, .5f), (1.5f, .09f)),
            m_reelStopCurve = new SpeedCurve((0, 0), (.5f, 1), (1.2f, 0)),
        };
    }

    private IEnumerator<Wait> Open(RepeatedField<PrizeWithId> prizes, int atPointer)
    {
        _node.World.Tweens.Kill(_node);
        (_node.Active, _node.Alpha, objWinFx.Active, btnWheelSpin.Interactable) = (true, 1, false, false);
        acWheelPanel.PopIn();

        // Its parts come to life with the first frame in which it is seen.
        yield return Wait.EndOfFrame;
        foreach (var (place, face) in wheelMgr.vecReel[0].m_vecReelFace.Index())
        {
            face.Node.LocalPosition = new Vector2(0, (Faces - 1 - FacesBelowPointer - place) * Height);
        }

        wheelMgr.SetReelFace(wheelMgr.ReturnPermutedPrizesWithFake(prizes, atPointer, PointerPlace));
    }
}
