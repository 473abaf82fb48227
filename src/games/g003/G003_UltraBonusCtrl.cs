namespace Kavora.Games.G003;

/// <summary>A pile of ten drums; every free game lights one, and the tenth makes it a super free game.</summary>
public sealed class G003_UltraBonusCtrl
{
    private const int FootRow = 4;
    private const float Step = 41;
    private const float Size = 46;
    private const float Width = 170;
    private const float FullTime = 2;

    private readonly List<Lamp> listIcon = [];
    private readonly OneShot EffectUltraBonus;

    public G003_UltraBonusCtrl(Node screen, SlotTheme theme)
    {
        Node = screen.Box("meter", 0, 0, 1, 1).Stands(new Place(1106, 376, Width, 186), new Place(420, 268, Width, 186, 1.12f));
        Node.Bar("kit/row-nineslice", -2, -2, Width + 4, 170).Color = Color.White.Fade(.85f);
        for (int row = 0; row < FootRow; row++)
        {
            for (int drum = 0; drum < FootRow - row; drum++)
            {
                float x = Width / 2 + (drum - (FootRow - row - 1) / 2f) * (Step - 2);
                var place = Node.Box("drum", x, 127 - row * 34, 0, 0);
                listIcon.Add(new Lamp(place, theme, new LampLook("meter-icon-on", Size)));
            }
        }

        BarKit.Field(Node, 0, 150, Width, 36).TextInside("", new TextLook(21, Face.Gold, 3.5f), 10).Says("g003_super");
        EffectUltraBonus = OneShotKit.Flash(Node, Width / 2, 80, 460, FullTime);
    }

    public Node Node { get; }

    public void ShowIcon(int index)
    {
        foreach (var (i, lamp) in listIcon.Index())
        {
            if (i < index && !lamp.IsLit)
            {
                lamp.Flare();
            }

            lamp.IsLit = i < index;
        }

        if (index >= listIcon.Count && Node.Active)
        {
            EffectUltraBonus.Play();
        }
    }
}
