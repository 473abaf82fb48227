namespace Kavora.Client;

/// <summary>A face with two lines of text and moving pictures of its own, which only the games use.</summary>
public class TextDouble_ReelFace(Node node) : Text_ReelFace(node)
{
    public Label? m_txtShowSecondString;

    public Animator? m_Animator;

    public Figure? m_SkeletonMecaim;
}
