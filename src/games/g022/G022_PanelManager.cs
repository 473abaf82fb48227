using System.Numerics;

namespace Kavora.Games.G022;

/// <summary>What stands round the reels: the stage of the base game, or the signs of a feature.</summary>
public sealed class G022_PanelManager
{
    private const float OutOfReach = .3f;

    private readonly Node _screen;
    private readonly Node _stage;

    /// <param name="stage">Everything that belongs to the base game alone.</param>
    public G022_PanelManager(Node screen, SlotTheme theme, Node stage)
    {
        _screen = screen;
        _stage = stage;
        EachC2Wins = new G022_Sign(screen, theme, 0, "ball-violet", "g022_each_ball");
        NextC3 = new G022_Sign(screen, theme, 1, "ball-gold", "g022_next_ball");
        BallCollect = new G022_Sign(screen, theme, 2, "ball-blue", "g022_balls");
        CrystalBallBonus = new G022_Sign(screen, theme, 2, "box-open", "g022_ball_bonus");
        Remaining = SpinsLeftSign.Build(screen);
    }

    public G022_Sign EachC2Wins { get; }

    public G022_Sign NextC3 { get; }

    public G022_Sign BallCollect { get; }

    public G022_Sign CrystalBallBonus { get; }

    public SpinsLeftSign Remaining { get; }

    public void ClearStage() => _stage.Active = false;

    /// <summary>Only the greatest jackpot can be won in a feature.</summary>
    public void ChangeView(ReelsView reels)
    {
        ClearStage();
        Remaining.Node.Active = true;
        Remaining.Node.Shift = new Vector2(0, _screen.World.Screen.Upright ? new ReelForm(5, G022_GameManager.Rows, false, true).Top - reels.Upright.Top : 0);
        FadeSmallJackpots(OutOfReach);
    }

    /// <summary>Counts the spins after the one that runs; with none left, this is the last.</summary>
    public void ShowRemaining(long left) => Remaining.Show(left);

    public void ResetBaseView()
    {
        _stage.Active = true;
        Remaining.Node.Active = EachC2Wins.Node.Active = NextC3.Node.Active = BallCollect.Node.Active = CrystalBallBonus.Node.Active = false;
        FadeSmallJackpots(1);
    }

    private void FadeSmallJackpots(float alpha)
    {
        foreach (var bar in _screen.Child("jackpots")!.Children.Where(bar => bar.Name != JackpotKit.NameOf(JackpotLevel.Grand)))
        {
            bar.Alpha = alpha;
        }
    }
}
