/*
 * Adds to a face the prize that Wheel_Reel.Take gives it.
 */
namespace Kavora.Client;

public class Wheel_ReelFace(Node node) : ReelFace(node)
{
    public Gs.Prize? m_prize;
}
