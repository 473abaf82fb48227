using System.Numerics;
using Music = Kavora.Games.G006.G006_SoundSystem.Music;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>One wheel draws a jackpot, a second one multiplies it. The press on the first asks the server for both.</summary>
public sealed class G006_WheelGame : Component
{
    private const float MoveTime = .5f;
    private const float RollTime = 2;

    private static readonly string[] Names = ["MINI", "MINOR", "MAJOR", "MEGA", "GRAND"];
    private static readonly Vector2 Below = new(0, -1000);
    private static readonly Vector2 WheelPlace = new(0, -100);
    private static readonly Vector2 BoardPlace = new(0, 240);

    private readonly G006_GameManager g006gm;
    private readonly Node _shown;
    private readonly G006_WheelCtrl wheelJp;
    private readonly G006_WheelCtrl wheelOdds;
    private readonly Node rtBoard;
    private readonly Label imgJpName;
    private readonly NumberAnimation_UGUI naniJpWin;
    private readonly Label sprWinOdds;
    private readonly OneShot sacOddsEnterEft;

    public G006_WheelGame(Node node, G006_GameManager hub)
        : base(node)
    {
        g006gm = hub;
        _shown = new Node(node, "shown") { Active = false }.Fill();
        PanelKit.Dim(_shown, .75f);
        var group = new Node(_shown, "group").Stands(new Place(640, 360, 0, 0), new Place(360, 730, 0, 0, 1.3f));
        EffectKit.Rays(group, 0, 100, 1000, .4f);
        wheelJp = new G006_WheelCtrl(group, "jackpot-wheel");
        wheelOdds = new G006_WheelCtrl(group, "odds-wheel");
        rtBoard = new Node(group, "board") { SizeDelta = new Vector2(520, 116) };
        RowKit.Plate(rtBoard, 0, 0, 520, 116);
        imgJpName = rtBoard.Text("", 260, 28, new TextLook(38, Edge: 7));
        naniJpWin = new NumberAnimation_UGUI(rtBoard.Text("", 260, 76, new TextLook(56, Face.Gold, 9), fit: 470).Node);
        sacOddsEnterEft = OneShotKit.Flash(rtBoard, 260, 58, 520);
        sprWinOdds = new Label(new Node(group, "odds"), Looks.BigReward);
        wheelJp.Spin.AddClick(BtnClickJpWheel);
        wheelOdds.Spin.AddClick(() => Press(wheelOdds));
    }

    /// <summary>Both wheels have been shown and have gone.</summary>
    public bool bOddsOver { get; private set; }

    /// <summary>The jackpot that was won, 0 the smallest.</summary>
    public int iWinJpNum => Array.IndexOf(Names, JackpotName);

    internal string JackpotName => Record.RespinJpPrizeWheel.JpSymbol[Record.RespinJpPrizeWheel.WinLocate];

    internal uint Odds => Record.RespinJpXoddsWheel.JpXodds[Record.RespinJpXoddsWheel.WinLocate];

    /// <summary>The server has drawn both wheels and waits for their win to be collected.</summary>
    internal bool IsDrawn => g006gm.gameData.collectGameType == Gs.EnumCollectGameType.CollectG006WheelJackpot;

    private Gs.G006ExtraInfo Record => g006gm.gameData.extraInfo;

    private G006_SoundSystem Sounds => g006gm.soundSystem;

    public void EnterWheelGame()
    {
        bOddsOver = rtBoard.Active = sprWinOdds.Node.Active = false;
        wheelJp.Write(Record.RespinJpPrizeWheel.JpSymbol, 35);
        wheelOdds.Write(Record.RespinJpXoddsWheel.JpXodds.Select(OddsText), 52);
        wheelJp.Node.Position = wheelOdds.Node.Position = Below;
        _shown.Alpha = 1;
        _shown.Active = true;
        Sounds.Stop(Music.G006_BGM_FeatureGames);
        Sounds.Play(Sound.G006_LSE_JPWheel);
        Run(Play());
    }

    public void BtnClickJpWheel()
    {
        Press(wheelJp);
        if (!IsDrawn)
        {
            g006gm.gameNetworkBase.SendSpinRequest(g006gm.barBottomGame.m_iBetRangeUse);
        }
    }

    private static string OddsText(uint odds) => FormattableString.Invariant($"x{odds}");

    private void Press(G006_WheelCtrl wheel)
    {
        wheel.Spin.Interactable = false;
        Sounds.Play(Sound.G006_SE_SPSymbolSelectA);
    }

    private IEnumerator<Wait> Play()
    {
        yield return Wait.For(Turn(wheelJp, () => Record.RespinJpPrizeWheel.WinLocate));
        decimal jackpot = ServerNumber.Decimal(g006gm.gameData.vecRespinJpCurrPrize[iWinJpNum]);
        imgJpName.Text = JackpotName;
        rtBoard.PopIn();
        rtBoard.Position = WheelPlace;
        yield return Wait.For(Roll(0, jackpot));
        World.Tweens.Move(rtBoard, BoardPlace, MoveTime);
        World.Tweens.Move(wheelJp.Node, Below, MoveTime);
        yield return Wait.For(Turn(wheelOdds, () => Record.RespinJpXoddsWheel.WinLocate));
        yield return Wait.For(SendOdds());
        yield return Wait.For(Roll(jackpot, jackpot * Odds));
        if (JackpotNames.Named(JackpotName) is { } level)
        {
            yield return Wait.For(g006gm.Boards.Tell(level, jackpot * Odds, "slot_on_wheel"));
        }

        World.Tweens.Fade(_shown, 0, 1);
        Sounds.Play(Sound.G006_SE_JPWheelStopA);
        yield return GameWait.Seconds(1);
        Sounds.Stop(Sound.G006_LSE_JPWheel);
        _shown.Active = false;
        bOddsOver = true;
    }

    /// <summary>A wheel comes in, waits for its press and comes to rest.</summary>
    private IEnumerator<Wait> Turn(G006_WheelCtrl wheel, Func<int> segment)
    {
        World.Tweens.Move(wheel.Node, WheelPlace, MoveTime);
        Sounds.Play(Sound.G006_SE_JPWheelDrag);
        yield return GameWait.Seconds(MoveTime);
        wheel.Spin.Node.PopIn();
        yield return GameWait.Seconds(MoveTime);
        wheel.Spin.Interactable = true;
        yield return Wait.Until(() => !wheel.Spin.Interactable && IsDrawn);
        World.Tweens.Stretch(wheel.Spin.Node, Vector2.Zero, MoveTime).Eased(Ease.InBack);
        yield return GameWait.Seconds(1);
        wheel.TurnTo(segment());
        Sounds.Play(Sound.G006_LSE_JPWheelSpin);
        yield return Wait.While(() => wheel.IsTurning);
        Sounds.Stop(Sound.G006_LSE_JPWheelSpin);
        Sounds.Play(Sound.G006_SE_JPWheelStopA);
        yield return GameWait.Seconds(1.5f);
    }

    /// <summary>The odds spring out of their wheel and fly onto the board.</summary>
    private IEnumerator<Wait> SendOdds()
    {
        sprWinOdds.Text = OddsText(Odds);
        sprWinOdds.Node.PopIn();
        sprWinOdds.Node.Position = WheelPlace;
        Sounds.Play(Sound.G006_SE_JPMultiSelect);
        yield return GameWait.Seconds(.8f);
        World.Tweens.Move(sprWinOdds.Node, BoardPlace, MoveTime).Eased(Ease.In);
        yield return GameWait.Seconds(MoveTime);
        sprWinOdds.Node.Active = false;
        imgJpName.Text = $"{JackpotName} {OddsText(Odds)}";
        sacOddsEnterEft.Play();
    }

    private IEnumerator<Wait> Roll(decimal from, decimal to)
    {
        naniJpWin.SetNumber(from, to, RollTime, true, null, false);
        Sounds.Play(Sound.G006_SE_JPWinnings);
        yield return Wait.While(() => naniJpWin.Enabled);
        Sounds.Stop(Sound.G006_SE_JPWinnings);
        yield return GameWait.Seconds(1);
    }
}
