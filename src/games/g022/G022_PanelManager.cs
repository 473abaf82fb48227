using System.Numerics;

namespace Kavora.Games.G022;

/// <summary>What stands round the reels: the stage of the base game, or the signs of a feature.</summary>
public sealed class G022_PanelManager
{
    private const float GrandFxTime = 2;

    /// <summary>How many letters a sign's amount can have: one above 999,999,999 is told in thousands, as the bonus is.</summary>
    private const int LongestAmount = 11;

    private readonly Node _screen;
    private readonly Node _stage;
    private readonly SlotTheme _theme;

    /// <param name="stage">Everything that belongs to the base game alone.</param>
    public G022_PanelManager(Node screen, SlotTheme theme, Node stage)
    {
        _screen = screen;
        _stage = stage;
        _theme = theme;
        EachC2Wins = new G022_Sign(screen, theme, 0, "violet", "ball-violet", "g022_each_ball");
        NextC3 = new G022_Sign(screen, theme, 1, "gold", "ball-gold", "g022_next_ball");
        BallCollect = new G022_Sign(screen, theme, 2, "blue", "ball-blue", "g022_balls");
        CrystalBallBonus = new G022_Sign(screen, theme, 2, "rose", "box-open", "g022_ball_bonus");
        GRAND_NoticeBoard = new G022_Sign(screen, theme, 1, "orange", "magic-ring", "g022_any_game");
        Remaining = SpinsLeftSign.Build(screen) with { TellsLast = true };
        TopUp_WinnerCollect = WinSign.Build(screen, theme.Own("ball-gold"));
        TopUp_WinnerCollect.Amount.LengthLimit = LongestAmount;
    }

    public G022_Sign EachC2Wins { get; }

    public G022_Sign NextC3 { get; }

    public G022_Sign BallCollect { get; }

    public G022_Sign CrystalBallBonus { get; }

    public G022_Sign GRAND_NoticeBoard { get; }

    public SpinsLeftSign Remaining { get; }

    public WinSign TopUp_WinnerCollect { get; }

    private Node Jackpots => _screen.Child("jackpots")!;

    /// <summary>Only the greatest jackpot can be won in a feature; the signs take the place of the others.</summary>
    public void ShowSmallJackpots(bool isSeen)
    {
        foreach (var bar in Jackpots.Children.Where(bar => bar.Name != JackpotKit.NameOf(JackpotLevel.Grand)))
        {
            bar.Visible = isSeen;
        }
    }

    public void ChangeView()
    {
        _stage.Active = false;
        ShowSmallJackpots(false);
        Remaining.Node.Active = true;
    }

    /// <summary>Counts the spins after the one that runs; with none left, this is the last.</summary>
    public void ShowRemaining(long left) => Remaining.Show(left);

    public void ShowBallBonus(decimal bonus) => CrystalBallBonus.Show(GameTool.CheckNumberShow(bonus, 1_000_000, "N0", 0, true));

    public void ResetBaseView()
    {
        _stage.Active = true;
        Remaining.Node.Active = EachC2Wins.Node.Active = NextC3.Node.Active = BallCollect.Node.Active = CrystalBallBonus.Node.Active = false;
        GRAND_NoticeBoard.Node.Active = TopUp_WinnerCollect.Node.Active = false;
        ShowSmallJackpots(true);
        StandAside(false);
    }

    /// <summary>Leaves the whole height of the wide screen to the reels, and fills the room beside them.</summary>
    public void StandAside(bool isAside)
    {
        Move(Jackpots, -168, -8, 1);
        Move(Remaining.Node, 490, 48, .9f);
        foreach (var group in Remaining.Node.Children)
        {
            // Its field takes no more room than its words need.
            group.Children[0].Stretch = new Vector2(isAside ? .75f : 1, 1);
        }

        Move(EachC2Wins.Node, -418, -62, 1);
        Move(GRAND_NoticeBoard.Node, -648, -126, 1);
        Move(CrystalBallBonus.Node, -878, -190, 1);

        void Move(Node node, float x, float y, float size) =>
            (node.Shift, node.Stretch) = isAside ? (new Vector2(x, y), new Vector2(size)) : (default, Vector2.One);
    }

    /// <summary>Golden rings spread from the middle of reels of any height, link up and whirl away.</summary>
    public IEnumerator<Wait> GrandFX(ReelsView reels)
    {
        var layer = reels.NewLayer("grand-link");
        int rows = reels.WinFrames[0].Length;
        float size = 1.25f * Math.Max(reels.Wide.CellHeight, .8f * reels.Wide.CellWidth);
        var tracks = new List<Track>();
        for (int cell = 0; cell < reels.Reels.Length * rows; cell++)
        {
            var place = reels.OnCell(layer, cell / rows, cell % rows, FormattableString.Invariant($"ring{cell}"));
            place.Picture(_theme.Own("magic-ring"), -size / 2, -size / 2, size);
            float at = .22f * new Vector2(cell / rows - 2, cell % rows - (rows - 1) / 2f).Length();
            tracks.Add(new Track(place.Name, Moves.Scale, (at, 0), (at + .35f, 1, Ease.OutBack), (GrandFxTime - .3f, 1), (GrandFxTime, 0, Ease.In)));
            tracks.Add(new Track(place.Name, Moves.Angle, (0, 0), (GrandFxTime, cell % 2 == 0 ? 300 : -300, Ease.In)));
        }

        new OneShot(layer, new Clip("link", GrandFxTime, false, [.. tracks])).Play();
        yield return Wait.While(() => layer.Active);
        layer.Destroy();
    }
}
