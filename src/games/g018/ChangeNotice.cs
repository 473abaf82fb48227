/*
 * Shows a board over the dimmed reels on which the chosen animals gallop towards an arrow. The
 * constructor builds it once, hidden, with one running picture for each entry of
 * G018_GameData.Animals. Show then reuses those pictures: it picks and spaces them, slides the
 * herd in, throws the board off the screen and hides everything. Showings share these nodes, so
 * one has to end before the next begins.
 */
using System.Numerics;

namespace Kavora.Games.G018;

/// <summary>Tells over the reels which animals are about to turn into buffalos: they gallop towards one.</summary>
public sealed class ChangeNotice
{
    /// <summary>
    /// Seconds for which the herd slides and the board waits, so the herd arrives just as the board
    /// leaves.
    /// </summary>
    private const float Stays = 2;

    /// <summary>The animals stand side by side in a field of this width, left of the arrow.</summary>
    private const float Field = 456;

    private const float Largest = 176;

    private static readonly ClipSet Gallop = new("gallop", new Clip(
        "run",
        .4f,
        true,
        new Track("", Moves.Y, (0, 0), (.2f, 16, Ease.Out), (.4f, 0, Ease.In)),
        new Track("", Moves.Angle, (0, 5), (.2f, -5), (.4f, 5))));

    private readonly Node _screen;
    private readonly Node _dark;
    private readonly Node _board;
    private readonly Node _herd;
    /// <summary>
    /// Indexed by kind, in the order of G018_GameData.Animals; Show relies on that.
    /// </summary>
    private readonly Image[] _animals;

    public ChangeNotice(Node screen, SlotTheme theme)
    {
        _screen = new Node(screen, "change-notice") { Active = false }.Fill();
        _dark = PanelKit.Dim(_screen, .66f).Node;
        _board = new Node(_screen, "place").Stands(new Place(194, 258, 860, 264), new Place(32, 550, 860, 264, .764f));
        var panel = new Node(_board, "board").Fill();
        var notice = new NoticeBoard(panel, theme, theme.Guest("buffalo"), "g018_stampede");
        notice.Seat(272, 380, 286, -244);
        notice.Ribbon!.Position += new Vector2(-120, 0);
        _herd = panel.Box("herd", 32 + Field / 2, 154, 0, 0);
        _animals = [.. G018_GameData.Animals.Select(animal => new FittedImage(new Node(_herd, "animal"), theme.World.Art[animal]))];
        foreach (var animal in _animals)
        {
            _ = new Animator(animal.Node, Gallop, "run");
        }

        panel.Picture(theme.Own("change-arrow"), 486, 104, 100);
    }

    /// <param name="kinds">The animals, counted from 0.</param>
    public IEnumerator<Wait> Show(int[] kinds)
    {
        float step = Field / kinds.Length;
        float size = MathF.Min(Largest, step);
        // One animal or two are capped at 176 and stand 211.2 apart; four get 456 / 4 = 114 each
        // and touch. An empty array divides to infinity, is capped likewise and shows no animal.
        step = MathF.Min(step, 1.2f * size);
        for (int kind = 0; kind < _animals.Length; kind++)
        {
            int place = Array.IndexOf(kinds, kind);
            _animals[kind].Enabled = place >= 0;
            _animals[kind].Node.SizeDelta = new Vector2(size);
            _animals[kind].Node.Position = new Vector2((place - (kinds.Length - 1) / 2f) * step, 0);
        }

        var tweens = _board.World.Tweens;
        _screen.Active = true;
        _board.Rest();
        _dark.Alpha = 0;
        tweens.Fade(_dark, 1, .3f);
        _herd.Shift = new Vector2(-70, 0);
        tweens.Shift(_herd, Vector2.Zero, Stays);
        yield return Stays;
        tweens.Stretch(_board, new Vector2(.5f), 1);
        tweens.Shift(_board, new Vector2(0, 900), 1).Eased(Ease.InBack);
        // Starts halfway, so the dimming ends together with the board's flight.
        tweens.Fade(_dark, 0, .5f).After(.5f);
        yield return 1;
        tweens.Kill(_board);
        _screen.Active = false;
    }
}
