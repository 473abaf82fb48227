namespace Kavora.Host;

/// <summary>Awaited forms of what the outside answers. Each goes on on the main thread, on a later frame.</summary>
public static class Awaiting
{
    public static Task NextFrame(this World world) => world.Frames(1);

    public static Task Frames(this World world, int count)
    {
        var then = new TaskCompletionSource();
        world.Outside.After(count, then.SetResult);
        return then.Task;
    }

    /// <summary>Work for a worker thread.</summary>
    public static Task<T> Work<T>(this World world, Func<T> work)
    {
        var done = new TaskCompletionSource<T>();
        world.Outside.Ask(() => Task.FromResult(work()), done.SetResult, done.SetException);
        return done.Task;
    }

    /// <summary>The exchange once it has ended, well or not.</summary>
    public static Task<HttpCall> Exchange(this World world, HttpQuestion question, Action<HttpCall>? started = null)
    {
        var done = new TaskCompletionSource<HttpCall>();
        var call = world.Http.Send(question, done.SetResult);
        started?.Invoke(call);
        return done.Task;
    }
}
