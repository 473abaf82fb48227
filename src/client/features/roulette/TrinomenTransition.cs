/*
 * Draws the title picture of the wheel game and fades it out as a whole. All gathers every image,
 * sprite and the name, so that Init and FadeOut treat them alike. FadeOut only brings the alpha to
 * 0 and leaves the node active; Init makes all opaque again.
 */
namespace Kavora.Client;

/// <summary>The title of the game of wheels.</summary>
public sealed class TrinomenTransition : Component
{
    public List<Image> m_ImageList;
    public List<Sprite> m_SpriteRendererList = [];

    private readonly Label _name;

    public TrinomenTransition(Node node)
        : base(node)
    {
        var ground = GroundKit.Stage(node);
        var group = new Node(node, "title").Stands(new Place(340, 60, 600, 600), new Place(60, 300, 600, 600));
        var rays = EffectKit.Rays(group, 300, 250, 1000, .8f);
        var left = group.Picture("kit/wheel", -40, 130, 250);
        var right = group.Picture("kit/wheel", 390, 130, 250);
        var middle = group.Picture("kit/wheel", 120, 30, 360);
        var key = group.Picture("kit/key", 246, 150, 110);
        _name = PanelKit.Ribbon(group, "", -20, 410, 640).Says("free_coins_wheels");
        // The label's parent carries the ribbon's image; it is listed here so that the ribbon
        // fades along with its words.
        m_ImageList = [ground, rays, left, right, middle, key, _name.Node.Parent!.Get<Image>()!];
    }

    /// <summary>
    /// Gathered anew at each use, so visuals added to the public lists later are included.
    /// </summary>
    private IEnumerable<Visual> All => [.. m_ImageList, .. m_SpriteRendererList, _name];

    public void Init()
    {
        foreach (var visual in All)
        {
            visual.Color = visual.Color with { A = 1 };
        }

        Node.Active = true;
    }

    public void FadeOut(float time)
    {
        foreach (var visual in All)
        {
            // Each visual has a tween of its own that changes only the alpha and keeps its colour.
            World.Tweens.To(() => visual.Color.A, alpha => visual.Color = visual.Color with { A = alpha }, 0, time, visual).Eased(Ease.Linear);
        }
    }
}
