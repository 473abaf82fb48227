/*
 * Covers how the client loads by key: shared tasks and caches in AddressableSystem, object pools,
 * scenes, images that wait for a picture, and the TaskPool that limits how many jobs run at once.
 * The constructor starts a whole client and waits for the login state, so the content system is
 * ready before a test asks for anything. Loads then proceed with the frames that a test runs,
 * while the pool test needs no frames, because its jobs report by hand.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Client.Pool;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>Assets by key: shared loads, listeners, owners and images that wait.</summary>
[Collection("client")]
public sealed class ContentTests : IDisposable
{
    private readonly AppRun _run = new();

    public ContentTests()
    {
        _run.Start();
        _run.Client.FramesUntil(() => AppRun.State == SCENE_STATE.LOGIN);
    }

    private static AddressableSystem Content => AddressableSystem.Instance!;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_cell_comes_from_the_pool_of_its_template_and_goes_back_there()
    {
        _run.Client.World.Scenes.Register("cell", node => new FillScreen(node));
        var pools = new Kavora.Client.SG.ResourceManager(_run.Client.NewNode());
        _run.Client.Frames();
        // Fills the pool in a coroutine, so the loop below has to ask again in each frame until a
        // cell is there.
        pools.Run(pools.WaitInitPool("cell", 1, Kavora.Client.SG.PoolInflationType.DOUBLE));
        Node? cell = null;
        _run.Client.FramesUntil(() => (cell = pools.GetObjectFromPool("cell")).Exists());
        pools.ReturnObjectToPool(cell!);
        Assert.False(cell!.Active);
        // The same object comes back, which shows that a returned cell is reused and not built
        // anew.
        Assert.Same(cell, pools.GetObjectFromPool("cell"));
    }

    [Fact]
    public void All_who_ask_for_a_key_ride_on_one_load_and_also_those_who_only_wait_for_its_download()
    {
        var heard = new List<string>();
        // Holds the work back until the listener, the download and both loads are in place;
        // otherwise the first could finish before the others join.
        Content.Pause();
        var download = Content.Download("lobby/tile");
        Content.AddListener("lobby/tile", new TsListener(null, key => heard.Add("here " + key), (key, _) => heard.Add("loaded " + key)));
        download.ScheduleTask();

        var first = Content.LoadAsset<Picture>("lobby/tile").OnComplete(_ => heard.Add("first")).MemoryCache(true);
        first.ScheduleTask();
        // A second request for the key returns the task that is under way, so its callbacks join
        // those of the first. They run in the order they were added, and the exception keeps
        // "never" from running, yet the task and the download still end and are forgotten.
        var second = Content.LoadAsset<Picture>("lobby/tile").OnComplete(_ => throw new InvalidOperationException("second")).OnComplete(_ => heard.Add("never"));
        second.ScheduleTask();
        Assert.Same(first, second);
        Content.Resume();
        _run.Client.FramesUntil(() => heard.Count == 3);
        Assert.Equal(["here lobby/tile", "loaded lobby/tile", "first"], heard);
        Assert.True(download.IsDone);
        Assert.False(Content.TaskExist("lobby/tile") || Content.DownloadExist("lobby/tile"));

        // The first request asked for the memory cache, so this callback runs inside ScheduleTask,
        // without a frame in between.
        Content.LoadAsset<Picture>("lobby/tile").OnComplete(_ => heard.Add("cached")).ScheduleTask();
        Assert.Equal("cached", heard[^1]);
        // The key is found although it holds a picture; the wrong type shows only in the null
        // value.
        Assert.True(Content.TryGetCache<Sound>("lobby/tile", out var sound));
        Assert.Null(sound);
    }

    [Fact]
    public void A_logout_forgets_what_is_under_way()
    {
        bool called = false;
        var task = Content.LoadAsset<Picture>("lobby/tile").OnComplete(_ => called = true);
        task.ScheduleTask();
        Content.ClearAllTask();
        // A cleared key gets a fresh task. The old one must not call back even after two seconds,
        // when its load would have had time to end.
        Assert.NotSame(task, Content.LoadAsset<Picture>("lobby/tile"));
        _run.Client.Seconds(2);
        Assert.False(called);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_leaves_the_old_one_and_is_tried_again()
    {
        int builds = 0;
        // The first two builds throw and the third succeeds. After the first failure the old scene
        // must still be current, and the retries come without a new request.
        _run.Client.World.Scenes.Register("Moody", node => ++builds < 3 ? throw new InvalidOperationException("not yet") : new JsBehaviour(node));
        bool loaded = false;
        Content.LoadScene("Moody").OnSceneLoaded(() => loaded = true).ScheduleTask();
        _run.Client.FramesUntil(() => builds == 1);
        Assert.Equal(App.FirstScene, _run.Client.World.Scenes.CurrentName);
        _run.Client.FramesUntil(() => loaded);
        Assert.Equal((3, "Moody"), (builds, _run.Client.World.Scenes.CurrentName));
    }

    [Fact]
    public void An_image_shows_only_what_it_was_last_asked_to_show()
    {
        var one = new Image(_run.Client.NewNode(), _run.Client.World.Art.White);
        var other = new Image(_run.Client.NewNode(), _run.Client.World.Art.White);
        Content.LoadSpriteFromAtlas("ItemIcons", "tile", one, true);
        Content.LoadSpriteFromAtlas("ItemIcons", "tile", other, false, true, new Vector3(2));
        // Overtakes the first request for the same image while it is still waiting. The image
        // stays transparent until the later picture arrives, and the earlier one must not be
        // shown.
        Content.LoadSpriteFromAtlas("ItemIcons", "lobby/tile", one, false);
        Assert.Equal(0, one.Color.A);
        _run.Client.FramesUntil(() => one.Color.A == 1 && other.Color.A == 1);
        Assert.Equal("lobby/tile", one.Picture.Name);
        Assert.Equal(new Vector2(2), other.Node.Scale);
        Assert.NotEqual(new Vector2(4), one.Node.SizeDelta);
    }

    [Fact]
    public void A_pool_keeps_its_order_and_never_loses_a_worker()
    {
        var log = new List<string>();
        var pool = new TaskPool(2);
        Job Add(string name, bool waits = false, bool fails = false)
        {
            var job = new Job(name, log, waits, fails);
            pool.Execute(job);
            return job;
        }

        // A failing job passes its exception to the caller. With two workers, two failures would
        // leave none if a worker were lost, and then "a" and "b" could not both run.
        Assert.Throws<InvalidOperationException>(() => Add("broken", fails: true));
        Assert.Throws<InvalidOperationException>(() => Add("broken", fails: true));
        var a = Add("a", waits: true);
        var b = Add("b", waits: true);
        // Both workers are busy, so "c" and "d" have to queue, and "d" is taken out before its
        // turn.
        Add("c");
        var d = Add("d");
        pool.Remove(d);
        Assert.Equal("a b", string.Join(' ', log));
        // Frees a worker, which runs "c" at once. After the pause, the end of "b" frees another,
        // but "e" stays in the queue until Resume.
        a.Report();
        pool.Pause();
        Add("e");
        b.Report();
        Assert.Equal("a b c", string.Join(' ', log));
        pool.Resume();
        Assert.Equal("a b c e", string.Join(' ', log));
        Add("f", waits: true);
        // Cancelling reaches the running job as well, and afterwards the pool has no task left to
        // give.
        pool.Cancel();
        Assert.Equal("a b c e f f:cancelled", string.Join(' ', log));
        Assert.Null(pool.GetTask());
    }

    /// <summary>
    /// A job whose course the test controls: it fails before it writes to the log, finishes within
    /// Run, or stays busy until Report is called.
    /// </summary>
    private sealed class Job(string name, List<string> log, bool waits, bool fails) : ITask
    {
        public event Action<bool>? OnTaskCompleted;

        public void Run()
        {
            if (fails)
            {
                throw new InvalidOperationException(name);
            }

            log.Add(name);
            if (!waits)
            {
                Report();
            }
        }

        public void Report() => OnTaskCompleted?.Invoke(false);

        public void Cancel(bool poolCancel)
        {
            log.Add(name + ":cancelled");
            // A cancelled job must report its end too, since this event is how the pool learns
            // that a worker is free.
            OnTaskCompleted?.Invoke(poolCancel);
        }
    }
}
