/*
 * Builds one card of the choice and takes it through its states. The constructor stacks the face
 * with its two number reels, the front layer, the cover and last the shade that takes the presses.
 * OptionChoice calls Init whenever its screen opens, Open once presses count, and Decide on each
 * card as soon as one is chosen. Show and Uncover take the cover away.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>One option of the choice: its games over its wilds. Those of the mystery lie under a cover.</summary>
public abstract class OptionCard : Component
{
    public const float Width = 232;
    public const float Height = 410;

    private const float ReelWidth = 168;
    private const float OpenTime = .35f;

    private static readonly Color Dark = Color.Hex(0x1A0A48, .6f);

    private readonly FreeOption _printed;
    private readonly Node _cover;
    private readonly Image _shade;

    protected OptionCard(Node node, CardArt art, string wild, FreeOption printed, ReelBrake brake)
        : base(node)
    {
        _printed = printed;
        art.Card(node);
        art.Power(node);
        if (printed.IsMystery)
        {
            _ = new FittedImage(node.Box("prize", Width / 2 - 56, 150, 112, 112), World.Art[wild]);
        }

        Games = new NumberReel(node, (Width - ReelWidth) / 2, 28, ReelWidth, brake);
        Wilds = new NumberReel(node, (Width - ReelWidth) / 2, 266, ReelWidth, brake);
        Wild = new FittedImage(node.Box("wild", 36, 288, 40, 40), World.Art[wild]).Node;
        Wilds.Sign = Wild;
        var caption = Looks.Name with { Size = 26 };
        node.Text("", Width / 2, 132, caption, fit: ReelWidth).Says("slot_free_games");
        node.Text("", Width / 2, 370, caption, fit: ReelWidth).Says("match_wilds");
        Front = node.Box("front", 0, 0, Width, Height);

        _cover = node.Box("cover", 0, 0, Width, Height).TurnAbout(0, Height / 2);
        art.Card(_cover);
        _cover.Text("?", Width / 2, 180, new TextLook(210, Face.Gold, 22));
        _cover.Text("", Width / 2, 340, caption with { Size = 36 }, fit: ReelWidth).Says("match_mystery");
        // Made after the face and the cover, so that its tint darkens both.
        _shade = art.Card(node);
        _shade.Hit = true;
        button = new RoundButton(node, null) { CarriesOn = true };
    }

    public Button button { get; }

    public NumberReel Games { get; }

    public NumberReel Wilds { get; }

    /// <summary>The small picture beside the number of wilds.</summary>
    protected Node Wild { get; }

    /// <summary>The layer for what a machine adds to the card's face.</summary>
    protected Node Front { get; }

    public virtual void Init()
    {
        button.Interactable = Games.IsFramed = Wilds.IsFramed = false;
        // A tint left from the last choice could still run and colour the shade again after the
        // reset.
        World.Tweens.Kill(_shade);
        _shade.Color = Color.Clear;
        Games.Show(_printed.Games);
        Wilds.Show(_printed.Wilds);
        _cover.Calm();
        // Uncover ends by switching the cover off, so the mystery needs it switched on again for
        // each choice.
        _cover.Active = _printed.IsMystery;
        Node.Calm();
    }

    /// <summary>The card can be chosen from now on.</summary>
    public virtual void Open() => button.Interactable = true;

    public virtual void Decide(bool isChosen)
    {
        button.Interactable = false;
        // OptionChoice starts stretching the chosen card only after this call, so that stretch is
        // not disturbed here.
        Node.Calm();
        World.Tweens.Kill(_shade);
        // The chosen card's shade goes to alpha 0 and leaves it bright, while the others darken to
        // .6 within half a second.
        World.Tweens.Tint(_shade, isChosen ? Dark with { A = 0 } : Dark, .5f);
    }

    public void Show(FreeOption option)
    {
        // The numbers below change at once, but the cover takes .35 s to narrow to nothing, so the
        // mystery's come into sight gradually.
        Uncover();
        Games.Show(option.Games);
        Wilds.Show(option.Wilds);
    }

    /// <summary>Lets the mystery's cover swing open.</summary>
    public void Uncover() => World.Tweens.Stretch(_cover, new Vector2(0, 1.1f), OpenTime).Eased(Ease.In).OnComplete(() => _cover.Active = false);
}
