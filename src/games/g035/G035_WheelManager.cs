/*
 * Runs the wheel game from the passage into it to the passage back. ShowWheel opens the wheel,
 * waits for the press, spins, asks the server and hands the reply to the reel; RecoverWheelCollect
 * instead opens it with a known result. WaitShowWin then shows the win, pays a jackpot and leaves.
 * The coroutines have to be run in that order, as they share the button, the beams and the flag
 * _rests.
 */
using System.Numerics;
using Google.Protobuf.Collections;
using static Kavora.Games.G035.G035_GameManager;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The wheel of a full board, seen from its edge: three jackpots and three multipliers.</summary>
public sealed class G035_WheelManager
{
    private const int Faces = 8;
    /// <summary>
    /// Of the eight faces, three start above position 0, one on it and four below.
    /// </summary>
    private const int FacesBelowPointer = 4;

    /// <summary>The place in the list of prizes that stands at the pointer of a wheel at rest.</summary>
    private const int PointerPlace = 2;
    private const float PARAM_WAITING_TIME = 5;
    private const float Height = G035_WheelFace.Height;

    private readonly G035_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly SceneCover _passage;
    private readonly Node _node;
    private readonly Node _objWinFx;
    private readonly Node _pointer;
    private readonly Button _btnWheelSpin;
    private readonly WheelMgr _wheelMgr;
    /// <summary>
    /// Set by the reel's callback when the wheel has stopped; ShowWheel clears it before a spin and
    /// waits for it afterwards.
    /// </summary>
    private bool _rests;

    public G035_WheelManager(Node node, SlotStage stage, G035_GameManager hub)
    {
        (_node, _stage, _hub, _passage) = (node, stage, hub, stage.PassageTo(SlotStage.Wheel));
        var house = stage.HouseOf(SlotStage.Wheel);
        var stand = house.WheelStand!;
        var (width, middle) = (stand.SizeDelta.X, stand.SizeDelta.Y / 2);
        _objWinFx = EffectKit.WinBeams(stand, width / 2, middle, 1300).Node;
        _ = new Image(new Node(stand, "ground").Fill(), house.Strip);
        // The faces are laid out 420 wide, so the scale makes them fill whatever width the stand
        // has.
        _wheelMgr = Build(new Node(house.WheelDress!.BuildWindow(stand), "faces") { Scale = new Vector2(width / G035_WheelFace.Width) }, stage.Theme);
        _pointer = stand.Bar("slot-kit/win-frame", -8, middle - 54, width + 16, 108).Node;
        house.Sign().TextInside("", new TextLook(46, Edge: 8), 50, .48f).Says("g035_wheel");
        _btnWheelSpin = ButtonKit.Long(stand, Tone.Green, "", 70, 356, 250, 80, size: 36, carriesOn: true);
        _btnWheelSpin.Says("g035_wheel_spin");
        // The click does no more than switch the button off. ShowWheel watches for that, and a
        // second press finds nothing to press.
        _btnWheelSpin.AddClick(() => _btnWheelSpin.Interactable = false);
        _btnWheelSpin.Node.Active = false;
        _wheelMgr.SetReelCB(null, _ => _rests = true, (face, prize, _) => ((G035_WheelFace)face).Show(prize.Prize));
    }

    private G035_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>Waits for the press, and ends when the wheel rests.</summary>
    public IEnumerator<Wait> ShowWheel()
    {
        yield return _passage.Show();
        _btnWheelSpin.Node.Active = true;
        // These six prizes dress the wheel until the reply brings the real ones. The stage changes
        // inside Open, which is why the passage has to be shown first.
        yield return Wait.For(Open(Numbered([Jackpot(4), Times(PRIZE_XODDS_2), Jackpot(3), Times(PRIZE_XODDS_3), Jackpot(2), Times(PRIZE_XODDS_5)]), 0));
        yield return Wait.For(_passage.Clears());
        _wheelMgr.SetStopDirection(_node.World.Random.Range(0, 2) == 0 ? WheelMgr.Direction.Downward : WheelMgr.Direction.Upward);
        // Enabled only once the passage has cleared; Open had switched it off, and the wait below
        // would otherwise end at once.
        _btnWheelSpin.Interactable = true;
        yield return Wait.While(() => _btnWheelSpin.Interactable);
        // Cleared before the spin starts, since it may still be true from an earlier one and would
        // end the wait below too soon.
        _rests = false;
        _wheelMgr.BtnCB_Spin();
        Sounds.Play(Sound.G035_020_SE_PressToStart);
        Sounds.Play(Sound.G035_001_LSE_WheelGameSpin);
        // Sent after the wheel has begun to turn, so the turning bridges the wait for the server.
        // The wheel data may be read only after the reply.
        _hub.gameNetworkBase.SendStep();
        yield return _hub.gameNetworkBase.Reply();
        // HitGridIndex counts in the grid's order, the same order in which PrizesOf numbers the
        // prizes.
        _wheelMgr.SetReelResultSymbol(0, PrizesOf(_hub.gameData.Wheel!), _hub.gameData.Wheel!.HitGridIndex, -1);
        yield return Wait.Until(() => _rests);
        Sounds.Stop(Sound.G035_001_LSE_WheelGameSpin);
        Sounds.Play(Sound.G035_004_SE_WheelGameStop);

        Gs.Prize Jackpot(int place) => new() { Jp = new Gs.PrizeJP { JP = Jackpots[place], Coins = _hub.PrizeOf(place) } };

        static Gs.Prize Times(uint odds) => new() { XOdds = new Gs.PrizeXOdds { XOdds = odds } };
    }

    /// <summary>Shows a wheel that has turned already; it is not turned again.</summary>
    public IEnumerator<Wait> RecoverWheelCollect(Gs.Wheel wheel) => Open(PrizesOf(wheel), wheel.HitGridIndex);

    /// <summary>
    /// Pays jackpots only. With a multiplier or no prize it shows the beams, waits and goes back,
    /// leaving the multiplier to the caller.
    /// </summary>
    public IEnumerator<Wait> WaitShowWin(Gs.Prize? prize)
    {
        _objWinFx.Active = true;
        _btnWheelSpin.Node.Active = false;
        _pointer.Pulse(1.06f, .5f);
        yield return PARAM_WAITING_TIME;
        if (prize?.Jp is { } jackpot)
        {
            decimal win = ServerNumber.Decimal(jackpot.Coins);
            yield return Wait.For(_hub.panelManager.ShowSpecialGameJackpot(win, jackpot.JP));
            // ReturnJpResult counts from 1 and the set from 0, so id 1 is stored as 0. A result of
            // zero or less marks no jackpot, yet the win is still added below.
            if (ReturnJpResult(jackpot.JP) is > 0 and var id)
            {
                _hub.winSymbolSystemSpecial.Jackpots.Add(id - 1);
            }

            _hub.winSymbolSystemSpecial.Add(win);
        }

        _pointer.Calm();
        yield return Wait.For(_passage.Play(_stage.GoBack));
    }

    /// <summary>
    /// Takes the first prize of each grid, so a grid without prizes would throw here.
    /// </summary>
    private static RepeatedField<PrizeWithId> PrizesOf(Gs.Wheel wheel) => Numbered(wheel.GridList.Select(grid => grid.PrizeList[0]));

    /// <summary>
    /// The id is the place in the list, from 0. G035_WheelReel relies on such gapless ids to find
    /// the neighbour of a prize.
    /// </summary>
    private static RepeatedField<PrizeWithId> Numbered(IEnumerable<Gs.Prize> prizes) =>
        [.. prizes.Select((prize, id) => new PrizeWithId { Id = id, Prize = prize })];

    /// <summary>
    /// The same reel and data objects go to both managers, so speeds set on the data reach the reel
    /// that turns. The stop position, -4 * 96 = -384, is where Open puts the lowest face.
    /// </summary>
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
        _stage.GoTo(SlotStage.Wheel);
        _objWinFx.Active = _btnWheelSpin.Interactable = false;

        // Its parts come to life with the first frame in which it is seen.
        yield return Wait.EndOfFrame;
        // Place 0 lands at (8 - 1 - 4 - 0) * 96 = 288, place 3 at 0 and place 7 at -384, so the
        // list runs from top to bottom.
        foreach (var (place, face) in _wheelMgr.vecReel[0].m_vecReelFace.Index())
        {
            face.Node.LocalPosition = new Vector2(0, (Faces - 1 - FacesBelowPointer - place) * Height);
        }

        // There are more faces than prizes, six against eight in ShowWheel, so the list is filled
        // up, with the prize at atPointer meant for the pointer's place.
        _wheelMgr.SetReelFace(_wheelMgr.ReturnPermutedPrizesWithFake(prizes, atPointer, PointerPlace));
    }
}
