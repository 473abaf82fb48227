/*
 * Keeps one sign for each of the reels 1 to 3, built once and hidden until DropWild shows them
 * all, falling or at once. ShowWildEffect later renews a single sign under a flash. Both take
 * picture and text from the round's tag through Show, so a sign has no level of its own to keep in
 * step.
 */
using System.Numerics;

namespace Kavora.Games.G032;

/// <summary>The signs over the three middle reels that tell what their wilds multiply by.</summary>
public sealed class BuffWilds
{
    private const int FirstReel = 1;
    private const int Count = 3;
    private const float ChangeTime = .3f;
    private const float DropHeight = 700;

    private readonly ReelsView _view;
    private readonly Node _group;
    private readonly (Node Sign, Image Wild, Label Buff, OneShot Effect)[] _signs;

    public BuffWilds(Node screen, ReelsView view)
    {
        _view = view;
        _group = view.NewLayer("buff-wilds");
        _group.MoveTo(screen, true);
        _signs = [.. Enumerable.Range(FirstReel, Count).Select(reel => Build(new Node(view.OnCell(_group, reel, 0), "sign")))];
        Hide();
    }

    public void Hide() => _group.Active = false;

    public void DropWild(G032_RoundTag tag, bool bImmediately)
    {
        _group.Active = true;
        foreach (var (i, (sign, _, _, _)) in _signs.Index())
        {
            // Filled before it falls, so that the sign comes down with its new picture and text.
            Show(i, tag);
            if (!bImmediately)
            {
                sign.Position = new Vector2(0, DropHeight);
                sign.World.Tweens.To(() => sign.Position.Y, y => sign.Position = new Vector2(0, y), 0, ChangeTime, sign).Eased(Ease.OutBounce);
            }
        }
    }

    public static bool IsOver(int reel) => reel >= FirstReel && reel < FirstReel + Count;

    /// <param name="reel">One that a sign stands over.</param>
    public IEnumerator<Wait> ShowWildEffect(G032_RoundTag tag, int reel)
    {
        // Reels 1 to 3 become signs 0 to 2; another reel would miss the array, so ask IsOver
        // first.
        int sign = reel - FirstReel;
        _signs[sign].Effect.Play();
        // The old sign stays for the first 0.3 of the flash and changes only then.
        yield return ChangeTime;
        Show(sign, tag);
        _signs[sign].Buff.Node.Bump(2);
    }

    private (Node, Image, Label, OneShot) Build(Node sign)
    {
        var effect = OneShotKit.Flash(sign, 0, -96, 240);
        var field = BarKit.Field(sign, -66, -118, 140, 44);
        var wild = new FittedImage(field.Box("wild", -12, -10, 64, 64), _view.Symbols.Pictures[G032_GameManager.WILD_MIN_ID]);
        return (sign, wild, field.Text("", 92, 22, new TextLook(38, Face.Gold, 6)), effect);
    }

    private void Show(int sign, G032_RoundTag tag)
    {
        int level = tag.FinalLevel(FirstReel + sign);
        // The level counts on from the plain wild: level 2 shows picture 5 + 2 = 7. A level above
        // 3 would run past WILD_MAX_ID.
        _signs[sign].Wild.Picture = _view.Symbols.Pictures[G032_GameManager.WILD_MIN_ID + level];
        _signs[sign].Buff.Text = G032_RoundTag.NameOf(level);
    }
}
