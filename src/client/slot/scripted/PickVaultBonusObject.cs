namespace Kavora.Client;

/// <summary>The parts of a thing to pick, for the scripts.</summary>
public class PickVaultBonusObject(Node node) : Component(node)
{
    public Animator? animator;
    public Animator? animatorGameOver;
    public Sprite? spriteRander;
    public Label? text;
    public Button? button;
    public Node? flyEffect;
    public bool isClick;
}
