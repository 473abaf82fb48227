/*
 * Hands out a new TweenSequenceWrap on each call and keeps none itself.
 */
namespace Kavora.Client;

public static class TweenWrap
{
    public static TweenSequenceWrap Sequence() => new();
}
