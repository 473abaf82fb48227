/*
 * Plays the jackpot wheel and then the odds wheel, from EnterWheelGame until bOddsOver. The first
 * press asks the server for the draw if there is none yet; WinJackpot then turns the wheel, counts
 * the prize up on the board and sets bJpOver. The second wheel comes in when EnterOddsWheel is
 * called, and its press lets WinOdds multiply the prize that WinJackpot left in _jpWinNum. The
 * four flags tell other classes how far the game has come.
 */
using System.Numerics;
using Music = Kavora.Games.G006.G006_SoundSystem.Music;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>One wheel draws a jackpot, a second one multiplies it. The press on the first asks the server for both.</summary>
public sealed class G006_WheelGame : Component
{
    private const float MoveTime = .5f;
    private const float RollTime = 2;

    // The wheels as they are painted until a reply tells them.
    private static readonly string[] FirstJackpots = ["GRAND", "MINI", "MINOR", "MINI", "MAJOR", "MINI", "MEGA", "MINOR", "MINI", "MAJOR"];
    /// <summary>
    /// Place by place of the same tier as FirstJackpots, so both wheels begin in the same colours:
    /// GRAND and 10 are both the last of their tiers.
    /// </summary>
    private static readonly uint[] FirstOdds = [10, 1, 2, 1, 3, 1, 5, 2, 1, 3];

    private static readonly Vector2 Below = new(0, -1000);
    private static readonly Vector2 WheelPlace = new(0, -100);
    private static readonly Vector2 BoardPlace = new(0, 240);

    private readonly SceneCover _passage;
    private readonly G006_WheelCtrl _wheelJp;
    private readonly G006_WheelCtrl _wheelOdds;
    private readonly Node _rtBoard;
    private readonly Label _jackpotName;
    private readonly NumberAnimation_UGUI _naniJpWin;
    private readonly Label _wonOdds;
    private readonly OneShot _oddsFlash;
    private readonly OneShot _winFlash;
    /// <summary>
    /// The prize before the odds, kept from WinJackpot for WinOdds.
    /// </summary>
    private decimal _jpWinNum;

    public G006_WheelGame(Node node, SlotStage stage, G006_GameManager hub)
        : base(node)
    {
        (Hub, _passage) = (hub, stage.PassageTo(SlotStage.Wheel));
        var house = stage.HouseOf(SlotStage.Wheel);
        var group = new Node(house.Middle, "group").Stands(new Place(640, 360, 0, 0), new Place(360, 730, 0, 0, 1.3f));
        _wheelJp = new G006_WheelCtrl(group, house.WheelDress!, "jackpot-wheel");
        _wheelOdds = new G006_WheelCtrl(group, house.WheelDress!, "odds-wheel");
        _rtBoard = new Node(group, "board") { SizeDelta = new Vector2(520, 116) };
        RowKit.Plate(_rtBoard, 0, 0, 520, 116);
        _oddsFlash = OneShotKit.Flash(_rtBoard, 260, 58, 520);
        _jackpotName = _rtBoard.Text("", 260, 28, new TextLook(38, Edge: 7));
        _naniJpWin = new NumberAnimation_UGUI(_rtBoard.Text("", 260, 76, new TextLook(56, Face.Gold, 9), fit: 470).Node);
        // Node positions count upward and the flash counts downward, so the sign of Y is turned.
        _winFlash = OneShotKit.Flash(group, WheelPlace.X, -WheelPlace.Y, 460);
        _wonOdds = new Label(new Node(group, "odds"), Looks.BigReward with { Size = 140, Edge = 20 });
        Paint(FirstJackpots, FirstOdds);
        _wheelJp.Spin.AddClick(BtnClickJpWheel);
        _wheelOdds.Spin.AddClick(BtnClickOddsWheel);
    }

    private G006_GameManager Hub { get; }

    public bool bJpSpin { get; private set; }

    /// <summary>The jackpot stands on the board.</summary>
    public bool bJpOver { get; private set; }

    public bool bOddsSpin { get; private set; }

    /// <summary>Both wheels have been shown and have gone.</summary>
    public bool bOddsOver { get; private set; }

    /// <summary>The jackpot that was won, 0 the smallest.</summary>
    public int iWinJpNum { get; private set; }

    /// <summary>The place of the odds that were won among all that there are, 0 the smallest.</summary>
    public int iWinJpOdds { get; private set; }

    /// <summary>The server has drawn both wheels and waits for their win to be collected.</summary>
    internal bool IsDrawn => Hub.gameData.HasToCollect(Gs.EnumCollectGameType.CollectG006WheelJackpot);

    private Gs.G006ExtraInfo Record => Hub.gameData.extraInfo;

    private G006_SoundSystem Sounds => Hub.soundSystem;

    /// <summary>
    /// Clears the flags and parks both wheels out of sight below. The won places and _jpWinNum keep
    /// their last values until the next draw writes them.
    /// </summary>
    public void Init()
    {
        bJpSpin = bJpOver = bOddsSpin = bOddsOver = _rtBoard.Active = _wonOdds.Node.Active = false;
        _wheelJp.Init();
        _wheelOdds.Init();
        _wheelJp.Node.Position = _wheelOdds.Node.Position = Below;
    }

    public void EnterWheelGame()
    {
        Init();
        PaintFromRecord();
        Sounds.Stop(Music.G006_BGM_FeatureGames);
        Sounds.Play(Sound.G006_LSE_JPWheel);
        Run(Enter());
    }

    public void BtnClickJpWheel()
    {
        bJpSpin = true;
        Press(_wheelJp);
        // After a reconnect the draw may already be there; sending another step would ask for it
        // twice.
        if (!IsDrawn)
        {
            Hub.gameNetworkBase.SendStep();
        }

        Run(WinJackpot());
    }

    /// <summary>
    /// Call it once bJpOver is set, because the odds multiply the prize found by then. The board
    /// rises out of the middle while the first wheel sinks and the second takes its place.
    /// </summary>
    public void EnterOddsWheel()
    {
        World.Tweens.Move(_rtBoard, BoardPlace, MoveTime);
        World.Tweens.Move(_wheelJp.Node, Below, MoveTime);
        Run(Offer(_wheelOdds, 1));
    }

    public void BtnClickOddsWheel()
    {
        bOddsSpin = true;
        Press(_wheelOdds);
        Run(WinOdds());
    }

    internal static string OddsText(uint odds) => FormattableString.Invariant($"x{odds}");

    /// <summary>
    /// Callers pass the present value as the fallback, so something unknown leaves it as it was.
    /// Among the odds, 5 gives place 3, while 4 changes nothing.
    /// </summary>
    private static int PlaceOf<T>(T[] all, T one, int otherwise) => Array.IndexOf(all, one) is >= 0 and var place ? place : otherwise;

    /// <summary>
    /// A wheel that the record lacks gives an empty list, for which Write changes nothing, so the
    /// former paint stays.
    /// </summary>
    private void PaintFromRecord() => Paint(Record.RespinJpPrizeWheel?.JpSymbol ?? [], Record.RespinJpXoddsWheel?.JpXodds ?? []);

    private void Paint(IEnumerable<string> jackpots, IEnumerable<uint> odds)
    {
        _wheelJp.Write(jackpots.Select(name => (name, Array.IndexOf(JackpotTiers.Names, name))), 35);
        _wheelOdds.Write(odds.Select(times => (OddsText(times), Array.IndexOf(JackpotTiers.Odds, times))), 52);
    }

    private IEnumerator<Wait> Enter()
    {
        // The stage changes from within the passage, and the wheel moves in after the passage has
        // ended.
        yield return Wait.For(_passage.Play(() => Hub.Stage.GoTo(SlotStage.Wheel)));
        yield return Wait.For(Offer(_wheelJp, .5f));
    }

    /// <summary>A wheel comes in; its button works so many seconds after it has appeared.</summary>
    private IEnumerator<Wait> Offer(G006_WheelCtrl wheel, float lockedFor)
    {
        World.Tweens.Move(wheel.Node, WheelPlace, MoveTime);
        Sounds.Play(Sound.G006_SE_JPWheelDrag);
        yield return MoveTime;
        wheel.Spin.Node.PopIn();
        yield return lockedFor;
        wheel.Spin.Interactable = true;
    }

    private void Press(G006_WheelCtrl wheel)
    {
        // Locked at once, so that a second press can't start the same routine again.
        wheel.Spin.Interactable = false;
        Sounds.Play(Sound.G006_SE_SPSymbolSelectA);
    }

    private IEnumerator<Wait> WinJackpot()
    {
        // Goes on at once if the draw was there before the press, else when the reply arrives. The
        // wheel is painted again afterwards, as the reply may hold other segments than those shown
        // so far.
        yield return Wait.Until(() => IsDrawn || Hub.gameNetworkBase.bReceiveSpinResponse);
        PaintFromRecord();
        var drawn = Record.RespinJpPrizeWheel;
        yield return Wait.For(Turn(_wheelJp, drawn.WinLocate));
        iWinJpNum = PlaceOf(JackpotTiers.Names, drawn.JpSymbol[drawn.WinLocate], iWinJpNum);
        // The place among the tier names also picks the prize, so the server's prizes have to run
        // from MINI to GRAND.
        _jpWinNum = ServerNumber.Decimal(Hub.gameData.vecRespinJpCurrPrize[iWinJpNum]);
        _jackpotName.Text = JackpotTiers.Names[iWinJpNum];
        // Set back before the board appears, or it would show the sum of an earlier game.
        _naniJpWin.SetNumberImmediately(0, false);
        var zoom = _rtBoard.PopIn();
        _rtBoard.Position = WheelPlace;
        yield return Wait.While(() => zoom.IsActive);
        yield return Wait.For(Roll(0, _jpWinNum));
        bJpOver = true;
    }

    private IEnumerator<Wait> WinOdds()
    {
        // Needs no wait for the server, since the draw for the first wheel brought this one too.
        var drawn = Record.RespinJpXoddsWheel;
        yield return Wait.For(Turn(_wheelOdds, drawn.WinLocate));
        uint odds = drawn.JpXodds[drawn.WinLocate];
        iWinJpOdds = PlaceOf(JackpotTiers.Odds, odds, iWinJpOdds);
        yield return Wait.For(SendOdds(odds));
        // A prize of 500 with x3 counts from 500 to 1500; with x1 it stays at 500.
        yield return Wait.For(Roll(_jpWinNum, _jpWinNum * odds));
        // It is larger than its gate.
        World.Tweens.Move(_wheelOdds.Node, Below, MoveTime);
        Sounds.Play(Sound.G006_SE_JPWheelStopA);
        // The flag follows the passage, so whoever waits for it finds the next scene already
        // shown.
        yield return Wait.For(_passage.Play(Hub.ShowScene));
        bOddsOver = true;
    }

    /// <summary>
    /// Leaves a second for the button to shrink away before the spin, and 1.5 seconds to look at
    /// the result after it.
    /// </summary>
    private IEnumerator<Wait> Turn(G006_WheelCtrl wheel, int segment)
    {
        World.Tweens.Stretch(wheel.Spin.Node, Vector2.Zero, MoveTime).Eased(Ease.InBack);
        yield return 1;
        Sounds.Play(Sound.G006_LSE_JPWheelSpin);
        yield return Wait.For(wheel.TurnTo(segment));
        Sounds.Stop(Sound.G006_LSE_JPWheelSpin);
        Sounds.Play(Sound.G006_SE_JPWheelStopA);
        yield return 1.5f;
    }

    /// <summary>The odds spring out of their wheel, fly onto the board and sink into it.</summary>
    private IEnumerator<Wait> SendOdds(uint odds)
    {
        const float SinkTime = .3f;
        _wonOdds.Text = OddsText(odds);
        _wonOdds.Node.PopIn();
        _wonOdds.Node.Position = WheelPlace;
        _winFlash.Play();
        Sounds.Play(Sound.G006_SE_JPMultiSelect);
        yield return .8f;
        World.Tweens.Move(_wonOdds.Node, BoardPlace, MoveTime).Eased(Ease.In);
        yield return MoveTime;
        World.Tweens.Stretch(_wonOdds.Node, Vector2.Zero, SinkTime);
        yield return SinkTime;
        // Written once the flying odds have shrunk to nothing, so the board seems to take them in,
        // as in "MEGA x5".
        _jackpotName.Text = $"{JackpotTiers.Names[iWinJpNum]} {OddsText(odds)}";
        _oddsFlash.Play();
    }

    /// <summary>Counts the sum up. Odds that leave it as it is take as long.</summary>
    private IEnumerator<Wait> Roll(decimal from, decimal to)
    {
        _naniJpWin.SetNumber(from, to, RollTime, bEnabled: true, callback: null, loop: false);
        Sounds.Play(Sound.G006_SE_JPWinnings);
        // Waits for the same time as the count takes, so the sound ends with it; the whole roll
        // lasts three seconds.
        yield return RollTime;
        Sounds.Stop(Sound.G006_SE_JPWinnings);
        yield return 1;
    }
}
