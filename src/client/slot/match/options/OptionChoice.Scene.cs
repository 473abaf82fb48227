/*
 * Builds the screen of the choice and moves its parts. The constructor stacks backdrop, back
 * layers, host, lights, cards, front layers, title and notice on ChooseUI, which stays hidden
 * until Open. Intro calls Open and then Arrive, while Restore leaves Arrive out, so a returning
 * player finds the cards already standing. Play runs Beckon until Decide stops it.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The screen of the choice. Its cards stand in something great of the machine, which arrives with all that it carries.</summary>
public abstract partial class OptionChoice
{
    private const float PlaceTime = .2f;
    private const float ArrivalTime = .5f;
    private const float HostFrom = .25f;
    private const float CardsFrom = .3f;
    private const float CardDelay = .04f;
    private const float GrowTime = .25f;

    private readonly Node _land;
    private readonly Node[] _carriers;
    private readonly Node[] _lights;

    protected OptionChoice(SlotStage stage, ChoiceStyle style)
        : base(new Node(stage.Screen, "choice").Fill())
    {
        (_style, _house) = (style, stage.HouseOf(SlotStage.Choice));
        stage.OverReels.Add(ChooseUI = new Node(Node, "screen") { Active = false, Window = WindowFit.Form }.Fill());
        // Clear but open to hits, so it takes the presses that miss the buttons above it.
        _ = new Image(new Node(ChooseUI, "ground").Fill(), World.Art.White) { Color = Color.Clear, Hit = true };
        _land = Layers("backdrop");
        var back = Layers("back", "prop");
        Host = _house.GroupAt("host", ChooseUI);
        _lights = [.. style.Printed.Select((_, option) => AddLight(PlaceCard(option, "light")))];
        // An option's index in Printed is its number everywhere: it picks the spot, the art and
        // the light, and is what Choose passes on to Send.
        Cards = [.. style.Printed.Select((printed, option) => style.Card(PlaceCard(option, "option"), new CardArt(_house.Group, option), printed))];
        foreach (var (option, card) in Cards.Index())
        {
            card.button.AddClick(() => Choose(option));
        }

        _carriers = [back, Layers("front")];
        _title = PanelKit.Ribbon(ChooseUI, "", 320, 10, 640, new Place(96, 8, 528, 120));
        TitleBar = new ChoiceBar(ChooseUI);
        Light = new ArcFlights(ChooseUI, "kit/sparkle", 150);
        // Made just before the notice, so that it dims the rest of the screen but not the notice
        // itself.
        _noticeShade = PanelKit.Dim(new Node(ChooseUI, "power").Fill(), .75f).Node;
        _noticeShade.Active = false;
        _notice = CaptionKit.Caption(ChooseUI, "match_power", stage.Theme.Own(style.Wild), style.PowerNotice);
    }

    private Node Layers(params string[] orders)
    {
        var layers = new Node(ChooseUI, orders[0]).Fill();
        // Layers of all the given orders share one node, named after the first, so they can be
        // faded or shifted together.
        HouseKit.Build(layers, _house.List.Layers.Where(layer => orders.Contains(layer.Order)), moves: true);
        return layers;
    }

    /// <summary>Adds the light behind a card that is chosen, below all cards.</summary>
    private Node AddLight(Node card)
    {
        // The offsets count from the card's own place, so the light reaches out beyond the card's
        // edge.
        card.Picture(_house.Group + "/light", -184, -175);
        card.Active = false;
        return card;
    }

    /// <summary>Makes the place of a card, which grows from its foot.</summary>
    private Node PlaceCard(int option, string name)
    {
        return new Node(ChooseUI, name + "-" + option.ToString(CultureInfo.InvariantCulture)) { Pivot = new Vector2(.5f, 0) }
            .Stands(In(upright: false), In(upright: true));

        Place In(bool upright)
        {
            // The house needs a spot for each printed option in both layouts, with three numbers
            // each; a missing one throws while the screen is built.
            float[] spot = _house.List.Spots("cards", upright)[option];
            return new Place(spot[0], spot[1], OptionCard.Width, OptionCard.Height, spot[2]);
        }
    }

    /// <summary>Brings the choice in: the house is there first, then comes what carries the cards, then they grow out of it.</summary>
    protected virtual void Arrive()
    {
        _land.Alpha = 0;
        World.Tweens.Fade(_land, 1, PlaceTime);
        foreach (var carrier in _carriers)
        {
            carrier.Shift = _house.List.Comes;
            World.Tweens.Shift(carrier, Vector2.Zero, ArrivalTime).Eased(Ease.OutCubic);
        }

        Grow(Host, HostFrom);
        foreach (var (option, card) in Cards.Index())
        {
            // Cards start .04 s apart: the first at .3 s, the fifth at .3 + 4 × .04 = .46 s, fully
            // grown at .71 s.
            Grow(card.Node, CardsFrom + option * CardDelay);
        }
    }

    private void Grow(Node node, float after)
    {
        node.Calm();
        // Set before the delay begins, so the node stays invisible until its turn.
        node.Stretch = Vector2.Zero;
        World.Tweens.Stretch(node, Vector2.One, GrowTime).Eased(Ease.OutBack).After(after);
    }

    /// <summary>Lets one card after another swell, until one is chosen.</summary>
    private IEnumerator<Wait> Beckon()
    {
        while (true)
        {
            // With five cards a round takes 2.4 + 5 × .18 = 3.3 s. Each swell lasts .5 s there and
            // back, so neighbours overlap.
            yield return 2.4f;
            foreach (var card in Cards)
            {
                World.Tweens.Stretch(card.Node, new Vector2(1.06f), .25f).Eased(Ease.InOut).Loops(2, true);
                yield return .18f;
            }
        }
    }
}
