/*
 * Switches the drawing of a whole tree off and on and can bring back the state it once had.
 * FindAllReference takes the snapshot that the other methods work from; before it has run the
 * lists are empty and switching does nothing. Whatever joins the tree later is left alone until
 * the snapshot is taken again.
 */
namespace Kavora.Client;

/// <summary>Remembers once what of a tree is switched on, and then switches all of it off, on, or back.</summary>
public class RenderManager(Node node) : Component(node)
{
    private List<(Visual Visual, bool IsOn)> _visuals = [];
    private List<(Figure Figure, bool IsOn)> _figures = [];
    private List<(Particles System, bool PlaysAtOnce)> _particles = [];
    private List<Node> _defaultActiveRenderList = [];
    private List<Node> _defaultInactiveList = [];

    public void FindAllReference()
    {
        // Particles are kept out of this list because they are switched by Play and Stop, not by
        // Enabled.
        _visuals = [.. Node.FindAll<Visual>().Where(static visual => visual is not Particles).Select(static visual => (visual, visual.Enabled))];
        _figures = [.. Node.FindAll<Figure>().Select(static figure => (figure, figure.Enabled))];
        _particles = [.. Node.FindAll<Particles>().Select(static system => (system, system.PlaysAtOnce))];
        _defaultActiveRenderList = [];
        _defaultInactiveList = [];
        Sort(Node);
    }

    public void EnableAllRenderer() => SetEnable(true);

    public void DisableAllRenderer() => SetEnable(false);

    /// <summary>Objects stay as active as they are.</summary>
    public void SetEnable(bool isEnable)
    {
        _visuals.ForEach(entry => entry.Visual.Enabled = isEnable);
        _figures.ForEach(entry => Put(entry.Figure, isEnable));
        _particles.ForEach(entry => Put(entry.System, isEnable));
    }

    public void ResetAllRenderToDefault()
    {
        _visuals.ForEach(static entry => entry.Visual.Enabled = entry.IsOn);
        _figures.ForEach(static entry => Put(entry.Figure, entry.IsOn));
        // Systems whose node is not shown at this moment are passed over; the active flags are put
        // back only after this loop.
        foreach (var (system, plays) in _particles.Where(static entry => entry.System.Node.IsShown))
        {
            Put(system, plays);
        }

        _defaultInactiveList.ForEach(static node => node.Active = false);
        _defaultActiveRenderList.ForEach(static node => node.Active = true);
    }

    /// <summary>A figure that comes on again starts from its form at rest.</summary>
    private static void Put(Figure figure, bool isOn)
    {
        // Read before Show changes it, so that a figure that was on already keeps its pose.
        bool wasOn = figure.Enabled;
        figure.Show(isOn);
        if (isOn && !wasOn)
        {
            figure.ToRest();
        }
    }

    private static void Put(Particles system, bool plays)
    {
        if (plays)
        {
            system.Play();
        }
        else
        {
            system.Stop();
        }
    }

    private void Sort(Node node)
    {
        // An inactive node is listed whether it draws or not, an active one only if it carries a
        // Visual or Figure. Children are visited in both cases, so the snapshot reaches below
        // inactive nodes.
        if (!node.Active)
        {
            _defaultInactiveList.Add(node);
        }
        else if (node.Components.Any(static component => component is Visual or Figure))
        {
            _defaultActiveRenderList.Add(node);
        }

        foreach (var child in node.Children)
        {
            Sort(child);
        }
    }
}
