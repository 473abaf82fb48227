/*
 * Tries out client services one by one, without the whole start of the program: login traces, the
 * back key, keyed tasks, script components, signed patches and the log upload. The constructor
 * makes a developer build whose profile holds the public half of a fresh key and a storage address
 * on the local TestHost, then installs the popup layers and a coroutine runner. Tests call a
 * service directly and move the client on with frames or seconds, since its work goes on only
 * while these run. Press and Patch make the two kinds of input that need some assembling.
 */
using System.Security.Cryptography;
using System.Text;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>Services that every room uses.</summary>
[Collection("client")]
public sealed class AppServiceTests : IDisposable
{
    private readonly TestHost _host = new();
    /// <summary>
    /// The private half signs the scripts in Patch, and the client gets only the public half
    /// through PatchPublicKey. A new key for each test means that no signature outlives it.
    /// </summary>
    private readonly ECDsa _key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private readonly ClientRun _run;

    public AppServiceTests()
    {
        _run = new ClientRun(new BuildProfile
        {
            IsDeveloperBuild = true,
            Deployment = new Deployment
            {
                PatchPublicKey = Convert.ToBase64String(_key.ExportSubjectPublicKeyInfo()),
                Storage = new TesterStorage { Address = _host.Root, Bucket = "logs", SecretKey = "my secret" },
            },
        });
        PopupLayers.Install();
        _ = new CoroutineRunner(new Node(_run.World.Scenes.Lasting, "runner"));
        _run.Frames(2);
    }

    public void Dispose()
    {
        _run.Dispose();
        _host.Dispose();
        _key.Dispose();
    }

    [Fact]
    public void The_trace_tells_the_seconds_of_every_step()
    {
        TraceTool.Start(LoginTraceConfig.Initialization);
        _run.Seconds(3);
        // The limit itself does not count as a timeout: after exactly 3 seconds the step is still
        // in time, one frame later it is not.
        Assert.False(TraceTool.CheckIfTimeout());
        _run.Frames();
        Assert.True(TraceTool.CheckIfTimeout());
        TraceTool.Stop();
        TraceTool.Start(LoginTraceConfig.JsBundle);
        _run.Seconds(1.5f);
        NetworkConfig.SetServerUrl(new ServerConfigData { protocol = "http", uri = "127.0.0.1", port = $"{_host.Port}" });
        TraceTool.LogTrace();
        string report = _run.Log.Last(entry => entry.Text.Contains("traces:")).Text;
        // Seconds are cut to whole numbers: 3 seconds and a frame give 3, and 1.5 gives 1, where
        // rounding would give 2.
        Assert.Contains("traces:{trace1:3, trace2:1}", report);
        Assert.Contains("\"arg_n1\":7,\"arg_n2\":4", report);
    }

    [Fact]
    public void The_back_key_closes_what_came_last_and_then_offers_to_quit()
    {
        var back = new AndroidReturnKeyManager(_run.NewNode());
        new ClientModule().Register(_run.World);
        _run.Frames(2);
        var closed = new List<string>();
        back.AddEvent(() => closed.Add("first"));
        back.AddEvent(() => closed.Add("second"));
        Press();
        Press();
        // The last handler added is called first, and each press uses up one handler.
        Assert.Equal(["second", "first"], closed);

        // No handler is left, so this press brings up the popup instead.
        Press();
        _run.FramesUntil(() => PopupLayers.Describe().Contains("QuitGame"));
        // Two presses in a row must still end with the popup gone; the second may not keep it
        // open. The press after that opens it again.
        Press();
        Press();
        _run.FramesUntil(() => !PopupLayers.Describe().Contains("QuitGame"));
        Press();
        _run.FramesUntil(() => PopupLayers.Describe().Contains("QuitGame"));
        back.OnOKButtonPress();
        Assert.True(_run.World.Quitting);
    }

    [Fact]
    public void Tasks_run_and_stop_by_their_keys()
    {
        var tasks = ExeMethod.Coroutine;
        var heard = new List<float>();
        int done = 0;
        string first = tasks.CountTime(.1f, heard.Add, Done);
        string second = tasks.CountTime(-1, null, Done);
        // The first task still holds its key, so the second gets the same key with a suffix.
        Assert.Equal(first + "_1", second);
        _run.Seconds(1);
        // Only the first task is done after a second; the one of length -1 goes on until it is
        // stopped. The last value heard is the full .1, without the overshoot of the final frame.
        Assert.Equal((1, .1f), (done, heard[^1]));
        Assert.True(tasks.Stop(second));
        Assert.False(tasks.Stop(second));
        // The first task has ended and given its key back, so the plain key is handed out again. A
        // length of 0 still waits for the next frame, as the unchanged count below shows.
        Assert.Equal(first, tasks.CountTime(0, null, Done));
        ExeMethod.DelayActionNextFrame(Done);
        Assert.Equal(1, done);
        _run.Frames();
        Assert.Equal(3, done);
        Assert.Same(tasks, ExeCoroutineHelper.Instance);

        void Done() => done++;
    }

    [Fact]
    public void A_script_runs_a_scene_object()
    {
        // The script is added before Init and later found by its name without the ending. Its
        // update handler takes itself away in the third frame, so "third" is heard once although
        // ten frames run.
        HotfixManager.AddJs("Lamp.js", "tools/Lamp.js", """
            'use strict';
            exports.init = lamp => {
              const note = text => NotificationCenter.Notify('lamp', text);
              lamp._jsAwake = () => note('awake ' + lamp.GetInt('watt'));
              lamp._jsStart = () => note('start');
              let frames = 0;
              lamp._jsUpdate = () => { if (++frames === 3) { lamp._jsUpdate = null; note('third'); } };
              lamp._jsOnDestroy = () => note('gone');
            };
            """);
        HotfixManager.Init();
        var notes = new List<object?>();
        NotificationCenter.AddListener("lamp", notes.Add);
        // The initialiser sets moduleName and argsInt only after the constructor has returned, so
        // the script can be looked up no earlier than that. Of two arguments with one name the
        // first counts: "awake 40", not 60.
        var lamp = new JsBehaviour(_run.NewNode()) { moduleName = "Lamp", argsInt = [new JsArgInt("watt", 40), new JsArgInt("watt", 60)] };
        _run.Frames(10);
        int beats = 0;
        lamp._jsUpdate = () => beats++;
        // Added behind the script's own handler, so "gone" is noted before this one throws. The
        // error must not break the frames that follow.
        lamp._jsOnDestroy += () => throw new InvalidOperationException("too late");
        lamp.Node.Destroy();
        _run.Frames(2);
        Assert.Equal(["awake 40", "start", "third", "gone"], notes);
        // Taken after the node is gone: two more frames may not add a beat.
        int last = beats;
        _run.Frames(2);
        Assert.Equal(last, beats);
    }

    [Fact]
    public void A_patch_replaces_what_is_offered_when_its_maker_has_signed_it()
    {
        HotfixManager.Init();
        byte[] good = Patch("exports.IsGreatWin = (win, bet) => win.cmp(bet.mul(2)) >= 0;");
        // Turns the 0 before the final semicolon into a 3 and leaves the signature as it was, so
        // the two no longer match.
        byte[] changed = [.. good[..^2], (byte)'3', .. good[^1..]];
        Assert.Throws<CryptographicException>(() => PatchRuntime.Load(new MemoryStream(changed)));
        // Properly signed, but OpenSafe is not among the functions that may be replaced. The next
        // patch fails for holding a value that is not a function.
        Assert.Throws<MissingMethodException>(() => PatchRuntime.Load(new MemoryStream(Patch("exports.IsGreatWin = exports.OpenSafe = () => true;"))));
        Assert.Throws<InvalidDataException>(() => PatchRuntime.Load(new MemoryStream(Patch("exports.IsGreatWin = () => true; exports.Text = null;"))));
        // Both signed patches above also set IsGreatWin to return true. It still says false, so a
        // refused patch takes no effect, not even in part.
        Assert.False(PatchPoints.IsGreatWin(42, 21, false));
        PatchRuntime.Load(new MemoryStream(good));
        // 42 is exactly twice 21, so cmp gives 0 and the patched rule says true.
        Assert.True(PatchPoints.IsGreatWin(42, 21, false));
    }

    [Fact]
    public async Task A_tester_uploads_the_log_in_batches()
    {
        Login.DebugConsole = new Template<Component>(TesterTools.Build).Copy(_run.World.Scenes.Lasting);
        _run.Frames(2);
        int before = _run.Log.Count;
        for (int i = 0; i < 1001; i++)
        {
            _run.World.Log.Info("line " + i);
        }

        var upload = DebugS3Client.Instance.UploadDebugLogAsync("Manual");
        // Returns its refusal while the first upload is under way. No frames run during this
        // await, so the answer must not depend on any.
        string busy = await DebugS3Client.Instance.UploadDebugLogAsync("Manual");
        // The upload moves on only with the client's frames, so awaiting it without running them
        // would hang.
        _run.FramesUntil(() => upload.IsCompleted);
        Assert.Equal("日誌正在上傳中，勿再點擊上傳。", busy);
        Assert.StartsWith("[DEBUG] DebugS3Client, 上傳日誌已完成", await upload);
        // More than a thousand lines make two requests. The second is named DebugLog1.txt and
        // holds the last line, number 1000.
        Assert.Equal(2, _host.Asked.Count);
        var last = _host.Asked.Last();
        Assert.Matches(@"^/logs/testdevice/Manual/\d\d_\d\d_\d{4}( |%20)\d\d(:|%3A)\d\d(:|%3A)\d\d/DebugLog1.txt$", last.Path);
        Assert.Contains("line 1000", Encoding.UTF8.GetString(last.Body));
        Assert.DoesNotContain(_host.Asked, question => question.Headers.Values.Any(value => value.Contains("my secret")));
    }

    private void Press()
    {
        // The event is only queued here; the frame that follows delivers it.
        _run.World.Input.Put(new InputEvent(InputKind.Key, Key: Key.Back));
        _run.Frames();
    }

    private byte[] Patch(string script)
    {
        byte[] text = Encoding.UTF8.GetBytes(script);
        // A patch is the header line, the signature and then the script. SignData gives a P-256
        // signature a fixed 64 bytes, so the script's beginning is known without a length field.
        return [.. "HPATCH1\n"u8, .. _key.SignData(text, HashAlgorithmName.SHA256), .. text];
    }
}
