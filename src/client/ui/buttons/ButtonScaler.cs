/*
 * Shrinks its own node under a press, but only while attachButton is absent or can be clicked.
 */
namespace Kavora.Client;

public class ButtonScaler(Node node) : PressScaler(node)
{
    /// <summary>
    /// Read when the base class works out the pressed size on creation; a later change has no
    /// effect.
    /// </summary>
    public float shrinkFactor = 0.9f;

    /// <summary>The button that gates the effect; without one it always plays.</summary>
    public Button? attachButton;

    protected override Node Target => Node;

    protected override float Shrink => shrinkFactor;

    protected override bool IsOpen => !attachButton.Exists() || attachButton.CanClick;

    protected override void OnCreated()
    {
        if (!attachButton.Exists())
        {
            World.Log.Warning("[ButtonScaler] attachButton hasn't been assigned, path: " + ObjectFinder.GetSceneObjectPath(Node));
        }

        base.OnCreated();
    }
}
