/*
 * Proves that a client loaded into its own ClientContext can be unloaded after real use. Use
 * starts the client there, runs scripts and frames, gives the context up and returns a weak
 * reference, which the test then expects to be dead. The client is reached by reflection, because
 * a typeof in this assembly means the test's own copy of the types.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Kavora.Client;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class AppUnloadTests
{
    [Fact]
    public void Nothing_holds_a_run_that_was_given_up() => Assert.True(ClientContext.IsGone(Use()));

    /// <summary>
    /// Inlined, the locals of this method could live on in the caller's frame and keep the context
    /// alive while the test checks that it is gone.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Use()
    {
        string folder = Directory.CreateTempSubdirectory("unload").FullName;
        var before = SynchronizationContext.Current;
        try
        {
            var world = new World(new Platform
            {
                Device = new Device { DataFolder = folder, CacheFolder = folder, BuiltinFolder = folder },
                Log = new Log { OutputOn = false },
                Repeatable = true,
            });
            var context = new ClientContext();
            context.Register(world);
            // A scene object made by the registered client leads to the assembly that was loaded
            // in the context; types are then looked up there by name.
            var client = world.Scenes.Make("gallery", world.Scenes.Current).GetType().Assembly;
            Call(client, nameof(App), nameof(App.Begin), world, null);
            Activator.CreateInstance(client.GetType(typeof(AddressableSystem).FullName!)!, new Node(world.Scenes.Current));
            Activator.CreateInstance(client.GetType(typeof(CoroutineRunner).FullName!)!, new Node(world.Scenes.Current));
            world.RunFrame();
            Call(client, nameof(HotfixManager), nameof(HotfixManager.Init));
            object scripts = client.GetType(typeof(HotfixManager).FullName!)!.GetProperty(nameof(HotfixManager.JsEnv))!.GetValue(null)!;
            // Eval has several overloads, and the generic ones cannot be invoked without type
            // arguments. The script touches listeners, storage, buffers, messages and language, so
            // that references across the script border exist before the unload.
            scripts.GetType().GetMethods().First(method => method.Name == nameof(IScriptEnv.Eval) && !method.IsGenericMethod).Invoke(scripts, [
                """
                NotificationCenter.AddListener('x', v => LocalStorage.SetInt('x', v));
                NotificationCenter.Notify('x', 5);
                new RequestResultInfo('a', 1, 2, 200, new ArrayBuffer(new Uint8Array(3)));
                ActionRecordCenter.SendRecord(12, 0, new Ts.LoginRequest().ToString());
                LanguageManager.ChangeLanguage(Language.TW, false);
                """, "chunk"]);
            for (int i = 0; i < 60; i++)
            {
                world.RunFrame();
            }

            return context.GiveUp();
        }
        finally
        {
            // The thread would otherwise keep the run's synchronization context, and through it
            // the client.
            SynchronizationContext.SetSynchronizationContext(before);
            Directory.Delete(folder, true);
        }
    }

    private static void Call(Assembly client, string type, string method, params object?[] arguments) =>
        client.GetType("Kavora.Client." + type)!.GetMethod(method)!.Invoke(null, arguments);
}
