using System.Numerics;

namespace Kavora.Client;

public sealed partial class MultiplierBarUIManager : Component
{
    private const float Width = 104;
    private const float Height = 520;
    private const float Head = 92;
    private const int Levels = 6;

    private readonly Label _factor;

    public MultiplierBarUIManager(Node on)
        : base(new Node(on, "multiplier-bar") { SizeDelta = new Vector2(Width, Height) })
    {
        m_MainObj = new Node(Node, "bar").Fill();
        m_MainObj.Bar("kit/row-nineslice", 0, 0, Width, Height);
        var well = m_MainObj.Bar("kit/row-dark", 27, Head, 50, Height - Head - 18).Node;
        const float Length = Height - Head - 42;
        m_Progress = new Image(well.Box("ground", 12, 12, 26, Length), World.Art.White) { Color = Color.Hex(0x12062E) };
        m_NewProgress = new Image(well.Box("fill", 12, 12, 26, Length), World.Art.White) { Color = Color.Hex(0xFFC93C), FillFrom = FillKind.FromFoot };

        // All levels lie near the top, since the game waits until the bar is full.
        m_ProgressSeat = [.. Enumerable.Range(0, Levels + 1).Select(static level => .9f + .1f * level / Levels)];

        // The fill always runs to the top, so the top names the player's own factor.
        m_MainObj.Text("", Width / 2, 26, Looks.Small, fit: Width - 18).Says("free_coins_multiplier");
        _factor = m_MainObj.Text("", Width / 2, 64, Looks.Amount with { Size = 46, Edge = 8 }, fit: Width - 18);
        var sparks = m_MainObj.Box("sparks", Width / 2, (Height + Head) / 2, 0, 0);
        m_StartShow = EffectKit.Sparks(sparks, 40, new Vector2(8, 24), new Vector2(10, 60), new Vector2(30, Height - Head - 100), playsAtOnce: false);
        Node.OnForm(upright =>
        {
            m_InPosX = upright ? 296 : 550;
            m_OutPosX = upright ? 460 : 800;
        });
    }
}
