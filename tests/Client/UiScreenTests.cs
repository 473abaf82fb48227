/*
 * Drives client screens through a stepped ClientRun and checks that opening and closing them
 * leaves neither a pause nor a stuck popup queue behind. The constructor prepares the world,
 * registers two scenes and enters the main game, so a test begins with that scene current. Screens
 * open and close through the shared UIControlSystem, while frames and seconds pass as the test
 * asks for them. PopupManager and the pause state are reached statically rather than through the
 * fixture, which is why leftovers are checked explicitly.
 */
using Kavora.Client;
using Kavora.Host;
using static Kavora.Client.GamePauseSystem;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class UiScreenTests : IDisposable
{
    /// <summary>Screens with a logic of their own, which has its own tests.</summary>
    private static readonly UIControl[] OwnLogic =
    [
        UIControl.ERROR_OOPS_PURCHASE, UIControl.ERROR_OOPS_NETWORK, UIControl.NOTICE_APP_FORCE_UPDATE, UIControl.NOTICE_APP_SUGGEST_UPDATE,
        UIControl.STAMP, UIControl.STAMP_HELPER, UIControl.STAMP_GET,
    ];

    private readonly ClientRun _run = new();
    private readonly UIControlSystem _screens;

    public UiScreenTests()
    {
        FallbackScreen.Serve(_run.World);
        PopupLayers.Install();
        _screens = new UIControlSystem(ScreenManagers.All);
        // The scenes are bare labels because the tests need just two names to move between. Both
        // are registered before GoTo asks for the first one by name.
        _run.World.Scenes.Register("TestMainGame", node => new Label(node, new TextLook(20)));
        _run.World.Scenes.Register("Lobby", node => new Label(node, new TextLook(20)));
        GoTo("TestMainGame");
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(Orientation.LandscapeLeft)]
    [InlineData(Orientation.Portrait)]
    public void Every_feature_screen_opens_zooms_in_and_closes(Orientation form)
    {
        _run.World.Screen.Turn(form);
        _run.Frames(4);
        // GetValues returns the members in order of value, so Skip(1) drops the lowest one
        // wherever it is declared. Except works as a set, so a value shared by two names would be
        // tried once.
        foreach (var type in Enum.GetValues<UIControl>().Skip(1).Except(OwnLogic))
        {
            bool told = false;
            _screens.CallUI(type, () => told = true);
            _run.FramesUntil(() => told);
            var screen = _screens.GetCurrentUIManager(type)!.PopupInfo!.SceneObject!;
            var view = screen.Get<BaseUI>()!;
            // Checked as soon as the callback has come: the view has the requested type, is still
            // zooming in, and fills the screen in the orientation under test.
            Assert.Equal((type, true, screen.World.Screen.Size), (view.mUiType, view.Zooming, screen.Size));
            Assert.Equal(ActType.HighLevel, GetCurrentPauseInfo().PauseLevel);

            // The first click falls into the zoom and must be ignored. After .7 seconds the same
            // click closes the screen, and the one right behind it plays a double click, which
            // must do no harm. Another .6 seconds must be enough for the screen object to
            // disappear.
            view.OnClickClose();
            Assert.True(_screens.IsCallUI(type), "a click while it zooms in counts for nothing");
            _run.Seconds(.7f);
            view.OnClickClose();
            view.OnClickClose();
            _run.Seconds(.6f);
            Assert.False(_screens.IsCallUI(type) || screen.Exists());
            AssertNothingLeft();
        }

        Assert.Empty(_run.Errors);
    }

    [Theory]
    [InlineData("open close wait")]
    [InlineData("open open wait close")]
    [InlineData("open wait close close")]
    [InlineData("open wait leave close")]
    [InlineData("open leave wait close")]
    [InlineData("open wait other wait close other-close")]
    [InlineData("open other wait other-close close")]
    [InlineData("open wait other wait all")]
    public void Whatever_the_order_the_game_goes_on_and_the_queue_moves(string steps)
    {
        // Counts the calls of the probe popup's Show at the end of the test, not the screens
        // opened by the steps.
        int shown = 0;
        foreach (string step in steps.Split(' '))
        {
            switch (step)
            {
                case "open": _screens.CallUI(UIControl.VIP_PANEL); break;
                case "other": _screens.CallUI(UIControl.DAILY_MISSION); break;
                case "close": _screens.CloseUI(UIControl.VIP_PANEL); break;
                case "other-close": _screens.CloseUI(UIControl.DAILY_MISSION); break;
                case "all": _screens.CloseUI(); break;
                case "leave": GoTo("Lobby"); break;
                // "wait" has no case of its own and lands here as one second, and so would a
                // misspelt step.
                default: _run.Seconds(1); break;
            }
        }

        _run.Seconds(1);
        AssertNothingLeft();
        // The probe shows whether the queue still moves: ++shown > 0 returns true, so one
        // LateUpdate must bring the count to exactly 1. A screen still counted as open would leave
        // it at 0.
        PopupManager.GetInstance().Enqueue(new PendingUI { Show = () => ++shown > 0 });
        PopupManager.GetInstance().LateUpdate();
        Assert.Equal(1, shown);
    }

    [Fact]
    public void Queued_popups_come_one_by_one_and_wait_for_screens()
    {
        var shown = new List<string>();
        var queue = PopupManager.GetInstance();
        foreach (string key in (string[])["first", "refused", "tagged", "last"])
        {
            queue.Enqueue(new PendingUI
            {
                Key = key,
                Tag = key == "tagged" ? "ad" : null,
                InvokeOnShowUI = true,
                DestroyOnLoadScene = key != "last",
                Show = () =>
                {
                    // The key is recorded before the result is returned, so "refused" appears in
                    // the list although its Show returns false.
                    shown.Add(key);
                    return key != "refused";
                },
            });
        }

        _screens.CallUI(UIControl.SETTING_PANEL);
        queue.LateUpdate();
        Assert.Empty(shown);
        _screens.CloseUI(UIControl.SETTING_PANEL);
        queue.LateUpdate();
        // The second update must change nothing: "first" was shown and holds the queue until
        // OnDismissUI names it.
        queue.LateUpdate();
        Assert.Equal(["first"], shown);
        queue.OnDismissUI("first");
        queue.DequeueByTag("ad");
        queue.LateUpdate();
        // "tagged" has been taken out by its tag, so two updates bring two entries. "refused"
        // returns false and therefore does not hold the queue, and "last" follows without a
        // dismissal between them.
        queue.LateUpdate();
        Assert.Equal(["first", "refused", "last"], shown);
        GoTo("Lobby");
        // "last" has not been dismissed and has DestroyOnLoadScene set to false, yet after the
        // change of scene the queue must report nothing pending.
        Assert.False(queue.NeedPending());
    }

    [Fact]
    public void A_screen_loads_behind_a_mask_once_and_then_comes_at_once_until_the_scene_changes()
    {
        Assert.True(OpensAfterFrames() > 0);
        Assert.Equal(0, OpensAfterFrames());
        GoTo("Lobby");
        Assert.True(OpensAfterFrames() > 0);

        // Opens the screen, closes it again and returns how many frames passed before the
        // callback. Zero means that the callback came within CallUI itself, as expected for the
        // second opening in the same scene.
        int OpensAfterFrames()
        {
            bool told = false;
            _screens.CallUI(UIControl.STAMP, new Dictionary<string, object?> { ["Layer"] = "Platform", ["LayerOrder"] = 7 }, () => told = true);
            // Read before any frame runs, because the mask is there just while the screen loads.
            // It must exist exactly when loading takes frames.
            bool isMasked = _run.World.Root.Child("mask") is not null;
            int frames = _run.FramesUntil(() => told);
            Assert.Equal(frames > 0, isMasked);
            var screen = _screens.GetCurrentUIManager(UIControl.STAMP)!.PopupInfo!.SceneObject!;
            Assert.Equal((SortingLayer.Platform, 7), (screen.Layer, screen.Order));
            _screens.CloseUI(UIControl.STAMP);
            _run.Frames(2);
            Assert.Null(_run.World.Root.Child("mask"));
            return frames;
        }
    }

    private void GoTo(string scene)
    {
        // Loading may take several frames, so the helper returns when the new name is current and
        // the following steps act in that scene.
        _run.World.Scenes.Load(scene);
        _run.FramesUntil(() => _run.World.Scenes.CurrentName == scene);
    }

    private void AssertNothingLeft()
    {
        Assert.Equal(ActType.LowLevel, GetCurrentPauseInfo().PauseLevel);
        Assert.False(PopupManager.GetInstance().NeedPending());
    }
}
