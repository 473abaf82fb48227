namespace Kavora.Client;

/// <summary>What scripts may use. Nothing that is not listed here can be reached from them.</summary>
public static class JsFunctionDefine
{
    public static void RegisterAction(IScriptEnv environment)
    {
    }
}
