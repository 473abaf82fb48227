namespace Kavora.Client;

/// <summary>
/// Gives an environment everything that scripts may use. Functions need no declaration: they cross in any signature.
/// </summary>
public static class JsFunctionDefine
{
    public static void RegisterAction(IScriptEnv environment)
    {
        foreach (var type in ScriptClasses.All.Concat(ScriptMachines.Named))
        {
            environment.Expose(type.Name, type);
        }

        environment.ExposeMessages("Cs", typeof(Cs.ErrorResponse));
        environment.ExposeMessages("Gs", typeof(Gs.APISpinResponse));
        environment.ExposeMessages("Ss", typeof(Ss.SlotSetList));
        environment.ExposeMessages("Ts", typeof(Ts.LoginRequest));
    }
}
