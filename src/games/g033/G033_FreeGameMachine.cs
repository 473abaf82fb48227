/*
 * Draws the pot, its ten buds, the number still missing and a lock over a set of reels. It keeps
 * no count: the caller sets a state with ShowImmediately, then calls Bloom for one slot after
 * another and Open after the last. Unlock takes the lock off a machine whose turn has come.
 */
namespace Kavora.Games.G033;

/// <summary>A flower pot that covers a set of reels. Each pollen lets one of its ten buds bloom; when all do, it opens and is gone.</summary>
internal sealed class G033_FreeGameMachine
{
    private const int Slots = 10;
    private const float PotWidth = 320;
    private const float SlotSize = 108;
    private const float PetalAngle = 48;
    private const float OpenTime = .7f;

    private static readonly Color Bud = Color.Hex(0x4A4478);

    private readonly Node _node;
    private readonly Node _pot;
    private readonly Node _lock;
    private readonly Label _left;
    private readonly Image[] _slots;

    public G033_FreeGameMachine(ReelSet set, SlotTheme theme)
    {
        var (width, height) = (set.Size.X - 28, set.Size.Y - 28);
        // Leaves a margin of 14 on each side of the reels.
        _node = set.Node.Box("machine", -width / 2, -height / 2, width, height);
        _ = new Image(new Node(_node, "shade").Fill(), theme.World.Art.White) { Color = Color.Hex(0x140A30, .9f) };
        _slots = [.. Enumerable.Range(0, Slots).Select(slot => AddSlot(theme, slot, width))];
        _pot = _node.Figure(theme.Own("bloom-machine"), (width - PotWidth) / 2, 34, PotWidth);
        _left = _pot.Text("", PotWidth / 2, PotWidth * .9f, new TextLook(62, Face.Gold, 10));
        _lock = BadgeKit.Lock(_node, width / 2 - 60, 90, 120).Node;
        _lock.Pulse(1.08f, 1.6f);
    }

    public Node SlotAt(int slot) => _slots[slot].Node;

    /// <param name="count">Below zero while the machine before it is filled.</param>
    public void ShowImmediately(int count)
    {
        (_node.Active, _lock.Active) = (count < Slots, count < 0);
        // A machine still locked counts as empty and shows 10; with a count of 4 it shows 6, and
        // slots 0 to 3 are in bloom.
        _left.Set(Slots - Math.Max(0, count));
        foreach (var (i, slot) in _slots.Index())
        {
            slot.Color = i < count ? Color.White : Bud;
        }
    }

    /// <summary>
    /// The number left is worked out from the slot, so slots must bloom in order from 0: slot 3 is
    /// the fourth flower and leaves 6.
    /// </summary>
    public void Bloom(int slot)
    {
        _slots[slot].Color = Color.White;
        _slots[slot].Node.Bump(1.7f, .5f);
        _left.Set(Slots - 1 - slot);
    }

    public IEnumerator<Wait> Open()
    {
        var tweens = _node.World.Tweens;
        foreach (var petal in _pot.Children.Where(part => part.Name is "petal-l" or "petal-r"))
        {
            tweens.Rotate(petal, petal.Name == "petal-l" ? PetalAngle : -PetalAngle, OpenTime).Eased(Ease.InBack);
        }

        yield return OpenTime;
        // Hung on the reels' node, since the machine's own fades from here on and would take the
        // flash with it.
        OneShotKit.Flash(_node.Parent!, 0, 0, 1100).Play();
        tweens.Fade(_node, 0, OpenTime);
        tweens.Scale(_pot, 1.6f, OpenTime);
        yield return OpenTime;
        // Waits for the fade to end, 1.4 seconds after the start, or the pot would vanish at once.
        _node.Active = false;
    }

    public IEnumerator<Wait> Unlock()
    {
        // The pulse has to stop first, as it would work against the shrinking.
        _lock.Calm();
        _node.World.Tweens.Scale(_lock, 0, OpenTime).Eased(Ease.InBack);
        yield return OpenTime;
    }

    /// <summary>Adds a place for a pollen: there are five on either side of the pot, like the five of a die.</summary>
    private Image AddSlot(SlotTheme theme, int slot, float width)
    {
        // Splits the slot into side and place: slot 7 gives side 1, place 2, the middle flower on
        // the right at x = width - 128, y = 208.
        var (side, place) = Math.DivRem(slot, Slots / 2);
        float x = 128 + side * (width - 256) + (place == 2 ? 0 : place is 0 or 3 ? -60 : 60);
        float y = place < 2 ? 88 : place == 2 ? 208 : 328;
        return _node.Picture(theme.Own("pollen-flower"), x - SlotSize / 2, y - SlotSize / 2, SlotSize);
    }
}
