/*
 * Shows the respin's winnings and rounds on two signs, and lifts a hoard that belongs to the
 * respin's house. Amounts and rounds come ready from the caller; the count of prizes is the one
 * number kept here, and it sets the hoard's height. Restore sets that count at once, and AddWin
 * goes on from it with effects and a rise.
 */
using System.Numerics;

namespace Kavora.Games.G032;

/// <summary>Beside the respin's board: two signs that drop in, with what it has won and its rounds, and the hoard that grows below them.</summary>
public sealed class RespinBoxes
{
    /// <summary>
    /// Also the delay of the second sign, which thus starts as the first one lands; both are down
    /// after .6 seconds.
    /// </summary>
    private const float DropTime = .3f;
    private const float DropHeight = 700;

    private const float LowestHoard = -34;
    private const float PrizeHeight = 6;
    private const int MostPrizes = 12;
    private const float RiseTime = .4f;
    private const float BootSize = 62;

    private readonly Node _hoard;
    private readonly Node _rtBoxB;
    private readonly Node _rtBoxS;
    private readonly Label _win;
    private readonly Label _rounds;
    private readonly Node _boot;
    private readonly OneShot _winEffect;
    private readonly OneShot _roundsEffect;

    private int _prizes;

    public RespinBoxes(SlotStage stage)
    {
        var (screen, theme) = (stage.Screen, stage.Theme);
        _hoard = stage.HouseOf(SlotStage.Respin).Piece("prop-treasure")!;
        (_rtBoxS, _rounds, _roundsEffect) = Build(screen, theme, "g032_round", new Place(160, 290, 240, 150, 1.1f), new Place(8, 290, 240, 150, 1.15f));
        (_rtBoxB, _win, _winEffect) = Build(screen, theme, "slot_you_win", new Place(96, 110, 240, 150, 1.4f), new Place(436, 290, 240, 150, 1.15f));
        // Centred on 120, 93, the same point as the rounds' number, so the two must take turns:
        // HideRound and ShowRound switch them.
        _boot = _rounds.Node.Parent!.Picture(theme.Own("golden-boot"), 120 - BootSize / 2, 93 - BootSize / 2, BootSize).Node;
        Hide();
    }

    /// <summary>Where collected prizes fly.</summary>
    public Node Target => _win.Node;

    public void Hide() => _rtBoxB.Active = _rtBoxS.Active = false;

    public void DropBox(bool bImmediately)
    {
        _rtBoxB.Active = _rtBoxS.Active = true;
        if (!bImmediately)
        {
            Drop(_rtBoxB, 0);
            Drop(_rtBoxS, DropTime);
        }
    }

    /// <summary>Shows what has been won before, with so many prizes.</summary>
    public void Restore(decimal win, int prizes)
    {
        Tell(win);
        _hoard.Shift = new Vector2(0, HeightOf(_prizes = prizes));
    }

    /// <summary>One more prize has come.</summary>
    public void AddWin(decimal win)
    {
        Tell(win);
        _winEffect.Play();
        _win.Node.Bump();
        // Counts the prize first, then rises to the new height: the fourth prize lifts the hoard
        // from -16 to -10.
        _hoard.World.Tweens.Shift(_hoard, new Vector2(0, HeightOf(++_prizes)), RiseTime).Eased(Ease.OutBack);
    }

    /// <summary>Before the first round is told, the symbol that has won the respin stands there.</summary>
    public void HideRound()
    {
        _rounds.Text = "";
        _boot.Active = true;
    }

    public void ShowRound(uint round, uint rounds)
    {
        _rounds.Text = FormattableString.Invariant($"{round} / {rounds}");
        _boot.Active = false;
    }

    /// <summary>The count is about to change.</summary>
    public void LightRound() => _roundsEffect.Play();

    /// <summary>
    /// The height stops growing at twelve prizes, at -34 + 6 * 12 = 38, though the count itself
    /// runs on.
    /// </summary>
    private static float HeightOf(int prizes) => LowestHoard + PrizeHeight * Math.Min(prizes, MostPrizes);

    /// <summary>
    /// Rounds to whole numbers for show, so 1234567.8 reads 1,234,568.
    /// </summary>
    private void Tell(decimal win) => _win.Text = win.ToString("N0", System.Globalization.CultureInfo.InvariantCulture);

    private static void Drop(Node box, float delay)
    {
        // Set before the delay begins, so the second sign waits up there instead of standing in
        // its place and then jumping.
        box.Position = new Vector2(0, DropHeight);
        box.World.Tweens.To(() => box.Position.Y, y => box.Position = new Vector2(0, y), 0, DropTime, box).Eased(Ease.Linear).After(delay);
    }

    private static (Node Box, Label Number, OneShot Effect) Build(Node screen, SlotTheme theme, string title, Place wide, Place upright)
    {
        // The box fills the screen and the sign has its place inside it. Drop moves the box, so
        // the sign's places for the two forms stay untouched.
        var box = new Node(screen, "box").Fill();
        var sign = box.Picture(theme.Own("round-box"), 0, 0).Node.Stands(wide, upright);
        var effect = OneShotKit.Flash(sign, 120, 92, 260, .6f);
        sign.Text("", 120, 50, new TextLook(22, Edge: 5), fit: 170).Says(title);
        return (box, sign.Text("", 120, 93, new TextLook(42, Face.Gold, 8), fit: 168), effect);
    }
}
