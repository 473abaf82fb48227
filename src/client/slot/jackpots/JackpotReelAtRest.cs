namespace Kavora.Client;

/// <summary>
/// A jackpot reel as it stands when the game opens. What stands in its middle by chance has not been won, and lies in the dark until the reel
/// turns.
/// </summary>
public sealed class JackpotReelAtRest : Component
{
    private readonly ReelBase _reel;

    /// <param name="reel">The one that turns the view's jackpots.</param>
    public JackpotReelAtRest(ReelsView view, SlotTheme theme, ReelBase reel)
        : base(view.Node.Box("no-win", 0, 0, 1, 1).Stands(Middle(view.Wide), Middle(view.Upright)))
    {
        _reel = reel;
        _ = new Image(Node, theme.World.Art.White) { Color = theme.Colour("jackpotReelEnds", 0x2E0A3E).Fade(.65f) };
        Node.Visible = false;
    }

    /// <param name="prize">What has been won and waits, or 0.</param>
    public void Show(int prize)
    {
        _reel.SetReelFaceInit(JackpotStrip.OfJackpots.Idle(prize, World.Random));
        Node.Visible = prize == 0;
    }

    protected override void OnLate() => Node.Visible &= _reel.m_bReelStop || _reel.reelStep == ReelData.ReelStep.None;

    private static Place Middle(ReelForm form) =>
        new(form.JackpotReel.X, form.JackpotReel.CenterY - form.CellHeight / 2, form.JackpotReel.W, form.CellHeight);
}
