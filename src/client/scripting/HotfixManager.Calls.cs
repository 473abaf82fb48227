namespace Kavora.Client;

public static partial class HotfixManager
{
    /// <summary>Runs a module, or one of its members: ".TsApplication.Instance.OnLogout()".</summary>
    public static void Run(string module, string member = "") => JsEnv!.Eval($"require('{GetPath(module)}'){member}");

    /// <summary>Something of a module that can be called, for screens that also stand alone: none without scripts.</summary>
    public static T? Find<T>(string module, string member)
        where T : Delegate => JsEnv is null ? null : Get<T>(module, member);

    /// <summary>A member of a module as a value or as something to call.</summary>
    public static T Get<T>(string module, string member) => JsEnv!.Eval<T>($"require('{GetPath(module)}').{member}");
}
