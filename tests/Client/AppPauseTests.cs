/*
 * Checks the levels of the pause system: what may run at a level, who is told when it changes, and
 * what a paused list does with its animators and particles. GamePauseSystem is used through static
 * members, so its level, events and listeners are shared state; the client collection keeps the
 * tests in it from running side by side.
 */
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.GamePauseSystem;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class AppPauseTests : IDisposable
{
    private readonly ClientRun _run = new();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(ActType.LowLevel, "LowLevel MidLevel HighLevel HighestLevel")]
    [InlineData(ActType.MidLevel, "MidLevel HighLevel HighestLevel")]
    [InlineData(ActType.HighLevel, "HighLevel HighestLevel")]
    [InlineData(ActType.HighestLevel, "HighestLevel")]
    public void A_level_lets_its_own_kind_and_higher_ones_run(ActType level, string kinds)
    {
        SetActType("test", level, false);
        // The names come in the order of the enum's values, and PauseLevel is expected at none of
        // these levels.
        Assert.Equal(kinds, string.Join(' ', Enum.GetValues<ActType>().Where(CheckActTypeCanRun)));
    }

    [Fact]
    public void Nested_screens_give_the_level_back_one_by_one()
    {
        var heard = new List<string>();
        m_actMainGameRunCheck += runs => heard.Add("main " + runs);
        m_actExtraGameRunCheck += runs => heard.Add("extra " + runs);
        RegisterListener(new Listener(ActType.LowLevel, heard));
        RegisterListener(new Listener(ActType.HighLevel, heard));
        Assert.Equal(["LowLevel on", "HighLevel on"], heard);

        heard.Clear();
        SetActType("first", ActType.HighLevel, true);
        Assert.Equal(["main False", "extra False", "LowLevel off", "HighLevel on"], heard);
        SetActType("second", ActType.HighLevel, true);
        SetActType("wrong", ActType.PauseLevel, true);
        PopActType();
        // Three calls and one return leave first on top, so the call with PauseLevel was not
        // stacked.
        Assert.Equal(new PauseInfo("first", ActType.HighLevel), GetCurrentPauseInfo());

        heard.Clear();
        PopActType();
        // This return finds only Default, which stays, and nobody is told a second time.
        PopActType();
        Assert.Equal(new PauseInfo("Default", ActType.LowLevel), GetCurrentPauseInfo());
        Assert.Equal(["main True", "extra True", "LowLevel on", "HighLevel on"], heard);
    }

    [Fact]
    public void A_game_s_list_stands_still_with_it_and_forgets_what_has_ended()
    {
        var animator = new Animator(_run.NewNode(), new ClipSet("reel"));
        var once = new Particles(_run.NewNode(), new ParticleLook { Picture = "kit/sparkle", Seconds = .5f, Life = .5f });
        var controls = new AnimatorCtrl(animator.Node) { animator = animator };
        var sparkle = new ParticleSystemCtrl(once.Node) { particleSys = once };
        var list = new GamePauseList(_run.NewNode()) { m_vecAnimator_Loop = [controls], m_vecParticleSystem = [sparkle] };
        _run.Frames(2);

        SetActType("screen", ActType.HighLevel, true);
        Assert.Equal((0, true), (animator.Speed, once.IsPaused));
        _run.Seconds(9);
        // Half a second of sending and half a second of life would be long over, so nine seconds
        // without a loss show that the list keeps what is paused.
        Assert.Single(list.m_vecParticleSystem);
        PopActType();
        Assert.Equal((1, false), (animator.Speed, once.IsPaused));
        _run.Seconds(11);
        Assert.Empty(list.m_vecParticleSystem);

        list.Node.DestroyNow();
        // The list has to take its handler off the static event when its node goes, or the event
        // would keep calling into it.
        Assert.Null(m_actMainGameRunCheck);
    }

    private sealed class Listener(ActType level, List<string> heard) : IPauseSystemListener
    {
        public ActType GetPauseLevel() => level;

        public void Pause() => heard.Add(level + " off");

        public void Resume() => heard.Add(level + " on");
    }
}
