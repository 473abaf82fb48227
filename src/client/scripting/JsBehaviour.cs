namespace Kavora.Client;

/// <summary>Runs a script module for its object.</summary>
public partial class JsBehaviour : Component
{
    public JsBehaviour(Node node)
        : base(node)
    {
    }

    public static IScriptEnv? _jsEnv => HotfixManager.JsEnv;
}
