using System.Numerics;

namespace Kavora.Client;

public sealed partial class MultiplierBarUIManager : Component
{
    private const float Width = 130;
    private const float Height = 520;
    private static readonly int[] Factors = [1, 2, 3, 4, 5, 10];

    public MultiplierBarUIManager(Node on)
        : base(new Node(on, "multiplier-bar") { SizeDelta = new Vector2(Width, Height) })
    {
        m_MainObj = new Node(Node, "bar").Fill();
        m_MainObj.Bar("kit/row-nineslice", 0, 0, Width, Height);
        var well = m_MainObj.Bar("kit/row-dark", 18, 18, 50, Height - 36).Node;
        m_Progress = new Image(well.Box("ground", 12, 12, 26, Height - 60), World.Art.White) { Color = Color.Hex(0x12062E) };
        m_NewProgress = new Image(well.Box("fill", 12, 12, 26, Height - 60), World.Art.White) { Color = Color.Hex(0xFFC93C), FillFrom = FillKind.FromFoot };
        m_ProgressSeat = [.. Enumerable.Range(0, Factors.Length + 1).Select(static level => level / (float)Factors.Length)];
        for (int i = 0; i < Factors.Length; i++)
        {
            float y = Height - 30 - (Height - 60) * m_ProgressSeat[i];
            new Image(m_MainObj.Box("seat", 30, y - 2, 32, 3), World.Art.White).Color = Color.Hex(0xE9D6FF, .8f);
            m_MainObj.Text(FormattableString.Invariant($"X{Factors[i]}"), 96, y - 20, Looks.Row with { Size = 26 }, fit: 54);
        }

        m_StartShow = EffectKit.Sparks(m_MainObj.Box("sparks", 43, Height / 2, 0, 0), 40, new Vector2(8, 24), new Vector2(10, 60), new Vector2(30, Height - 60), playsAtOnce: false);
        Node.OnForm(upright =>
        {
            m_InPosX = upright ? 280 : 530;
            m_OutPosX = upright ? 460 : 800;
        });
    }
}
