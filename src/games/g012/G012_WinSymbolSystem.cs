/*
 * Plays symbol animations on the visible cells and treats a tall macaw as one figure per reel
 * instead of separate cells. IsTall finds such a macaw, IsAlive takes its cells out of the base
 * class's handling, and PlayTall hides the reel's sprite and animates a figure in its place.
 * HideAll undoes that swap, so it has to follow any PlayTall before the reel's own face can be
 * seen again.
 */
using System.Numerics;

namespace Kavora.Games.G012;

/// <summary>What happens on the visible cells: wins, landing symbols and the show of what has won a feature. A tall macaw moves as a whole.</summary>
public sealed class G012_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 1.2f;

    /// <summary>
    /// Every track ends at .6, the clip's length, on the value it began with (scale 1, angle 0), so
    /// the figure finishes in its resting pose.
    /// </summary>
    private static readonly Clip Greeting = new(
        SymbolMotions.Hint,
        .6f,
        false,
        new Track("body", Moves.Scale, (0, 1), (.15f, 1.18f, Ease.Out), (.35f, .97f), (.6f, 1)),
        new Track("body", Moves.Angle, (0, 0), (.15f, 7), (.35f, -5), (.6f, 0)),
        new Track("tail", Moves.ScaleX, (0, 1), (.2f, 1.3f, Ease.Out), (.6f, 1)));

    private readonly G012_GameManager _hub;
    private readonly ReelsView _view;
    private readonly SymbolFigure[] _tall;
    private readonly ClipSet _tallMotions;

    internal G012_WinSymbolSystem(Node node, ReelsView view, G012_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        (_hub, _view) = (hub, view);
        var macaws = view.NewLayer("macaws");
        _ = new RectMask(macaws);
        _tall = [.. view.Reels.Select((_, reel) => new SymbolFigure(new Node(view.OnCell(macaws, reel, 1), "macaw")))];
        // One set, built from reel 0's first long sprite, serves the figures of all reels.
        _tallMotions = SymbolMotions.Of(hub.reelMgr.m_vecReel[0].m_reelData.m_vecReelSprite_Long[0], "high", Greeting);
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        // Distinct starts a reel's figure once even if several winning points lie on the same
        // macaw; without a win table nothing plays.
        foreach (int reel in (showWinFace?.Points ?? []).Where(IsTall).Select(point => point.X).Distinct())
        {
            PlayTall(reel, SymbolMotions.Win);
        }
    }

    public void ShowSpecialAppearAni(int reelNo) => Land(reelNo, G012_SlotMainGame.IsSpecial);

    public void ScatterEnterShow() => Cheer(showWinFace);

    /// <summary>
    /// Needs showWinFace set beforehand, as the respin's intro does; if it is null the screen only
    /// darkens.
    /// </summary>
    public void TitanexEnterShow()
    {
        Darken();
        foreach (var point in showWinFace?.Points ?? [])
        {
            Figures.Play(point.X, point.Y, SymbolMotions.Fire);
        }
    }

    /// <summary>Chillis that win the respin blaze up and tremble.</summary>
    internal static void TeachChilli(SlotTheme theme) => theme.Teach(G012_SlotMainGame.Chilli, new Clip(
        SymbolMotions.Fire,
        .4f,
        true,
        new Track("fire", Moves.ScaleX, (0, 1.2f), (.1f, 1.4f), (.2f, 1.15f), (.3f, 1.35f), (.4f, 1.2f)),
        new Track("fire", Moves.ScaleY, (0, 1.5f), (.1f, 1.25f), (.2f, 1.6f), (.3f, 1.3f), (.4f, 1.5f)),
        new Track("fire", Moves.Y, (0, 24)),
        new Track("", Moves.Angle, (0, -4), (.1f, 4), (.2f, -4), (.3f, 4), (.4f, -4))));

    /// <summary>The macaw that has slid into view spreads its tail.</summary>
    internal void ShowMacawHint(int reel)
    {
        // Only the cell in row 1 is asked, so a reel without a tall macaw there stays still.
        if (IsTall(new Gs.SymbolPoint { X = reel, Y = 1 }))
        {
            PlayTall(reel, SymbolMotions.Hint);
        }
    }

    /// <summary>While their pay is counted the stars are lit, or dance beside the other wins.</summary>
    internal void ShowPayingStars(Gs.WinScreenTable stars)
    {
        if (IsCelebrating)
        {
            Dance(stars);
            return;
        }

        Figures.Stop();
        _view.Shade.Node.Active = true;
        foreach (var star in stars.Points)
        {
            CellOf(star)?.Show();
        }
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => !IsTall(cell);

    protected override void HideAll()
    {
        base.HideAll();
        for (int reel = 0; reel < _tall.Length; reel++)
        {
            _tall[reel].Hide();
            // Looks the face up anew, so longSymbolFaceNum must still be what it was in PlayTall,
            // or another face is made visible and the hidden one stays hidden.
            TallFace(reel).m_spSymbol.Node.Visible = true;
        }
    }

    private ReelFace TallFace(int reel) => _hub.reelMgr.m_vecReel[reel].m_vecReelFace[_hub.reelMgr.m_vecReel[reel].longSymbolFaceNum];

    /// <summary>
    /// The symbol alone is not enough: the reel's long face must also carry that reel's first long
    /// sprite, compared by reference.
    /// </summary>
    private bool IsTall(Gs.SymbolPoint point) =>
        FaceAt(point.X, point.Y).m_iReelFaceSymbol == G012_SlotMainGame.Macaw
        && ReferenceEquals(TallFace(point.X).m_spSymbol.Picture, _hub.reelMgr.m_vecReel[point.X].m_reelData.m_vecReelSprite_Long[0]);

    private void PlayTall(int reel, string motion)
    {
        int row = _hub.reelMgr.m_vecReel[reel].longSymbolFaceNum - G012_SlotMainGame.FirstVisibleFace;
        var sprite = TallFace(reel).m_spSymbol;
        sprite.Node.Visible = false;
        var figure = _tall[reel];
        // The bottom visible row gives offset 0 and each row above adds one face height: with
        // three rows, row 2 gives 0 and row 0 gives two heights.
        figure.Node.Position = new Vector2(0, (G012_SlotMainGame.VisibleRows - 1 - row) * _view.FaceHeight * World.PixelsPerUnit);
        figure.Take(sprite.Picture, _tallMotions);
        figure.Play(motion);
    }
}
