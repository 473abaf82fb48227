/*
 * Builds what G012_MainUICtrl later shows and hides: the respin's signs, a burning frame for each
 * jackpot amount, the boards of the features and the two cards of the choice. AddOffer makes a
 * card and lets Shine put the light behind it; Burn frames both the jackpot bars and the chosen
 * card. The hub must already have its gameJpManager, since the frames are hung on its amounts.
 */
using System.Numerics;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

public sealed partial class G012_MainUICtrl
{
    /// <summary>
    /// Alpha goes from 1 down to .8 at a quarter second and is back at 1 at the half, so the end
    /// meets the beginning.
    /// </summary>
    private static readonly ClipSet Burning = new("burning", new Clip("burn", .5f, true, new Track("", Moves.Alpha, (0, 1), (.25f, .8f), (.5f, 1))));

    private readonly SlotTheme _theme;
    private readonly SlotStage _stage;
    private readonly SpinsLeftSign _spinsLeft;
    private readonly List<Node> _burningBars;
    private readonly Node _pressMessage;
    private readonly Node _selectionView;
    private readonly ChoiceOfTwo _choice;
    private readonly Offer _freeOffer;
    private readonly Offer _respinOffer;

    /// <param name="signs">Where those of the respin stand: a passage lies over them.</param>
    public G012_MainUICtrl(Node node, Node signs, SlotStage stage, G012_GameManager hub)
        : base(node)
    {
        (_stage, _theme) = (stage, stage.Theme);
        _spinsLeft = SpinsLeftSign.Build(signs);
        // Keeps the order of list_JpNumAni, because BurnJackpot uses the jackpot's number as an
        // index into this list.
        _burningBars = hub.gameJpManager!.list_JpNumAni.ConvertAll(amount => Burn(amount.Node.Parent!, 13, .5f));
        _pressMessage = node.Box("press-message", 0, 0, 1, 1).Stands(new Place(440, 570, 400, 40), new Place(160, 944, 400, 40));
        BarKit.Field(_pressMessage, 0, 0, 400, 40);
        _pressMessage.Text("", 200, 20, new TextLook(24, Face.Gold, 4.5f), fit: 360).Says("g012_press");
        // Stays hidden until ShowTNXMsg is told to show a message without remaining spins.
        _pressMessage.Active = false;
        var boards = new FeatureBoards(node, _theme, hub) { ClosesFor = .33f };
        titanexStartBoard = boards.Add("respin", BoardStyle.Start("macaw", "g012_respin", "g012_respin_start") with { Symbol = "chilli", PressSound = null }, Sound.TNXEnterBoard);
        titanexCollectionBoard = boards.Add("respin-result", BoardStyle.Win("chilli", "g012_respin_win"), Sound.TNXResultBoard);
        freeExtraBoard = boards.Add("more-free", BoardStyle.MoreGames("macaw"), Sound.FGAddTimes);
        freeCollectionBoard = boards.Add("free-result", BoardStyle.FreeTotal("macaw"), Sound.FGResultBoard);
        stage.OverReels.Add(_selectionView = new Node(node, "choice").Fill());
        _choice = new ChoiceOfTwo(_selectionView, _theme, "g012_choose", "star-pinata");
        // This card's button sends choice 1 and that of the free games sends 0, by way of Select.
        _respinOffer = AddOffer(false, "choose-respin", "chilli", "g012_respin", "g012_offer_respins", BtnCB_SelectTNX);
        _freeOffer = AddOffer(true, "choose-free", "macaw", "slot_free_games", "g012_offer_games", BtnCB_SelectFG);
        _selectionView.Active = false;
    }

    /// <summary>A burning frame round something; off at first.</summary>
    private Node Burn(Node round, float margin, float cutScale)
    {
        var frame = new Node(round, "burning").Fill();
        // The delta covers two sides: a margin of 13 makes the frame 26 wider and higher.
        frame.SizeDelta = new Vector2(2 * margin);
        _ = new Image(frame, World.Art[_theme.Own("burning-frame")]) { CutScale = cutScale };
        _ = new Animator(frame, Burning, "burn");
        frame.Active = false;
        return frame;
    }

    private Offer AddOffer(bool isFirst, string name, string figure, string title, string caption, Action choose)
    {
        // Filled by the callback below while the card is being added. The Offer needs it at the
        // end, so Add has to run the callback before it returns.
        Node light = null!;
        var board = _choice.Add(isFirst, name, figure, null, behind: card => light = Shine(card));
        var card = board.Node;
        // Empty until ShowSelectionView gets a level from 1 up to the count of offers; another
        // level leaves the text as it was.
        var times = card.Text("", card.Size.X / 2, 120, Looks.BigReward with { Size = 116, Edge = 20 }, fit: 300);
        card.Text("", card.Size.X / 2, 196, Looks.Name with { Size = 32, Edge = -1 }, fit: 360).Says(caption);
        var button = ButtonKit.Long(card, Tone.Green, "", 44, 226, 340, 88, choose, 34, carriesOn: true).Says(title);
        // Gives each button a name of its own, such as choose-free-button.
        button.Node.Name = name + "-button";
        return new Offer(board, times, light, button);
    }

    /// <summary>Adds the light behind a card that was chosen.</summary>
    private Node Shine(Node card)
    {
        // Parent of the beams, flames, frame and confetti, so one Active switches them together.
        // ShowSelectionView turns it off at every call and Select turns on the one that was
        // pressed.
        var light = new Node(card, "chosen").Fill();
        EffectKit.WinBeams(light, 220, 140, 900);
        for (int i = 0; i < 3; i++)
        {
            // The three pictures start at 4, 144 and 284.
            light.Picture(_theme.Own("block-flames"), 4 + 140 * i, -66, 140);
        }

        // Burn returns its frame switched off; here it must be on, as the light around it decides
        // when it is seen.
        Burn(light, 34, 1).Active = true;
        EffectKit.Confetti(light, -200, -220, 840, 700, 40);
        return light;
    }

    /// <param name="Light">Shines behind what was chosen.</param>
    private sealed record Offer(NoticeBoard Board, Label Times, Node Light, Button Button);
}
