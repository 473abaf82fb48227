namespace Kavora.Games.G039;

/// <summary>For scripts: the passages into the free games, without a change of house behind them.</summary>
public sealed class G039_TransitionsManager(Node node, SlotStage stage) : Component(node)
{
    private SceneCover? _last;

    public bool bTransitionsFinish => _last is not { IsUp: true };

    public void ShowFreeGameTransitions() => Show(SlotStage.FreeGames);

    public void ShowMegaFreeGameTransitions() => Show(SlotStage.SuperFreeGames);

    public void ShowSuperFreeGameTransitions() => Show(SlotStage.SuperFreeGames);

    private void Show(string feature)
    {
        _last = stage.PassageTo(feature);
        Run(_last.Play(static () => { }));
    }
}
