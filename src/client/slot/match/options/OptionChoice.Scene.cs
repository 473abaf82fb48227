using System.Globalization;

namespace Kavora.Client;

/// <summary>The screen of the choice.</summary>
public abstract partial class OptionChoice
{
    private const int UprightInRow = 3;

    protected OptionChoice(SlotStage stage, ChoiceStyle style)
        : base(new Node(stage.Screen, "choice").Fill())
    {
        (_style, _place) = (style, stage.PlaceOf(SlotStage.FreeGames));
        stage.Choice = ChooseUI = new Node(Node, "screen") { Active = false }.Fill();
        new Image(new Node(ChooseUI, "place"), World.Art[_place.Group + "/place"]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        Host = new Node(ChooseUI, "host").Stands(new Place(50, 16, 240, 256), new Place(257, 112, 240, 256, .86f));
        var wild = new FittedImage(ChooseUI.Box("wild", 1010, 50, 200, 200), World.Art[stage.Theme.Own(style.Wild)]).Node;
        ChooseUI.OnForm(upright => wild.Active = !upright);
        Cards = [.. style.Printed.Select((printed, option) => style.Card(PlaceCard(option), printed))];
        foreach (var (option, card) in Cards.Index())
        {
            card.button.AddClick(() => Choose(option));
        }

        _title = PanelKit.Ribbon(ChooseUI, "", 320, 10, 640, new Place(96, 8, 528, 120));
        TitleBar = new ChoiceBar(ChooseUI);
        Light = new ArcFlights(ChooseUI, "kit/sparkle", 150);
        _noticeShade = PanelKit.Dim(new Node(ChooseUI, "power").Fill(), .75f).Node;
        _noticeShade.Active = false;
        _notice = CaptionKit.Caption(ChooseUI, "match_power", stage.Theme.Own(style.Wild), style.PowerNotice);
    }

    /// <summary>Upright there are two rows, each in the middle.</summary>
    private Node PlaceCard(int option)
    {
        bool isUpper = option < UprightInRow;
        float column = isUpper ? option : option - UprightInRow + .5f;
        return new Node(ChooseUI, "option-" + option.ToString(CultureInfo.InvariantCulture)).Stands(
            new Place(28 + option * 248, 282, OptionCard.Width, OptionCard.Height),
            new Place(18 + column * 234, isUpper ? 440 : 846, OptionCard.Width, OptionCard.Height, .93f));
    }
}
