/*
 * Runs short scripts inside a client that has reached the lobby and compares what they answer with
 * the expected text. A row of the table becomes a module of its own: the test wraps the script in
 * helpers, registers it with HotfixManager and lets Furnish build a JsBehaviour that names it. The
 * script's result comes back through the "answer" notification, and the test runs frames until it
 * arrives. Rows share one app and run in table order, so what a script changes in global state,
 * such as the language or a cache, is still there for later rows.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>What the frame offers to scripts, used by scripts in a running client.</summary>
[Collection("client")]
public sealed class ScriptingReachTests : IDisposable
{
    /// <summary>
    /// Put at the head of every module; 'use strict' only works as the first statement, so it has
    /// to stay on top. until looks again every millisecond until its test holds, and seconds waits
    /// by the clock. load turns a loader with callbacks into a promise: the loader calls done with
    /// the asset, and when the call itself returns nothing, done(null) settles the promise instead
    /// of leaving the row waiting. A promise settles only once, so a done that came first wins.
    /// </summary>
    private const string Tools = """
        'use strict';
        const until = test => new Promise(done => { const look = setInterval(() => { if (test()) { clearInterval(look); done(); } }, 1); });
        const seconds = time => new Promise(done => setTimeout(done, 1000 * time));
        const assets = AddressableSystem.Instance;
        const load = (loader, key) => new Promise(done => assets[loader](key, done, null, null, false) ?? done(null));
        """;

    /// <summary>Scripts, each the body of a module's function that has its component as "host", and what they must answer.</summary>
    private static readonly (string Script, string Answer)[] Rows =
    [
        ("return host.GetObject('words').list[1] + host.argsInt[0].value + host.argsFloat[0].name + host.GetBool('lit') + host.GetString('tint')",
            "owl40paletruered"),
        ("return host.GetObjectList('lists').ToArray().map(one => one.list.Count).join('')", "0000000000"),
        ("const named = host.GetObject('named'); return named.GetObject('lamp').Name + named.args[0].name", "lamplamp"),
        ("return host.GetObject('references').AssetReferences[0].RuntimeKey", "VipPanel"),
        ("return host.Node.GetJsBehaviourByModuleName(host.moduleName).GetInt('watt')", "40"),
        ("return (await load('LoadTextAsset_JS', 'lobby/pictures.txt')).slice(0, 4)", "page"),
        ("return (await load('LoadSprite_JS', 'lobby/tile')).Name", "lobby/tile"),
        ("return (await load('LoadAnimatorController_JS', 'clips/panel')).Has('Open')", "true"),
        ("return (await load('LoadSkeletonData_JS', 'clips/curtain')).Name", "curtain"),
        ("return (await load('LoadMaterial_JS', 'materials/glow')).Blend + ' ' + await load('LoadMaterial_JS', 'clips/panel')", $"{(int)Blend.Add} null"),
        ("return [assets.CheckExistOnCatalogSpineData_JS('clips/panel'), assets.CheckExistOnCatalogMaterial_JS('materials/plain')]", "true,true"),
        ("""
            let names = '';
            await new Promise(done => assets.LoadSpriteList_JS(['lobby/tile'], (i, one) => { names += i + one.Name; }, done, null, null, false));
            return names;
            """, "0lobby/tile"),
        ("""
            const wrap = new AddressableHandleSceneObjectWrap('Msg_App_Quit');
            CoroutineRunner.Run(AddressableSystem.WaitLoadSceneObject(wrap));
            await until(() => wrap.GetIsComplete());
            const copy = wrap.GetHandle().Result.Copy(host.Node);
            AddressableSystem.ReleaseAddressableHandleWrap(wrap);
            return copy.Node.Name + ' ' + wrap.GetHandle().IsValid;
            """, "Msg_App_Quit false"),
        ("let steps = 0; CoroutineRunner.Run(CSGenerator.Generator(() => { steps++; return .1; }, () => steps === 3)); await seconds(1); return steps", "3"),
        ("""
            const chain = TweenWrap.Sequence(), lamp = host.GetObject('lamp');
            chain.Append(host.GetObject('fade'));
            chain.GetSequence().Play();
            await seconds(1);
            return lamp.Alpha;
            """, "0"),
        ("""
            const scroll = host.GetObject('scroll'), finger = host.GetObject('finger'), told = [];
            for (const hook of ['onBeginDrag', 'onDrag', 'onEndDrag']) scroll[hook] = () => { told.push(hook); };
            scroll.OnBeginDrag(finger); scroll.OnDrag(finger); scroll.OnEndDrag(finger);
            return told;
            """, "onBeginDrag,onDrag,onEndDrag"),
        ("""
            const panel = host.GetObject('panel');
            panel.Init(); panel.UpdateUI(); panel.OnEnable(); panel.OnRecvArgs(1);
            panel.SetDepth(3); panel.SetSortLayer('top', 3); panel.AddScaleUI(() => {}); panel.AddSclaeCondenseUI(() => {});
            panel.SetUIActive(true);
            return [panel.GetDepth(), panel.IsActive, panel.pauseBGInGame];
            """, "0,true,false"),
        ("""
            const drag = host.GetObject('drag'), finger = host.GetObject('finger');
            drag.OnBeginDrag(finger); drag.OnDrag(finger); drag.OnPointerClick(finger); drag.OnEndDrag(finger);
            return drag.targetRectTransform.Name;
            """, "lamp"),
        ("""
            const told = [], hear = (a, b) => { told.push(a + b); };
            CallBackTool.RegisterFloatCallBack('wind', force => { told.push(force); });
            CallBackTool.DoFloatCallBack('wind', 1.5);
            const key = CallBackTool.RegisterCallBack('pair', hear);
            CallBackTool.DoCallBack('pair', 'a', 'b');
            CallBackTool.UnregisterCallBack('pair', key);
            CallBackTool.DoCallBack('pair', 'c', 'd');
            return told;
            """, "1.5,ab"),
        ("return [LanguageManager.Language === Language.EN, ExeMethod.Coroutine.Stop('none'), GamePauseSystem.GetCurrentPauseInfo().PauseLevel]", "true,false,0"),
        ("const words = host.GetObject('words').list; words.Move(0, 1); const first = words[0]; ListExtensionMethod.Move(words, 1, 0); return first + words[0]", "owlnight"),
        ("""
            let told = 'open';
            const popup = host.GetObject('quest-end');
            popup.AddListenerOnClose(() => { told = 'closed'; });
            popup.Close();
            await seconds(1);
            return told;
            """, "closed"),
        ("return [DataConverterCS.FloatToLong(-2.7), DataConverterCS.DoubleToLong(2.5), DataConverterCS.FloatToString(1.5, 'F2')]", "-2,2,1.50"),
        ("return host.GetObject('text').GetApproximatePreferredWidth('\\uE000')", "0"),
        ("""
            globalThis.starts = (globalThis.starts ?? 0) + 1;
            if (starts === 1) host.InitCS();
            return starts;
            """, "2"),
        ("""
            const names = [];
            await new Promise(done => assets.LoadSceneObjectList_JS(['Msg_App_Quit'], i => { names.push(i); }, done, null, null, false));
            return names;
            """, "0"),
        ("let ran; ScriptUtils.Invoke(() => { ran = ObjectCompare.NotNull(host); }); return ran", "true"),
        ("host.GetObject('loading').GetFadeOutTask(.1).Start(); await until(() => GameLoading.IsFaded); return 'faded'", "faded"),
        ("return [QuickLogin.IsQuickLogin, LoginUIManager.SHOW.FB_CONNECTING]", "false,1"),
        ("const root = GameManager.instance; return [root.controlUISystem === root.GetUIControlSystem(), root.GetMainGameSystem() === root.mainGameSystem]", "true,true"),
        ("return (await DebugS3Client.Instance.UploadDebugLogAsync('Script')).slice(0, 4)", "非測試版"),
        ("ObjectCache.AddCache('k', 1); ObjectCache.AddCache('k', 2); ObjectCache.RemoveCache('k'); return ObjectCache.GetCache('k')", "1"),
        ("return await DebugS3Client.Instance.DownloadSetRng()", "[7]"),
        ("TraceTool.Start(LobbyBeginnerGuideTraceConfig.WaitCurtainFinish); await seconds(6); return TraceTool.CheckIfTimeout()", "true"),
        ("return DateTimeConverter.ConvertDataTimeToLong(DateTimeConverter.ConvertLongToDateTime(1000))", "1000"),
        ("""
            const bytes = [[1], null].map(data => DataConverterCS.ByteArrayToArrayBuffer(data));
            return [new ArrayBuffer(4).byteLength, ArrayBuffer.isView(new Uint8Array(1)), bytes[0] instanceof ArrayBuffer, bytes[1]];
            """, "4,true,true,"),
        ("const lamp = {}; assets.Cache('lamp', 40); return [assets.TryGetCache('lamp', lamp), lamp.value, assets.TryGetCache('owl', lamp), lamp.value]",
            "true,40,false,"),
        ("""
            const settings = new Ss.FixedMap().Map, adverts = PlayerData.Instance.dictionaryAdvertisementlist;
            const words = LanguageManager.GetTwDictionary(), fixed = {}, advert = {}, word = {};
            settings.Add(7, new Ss.Fixed());
            adverts.Add(7, new Ts.AdvertisementList());
            return [
                settings.TryGetValue(7, fixed), fixed.value.Value === '', settings.Remove(7), settings.TryGetValue(7, fixed), fixed.value,
                adverts.Remove(7, advert), typeof advert.value.ToByteArray, words.TryGetValue('none', word), word.value,
            ];
            """, "true,true,true,false,,true,function,false,"),
        ("const plain = {}; return [GameManager.Instance.GetNetworkManager().AesDecrypt(null, plain), plain.value]", "true,"),
        ("const task = {}; assets.Download('lobby').ScheduleTask(); return [assets.GetDownloadTask('lobby', task), task.value.Key]", "true,lobby"),
        ("""
            const screens = UIControlSystem.Current, rate = UIControl.SUGGESTION_AND_RATE, told = [];
            const wanted = { iShowPanel: '1', Layer: 'Popup', LayerOrder: 7 };
            for (const args of [wanted, new Map(Object.entries(wanted))]) {
                await new Promise(done => screens.CallUI(rate, args, done, false, 100));
                const screen = screens.GetCurrentUIManager(rate).PopupInfo.SceneObject;
                told.push(screen.Order, ...screen.Child('root').Children.map(group => group.Active));
                screens.CloseUI(rate);
            }
            return told;
            """, "7,false,true,false,7,false,true,false"),
        ("""
            const rows = host.GetObject('rows');
            let look;
            await new Promise(done => assets.LoadSceneObjectList_JS(['Msg_App_Quit'], (i, screen) => { look = screen; }, done, null, null, false));
            rows.SetReuseItemData([new ReuseItemData(0, look), new ReuseItemData(0, look)]);
            rows.BuildContent();
            await seconds(.1);
            return rows.GetItemsLinkedListByList()[0].Name;
            """, "Msg_App_Quit"),
        ("""
            const scene = assets.LoadScene('NoSuchScene');
            let stands = false;
            scene.OnSceneLoaded(() => { stands = true; }).ScheduleTask();
            await seconds(1);
            scene.Abort();
            return [stands, host.Node.IsShown, ...['NoSuchScreen', 'Msg_App_Quit'].map(key => assets.CheckExistOnCatalogSceneObject_JS(key))];
            """, "false,true,false,true"),
        ("const wheel = host.GetObject('wheel'); wheel.SetReelCB(null, () => {}, null); return typeof wheel.m_actStopOver", "function"),
        ("""
            const timer = new CountDownTimer(new Node(host.Node, 'clock'));
            let isOver = false;
            timer.add_OnTimeUp(() => { isOver = true; });
            timer.SetEndTimestamp(0);
            timer.StartCountDown();
            return isOver;
            """, "true"),
        ("""
            const lamp = host.GetObject('lamp'), mover = new TweenController(lamp);
            lamp.Alpha = 1;
            const chain = TweenWrap.Sequence();
            chain.Append(host.GetObject('fade'));
            const tasks = [mover.GetLocalMovePositionTask(new Vector3(1, 2, 3), new Vector3(40, 50, 60), .2), new TweenTaskCs(chain.GetSequence(), 3)];
            await Promise.all(tasks.map(task => new Promise(done => { task.AddListenerOnComplete(done); task.Start(); })));
            return [lamp.LocalPosition.X, lamp.LocalPosition.Y, lamp.Alpha];
            """, "40,50,0"),
        ("return GameTool.CheckNumberShow(999999999, 1, 'N2', 2, true)", "999.99M"),
        ("""
            LanguageManager.CurrentLanguage = Language.JP;
            LanguageManager.ChangeLanguage(Language.JP, false);
            return [LanguageManager.Language === Language.EN, LocalStorage.GetInt(LocalConfig.LANGUAGE_TYPE) === Language.EN];
            """, "true,true"),
        ("const list = host.GetObject('words').list.ToArray(); return [list.Length, list.length]", "2,2"),
        ("""
            const { KaijuRoarForCompiled, KaijuRoarForCSharp } = require('Controller_G034_Main.js').Controller_G034_Main;
            const { GetAvatarIDSpriteForCompiled, GetAvatarIDSpriteForClient } = require('Model_PersonalInfoData.js').Model_PersonalInfoData.Instance;
            return [KaijuRoarForCompiled, KaijuRoarForCSharp, GetAvatarIDSpriteForCompiled, GetAvatarIDSpriteForClient].map(one => typeof one);
            """, "function,function,function,function"),
        ("const tint = host.GetObject('text').Color; return [tint.Toward(tint, .5).R === tint.R, tint.R]", "true,1"),
        ("GameManager.Instance.SetState(10); return GameManager.Instance.SceneStateController.CurrentState", "10"),
    ];

    /// <summary>
    /// One app serves the whole table, as starting the client and reaching the lobby for each row
    /// would be far slower.
    /// </summary>
    private readonly AppRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Scripts_reach_what_is_offered()
    {
        // The scripts use lobby parts, such as the screens of UIControlSystem and the player's
        // data, so the lobby has to be reached before the first row.
        _run.Start();
        _run.ReachLobby();
        Assert.True(Analytics.IsCollectionEnabled);
        // The row that calls DownloadSetRng expects "[7]", the text written here into the servers'
        // storage folder. CreateDirectory accepts a folder that exists already, so this works
        // whether or not the servers have made it.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_run.Servers.Folder, "data", "storage")).FullName, "SetRng.json"), "[7]");
        string? answer = null;
        // One listener serves all rows. The cast holds because tell puts an empty string before
        // the value, so what arrives is text.
        NotificationCenter.AddListener("answer", text => answer = (string?)text);
        // Assert.All goes on after a failure and reports the failing rows together with their
        // index, which is also the number in the module's name.
        Assert.All(Rows, (row, index) =>
        {
            // A name of its own keeps a row from getting an earlier row's module: index 3 gives
            // Row3, registered as Row3.js, while the component asks for it without the ending.
            string module = FormattableString.Invariant($"Row{index}");
            // With two dollar signs only double braces are filled in, so the single braces stay
            // JavaScript. The row's script becomes the body of an async function, so it may await,
            // and an exception becomes a rejection. then(tell, tell) sends both outcomes: a
            // failing script answers with its error text, which shows in the comparison, instead
            // of leaving the test to wait. Joining with '' makes text of any value: [0, true,
            // false] becomes "0,true,false", and a null or undefined entry becomes nothing, which
            // is why some expected answers end in a comma.
            HotfixManager.AddJs(module + ".js", module + ".js", $$"""
                {{Tools}}
                const ask = async host => { {{row.Script}} };
                const tell = said => NotificationCenter.Notify('answer', '' + said);
                exports.init = host => { host._jsStart = () => { ask(host).then(tell, tell); }; };
                """);
            // Cleared before the component exists; otherwise the last row's answer would end the
            // wait at once and be compared with this row's.
            answer = null;
            // Comes after AddJs, since the component looks its module up by name. The script body
            // runs only when _jsStart is called, not when init is.
            Furnish(module);
            // Frames must go on while a script waits on timers, tweens or loads. The row with
            // TraceTool alone takes six seconds before it answers.
            _run.Client.FramesUntil(() => answer is not null);
            Assert.Equal(row.Answer, answer);
        });
    }

    /// <summary>
    /// Builds a new node with the full set of arguments for each row, whether the row uses them or
    /// not. A script may therefore fade the lamp, reorder the words or close the popup without
    /// spoiling them for the next row.
    /// </summary>
    private void Furnish(string module)
    {
        var node = _run.Client.NewNode();
        // Several arguments share this one node: the fade works on it, the drag has it as its
        // target, and the manager called "named" holds it too. That is why the drag row answers
        // "lamp" and the "named" row "lamplamp".
        var lamp = new Node(node, "lamp");
        // Fades to 0 within half a second, so the rows that play it and wait for a second, or for
        // its task to complete, find an Alpha of 0.
        var fade = _run.Client.World.Tweens.Fade(lamp, 0, .5f);
        // Paused, so the lamp keeps its Alpha until a script puts the tween into a sequence and
        // plays that.
        fade.Pause();
        // One empty list of each of these ten types. A row joins their counts and expects ten
        // zeros, so adding or removing a list here changes that answer.
        Component[] lists =
        [
            new ListForTs_JsBehaviour(node), new ListForTs_ParticleSystemCtrl(node), new ListForTs_SceneObject(node), new ListForTs_SkeletonAnimationCtrl(node),
            new ListForTs_SkeletonDataAsset(node), new ListForTs_SkeletonGraphicCtrl(node), new ListForTs_Sprite(node),
            new ListForTs_SpriteAnimation_SpriteRenderer(node), new ListForTs_SpriteMask(node), new ListForTs_SpriteRenderer(node),
        ];
        // Scripts reach these by name and kind, through GetInt, GetBool, GetString and GetObject,
        // or straight through the arrays, so renaming one breaks the rows that ask for it. The
        // first row shows how they join: the second word "owl", the value 40, the name "pale",
        // then true and "red" give "owl40paletruered". All the lists go under the single name
        // "lists", which GetObjectList collects.
        _ = new JsBehaviour(node)
        {
            moduleName = module,
            argsInt = [new("watt", 40)],
            argsFloat = [new("pale", .5f)],
            argsBool = [new("lit", true)],
            argsString = [new("tint", "red")],
            args =
            [
                new("lamp", lamp),
                new("fade", fade),
                new("words", new ListForTs_String(node) { list = ["night", "owl"] }),
                new("named", new ObjectReferenceManager(node) { args = [new("lamp", lamp)] }),
                new("references", new AssetReferenceList(node) { AssetReferences = [new("VipPanel")] }),
                new("scroll", new JsScrollRect(new Node(node, "window"), new Node(node, "content"), false, true)),
                new("text", new Label(new Node(node, "text"), Looks.Row)),
                new("finger", new PointerEvent()),
                new("drag", new Draggable(new Node(node, "drag")) { targetRectTransform = lamp }),
                new("quest-end", new MyFirstKavQuestEndPopupZoomController(new Node(node, "quest-end"))),
                new("panel", new BaseUI(new Node(node, "panel"))),
                new("rows", new ReuseScrollView(new Node(node, "rows") { SizeDelta = new System.Numerics.Vector2(400, 300) })),
                new("wheel", new WheelMgr(Node.Dormant(node, "wheel"))),
                new("loading", GameLoading.Open("", () => { })),
                .. lists.Select(list => new JsArg("lists", list)),
            ],
        };
    }
}
