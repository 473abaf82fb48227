/*
 * Builds the pieces shown around a bingo card: a gift board with the gumball machine, a winner
 * board with its running number, and a banner that spells the word in falling balls. The
 * constructor makes them all and leaves both boards hidden. Callers then show or hide a board with
 * Pop, throw a ball from the machine with ThrowBall, play Banner, and use EdgeToward to aim flying
 * coins at the winner board's rim.
 */
using System.Numerics;

namespace Kavora.Games.G039;

/// <summary>What a bingo shows besides its card: the gumball machine that gives marks away, the banner and the winner board.</summary>
internal sealed class BingoBoards
{
    private const float PopTime = .35f;
    private const float BannerTime = 2.767f;

    private static readonly Vector2 HalfPanel = new(230, 115);

    private readonly Node _machine;
    private readonly string _ball;

    public BingoBoards(Node screen, ReelsView reels, SlotTheme theme)
    {
        _ball = theme.Own("gumball");
        var layer = reels.NewLayer("bingo-boards");
        Gift = Hidden(layer, "gift");
        _machine = Gift.Figure(theme.Own("gumball-machine"), -150, -190, 300);
        PanelKit.Ribbon(Gift, "", -250, 90, 500, new Place(-250, 90, 500, 96)).Says("g039_gift");

        Winner = Hidden(layer, "winner");
        objWinnerBoardHitFx = OneShotKit.Payout(Winner, 0, 0, 760, .6f);
        Winner.Bar("kit/panel-nineslice", -HalfPanel.X, 15 - HalfPanel.Y, 2 * HalfPanel.X, 2 * HalfPanel.Y);
        PanelKit.Ribbon(Winner, "", -250, -150, 500, new Place(-250, -150, 500, 96)).Says("g039_winner");
        _ = new FrameLights(Winner.Box("lights", -216, -86, 432, 200), theme.Colour("accentLight", 0xFF9BCB)) { Fast = true };
        Number = new NumberAnimation_UGUI(Winner.Text("", 0, 28, new TextLook(76, Face.Gold, 14), fit: 390).Node);

        var banner = new Node(screen, "banner").Fill();
        PanelKit.Dim(banner, .7f);
        var word = new Node(banner, "word");
        EffectKit.WinBeams(word, 0, 0, 1200, .8f);
        EffectKit.Confetti(word, -400, -360, 800, 720, 60);
        foreach (var (place, letter) in "BINGO".Index())
        {
            var ball = word.Box(letter.ToString(), (place - 2) * 136, 0, 0, 0);
            ball.Picture(_ball, -78, -78, 156).Color = Color.Hex(Balls[place]);
            ball.Text(letter.ToString(), 0, 0, new TextLook(104, Edge: 16));
        }

        // Letters start .12 s apart, so the fifth lands at .7 + 4 x .12 = 1.18 s, before the word
        // swells at 1.7 s. The tracks find each ball by its letter, which works as no letter
        // occurs twice.
        Banner = new OneShot(banner, new Clip(
            "bingo", BannerTime, false,
            [
                new Track("", Moves.Alpha, (0, 0), (.2f, 1), (2, 1), (2.2f, 0)),
                new Track("word", Moves.Scale, (1.7f, 1), (2.2f, 1.8f, Ease.In)),
                .. "BINGO".Select((letter, place) => new Track("word/" + letter, Moves.Y, (place * .12f, 700), (.7f + place * .12f, 0, Ease.OutBounce))),
            ]));
    }

    /// <summary>
    /// Indexed by a letter's place in the banner, so at least five colours are needed; ThrowBall
    /// draws from the same list.
    /// </summary>
    public static ReadOnlySpan<uint> Balls => [0xFF4A5A, 0xFFC93C, 0x6FE04A, 0x3CC8FF, 0xB070FF];

    public Node Gift { get; }

    public Node Winner { get; }

    public NumberAnimation_UGUI Number { get; }

    /// <summary>The burst behind the winner board when coins reach it.</summary>
    public OneShot objWinnerBoardHitFx { get; }

    public OneShot Banner { get; }

    /// <summary>Where the winner board is reached by what flies to its number.</summary>
    public Vector2 EdgeToward(Vector2 from)
    {
        var middle = Number.Node.Position;
        var way = Winner.ToLocal(from) - middle;
        // The smaller ratio tells where the way from the middle meets the rim: for a way of (460,
        // 0) the parts are .5 and infinity, which gives a point 230 to the side. A start inside
        // the panel has ratios above 1, and the cap at 1 then returns the start itself.
        var parts = HalfPanel / Vector2.Abs(way);
        return Winner.ToWorld(middle + way * Math.Min(1, Math.Min(parts.X, parts.Y)));
    }

    /// <summary>A board springs up or shrinks away.</summary>
    public static IEnumerator<Wait> Pop(Node board, bool isShown)
    {
        // Made active before it grows, or the growth would not be seen; a shrinking board is put
        // out once its time is over.
        board.Active = true;
        board.Stretch = new Vector2(isShown ? 0 : 1);
        board.World.Tweens.Stretch(board, new Vector2(isShown ? 1 : 0), PopTime).Eased(isShown ? Ease.OutBack : Ease.InBack);
        yield return PopTime;
        board.Active = isShown;
    }

    /// <summary>The gumball machine jumps and spits out a ball.</summary>
    public void ThrowBall(Node to, float seconds)
    {
        _machine.Bump(1.15f);
        // Drawn once, so that the pictures of one throw share a colour.
        uint colour = Balls[Gift.World.Random.Range(0, Balls.Length)];
        Array.ForEach([.. ThrowKit.Throw(Gift.Parent!, _ball, 84, Gift, to, seconds).FindAll<FittedImage>()], ball => ball.Color = Color.Hex(colour));
    }

    private static Node Hidden(Node layer, string name)
    {
        var board = new Node(layer, name) { Active = false };
        EffectKit.WinBeams(board, 0, 0, 700);
        return board;
    }
}
