using System.Globalization;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The box over a reel: it gathers three sticks, and then counts the spins that its mine lasts.</summary>
public sealed class G025_TNTObj : Component
{
    public const int Full = 3;

    private const float Size = 92;
    private const float ChargesAfter = .2f;
    private const float BetweenCharges = .08f;

    private static readonly ClipSet States = new(
        "meter",
        Charging("Empty", 0, 0),
        Charging("01", 0, 1),
        Charging("02", 1, 2),
        Charging("03", 2, 3),
        Charging("L0to2", 0, 2),
        Charging("L0to3", 0, 3),
        Charging("L1to3", 1, 3),
        Burning("f01", 1),
        Burning("f02", 2),
        Burning("f03", 3));

    private static readonly ClipSet Refilled = new(
        "number", new Clip("G025_TNTnum", .6f, false, new Track("", Moves.Scale, (0, 1), (.15f, 1.7f), (.6f, 1, Ease.OutBack))));

    private readonly Animator _aniObj;
    private readonly Animator _aniNum;
    private readonly Label _number;
    private readonly OneShot _fxTNTHit;
    private StepTask? _charging;

    /// <summary>The place of the bet for which the box was filled again while it was open: the next spin there does not blow its reel up.</summary>
    private int? _refilledAt;

    /// <param name="node">The middle of its foot.</param>
    public G025_TNTObj(Node node, G025_GameManager hub, int reel)
        : base(node)
    {
        (Hub, ReelNum) = (hub, reel);
        var box = node.Figure(hub.Stage.Theme.Own("tnt-meter"), -Size / 2, -Size + 6, Size);
        Mouth = node.Box("mouth", 0, -26, 0, 0);
        _aniObj = new Animator(box, States);
        _aniObj.Play("Empty");
        _aniNum = new Animator(node.Picture("kit/star", Size / 2 - 30, -Size + 14, 64).Node, Refilled);
        _number = _aniNum.Node.Text("", 32, 36, new TextLook(40, Edge: 7));
        _aniNum.Node.Active = false;
        _fxTNTHit = OneShotKit.Flash(node, 0, -30, 190, .6f);
    }

    private G025_GameManager Hub { get; }

    public int ReelNum { get; }

    /// <summary>The box is full, or counts the spins of its mine.</summary>
    public bool Open { get; private set; }

    /// <summary>The box has opened in this result.</summary>
    public bool IsNewTNT { get; private set; }

    /// <summary>The sticks in the box while it is closed; else the spins that are left.</summary>
    public int Count { get; private set; }

    /// <summary>The sticks that have landed on the box's reel in this result.</summary>
    public int AddCount { get; set; }

    /// <summary>Where sticks fly to.</summary>
    public Node Mouth { get; }

    private G025_BoomReelAni Reel => Hub.winSymbolAniSystem.BoomReelAni[ReelNum];

    private int Bet => Hub.barBottomGame.m_iBetRangeUse;

    private bool WaitsToBlow => Open && Count == Full && _refilledAt != Bet;

    public void SetTNT(bool TNTOpen, int TNTCount)
    {
        if (TNTCount is < 0 or > Full)
        {
            World.Log.Error("===出現超過炸彈數量的數值，以0顆處理===", this);
            (TNTOpen, TNTCount) = (false, 0);
        }

        (Open, Count) = (TNTOpen, TNTCount);
        TNTAniPlay(Count, Open, 0);
        ShowNumber();
        Reel.CloseBoomReel();
        ShowMine();
    }

    /// <summary>Shows the mine of the box on the reels in use.</summary>
    public void ShowMine() => Reel.MineReel.Active = Open && !WaitsToBlow;

    /// <summary>The sticks of this result arrive.</summary>
    public void SpinAdd()
    {
        _charging = Run(WaitSpinAdd(Count, Open));
        Count = Math.Min(Count + AddCount, Full);
        _fxTNTHit.Play();
        if (Count == Full && !Open)
        {
            Open = IsNewTNT = true;
            _refilledAt = null;
            ShowNumber();
            Hub.soundSystem.Play(Sound.G025_G017_SE_Mark_IntoMeter);
        }
    }

    /// <summary>A meter that has opened fills the open ones again; otherwise one that has run out closes.</summary>
    public void SpinFinal(bool HaveNewTNT)
    {
        if (Open && HaveNewTNT && Count != Full)
        {
            TNTAniPlay(Full, true, Count);
            (Count, _refilledAt) = (Full, Bet);
            ShowNumber();
            _aniNum.Play("G025_TNTnum", 0);
            Hub.soundSystem.Play(Sound.G025_G017_SE_Mark_IntoMeter);
        }
        else if (Open && Count == 0)
        {
            SetTNT(false, 0);
        }

        (AddCount, IsNewTNT) = (0, false);
    }

    /// <summary>A spin begins: an open meter counts it, and one that was waiting blows its reel up.</summary>
    public void SpinLess()
    {
        if (!Open)
        {
            return;
        }

        if (WaitsToBlow)
        {
            Reel.OpenBoomReel();
            Duck();
            Run(Hub.winSymbolAniSystem.PlayTNTBoomSound());
        }

        (Count, _refilledAt) = (Math.Max(0, Count - 1), null);
        ShowNumber();
        TNTAniPlay(Count, true, 0);
    }

    /// <summary>In free games he who works the lift starts at the bang.</summary>
    private void Duck()
    {
        if (Hub.Stage.Feature is null)
        {
            Hub.MinerAni.Play(G025_Miner.Blast);
        }
        else
        {
            Delay(G025_BoomReelAni.FuseTime, () => Hub.mainGame.MascotsPlay(Mascot.Startle));
        }
    }

    /// <summary>New sticks drop into their places one after another.</summary>
    private static Clip Charging(string name, int before, int to) => new(name, .6f, false,
    [
        .. from stick in Enumerable.Range(0, Full)
           let at = (stick - before) * BetweenCharges
           select Stick(stick, stick >= to ? [(0, 0)] : stick < before ? [(0, 1)] : [(at, 0), (at + .12f, 1.7f), (at + .35f, 1, Ease.OutBack)]),
    ]);

    /// <summary>The handle is down, and the sticks that are left throb.</summary>
    private static Clip Burning(string name, int count) => new(name, .7f, true,
    [
        new Track("handle", Moves.Y, (0, -9)),
        .. Enumerable.Range(0, Full).Select(stick => Stick(stick, stick < count ? [(0, 1), (.35f, 1.2f), (.7f, 1)] : [(0, 0)])),
    ]);

    private static Track Stick(int place, KeyPoint[] size) => new(FormattableString.Invariant($"stick-{place + 1}"), Moves.Scale, size);

    private void TNTAniPlay(int count, bool open, int Nowcount)
    {
        var (state, charges) = (count, open, Nowcount) switch
        {
            (0, _, _) => ("Empty", 0),
            (_, true, _) => (FormattableString.Invariant($"f0{count}"), 0),
            (2, _, 0) => ("L0to2", 2),
            (3, _, 0) => ("L0to3", 3),
            (3, _, 1) => ("L1to3", 2),
            _ => (FormattableString.Invariant($"0{count}"), 1),
        };
        _charging?.Stop();
        _aniObj.Play(state, 0);
        Run(Hub.soundSystem.PlayRow(Sound.G025_SE_TNTBarCharge, Sound.G025_SE_TNTBarCharge03, charges, BetweenCharges));
    }

    private IEnumerator<Wait> WaitSpinAdd(int nowCount, bool nowOpen)
    {
        yield return ChargesAfter;
        _charging = null;
        TNTAniPlay(Count, nowOpen, nowCount);
    }

    private void ShowNumber()
    {
        _aniNum.Node.Active = Open;
        _number.Text = Count.ToString(CultureInfo.InvariantCulture);
    }
}
