/*
 * Tests the shared building blocks of the screens without a server: the registered samples, the
 * panel given for unknown keys and the list that reuses its rows. The constructor sets up the
 * fallback and the samples, then tests make screens on canvases of their own.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class KitTests : IDisposable
{
    private readonly ClientRun _run = new();

    public KitTests()
    {
        FallbackScreen.Serve(_run.World);
        new KitScreens().Register(_run.World);
    }

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Every_sample_opens_in_both_forms_turns_and_leaves_the_filler_nothing()
    {
        var world = _run.World;
        // Copied into an array, so that nothing done in the loop can disturb the enumeration.
        foreach (string key in world.Scenes.Keys.Order().ToArray())
        {
            var canvas = world.NewCanvas("canvas").Attach();
            var screen = world.Scenes.Make(key, canvas);
            Assert.Empty(world.Scenes.LastFilled);
            _run.Seconds(1);
            world.Screen.Turn(Orientation.Portrait);
            _run.Seconds(1);
            Assert.Equal(world.Screen.Size, screen.Node.Size);
            // Turned back so that the next sample starts in landscape again.
            world.Screen.Turn(Orientation.LandscapeLeft);
            _run.Seconds(.1f);
            canvas.DestroyNow();
            Assert.True(!_run.Errors.Any(), $"{key}: {string.Join('\n', _run.Errors)}");
        }
    }

    [Fact]
    public void An_unknown_key_gives_a_panel_that_closes_after_its_zoom()
    {
        var screen = _run.World.Scenes.Make("Nobody_Made_This", _run.World.NewCanvas("canvas").Attach());
        _run.Seconds(PanelKit.OpenSeconds);
        Assert.Contains(_run.Log, entry => entry.Text.Contains("Nobody_Made_This"));

        screen.Node.Child("Button_Close")!.Get<Button>()!.Invoke();
        // Looked at .1 seconds before and .1 seconds after the end of the zoom: the panel must
        // neither vanish early nor linger.
        _run.Seconds(PanelKit.CloseSeconds - .1f);
        Assert.True(screen.Exists());
        _run.Seconds(.2f);
        Assert.False(screen.Exists());
    }

    [Fact]
    public void A_long_list_builds_only_the_rows_in_sight_and_shows_the_right_entries()
    {
        var canvas = _run.World.NewCanvas("canvas").Attach();
        // Keyed by node, so a reused row overwrites its old entry and the count tells how many
        // rows were ever built.
        var shown = new Dictionary<Node, int>();
        var list = ListKit.Rows(canvas, 0, 0, 300, 200, 50, row => new Label(row, Looks.Row), (row, entry) => shown[row.Node] = entry);
        list.Count = 1000;
        _run.Frames(2);
        // A height of 200 holds four rows of 50.
        Assert.Equal([0, 1, 2, 3], InSight());

        // Zero is the far end of the list, where the last four of 1,000 entries stand.
        list.Area.NormalizedPosition = new(0, 0);
        _run.Frames(2);
        Assert.Equal([996, 997, 998, 999], InSight());
        Assert.True(shown.Count <= 6);

        // Hidden rows are left out, as are those 100 or more from the list's middle, half its
        // height.
        int[] InSight() =>
            [.. shown.Where(row => row.Key.Active && Math.Abs(canvas.ToLocal(row.Key.WorldPosition).Y - list.Node.LocalPosition.Y) < 100).Select(row => row.Value).Order()];
    }
}
