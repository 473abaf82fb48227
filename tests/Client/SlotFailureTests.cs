/*
 * Checks that an exception thrown from any of five kinds of code on a slot screen ends in one log
 * entry, a popup and a fresh sign-in. The test signs in, builds a screen with a disabled machine
 * and a Broken feature, and lets it run quietly for two frames. Break then triggers the failure at
 * the chosen Place, and the test follows the popup through to the second sign-in.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class SlotFailureTests
{
    public enum Place
    {
        Task,
        TestOfAWait,
        EndOfATween,
        EachFrame,
        Press,
    }

    [Theory]
    [InlineData(Place.Task)]
    [InlineData(Place.TestOfAWait)]
    [InlineData(Place.EndOfATween)]
    [InlineData(Place.EachFrame)]
    [InlineData(Place.Press)]
    public void An_error_anywhere_on_a_machines_screen_is_logged_once_and_leads_to_the_popup_and_a_new_sign_in(Place place)
    {
        using var run = new NetRun();
        run.SignIn();
        var screen = new Node(run.Client.World.NewCanvas("machine").Attach(), "screen").Fill();
        _ = new BareMachine(screen, new ReelMgr(screen)) { Enabled = false };
        var broken = new Broken(new Node(screen, "feature").Fill(), place);
        run.Client.Frames(2);

        broken.Break();
        run.Client.FramesUntil(() => run.Oops is not null);
        // The extra second gives a failure that would repeat on each frame the chance to be logged
        // again; the single entry below shows that the screen was stopped.
        run.Client.Seconds(1);

        Assert.True(screen.StandsStill);
        Assert.Single(run.Client.Log, entry => entry.Kind == LogKind.Exception);
        run.Press("Button_Ok");
        run.Client.FramesUntil(() => GodSceneCreator.IsReconnected);
        run.Client.Seconds(1);
        run.SignIn();
        Assert.Null(run.Oops);
    }

    private sealed class Broken(Node node, Place place) : SlotFeature(node)
    {
        /// <summary>
        /// Holds back the EachFrame failure until Break, so the frames before it pass without
        /// error. That place has no case in the switch, because the flag alone sets it off.
        /// </summary>
        private bool _isBroken;

        public void Break()
        {
            _isBroken = true;
            switch (place)
            {
                // Both places fail inside Intro, which this call sets going.
                case Place.Task or Place.TestOfAWait:
                    WaitShowSpecialStartCB();
                    break;
                case Place.EndOfATween:
                    World.Tweens.Fade(Node, 0, .1f).OnComplete(Fail);
                    break;
                case Place.Press:
                    _ = new Image(Node, World.Art.White) { Hit = true };
                    new Button(Node).AddClick(Fail);
                    World.Draw();
                    World.Input.Click(Node);
                    break;
            }
        }

        protected override IEnumerator<Wait> Intro()
        {
            // Waiting a frame first makes the failure come from a resumed step and not from within
            // the call in Break.
            yield return Wait.Frame;
            if (place == Place.Task)
            {
                Fail();
            }

            yield return Wait.Until(() =>
            {
                Fail();
                // Not reached, as Fail throws; the lambda needs a bool result to compile.
                return true;
            });
        }

        protected override void OnFrame()
        {
            if (_isBroken && place == Place.EachFrame)
            {
                Fail();
            }
        }

        private static void Fail() => throw new InvalidOperationException("no such cell");
    }
}
