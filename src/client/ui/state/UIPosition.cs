namespace Kavora.Client;

/// <summary>Moves a rectangle on screens that are wider or taller than the design.</summary>
public sealed class UIPosition(Node node) : Component(node)
{
    public Node m_rtUI { get; set; } = node;

    /// <summary>Place at and beyond the widest supported form.</summary>
    public float m_fMaxPosition { get; set; }

    /// <summary>Place just beyond the design form, from which it moves by the distance.</summary>
    public float m_fMinPosition { get; set; }

    public float m_fDistance { get; set; }

    /// <summary>Upright screens move the rectangle up or down, wide ones sideways.</summary>
    public bool m_bYaxis { get; set; }

    protected override void OnCreated()
    {
        GameTool.SetScreenSetting();
        if (m_bYaxis)
        {
            m_rtUI.Y = Place(GameTool.fScreenAspect_Portrait, GameTool.fPresetAspect_Portrait, GameTool.fMaxAspect_Portrait) ?? m_rtUI.Y;
        }
        else
        {
            m_rtUI.X = Place(GameTool.fScreenAspect_Landscape, GameTool.fPresetAspect_Landscape, GameTool.fMaxAspect_Landscape) ?? m_rtUI.X;
        }
    }

    private float? Place(float aspect, float preset, float max) => ((aspect - preset) / (max - preset)) switch
    {
        >= 1 => m_fMaxPosition,
        > 0 and var part => m_fMinPosition + part * m_fDistance,
        _ => null,
    };
}
