/*
 * Binds NamedSounds to SoundJpBall; playing and fading come from that base.
 */
namespace Kavora.Client;

public sealed class SoundSys_JpBall(Node node) : NamedSounds<SoundJpBall>(node);
