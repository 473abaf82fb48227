/*
 * Shows the state of the respin: a lock on each upper row, the sign with the spins left, and the
 * frame with the win, which takes the sign's place at the end. Clear resets all of it and comes
 * before anything else. The locks then follow the number of pumpkins in one of two ways:
 * SetReelLock sets them at once, while UpdataReelLockNum lets them count down and starts a routine
 * that opens rows one by one. Both keep _total and _opened, and tell the tower which part of its
 * rows is open.
 */
using System.Numerics;
using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>What the respin tells: the locks of the upper rows, the spins that are left, and what the pumpkins have won.</summary>
public sealed class G021_VoltarisUI : Component
{
    private const float StepTime = .3f;
    private const float UprightSign = .86f;
    private const float SignWidth = 192;
    private const float SignAside = 117;

    /// <summary>
    /// The count on the sign. ShowRemainingTimes sets both together; the respin takes one off when
    /// the reels turn and compares the rest with the game data, so a change made past that method
    /// would leave the sign behind.
    /// </summary>
    public int iCurrentRemainingTimes;

    /// <summary>How many pumpkins open each row, the lowest first.</summary>
    private readonly int[] _needed;

    private readonly G021_SoundSystem _sounds;
    /// <summary>
    /// Runs parallel to _needed: index 0 is the lowest row, the first to open.
    /// </summary>
    private readonly (Node Cover, Label Missing, G021_VoltarisUnlockEffect Burst)[] _locks;
    private readonly TowerBoards _tower;

    /// <summary>Upright, what the numbers beside all locks mean.</summary>
    private readonly Node _caption;
    private readonly Node _spinsLeft;
    private readonly SpinsLeftSign _sign;
    private readonly OneShot _signShine;
    private readonly NumberAnimation_UGUI _win;
    private readonly OneShot _winShine;
    private readonly Particles _rising;
    /// <summary>
    /// The number of pumpkins last told. UpdataReelLockNum does nothing when it is told the same
    /// number again.
    /// </summary>
    private int _total;
    /// <summary>
    /// How many rows are open, and at the same time the index of the next one to open. This holds
    /// only while _needed rises from row to row. With needs of 8, 12 and 16, a total of 13 gives 2,
    /// and the next row is the one that needs 16.
    /// </summary>
    private int _opened;

    internal G021_VoltarisUI(Node node, CoinGrid upper, TowerBoards tower, ReelsView view, SlotTheme theme, G021_SoundSystem sounds, IEnumerable<HouseLayer> board)
        : base(node)
    {
        (_sounds, _tower) = (sounds, tower);
        _needed = [.. World.Art.Facts(theme.Game).Numbers("locks").Select(count => (int)count)];
        // The grid counts its rows from the top and _needed from the bottom, hence the reversal:
        // of four rows, index 0 lies in grid row 3.
        _locks = [.. _needed.Select((_, row) => AddLock(upper.Node, view, theme, _needed.Length - 1 - row))];
        var crest = new Node(upper.Node, "crest") { AnchorMin = new(.5f, 1), AnchorMax = new(.5f, 1) };
        _rising = EffectKit.Sparks(crest, 90, new(30, 70), new(60, 220), area: new(760, 10), playsAtOnce: false);
        _spinsLeft = new Node(node, "spins").Fill();
        HouseKit.Build(_spinsLeft, board, moves: false);
        _sign = SpinsLeftSign.Build(_spinsLeft, isOnBoard: true) with { TellsLast = true };
        _sign.Node.Active = true;
        _sign.Node.Stands(new Place(-2, 349, 400, 40), new Place(160, 262, 400, 40));
        _signShine = OneShotKit.Sweep(_sign.Node, 0, 20, 400, .6f);
        var win = BarKit.Value(node, "g021_respin", new Place(24, 340, 350, 96), new Place(170, 259, 380, 54), new TextLook(46, Face.Gold, 4), 38);
        (WinFrame, _win) = (win.Node.Parent!, new NumberAnimation_UGUI(win.Node));
        _winShine = OneShotKit.Flash(new Node(WinFrame, "middle") { SiblingIndex = 0 }, 0, 14, 240);
        _caption = BarKit.Field(node, 617, 262, 100, 52);
        var words = _caption.Paragraph("", 6, 4, 88, 44, new TextLook(18, Edge: 4), Align.Middle).Says("g021_unlock");
        words.AlignY = AlignY.Middle;
        // Set only now because PlaceLocks reads the locks and the caption, which have to exist by
        // then. The call below places them for the first time.
        tower.Laid = PlaceLocks;
        PlaceLocks();
    }

    public Node WinFrame { get; }

    /// <summary>
    /// The cast keeps the fraction: one row of four gives .25, where whole numbers would give 0.
    /// </summary>
    private float OpenPart => (float)_opened / _needed.Length;

    /// <summary>Nothing is told and nothing locked yet.</summary>
    public void Clear()
    {
        _spinsLeft.Active = WinFrame.Active = false;
        _total = _opened = 0;
        // A row that opened earlier has faded its cover to 0, so the alpha goes back to 1 here;
        // otherwise its lock would stay invisible in the next respin.
        foreach (var (row, (cover, missing, _)) in _locks.Index())
        {
            (cover.Active, cover.Alpha) = (false, 1);
            missing.Set(_needed[row]);
        }

        _tower.Open(0, isSeen: false);
        ShowCaption();
    }

    /// <summary>Stars spray from the upper board while it rises.</summary>
    public void ShowStartEffect(float seconds)
    {
        _rising.Play();
        this.Delay(seconds, () => _rising.Stop());
    }

    /// <summary>The rows are locked one after another.</summary>
    public IEnumerator<Wait> LockRows()
    {
        foreach (var (cover, _, _) in _locks)
        {
            cover.Active = true;
            // The caption depends on the active covers, so it is looked at again after each change
            // to them. Here it appears with the first lock.
            ShowCaption();
            cover.Stretch = new Vector2(1, 0);
            World.Tweens.Stretch(cover, Vector2.One, .15f).Eased(Ease.OutBack);
            _sounds.Play(Sound.G021_SE_VoltarisLock);
            yield return .2f;
        }
    }

    /// <summary>Shows at once which rows so many pumpkins have opened.</summary>
    public void SetReelLock(int total)
    {
        (_total, _opened) = (total, _needed.Count(needed => total >= needed));
        // Sets only whether a cover is active, not its alpha, and so relies on a Clear before it.
        // The missing count stops at 0: with 8 needed and 10 there, it shows 0 and the cover is
        // off.
        foreach (var (row, (cover, missing, _)) in _locks.Index())
        {
            cover.Active = total < _needed[row];
            missing.Set(Math.Max(0, _needed[row] - total));
        }

        _tower.Open(OpenPart, isSeen: false);
        ShowCaption();
    }

    /// <summary>The locks count down, and those that have enough open one after another.</summary>
    public void UpdataReelLockNum(int total)
    {
        if (total == _total)
        {
            return;
        }

        _total = total;
        foreach (var (row, (_, missing, _)) in _locks.Index())
        {
            missing.Set(Math.Max(0, _needed[row] - total));
            // Two loops of .15 s fill the .3 s that the opening routine waits first, so a row
            // opens only when its number has come to rest.
            World.Tweens.Stretch(missing.Node, new Vector2(1.5f), StepTime / 2).Loops(2, true);
        }

        // The routine is not waited for; the caller goes on while rows are still opening.
        Run(UpdateReelLockNumAnimation(total));
    }

    public void ShowRemainFrame(int left)
    {
        _sounds.Play(Sound.G021_SE_VoltarisSpinRemaining);
        _spinsLeft.Active = true;
        ShowRemainingTimes(left);
    }

    public void ShowRemainingTimes(int left) => _sign.Show(iCurrentRemainingTimes = left);

    public void ShowRemainEffect() => _signShine.Play();

    public void ShowWinFrame(decimal win)
    {
        (_spinsLeft.Active, WinFrame.Active) = (false, true);
        _win.SetNumberImmediately(win, false);
    }

    public void WinFrameAddMoneyByCoin(decimal add)
    {
        _winShine.Play();
        // Rolls from the number on show to the old target plus the new worth, so nothing is lost
        // when a roll is cut short. With 7 on show on the way to 10, adding 5 rolls from 7 to 15.
        _win.SetNumber(_win.m_decNowNum, _win.m_decEndNum + add, StepTime, bEnabled: true, callback: null, loop: false);
    }

    /// <summary>Shade and chain lie below the pumpkins that wait in the row, and the count beside it.</summary>
    private static (Node Cover, Label Missing, G021_VoltarisUnlockEffect Burst) AddLock(Node board, ReelsView view, SlotTheme theme, int row)
    {
        var place = new Node(board, "row") { SiblingIndex = board.Child("coins")!.SiblingIndex }.Stands(Row(view.Wide), Row(view.Upright));
        var cover = new Node(place, "lock").Fill();
        _ = new Image(new Node(cover, "dark").Fill(), board.World.Art.White) { Color = PanelKit.Dark.Fade(.6f) };
        var chain = new Node(cover, "chain") { AnchorMin = new(0, .5f), AnchorMax = new(1, .5f), SizeDelta = new(0, 44) };
        _ = new Image(chain, board.World.Art[theme.Own("chain")]);
        var sign = new Node(cover, "sign") { AnchorMin = new(1, .5f), AnchorMax = new(1, .5f), SizeDelta = new(SignWidth, 98), Position = new(SignAside, 0) };
        BarKit.Field(sign, 0, 0, SignWidth, 98);
        sign.Picture("kit/lock", 12, 8, 50);
        var missing = sign.Text("", 116, 36, Looks.BigReward with { Size = 60, Edge = 9 });
        sign.Text("", SignWidth / 2, 76, new TextLook(27, Edge: 4), fit: SignWidth - 18).Says("g021_unlock").Node.Name = "caption";
        // The burst hangs on the row and not on the cover. The cover fades and is switched off
        // after .3 s, while the burst runs for .6 s and would be cut off with it.
        return (cover, missing, new G021_VoltarisUnlockEffect(place));

        // Takes the place of the first cell in the row and widens it to all reels.
        Place Row(ReelForm form) => form.Cell(0, row) with { Width = form.Reels.W };
    }

    private void ShowCaption() => _caption.Active = World.Screen.Upright && _locks.Any(row => row.Cover.Active);

    /// <summary>Upright, lock and number stand alone beside their row.</summary>
    private void PlaceLocks()
    {
        bool upright = World.Screen.Upright;
        foreach (var (cover, _, _) in _locks)
        {
            var (sign, chain) = (cover.Child("sign")!, cover.Child("chain")!);
            sign.Child("caption")!.Active = !upright;
            sign.Scale = upright ? _tower.Unstretched * UprightSign : Vector2.One;
            sign.Position = new Vector2(upright ? 74 : SignAside, 0);
            sign.SizeDelta = sign.Child("field")!.At(0, 0, upright ? 166 : SignWidth, upright ? 72 : 98).SizeDelta;
            chain.Scale = new Vector2(1, upright ? _tower.Unstretched.Y : 1);
        }

        ShowCaption();
    }

    /// <summary>Opens the rows that have enough pumpkins. This runs beside the spins, and may still do so when the next one has counted.</summary>
    private IEnumerator<Wait> UpdateReelLockNumAnimation(int total)
    {
        yield return StepTime;
        // Opens every row the total is enough for. With needs of 8 and 12, a jump from 5 to 13
        // opens the first row after .3 s and the second .6 s later.
        while (_opened < _needed.Length && total >= _needed[_opened])
        {
            // _opened moves on before the next wait, so when two of these routines overlap, the
            // other one goes on with the following row and none is opened twice.
            var (cover, _, burst) = _locks[_opened++];
            _sounds.Play(Sound.G021_SE_VoltarisUnlock);
            burst.ShowUnlockEffect();
            _tower.Open(OpenPart, isSeen: true);
            World.Tweens.Fade(cover, 0, StepTime).OnComplete(() =>
            {
                // Must come before ShowCaption, which would still count this cover as a lock.
                cover.Active = false;
                ShowCaption();
            });
            yield return 2 * StepTime;
        }
    }
}
