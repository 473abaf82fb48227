namespace Kavora.Client;

/// <summary>
/// Has the engine compiled on a worker while servers and first screen come up: most of the time to the first script goes there.
/// </summary>
internal sealed class ScriptWarmUp : IModuleLoader
{
    private const string Module = """
        'use strict';
        class Lamp {
          static Instance = new Lamp();
          watt = 40;
          Light = (id, bet) => { this.watt = id; return bet; };
          get Half() { return this.watt / 2; }
        }
        exports.Lamp = Lamp;
        exports.init = () => {
          SCENE_STATE.LOGIN === 1 ? `${Lamp.Instance.Half}` : [1, 2].map(x => x + 1).forEach(x => x);
          return GlobalDefine.IsTestEnvironment;
        };
        """;

    public static void Begin() => Task.Run(Run);

    public bool FileExists(string path) => true;

    public string ReadFile(string path, out string debugPath)
    {
        debugPath = path;
        return Module;
    }

    private static void Run()
    {
        using var environment = new ScriptEnv(new ScriptWarmUp());
        JsFunctionDefine.RegisterAction(environment);
        environment.Eval("require('lamp.js').init()");
        environment.Eval<Func<int, decimal, decimal>>("require('lamp.js').Lamp.Instance.Light")(1, 2);
        environment.Eval<string[]>("['lamp']");
        PrepareHooks(environment);
        environment.Tick(0);
    }

    /// <summary>Prepares the fields that scripts set with functions; the first scripts set a good part of them.</summary>
    private static void PrepareHooks(ScriptEnv environment)
    {
        object function = environment.Eval<object>("() => {}");
        foreach (var field in ScriptClasses.All.SelectMany(type => type.GetFields()).Where(field => field.FieldType.IsSubclassOf(typeof(MulticastDelegate))))
        {
            environment.Convert(function, field.FieldType);
        }
    }
}
