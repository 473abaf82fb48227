namespace Kavora.Client;

/// <summary>The main game of a machine whose scatters light a meter and open a choice of free games.</summary>
public abstract class OptionMainGame(Node node) : MatchMainGame(node)
{
    protected const int VisibleRows = 4;

    [Scene] public LightMeter meter = null!;
    [Scene] public OptionChoice chooseGame = null!;

    /// <summary>The meter while scatters are shown, and after their games.</summary>
    public Gs.CommonProgressScreenLight Lights => Data.progressScreenList?.List.FirstOrDefault(screen => screen.ProgressScreenLight is not null)?.ProgressScreenLight ?? new();

    protected override int ScatterId => 1;

    /// <summary>Seconds that the scatters dance before the choice opens.</summary>
    protected abstract float ScattersStay { get; }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature == Gs.EnumGameType.GameChoose ? Choose() : base.Leave(feature);

    protected void ResumeChoice() => chooseGame.Begin(Phase.Play);

    protected virtual void ScattersWin()
    {
    }

    private IEnumerator<Wait> Choose()
    {
        SetButton(SpinBtnState.Disable);
        yield return Seconds(1);
        FadeMusicTo(0, .5f);
        meter.SetLightMap(Lights.RunNowNum, true);
        ShowScatters();
        ScattersWin();
        yield return Seconds(ScattersStay);
        chooseGame.Begin();
    }
}
