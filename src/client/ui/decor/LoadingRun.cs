/*
 * Rewrites the label in an endless routine that starts with the first frame and waits between
 * steps.
 */
namespace Kavora.Client;

/// <summary>"Loading" with one to three dots.</summary>
public class LoadingRun(Node node) : Component(node)
{
    [Scene] public Label text = null!;

    private string _dotStr = "";

    protected override void OnFirstFrame() => Run(Dots());

    private IEnumerator<Wait> Dots()
    {
        while (true)
        {
            // Three dots are followed by one, never by none.
            _dotStr = _dotStr.Length < 3 ? _dotStr + "." : ".";
            text.Text = Wording.Of("loading_dots", _dotStr);
            yield return 0.5f;
        }
    }
}
