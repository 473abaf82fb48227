using System.Numerics;

namespace Kavora.Games.G039;

/// <summary>What a bingo shows besides its card: the gumball machine that gives marks away, the banner and the winner board.</summary>
internal sealed class BingoBoards
{
    private const float PopTime = .35f;
    private const float BannerTime = 2.77f;

    public BingoBoards(Node screen, ReelsView reels, SlotTheme theme)
    {
        var layer = reels.NewLayer("bingo-boards");
        Gift = Hidden(layer, "gift");
        Gift.Figure(theme.Own("gumball-machine"), -150, -190, 300);
        PanelKit.Ribbon(Gift, "", -250, 90, 500, new Place(-250, 90, 500, 96)).Says("g039_gift");

        Winner = Hidden(layer, "winner");
        Winner.Bar("kit/panel-nineslice", -230, -100, 460, 230);
        PanelKit.Ribbon(Winner, "", -250, -150, 500, new Place(-250, -150, 500, 96)).Says("g039_winner");
        Number = new NumberAnimation_UGUI(Winner.Text("", 0, 28, new TextLook(76, Face.Gold, 14), fit: 390).Node);

        var banner = new Node(screen, "banner").Fill();
        PanelKit.Dim(banner, .7f);
        var word = new Node(banner, "word");
        EffectKit.Rays(word, 0, 0, 1200, .8f);
        EffectKit.Confetti(word, -400, -360, 800, 720, 60);
        foreach (var (place, letter) in "BINGO".Index())
        {
            var ball = word.Box(letter.ToString(), (place - 2) * 136, 0, 0, 0);
            ball.Picture(theme.Own("gumball"), -78, -78, 156).Color = Color.Hex(Balls[place]);
            ball.Text(letter.ToString(), 0, 0, new TextLook(104, Edge: 16));
        }

        Banner = new OneShot(banner, new Clip(
            "bingo", BannerTime, false,
            [
                new Track("", Moves.Alpha, (0, 0), (.2f, 1), (2.2f, 1), (2.6f, 0)),
                new Track("word", Moves.Scale, (2.1f, 1), (2.6f, 1.8f, Ease.In)),
                .. "BINGO".Select((letter, place) => new Track("word/" + letter, Moves.Y, (place * .12f, 700), (.7f + place * .12f, 0, Ease.OutBounce))),
            ]));
    }

    public Node Gift { get; }

    public Node Winner { get; }

    public NumberAnimation_UGUI Number { get; }

    public OneShot Banner { get; }

    private static ReadOnlySpan<uint> Balls => [0xFF4A5A, 0xFFC93C, 0x6FE04A, 0x3CC8FF, 0xB070FF];

    /// <summary>A board springs up or shrinks away.</summary>
    public static IEnumerator<Wait> Pop(Node board, bool isShown)
    {
        board.Active = true;
        board.Stretch = new Vector2(isShown ? 0 : 1);
        board.World.Tweens.Stretch(board, new Vector2(isShown ? 1 : 0), PopTime).Eased(isShown ? Ease.OutBack : Ease.InBack);
        yield return GameWait.Seconds(PopTime);
        board.Active = isShown;
    }

    private static Node Hidden(Node layer, string name)
    {
        var board = new Node(layer, name) { Active = false };
        EffectKit.Rays(board, 0, 0, 700, .6f);
        return board;
    }
}
