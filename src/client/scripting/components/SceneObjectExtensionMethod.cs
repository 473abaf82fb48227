namespace Kavora.Client;

public static class SceneObjectExtensionMethod
{
    public static JsBehaviour? GetJsBehaviour(this Node go) => go.Get<JsBehaviour>();

    public static JsBehaviour? GetJsBehaviourByModuleName(this Node go, string moduleName) =>
        go.Components.OfType<JsBehaviour>().FirstOrDefault(behaviour => behaviour.moduleName == moduleName);

    /// <summary>How wide a text would be in this label, letter by letter. Letters that no font has add nothing.</summary>
    public static float GetApproximatePreferredWidth(this Label label, string text)
    {
        var fonts = label.World.Fonts;
        float width = 0;
        foreach (char letter in text)
        {
            if (fonts.Has(letter))
            {
                width += label.Look.Size * fonts.Advance(letter) + label.Spacing;
            }
        }

        return width;
    }
}
