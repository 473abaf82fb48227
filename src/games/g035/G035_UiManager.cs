using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The sky behind each game, what hides the screen while it changes, and the count of the respin's rounds.</summary>
public sealed class G035_UiManager
{
    private const float PassageTime = 2.2f;

    private readonly SlotStage _stage;
    private readonly Node _counter;
    private readonly Label _rounds;

    public G035_UiManager(SlotStage stage, Node counter, G035_SoundSystem sounds)
    {
        (_stage, _counter) = (stage, counter);
        _rounds = counter.TextInside("", new TextLook(28, Face.Gold, 5));
        counter.Active = false;
        var theme = stage.Theme;
        FreeGameTransition = SceneCover.Passage(stage.Screen, theme, "sky-free", "lamp", PassageTime, sounds.Entry(Sound.G035_SE_FreeGamesCutSence));
        SpecialGameTransition = SceneCover.Passage(
            stage.Screen, theme, "sky-respin", "purse-fly", PassageTime, sounds.Entry(Sound.G035_SE_TitanexCutSence), Plot.Flight);
    }

    public SceneCover FreeGameTransition { get; }

    public SceneCover SpecialGameTransition { get; }

    public void SetGameUI(Gs.EnumGameType game)
    {
        _counter.Active = game == Gs.EnumGameType.GameTitanex;
        _stage.ShowSkyOf(game);
    }

    public void SetSpecialGameRound(uint round, uint rounds)
    {
        _rounds.Says("g035_round", FormattableString.Invariant($"{round} / {rounds}"));
        _rounds.Node.Bump();
    }
}
