/*
 * Builds the word over the jackpot reel, then repeats one cycle: OnFrame advances efTime and, once
 * that has finished, arms it again and starts the sweep and the pulse together. The first flash
 * comes only after a full wait, and fWaitEftTime and fScale are read anew in each cycle.
 */
namespace Kavora.Client;

/// <summary>The word over the jackpot reel, which flashes every few seconds.</summary>
public sealed class FlashJpTopSymAni : Component
{
    private const float PulseTime = .5f;

    [Scene] public EasingScale esFlashWord;

    public float fScale = 1.2f;

    [Scene] public OneShot spaniFlashWordEft;

    public float fWaitEftTime = 8;

    public readonly EasingFloat efTime = new();

    public FlashJpTopSymAni(Node screen)
        : base(screen.Box("jackpot-word", 0, 0, 0, 0).Stands(new Place(1033, 160, 0, 0), new Place(663, 560, 0, 0, .8f)))
    {
        var word = Node.Box("word", 0, 0, 0, 0);
        word.Bar("slot-kit/field", -56, -17, 112, 34).CutScale = .5f;
        word.Text("", 0, 0, new TextLook(24, Face.Gold, 6), fit: 96).Says("slot_jackpot");
        esFlashWord = new EasingScale(word);
        spaniFlashWordEft = OneShotKit.Sweep(Node, -40, 0, 80);
    }

    protected override void OnFirstFrame()
    {
        spaniFlashWordEft.Stop();
        Arm();
    }

    protected override void OnFrame()
    {
        efTime.FloatUpdate();
        if (!efTime.bFinish)
        {
            return;
        }

        // The next wait counts from the start of this flash: of the 8 seconds, the pulse takes .5
        // up and .5 down.
        Arm();
        spaniFlashWordEft.Play();
        esFlashWord.From(1).To(fScale, PulseTime, EaseType.EaseOutSine).To(1, PulseTime, EaseType.EaseInSine);
    }

    private void Arm() => efTime.SetInformation(fWaitEftTime, 0, 1);
}
