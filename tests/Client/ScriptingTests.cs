/*
 * Runs scripts in the client's script environment and checks what crosses between script and C#:
 * values, callbacks, errors, timers and loaded modules. The constructor registers small modules
 * with HotfixManager, initialises it and exposes Peer, the C# class that the scripts call. Tests
 * evaluate script text through Env and compare the result as text, through a converted delegate or
 * in the client's log. HotfixManager and the fields of Peer are static, so what one test sets
 * there is not undone by creating a new test object.
 */
using System.Globalization;
using System.IO.Compression;
using Jint;
using Jint.Runtime;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>
/// xUnit runs the classes of one collection one after another, which the static state of
/// HotfixManager needs.
/// </summary>
[Collection("client")]
public sealed class ScriptingTests : IDisposable
{
    /// <summary>
    /// Has 28 significant digits. A double holds about 17, so the value would come out changed if
    /// it became an ordinary script number on its way.
    /// </summary>
    private const decimal Exact = 12345678901234567890.12345678m;

    private readonly ClientRun _run = new();

    public ScriptingTests()
    {
        HotfixManager.AddJs("Machine.js", "games/Machine.js", """
            'use strict';
            const notes = require('tools/Notes.js');
            class Machine {
                static get Instance() { return this._one ??= new Machine(); }
                Enter = (id, bet) => { notes.all.push(`${id}:${bet}`); };
                IsIn = true;
            }
            exports.Machine = Machine;
            """);
        HotfixManager.AddJs("Notes.js", "tools/Notes.js", "exports.all = []; exports.text = () => exports.all.join();");
        // The throw stands on the third line of the module, after a blank one; the stack trace
        // test looks for that line number.
        HotfixManager.AddJs("Broken.js", "tools/Broken.js", "exports.x = 1;\n\nthrow new Error('in module');");
        // Shares its file name with games/Machine.js and throws as soon as it is loaded, so a
        // lookup that chose it would fail the test.
        HotfixManager.AddJs("Machine.js", "other/Machine.js", "throw new Error('never');");
        HotfixManager.Init();
        Env.Expose("Peer", typeof(Peer));
        // Drops whatever the set-up logged, since the timer test compares the whole log.
        _run.Log.Clear();
    }

    /// <summary>
    /// Read from HotfixManager at each use instead of being kept, so the tests follow the property
    /// if it changes. It is used only after Init.
    /// </summary>
    private static IScriptEnv Env => HotfixManager.JsEnv!;

    public void Dispose()
    {
        Env.Dispose();
        _run.Dispose();
    }

    /// <summary>
    /// The script is passed to eval as a JSON string literal, which keeps its quotes intact; eval
    /// gives the value of the last statement and '' + makes it text. For example, Bytes(4) holds 0,
    /// 1, 2, 3, so length and b[2] read 4/2. The leading "var said" serves rows whose callbacks
    /// assign it. Adding one listener twice and removing it once must leave one call, so the same
    /// function has to be recognised on removal.
    /// </summary>
    [Theory]
    [InlineData("Peer.Add(2, 3)", "5")]
    [InlineData("Peer.Sum(new Uint8Array([1, 2, 3]))", "6")]
    [InlineData("var b = Peer.Bytes(4); b.length + '/' + b[2]", "4/2")]
    [InlineData("Peer.Echo(0.1).toString()", "0.1")]
    [InlineData("Peer.Echo(Decimal('12345678901234567890.12')).add('0.01').toString()", "12345678901234567890.13")]
    [InlineData("Peer.EchoLong(9007199254740993n).toString()", "9007199254740993")]
    [InlineData("Peer.Bets = () => [1.5, 2]; Peer.SumOfBets()", "3.5")]
    [InlineData("Peer.IsError = s => s >= 400; Peer.Ask(500) + '/' + Peer.Ask(200)", "true/false")]
    [InlineData("Peer.IsError = () => {}; Peer.Ask(500)", "false")]
    [InlineData("Peer.Named('a'); Peer.Said", "a none -1")]
    [InlineData("var said; Peer.Named('a', text => { said = text; }); said", "back")]
    [InlineData("var m = new Ts.LoginRequest(); m.ClientID = 'z'; Ts.LoginRequest.Parser.ParseFrom(m.ToByteArray()).ClientID", "z")]
    [InlineData("try { Peer.Fail('boom') } catch (e) { e.message }", "boom")]
    [InlineData("var t = new Peer(), n = 0, f = () => { n++; }; t.AddListenerOnComplete(f); t.AddListenerOnComplete(f); t.RemoveListenerOnComplete(f); t.Finish(); n", "1")]
    [InlineData("var a = new ActionTaskCs(() => {}); a.Start(); a.IsComplete()", "true")]
    [InlineData("NotificationCenter.AddListener('x', () => { said = 'heard'; }); NotificationCenter.Notify('x'); said", "heard")]
    [InlineData("NotificationCenter.AddListener('x', bet => { said = bet.CurrentBet; }); NotificationCenter.Notify('x', new SlotBetInfo(0, 1, 2, 50)); said", "50")]
    [InlineData("GamePauseSystem.SetActType('s', GamePauseSystem.ActType.HighLevel, true); GamePauseSystem.CheckActTypeCanRun(0)", "false")]
    [InlineData("LocalStorage.SetInt('k', 7); LocalStorage.GetInt('k')", "7")]
    public void Scripts_use_the_client(string script, string result) => Assert.Equal(result, Env.Eval<string>($"'' + eval({Quote("var said; " + script)})"));

    [Theory]
    [InlineData("System")]
    [InlineData("importNamespace")]
    [InlineData("App")]
    [InlineData("new Peer().GetType")]
    [InlineData("Peer.Place.World.Http")]
    [InlineData("Peer.Place.World.Device")]
    [InlineData("HotfixManager.JsEnv.Expose")]
    [InlineData("Ts.LoginRequest.Descriptor.ClrType")]
    public void Nothing_else_can_be_reached(string script)
    {
        Peer.Place = _run.NewNode();
        // Proves that Place is set and readable; otherwise the rows that go through Peer.Place
        // would give undefined merely because it was null.
        Assert.Equal("thing", Env.Eval<string>("Peer.Place.Name"));
        // A missing name yields undefined by itself, while reading on from a missing member
        // throws; the catch turns both into the same answer.
        Assert.Equal("undefined", Env.Eval<string>($"(() => {{ try {{ return typeof ({script}); }} catch (e) {{ return 'undefined'; }} }})()"));
    }

    [Fact]
    public void Members_of_modules_are_called_by_the_module_s_file_name()
    {
        string path = HotfixManager.GetPath("Machine")!;
        Assert.Equal("games/Machine.js", path);
        // Enter is an arrow function held in a field, so it still works when taken off its
        // instance and converted to a delegate. It writes to the notes module, and the next line
        // reads the same list through a second require, which shows that a module is loaded once
        // and shared.
        Env.Eval<Action<int, decimal>>($"require('{path}').Machine.Instance.Enter")(7, Exact);
        Assert.Equal("7:12345678901234567890.12345678", Env.Eval<string>("require('tools/Notes.js').text()"));
        Assert.True(Env.Eval<bool>($"require('{path}').Machine.Instance.IsIn"));

        var broken = Assert.Throws<JavaScriptException>(() => Env.Eval("require('tools/Broken.js')"));
        Assert.Contains("tools/Broken.js:3", broken.JavaScriptStackTrace);
        Assert.Contains("module not found", Assert.Throws<JavaScriptException>(() => Env.Eval("require('')")).Message);
        // Endless recursion has to surface as an engine exception that C# can catch, not as an
        // overflow of the process's own stack.
        Assert.Contains("call stack", Assert.ThrowsAny<JintException>(() => Env.Eval("var deep = () => deep() + 1; deep()")).Message);
    }

    [Fact]
    public void Scripts_wait_for_timers_and_tasks_and_lost_failures_are_logged()
    {
        _ = new CoroutineRunner(_run.NewNode());
        var task = new Peer();
        // The order is a at 50 ms, b at 100 and 200, c at 300. At 100 the text is "ab", too short
        // to clear the interval; at 200 it is "abb", so the interval ends before it could add a
        // third b. The last expression is the function that Eval returns, and it is called with
        // the task.
        Env.Eval<Action<Peer>>("""
            var order = '';
            setTimeout(() => { order += 'c'; }, 300);
            setTimeout(() => { order += 'a'; }, 50);
            var ticks = setInterval(() => { order += 'b'; if (order.length > 2) clearInterval(ticks); }, 100);
            setTimeout(() => { throw new Error('late'); }, 60);
            (async () => { throw new Error('lost'); })();
            (async () => { throw new Error('caught'); })().catch(() => {});
            (t => { (async () => { await new Promise(done => t.AddListenerOnComplete(done)); order += '!'; })(); })
            """)(task);
        _run.Seconds(1);
        Assert.Equal("abbc", Env.Eval<string>("order"));
        task.Finish();
        // No frame runs after Finish, so the awaiting script must already have gone on.
        Assert.Equal("abbc!", Env.Eval<string>("order"));
        // Only the first line of each entry is compared, leaving stack traces out. The rejection
        // is logged before the timer's error, and the caught one leaves no entry.
        Assert.Equal(
            [(LogKind.Warning, "unhandledRejection: Error: lost"), (LogKind.Exception, "JavaScriptException: late")],
            _run.Log.Select(entry => (entry.Kind, entry.Text.Split('\n')[0])));
    }

    [Fact]
    public void A_newer_bundle_replaces_all_modules_and_the_same_one_none()
    {
        // The counter lives in the module's exports, so it goes on while the module is kept and
        // restarts at 1 when it is loaded anew.
        const string Main = """
            const part = require(HotfixManager.GetPath('part'));
            exports.told = () => part.version + ':' + (exports.count = (exports.count ?? 0) + 1);
            """;
        string Told(int version, string place = "part.js")
        {
            using var file = new MemoryStream();
            // The archive is left open on the stream and disposed before ToArray, because the zip
            // directory is written on disposal.
            using (var archive = new ZipArchive(file, ZipArchiveMode.Create, true))
            {
                foreach (var (name, text) in new[] { ("main.js", Main), (place, $"exports.version = {version};") })
                {
                    using var writer = new StreamWriter(archive.CreateEntry(name).Open());
                    writer.Write(text);
                }
            }

            Zipper.ExtractJSZip(file.ToArray());
            return Env.Eval<string>("require('main.js').told()");
        }

        // Equal contents keep the count going (1:2). Version 2 restarts it although the text of
        // main.js is unchanged, and version 3 is found by name in another folder.
        Assert.Equal(["1:1", "1:2", "2:1", "3:1"], [Told(1), Told(1), Told(2), Told(3, "moved/part.js")]);
    }

    private static string Quote(string text) => System.Text.Json.JsonSerializer.Serialize(text);

    public sealed class Peer : BaseListenableCs
    {
        public static Func<int, bool>? IsError;
        public static Func<List<decimal>>? Bets;
        public static string Said = "";
        public static Kavora.Host.Node? Place;

        public static int Add(int a, int b) => a + b;

        public static int Sum(byte[] bytes) => bytes.Sum(part => part);

        public static byte[] Bytes(int count) => [.. Enumerable.Range(0, count).Select(i => (byte)i)];

        public static decimal Echo(decimal value) => value;

        public static long EchoLong(long value) => value;

        /// <summary>
        /// Scripts must assign Bets first, as Ask needs IsError; null is not handled in either.
        /// </summary>
        public static decimal SumOfBets() => Bets!().Sum();

        public static bool Ask(int status) => IsError!(status);

        public static void Fail(string text) => throw new InvalidOperationException(text);

        public static void Named(string name, Action<string>? callback = null, int number = -1)
        {
            // Set before the callback runs, so a callback can already read it. The optional
            // parameters show which defaults a script call received.
            Said = string.Create(CultureInfo.InvariantCulture, $"{name} {(callback is null ? "none" : "some")} {number}");
            callback?.Invoke("back");
        }

        public void Finish() => InvokeOnComplete();
    }
}
