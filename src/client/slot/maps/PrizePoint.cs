/*
 * Lays a hidden coin pile with its sum over a closed picture and reveals it at once or after a
 * rattle. SetInit and SetFinish switch that overlay directly, while ShowAnimation rattles the
 * picture and then has OpenAni switch the overlay on and grow it. The inherited
 * bShowAnimationFinish stays false from the rattle's start until the growing is over.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A point of a map that pays at once. It rattles, spills its coins and keeps what it paid written below it.</summary>
public class PrizePoint : IMapPointBase
{
    private const float Size = 124;
    private const float TextTime = .6f;

    private readonly float _openTime;
    private readonly Image _picture;
    private readonly Node imgOpen;
    private readonly Label objText;
    private readonly OneShot _burst;

    public PrizePoint(Node on, Vector2 place, string picture, float openTime)
        : base(on.Box("prize", place.X - Size / 2, place.Y - Size / 2, Size, Size))
    {
        _openTime = openTime;
        _picture = Node.Picture(picture, 0, 0, Size);
        imgOpen = Node.Box("open", 0, 0, Size, Size);
        imgOpen.Picture("kit/coin-pile", 14, 66, Size - 28);
        objText = BarKit.Field(imgOpen, 8, Size + 2, Size - 16, 38).TextInside("", new TextLook(28, Face.Gold, 4), 10);
        _burst = OneShotKit.Flash(Node, Size / 2, Size / 2, 340);
    }

    /// <summary>
    /// Can be set before the point opens, since the label sits inside imgOpen and shows only with
    /// it.
    /// </summary>
    public void SetText(string rString) => objText.Text = rString;

    public override void SetInit() => imgOpen.Active = false;

    public override void SetFinish() => imgOpen.Active = true;

    public override void ShowAnimation()
    {
        // Splits _openTime evenly: 1.4 seconds give 14 swings of .1 each, and TextTime then brings
        // the whole opening to 2.
        const int Rattles = 14;
        bShowAnimationFinish = false;
        World.Tweens.Stretch(_picture.Node, new Vector2(1.1f, .92f), _openTime / Rattles).Loops(Rattles, true).OnComplete(OpenAni);
    }

    private void OpenAni()
    {
        SetFinish();
        _burst.Play();
        imgOpen.Stretch = Vector2.Zero;
        World.Tweens.Stretch(imgOpen, Vector2.One, TextTime).Eased(Ease.OutBack).OnComplete(() => bShowAnimationFinish = true);
    }
}
