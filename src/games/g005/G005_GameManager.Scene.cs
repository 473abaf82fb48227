/*
 * Builds the signs and the start button of the respin, and the labels that coins wear.
 * AddRespinDisplay makes the group over the reels and fills it through Sign, AddRoundsLeft and
 * AddWin; AddRespinStart makes the button over the cells. The nodes and labels are stored in the
 * hub's fields, through which the respin's display is later switched and written.
 */
namespace Kavora.Games.G005;

public sealed partial class G005_GameManager
{
    private const float Height = 40;

    private static readonly TextLook Words = new(24, Edge: 4.5f);
    private static readonly TextLook Numbers = new(32, Face.Gold, 6);
    private static readonly ClipSet Added = new("added", new Clip("01", .5f, false, new Track("", Moves.Scale, (0, 1), (.15f, 1.5f), (.5f, 1))));

    /// <summary>
    /// The two worth functions read the weight lists and totals at each call, not here, so the
    /// totals that Init sums up later are the ones used. Before Init both totals are 0.
    /// </summary>
    public G005_GameManager(Node node)
        : base(node) => Labels = new CoinLabels(this)
        {
            FirstJackpot = G005_SlotMainGame.FirstJackpotCoin,
            WorthComplaint = CoinLabels.UsualComplaint,
            PassingWorths = new()
            {
                [G005_SlotMainGame.Coin] = () => GameTool.GetNumberByWeight(vecFakeCoinMulti_aaa, vecFakeCoinWeight_aaa, iFakeCoinWeightTotal),
                [G005_SlotMainGame.HighCoin] =
                    () => GameTool.GetNumberByWeight(vecFakeCoinMulti_High_aaa, vecFakeCoinWeight_High_aaa, iFakeCoinWeightTotal_High),
            },
        };

    /// <summary>What stands over the reels during the respin, in place of the meter.</summary>
    internal void AddRespinDisplay(Node screen)
    {
        // Has to exist first: Sign and AddWin hang their nodes on this group. It starts hidden,
        // and ShowVoltarisUiGroup brings it up.
        goVoltarisUiGroup = new Node(screen, "respin-display") { Active = false }.Fill();
        goCollectGroup = Sign("coins", new Place(196, 112, 230, Height), new Place(12, 519, 230, Height, .92f));
        goCollectGroup.Text("", 146, 20, Words, Align.Right, 120).Says("g005_coins");
        txtVoltarisCoinCollectNum = goCollectGroup.Text("", 160, 20, Numbers, Align.Left, 60);
        goGrandGroup = Sign("grand", new Place(854, 112, 250, Height), new Place(478, 519, 250, Height, .92f));
        goGrandGroup.Text("", 125, 20, Words with { Size = 21, Face = Face.Gold }, fit: 226).Says("g005_grand");
        AddRoundsLeft();
        AddWin();
    }

    /// <summary>Adds the button that stands over the cells until the player begins the respin.</summary>
    internal void AddRespinStart(Node screen)
    {
        goPressHereToStart = new Node(screen, "respin-start") { Active = false }.Fill();
        var place = goPressHereToStart.Box("place", 0, 0, 1, 1).Stands(new Place(450, 330, 380, 110), new Place(170, 700, 380, 110));
        EffectKit.WinBeams(place, 190, 55, 560, .5f);
        btnVoltarisStart = ButtonKit.Long(place, Tone.Green, "", 0, 0, 380, 110, size: 42, carriesOn: true).Says("g005_press_start");
        // Looks voltaris up when the button is clicked, so the field may be filled after the
        // button is built.
        btnVoltarisStart.AddClick(() => voltaris.Btn_Voltaris_Start());
    }

    private void AddRoundsLeft()
    {
        var (wide, upright) = (new Place(440, 112, 400, Height), new Place(160, 476, 400, Height));
        // One node goes into two fields, so the frame can be switched as a node and faded through
        // the easing built on it.
        var frame = canvasGroupRemainingFrameGroup = Sign("rounds-left", wide, upright);
        ecgaRemainingFrameGroup = new EasingCanvasGroupAlpha(frame) { canvasGroup = frame };
        goRemaining = frame.Box("remaining", 0, 0, 400, Height);
        imgRemaining = goRemaining.Text("", 250, 20, Words, Align.Right, 220);
        imgRemainingTimes = goRemaining.Text("", 280, 20, Numbers);
        anicRemainAdd = new AnimatorCtrl(imgRemainingTimes.Node) { animator = new Animator(imgRemainingTimes.Node, Added) };
        // The remaining, completed and logo boxes cover the same 400 by 40 area, so their words
        // overlap if more than one is shown at a time.
        goCompleted = frame.Box("completed", 0, 0, 400, Height);
        goCompleted.Text("", 200, 20, Words with { Face = Face.Gold }, fit: 360).Says("slot_completed");
        var logo = frame.Box("logo", 0, 0, 400, Height);
        logo.Text("", 200, 20, Words with { Size = 28, Face = Face.Gold }, fit: 360).Says("g005_respin");
        ecarVoltarisLogo = new EasingCanvasGroupAlpha(logo) { canvasGroup = logo };
    }

    /// <summary>
    /// Adds the sign of the respin's win, which takes the place of the other signs; the jackpot that was added last is named at its left.
    /// </summary>
    private void AddWin()
    {
        (goWinGroup, naniVoltarisWin) = WinSign.Build(goVoltarisUiGroup, G005_CoinCollectAni.Coin);
        imgJpName = TokenKit.Token(goWinGroup, 1, -62, -22, 100);
        // The name is written on the label inside the token, so the token must contain one;
        // without it this field would be null.
        txtJpName = imgJpName.Node.Find<Label>()!;
    }

    /// <summary>
    /// The field behind the words takes its size from the wide place alone, so both places should
    /// have the same width and height, as the calls here do; the upright one may still differ in
    /// position and scale.
    /// </summary>
    private Node Sign(string name, Place wide, Place upright)
    {
        var sign = goVoltarisUiGroup.Box(name, 0, 0, 1, 1).Stands(wide, upright);
        BarKit.Field(sign, 0, 0, wide.Width, wide.Height);
        return sign;
    }
}
