namespace Kavora.Client;

/// <summary>"Loading" with one to three dots.</summary>
public class LoadingRun(Node node) : Component(node)
{
    [Scene] public Label text = null!;

    private string dotStr = "";

    protected override void OnFirstFrame() => Run(Dots());

    private IEnumerator<Wait> Dots()
    {
        while (true)
        {
            dotStr = dotStr.Length < 3 ? dotStr + "." : ".";
            text.Text = Wording.Of("loading_dots", dotStr);
            yield return 0.5f;
        }
    }
}
