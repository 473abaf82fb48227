namespace Kavora.Games.G041;

/// <summary>Darkens parts of the screen: the reels, and the machine round them.</summary>
public sealed class G041_MaskManager
{
    public const int Reels = 0;
    public const int Surroundings = 1;
    public const float MASK_TIME = .2f;

    private const float MASK_VALUE = .7f;

    private readonly Node[] _masks;

    /// <param name="behind">Lies behind the reels and over all that stands round them.</param>
    public G041_MaskManager(Node behind, ReelsView view)
    {
        _masks = [Add(Over(view)), Add(behind)];
        isMaskFill = new bool[_masks.Length];
    }

    /// <summary>Which masks are dark; this changes only when a fade has ended.</summary>
    public bool[] isMaskFill { get; private set; }

    public void Init()
    {
        isMaskFill = new bool[_masks.Length];
        foreach (var mask in _masks)
        {
            mask.World.Tweens.Kill(mask);
            mask.Alpha = 0;
        }
    }

    /// <summary>The answer waits until the mask is as it should be.</summary>
    public Wait ShowOrHideMask(int rIndex, bool rIsShow, float rTime = MASK_TIME)
    {
        var mask = _masks[rIndex];
        if (rIsShow ? mask.Alpha < MASK_VALUE : mask.Alpha > 0)
        {
            mask.World.Tweens.Kill(mask);
            mask.Alpha = rIsShow ? 0 : MASK_VALUE;
            mask.World.Tweens.Fade(mask, rIsShow ? MASK_VALUE : 0, rTime).Eased(Ease.Linear).OnComplete(() => isMaskFill[rIndex] = rIsShow);
        }

        return Wait.Until(() => isMaskFill[rIndex] == rIsShow);
    }

    /// <summary>Darkens or clears the reels and the machine round them; ends when both are as they should be.</summary>
    public IEnumerator<Wait> ShowOrHideMachine(bool rIsShow)
    {
        var (reels, surroundings) = (ShowOrHideMask(Reels, rIsShow), ShowOrHideMask(Surroundings, rIsShow));
        yield return reels;
        yield return surroundings;
    }

    /// <summary>Adds a layer over the strips and below all that is shown on them.</summary>
    private static Node Over(ReelsView view)
    {
        var layer = view.NewLayer("mask");
        layer.SiblingIndex = view.Shade.Node.SiblingIndex;
        return layer;
    }

    private static Node Add(Node on)
    {
        var mask = new Node(on, "dark") { Alpha = 0 }.Fill();
        _ = new Image(mask, on.World.Art.White) { Color = Color.Hex(0x05061A) };
        return mask;
    }
}
