/*
 * Builds a panel of sample cards that show components at work. The constructor pairs each caption
 * with a fill method, lays out the cards in a grid and calls the method with its card. The fill
 * methods are independent of one another; a component is tied to the node given to its
 * constructor, so many results are discarded. Motions, Chest and SpriteAt are shared between
 * cards.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The small components that a scene can put on its objects, a card for each family.</summary>
public sealed class ComponentGallery : Component
{
    private const float Wide = 280;
    private const float High = 150;

    private static readonly TextLook Caption = Looks.Small with { Size = 18 };
    /// <summary>
    /// The last key of each clip repeats the first, so the loop closes without a jump: sway goes
    /// from -8 to 8 and back in 2 seconds.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "components",
        new Clip("sway", 2, true, new Track("", Moves.Angle, (0, -8), (1, 8), (2, -8))),
        new Clip("lid", 1.2f, true, new Track("lid", Moves.Angle, (0, 0), (.6f, 16), (1.2f, 0))));

    public ComponentGallery(Node node)
        : base(node)
    {
        (string Name, Action<Node> Fill)[] cards =
        [
            ("BUTTON LOOKS", AddButtonLooks), ("BUTTON MOTIONS", AddButtonMotions), ("WAITING", AddWaiting), ("SHINE", AddShine),
            ("FADES", AddFades), ("SCROLL AND SKEW", AddScrollAndSkew), ("SIZE AND NUMBER", AddSizeAndNumber), ("LINE AND BOARD", AddLineAndBoard),
            ("TWO TRACKS", AddTracks), ("TINT AND MATERIAL", AddMaterials), ("SOFT MASK", AddSoftMask), ("TRANSITION", AddTransition),
        ];
        PanelKit.Night(node);
        var panel = PanelKit.Framed(node, "COMPONENTS", 1220, 600, new(696, 1080), owl: false);
        // Twelve cards fill both layouts: four by three in 1220 x 600, and two by six in 696 x
        // 1080. A thirteenth would start a row that ends at 76 + 480 + 150 = 706, below the wide
        // panel's 600.
        for (int i = 0; i < cards.Length; i++)
        {
            var card = RowKit.Dark(panel, 0, 0, Wide, High);
            // Each card has one place per layout, so the zeros above do not matter. Card 5 stands
            // in column 1, row 1 of the first, at 326, 236, and in column 1, row 2 of the second,
            // at 354, 400.
            card.Stands(new Place(38 + i % 4 * 288, 76 + i / 4 * 160, Wide, High), new Place(62 + i % 2 * 292, 84 + i / 2 * 158, Wide, High));
            card.Text(cards[i].Name, Wide / 2, 24, Caption);
            cards[i].Fill(card);
        }

        _ = new PopupScaleController(panel) { portraitScale = new Vector2(.96f) };
        _ = new PopupSoundController(panel) { startSound = SoundSystemCommon.CommonAudioSource.Common_SE_RewardUI };
    }

    private static void AddButtonLooks(Node card)
    {
        var art = card.World.Art;
        var pictured = card.Bar("kit/button-green", 16, 60, 120, 56);
        _ = new Button_Image(pictured.Node) { imgBtn = pictured, spNormal = pictured.Picture, spPressed = art["kit/button-green-pressed"] };
        _ = new Button_TextColor(pictured.Node) { text = pictured.Node.TextInside("PRESS", Looks.Small) };
        // The same button twice, once usable and once not, so that the disabled colour can be seen
        // beside the normal one.
        foreach (var (x, isOn) in new[] { (146, true), (208, false) })
        {
            var gift = card.Picture("kit/gift", x, 58, 56);
            _ = new Button_ImgColor(gift.Node) { imgBtn = gift, colorPressed = Color.Hex(0xFFC93C), colorDisabled = Color.Hex(0x707070), interactable = isOn };
        }
    }

    private static void AddButtonMotions(Node card)
    {
        var face = card.Bar("kit/button-purple", 16, 60, 150, 56);
        var button = new ButtonExt(face.Node, face);
        var nudge = new ButtonClickAnim(face.Node.TextInside("PRESS", Looks.Small).Node);
        // Moves only the word, by -4 while the button is held, and back to 0 on release.
        button.OnPress += isDown => nudge.Btn_VerticalDisplacement(isDown ? -4 : 0);
        button.AddClick(new ButtonSoundController(face.Node) { soundType = SoundSystemCommon.CommonAudioSource.SE_Common_CollectCoinsA }.OnBtnClicked);
        // Sits on the button but scales the star beside it, which shows that the target need not
        // be the button itself.
        _ = new ButtonTargetScaler(face.Node) { targetTransform = card.Picture("kit/star", 190, 54, 64).Node };
    }

    private static void AddWaiting(Node card)
    {
        _ = new LoadingRun(card) { text = card.Text("", 80, 64, Looks.Row, Align.Left) };
        _ = new LoadingDotAnimation_Image(card) { listDot = [Dot(24), Dot(60), Dot(96)] };
        _ = new LoadingRun_Img(card) { imgDot_01 = Dot(186), imgDot_02 = Dot(222) };

        // The height and size are fixed here, so the dots of both animations stand in one line and
        // differ only in x.
        Image Dot(float x) => card.Picture("kit/coin", x, 96, 32);
    }

    private static void AddShine(Node card)
    {
        var word = new Label(card.Box("word", 16, 44, 160, 40), Looks.Amount with { Face = Face.Plain }) { Text = "JACKPOT", Color = Color.Hex(0xD08A10) };
        // The first shine is given its label through mainText, as it sits on the card; the other
        // two sit on the picture and the button they belong to.
        StreamerAnimaBase[] shines =
        [
            new StreamerAnimaCtrl(card) { mainText = word },
            new StreamerAnimaCtrl(card.Picture("kit/star", 186, 50, 76).Node),
            new StreamerAnimaCtrl_Button(ButtonKit.Round(card, "kit/plus", 72, 88, 48).Node),
        ];
        // All of them get the same run, from .7 to -.7 and over again, so that they can be
        // compared.
        foreach (var shine in shines)
        {
            (shine.startPos, shine.endPos, shine.runningSpeed_X, shine.isLoop) = (new Vector2(.7f, 0), new Vector2(-.7f, 0), .018f, true);
        }
    }

    private static void AddFades(Node card)
    {
        var image = new ImageFadeController(card) { image = card.Picture("kit/gift", 22, 54, 68) };
        var sprite = new SpriteAlphaController(card) { spriteRenderer = SpriteAt(card, "kit/star", 140, 88, 68) };
        new EasingColorAlphaMeshRenderer(card.Picture("kit/key", 190, 54, 68).Node).SetInformation(0, 2, 1, .2f, bAutoStart: true, bLoop: true);
        // These two fades wait for the card's form callback, while the key's fade above starts by
        // itself through bAutoStart. GetFadeTask only hands out a task, which needs Start; DoFade
        // needs no second call.
        card.OnForm(_ =>
        {
            image.GetFadeTask(1, .3f, 2).Start();
            sprite.DoFade(1, .3f, 2);
        });
    }

    private static void AddScrollAndSkew(Node card)
    {
        _ = new ScrollingTexture(SpriteAt(card, "kit/coin", 60, 88, 72).Node) { ScrollSpeed = new Vector2(.2f, 0) };
        _ = new SkewedText(card.Box("skewed", 110, 70, 140, 40), Looks.Amount) { Text = "SKEW", m_SkewX = 18, m_SkewY = 6 };
    }

    private static void AddSizeAndNumber(Node card)
    {
        var bar = card.Bar("kit/button-gold", 110, 46, 60, 40);
        // Only the width changes, as both sizes have a height of 40. The bar's middle is 110 + 30
        // = 140, half the card, and its widest 240 still fits into 280.
        new EasingWidthHeight(bar.Node).SetInformation(0, 2, new Vector2(60, 40), new Vector2(240, 40), bAutoStart: true, bLoop: true);
        var number = new NumberAnimation_UGUI_Num(card.Text("", Wide / 2, 112, Looks.Amount).Node) { iPoint = 2 };
        number.SetNumber(0, 1234.5678m, 1, bEnabled: true, callback: null, loop: false);
    }

    private static void AddLineAndBoard(Node card)
    {
        var board = card.Box("board", Wide / 2, 90, 0, 0);
        var (odd, even) = (card.World.Art["kit/ball-1"], card.World.Art["kit/ball-2"]);
        // Brings a tile to 25 on the card whatever the picture's size: one 100 wide gets a scale
        // of .25. The tile font is half a picture wide and shrinks with it, to 12.5.
        board.Scale = new Vector2(25 / odd.Width);
        new SnakeLadderTileGenerator(board) { tileA = odd, tileB = even, tileHeightNumber = 3, tileFont = new(odd.Width / 2) }.Tile();
        // The line runs between tiles, so Tile has to have filled the board first. Index 27 needs
        // at least 28 children; a smaller board would throw here.
        _ = new LineController(card.Box("line", 0, 0, Wide, High)) { points = [board.Children[1], board.Children[14], board.Children[27]] };
    }

    private static void AddTracks(Node card)
    {
        var figure = Chest(card, 95);
        figure.Play("sway", true);
        // The last argument puts the lid on a track of its own, so it opens while the sway goes
        // on.
        figure.Play("lid", true, 1);
    }

    private static void AddMaterials(Node card)
    {
        // Three ways to change the same chest: a tint on the figure, a tint in its material and
        // another material. The with expression makes a copy, so Material.Plain stays as it is for
        // its other users.
        Chest(card, 8).Tint = Color.Hex(0x808080);
        Chest(card, 95).Material = Material.Plain with { Tint = Color.Hex(0x80FF80) };
        Chest(card, 182).Material = Material.Glow;
    }

    private static void AddSoftMask(Node card)
    {
        var window = card.Box("window", 16, 46, 248, 88);
        _ = new SoftMask(window) { Softness = new Vector2(.35f, .2f) };
        // The coins start at -28, 48, 124 and 200. The first sticks out 28 on the left and the
        // last ends at 276, 28 beyond the window's 248, so both soft edges have something to fade.
        for (int i = 0; i < 4; i++)
        {
            window.Picture("kit/coin", i * 76 - 28, 6, 76);
        }
    }

    private static void AddTransition(Node card)
    {
        var star = card.Picture("kit/star", 108, 56, 64).Node;
        // The animator and the particles are put on the star before the transition's lists are
        // made, because their entries are given nothing but the node.
        _ = new Animator(star, Motions);
        _ = new Particles(star, new ParticleLook { Picture = "kit/sparkle", Loops = true, Speed = new(40, 70) }, playsAtOnce: false);
        var transition = new FxTranstionCtrl(card) { listAnimatorCtrl = [new(star)], listParticleSystemCtrl = [new(star)] };
        transition.listAnimatorCtrl.ForEach(static animator => animator.ShowAndPlay("sway"));
        // The particles were made with playsAtOnce false, so nothing is seen of them until this
        // call.
        transition.listParticleSystemCtrl.ForEach(static particles => particles.Play());
    }

    /// <summary>
    /// Each call makes a figure of its own, so a tint or material set on one chest leaves the
    /// others alone; only the clips are shared.
    /// </summary>
    private static Figure Chest(Node card, float x) => new(card.Figure("kit/chest", x, 48, 90), Motions);

    /// <summary>A picture of the world among the pixels of a canvas.</summary>
    private static Sprite SpriteAt(Node card, string name, float x, float y, float width)
    {
        var sprite = new Sprite(card.Box("sprite", x, y, 0, 0), card.World.Art[name]);
        // The box has no size, so the width comes from the scale alone: a sprite 136 wide asked
        // for at 68 gets .5. Here y is meant as the middle, unlike for card pictures: in the
        // fades, 88 is 54 plus half of 68.
        sprite.Node.Scale = new Vector2(width / sprite.Bounds.W);
        return sprite;
    }
}
