namespace Kavora.Games.G008;

/// <summary>What the respin tells over the reels: the spins that are left, and then the award.</summary>
public sealed class G008_VoltarisUICtrl : Component
{
    private const float RetriggerTime = .6f;
    private const float HitTime = 1;
    private const float WispSize = 76;

    public G008_VoltarisSymbolGroup voltarisSymbolGroup;
    public NumberAnimation_UGUI awardAnimNum;

    /// <summary>Three wisps bring the spins back.</summary>
    public OneShot retriggerEfx;

    /// <summary>Rings spread from the award when it grows.</summary>
    public OneShot boardHitEfx;

    /// <summary>The bolt from a coin to the award.</summary>
    public MarshBolt rerivevEfx;

    /// <summary>The bolt from the large coin of the free games to the award.</summary>
    internal readonly MarshBolt LargeBolt;

    private readonly SpinsLeftSign _sign;
    private readonly WinSign _award;
    private readonly MarshBolt _jackpotBolt;
    private readonly G008_GameManager _hub;
    private int _left;
    private bool _isScore;

    internal G008_VoltarisUICtrl(Node screen, G008_GameManager hub, SlotStage stage)
        : base(new Node(screen, "respin-signs").Fill())
    {
        _hub = hub;
        var theme = stage.Theme;
        voltarisSymbolGroup = new G008_VoltarisSymbolGroup(stage.View.NewLayer("locked-coins"), stage, hub.Labels);
        var bolts = new Node(Node, "bolts").Fill();
        _sign = SpinsLeftSign.Build(Node);
        _award = WinSign.Build(Node, theme.Own("wisp-light"));
        awardAnimNum = _award.Amount;
        rerivevEfx = new MarshBolt(bolts, theme, _award.Node, 220);
        LargeBolt = new MarshBolt(bolts, theme, _award.Node, 480);
        _jackpotBolt = new MarshBolt(bolts, theme, _award.Node, 300);
        retriggerEfx = ReturningWisps(new Node(_sign.Node, "retrigger"), theme);
        boardHitEfx = Rings(new Node(_award.Node, "hit") { SiblingIndex = 1 }, theme);
    }

    public void SetRemainTimes(int times)
    {
        _left = times;
        _sign.Show(times);
    }

    /// <summary>Tells the spins that are left, that none is, or what the coins have won.</summary>
    public void SetMsgState(bool init, bool complete, bool score)
    {
        _isScore = score;
        if (complete)
        {
            _sign.ShowCompleted();
        }
        else if (init)
        {
            _sign.Show(_left);
        }

        ShowMsg(true);
    }

    public void ShowMsg(bool open)
    {
        _sign.Node.Active = open && !_isScore;
        _award.Node.Active = open && _isScore;
        if (!open)
        {
            _sign.ShowPlate(false);
        }
    }

    public void SetAward(decimal value) => awardAnimNum.SetNumberImmediately(value, false);

    public decimal GetAward() => awardAnimNum.m_decEndNum;

    /// <summary>A bolt leaps from a jackpot's bar to the award.</summary>
    internal void StrikeFromJackpot(int jackpot) => _jackpotBolt.Strike(_hub.gameJpManager!.list_JpNumAni[jackpot].Node.Parent!);

    private static OneShot ReturningWisps(Node node, SlotTheme theme)
    {
        var tracks = new List<Track> { new("", Moves.Alpha, (0, 0), (.08f, 1), (.45f, 1), (RetriggerTime, 0)) };
        foreach (var (name, side) in ((string, int)[])[("left", -1), ("middle", 0), ("right", 1)])
        {
            new Node(node, name).Picture(theme.Own("wisp-light"), -WispSize / 2, -WispSize / 2, WispSize);
            tracks.Add(new Track(name, Moves.X, (0, side * 300), (.3f, side * 170), (RetriggerTime, side * 40 + 60)));
            tracks.Add(new Track(name, Moves.Y, (0, -220), (.4f, -10, Ease.Out), (RetriggerTime, 0)));
        }

        return new OneShot(node, new Clip("retrigger", RetriggerTime, false, [.. tracks]));
    }

    private static OneShot Rings(Node node, SlotTheme theme)
    {
        node.Picture(theme.Own("ripple"), -320, -60, 640, 120);
        return new OneShot(node, new Clip(
            "hit",
            HitTime,
            false,
            new Track("", Moves.Scale, (0, .85f), (HitTime, 1.45f, Ease.Out)),
            new Track("", Moves.Alpha, (0, 1), (.3f, 1), (HitTime, 0))));
    }
}
