using System.Numerics;

namespace Kavora.Client;

/// <summary>Arranges something for the screen's form, and again each time that or the window's form changes.</summary>
public sealed class FormSwitch : Component
{
    private readonly Action<bool> _arrange;
    private bool _upright;
    private Vector2 _beyond;

    public FormSwitch(Node node, Action<bool> arrange)
        : base(node)
    {
        _arrange = arrange;
        Arrange();
    }

    /// <summary>Arranges the thing anew, after something else has moved it.</summary>
    public void Again() => _arrange(_upright);

    protected override void OnCreated() => Follow();

    protected override void OnResized() => Follow();

    private void Follow()
    {
        if (_upright != World.Screen.Upright || _beyond != World.Screen.Beyond)
        {
            Arrange();
        }
    }

    private void Arrange()
    {
        (_upright, _beyond) = (World.Screen.Upright, World.Screen.Beyond);
        _arrange(_upright);
    }
}
