/*
 * Drives one card of the choice through the calls that G038_SlotChooseGame makes on it. Init
 * leaves it dark, Open starts an endless sweep of light, and Decide ends the sweep whether or not
 * the card was chosen. The Spin methods only set the number reels rolling on random stretches of
 * the tapes; the choice game later stops them on the numbers of the reply.
 */
using System.Numerics;

namespace Kavora.Games.G038;

/// <summary>A card of the tycoon's choice. It shines while it can be chosen; its reels run on tapes, slow down and rebound.</summary>
public sealed class G038_ChooseButton : OptionCard
{
    private static readonly ReelBrake Brake = new([.15f, .2f, .27f], .55f, .3f, .2f);
    /// <summary>
    /// Both tapes repeat the games and wilds that G038_SlotChooseGame.StyleOf prints on the four
    /// open cards, so a change there belongs here too.
    /// </summary>
    private static readonly int[] RoundTape = [25, 15, 10, 6];
    private static readonly int[] CountTape = [12, 24, 36, 48];
    private static readonly int[] AddRoundTape = [5, 10, 15, 20, 25, 30, 35, 40];
    private static readonly int[] AddCountTape = [8, 12, 16, 20, 24, 28];

    private readonly ShineBand _shine;
    private readonly Node _barLight;

    public G038_ChooseButton(Node node, SlotTheme theme, CardArt art, FreeOption printed)
        : base(node, art, theme.Own("cash-box"), printed, Brake)
    {
        var glass = new Image(node.Box("glass", 14, 14, Width - 28, Height - 28), World.Art.White) { Color = Color.Clear };
        _shine = new ShineBand(glass) { Color = Color.White.Fade(.3f) };
        _barLight = node.Bar("slot-kit/focus-frame", -10, -10, Width + 20, Height + 20).Node;
    }

    public override void Init()
    {
        base.Init();
        Shine(false);
        EnableBarLightFx(false);
    }

    public override void Open()
    {
        base.Open();
        Shine(true);
    }

    public override void Decide(bool isChosen)
    {
        base.Decide(isChosen);
        Shine(false);
    }

    public void EnableBarLightFx(bool isOn)
    {
        _barLight.Active = isOn;
        if (isOn && Wild.Active)
        {
            Wild.Bump(1.5f, .6f);
        }
    }

    public void SpinReel()
    {
        Uncover();
        Games.Roll(Along(RoundTape), isAdded: false);
        Wilds.Roll(Along(CountTape), isAdded: false);
    }

    public void SpinReelMega()
    {
        Uncover();
        // G038_SlotChooseGame.Stop clears frames from the games reels only, so a frame left on the
        // wilds by the mystery draw has to go here.
        Wilds.IsFramed = false;
        Games.Roll(Along(AddRoundTape), isAdded: true);
    }

    public void SpinReelSuper()
    {
        SpinReelMega();
        Wilds.Roll(Along(AddCountTape), isAdded: true);
    }

    /// <summary>The tape begins anywhere.</summary>
    private Func<int, int> Along(int[] tape)
    {
        // The closure keeps its own place on the tape and ignores its argument. On RoundTape a
        // start at 2 gives 10, 6, 25, 15 and then 10 again.
        int at = World.Random.Range(0, tape.Length);
        return _ => tape[at++ % tape.Length];
    }

    private void Shine(bool isOn)
    {
        // The sweep loops without end and is tagged with _shine, so it must be killed by that tag
        // before it is hidden or started again; otherwise tweens would pile up on one band.
        World.Tweens.Kill(_shine);
        _shine.Enabled = isOn;
        if (isOn)
        {
            _shine.Offset = new Vector2(1, 0);
            World.Tweens.To(() => _shine.Offset.X, x => _shine.Offset = new Vector2(x, 0), -1, 1.3f, _shine).Eased(Ease.Linear).Loops(-1);
        }
    }
}
