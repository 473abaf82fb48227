/*
 * Builds the row of reels, runes and frames for the tower and tells G017_StepGame what the reels
 * show. SetReelInit sets up a climb, Clear resets the lights before each spin, Land answers each
 * stop, and ShowCounting and HideCounting frame the symbols that count. All of them judge a reel
 * by SymbolOf, so their answers hold for a spin only once its reels have landed. AddStill draws
 * the same row without reels, through the same helpers, so that both pictures match.
 */
namespace Kavora.Games.G017;

/// <summary>The five reels beside the tower. Each shows one symbol, and has its own rune above it.</summary>
public sealed class G017_Text_ReelMgr_StepGame : Text_ReelMgr
{
    private const int Reels = 5;
    /// <summary>
    /// Symbols 16 to 20 are the runes, one for each reel from the left; 21 to 24 are the steps.
    /// </summary>
    private const int FirstRune = 16;
    private const int OneStep = 21;
    private const int FourSteps = 24;
    /// <summary>
    /// Index of the face that is read as the reel's result. Each reel is built with one face more
    /// than this number, so it is the last of three.
    /// </summary>
    private const int StepGameFacePos = 2;
    private const float Cell = 96;
    private const float Pitch = 102;
    private const float Left = 28;
    private const float Upper = 52;
    private const float Unmatched = .55f;

    private readonly List<Node> _runes = [];
    private readonly List<Node> _reelAnim = [];

    public G017_Text_ReelMgr_StepGame(Node place, SlotTheme theme)
        : base(BoardOn(place))
    {
        var pace = ReelPace.Normal;
        (m_iCanShowStopTimes, m_iFirstStopTimes, m_iRestStopTimes) = (pace.CanStopAfter, pace.First, pace.Rest);
        Picture[] pictures = [.. Enumerable.Range(0, FourSteps + 1).Select(symbol => theme.Symbol(PictureOf(symbol), Cell, "mid"))];
        // One ReelData serves all five reels, so a change to it reaches each of them.
        var data = ReelBuilder.Fill(new ReelData(new Node(Node, "data")), pictures, Cell / World.PixelsPerUnit, 0, pace);
        for (int reel = 0; reel < Reels; reel++)
        {
            var cell = AddCell(Node, World.Art[theme.Piece("slot-kit/reel-strip")], reel);
            var faces = CellKit.Faces(cell, new SymbolSet(pictures, new Rect[pictures.Length]), data.m_fReelFaceHeight, StepGameFacePos + 1);
            m_vecReel.Add(new Text_Reel(cell) { m_reelData = data, m_vecReelFace = [.. faces.Select(ReelBuilder.TextFace)] });
            // The frame stands out 12 on each side of the cell: 96 + 24 = 120.
            _runes.Add(AddRune(Node, theme, reel));
            _reelAnim.Add(new Image(Node.Box("counts", LeftOf(reel) - 12, Upper - 12, Cell + 24, Cell + 24), World.Art["slot-kit/win-frame"]).Node);
        }
    }

    /// <summary>
    /// True only if all five fit, that is 16, 17, 18, 19 and 20 from left to right; the same runes
    /// in another order do not count.
    /// </summary>
    public bool ShowsOwnRunes => Enumerable.Range(0, Reels).All(ShowsOwnRune);

    /// <summary>The reels and runes at the start of a climb, for the still picture round the closed gate.</summary>
    public static void AddStill(Node place, SlotTheme theme, Picture strip)
    {
        var board = BoardOn(place);
        for (int reel = 0; reel < Reels; reel++)
        {
            var face = theme.Symbol(PictureOf(FirstRune + reel), Cell, "mid");
            var cell = AddCell(board, strip, reel);
            _ = new Image(cell.Box("face", (Cell - face.Width) / 2, (Cell - face.Height) / 2, face.Width, face.Height), face);
            AddRune(board, theme, reel).Alpha = Unmatched;
        }
    }

    /// <summary>Puts the runes in the order that wins the greatest jackpot.</summary>
    public void SetReelInit()
    {
        for (int reel = 0; reel < Reels; reel++)
        {
            m_vecReel[reel].SetReelFaceInit([.. Enumerable.Repeat(new Gs.ReelSymbol { Id = FirstRune + reel }, StepGameFacePos + 1)]);
        }

        // The reels now show their own runes, yet the runes above stay dim, since only Land lights
        // them.
        Clear();
    }

    /// <summary>Steps hop, and a rune that has found its reel lights up above it.</summary>
    public void Land(int reel)
    {
        if (ShowsOwnRune(reel))
        {
            _runes[reel].Alpha = 1;
            _runes[reel].Bump(1.5f);
        }
        else if (SymbolOf(reel) >= OneStep)
        {
            m_vecReel[reel].Node.Bump(1.15f);
        }
    }

    /// <summary>Frames the symbols that make the coin climb.</summary>
    public void ShowCounting()
    {
        for (int reel = 0; reel < Reels; reel++)
        {
            // A rune alone moves no coin, so it is framed only when the whole row fits.
            _reelAnim[reel].Active = SymbolOf(reel) >= OneStep || ShowsOwnRunes;
        }
    }

    public void HideCounting() => _reelAnim.ForEach(frame => frame.Active = false);

    public void Clear()
    {
        HideCounting();
        _runes.ForEach(rune => rune.Alpha = Unmatched);
    }

    private static Node BoardOn(Node place) => place.Box("step-reels", 0, 0, 560, 176);

    /// <summary>
    /// Cells of 96 at a pitch of 102 leave gaps of 6; the last one ends at 28 + 408 + 96 = 532,
    /// which keeps 28 free on the right of the 560 board as well.
    /// </summary>
    private static float LeftOf(int reel) => Left + reel * Pitch;

    private static Node AddCell(Node board, Picture strip, int reel)
    {
        var cell = board.Box("reel", LeftOf(reel), Upper, Cell, Cell);
        _ = new Image(cell, strip);
        return cell;
    }

    /// <summary>
    /// 22 from the cell's edge centres a rune of 52 over a cell of 96.
    /// </summary>
    private static Node AddRune(Node board, SlotTheme theme, int reel) =>
        board.Picture(theme.Own(PictureOf(FirstRune + reel)), LeftOf(reel) + 22, -2, 52).Node;

    /// <summary>
    /// Symbols below 16 share the picture of the first rune, so each index of the picture list has
    /// one: 3 gives rune-16, 18 gives rune-18 and 22 gives step-22.
    /// </summary>
    private static string PictureOf(int symbol) => FormattableString.Invariant($"{(symbol < OneStep ? "rune" : "step")}-{Math.Max(symbol, FirstRune)}");

    private int SymbolOf(int reel) => m_vecReel[reel].Faces[StepGameFacePos].m_iReelFaceSymbol;

    private bool ShowsOwnRune(int reel) => SymbolOf(reel) == FirstRune + reel;
}
