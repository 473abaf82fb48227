using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>
/// What any feature has: it is won, its stage comes and goes, and it is collected. A <see cref="SlotFeature"/> also plays itself;
/// <see cref="FreeGame">free games</see> are played by the main game, or by themselves. It belongs to the machine on whose screen its node lies.
/// </summary>
/// <remarks>
/// Pitfalls:
/// <list type="bullet">
/// <item>A task ends without a word when its node is switched off. Keep the feature's node on, and switch a stage below it.</item>
/// <item>
/// A state's action is followed by its fixed successor, and a task runs inside that action until its first wait. So begin another feature
/// after a wait, or in <see cref="SlotFeature.HandBack"/>.
/// </item>
/// <item>The feature that was begun last has the states. One that is won inside another ends by beginning its caller at <see cref="Phase.Play"/>.</item>
/// <item>Every reply replaces the round data. Read what a collect will take away before it is sent.</item>
/// </list>
/// </remarks>
public abstract partial class StagedFeature(Node node) : Component(node), ISpecialGameInterface
{
    private SpecialSteps Steps => field ??= MakeSteps();

    protected virtual FeatureMainGame Game => field ??= FeatureMainGame.Of(Node);

    protected virtual FeatureHub Hub => (FeatureHub)Game.slotGameManager;

    protected virtual RoundData Data => Hub.Data;

    protected BarBottomGame Bar => Hub.barBottomGame;

    protected FeatureNetwork Link => (FeatureNetwork)Hub.gameNetworkBase;

    /// <summary>Whether the feature is played for an average bet. A feature that was won in free games is played for their bet.</summary>
    public virtual bool IsAtAverage => Game.FreeGamesOnStage?.IsAtAverage == true;

    public virtual bool JackpotsGoByAverage => Game.FreeGamesOnStage?.JackpotsGoByAverage == true;

    protected bool IsByHand => !Bar.m_bIsAutoSpin;

    /// <summary>The feature was begun for a player who comes back to it, without its intro.</summary>
    public bool HasReturned { get; private set; }

    /// <summary>The feature has been won and takes the machine over.</summary>
    public void Begin() => Begin(Phase.Intro);

    /// <summary>Begins the feature at a phase. After the intro its stage is restored first.</summary>
    public void Begin(Phase from)
    {
        HasReturned = from != Phase.Intro;
        if (HasReturned)
        {
            Restore();
        }

        Game.HandOver(this, from);
    }

    /// <summary>Leads from the trigger to the first step: start board, passage, stage.</summary>
    protected virtual IEnumerator<Wait> Intro() => GameWait.Nothing();

    /// <summary>Puts the stage up at once, as the last reply tells it, for a player who comes back.</summary>
    protected virtual void Restore()
    {
    }

    /// <summary>Leads from the collect board back to the machine's own stage.</summary>
    protected virtual IEnumerator<Wait> Collect() => GameWait.Nothing();

    /// <summary>Ties the feature's tasks to the special states.</summary>
    private protected abstract SpecialSteps MakeSteps();

    /// <summary>Sends a step at once; the answer waits for its reply.</summary>
    protected Wait Send(Action<Gs.APISpinRequest>? input = null)
    {
        Link.SendStep(input);
        return Reply();
    }

    protected Wait Reply() => Link.Reply();

    /// <summary>Collects without a board; the answer waits for the reply.</summary>
    protected Wait SendCollect()
    {
        Link.SendCollectRequest();
        return Link.CollectReply();
    }

    protected Wait WinIsShown() => Hub.WinIsShown();

    protected void Play(SlotCommonAudioSource sound) => Hub.soundSystemCommon_Slot.Play(sound);

    /// <summary>Changes the spin button; automatic spins keep it as it is.</summary>
    protected void SetButton(SpinBtnState state) => Bar.SetUnlessAutomatic(state);
}
