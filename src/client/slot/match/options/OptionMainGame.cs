namespace Kavora.Client;

/// <summary>The main game of a machine whose scatters light a meter and open a choice of free games.</summary>
public abstract class OptionMainGame(Node node) : MatchMainGame(node)
{
    protected const int VisibleRows = 4;

    [Scene] public LightMeter meter = null!;
    [Scene] public OptionChoice chooseGame = null!;

    /// <summary>The meter's lights as the server told them last. The meter shows them only when scatters have won, and after the free games.</summary>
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

    /// <summary>Shows that scatters have won, and lights the meter with them.</summary>
    protected abstract IEnumerator<Wait> ShowChooseTrigger();

    /// <summary>Takes the meter's lights out of a reply. An empty list darkens it; a reply without one leaves it as it is.</summary>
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
