using System.Globalization;

namespace Kavora.Games.G030;

/// <summary>Stands over the sets of reels: the pots that were gathered, and how many open the next sets.</summary>
internal sealed class PotCounter
{
    /// <summary>Stands for all pots that count.</summary>
    private const string Most = "M";

    private readonly Label _count;
    private readonly Label _target;
    private readonly OneShot _flash;

    public PotCounter(Node screen, SlotTheme theme)
    {
        Node = screen.Box("pot-counter", 0, 0, 640, 50).Stands(new Place(320, 59, 640, 50), new Place(8, 124, 640, 50, 1.1f));
        _flash = OneShotKit.Flash(Node, 36, 22, 220, .7f);
        _count = BarKit.Field(Node, 30, 0, 140, 50).Text("", 88, 25, new TextLook(36, Face.Gold, 5), fit: 84);
        _target = BarKit.Field(Node, 180, 0, 460, 50).TextInside("", Looks.Name, 20);
        Pot = Node.Picture(theme.Own("golden-pot"), 0, -12, 72).Node;
        Node.Active = false;
    }

    public Node Node { get; }

    public Node Pot { get; }

    public void SetGoldPotCount(FreeKind kind, int count) => _count.Text = count >= kind.Pots[^1] ? Most : Number(count);

    /// <summary>Names the next target; with all sets in play it goes on naming the last one.</summary>
    public void SetGoldPotTarget(FreeKind kind, int step)
    {
        int target = Math.Min(step, kind.Pots.Length - 1);
        _target.Text = Wording.Of("g030_target", Number(kind.Pots[target]), Number(kind.Sets[target + 1]));
    }

    public void Flash() => _flash.Play();

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
