namespace Kavora.Client;

/// <summary>The one script environment. It runs on the main thread only.</summary>
public interface IScriptEnv : IDisposable
{
    /// <summary>A promise was rejected and nobody minded.</summary>
    event Action<string>? Warning;

    /// <summary>A timer's function has thrown; nobody called it who could hear of it.</summary>
    event Action<Exception>? Failed;

    /// <summary>Lets scripts name a class. What they come to hold they can use without a name.</summary>
    void Expose(string name, Type type);

    /// <summary>The messages of one schema package below one name, given by any of them: Ts.PlayerInfo.</summary>
    void ExposeMessages(string name, Type member);

    void Eval(string text, string chunk = "chunk");

    /// <summary>The value may also be a delegate; a member function taken this way is no longer bound to its object.</summary>
    T Eval<T>(string text, string chunk = "chunk");

    /// <summary>From now on each module runs anew when it is required: there is a newer bundle, and old and new ones must not mix.</summary>
    void ForgetModules();

    /// <summary>Timers and promises go on, once a frame.</summary>
    void Tick(double nowMs);
}
