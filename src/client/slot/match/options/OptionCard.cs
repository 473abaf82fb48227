using System.Globalization;

namespace Kavora.Client;

/// <summary>One option of the choice: its games over its wilds.</summary>
public sealed class OptionCard : Component
{
    public const float Width = 232;
    public const float Height = 410;

    private const float ReelWidth = 168;
    private const float Dimmed = .62f;

    private readonly Node _glow;
    private readonly Image _shade;

    public OptionCard(Node node, string wild, Action chosen)
        : base(node)
    {
        _glow = EffectKit.Rays(node, Width / 2, Height / 2, 640).Node;
        var face = node.Bar("kit/panel-nineslice", 0, 0, Width, Height);
        face.CutScale = .6f;
        _ = new FittedImage(node.Box("wild", Width / 2 - 56, 150, 112, 112), World.Art[wild]);
        Games = new NumberReel(node, (Width - ReelWidth) / 2, 28, ReelWidth);
        Wilds = new NumberReel(node, (Width - ReelWidth) / 2, 266, ReelWidth);
        var caption = Looks.Name with { Size = 26 };
        node.Text("", Width / 2, 132, caption, fit: ReelWidth).Says("slot_free_games");
        node.Text("", Width / 2, 370, caption, fit: ReelWidth).Says("match_wilds");
        _shade = node.Bar("kit/panel-nineslice", 0, 0, Width, Height);
        _shade.CutScale = face.CutScale;
        _shade.Hit = true;
        button = new RoundButton(node, null) { CarriesOn = true };
        button.AddClick(chosen);
    }

    public Button button { get; }

    public NumberReel Games { get; }

    public NumberReel Wilds { get; }

    public void Init()
    {
        button.Interactable = _glow.Active = false;
        World.Tweens.Kill(_shade);
        _shade.Color = Color.Clear;
        Node.PopIn(.5f);
    }

    public void Show(FreeOption option)
    {
        Games.Show(TextOf(option.Games, option.AddedGames));
        Wilds.Show(TextOf(option.Wilds, option.AddedWilds));
    }

    public void Decide(bool isChosen)
    {
        button.Interactable = false;
        _glow.Active = isChosen;
        World.Tweens.Tint(_shade, new Color(0, 0, 0, isChosen ? 0 : Dimmed), .5f);
    }

    /// <summary>What was added stands in place of the number.</summary>
    public static string TextOf(int number, int added = 0) =>
        added > 0 ? "+" + added.ToString(CultureInfo.InvariantCulture) : number > 0 ? number.ToString(CultureInfo.InvariantCulture) : "?";
}
