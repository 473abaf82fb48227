using System.Numerics;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>What the respin tells: the locks of the upper rows, the spins that are left, and what the pumpkins have won.</summary>
public sealed class G021_VoltarisUI : Component
{
    private const float StepTime = .3f;

    /// <summary>How many pumpkins open each row, the lowest first.</summary>
    private static readonly int[] Needed = [8, 12, 16, 20];

    public int iCurrentRemainingTimes;

    private readonly G021_SoundSystem _sounds;
    private readonly (Node Cover, Label Missing, OneShot Burst)[] _locks;
    private readonly SpinsLeftSign _sign;
    private readonly OneShot _signShine;
    private readonly NumberAnimation_UGUI _win;
    private readonly OneShot _winShine;
    private int _total;

    internal G021_VoltarisUI(Node node, CoinGrid upper, ReelsView view, SlotTheme theme, G021_SoundSystem sounds)
        : base(node)
    {
        _sounds = sounds;
        _locks = [.. Needed.Select((_, row) => AddLock(upper.Node, view, theme, Needed.Length - 1 - row))];
        _sign = SpinsLeftSign.Build(node);
        _sign.Node.Stands(new Place(340, 140, 400, 40, 1.5f), new Place(120, 268, 400, 40, 1.2f));
        _signShine = OneShotKit.Sweep(_sign.Node, 0, 20, 400, .6f);
        var win = BarKit.Value(node, "g021_respin", new Place(420, 128, 440, 86), new Place(170, 252, 380, 70), new TextLook(46, Face.Gold, 4), 38);
        (WinFrame, _win) = (win.Node.Parent!, new NumberAnimation_UGUI(win.Node));
        _winShine = OneShotKit.Payout(new Node(WinFrame, "middle"), 0, 0, 300);
    }

    public Node WinFrame { get; }

    /// <summary>Nothing is told and nothing locked yet.</summary>
    public void Clear()
    {
        _sign.Node.Active = WinFrame.Active = false;
        _total = 0;
        foreach (var (row, (cover, missing, _)) in _locks.Index())
        {
            (cover.Active, cover.Alpha) = (false, 1);
            missing.Set(Needed[row]);
        }
    }

    /// <summary>The rows are locked one after another.</summary>
    public IEnumerator<Wait> LockRows()
    {
        foreach (var (cover, _, _) in _locks)
        {
            cover.Active = true;
            cover.Stretch = new Vector2(1, 0);
            World.Tweens.Stretch(cover, Vector2.One, .15f).Eased(Ease.OutBack);
            _sounds.Play(Sound.G021_SE_VoltarisLock);
            yield return GameWait.Seconds(.2f);
        }
    }

    /// <summary>Shows at once which rows so many pumpkins have opened.</summary>
    public void SetReelLock(int total)
    {
        _total = total;
        foreach (var (row, (cover, missing, _)) in _locks.Index())
        {
            cover.Active = total < Needed[row];
            missing.Set(Math.Max(0, Needed[row] - total));
        }
    }

    /// <summary>The locks count down, and those that have enough open one after another.</summary>
    public IEnumerator<Wait> UpdataReelLockNum(int total)
    {
        if (total == _total)
        {
            yield break;
        }

        _total = total;
        foreach (var (row, (_, missing, _)) in _locks.Index())
        {
            missing.Set(Math.Max(0, Needed[row] - total));
            World.Tweens.Stretch(missing.Node, new Vector2(1.5f), StepTime / 2).Loops(2, true);
        }

        yield return GameWait.Seconds(StepTime);
        foreach (var (cover, _, burst) in _locks.Where((one, row) => one.Cover.Active && total >= Needed[row]))
        {
            _sounds.Play(Sound.G021_SE_VoltarisUnlock);
            burst.Play();
            World.Tweens.Fade(cover, 0, StepTime).OnComplete(() => cover.Active = false);
            yield return GameWait.Seconds(2 * StepTime);
        }
    }

    public void ShowRemainFrame(int left)
    {
        _sounds.Play(Sound.G021_SE_VoltarisSpinRemaining);
        _sign.Node.Active = true;
        ShowRemainingTimes(left);
    }

    public void ShowRemainingTimes(int left) => _sign.Show(iCurrentRemainingTimes = left);

    public void ShowRemainEffect() => _signShine.Play();

    public void ShowWinFrame(decimal win)
    {
        (_sign.Node.Active, WinFrame.Active) = (false, true);
        _win.SetNumberImmediately(win, false);
    }

    public void WinFrameAddMoneyByCoin(decimal add)
    {
        _winShine.Play();
        _win.SetNumber(_win.m_decNowNum, _win.m_decEndNum + add, StepTime, true, null, false);
    }

    private static (Node Cover, Label Missing, OneShot Burst) AddLock(Node board, ReelsView view, SlotTheme theme, int row)
    {
        var place = new Node(board, "row").Stands(Row(view.Wide), Row(view.Upright));
        var cover = new Node(place, "lock").Fill();
        _ = new Image(new Node(cover, "dark").Fill(), board.World.Art.White) { Color = Color.Hex(0x12062E, .62f) };
        var edge = cover.Picture("slot-kit/win-frame", 0, 0).Node.Fill();
        edge.SizeDelta = new Vector2(16);
        var sign = new Node(cover, "sign") { SizeDelta = new Vector2(520, 90) };
        sign.Picture("kit/lock", 20, 6, 66);
        var missing = sign.Text("", 150, 45, Looks.BigReward with { Size = 68, Edge = 11 });
        sign.Text("", 204, 45, Looks.Name with { Size = 40, Edge = -1 }, Align.Left, 300).Says("g021_unlock");
        return (cover, missing, OneShotKit.Flash(new Node(place, "middle"), 0, 0, 520));

        Place Row(ReelForm form) => form.Cell(0, row) with { Width = form.Reels.W };
    }
}
