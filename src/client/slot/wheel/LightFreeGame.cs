namespace Kavora.Client;

/// <summary>The free games that a wheel has won, or the super free games of the super wheel. They begin while the wheel still stands.</summary>
public abstract class LightFreeGame(Node node, FeatureBoards boards, string figure, LightWheelGame wheel) : FreeGame(node, boards, figure)
{
    protected bool IsSuper => Rounds.CurrGame == Gs.EnumGameType.GameSuperfree;

    /// <summary>Key of what they are called.</summary>
    protected string Title => IsSuper ? "slot_super_free_games" : "slot_free_games";

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        StartBoard.Board.Title.Text = Wording.Of(Title);
        return base.ShowFreeStart();
    }

    /// <summary>Super free games are played with an average bet, which the bar does not show.</summary>
    protected override void EnterStage()
    {
        base.EnterStage();
        wheel.Close();
        wheel.Stage.ShowSkyOf(Rounds.CurrGame);
        Bar.m_goFreeGameTotalBetPanel.Active = !IsSuper;
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        wheel.Stage.ShowSky("sky");
    }

    protected override IEnumerator<Wait> Open()
    {
        yield return Seconds(1);
    }
}
