/*
 * Shows the multiplier on two layers: a dark coal marked "?X" and, over it, a lit one with the
 * number, faded in and out by its alpha. One Animator on the coal plays all the clips, so a new
 * state replaces the last. In each spin G023_SuperFreeGame calls the disappearance at the start
 * and the appearance with the result, and the win loop then chooses between the win clip and the
 * still one.
 */
namespace Kavora.Games.G023;

/// <summary>The coal at the foot of the middle wild. It lies dark while the reels turn, and flares up with the multiplier of each spin.</summary>
public sealed class G023_SuperFreeGameWildControl
{
    /// <summary>
    /// G023_SuperFreeGame also waits this long before the imp's show, so clip and wait stay equal.
    /// </summary>
    public const float AppearTime = .8f;

    private const string Idle = "idle";
    private const string Appear = "word_appear";
    private const string Disappear = "word_disappear";
    private const string Win = "win";
    private const float Size = 164;

    /// <summary>
    /// Tracks find their node by name, so "lit" must match the child made in the constructor. In
    /// the appearance the coal shakes up to .26, while the lit layer stays hidden until .2 and is
    /// full at .35.
    /// </summary>
    private static readonly ClipSet WildClips = new(
        "multiplier",
        new Clip(Idle, 1, false, new Track("lit", Moves.Alpha, (0, 0), (1, 0))),
        new Clip(Appear, AppearTime, false,
            new Track("lit", Moves.Alpha, (0, 0), (.2f, 0), (.35f, 1)),
            new Track("", Moves.Angle, (0, 0), (.06f, 9), (.12f, -9), (.18f, 9), (.26f, 0)),
            new Track("", Moves.Scale, (0, 1), (.2f, .8f), (.45f, 1.7f, Ease.Out), (AppearTime, 1, Ease.In))),
        new Clip(Disappear, .5f, false, new Track("lit", Moves.Alpha, (0, 1), (.5f, 0)), new Track("", Moves.Scale, (0, 1), (.25f, .86f), (.5f, 1))),
        new Clip(Win, .85f, true,
            new Track("lit", Moves.Alpha, (0, 1), (.85f, 1)),
            new Track("", Moves.Scale, (0, 1), (.2f, 1.2f, Ease.Out), (.85f, 1)),
            new Track("", Moves.Angle, (0, 0), (.2f, 5), (.5f, -4), (.85f, 0))));

    private readonly Animator _aniWild;
    private readonly Label _txtWildMulti;

    public G023_SuperFreeGameWildControl(Node cell, SlotTheme theme)
    {
        var coal = new Node(cell, "coal");
        coal.Picture(theme.Own("coal"), -Size / 2, -Size / 2, Size);
        coal.Text("?X", 0, 6, new TextLook(48, Edge: 8));
        var lit = new Node(coal, "lit");
        lit.Picture(theme.Own("coal-lit"), -Size / 2, -Size / 2, Size);
        _txtWildMulti = lit.Text("", 0, 6, new TextLook(66, Edge: 12), fit: 130);
        _aniWild = new Animator(coal, WildClips, Idle);
    }

    public void InitWild() => _aniWild.Play(Idle, 0);

    public void ShowWildWordAppear(int multiplier)
    {
        _txtWildMulti.Text = FormattableString.Invariant($"{multiplier}X");
        _aniWild.Play(Appear, 0);
    }

    /// <summary>
    /// The disappearance begins with the lit layer at full alpha, so from idle it would flash up a
    /// number first.
    /// </summary>
    public void ShowWildWordDisappear() => _aniWild.Play(_aniWild.State is Appear or Win ? Disappear : Idle, 0);

    public void ShowWildWin() => _aniWild.Play(Win, 0);

    /// <summary>The coal burns on, but stands still.</summary>
    public void InitShowWildWin() => _aniWild.Play(Appear, 1);
}
