using System.Numerics;

namespace Kavora.Client;

/// <summary>One of several sets of reels. It has one form, with the middle of its frame on its object, and is moved and scaled as a whole.</summary>
public sealed class ReelSet
{
    private const float Tallest = 414;
    private const float WidthToHeight = 1.1f;

    private readonly Node _wide;

    /// <param name="hidden">Faces outside the window, half of them above it.</param>
    public ReelSet(Node on, SlotTheme theme, int reels, int rows, ReelPace pace, float winStep, int hidden = 4)
    {
        var form = new ReelForm(reels, rows, jackpotReel: false, upright: false, Tallest / rows * WidthToHeight);
        Size = new Vector2(form.Frame.Width, form.Frame.Height);
        Node = on.Box("set", 0, 0, 0, 0);
        _wide = Node.Box("wide", 0, 0, 0, 0);
        var sheet = _wide.Box("sheet", -form.Frame.X - Size.X / 2, -form.Frame.Y - Size.Y / 2, 1280, 720);
        View = ReelKit.Reels(sheet, theme, reels, rows, rows + hidden, onlyForm: form);
        Reels = ReelBuilder.TextReels(View, pace);
        Wins = new ReelSetWins(new Node(Node, "wins"), View, winStep);
        for (int reel = 0; reel < reels; reel++)
        {
            Reels.At(reel).m_iReelNum = reel;
        }
    }

    public Node Node { get; }

    /// <summary>How large the set's frame is before it is scaled.</summary>
    public Vector2 Size { get; }

    public ReelsView View { get; }

    public Text_ReelMgr Reels { get; }

    public ReelSetWins Wins { get; }

    /// <summary>Draws the reels out in width. Symbols keep their form.</summary>
    public void Widen(float width)
    {
        _wide.Scale = new Vector2(width, 1);
        foreach (var (reel, faces) in View.Faces.Index())
        {
            Array.ForEach(faces, face => face.Content.Stretch = new Vector2(1 / width, 1));
            for (int row = 0; row < View.WinFrames[reel].Length; row++)
            {
                Wins.Figures.CellAt(reel, row).Stretch = new Vector2(1 / width, 1);
            }
        }
    }

    /// <summary>What the reels show before their first spin: any symbols from the first to the last.</summary>
    public void Shuffle(int first, int last)
    {
        foreach (var reel in Reels.m_vecReel)
        {
            reel.SetReelFaceInit([.. reel.Faces.Select(_ => new Gs.ReelSymbol { Id = Node.World.Random.Range(first, last + 1) })]);
        }
    }
}
