using System.Numerics;

namespace Kavora.Games.G025;

/// <summary>Sticks drop on a reel and blow up; what is left is a vein of gold that covers it.</summary>
public sealed class G025_BoomReelAni : Component
{
    public const float FuseTime = 1.5f;
    public const float Between = .05f;

    private const float BlastTime = .7f;

    private static readonly Clip Burns = new(
        "burn",
        FuseTime + BlastTime,
        false,
        new Track("stick", Moves.Scale, (0, 0), (.25f, 1, Ease.OutBack), (1.1f, 1), (FuseTime, 1.3f), (FuseTime + .02f, 0)),
        new Track("stick", Moves.Angle, (0, -40), (.3f, 0), (.6f, 10), (.8f, -10), (1, 12), (1.15f, -12), (1.3f, 14), (FuseTime, -14)),
        new Track("boom", Moves.Scale, (0, 0), (FuseTime - .02f, 0), (FuseTime, .4f), (FuseTime + BlastTime, 1.2f, Ease.Out)),
        new Track("boom", Moves.Alpha, (0, 1), (FuseTime + BlastTime / 2, 1), (FuseTime + BlastTime, 0)));

    private readonly OneShot[] BoomObj;

    public G025_BoomReelAni(Node mines, Node blasts, ReelsView view, SlotTheme theme, int reel)
        : base(new Node(blasts, "blast"))
    {
        int rows = view.WinFrames[reel].Length;
        MineReel = mines.Picture(theme.Own("mine-reel"), 0, 0).Node.Stands(Column(view.Wide, reel), Column(view.Upright, reel));
        float size = Math.Min(view.Wide.CellWidth, view.Upright.CellWidth);
        _ = new Image(new Node(MineReel, "wild") { SizeDelta = new Vector2(size) }, World.Art[theme.Own("gold-nugget")]);
        MineReel.Active = false;
        BoomObj = [.. Enumerable.Range(0, rows).Select(row => AddPiece(view.OnCell(blasts, reel, row), theme, view.Wide.CellHeight))];
    }

    public Node MineReel { get; }

    public bool IsBlowing => BoomObj[0].Node.Active || BoomObj[^1].Node.Active;

    public void OpenBoomReel() => Run(Blow());

    private static Place Column(ReelForm form, int reel) => form.Cell(reel, 0) with { Height = form.Reels.H };

    private static OneShot AddPiece(Node cell, SlotTheme theme, float size)
    {
        const float Blast = 280;
        var piece = new Node(cell, "piece");
        piece.Picture(theme.Own("tnt-3"), -size / 2, -size / 2, size).Node.Name = "stick";
        piece.Picture(theme.Own("boom"), -Blast / 2, -Blast / 2, Blast);
        return new OneShot(piece, Burns);
    }

    private IEnumerator<Wait> Blow()
    {
        foreach (var piece in BoomObj)
        {
            piece.Play();
            yield return GameWait.Seconds(Between);
        }

        yield return GameWait.Seconds(FuseTime);
        MineReel.Active = true;
    }
}
