namespace Kavora.Client;

/// <summary>Arranges something for the screen's form, and again each time the screen turns.</summary>
public sealed class FormSwitch : Component
{
    private readonly Action<bool> _arrange;
    private bool _upright;

    public FormSwitch(Node node, Action<bool> arrange)
        : base(node)
    {
        _arrange = arrange;
        _upright = World.Screen.Upright;
        arrange(_upright);
    }

    /// <summary>Arranges it anew, after something else has moved it.</summary>
    public void Again() => _arrange(_upright);

    protected override void OnCreated() => Follow();

    protected override void OnResized() => Follow();

    private void Follow()
    {
        if (_upright != World.Screen.Upright)
        {
            _upright = World.Screen.Upright;
            _arrange(_upright);
        }
    }
}
