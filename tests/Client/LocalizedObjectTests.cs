/*
 * Checks that texts, pictures, animated figures and layout switch between English and Chinese and
 * back, and that loaded screens, missing assets and destroyed objects do not upset the switch. The
 * constructor publishes two pictures on the local servers, starts the app, reaches the lobby and
 * makes _root, the node under which most tests build their objects. Texts, Pictures, Figures and
 * Places create localized objects there and return a Row for each check, with a reader and the
 * value expected in each language. The main test switches the language and compares every row.
 */
using System.Numerics;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

/// <summary>Everything that has a form for each language, below one template, loaded from the local servers.</summary>
[Collection("client")]
public sealed class LocalizedObjectTests : IDisposable
{
    private static readonly AssetReference Tile = new("lobby/tile");
    private static readonly AssetReference TileTw = new("lobby/tile_TW");

    private readonly AppRun _run = new();
    private readonly Node _root;

    public LocalizedObjectTests()
    {
        byte[] table = "page 0 4 4 0\npic lobby/tile 0 0 0 4 4 1 0 0 0 0\npic lobby/tile_TW 0 0 0 2 2 1 0 0 0 0\n"u8.ToArray();
        // Published before Start, so the pictures are there when the client loads its content on
        // the way to the lobby.
        _run.Servers.Publish(("lobby", AppServers.Zip([("pictures.txt", table), ("0.png", new byte[100])])));
        _run.Start();
        _run.ReachLobby();
        _root = _run.Client.NewNode();
    }

    private Picture English => _root.World.Art[Tile.RuntimeKey];

    private Picture Chinese => _root.World.Art[TileTw.RuntimeKey];

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Everything_below_a_template_follows_the_language_and_back()
    {
        // ToList is needed: Texts, Figures and Places are iterators, which create their objects
        // only when enumerated. Without it, the template would search before those exist, and each
        // later check would build them again.
        var rows = Texts().Concat(Pictures()).Concat(Figures()).Concat(Places()).ToList();
        var template = new LocalizedPrefab(_root);
        template.FindAllReferenceInChildren();
        // The count depends on what the four builders create below _root, so adding a localized
        // object there may change it.
        Assert.Equal(13, LocalizedPrefab.GetLocalizedObjectCount(_root));
        // The first EN pass checks a switch to the language that is already set, and the last one
        // that nothing of the Chinese form stays behind.
        foreach (var language in new[] { Language.EN, Language.TW, Language.EN })
        {
            _run.Client.Frames(2);
            LanguageManager.ChangeLanguage(language, true);
            template.ChangeLanguage(language);
            // Waiting also ends on an error, so that the next line fails with the client's own
            // messages instead of a plain timeout.
            _run.Client.FramesUntil(() => template.m_Language == language || _run.Client.Errors.Any());
            Assert.True(!_run.Client.Errors.Any(), string.Join('\n', _run.Client.Errors));
            _run.Client.Frames(10);
            Assert.All(rows, row => Assert.Equal(language == Language.EN ? row.English : row.Chinese, row.Read()));
        }

        // Destroying the whole tree must leave no listener behind that fails in the following
        // frames.
        _root.Destroy();
        _run.Client.Frames(2);
        Assert.Empty(_run.Client.Errors);
    }

    /// <summary>Both the panel that stands and the loaded screen behind it, from which the next one comes.</summary>
    [Fact]
    public void A_loaded_screen_follows_the_language_until_it_is_released()
    {
        var screens = GameManager.Instance!.GetUIControlSystem()!;
        var loaded = new AddressableHandleSceneObjectWrap("SettingPanel_Landscape");
        // Other templates may already follow the language in the lobby, so the test compares with
        // this count rather than with zero.
        int before = Followers();
        CoroutineRunner.Run(AddressableSystem.WaitLoadSceneObject(loaded));
        screens.CallUI(UIControl.SETTING_PANEL);
        _run.Client.FramesUntil(() => loaded.IsCompleted && _root.World.Scenes.FindOfType<SettingPanel>() is not null);
        var panel = _root.World.Scenes.FindOfType<SettingPanel>()!.Node.Get<LocalizedPrefab>()!;
        Assert.Equal((before + 3, Language.EN), (Followers(), loaded.LocalizedPrefab!.m_Language));

        LanguageManager.ChangeLanguage(Language.TW, true);
        _run.Client.Seconds(1);
        Assert.Equal((Language.TW, Language.TW), (panel.m_Language, loaded.LocalizedPrefab.m_Language));

        // The wrap loaded here, the open panel and the assets held by screens are let go in turn.
        // The count of followers must then be back at its first value, or something still listens.
        AddressableSystem.ReleaseAddressableHandleWrap(loaded);
        screens.CloseUI(UIControl.SETTING_PANEL);
        screens.ReleaseAsset();
        _run.Client.Frames(2);
        Assert.Equal(before, Followers());
        Assert.Empty(_run.Client.Errors);

        // Reads the number after the LocalizedPrefab marker in the debug text. The full-width
        // colon is part of that marker; if the wording changes, the split yields no second part
        // and the index throws.
        static int Followers() => int.Parse(LanguageManager.GetDebugLog().Split("\nLocalizedPrefab：")[1].Split('\n')[0]);
    }

    [Fact]
    public void No_word_of_the_lobby_stays_behind()
    {
        LanguageManager.ChangeLanguage(Language.TW, true);
        _run.Client.Seconds(1);
        // Entries that read the same in both languages are left out, as they would look like
        // forgotten English. The comparison is by whole text, so an English word inside a longer
        // label goes unnoticed.
        var english = LanguageManager.GetTwDictionary()!.Where(static row => row.Value != LanguageManager.GetTextFormat(Language.EN, row.Key))
            .Select(static row => LanguageManager.GetTextFormat(Language.EN, row.Key));
        Assert.Empty(_root.World.Root.FindAll<Label>(false).Select(static label => label.Text).Intersect(english));
    }

    [Fact]
    public void A_button_without_its_pressed_picture_says_so_and_keeps_its_faces()
    {
        var button = new Button(_root);
        // The normal picture is given but the pressed one is not. The faces must then stay wholly
        // untouched, without the new normal picture beside an old pressed one.
        _ = new LocalizedButton(_root) { button = button, normalSpriteReferenceTw = TileTw };
        _run.Client.Frames(2);
        LanguageManager.ChangeLanguage(Language.TW, false);
        _run.Client.Frames(10);
        Assert.Equal(["[LocalizedButton] pressedAssetReference is null!"], _run.Client.Errors);
        Assert.Equal(new ButtonFaces(), button.Faces);
    }

    [Fact]
    public void A_text_that_fails_and_a_picture_that_goes_while_it_loads_do_not_hold_up_the_switch()
    {
        var label = new Label(new Node(_root), Looks.Row);
        var image = new Image(new Node(_root), _root.World.Art.White);
        // The null arguments make this text fail during the switch. The error has to be reported
        // once, and the listener below must still hear that the switch is over.
        _ = new LocalizedText(label.Node) { text = label, strKey = "loading_back", strArguments = null! };
        var gone = new LocalizedImage(new Node(_root)) { image = image, spriteReferenceTw = TileTw };
        bool isOver = false;
        LanguageManager.AddListenerOnLanguageChanged(() => isOver = true);
        _run.Client.Frames(2);
        LanguageManager.ChangeLanguage(Language.TW, true);
        // Destroyed before any frame runs, so its picture is still to come. The image sits on a
        // node of its own and outlives it, which lets the test see that it stayed white.
        gone.Node.DestroyNow();
        _run.Client.FramesUntil(() => isOver);
        Assert.StartsWith("[LocalizedText] Error Changing Text: ", Assert.Single(_run.Client.Errors));
        Assert.Same(_root.World.Art.White, image.Picture);
    }

    private IEnumerable<Row> Texts()
    {
        var (plain, rich, scene, light, nested, reused) = (Text(), Text(), Text(), Text(), Text(), Text());
        // The first four are given no key, only their English text, from which the right
        // translation has to be found.
        _ = new LocalizedText(plain.Node) { text = plain, outline = 5 };
        _ = new LocalizedTextMeshProUGUI(rich.Node) { text = rich, bChangeLineSpacing = true, fLineSpacing_TW = 8 };
        _ = new LocalizedTextMeshPro(scene.Node) { text = scene };
        _ = new LanguageOnlyText(light.Node) { txText = light };
        // The argument is a wording itself, so both the sentence and the part inside it must be
        // translated again on each switch.
        nested.Says("loading_machine", Wording.Of("loading_back"));
        // Setting a number replaces the wording given before. If the old key were kept, the next
        // switch would overwrite 1,500 with a text.
        reused.Says("loading_back").Set(1500m);
        yield return new(() => (plain.Text, plain.Look.Edge), ("BACK TO LOBBY", 0f), ("返回大廳", 5f));
        yield return new(() => (rich.Text, rich.LineSpacing), ("BACK TO LOBBY", 0f), ("返回大廳", 8f));
        yield return new(() => scene.Text, "BACK TO LOBBY", "返回大廳");
        yield return new(() => light.Text, "BACK TO LOBBY", "返回大廳");
        yield return new(() => nested.Text, "Opening BACK TO LOBBY", "正在開啟 返回大廳");
        yield return new(() => reused.Text, "1,500", "1,500");

        Label Text() => new(new Node(_root), Looks.Row) { Text = "BACK TO LOBBY" };
    }

    private IEnumerable<Row> Pictures()
    {
        // All start out white, so neither expected picture can be there unless the switch has set
        // it.
        Image[] images = [.. Enumerable.Range(0, 3).Select(_ => new Image(new Node(_root), _root.World.Art.White))];
        Sprite[] sprites = [.. Enumerable.Range(0, 3).Select(_ => new Sprite(new Node(_root), _root.World.Art.White))];
        Button[] buttons = [new(new Node(_root)), new(new Node(_root))];
        _ = new LocalizedImage(_root) { image = images[0], spriteReferenceEn = Tile, spriteReferenceTw = TileTw };
        _ = new InstantLocalizedImage(_root) { image = images[1], spriteEn = English, spriteTw = Chinese };
        _ = new LocalizedImageInstant(_root) { m_Image = images[2], m_SpriteEn = English, m_SpriteTw = Chinese };
        _ = new LocalizedSprite(_root) { spriteRenderer = sprites[0], spriteAssetReferenceEn = Tile, spriteAssetReferenceTw = TileTw };
        _ = new InstantLocalizedSprite(_root) { spriteRenderer = sprites[1], spriteEn = English, spriteTw = Chinese };
        // The pictures are crossed: the normal face gets the one the pressed face has in the other
        // language. The rows read only Pressed, so mixing up the two faces or the two languages
        // shows.
        _ = new LocalizedButton(_root)
        {
            button = buttons[0],
            normalSpriteReferenceEn = TileTw,
            pressedSpriteReferenceEn = Tile,
            normalSpriteReferenceTw = Tile,
            pressedSpriteReferenceTw = TileTw,
        };
        var curator = new LocalizedSpriteCurator(_root) { sheetEn = new("ItemIcons"), sheetTw = new("ItemIcons") };

        // These two look at the language only when they are shown.
        var loading = new LoadingLanguageManager(_root) { spriteRenderer_Logo = sprites[2], spriteLogo_En = English, spriteLogo_Tw = Chinese };
        var faces = new SAL_ButtonSprite(_root) { Btn_Open = buttons[1], ButtonSprite = [Chinese, English, English, Chinese] };
        // Being called as listeners takes the place of being shown, so that each switch reaches
        // them. Neither runs ChangeSprite or ChangeButtonSprite on its own here.
        LanguageManager.AddListenerOnLanguageChanged(loading.ChangeSprite);
        LanguageManager.AddListenerOnLanguageChanged(faces.ChangeButtonSprite);
        return
        [
            .. images.Select(image => new Row(() => image.Picture, English, Chinese)),
            .. sprites.Select(sprite => new Row(() => sprite.Picture, English, Chinese)),
            .. buttons.Select(button => new Row(() => button.Faces.Pressed, English, Chinese)),
            new(() => curator.GetLocalizedSprite("tile"), English, Chinese),
        ];
    }

    private IEnumerable<Row> Figures()
    {
        var clips = PanelKit.Zoom(new Node(_root)).Clips;
        var (scene, canvas) = (new Figure(new Node(_root), clips), new Figure(new Node(_root), clips));
        var (panel, curtain) = (new AssetReference("clips/panel"), new AssetReference("clips/curtain"));
        // Each language has its own clips here, so the figure must leave its first clips in
        // Chinese and have them again in English.
        _ = new LocalizedSkeletonAnimation(_root) { skeletonAnimation = scene, skeletonDataReferenceEn = panel, skeletonDataReferenceTw = curtain };
        _ = new LocalizedSkeletonGraphic(_root)
        {
            skeletonGraphic = canvas,
            skeletonDataReferenceEn = panel,
            skeletonDataReferenceTw = panel,
            needChangeMaterial = true,
            materialEn = new("materials/glow"),
            materialTw = new("materials/plain"),
        };
        // Both languages use the same clips for this figure, so the clip being played has to go on
        // through the switch instead of stopping.
        canvas.Play("Open", true);
        yield return new(() => scene.Clips == clips, true, false);
        yield return new(() => (canvas.Current?.Name, canvas.Material), ("Open", Material.Glow), ("Open", Material.Glow));
    }

    private IEnumerable<Row> Places()
    {
        // Only Chinese values are given. The English ones, position 0 and scale 1, are those the
        // nodes began with, so each object must remember them and put them back.
        var (moved, grown, chinese) = (new Node(_root), new Node(_root), new Node(_root));
        _ = new LanguageRectTransformPos(_root) { rtObject = moved, bChangePos = true, POS_TW = Vector2.One };
        _ = new LanguagePosAndScale(_root) { Object = grown, bChangeScale = true, SCALE_TW = new Vector2(2) };
        _ = new LanguageActiveObject(_root) { gameObject_TW = [chinese] };
        yield return new(() => (moved.X, grown.Scale.X, chinese.Active), (0f, 1f, false), (1f, 2f, true));
    }

    /// <summary>
    /// Read runs anew at every check, so a row sees the current state. Values are compared as boxed
    /// objects, so the types must match too: 5f equals 5f, but not 5.
    /// </summary>
    private sealed record Row(Func<object?> Read, object English, object Chinese);
}
