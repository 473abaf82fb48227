namespace Kavora.Games.G035;

/// <summary>For scripts: whether a great win is no longer being foretold.</summary>
public partial class G035_TransitionSpineCtrl
{
    public bool bAnimationFinish => !_bigWin.Node.Active;
}
