using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class SlotFailureTests
{
    [Fact]
    public void An_error_in_a_task_of_a_feature_is_reported_and_leads_to_the_popup_and_a_new_sign_in()
    {
        using var run = new NetRun();
        run.SignIn();
        var screen = new Node(run.Client.World.Root, "machine");
        _ = new BareMachine(screen, new ReelMgr(screen)) { Enabled = false };

        new Broken(new Node(screen, "feature")).WaitShowSpecialStartCB();
        run.Client.FramesUntil(() => run.Oops is not null);

        Assert.Contains(run.Client.Log, entry => entry.Kind == LogKind.Exception && entry.Text.Contains("no such cell"));
        run.Press("Button_Ok");
        run.Client.FramesUntil(() => GodSceneCreator.IsReconnected);
        run.Client.Seconds(1);
        run.SignIn();
        Assert.Null(run.Oops);
    }

    private sealed class Broken(Node node) : SlotFeature(node)
    {
        protected override IEnumerator<Wait> Intro()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("no such cell");
        }
    }
}
