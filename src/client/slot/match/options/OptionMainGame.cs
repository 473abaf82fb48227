namespace Kavora.Client;

/// <summary>The main game of a machine whose scatters light a meter and open a choice of free games.</summary>
public abstract class OptionMainGame(Node node) : MatchMainGame(node)
{
    protected const int VisibleRows = 4;

    [Scene] public LightMeter meter = null!;
    [Scene] public OptionChoice chooseGame = null!;

    /// <summary>The meter as it was told last. It shows that only when scatters have won, and after their games.</summary>
    public Gs.CommonProgressScreenLight Lights { get; private set; } = new();

    protected override int ScatterId => 1;

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        TakeLights(round.ProgressScreenList);
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        TakeLights(reply.ProgressScreenList);
        base.ReplyCame(reply);
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature == Gs.EnumGameType.GameChoose ? Choose() : base.LeadTo(feature);

    protected void ResumeChoice() => chooseGame.Begin(Phase.Play);

    /// <summary>The scatters show that they have won, and light the meter.</summary>
    protected abstract IEnumerator<Wait> ShowChooseTrigger();

    /// <summary>An empty list darkens the meter; a reply without one leaves it as it is.</summary>
    private void TakeLights(Gs.CommonProgressScreenList? screens)
    {
        if (screens is not null)
        {
            Lights = screens.List.FirstOrDefault(screen => screen.ProgressScreenLight is not null)?.ProgressScreenLight ?? new();
        }
    }

    private IEnumerator<Wait> Choose()
    {
        SetButton(SpinBtnState.Disable);
        yield return Wait.For(ShowChooseTrigger());
        chooseGame.Begin();
    }
}
