namespace Kavora.Host;

/// <summary>
/// What a stepwise task waits for. Seconds, tests and handles can be yielded as they are; another enumerator with <see cref="For"/>.
/// </summary>
public readonly struct Wait
{
    internal enum Kind : byte
    {
        Frame,
        Seconds,
        RealSeconds,
        Until,
        Task,
        Inner,
        EndOfFrame,
    }

    private Wait(Kind kind, float seconds = 0, Func<bool>? test = null, StepTask? task = null, IEnumerator<Wait>? inner = null)
    {
        What = kind;
        Time = seconds;
        Test = test;
        Task = task;
        Inner = inner;
    }

    public static readonly Wait Frame;

    /// <summary>Goes on after this frame's pictures are listed.</summary>
    public static readonly Wait EndOfFrame = new(Kind.EndOfFrame);

    internal Kind What { get; }

    internal float Time { get; }

    internal Func<bool>? Test { get; }

    internal StepTask? Task { get; }

    internal IEnumerator<Wait>? Inner { get; }

    /// <summary>Scaled seconds.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>Seconds of the unscaled clock, which goes on while the game stands.</summary>
    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(Func<bool> test) => new(Kind.Until, test: test);

    public static Wait While(Func<bool> test) => new(Kind.Until, test: () => !test());

    /// <summary>Runs another enumerator as a part of this task.</summary>
    public static Wait For(IEnumerator<Wait> inner) => new(Kind.Inner, inner: inner);

    public static Wait For(StepTask? task) => task is null ? Frame : new(Kind.Task, task: task);

    public static implicit operator Wait(float seconds) => Seconds(seconds);

    public static implicit operator Wait(Func<bool> test) => Until(test);

    public static implicit operator Wait(StepTask task) => For(task);
}
