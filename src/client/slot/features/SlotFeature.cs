namespace Kavora.Client;

/// <summary>A feature on the special states 12 to 16, told in three tasks: <see cref="StagedFeature.Intro"/>, <see cref="Play"/> and <see cref="StagedFeature.Collect"/>.</summary>
public abstract class SlotFeature(Node node) : StagedFeature(node)
{
    /// <summary>Where the main game goes on once the feature is over.</summary>
    protected virtual Exit Exit => Exit.ShowTotal;

    /// <summary>Plays the feature until the server has nothing more to play, which may be so from the start.</summary>
    protected virtual IEnumerator<Wait> Play() => GameWait.Nothing();

    /// <summary>Gives the machine its next state; a feature that leads to another one begins that instead.</summary>
    protected virtual void HandBack() => Game.TakeBack(Exit);

    private protected override SpecialSteps MakeSteps() => new(this) { Intro = Intro, Play = Play, Collect = Collect, HandBack = HandBack };
}
