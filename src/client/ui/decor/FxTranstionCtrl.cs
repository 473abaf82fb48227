namespace Kavora.Client;

/// <summary>What a game's transition is made of.</summary>
public class FxTranstionCtrl(Node node) : Component(node)
{
    public List<AnimatorCtrl> listAnimatorCtrl = [];
    public List<ParticleSystemCtrl> listParticleSystemCtrl = [];
}
